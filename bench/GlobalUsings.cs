global using Ostrovane.Board;
global using Ostrovane.Decks;
global using Ostrovane.Engine;
global using Ostrovane.Frontend;
global using Ostrovane.Game;
global using Ostrovane.Model;
global using Ostrovane.Stories;
global using Ostrovane.Ui;

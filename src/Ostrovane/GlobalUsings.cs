// The rules and the engine. A file that knows screens, pictures or the drawing library says so in its own first lines.
global using Ostrovane.Board;
global using Ostrovane.Decks;
global using Ostrovane.Engine;
global using Ostrovane.Game;
global using Ostrovane.Model;
global using Ostrovane.Stories;

// All that the rules may name of the screens.
global using DiceRollPopup = Ostrovane.Ui.DiceRollPopup;
global using SoundManager = Ostrovane.Ui.SoundManager;
global using TutorialManager = Ostrovane.Frontend.TutorialManager;
global using VFXManager = Ostrovane.Ui.VFXManager;

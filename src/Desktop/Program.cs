// Not async: the window belongs to the main thread.
return Ostrovane.Desktop.Launcher.Run(Environment.TickCount);

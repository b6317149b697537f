using Ostrovane.Bench;

Console.WriteLine($"paths per second {PathSpeed.PathsPerSecond():0}");

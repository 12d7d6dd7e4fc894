using GameEngine.Loop;
using GameEngine.Platform;
using Tour;
using Voxmoor;
using Voxmoor.Desktop;
using Zorv;

// Plays the game and leaves pictures of it in artifacts/tour. It shows a window if there is a display.

// Nobody is there to close a message.
MessageBox.Handler = static (title, text) => Console.Error.WriteLine($"{title}: {text}");
var folder = Path.GetFullPath("artifacts/tour");
using var host = new GameHost(new CommandLine
{
    Data = Path.Combine(folder, "data"),
    LocalServer = new() { Date = new DateOnly(2026, 6, 1) },
    Log = Log.Level.Error,
});
host.StartServer();
using var window = new Window("Tour", 800, 450, visible: Window.HasDisplay);
EntryPoint.OpenFirstScene();
CodeWarmUp.Start();
var result = new GameTour(window.RunFrame, Path.Combine(folder, "pictures"), host.Server!).Run();
Application.ReportQuit();
return result;

using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Platform;
using Showcase;
using Voxmoor.Config;
using Voxmoor.Enums;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;

// Shows one thing at a time, in a window or as a picture:
//   dotnet run --project tests/Showcase -- PAGE [--png FILE] [--size 1280x720] [--frames N] [--language CODE] [--pack NAME] [--edition NAME,FLAG]

string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

if (args.Length == 0 || !ShowcasePageAttribute.Pages.TryGetValue(args[0], out var show))
{
    Console.WriteLine($"Pages: {string.Join(", ", ShowcasePageAttribute.Pages.Keys.Order())}");
    return args.Length == 0 ? 0 : 1;
}

Edition.Current = Edition.Parse(Option("--edition") ?? "");
var size = (Option("--size") ?? "1280x720").Split('x').Select(int.Parse).ToArray();
var png = Option("--png");
using var window = new Window($"Showcase: {args[0]}", size[0], size[1], visible: png == null);
EngineSystems.Install();
var language = Option("--language") ?? "en";
Prefs.Account.CurrentLanguage.Value = language;
LangResources.SwitchLanguage(language);
if (Option("--pack") is { } pack)
    Prefs.TexturePack.Value = Enum.Parse<TexturePack>(pack);
var stage = new Stage();
show(stage);
if (png == null)
{
    window.Run();
    return 0;
}

var frames = int.Parse(Option("--frames") ?? $"{stage.Frames}");
for (var i = 0; i < frames; i++)
    GameLoop.Step();
File.WriteAllBytes(png, Screen.Capture().EncodePng());
return 0;

using System.Globalization;
using System.Runtime.InteropServices;
using Voxmoor.Desktop;
using Voxmoor.LocalServer;

// Names are sorted by the system's language tables. Where a Linux lacks them, the runtime would end the program at their first use.
if (OperatingSystem.IsLinux() && !Enumerable.Range(50, 100).Any(static version => NativeLibrary.TryLoad($"libicuuc.so.{version}", out _)))
    AppContext.SetSwitch("System.Globalization.Invariant", true);

// Numbers and dates in files and on the wire must not depend on where the player lives.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

var given = CommandLine.Parse(args);
return given.Action == null ? Game.Run(CommandLine.Read(given)) : ServerCommandLine.Answer(given, Game.Tell);

using System.Globalization;
using Voxmoor.Desktop;

// Numbers and dates in files and on the wire must not depend on where the player lives.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

if (!CommandLine.TryParse(args, out var commandLine, out var problem))
{
    Console.Error.WriteLine(problem);
    Console.Error.WriteLine("./run --help explains the options.");
    return 2;
}

if (commandLine.AsksForHelp)
{
    Console.WriteLine(CommandLine.Usage);
    return 0;
}

return Game.Run(commandLine);

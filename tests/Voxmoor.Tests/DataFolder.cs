using System.Runtime.CompilerServices;
using Voxmoor.Tools;

namespace Voxmoor.Tests;

/// <summary>What the tests write must not end up among a player's files, nor be there the next time.</summary>
internal static class DataFolder
{
    [ModuleInitializer]
    internal static void UseOwn()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-tests").FullName;
        DeviceInfo.PersistentDataPath = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, true);
    }
}

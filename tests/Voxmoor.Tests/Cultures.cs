using System.Globalization;
using System.Runtime.CompilerServices;

namespace Voxmoor.Tests;

/// <summary>As in the program, numbers must not depend on where the tests run.</summary>
internal static class Cultures
{
    [ModuleInitializer]
    internal static void UseInvariant() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
}

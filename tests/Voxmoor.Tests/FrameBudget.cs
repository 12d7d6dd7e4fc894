using System.Runtime.CompilerServices;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests;

/// <summary>
/// A frame that a test steps by hand does all its queued work, however busy the machine is. Whole games and the tests of the
/// queue itself ask for the program's budget.
/// </summary>
internal static class FrameBudget
{
    [ModuleInitializer]
    public static void Lift() => Tasks.MaxFrameBudgetTicks = long.MaxValue;

    public static void Impose() => Tasks.MaxFrameBudgetTicks = Tasks.UsualFrameBudgetTicks;
}

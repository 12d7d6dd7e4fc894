using Voxmoor.Signals.Map.GameMenu;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>The signals that open a window and need to say nothing more. New ones are found by their names.</summary>
internal static class WindowSignals
{
    public static IEnumerable<object> All =>
        from type in typeof(ShowGameMenuSignal).Assembly.GetTypes()
        where type.Name.StartsWith("Show", StringComparison.Ordinal) && type.IsAssignableTo(typeof(INavigationSignal))
        let constructor = type.GetConstructors()[0]
        where constructor.GetParameters().All(parameter => parameter.HasDefaultValue)
        select constructor.Invoke([.. constructor.GetParameters().Select(parameter => parameter.DefaultValue)]);
}

using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>The signals that open a window and need to say nothing more. New ones are found by their names.</summary>
internal static class WindowSignals
{
    /// <summary>Only another mode has the minimap, clans have members, and who is happy is asked for a rating.</summary>
    private static readonly Type[] Elsewhere =
        [typeof(ShowMinimapSignal), typeof(ShowClanApplicantsSignal), typeof(ShowClanSettingsSignal), typeof(ShowRateUsSignal)];

    public static IEnumerable<object> OfSurvival =>
        from type in typeof(ShowMinimapSignal).Assembly.GetTypes().Except(Elsewhere)
        where type.Name.StartsWith("Show", StringComparison.Ordinal) && type.IsAssignableTo(typeof(INavigationSignal))
        let constructor = type.GetConstructors()[0]
        where constructor.GetParameters().All(parameter => parameter.HasDefaultValue)
        select constructor.Invoke([.. constructor.GetParameters().Select(parameter => parameter.DefaultValue)]);
}

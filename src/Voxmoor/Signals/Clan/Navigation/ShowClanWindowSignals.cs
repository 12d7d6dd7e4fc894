using Zorv.Signal;

namespace Voxmoor.Signals.Clan.Navigation;

/// <summary>Opens the list of those who want to join the player's clan.</summary>
public sealed record ShowClanApplicantsSignal : INavigationSignal;

/// <summary>Opens the settings of the player's clan.</summary>
public sealed record ShowClanSettingsSignal : INavigationSignal;

/// <summary>The list of all clans, also for a player who is in one.</summary>
public sealed record ShowClansRatingSignal : INavigationSignal;

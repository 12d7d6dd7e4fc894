using Zorv.Signal;

namespace Voxmoor.Signals.Clan.Navigation;

/// <summary>Opens the player's clan, or the clan rating when there is none.</summary>
public sealed record ShowClanViewSignal : INavigationSignal;

public sealed record ShowInviteToClanSignal : INavigationSignal;

public sealed record ClanChatMessageAddedSignal(string Message, bool IsMine) : INavigationSignal;

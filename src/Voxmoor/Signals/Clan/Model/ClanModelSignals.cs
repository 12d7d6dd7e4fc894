using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Clan.Model;

public sealed record MyClanUpdatedSignal(pClan Clan) : IModelUpdatedSignal;

/// <summary>The request to join a clan was accepted by the server.</summary>
public sealed record ClanJoinedSignal : IModelUpdatedSignal;

public sealed record ClanMateUpdatedSignal : IModelUpdatedSignal;

public sealed record ClanListUpdatedSignal(IDictionary<long, pClan> Clans, bool InvitedOnly) : IModelUpdatedSignal;

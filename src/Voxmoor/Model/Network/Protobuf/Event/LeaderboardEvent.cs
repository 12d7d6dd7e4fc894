/*
 * Hands the whole payload to the service and keeps the base defaults: main thread, socket scope,
 * not spam.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A room's leaderboard.</summary>
public sealed class LeaderboardEvent(pLeaderBoardEvent payload) : ProtoEvent<pLeaderBoardEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessLeaderboardEvent(Event);
}

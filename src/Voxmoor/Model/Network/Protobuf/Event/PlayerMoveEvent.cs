/*
 * Turns the payload into an EntityMove at construction, then passes itself to the service.
 */
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Another player moved.</summary>
public sealed class PlayerMoveEvent(pPlayerMoveEvent payload) : ProtoEvent<pPlayerMoveEvent>(payload)
{
    /// <summary>
    /// Duration 0 gives an instant move; 200, for example, doesn't.
    /// </summary>
    public EntityMove Move { get; set; } =
        new EntityMove(payload.Time, payload.Duration, payload.PlayerPosition).SetInstant(payload.Duration == 0);

    public override bool IsSpam => true;

    /// <summary>
    /// A move still waiting when the map scope ends is dropped.
    /// </summary>
    public override ParentTask Task => Tasks.Map;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessPlayerMoveEvent(this);
}

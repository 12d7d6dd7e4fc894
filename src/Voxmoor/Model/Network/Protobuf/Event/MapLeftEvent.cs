using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player left the map, perhaps because the server closed it.</summary>
public sealed class MapLeftEvent(pMapLeftEvent payload) : ProtoEvent<pMapLeftEvent>(payload)
{
    public bool IsRoomAccessible => Event.IsRoomAccessible;

    /// <summary>Where the player should go next.</summary>
    public pRoom? NextRoom => Event.NextRoom;

    public override bool RunInMainThread => false;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessMapLeftEvent(this);
}

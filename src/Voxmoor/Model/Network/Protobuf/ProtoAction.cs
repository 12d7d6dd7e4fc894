using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>
/// One request to the game server, complete when it is built. Its envelope is asked for when it is written.
/// </summary>
public abstract class ProtoAction : Message
{
    /// <param name="requiredState">The states in which the request may be sent.</param>
    /// <param name="isSpam">Frequent traffic, logged at a lower level.</param>
    /// <param name="canWait">The request may wait until there is a connection.</param>
    protected ProtoAction(
        MessageType type, ApplicationState requiredState, bool isSpam = false, bool canWait = false) : base(type)
    {
        RequiredApplicationState = requiredState;
        IsSpam = isSpam;
        CanBeSuspendForDelayedInvocation = canWait;
    }

    public bool IsSpam { get; }

    public ApplicationState RequiredApplicationState { get; }

    public bool CanBeSuspendForDelayedInvocation { get; }

    public virtual pMessage Serialize() => Msg;
}

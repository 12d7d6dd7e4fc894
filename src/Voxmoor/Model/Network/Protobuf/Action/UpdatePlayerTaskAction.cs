/*
 * Sends a task's id with the state wanted for it. The state alone tells accepting, claiming and
 * dropping apart; the task's other fields aren't assigned.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Accepts, claims or drops a quest.</summary>
public sealed class UpdatePlayerTaskAction : ProtoAction
{
    public UpdatePlayerTaskAction(string taskId, pTaskState state)
        : base(MessageType.UpdatePlayerTaskAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.UpdatePlayerTaskAction = new pUpdatePlayerTaskAction
        {
            Task = new pTask
            {
                Id = taskId,
                State = state
            },
        };
}

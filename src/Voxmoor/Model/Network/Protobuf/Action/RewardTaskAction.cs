/*
 * Wraps the type of the task to be rewarded into a request declared for the logged-in and on-map
 * states.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Claims the reward of an activity.</summary>
public sealed class RewardTaskAction : ProtoAction
{
    public RewardTaskAction(pPayableTaskType taskType)
        : base(MessageType.RewardTaskAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.RewardTaskAction = new pRewardTaskAction { TaskType = taskType };
}

/*
 * Reports changes to friends and user search results; only the update of a single friend carries
 * the changed object.
 */
using Voxmoor.Model.Core;
using Zorv.Signal;

namespace Voxmoor.Signals.Friendship.Model;

public sealed record FriendListUpdatedSignal : IModelUpdatedSignal;

public sealed record FriendUpdatedSignal(IFriend Friend) : IModelUpdatedSignal;

public sealed record FindUsersResultUpdated : IModelUpdatedSignal;

/*
 * Incoming messages are checked against the table of requests, handed to their handlers, and
 * refused if a check or a handler returns an error. The public Answer wraps Check in the private
 * Answer, which sends refusals and closes the connection when something throws. Handlers that need
 * password hashing return through AfterHashing, which later enters the same private Answer with
 * the second half of the work. So null means only that there is nothing to refuse now, not that
 * the client has been answered.
 */
using Google.Protobuf;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Every request that a client can make: the stage of the session that it needs, and its handler.</summary>
internal static partial class RequestTable
{
    /// <summary>Does what is asked and sends the answer; or returns why not, and the refusal is sent from here.</summary>
    private delegate ActionError? Answerer(Session session, pMessage message);

    /// <summary>
    /// Needs is a minimum: a session at a later stage may make the request too, so a player on a
    /// map can still chat or buy.
    /// </summary>
    private sealed record Request(Stage Needs, Answerer Answer);

    /// <summary>
    /// Check runs inside the lambda, so its exceptions are caught in the same place as those of the
    /// handlers.
    /// </summary>
    public static void Answer(Session session, pMessage message) => Answer(session, message, () => Check(session, message));

    /// <summary>Hashes passwords away from the game's thread, then goes on with the answer. One such request at a time.</summary>
    public static ActionError? AfterHashing<T>(Session session, Type type, Func<T> hash, Func<T, ActionError?> answer)
    {
        // The flag is raised here and lowered in the posted callback, so a second request that
        // needs hashing is refused until the first has come back to the game loop.
        if (session.IsHashing)
            return ActionError.TooManyRequests;
        session.IsHashing = true;
        // The continuation only posts to the loop, and the answer runs there, where it may touch
        // accounts and sessions. It doesn't pass through Check again, so it must test for itself
        // whatever could have changed during the hashing.
        session.Realm.Passwords.Hash(hash).ContinueWith(hashed => session.Realm.Loop.Post(() =>
        {
            session.IsHashing = false;
            // The new message carries a type but no content, which suffices only for types whose
            // refusal reads nothing else from it, such as RegisterAction. If hashing failed,
            // hashed.Result throws inside the answer, so the failure is logged and the connection
            // closed.
            Answer(session, new pMessage { Type = type }, () => answer(hashed.Result));
        }), TaskScheduler.Default);
        return null;
    }

    /// <summary>
    /// The refusal goes out first, then whatever Corrections has to send for the same message.
    /// </summary>
    public static void Refuse(Session session, pMessage message, ActionError error)
    {
        session.Send(Refusal(session, message, error));
        Corrections.Send(session, message);
    }

    private static void Answer(Session session, pMessage message, Func<ActionError?> answer)
    {
        // This also covers a connection that closed during hashing: the second half is then
        // dropped, and a first password, for example, isn't stored.
        if (session.Connection.IsClosed)
            return;
        try
        {
            if (answer() is { } error)
                Refuse(session, message, error);
        }
        catch (Exception e)
        {
            // A message that fails ends its sender's connection, and nothing else.
            session.Realm.Log.Write($"{message.Type} failed; closing the connection. {e}");
            session.Connection.Close();
        }
    }

    private static ActionError? Check(Session session, pMessage message)
    {
        // Comes before the lookup, so until the protocol is set up even an unknown type gets this
        // error.
        if (!session.IsSetUp && message.Type != Type.SetupProtocolAction)
            return ActionError.ProtocolSetupRequired;
        if (!All.TryGetValue(message.Type, out var request))
            return ActionError.ActionUnsupported;
        // The fields are tested only once the stage is reached, so a malformed message sent too
        // early is refused for its stage.
        if (session.Stage >= request.Needs)
            return Fields.AreWellFormed(message) ? request.Answer(session, message) : ActionError.InvalidRequest;
        // What was under way when the player left the map is no mistake.
        if (request.Needs == Stage.OnMap && Belated.Contains(message.Type))
            return null;
        // Names the missing step: putting a block without a login gives UserNotLoggedIn, and with
        // a login but no map MapNotJoined.
        return session.Account == null ? ActionError.UserNotLoggedIn : ActionError.MapNotJoined;
    }

    /// <summary>
    /// Requests dropped without an answer when the session isn't on a map. The others that need a
    /// map, such as PutBlockAction, are refused.
    /// </summary>
    private static readonly HashSet<Type> Belated =
    [
        Type.PlayerMoveAction, Type.SubscribeChunksAction, Type.HandAction, Type.PickItemAction,
        Type.HitEntityAction, Type.ActivatePlayerAction, Type.DeactivatePlayerAction, Type.CloseBlockEntityAction, Type.LeaveMapAction,
    ];

    /// <summary>Some requests have a refusal of their own; all others share one.</summary>
    private static IMessage Refusal(Session session, pMessage message, ActionError error) => message.Type switch
    {
        Type.SetupProtocolAction when error == ActionError.UpdateRequired =>
            new pSetupProtocolFailedEvent { ErrorCode = error, MarketUrl = session.Realm.Links.Store },
        Type.LoginAction => new pLoginFailedEvent { ErrorCode = error },
        Type.RegisterAction => new pRegisterFailedEvent { ErrorCode = error },
        Type.RestoreUserSessionAction => new pRestoreUserSessionFailedEvent { ErrorCode = error },
        Type.JoinMapAction => new pJoinMapFailedEvent { ErrorCode = error },
        Type.LeaveMapAction => new pLeaveMapFailedEvent { ErrorCode = error },
        Type.UnsubscribeChunksAction => new pUnsubscribeChunksFailedEvent { ErrorCode = error },
        Type.PlayerMoveAction => new pPlayerMoveFailedEvent { ErrorCode = error, RollbackPosition = session.Player?.Place.ToMessage() },
        Type.PutBlockAction => new pPutBlockFailedEvent { ErrorCode = error },
        Type.UseBlockAction => new pUseBlockFailedEvent { ErrorCode = error },
        Type.OpenBlockEntityAction => new pOpenBlockEntityFailedEvent { ErrorCode = error },
        Type.HandAction => new pHandActionFailedEvent { ErrorCode = error },
        Type.TeleportAction => new pTeleportFailedEvent { ErrorCode = error },
        Type.CraftItemAction => new pCraftingFailedEvent { ErrorCode = error },
        Type.MoveItemsAction => new pMoveItemsFailedEvent { ErrorCode = error },
        Type.PickItemAction => new pPickItemFailedEvent { ErrorCode = error, EntityId = message.PickItemAction.EntityId },
        Type.ChatAction => new pChatFailedEvent { ErrorCode = error },
        Type.RentChunksAction => new pRentChunksFailedEvent { ErrorCode = error },
        Type.SetChunkTitleAction => new pSetChunkTitleFailedEvent { ErrorCode = error },
        Type.UploadChunkAction =>
            new pUploadChunkFailedEvent { ErrorCode = error, RoomId = message.UploadChunkAction.RoomId, Position = message.UploadChunkAction.Position },
        Type.PurchaseAction => new pPurchaseFailedEvent
        {
            ErrorCode = error,
            ShopId = message.PurchaseAction.ShopId,
            ShopItemId = message.PurchaseAction.ShopItemId,
        },
        _ => new pActionFailedEvent { ErrorCode = error, ActionType = (int)message.Type },
    };
}

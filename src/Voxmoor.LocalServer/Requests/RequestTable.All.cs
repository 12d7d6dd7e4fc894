/*
 * The table maps each message type to the lowest session stage that may send it and to the handler
 * that does the work. Check in the other half of this class looks a message up here, compares the
 * stage, has the fields tested and only then calls the handler. The lambdas unpack the message:
 * they pass on the part that belongs to the type, along with the session or, for most requests on
 * a map, its player. A handler returns null when there is nothing to refuse, or an error that is
 * sent as the refusal.
 */
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

internal static partial class RequestTable
{
    /// <summary>
    /// The stage is what justifies each s.Player! below: those entries need Stage.OnMap, and an
    /// entry with a lower stage mustn't rely on a player. The same holds for Stage.LoggedIn and
    /// handlers that read session.Account!. A type missing here is answered with ActionUnsupported.
    /// Entries are set through the indexer, so a type listed twice raises no error and the later
    /// entry wins. A new request may also need an arm in Refusal, if it has a failure event of its
    /// own, and a place in Belated, if it can arrive just after the player left the map.
    /// </summary>
    private static readonly Dictionary<Type, Request> All = new()
    {
        [Type.SetupProtocolAction] = new(Stage.Connected, (s, m) => SessionRequests.SetUp(s, m.SetupProtocolAction)),
        [Type.RegisterAction] = new(Stage.SetUp, (s, m) => RegisterRequests.Register(s, m.RegisterAction)),
        [Type.LoginAction] = new(Stage.SetUp, (s, m) => SessionRequests.LogIn(s, m.LoginAction.LoginCredentials)),
        [Type.RestoreUserSessionAction] = new(Stage.SetUp, (s, m) => SessionRequests.Restore(s, m.RestoreUserSessionAction)),
        [Type.LogoutAction] = new(Stage.SetUp, (s, _) => SessionRequests.LogOut(s)),
        [Type.DisconnectAction] = new(Stage.SetUp, (s, _) => SessionRequests.Disconnect(s)),

        [Type.UpdateUserAccountAction] = new(Stage.LoggedIn, (s, m) => AccountRequests.Update(s, m.UpdateUserAccountAction)),
        [Type.ChangePasswordAction] = new(Stage.LoggedIn, (s, m) => AccountRequests.ChangePassword(s, m.ChangePasswordAction)),
        [Type.ResetPasswordAction] = new(Stage.SetUp, (_, _) => AccountRequests.ResetPassword()),
        [Type.DeleteAccountAction] = new(Stage.LoggedIn, (s, _) => AccountRequests.Delete(s)),

        [Type.ListRoomsAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.List(s, m.ListRoomsAction)),
        [Type.FindRoomsAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Find(s, m.FindRoomsAction)),
        [Type.CreateRoomAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Create(s, m.CreateRoomAction.Room)),
        [Type.EditRoomAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Edit(s, m.EditRoomAction.Room)),
        [Type.DeleteRoomAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Delete(s, m.DeleteRoomAction)),
        [Type.RateRoomAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Rate(s, m.RateRoomAction)),
        [Type.GetLeaderBoardAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.LeaderBoard(s, m.GetLeaderBoardAction)),
        [Type.JoinMapAction] = new(Stage.LoggedIn, (s, m) => RoomRequests.Join(s, m.JoinMapAction)),
        [Type.LeaveMapAction] = new(Stage.OnMap, (s, _) => RoomRequests.Leave(s)),

        [Type.SubscribeChunksAction] = new(Stage.OnMap, (s, m) => MapRequests.Subscribe(s.Player!, m.SubscribeChunksAction)),
        [Type.UnsubscribeChunksAction] = new(Stage.OnMap, (s, m) => MapRequests.Unsubscribe(s.Player!, m.UnsubscribeChunksAction)),
        [Type.PlayerMoveAction] = new(Stage.OnMap, (s, m) => MapRequests.Move(s.Player!, m.PlayerMoveAction)),
        [Type.TeleportAction] = new(Stage.OnMap, (s, m) => s.Player!.Room.Travel.Teleport(s.Player, m.TeleportAction)),
        [Type.RespawnAction] = new(Stage.OnMap, (s, m) => s.Player!.Room.Travel.Respawn(s.Player, m.RespawnAction)),
        [Type.SuicideAction] = new(Stage.OnMap, (s, _) => MapRequests.Suicide(s.Player!)),
        [Type.ActivatePlayerAction] = new(Stage.OnMap, (s, _) => MapRequests.Activate(s.Player!, true)),
        [Type.DeactivatePlayerAction] = new(Stage.OnMap, (s, _) => MapRequests.Activate(s.Player!, false)),
        [Type.HandAction] = new(Stage.OnMap, (s, m) => MapRequests.Hand(s.Player!, m.HandAction)),
        [Type.ListPlayersAction] = new(Stage.OnMap, (s, _) => MapRequests.ListPlayers(s.Player!)),
        [Type.GetMapRegionsAction] = new(Stage.OnMap, (s, _) => MapRequests.ListRegions(s.Player!)),

        [Type.PutBlockAction] = new(Stage.OnMap, (s, m) => BlockRequests.Put(s.Player!, m.PutBlockAction)),
        [Type.UseBlockAction] = new(Stage.OnMap, (s, m) => BlockRequests.Use(s.Player!, m.UseBlockAction)),
        [Type.OpenBlockEntityAction] = new(Stage.OnMap, (s, m) => ApplyRequests.Open(s.Player!, m.OpenBlockEntityAction)),
        [Type.CloseBlockEntityAction] = new(Stage.OnMap, (s, m) => ApplyRequests.Close(s.Player!, m.CloseBlockEntityAction)),
        [Type.ApplyItemToBlockAction] = new(Stage.OnMap, (s, m) => ApplyRequests.Apply(s.Player!, m.ApplyItemToBlockAction)),

        [Type.MoveItemsAction] = new(Stage.OnMap, (s, m) => MoveRequests.Move(s.Player!, m.MoveItemsAction)),
        [Type.CraftItemAction] = new(Stage.OnMap, (s, m) => ItemRequests.Craft(s.Player!, m.CraftItemAction)),
        [Type.MixItemsAction] = new(Stage.OnMap, (s, m) => MixRequests.Mix(s.Player!, m.MixItemsAction)),
        [Type.PickItemAction] = new(Stage.OnMap, (s, m) => ItemRequests.Pick(s.Player!, m.PickItemAction)),
        [Type.ConsumeHandItemAction] = new(Stage.OnMap, (s, _) => ItemRequests.Consume(s.Player!)),

        [Type.HitEntityAction] = new(Stage.OnMap, (s, m) => EntityRequests.Hit(s.Player!, m.HitEntityAction)),
        [Type.ShootAction] = new(Stage.OnMap, (s, m) => EntityRequests.Shoot(s.Player!, m.ShootAction)),
        [Type.EntityCommandAction] = new(Stage.OnMap, (s, m) => EntityRequests.Command(s.Player!, m.EntityCommandAction)),
        [Type.ApplyItemToEntityAction] = new(Stage.OnMap, (s, m) => EntityRequests.Apply(s.Player!, m.ApplyItemToEntityAction)),

        [Type.ChatAction] = new(Stage.LoggedIn, (s, m) => ChatRequests.Chat(s, m.ChatAction)),
        [Type.FindUserAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Find(s, m.FindUserAction)),
        [Type.FriendshipRequestAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Request(s, m.FriendshipRequestAction)),
        [Type.FriendshipReplyAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Reply(s, m.FriendshipReplyAction)),
        [Type.CancelFriendshipAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Cancel(s, m.CancelFriendshipAction)),
        [Type.ChangeFriendshipAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Change(s, m.ChangeFriendshipAction)),
        [Type.FriendChatAction] = new(Stage.LoggedIn, (s, m) => FriendRequests.Chat(s, m.FriendChatAction)),

        [Type.GetMyClanAction] = new(Stage.LoggedIn, (s, _) => ClanRequests.Get(s)),
        [Type.CreateClanAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.Create(s, m.CreateClanAction.Clan)),
        [Type.UpdateClanAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.Update(s, m.UpdateClanAction.Clan)),
        [Type.JoinClanAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.Ask(s, m.JoinClanAction)),
        [Type.SetClanRoleAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.SetRole(s, m.SetClanRoleAction)),
        [Type.ListClansAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.List(s, m.ListClansAction)),
        [Type.LoadImageAction] = new(Stage.LoggedIn, (s, m) => ClanRequests.LoadImage(s, m.LoadImageAction)),

        [Type.PurchaseAction] = new(Stage.LoggedIn, (s, m) => ShopRequests.Purchase(s, m.PurchaseAction)),
        [Type.UpdateShopFavoritesAction] = new(Stage.LoggedIn, (s, m) => ShopRequests.Favorite(s, m.UpdateShopFavoritesAction)),
        [Type.RewardTaskAction] = new(Stage.LoggedIn, (s, m) => ShopRequests.Reward(s, m.RewardTaskAction)),
        [Type.UpdatePlayerTaskAction] = new(Stage.LoggedIn, (s, m) => Progress.Update(s, m.UpdatePlayerTaskAction.Task)),
        [Type.SetHomePointsAction] = new(Stage.OnMap, (s, m) => ShopRequests.SetHomePoints(s.Player!, m.SetHomePointsAction)),
        [Type.SetWayPointsAction] = new(Stage.OnMap, (s, m) => ShopRequests.SetWayPoints(s.Player!, m.SetWayPointsAction)),
        [Type.TradeAction] = new(Stage.LoggedIn, (s, m) => TradeRequests.Trade(s, m.TradeAction.Contract)),

        [Type.PlayerTestAction] = new(Stage.LoggedIn, (s, m) => ToolRequests.Echo(s, m.PlayerTestAction)),
        [Type.UploadChunkAction] = new(Stage.OnMap, (s, m) => ToolRequests.Upload(s.Player!, m.UploadChunkAction)),

        [Type.RentChunksAction] = new(Stage.OnMap, (s, m) => s.Player!.Room.Rents.Rent(s.Player, m.RentChunksAction)),
        [Type.SetChunkTitleAction] = new(Stage.OnMap, (s, m) => s.Player!.Room.Rents.Name(s.Player, m.SetChunkTitleAction)),
        [Type.CleanupRentedChunksAction] = new(Stage.OnMap, (s, m) => s.Player!.Room.Rents.Leave(s.Player, m.CleanupRentedChunksAction)),
    };
}

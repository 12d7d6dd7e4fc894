/*
 * Sends the wanted state of the mark rather than a toggle, so repeating a request asks for the
 * same result again.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Marks a shop item as a favourite, or no longer.</summary>
public sealed class UpdateShopFavoritesAction : ProtoAction
{
    public UpdateShopFavoritesAction(long shopItemId, bool isFavorite)
        : base(MessageType.UpdateShopFavoritesAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.UpdateShopFavoritesAction = new pUpdateShopFavoritesAction
        {
            ShopItemId = shopItemId,
            IsFavorite = isFavorite,
        };
}

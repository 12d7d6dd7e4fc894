/*
 * Sends only the recipe's ID and the bulk flag; the message carries neither ingredients nor an
 * amount.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Crafts by a recipe of the server.</summary>
public sealed class CraftItemAction : ProtoAction
{
    public CraftItemAction(int recipeId, bool isBulk)
        : base(MessageType.CraftItemAction, ApplicationState.OnMap) =>
        Msg.CraftItemAction = new pCraftItemAction { RecipeId = recipeId, IsBulk = isBulk };
}

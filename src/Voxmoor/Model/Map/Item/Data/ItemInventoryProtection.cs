/*
 * Narrows the potion to a single kind: only metadata 0 is valid, while picture and name ignore the
 * metadata. Use on a block is refused.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Keeps what a player carries after death. It is used from the window that follows.</summary>
public class ItemInventoryProtection(short id) : ItemPotion(id)
{
    public override bool IsValidInventoryMetadata(short metadata) => metadata == 0;

    public override Rect GetFace(short metadata, int? rgb) => _texture;

    public override string GetName(short metadata) => LangResources.Potions.InventoryProtection;

    /// <summary>
    /// Replaces the base's loading, so only the one picture that GetFace returns is set here.
    /// </summary>
    public override void RegisterTexture(IMaterialResources materialResources) =>
        _texture = materialResources.GetBlockTextureRect("inventory_protection_potion");

    protected override bool Use(in ItemUsage usage, out InteractionResult result) =>
        Refuse(InteractionResult.ApplyItemError, out result);
}

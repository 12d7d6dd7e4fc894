using Voxmoor.Data.Items;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Is loaded while the item has a colour, whichever.</summary>
public class ItemCrossbow : ItemWeapon
{
    /// <summary>Seconds until it is loaded.</summary>
    public const float FullChargeTime = 2.5f;

    // On bodies, while it is loaded or being loaded, and otherwise.
    public static readonly Vector3 AimingOffsetPos = new(-0.12f, 0.31f, 0.08f);
    public static readonly Quaternion AimingRotation = Rotations.FromEuler(83, 160, 158);
    public static readonly Vector3 DefaultOffsetPos = new(0.03f, 0.35f, 0.11f);
    public static readonly Quaternion DefaultRotation = Rotations.FromEuler(86, 93, 30);

    // In the player's own hand.
    public static readonly Vector3 FPOffsetPosition = new(-0.4f, -0.2f, -1.4f);
    public static readonly Quaternion FPRotation = Rotations.FromEuler(0, -46, 0);

    private Rect _chargedCrossbow;
    private Rect _crossbow;

    public ItemCrossbow(short id, ToolMaterial toolMaterial) : base(id, toolMaterial) => MaxDurability = ItemKinds.Find(id)!.Durability;

    public override Vector3 HandViewItemCorrectionPosition => new(1, -0.15f, -0.15f);

    public override Vector3 HandViewItemCorrectionRotate => new(0, -40, 25);

    public override Vector3 HandViewItemCorrectionScale => new(4, 4, 4);

    /// <summary>Never tinted: the colour tells what it is loaded with.</summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) => null;

    public override Rect GetFace(short metadata, int? rgb) => rgb == null ? _crossbow : _chargedCrossbow;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _crossbow = materialResources.GetBlockTextureRect(TextureName);
        _chargedCrossbow = materialResources.GetBlockTextureRect(TextureName + "_charged");
    }
}

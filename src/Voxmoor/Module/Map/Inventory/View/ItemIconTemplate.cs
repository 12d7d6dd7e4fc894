/*
 * Composes the picture of an ItemStack from seven sprites. Initialize with a stack switches all of
 * them off, then lets the item's InventoryBlockType choose between stairs, cube and flat picture,
 * and each of these fills the sprites it needs through Show. The injected Initialize has to run
 * before that: it supplies the materials and blocks and records the positions and the height from
 * which SetHeight measures.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.View.Materials;
using Zorv.View;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>
/// The picture of an item: a flat one, or a block seen from above at an angle, with a second, higher step for stairs.
/// </summary>
public class ItemIconTemplate : BaseTemplate
{
    /// <summary>
    /// Positions of the sprites at full height. SetHeight starts from these and not from the
    /// current ones, so the shifts of successive items don't add up.
    /// </summary>
    private Vector3 _leftLocalPosition;
    private Vector3 _rightLocalPosition;
    private Vector3 _topLocalPosition;
    private int _scaleY;
    private IMaterialResources _materialResources = null!;
    private IBlockSet _blockSet = null!;

    public TextureWidget FlatIconSprite { get; set; } = null!;
    public TextureWidget IconLeftSprite { get; set; } = null!;
    public TextureWidget IconRightSprite { get; set; } = null!;
    public TextureWidget IconTopLeftSprite { get; set; } = null!;
    public TextureWidget IconTopRightSprite { get; set; } = null!;
    public TextureWidget IconTopSprite { get; set; } = null!;
    public TextureWidget IconTopTopSprite { get; set; } = null!;

    /// <summary>
    /// Multiplied into the colours of the two sides, while the top keeps its full colour; this
    /// makes the three faces stand apart.
    /// </summary>
    public Color LeftSideFade { get; set; } = new(0.78f, 0.78f, 0.78f);
    public Color RightSideFade { get; set; } = new(0.63f, 0.63f, 0.63f);

    /// <summary>
    /// Clear goes through this list, so a sprite missing from it would stay visible under the next
    /// item.
    /// </summary>
    public IReadOnlyList<TextureWidget> Sprites =>
        [FlatIconSprite, IconLeftSprite, IconTopSprite, IconRightSprite, IconTopLeftSprite, IconTopRightSprite, IconTopTopSprite];

    [Inject]
    public void Initialize(IMaterialResources materialResources, IBlockSet blockSet)
    {
        (_materialResources, _blockSet) = (materialResources, blockSet);
        // Read before SetHeight changes it for the first time, as later the sprite may be
        // shortened.
        _scaleY = IconLeftSprite.Height;
        _leftLocalPosition = IconLeftSprite.Transform.LocalPosition;
        _rightLocalPosition = IconRightSprite.Transform.LocalPosition;
        _topLocalPosition = IconTopSprite.Transform.LocalPosition;
    }

    public void Clear()
    {
        foreach (var sprite in Sprites)
            sprite.Enabled = false;
    }

    public void Initialize(ItemStack stack)
    {
        // The item before may have used other sprites than the next one. For an empty stack this
        // is all that happens, and the icon stays blank.
        Clear();
        if (stack.IsEmpty)
            return;
        switch (stack.Item.InventoryBlockType)
        {
            case InventoryBlockType.Stairs:
                ShowStairs(stack);
                break;
            case InventoryBlockType.Cube:
                ShowCube(stack);
                break;
            default:
                ShowFlat(stack);
                break;
        }
    }

    private void ShowCube(ItemStack stack)
    {
        // Blocks that aren't fully opaque get the transparent material, so that what lies behind
        // their gaps can show.
        var isOpaque = _blockSet[stack.Item.BlockId].IsFullyOpaque;
        var material = _materialResources.GetUiMaterial(isOpaque ? UiMaterialType.Opaque : UiMaterialType.Transparent, MaterialFeature.None);
        var color = stack.Item.GetColor(stack.Metadata);
        Show(IconLeftSprite, stack, CubeFace.Front, material, color * LeftSideFade);
        Show(IconRightSprite, stack, CubeFace.Left, material, color * RightSideFade);
        Show(IconTopSprite, stack, CubeFace.Top, material, color);
        SetHeight(stack.Item.InventoryIconLocalYScale);
    }

    private void ShowStairs(ItemStack stack)
    {
        var material = _materialResources.GetUiMaterial(UiMaterialType.Opaque, MaterialFeature.None);
        ShowBoth(IconTopSprite, IconTopTopSprite, CubeFace.Top, Color.White);
        ShowBoth(IconLeftSprite, IconTopLeftSprite, CubeFace.Front, LeftSideFade);
        ShowBoth(IconRightSprite, IconTopRightSprite, CubeFace.Left, RightSideFade);
        SetHeight(stack.Item.InventoryIconLocalYScale);

        // Gives the lower and the upper step the same face and colour. The upper sprite lies one
        // depth above, so it covers the lower one where they overlap.
        void ShowBoth(TextureWidget lower, TextureWidget upper, CubeFace face, Color color)
        {
            Show(lower, stack, face, material, color);
            Show(upper, stack, face, material, color);
            upper.Depth = lower.Depth + 1;
        }
    }

    private void ShowFlat(ItemStack stack)
    {
        // 0 means no tint, and a missing value is turned into it. Metadata takes part only for
        // items that have it.
        var tint = stack.Item.GetColorOrDefaultValue(stack.RGB, stack.MapItem.HasMetadata ? stack.Metadata : null) ?? 0;
        // The features add up: an enchanted item with a tint gets both Enchantment and AlphaMask.
        var mask = (stack.HasEnchantments ? MaterialFeature.Enchantment : MaterialFeature.None)
            | (tint != 0 ? MaterialFeature.AlphaMask : MaterialFeature.None);
        // A tint colours the sprite, except for a crossbow, which takes the item's own colour like
        // untinted items but still keeps the AlphaMask chosen above.
        Show(FlatIconSprite, stack, CubeFace.Front, _materialResources.GetUiMaterial(UiMaterialType.Transparent, mask),
            tint == 0 || stack.Item is ItemCrossbow ? stack.Item.GetColor(stack.Metadata) : (Color)BlockColors.ExtractColor(tint));
    }

    private static void Show(TextureWidget sprite, ItemStack stack, CubeFace face, Material material, Color color)
    {
        sprite.Enabled = true;
        sprite.Material = material;
        sprite.UvRect = stack.Item.GetPreviewFace(face, stack.Metadata, stack.RGB);
        // The alpha is set to 1 whatever the colour brings along, so a fade changes only the
        // brightness.
        sprite.Color = color with { A = 1 };
    }

    /// <summary>Low blocks are cut from above.</summary>
    private void SetHeight(float part)
    {
        // With a part of 0.5 and a full height of 40, 20 are missing: the sides become 20 high and
        // move by 10, half of the loss, so that their lower edge stays in place, and the top moves
        // by the whole 20. A part of 1 puts everything back, which matters when a full block
        // follows a low one.
        var missing = (1 - part) * _scaleY;
        Move(IconLeftSprite, _leftLocalPosition, Vector3.UnitY * (-missing / 2));
        Move(IconRightSprite, _rightLocalPosition, Vector3.UnitY * (-missing / 2));
        Move(IconTopSprite, _topLocalPosition, Vector3.UnitZ * missing);
        IconLeftSprite.Height = IconRightSprite.Height = (int)(part * _scaleY);

        // The shift is given in the sprite's own axes and turned by its rotation, because the
        // faces are placed at an angle.
        static void Move(TextureWidget sprite, Vector3 from, Vector3 by) =>
            sprite.Transform.LocalPosition = from + Vector3.Transform(by, sprite.Transform.LocalRotation);
    }
}

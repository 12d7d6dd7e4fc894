/*
 * Draws a map item as an icon from the textured widgets of a template: a cube of three shaded
 * faces, stairs of six, or one flat picture. Initialize hides the widgets, then the item's
 * InventoryBlockType picks the method that enables and fills those it needs. The constructor keeps
 * the template's face positions and side height, and SetHeight starts from these, so that reusing
 * an icon doesn't add up earlier shifts.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Shared.ToolButton;

public sealed class ToolIcon : RuntimeInstantiatedItem, IToolIcon
{
    private readonly IMaterialResources _materialResources;
    private readonly ToolIconTemplate _template;
    private readonly IBlockSet _blockSet;
    private readonly Vector3 _leftLocalPosition;
    private readonly Vector3 _rightLocalPosition;
    /// <summary>
    /// Height of a side face at part 1. Read in the constructor, since SetHeight later overwrites
    /// the widget's own height.
    /// </summary>
    private readonly int _scaleY;
    private readonly Vector3 _topLocalPosition;

    public ToolIcon(ToolIconTemplate template, IBlockSet blockSet, IMaterialResources materialResources)
        : base(EngineSceneObject.Of(template.SceneObject))
    {
        (_template, _blockSet, _materialResources) = (template, blockSet, materialResources);
        _scaleY = template.IconLeftSprite.Height;
        _leftLocalPosition = template.IconLeftSprite.Transform.LocalPosition;
        _rightLocalPosition = template.IconRightSprite.Transform.LocalPosition;
        _topLocalPosition = template.IconTopSprite.Transform.LocalPosition;
    }

    public Widget Widget => _template.Widget;

    public Vector2 Scale
    {
        get => Widget.GetVector2Scale();
        // Multiplies the local scale by wanted width over present width, rounded to two decimals.
        // With a present width of 40, a wanted 50 and a local scale of 1, the result is 1.25. The
        // present width is the divisor and must not be 0.
        set => SetLocalScale(MathF.Round(value.X / Scale.X * this.GetLocalScale().X, 2));
    }

    /// <summary>
    /// Each read builds a new array, but the widgets in it are the template's own.
    /// </summary>
    public TextureWidget[] Sprites =>
    [
        _template.FlatIconSprite, _template.IconLeftSprite, _template.IconTopSprite, _template.IconRightSprite,
        _template.IconTopLeftSprite, _template.IconTopRightSprite, _template.IconTopTopSprite,
    ];

    protected override bool SpecifyInitialization => false;

    public void Clear()
    {
        foreach (var sprite in Sprites)
            sprite.Enabled = false;
    }

    /// <summary>
    /// Brings the seven widgets to one depth. InitializeStairs raises the upper faces by one, so
    /// for stairs a later call here levels the two steps again.
    /// </summary>
    public void UpdateDepth(int depth)
    {
        foreach (var sprite in Sprites)
            sprite.Depth = depth;
    }

    public void Initialize(MapItem mapItem, float alpha)
    {
        // The icon may have shown another kind of item, and the branches below enable widgets
        // without disabling the others.
        Clear();
        switch (mapItem.Item.InventoryBlockType)
        {
            case InventoryBlockType.Cube:
                Initialize3D(mapItem, alpha);
                break;
            case InventoryBlockType.Stairs:
                InitializeStairs(mapItem, alpha);
                break;
            default:
                InitializePlane(mapItem, alpha);
                break;
        }
    }

    private void Initialize3D(MapItem item, float alpha)
    {
        var block = _blockSet[item.Item.BlockId];
        var material = _materialResources.GetUiMaterial(block.IsFullyOpaque ? UiMaterialType.Opaque : UiMaterialType.Transparent, Enchantment(item));
        var tint = item.Item.GetColor(item.Metadata);
        // The brightness imitates light from above. A tint with red 0.5 gives 0.4 on the front,
        // 0.3 on the left and 0.5 on top; alpha is passed on undimmed.
        Show(_template.IconLeftSprite, CubeFace.Front, 0.8f);
        Show(_template.IconRightSprite, CubeFace.Left, 0.6f);
        Show(_template.IconTopSprite, CubeFace.Top, 1);
        SetHeight(block.IconLocalYScale);

        // Inside this method the plain name Show means this local function, so the call needs
        // "this." to reach the shared method.
        void Show(TextureWidget sprite, CubeFace face, float brightness) =>
            this.Show(sprite, item, face, material, new Color(tint.R * brightness, tint.G * brightness, tint.B * brightness, alpha));
    }

    private void InitializeStairs(MapItem item, float alpha)
    {
        var material = _materialResources.GetUiMaterial(UiMaterialType.Opaque, Enchantment(item));
        Show(_template.IconTopSprite, _template.IconTopTopSprite, CubeFace.Top, 1);
        Show(_template.IconLeftSprite, _template.IconTopLeftSprite, CubeFace.Front, 0.78f);
        Show(_template.IconRightSprite, _template.IconTopRightSprite, CubeFace.Left, 0.63f);
        SetHeight(_blockSet[item.Item.BlockId].IconLocalYScale);

        void Show(TextureWidget lower, TextureWidget upper, CubeFace face, float brightness)
        {
            var color = new Color(brightness, brightness, brightness, alpha);
            this.Show(lower, item, face, material, color);
            this.Show(upper, item, face, material, color);
            // Derived from the lower face each time, so repeated calls don't let the depth climb.
            upper.Depth = lower.Depth + 1;
        }
    }

    private void InitializePlane(MapItem item, float alpha)
    {
        // A missing colour and 0 are treated alike: the colour then comes from GetColor and no
        // AlphaMask is asked for. The crossbow also takes GetColor, yet keeps the AlphaMask when
        // its value isn't 0.
        var rgb = item.Item.GetColorOrDefaultValue(item.RGB, item.HasMetadata ? item.Metadata : null) ?? 0;
        var color = rgb != 0 && item.Item.KeyName != LangResources.Items.Crossbow ? (Color)BlockColors.ExtractColor(rgb) : item.Item.GetColor(item.Metadata);
        var mask = Enchantment(item) | (rgb != 0 ? MaterialFeature.AlphaMask : MaterialFeature.None);
        var sprite = _template.FlatIconSprite;
        sprite.Enabled = true;
        sprite.Material = _materialResources.GetUiMaterial(UiMaterialType.Transparent, mask);
        sprite.UvRect = item.Item.GetPreviewFace(CubeFace.Front, item.Metadata, item.RGB);
        sprite.Color = color with { A = alpha };
    }

    private void Show(TextureWidget sprite, MapItem item, CubeFace face, Material material, Color color)
    {
        sprite.Enabled = true;
        sprite.Material = material;
        sprite.UvRect = item.Item.GetPreviewFace(face, item.Metadata, null);
        sprite.Color = color;
    }

    /// <summary>Low blocks are cut down from above and stay in the middle.</summary>
    private void SetHeight(float part)
    {
        // With part 0.5 and _scaleY 40, 20 are missing: the sides become 20 high and move down by
        // 10, and the top moves by 20 along its own Z axis. Part 1 gives no shift and so restores
        // the template's layout.
        var missing = Math.Abs(1 - part) * _scaleY;
        Place(_template.IconLeftSprite, _leftLocalPosition, -Vector3.UnitY * missing / 2);
        Place(_template.IconRightSprite, _rightLocalPosition, -Vector3.UnitY * missing / 2);
        Place(_template.IconTopSprite, _topLocalPosition, Vector3.UnitZ * missing);
        // The cast cuts off fractions: 0.75 of 50 becomes 37.
        _template.IconLeftSprite.Height = _template.IconRightSprite.Height = (int)(part * _scaleY);

        // The shift is turned by the sprite's own rotation, so it is given in the axes of the face
        // and not of the parent.
        static void Place(TextureWidget sprite, Vector3 from, Vector3 by) =>
            sprite.Transform.LocalPosition = from + Vector3.Transform(by, sprite.Transform.LocalRotation);
    }

    private static MaterialFeature Enchantment(MapItem item) => item.HasEnchantments ? MaterialFeature.Enchantment : MaterialFeature.None;
}

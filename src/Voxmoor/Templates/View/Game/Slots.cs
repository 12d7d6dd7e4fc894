/*
 * Builds item slots, the item pictures inside them and the hotbar. Furnish turns a plain sprite
 * into a complete slot and is shared by the slot template and by Make, which the hotbar and
 * SlotPanels use. It calls Picture for the item, which prepares a flat icon and the faces of a
 * cube side by side and hides neither. Bars, overlay and frame start inactive, so a new slot shows
 * none of them.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.HUD.Hotbar.View;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>Slots, and the pictures of what lies in them.</summary>
internal static class Slots
{
    /// <summary>Of a slot in a grid and in the hotbar.</summary>
    public const float Side = 40;

    /// <summary>Between the slots of a grid.</summary>
    private const float Gap = 1.25f;

    /// <summary>
    /// The grid's cells are 40 wide and the slot only 38.75, so the gap comes from the slot's size
    /// and not from the grid.
    /// </summary>
    [Template("View/Game/Widget/InventorySlot")]
    public static SceneObject InventorySlot()
    {
        var root = Theme.RootPicture("InventorySlot", "Slot", units: TemplateUnits.Fine);
        return Furnish<InventorySlotTemplate>(root, Side - Gap).SceneObject;
    }

    [Template("View/Game/Widget/ItemIcon")]
    public static SceneObject ItemIcon()
    {
        var root = Theme.Root("ItemIcon", TemplateUnits.Fine).Sized(Side, Side);
        Picture(root, Side);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/Hotbar")]
    public static SceneObject Hotbar()
    {
        var root = Theme.ScreenRoot("Hotbar", TemplateUnits.Fine);
        var template = root.SceneObject.AddComponent<HotbarTemplate>();
        template.Widget = root;
        var ground = template.Background = Theme.Picture(root, "Background", "White", HudParts.Glass);
        template.Slots = [.. Enumerable.Range(0, 9).Select(i => Make<InventorySlotTemplate>(root, $"{i}", Side - Gap))];
        // Ten places of 40 lie around the middle of the screen, the tenth for the bag. Slot 0
        // reaches from -199.375 to -160.625 and slot 8 from 120.625 to 159.375; half a gap is cut
        // from each side.
        foreach (var (i, slot) in template.Slots.Index())
            slot.Background.Hang(0.5f, (i - 5) * Side + Gap / 2, 0.5f, (i - 4) * Side - Gap / 2, 0, 3, 0, 3 + Side - Gap).RaisedTo(3);
        var bag = Theme.Button(root, "ShowInventoryButton", "", ThemeColors.Sheer, "Backpack").Square(Side - Gap);
        bag.Hang(0.5f, 4 * Side + Gap / 2, 0.5f, 5 * Side - Gap / 2, 0, 3, 0, 3 + Side - Gap).RaisedTo(3);
        template.ShowInventoryButton = bag;
        // Spans from the first slot to the bag with a rim of 1, so it can only be anchored once
        // both exist.
        ground.LeftAt(template.Slots[0].Background, 0, -1)
            .BottomAt(template.Slots[0].Background, 0, -1).TopAt(template.Slots[0].Background, 1, 1).RightAt(bag, 1, 1);
        return root.SceneObject;
    }

    /// <summary>A slot that stands in a window's layout.</summary>
    public static T Make<T>(Component parent, string name, float side) where T : InventorySlotTemplate, new() =>
        Furnish<T>(Theme.Picture(parent, name, "Slot"), side);

    /// <summary>
    /// Expects a fresh sprite, sizes it and adds the slot component and everything it refers to.
    /// Depths count from the ground's own: with a ground at 0 the bars lie at 6, the count at 8,
    /// the overlay at 9 and the frame at 10. So the overlay darkens item, bars and count, but not
    /// the frame.
    /// </summary>
    private static T Furnish<T>(Sprite ground, float side) where T : InventorySlotTemplate, new()
    {
        ground.Sized(side, side);
        Theme.MakeTappable(ground);
        var slot = ground.SceneObject.AddComponent<T>();
        (slot.Slot, slot.Background) = (ground.SceneObject, ground);
        slot.EventListener = ground.SceneObject.AddComponent<EventListener>();
        slot.DragScrollView = ground.SceneObject.AddComponent<DragScroll>();
        var depth = ground.Depth;
        // Only slots of this type have a picture of what belongs into them; for others nothing is
        // made.
        if (slot is IconSlotTemplate iconSlot)
            iconSlot.Icon = Theme.Picture(ground, "Icon", "Icon/Bag", ThemeColors.FaintText with { A = 0.35f }, PictureType.Simple).Sized(side / 2, side / 2);
        var item = Theme.Area(ground, "ItemIcon").Sized(side, side);
        slot.ItemIconWidget = Picture(item, side * 0.82f);
        var low = depth + 6;
        // Both bars are 3 high. This one lies 4 to 7 above the lower edge and the other 9 to 12,
        // so they can show at once.
        slot.DurabilitySlider = Bar("Durability", 4, ThemeColors.Positive, low);
        slot.ProgressSlider = Bar("Progress", 9, ThemeColors.Accent, low);
        slot.CountLabel = Theme.Text(ground, "Count", "1", 13, align: WidgetPivot.BottomRight).Depth(low + 2).Inside(2, right: 4, bottom: 3);
        slot.CountLabel.Effect = LabelEffect.Outline;
        slot.CountLabel.MaxLineCount = 1;
        slot.OverlaySprite = Theme.Picture(ground, "Overlay", "White", new Color(0.05f, 0.06f, 0.07f, 0.7f)).Depth(low + 3).Inside(1).SceneObject;
        slot.Frame = Theme.Picture(ground, "Frame", "SlotFrame", ThemeColors.Accent).Depth(low + 4).Fill().SceneObject;
        slot.Frame.SetActive(false);
        slot.OverlaySprite.SetActive(false);
        return slot;

        Sprite Bar(string name, float height, Color color, int barDepth)
        {
            var bar = Theme.Picture(ground, name, "White", color, PictureType.Filled).Depth(barDepth).Bottom(3, 5, height);
            bar.FillDirection = FillDirection.Horizontal;
            bar.SceneObject.SetActive(false);
            return bar;
        }
    }

    /// <summary>The faces of a block seen over one of its corners, and a flat picture for all other things.</summary>
    public static ItemIconTemplate Picture(Widget root, float side)
    {
        var template = root.SceneObject.AddComponent<ItemIconTemplate>();
        var flat = side * 0.92f;
        template.FlatIconSprite = Theme.Texture(root, "FlatIcon").Sized(flat, flat);
        var cube = Theme.Group(root, "Cube");
        // Turned to show a corner, and then tilted towards the eye.
        cube.Transform.LocalRotation = Rotations.FromEuler(-30, 0, 0) * Rotations.FromEuler(0, 45, 0);
        // Seen over a corner, a cube is this much wider than its edge.
        var edge = (int)(Theme.Scaled(root, side) * 0.61f);
        // A cube turned by 45 degrees looks about 1.41 times as wide as its edge, so 0.61 fills
        // some 0.86 of the side. The edge is cut to a whole number for SetDimensions, but its half
        // stays a float: an edge of 25 needs faces at 12.5 from the middle, not 12.
        var half = edge / 2f;
        template.IconLeftSprite = Face("Left", new Vector3(0, 0, -half), Vector3.Zero, edge, edge);
        template.IconRightSprite = Face("Right", new Vector3(half, 0, 0), new Vector3(0, -90, 0), edge, edge);
        template.IconTopSprite = Face("Top", new Vector3(0, half, 0), new Vector3(90, 0, 0), edge, edge);
        // These three form a raised step in the rear half of the cube. With an edge of 24, this
        // face stands at depth 0 and reaches from the middle up to 12; the top one lies at height
        // 12, from depth 0 back to 12, so they meet in one edge.
        template.IconTopLeftSprite = Face("TopLeft", new Vector3(0, half / 2, 0), Vector3.Zero, edge, edge / 2);
        template.IconTopRightSprite = Face("TopRight", new Vector3(half, half / 2, half / 2), new Vector3(0, -90, 0), edge / 2, edge / 2);
        template.IconTopTopSprite = Face("TopTop", new Vector3(0, half, half / 2), new Vector3(90, 0, 0), edge, edge / 2);
        return template;

        // Position and turn are given in the space of the untilted cube; its own rotation then
        // carries all faces along.
        TextureWidget Face(string name, Vector3 at, Vector3 turned, int width, int height)
        {
            var face = Theme.Texture(cube.Transform, name).Depth(root.Depth + 1);
            face.SetDimensions(width, height);
            face.Transform.LocalPosition = at;
            face.Transform.LocalEulerAngles = turned;
            return face;
        }
    }
}

/*
 * Holds the parts of the hotbar and fits its background to whether the inventory button is seen.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.Module.Map.HUD.Hotbar.View;

public sealed class HotbarTemplate : BaseTemplate
{
    public Widget Widget { get; set; } = null!;
    public Sprite Background { get; set; } = null!;
    public UIButtonAdv ShowInventoryButton { get; set; } = null!;
    public InventorySlotTemplate[] Slots { get; set; } = null!;

    /// <summary>The background ends behind the last thing that is seen.</summary>
    public void SetInventoryButtonActive(bool active)
    {
        ShowInventoryButton.Enabled = active;
        // Without the button the right edge follows the last slot, so there must be at least one
        // slot by then.
        Background.RightAnchor.Target = active ? ShowInventoryButton.Transform : Slots[^1].Background.Transform;
        Background.ResetAndUpdateAnchors();
    }
}

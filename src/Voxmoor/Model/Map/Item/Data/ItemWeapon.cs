/*
 * Sets how derived tools are turned, moved and scaled in the hand and when dropped, while
 * durability and stacking come from ItemTool.
 */
namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Is held by its grip.</summary>
public class ItemWeapon(short id, ToolMaterial toolMaterial) : ItemTool(id, toolMaterial)
{
    public override Vector3 DroppableItemCorrectionRotate => new(-30, -100, -180);

    public override Vector3 HandViewItemCorrectionPosition => new(0, -0.3f, 0);

    public override Vector3 HandViewItemCorrectionRotate => new(-75, 125, 180);

    public override Vector3 HandViewItemCorrectionScale => new(2, 2, 2);
}

/*
 * Shows what the right hand holds. SetHandItem tells apart an empty hand, a known tool, whose
 * looks come from ToolLook, and any other item, whose mesh is built on the spot. The latter two
 * end in Place, which poses the tool object. CurrentToolType is the shared state: it selects the
 * mesh and the pose, so it has to be set before PlaceTool or UpdateCurrentToolMesh is called.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

// What the right hand holds.
public partial class PlayerBody
{
    private const float FlatItemScale = 0.4f;
    private const float BlockScale = 0.2f;

    /// <summary>In a hanging hand, a bow or a shield that is held in its middle would stick through folded wings.</summary>
    private static readonly Vector3 BeforeTheHand = new(0, 0, 0.2f);

    /// <summary>
    /// Setting it shows nothing until UpdateCurrentToolMesh is called.
    /// </summary>
    public ToolType CurrentToolType { get; set; }

    public void SetHandItem(IMaterialResources materialResources, Item item, short metaData, int? rgb, bool enchanted)
    {
        if (item.Id == 0)
        {
            CurrentToolType = ToolType.None;
            ToolSceneObject.SetActive(false);
        }
        else if (ToolCollection.Types.TryGetValue(item.Id, out var type))
        {
            ShowTool(materialResources, item, type, rgb, enchanted);
        }
        else
        {
            ShowItem(item, metaData, rgb, enchanted);
        }
    }

    public void UpdateCurrentToolMesh()
    {
        ToolRenderer.Mesh = _toolMeshFactory[CurrentToolType];
        PlaceTool();
    }

    /// <summary>
    /// A time of 0.4 gives step one, 0.5 gives step two, and step three waits for the full 1.
    /// </summary>
    public void AnimateChargingBow(float normalizedTime) =>
        ShowStep(normalizedTime >= 1 ? ToolType.BowStepThree : normalizedTime >= 0.5f ? ToolType.BowStepTwo : ToolType.BowStepOne);

    /// <summary>
    /// The last step comes at 0.66 already, before the charge is complete.
    /// </summary>
    public void AnimateChargingCrossbow(float normalizedTime) => ShowStep(
        normalizedTime >= 0.66f ? ToolType.CrossbowStep3 : normalizedTime >= 0.33f ? ToolType.CrossbowStep2 : ToolType.CrossbowStep1);

    /// <summary>
    /// Scale goes into X and Y, offset into Z and W.
    /// </summary>
    private static Vector4 ScaleOffset(Rect rect) => new(rect.Width, rect.Height, rect.X, rect.Y);

    private void ShowStep(ToolType step)
    {
        // Mesh and pose are redone only when the step changes, not at each call.
        if (CurrentToolType == step)
            return;
        CurrentToolType = step;
        UpdateCurrentToolMesh();
    }

    private void ShowTool(IMaterialResources materialResources, Item item, ToolType type, int? rgb, bool enchanted)
    {
        var look = ToolLook.Of(item, type, rgb, materialResources, _toolMeshFactory);
        // The look may settle on another type than the one passed in, and PlaceTool reads the
        // result.
        CurrentToolType = look.Type;
        PlaceTool();
        look.ApplyTo(ToolRenderer, _template.ToolParticleRenderer, materialResources, enchanted);
        Show(ToolSceneObject, true);
    }

    private void PlaceTool()
    {
        var (position, rotation, scale) = CurrentToolType switch
        {
            ToolType.CrossbowStep1 or ToolType.CrossbowStep2 or ToolType.CrossbowStep3 or ToolType.ChargedCrossbow =>
                (ItemCrossbow.AimingOffsetPos, ItemCrossbow.AimingRotation, Vector3.One),
            ToolType.Crossbow => (ItemCrossbow.DefaultOffsetPos, ItemCrossbow.DefaultRotation, Vector3.One),
            ToolType.Shield => (BeforeTheHand, ItemShield.TPCameraItemRotation, ItemShield.TPCameraItemScale),
            ToolType.Bow => (BeforeTheHand, Quaternion.Identity, Vector3.One),
            _ => (Vector3.Zero, Quaternion.Identity, Vector3.One),
        };
        Place(position, rotation, scale);
    }

    /// <summary>
    /// A flat mesh whose top is at 0.5 is raised by 0.2, so its top comes to 0.7, or 0.28 after
    /// scaling, whatever its height. Any other mesh is moved so that its lowest corner lies at the
    /// hand.
    /// </summary>
    private void ShowItem(Item item, short metaData, int? rgb, bool enchanted)
    {
        // No tool is held now. If the old type stayed, ShowStep could take a charging step for
        // already shown and skip it.
        CurrentToolType = ToolType.None;
        var mesh = item.BuildMesh(metaData, rgb, ToolRenderer, enchanted);
        ToolRenderer.Mesh = mesh;
        // The glow of the last weapon.
        _template.ToolParticleRenderer.Mesh = null;
        // All reach equally far, since the fist would hide the small ones.
        if (item.InventoryBlockType == InventoryBlockType.Flat)
            Hold(new Vector3(0, 0, 0.1f), new Vector3(0, 0.7f - mesh.Bounds.Max.Y, 0), Rotations.FromEuler(0, -90, -45), FlatItemScale);
        else
            Hold(Vector3.Zero, -mesh.Bounds.Min, Rotations.FromEuler(0, -15, 0), BlockScale);
        Show(ToolSceneObject, true);
    }

    /// <param name="offset">In the thing's own measures.</param>
    private void Hold(Vector3 position, Vector3 offset, Quaternion rotation, float scale) =>
        Place(position + Vector3.Transform(offset * scale, rotation), rotation, new Vector3(scale));

    /// <summary>
    /// Sets all three values outright, so nothing of the last item's pose is left over.
    /// </summary>
    private void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var tool = ToolSceneObject.Transform;
        (tool.LocalPosition, tool.LocalRotation, tool.LocalScale) = (position, rotation, scale);
    }
}

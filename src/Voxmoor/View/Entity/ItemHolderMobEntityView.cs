/*
 * Shows the first item of a mob's inventory on a scene object that the subclass supplies.
 * UpdateInventory picks the item and reports a drop, then UpdateHoldItem chooses mesh, pose and
 * light for it. Both share _currentHoldItem, in which type 0 stands for empty.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Carries something in its mouth or paw.</remarks>
public abstract class ItemHolderMobEntityView(
    TestableSceneObject obj, IBreedableMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IToolMeshFactory toolMeshFactory, IItemSet itemSet)
    : BreedableMobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator)
{
    private pItem _currentHoldItem = new();
    private MeshRenderer? _toolRenderer;

    protected abstract SceneObject ToolSceneObject { get; set; }

    /// <summary>
    /// Looked up at first use and then kept, so ToolSceneObject must be set before anything asks
    /// for the renderer.
    /// </summary>
    private MeshRenderer ToolRenderer => _toolRenderer ??= ToolSceneObject.GetComponent<MeshRenderer>()!;

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // With nothing held there is no tool to light; UpdateHoldItem catches up when an item
        // comes.
        if (_currentHoldItem.Type > 0)
            ToolRenderer.SetColor(color);
    }

    public override void OnPutToPool()
    {
        ToolSceneObject.SetActive(false);
        // An entity that goes back to the pool drops nothing.
        _currentHoldItem = new pItem();
        base.OnPutToPool();
    }

    /// <summary>
    /// Silent unless a subclass overrides it. It is called while _currentHoldItem is still the old
    /// item.
    /// </summary>
    protected virtual void PlayDropItemSound()
    {
    }

    protected override void UpdateInventory(IList<pItemStack> itemStacks)
    {
        // Only the first stack counts. An empty list, or a first stack without an item or with
        // type 0, means nothing is held, even if a later stack has something.
        var item = itemStacks is [{ Item: { Type: not 0 } first }, ..] ? first : new pItem();
        if (item.Type == 0 && _currentHoldItem.Type != 0)
            PlayDropItemSound();
        _currentHoldItem = item;
        UpdateHoldItem();
    }

    private void UpdateHoldItem()
    {
        // Hidden first, so that both early returns below leave nothing in view.
        ToolSceneObject.SetActive(false);
        if (_currentHoldItem.Type < 1)
            return;
        var item = itemSet[_currentHoldItem.Type];
        if (item.IsUnknown)
        {
            Log.Error($"[ItemHolderMobEntityView.UpdateHoldItem]Item with id: {_currentHoldItem.Type} not found in ItemSet!!!");
            return;
        }

        ToolSceneObject.SetActive(true);
        var rgb = ProtoFactory.GetRgb(_currentHoldItem);
        var place = ToolSceneObject.Transform;
        // Known tools take a ready look, with a pose of its own for the shield. Other items get a
        // mesh built from their metadata and are shown at half size.
        if (ToolCollection.Types.TryGetValue(item.Id, out var type))
        {
            ToolLook.Of(item, type, rgb, MaterialResources, toolMeshFactory)
                .ApplyTo(ToolRenderer, effect: null, MaterialResources, _currentHoldItem.IsEnchanted());
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = item.Id == Ids.ShieldId
                ? (new Vector3(0, 0, 0.15f), Rotations.FromEuler(-90, 90, 0), Vector3.One)
                : (new Vector3(0, 0, 0.05f), Rotations.FromEuler(0, -115, 90), Vector3.One);
        }
        else
        {
            var metadata = (short)_currentHoldItem.Metadata;
            ToolRenderer.Mesh = item.BuildMesh(metadata, rgb, ToolRenderer, _currentHoldItem.IsEnchanted());
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = (new Vector3(0, 0, 0.1f), Rotations.FromEuler(90, 0, 0), new Vector3(0.5f));
        }

        // SetLight passes over the tool while nothing is held, so the last light is put on here.
        ToolRenderer.SetColor(Light);
    }
}

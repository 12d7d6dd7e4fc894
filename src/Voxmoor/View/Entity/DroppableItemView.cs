/*
 * Shows an item lying in the world as a hovering, turning model, and is reused for other items
 * through a pool. Initialize takes the stack, scales and offsets the model, starts movement and
 * animation, then fills the renderers: plain items get a mesh built by the pickable item, while
 * tools and shields get a look applied to the model and to a second particle renderer. OnPutToPool
 * removes what the next Initialize might not overwrite.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Hovers and turns.</remarks>
public sealed class DroppableItemView : MapEntityView, IDroppableItemView
{
    /// <summary>
    /// Exclusive bound in degrees for the random starting yaw, which is thus a whole number from 0
    /// to 179.
    /// </summary>
    private const int YawRange = 180;

    [Specify("AnimationOffset")] private readonly Animator _animation = null!;
    [Specify("AnimationOffset/Model")] private readonly SceneObject _modelSceneObject = null!;
    [Specify("AnimationOffset/Model")] private readonly MeshRenderer _modelRenderer = null!;
    [Specify("AnimationOffset/Model")] private readonly VisibilityChecker _visibilityChecker = null!;

    private readonly IToolMeshFactory _toolMeshFactory;
    /// <summary>
    /// Created for the first tool or shield shown and kept across pooling, so it can be present
    /// while a plain item is on view.
    /// </summary>
    private MeshRenderer? _toolParticleRenderer;

    public DroppableItemView(
        [Resource("Entity/DroppableItem", ScenePath = "Entities/DroppableItems")] TestableSceneObject obj, IDroppableItem model,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources,
        IToolMeshFactory toolMeshFactory) : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        DroppableItem = model;
        _toolMeshFactory = toolMeshFactory;
        Renderer = _modelRenderer;
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
    }

    public IDroppableItem DroppableItem { get; }

    public void EnableAnimation(bool enable) => _animation.Enabled = enable;

    public void Initialize(pMapEntity mapEntity, ItemStack itemStack, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        DroppableItem.PickableItem.ItemStack = itemStack;
        var item = itemStack.Item;
        // The hovering object belongs to its animator.
        _modelSceneObject.Transform.LocalPosition = item.DroppableItemOffset * item.DroppableItemScale;
        _modelSceneObject.Transform.LocalScale = item.DroppableItemScale;
        // Ids missing from the table count as ToolType.None and take the plain mesh path below.
        var type = ToolCollection.Types.GetValueOrDefault(item.Id, ToolType.None);
        if (type != ToolType.None && item is not ItemTool and not ItemShield)
            throw new InvalidOperationException($"[DroppableItemView.Initialize]Item with id: {item.Id} is not ItemTool!!!");
        // Pitch and yaw are replaced on a clone rather than on the message that was passed in.
        var turned = mapEntity.Clone();
        (turned.Position.Pitch, turned.Position.Yaw) = (0, Random.Shared.Next(YawRange));
        Initialize(turned, movesIntervalMs, soundPlayer);
        EnableAnimation(true);
        if (type == ToolType.None)
        {
            // A pooled view may have shown a tool before, so the plain path also empties the
            // particle mesh.
            _modelRenderer.Mesh = DroppableItem.PickableItem.BuildMesh(_modelRenderer);
            if (_toolParticleRenderer != null)
                _toolParticleRenderer.Mesh = null;
            return;
        }

        _toolParticleRenderer ??= new SceneObject("ToolParticles", _modelSceneObject).AddComponent<MeshRenderer>();
        ToolLook.Of(item, type, itemStack.RGB, MaterialResources, _toolMeshFactory)
            .ApplyTo(_modelRenderer, _toolParticleRenderer, MaterialResources, itemStack.HasEnchantments);
        _modelSceneObject.Transform.LocalRotation = Rotations.FromEuler(item.DroppableItemCorrectionRotate);
        _modelSceneObject.SetActive(true);
    }

    public override void OnPutToPool()
    {
        if (_toolParticleRenderer != null)
            _toolParticleRenderer.Mesh = null;
        DroppableItem.PickableItem.Reset();
        base.OnPutToPool();
        // Plain items don't set a rotation in Initialize, so a tool's correction angle would
        // otherwise tilt the next one.
        _modelSceneObject.Transform.LocalRotation = Quaternion.Identity;
    }
}

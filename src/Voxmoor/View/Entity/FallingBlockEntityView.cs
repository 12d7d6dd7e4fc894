/*
 * Shows a block in motion, with a mesh built from the metadata of the entity. Initialize fills the
 * model, builds the mesh and attaches the visibility handlers; OnPutToPool detaches them again.
 * The two must stay paired, since a view from the pool may be initialised anew.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class FallingBlockEntityView : MapEntityView, IFallingBlockEntityView
{
    [Specify("Model")] private readonly MeshRenderer _meshRenderer = null!;
    [Specify("Model")] private readonly VisibilityChecker _visibilityChecker = null!;

    private readonly IItemMeshBuilder _itemMeshBuilder;
    /// <summary>
    /// Keeps the model under its own type, because Block, Metadata and Initialize are needed here.
    /// </summary>
    private readonly IFallingBlockEntity _modelEntity;

    public FallingBlockEntityView(
        [Resource("Entity/FallingBlock", ScenePath = MapEntityViewManager.FallingBlocksHolderName)] TestableSceneObject obj,
        IFallingBlockEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
        IMaterialResources materialResources, IItemMeshBuilder itemMeshBuilder)
        : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        _modelEntity = model;
        _itemMeshBuilder = itemMeshBuilder;
        Renderer = _meshRenderer;
    }

    public Block Block => _modelEntity.Block;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A repeated call must not rebuild the mesh or attach the visibility handlers a second
        // time.
        if (IsInitialized)
            return;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Has to precede the mesh: Block and Metadata are read from the model, which gets them
        // from this call. An empty block gets no mesh, which also clears one left from earlier
        // use.
        _modelEntity.Initialize(mapEntity.Metadata);
        _meshRenderer.Mesh = Block.IsEmpty ? null : _itemMeshBuilder.Build(Block, _modelEntity.Metadata, _meshRenderer);
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
        // Comes last, so the view leaves this method disabled whatever the base call has set.
        Enabled = false;
    }

    public override void OnPutToPool()
    {
        // Without this, each reuse would add another pair of handlers and every change of
        // visibility would be handled several times.
        _visibilityChecker.Visible -= VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible -= VisibilityCheckerOnInvisible;
        base.OnPutToPool();
    }
}

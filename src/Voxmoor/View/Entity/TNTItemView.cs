/*
 * Shows primed TNT as a block mesh that flashes white. Initialize builds the mesh, decides whether
 * the hop animation runs and starts the blinking. From then on ShowWhite and ShowTNT schedule each
 * other through Tasks.Map, and the chain ends when IsLit fails. Because views are pooled, _life
 * numbers each use, and a scheduled step carries the number it was started with.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Hops when there is room above it, and blinks until it explodes.</remarks>
public sealed class TNTItemView : MapEntityView, ITNTItemView
{
    /// <summary>
    /// How long the TNT texture stays; with the white phase of 100 ms a full cycle takes 600 ms.
    /// </summary>
    private const int BlinkAnimationTimeMs = 500;
    private const int WhiteTimeMs = 100;

    [Specify("AnimationOffset")] private readonly Animator _tween = null!;
    [Specify("AnimationOffset/Model")] private readonly MeshRenderer _modelRenderer = null!;
    [Specify("AnimationOffset/Model")] private readonly VisibilityChecker _visibilityChecker = null!;

    private readonly IItemMeshBuilder _itemMeshBuilder;
    private readonly IBlockSet _blockSet;
    private readonly IMap _map;
    private Texture? _tntTexture;
    private int _life;

    public TNTItemView(
        [Resource("Entity/TNT", ScenePath = MapEntityViewManager.TNTItemsHolderName)] TestableSceneObject obj, ITNTItem model,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources,
        IItemMeshBuilder itemMeshBuilder, IBlockSet blockSet, IMap map)
        : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        (_itemMeshBuilder, _blockSet, _map) = (itemMeshBuilder, blockSet, map);
        Renderer = _modelRenderer;
        // Subscribed in the constructor, so reuse from the pool doesn't add the handlers again.
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
    }

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Going on would start a new life and set up the same entity twice.
        if (IsInitialized)
        {
            Log.Error("TNTItemView double initialization");
            return;
        }

        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // The view may have gone back to the pool in the middle of a hop.
        _tween.Transform.LocalPosition = Vector3.Zero;
        // The hop would push the model into a solid block above, so the animator is off there.
        _tween.Enabled = !_map.GetBlock(MapEntity.Position3I + Vector3i.Up).IsSolid;
        _modelRenderer.Mesh = _itemMeshBuilder.Build(_blockSet[Ids.TNTId], 0, _modelRenderer);
        MaterialFeature |= MaterialFeature.AlphaTint;
        _tntTexture = MaterialResources.GetBlockItemsMaterial(MaterialFeature.None).MainTexture;
        // Comes last because IsLit needs an initialised view. Raising the number first makes old
        // steps stale: one scheduled in life 1 finds _life at 2 and stops.
        ShowWhite(++_life);
    }

    public override void OnGetFromPool()
    {
        Enabled = true;
        base.OnGetFromPool();
    }

    private void ShowWhite(int life)
    {
        if (!IsLit(life))
            return;
        _modelRenderer.SetTexture(Texture2D.White);
        Tasks.Map.Schedule(() => ShowTNT(life), WhiteTimeMs);
    }

    private void ShowTNT(int life)
    {
        // Checked again, as the view may have been released during the white phase.
        if (!IsLit(life))
            return;
        // Scheduled before the texture is looked up, so the early return below skips one repaint
        // and the next round tries again.
        Tasks.Map.Schedule(() => ShowWhite(life), BlinkAnimationTimeMs);
        if (_tntTexture == null)
        {
            _tntTexture = MaterialResources.GetBlockItemsMaterial(MaterialFeature.None).MainTexture;
            Log.Error($"_tntTexture was null, MaterialResources texture is null: {_tntTexture == null}");
            if (_tntTexture == null)
                return;
        }

        _modelRenderer.SetTexture(_tntTexture);
        _modelRenderer.SetColor(Color.White);
    }

    // A view that went back and came out again blinks once, not twice as fast.
    private bool IsLit(int life) => life == _life && IsInitialized && _modelRenderer.IsAlive && Obj.activeInHierarchy;
}

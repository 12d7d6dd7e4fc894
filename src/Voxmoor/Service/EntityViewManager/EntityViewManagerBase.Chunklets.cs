/*
 * Tracks in which chunklet each view is filed and updates light, visibility and nearness to the
 * player from there. EntitiesInChunklets and _chunklets describe the same filing from both sides,
 * so they have to change together. _near remembers what was last told, so a view that moves causes
 * OnApproachedToPlayer or OnMovedAwayFromPlayer only when its nearness changes; when the near box
 * moves, UpdateEntitiesOnNearChunklets tells the views in the chunklets that entered or left it.
 */
using GameEngine.Diagnostics;
using Voxmoor.Model.Map;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

// Where the views are: their light, and whether they are near enough to be animated.
public abstract partial class EntityViewManagerBase<T, TState>
{
    private const int FullOpacity = 15;

    /// <summary>Where each view is filed. Its place can't tell: feet on a chunklet's floor may be rounded into the one below.</summary>
    private readonly Dictionary<T, Vector3i> _chunklets = [];

    /// <summary>Those last told to be near the player. A view's own answer can't tell: the map's box moves before the news of it comes.</summary>
    private readonly HashSet<T> _near = [];

    public void AnimateMapEntitiesOnChunklet(Vector3i chunkletPosition, bool enableAnimation) =>
        IterateEntitiesOnChunklet(chunkletPosition, view => (view as ILivingMapEntityView)?.EnableAnimator(enableAnimation));

    public void UpdateMapEntityChunkletPosition(T view, Vector3 newPosition)
    {
        if (!_chunklets.TryGetValue(view, out var old) || !EntitiesInChunklets.TryGetValue(old, out var views))
            return;
        var chunklet = Chunklet.ToChunkletPosition(Vector3i.Engine2MapPosition(newPosition));
        if (chunklet == old)
            return;
        CheckVisibility(view);
        views.Remove(view);
        RemoveIfEmpty(old, views);
        PutIntoBucket(view, chunklet);
        // Comes after the filing, so whoever hears of the change finds the view in its new list.
        UpdateEntityNearPresence(view, chunklet);
    }

    public void UpdateEntitiesOnNearChunklets(Bounds3i old, Bounds3i @new)
    {
        // Only the difference of the boxes is told: when x from 0 to 4 becomes 1 to 5, views at 0
        // leave, views at 5 approach and those between hear nothing.
        foreach (var position in old.IterateVectors)
        {
            if (!@new.Contains(position))
                IterateEntitiesOnChunklet(position, OnMovedAwayFromPlayer);
        }

        foreach (var position in @new.IterateVectors)
        {
            if (!old.Contains(position))
                IterateEntitiesOnChunklet(position, OnApproachedToPlayer);
        }
    }

    public void CheckVisibilityEntity(Vector3i chunkletPosition, bool isChunkletShown) =>
        IterateEntitiesOnChunklet(chunkletPosition, view => view.Enabled = isChunkletShown || CarriesPlayer(view));

    public void UpdateEntitiesLight(Vector3i chunkletPosition) => IterateEntitiesOnChunklet(chunkletPosition, view =>
    {
        ChangeEntityLightLevel(view);
        CheckVisibility(view);
    });

    public void UpdateEntitiesLight() => IterateEntitiesInChunklets(UpdateEntitiesLight).Forget();

    /// <summary>The player's eyes hang on his mount: were it hidden, he would see nothing but the sky.</summary>
    protected virtual bool CarriesPlayer(T view) => false;

    protected virtual void CheckConditionsAndEnableAnimation(T view, bool isEntityNear)
    {
        if (view is ILivingMapEntityView living)
        {
            // Away from the player the animator still stays on where the chunklet has no complex
            // mesh.
            living.EnableAnimator(isEntityNear ||
                !view.MapEntity.Map.GetChunkletData(Chunklet.ToChunkletPosition(view.MapEntity.Position3I)).HasComplexMesh);
        }
    }

    protected virtual void OnApproachedToPlayer(T view)
    {
        _near.Add(view);
        if (view is IEntityNickname nickname)
            Publish(new ShowNicknameSignal(nickname));
        CheckConditionsAndEnableAnimation(view, true);
    }

    protected virtual void OnMovedAwayFromPlayer(T view)
    {
        _near.Remove(view);
        if (view is IEntityNickname nickname)
            Publish(new HideNicknameSignal(nickname));
        CheckConditionsAndEnableAnimation(view, false);
    }

    /// <summary>The light in the middle of the body.</summary>
    protected void ChangeEntityLightLevel(T view)
    {
        if (!view.IsInitialized || EnvironmentController is not { } environment)
            return;
        var middle = view.MapEntity.BoundingBox.Center;
        var block = Vector3i.Engine2MapPosition(middle);
        // Arrows stick in blocks, and bodies stand halfway in slopes. In there it is dark.
        if (view.MapEntity.Map.GetBlockLightOpacity(block.X, block.Y, block.Z) >= FullOpacity)
        {
            // The light is read one unit away instead: above the middle for the living, behind it
            // for the rest, so an unturned arrow looks at z - 1.
            block = Vector3i.Engine2MapPosition(middle + (view is ILivingMapEntityView
                ? Vector3.UnitY
                : -Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(view.MapEntity.Rotation))));
        }

        view.SetLight(environment.GetBlockLight(block));
    }

    private void CheckVisibility(T view)
    {
        if (CarriesPlayer(view))
            view.Enabled = true;
        else
            view.CheckVisibility();
    }

    private static Vector3i ServerChunkletOf(T view) =>
        Chunklet.ToChunkletPosition(view.MapEntity.ServerChunkPosition, view.MapEntity.ServerLocalPosition);

    /// <summary>
    /// The view must be out of its old list before this; the list doesn't refuse duplicates.
    /// </summary>
    private void PutIntoBucket(T view, Vector3i chunklet)
    {
        _chunklets[view] = chunklet;
        EntitiesInChunklets.GetOrAdd(chunklet, static _ => []).Add(view);
    }

    private void RemoveIfEmpty(Vector3i chunklet, List<T> views)
    {
        // Empty lists go, so walking over all chunklets spends no frames on them.
        if (views.Count == 0)
            EntitiesInChunklets.TryRemove(chunklet, out _);
    }

    /// <param name="newChunklet">None when the entity goes.</param>
    private void UpdateEntityNearPresence(T view, Vector3i? newChunklet)
    {
        // Without a chunklet this is false, so a view that goes is told to move away if it was
        // near.
        var willBeNear = newChunklet is { } chunklet && view.MapEntity.Map.NearChunklets.Contains(chunklet);
        // Without a change, nickname signals and animators aren't set off again.
        if (_near.Contains(view) == willBeNear)
            return;
        if (willBeNear)
            OnApproachedToPlayer(view);
        else
            OnMovedAwayFromPlayer(view);
    }

    private void IterateEntitiesOnChunklet(Vector3i chunklet, Action<T> action)
    {
        if (!EntitiesInChunklets.TryGetValue(chunklet, out var views))
            return;
        // Going by index lets an action add to the list, where foreach would throw. It mustn't
        // remove views, or the loop would pass over their successors.
        for (var i = 0; i < views.Count; i++)
            action(views[i]);
    }

    private async Task IterateEntitiesInChunklets(Action<Vector3i> action)
    {
        var counter = 0;
        // Works on a copy of the keys, as the map may change between frames; a chunklet emptied by
        // then is skipped by the lookup. 20 chunklets are done as 8, 8 and 4, with two waits.
        foreach (var chunklet in EntitiesInChunklets.Keys.ToArray())
        {
            action(chunklet);
            if (++counter < ChunkletsPerFrame)
                continue;
            counter = 0;
            await TaskUtils.SkipCurrentFrame();
        }
    }
}

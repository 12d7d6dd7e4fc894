/*
 * Carries an entity's view from the pool into the books and back. EnqueueStateAndAddEntity asks
 * for a view once and queues records until OnCreatedEntity gets it;
 * RegisterMapEntityViewInChunklet then enters it in AllEntities and its chunklet's list and
 * subscribes to its events. RemoveEntity lets views other than players' take their leave first,
 * and RemoveMapEntityAsync may hold them a while longer, whereas the Clear methods give views back
 * at once. Views are reused, so handlers put on here must come off on the way out.
 */
using System.Collections.Concurrent;
using GameEngine.Diagnostics;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Signals.Map.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>
/// Asks the pool for a view when an entity appears, keeps what the server says meanwhile, and then keeps the view in the list of
/// its chunklet. Main thread only.
/// </summary>
/// <typeparam name="TState">The record from which views begin and with which they go on.</typeparam>
public abstract partial class EntityViewManagerBase<T, TState>(
    IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool, IItemStackFactory itemStackFactory)
    : BaseService, IEntityViewManagerBase<T> where T : class, IMapEntityView
{
    private const int ChunkletsPerFrame = 8;

    /// <summary>
    /// An id is here just while its view is awaited. Removing it cancels the wish for it: the view
    /// goes back to the pool when it comes.
    /// </summary>
    protected readonly Dictionary<long, Queue<TState>> CreatingMapEntityViews = [];
    protected readonly IItemStackFactory ItemStackFactory = itemStackFactory;
    protected readonly IMapEntityViewPool MapEntityViewPool = mapEntityViewPool;
    protected readonly CancellationTokenSource CancellationTokenSource = new();
    private readonly Dictionary<long, T> _allEntities = [];

    /// <summary>Views that stay for a while after their entities, and how long.</summary>
    private readonly Dictionary<T, Task> _remains = [];

    public event Action<ILivingMapEntityView>? ActiveParticlesUpdated;
    public event Action<ILivingMapEntityView, bool>? EntityPositionChanged;
    public event Action<IMapEntityView>? EntityRemoved;
    public event Action<ILivingMapEntityView>? LivingEntityAdded;

    public IReadOnlyDictionary<long, T> AllEntities => _allEntities;
    public ConcurrentDictionary<Vector3i, List<T>> EntitiesInChunklets { get; } = new();
    public override Enum LoggerGroup => LogGroup.Entity;

    protected bool IsReleased { get; private set; }
    protected IEnvironmentController? EnvironmentController { get; private set; } = environmentController;

    /// <summary>Where the local player is.</summary>
    protected Vector3 ObserverPosition { get; private set; }

    public bool IsCreatingMapEntity(long id) => CreatingMapEntityViews.ContainsKey(id);

    public void SetObserverPosition(Vector3 position) => ObserverPosition = position;

    public virtual void RemoveEntity(long id)
    {
        CreatingMapEntityViews.Remove(id);
        if (!_allEntities.TryGetValue(id, out var view))
            return;
        // Other players go at once.
        if (view is IEnemyView)
        {
            MapEntityViewOnReadyToRemove(view);
            return;
        }

        // RemoveEntity may be called again while the view takes its leave, and the handler must be
        // there only once.
        view.ReadyToRemove -= MapEntityViewOnReadyToRemove;
        view.ReadyToRemove += MapEntityViewOnReadyToRemove;
        view.TryToRemoveEntity();
    }

    public void ClearChunkletEntities(Vector3i chunkletPosition)
    {
        // The list is taken out whole, so the views needn't be removed from it one by one during
        // the loop.
        if (!EntitiesInChunklets.TryRemove(chunkletPosition, out var views))
            return;
        foreach (var view in views)
        {
            _allEntities.Remove(view.MapEntity.Id);
            _chunklets.Remove(view);
            CreatingMapEntityViews.Remove(view.MapEntity.Id);
            UpdateEntityNearPresence(view, null);
            // Told before the view goes back, while it still carries its entity.
            OnEntityRemoved(view);
            GiveBack(view);
        }
    }

    /// <summary>
    /// Clears without raising EntityRemoved. Views near the player are told they moved away, which
    /// takes back their nicknames and empties _near.
    /// </summary>
    public virtual void ClearEntities()
    {
        foreach (var view in _allEntities.Values.ToArray())
        {
            if (_near.Contains(view))
                OnMovedAwayFromPlayer(view);
            GiveBack(view);
        }

        foreach (var view in _remains.Keys)
            GiveBack(view);
        // Emptying this makes waits still running in RemoveMapEntityAsync give up, so these views
        // aren't put back twice.
        _remains.Clear();
        _allEntities.Clear();
        _chunklets.Clear();
        EntitiesInChunklets.Clear();
        CreatingMapEntityViews.Clear();
    }

    public override IList<IReleasable> Release()
    {
        // From here on, views that arrive go straight back to the pool. Clearing
        // EnvironmentController turns later light updates into no-ops, and the token ends waits
        // such as the one before a blow is shown.
        IsReleased = true;
        LivingEntityAdded = null;
        EntityRemoved = null;
        EnvironmentController = null;
        CancellationTokenSource.Cancel();
        MapEntityViewPool.ReleaseExcessPools();
        return base.Release();
    }

    /// <summary>Makes a view of the record and registers it.</summary>
    protected abstract void AddMapEntity(T view, TState state, long id);

    /// <summary>Asks the pool for a view, for <see cref="OnCreatedEntity"/>.</summary>
    protected abstract void AsyncGet(TState state);

    protected abstract void UpdateMapEntity(TState state);

    protected void EnqueueStateAndAddEntity(TState state, long id)
    {
        if (CreatingMapEntityViews.TryGetValue(id, out var states))
        {
            states.Enqueue(state);
            return;
        }

        // Filed before the pool is asked: should it answer within the call, OnCreatedEntity needs
        // the queue.
        CreatingMapEntityViews[id] = new Queue<TState>([state]);
        AsyncGet(state);
    }

    protected void OnCreatedEntity(T view, long id)
    {
        // If an id is removed and added again while its first view is on the way, two are coming:
        // the first takes the queue, the second finds the id taken and goes back.
        if (IsReleased || _allEntities.ContainsKey(id) || !CreatingMapEntityViews.Remove(id, out var states))
        {
            view.PutToPool();
            return;
        }

        // Only peeked at: the first record builds the view and then also runs through
        // UpdateMapEntity, which sets what AddMapEntity leaves out. Three queued records give one
        // add and three updates.
        AddMapEntity(view, states.Peek(), id);
        while (states.TryDequeue(out var state))
            UpdateMapEntity(state);
    }

    protected void RegisterMapEntityViewInChunklet(T view, long id)
    {
        _allEntities[id] = view;
        PutIntoBucket(view, ServerChunkletOf(view));
        ChangeEntityLightLevel(view);
        // Told either way, unlike on later moves, so nickname and animator start out in a known
        // state.
        if (view.IsNearPlayer)
            OnApproachedToPlayer(view);
        else
            OnMovedAwayFromPlayer(view);
        view.PositionChanged += MapEntityOnPositionChanged;
        if (view is not ILivingMapEntityView)
            return;
        view.ActiveParticlesUpdated += MapEntityViewOnActiveParticlesUpdated;
        // Listeners missed what happened before the subscription, so they are told once now.
        MapEntityViewOnActiveParticlesUpdated(view);
    }

    /// <summary>Forgets an entity; its view isn't put back yet.</summary>
    protected T? RemoveReferencesToMapEntity(long id)
    {
        if (!_allEntities.TryGetValue(id, out var view))
            return null;
        // Runs while the handler is still attached, so a change of block found now is still
        // reported.
        view.CheckPosition3IChange();
        view.PositionChanged -= MapEntityOnPositionChanged;
        _allEntities.Remove(id);
        _chunklets.Remove(view, out var chunklet);
        if (EntitiesInChunklets.TryGetValue(chunklet, out var views) && views.Remove(view))
        {
            UpdateEntityNearPresence(view, null);
            RemoveIfEmpty(chunklet, views);
            return view;
        }

        if (views == null)
        {
            Log.Warn($"Could not find map entity with id: {id} in chunklet {chunklet}. This should not happen. " +
                     $"Possible inconsistency between server and client model. is IRidingEntity: {view is IRidingEntityView}");
        }

        // The view isn't where it was filed, so the lists are searched for it; left in one, it
        // would go on getting updates meant for that chunklet after being reused.
        if (EntitiesInChunklets.Values.ToArray().Any(bucket => bucket.Remove(view)))
            UpdateEntityNearPresence(view, null);
        return view;
    }

    protected async Task RemoveMapEntityAsync(T view)
    {
        if (view.DelayTimeBeforeRemoval is > 0 and var delay)
        {
            // The task itself marks this wait: if the view was cleared, reused and is waiting
            // again, _remains holds another task, and the older wait ends without touching the
            // view.
            var wait = _remains[view] = Task.Delay(delay);
            await wait;
            // It was given back meanwhile, and may be somebody else by now.
            if (_remains.GetValueOrDefault(view) != wait)
                return;
            _remains.Remove(view);
        }

        view.PutToPool();
        // Taken off after PutToPool, so particles that end while the view is put back are still
        // reported.
        view.ActiveParticlesUpdated -= MapEntityViewOnActiveParticlesUpdated;
        OnEntityRemoved(view);
    }

    protected void OnEntityRemoved(IMapEntityView view) => EntityRemoved?.Invoke(view);

    protected void OnLivingEntityAdded(ILivingMapEntityView view)
    {
        LivingEntityAdded?.Invoke(view);
        Publish(new LivingEntityAddedSignal(view));
    }

    protected virtual void MapEntityOnPositionChanged(IMapEntityView view, bool blockChanged)
    {
        if (view is ILivingMapEntityView living)
            EntityPositionChanged?.Invoke(living, blockChanged);
        if (!blockChanged)
            return;
        ChangeEntityLightLevel((T)view);
        // It was hidden or shown by the place where it was before the server moved it.
        if (Chunklet.ToChunkletPosition(view.LastBlockPosition) != Chunklet.ToChunkletPosition(view.MapEntity.Position3I))
            CheckVisibility((T)view);
    }

    private void MapEntityViewOnReadyToRemove(IMapEntityView view)
    {
        view.ReadyToRemove -= MapEntityViewOnReadyToRemove;
        // Null means the entity is already gone from the books, so its view isn't put back a
        // second time.
        if (RemoveReferencesToMapEntity(view.MapEntity.Id) is { } removed)
            RemoveMapEntityAsync(removed).Forget();
    }

    private void MapEntityViewOnActiveParticlesUpdated(IMapEntityView view) => ActiveParticlesUpdated?.Invoke((ILivingMapEntityView)view);

    private void GiveBack(T view)
    {
        // What he has just said would hang over the next player who gets this view.
        if (view is IEnemyView)
            Publish(new EnemyRemovedSignal(view.MapEntity.Id));
        view.PositionChanged -= MapEntityOnPositionChanged;
        // A farewell still pending would otherwise remove whichever entity gets the view next.
        view.ReadyToRemove -= MapEntityViewOnReadyToRemove;
        view.PutToPool();
        view.ActiveParticlesUpdated -= MapEntityViewOnActiveParticlesUpdated;
    }
}

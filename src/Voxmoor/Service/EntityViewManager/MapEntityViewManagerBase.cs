/*
 * Turns entity updates into views on the map. ProcessMapEntityUpdatedEvent is the way in: an
 * entity that has a view is updated and moved at once, an unknown one is queued with its state
 * until a view from the pool can take it. AddMapEntity then makes that view ready and puts it in
 * its chunklet. The manager hands itself to its views as their sound player, so their calls to
 * Play and Stop become signals.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>For all entities but players. Their views play their sounds here.</summary>
public abstract class MapEntityViewManagerBase<T>(
    IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool, IItemStackFactory itemStackFactory,
    IToolsService toolsService)
    : EntityViewManagerBase<T, MapEntityUpdatedEvent>(environmentController, mapEntityViewPool, itemStackFactory),
        IMapEntityViewManagerBase<T>, ISoundPlayer where T : class, IMapEntityView
{
    protected IToolsService ToolsService { get; } = toolsService;

    protected int MovesInterval => ToolsService.SetupProtocolSettings.EntityMovesIntervalMilliseconds;

    /// <summary>The server's rotation counts, too.</summary>
    protected virtual bool ShouldUpdateRotationOnMove => true;

    public void Play(MobSpecificAudioType audioType, Vector3? position, bool isLoop) =>
        Publish(new PlayMobSoundSignal(audioType, position, isLoop));

    public void Stop(MobSpecificAudioType audioType) => Publish(new StopMobSoundSignal(audioType));

    public void ProcessMapEntityUpdatedEvent(MapEntityUpdatedEvent e)
    {
        var id = e.Event.Entity.EntityId;
        if (AllEntities.ContainsKey(id))
            UpdateMapEntity(e);
        else
            EnqueueStateAndAddEntity(e, id);
    }

    protected virtual void Initialize(T view, pMapEntity mapEntity)
    {
        // An arrow's view also needs an item: one arrow with the entity's metadata.
        if (view is IArrowEntityView arrow)
            arrow.Initialize(mapEntity, ItemStackFactory.CreateItemStack(Ids.ArrowId, 1, mapEntity.Metadata), MovesInterval, this);
        else
            view.Initialize(mapEntity, MovesInterval, this);
    }

    /// <summary>
    /// The view may come later, so the callback carries the id that tells whose view it is.
    /// </summary>
    protected override void AsyncGet(MapEntityUpdatedEvent state) =>
        MapEntityViewPool.AsyncGet(state.Event.Entity, view => OnCreatedEntity((T)view, state.Event.Entity.EntityId));

    protected override void AddMapEntity(T view, MapEntityUpdatedEvent state, long id)
    {
        // Must come first: registering and the visibility check work with the entity that the view
        // gets here.
        Initialize(view, state.Event.Entity);
        RegisterMapEntityViewInChunklet(view, id);
        view.CheckVisibility();
    }

    protected override void UpdateMapEntity(MapEntityUpdatedEvent state)
    {
        var entity = state.Event.Entity;
        // Without a view there is nothing to update, and the event is dropped.
        if (!AllEntities.TryGetValue(entity.EntityId, out var view))
            return;
        // Comes before the position check, so an update without a position still changes the other
        // data.
        view.UpdateEntityInfo(entity);
        // A mount with a driver follows the driver's moves.
        if (entity.Position == null || view is IRidingEntityView { RidingEntity.DriverId: not 0 })
            return;
        var move = state.Move;
        UpdateMapEntityChunkletPosition(view, move.WorldPosition);
        // MoveTo takes its target from the move, so this must be set before it. Where rotation is
        // not to be updated, the view's present one is put in and the entity only shifts.
        move.MapPosition = new MapPosition(
            move.WorldPosition, ShouldUpdateRotationOnMove ? new Vector3(move.Pitch, move.Yaw, 0) : view.MapEntity.Rotation);
        view.MoveTo(move);
    }
}

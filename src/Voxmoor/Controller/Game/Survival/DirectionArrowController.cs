/*
 * Steers an arrow on the screen towards a target and ends it on arrival. Show sets the type, the
 * target and the first direction; after that each move to another block runs the check for that
 * type, which turns the arrow, updates it or calls Disappear. The view then reports back through
 * OnDisappeared, which raises Disappeared for the listeners. A target is kept twice, as the global
 * position given and as that position with the current coordinate offset, and the second must be
 * recomputed when the origin moves.
 */
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Controller.Map;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;
using Voxmoor.View.Game.Survival;

namespace Voxmoor.Controller.Game.Survival;

/// <summary>Leads to free land, out of the spawn zone, or to a place that a message named.</summary>
public sealed class DirectionArrowController : BaseWidgetController<IDirectionArrowWidget>, IDirectionArrowController
{
    private static readonly Color32 Blue = new(0, 149, 255);
    private static readonly Color32 Green = new(29, 255, 0);
    private static readonly Vector2i[] Neighbours = [new(0, 1), new(0, -1), new(1, 0), new(-1, 0)];

    private readonly ICoordinatesOffsetService _coordinatesOffsetService;
    private readonly IMap _map;
    private readonly IMapSceneObjectController _mapSceneObjectController;
    private readonly IPlayerController _playerController;
    private Vector3? _globalPosition;
    private Vector3? _positionWithOffset;
    /// <summary>
    /// Set on arrival and cleared by Show, so further moves can't end the same arrow again and
    /// repeat its sound or message.
    /// </summary>
    private bool _hasArrived;

    public DirectionArrowController(IPlayerController playerController, IMapSceneObjectController mapSceneObjectController, IMap map,
        IToolsService toolsService)
    {
        (_playerController, _mapSceneObjectController, _map) = (playerController, mapSceneObjectController, map);
        _coordinatesOffsetService = toolsService.CoordinatesOffsetService;
        _playerController.TransformChanged += OnTransformChanged;
    }

    public event Action<Vector2i?>? Clicked;
    public event Action? Disappeared;

    public DirectionArrowType DirectionArrowType { get; private set; }

    public void Show(Transform anchor, DirectionArrowType type, Vector3? globalPosition)
    {
        (DirectionArrowType, _hasArrived) = (type, false);
        // Free land is searched for here and not taken from the caller, so this type works without
        // a global position.
        if (type == DirectionArrowType.FreeChunk)
            PointToFreeChunk();
        _globalPosition = globalPosition;
        UpdatePositionWithOffset();
        View.SetTargetAnchors(anchor);
        View.SetColor(type == DirectionArrowType.SignPost ? Blue : Green);
        View.SetGlobalTargetPosition(globalPosition);
        UpdateDistance();
        ShowView();
    }

    public void UpdateTarget() => View.UpdateTarget();

    public void OnDisappeared()
    {
        // Only a signpost with a target has a destination object in the scene to update.
        if (DirectionArrowType == DirectionArrowType.SignPost && _positionWithOffset is { } position)
            _mapSceneObjectController.UpdateDestinationReachSceneObject(position);
        Disappeared?.Invoke();
    }

    public override IList<IReleasable> Release()
    {
        // The player controller would otherwise go on calling this object.
        _playerController.TransformChanged -= OnTransformChanged;
        (Clicked, Disappeared) = (null, null);
        return base.Release();
    }

    protected override void Init(IDirectionArrowWidget view)
    {
        base.Init(view);
        view.SetLookTarget(_playerController as ILookTarget);
        // The target is read at the moment of the click, and listeners get its chunk, or null when
        // the arrow has no position.
        view.Clicked += () => Clicked?.Invoke(_positionWithOffset is { } position ? Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(position)) : null);
        view.Disappeared += OnDisappeared;
    }

    private void OnTransformChanged(PlayerMove move)
    {
        if (!move.ChangedBlock || !IsShown || _hasArrived)
            return;
        var block = Vector3i.Engine2MapPosition(move.MoveData.WorldPosition);
        var chunkPosition = Chunk.ToChunkPosition(block);
        switch (DirectionArrowType)
        {
            case DirectionArrowType.SignPost:
                // The origin of coordinates may have moved.
                UpdatePositionWithOffset();
                // Arrival means the same chunk, not the same block, so the arrow can end while
                // some distance is still left.
                if (_positionWithOffset is { } target && Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(target)) == chunkPosition)
                    Disappear();
                UpdateDistance();
                break;
            case DirectionArrowType.SpawnZoneInSurvival:
                // Any chunk outside the spawn zone ends this arrow, whoever rents it.
                if (_map.GetChunk(chunkPosition).IsSpawnChunk)
                    UpdateTarget();
                else
                    Disappear();
                break;
            case DirectionArrowType.FreeChunk:
                OnMovedInSearchOfLand(_map.GetChunk(chunkPosition).RentStatus);
                break;
            default:
                // A type without a case gets through Show and throws at the first change of block,
                // so a new type needs its own case.
                throw new ArgumentOutOfRangeException(nameof(DirectionArrowType), DirectionArrowType, null);
        }
    }

    private void OnMovedInSearchOfLand(ChunkRentStatus status)
    {
        // These are the states in which the search goes on; every other state counts as arrival.
        // If no suitable chunk is found, the arrow keeps its last direction.
        if (status is ChunkRentStatus.RentedByOtherPlayer or ChunkRentStatus.SpawnZone or ChunkRentStatus.NonRentable)
        {
            if (FindClosestRentableChunkPos() is { } closest)
                PointTo(_playerController.ChunkPosition - closest);
            return;
        }

        Disappear();
        Publish(new ShowPopupSignal(_map.IsMapRentable ? LangResources.Messages.LeftSpawnZoneMessage : LangResources.Game.CreativeSpawnOccupiedZoneLeave,
            enqueue: false));
    }

    private void Disappear()
    {
        _hasArrived = true;
        // An arrow without a position, such as a search for land that was given none, ends without
        // the sound.
        if (_positionWithOffset != null)
            Publish(new PlayGuiAudioSignal(GuiAudioType.DestinationReached));
        View.Disappear();
    }

    private void UpdatePositionWithOffset()
    {
        // Starts from the global position each time, so offsets never add up. Without a target the
        // view gets null as well.
        _positionWithOffset = _globalPosition is { } position ? _coordinatesOffsetService.ApplyOffset(position) : null;
        View.SetPositionWithOffset(_positionWithOffset);
    }

    private void UpdateDistance()
    {
        if (_positionWithOffset is not { } position)
            return;
        var (target, player) = (Vector3i.Engine2MapPosition(position), _playerController.Position3I);
        // Height is left out: a target 3 blocks away in X and 4 in Z shows 5, however high it
        // lies.
        View.UpdateDistance(MathU.RoundToInt(Vector2.Distance(new Vector2(target.X, target.Z), new Vector2(player.X, player.Z))));
    }

    private void PointToFreeChunk()
    {
        var here = _playerController.ChunkPosition;
        if (FindClosestRentableChunkPos() is { } closest)
        {
            PointTo(here - closest);
            return;
        }

        // Towards the neighbour that stays loaded longest. Directions are counted from the target's side.
        var best = Neighbours[0];
        // The strict comparison below keeps the first of equals. With times of 0, 30, 30 and 10
        // the second neighbour wins, and if none is above zero the first one stays.
        var longest = 0L;
        foreach (var neighbour in Neighbours)
        {
            if (_map.GetChunk(here + neighbour).TTL > longest)
                (best, longest) = (neighbour, _map.GetChunk(here + neighbour).TTL);
        }

        // The same as the player's chunk minus the neighbour's, which is the form PointTo expects.
        PointTo(Vector2i.Zero - best);
    }

    /// <summary>
    /// Takes the player's chunk minus the target's: from chunk (5, 5) to (7, 5) that is (-2, 0).
    /// The camera's Y rotation goes in too, so the result depends on where the player looks at the
    /// time of the call.
    /// </summary>
    private void PointTo(Vector2i fromTarget) =>
        View.UpdateRotation(new Vector2(fromTarget.X, fromTarget.Z).GetRotationByDirection(new Vector3(0, _playerController.CameraRotation.Y, 0)));

    /// <summary>
    /// Goes through every chunk of the map and compares the distance in X plus the distance in Z
    /// from the player to the chunk's middle: 20 and 5 make 25 and lose to 24. The first of equals
    /// stays, in order of X and then Z. Null means that no loaded chunk is free or the player's
    /// own.
    /// </summary>
    private Vector2i? FindClosestRentableChunkPos()
    {
        Vector2i? closest = null;
        var least = int.MaxValue;
        var player = _playerController.Position3I;
        for (var x = _map.MinChunk.X; x <= _map.MaxChunk.X; x++)
        {
            for (var z = _map.MinChunk.Z; z <= _map.MaxChunk.Z; z++)
            {
                var position = new Vector2i(x, z);
                var chunk = _map.GetChunk(position);
                if (chunk.IsStub || chunk.RentStatus is not (ChunkRentStatus.AvailableForRent or ChunkRentStatus.RentedByCurrentPlayer))
                    continue;
                // The player's own height is used because height doesn't count in the comparison.
                var middle = Chunk.ToWorldPosition(position, 8, player.Y, 8);
                var distance = Math.Abs(middle.X - player.X) + Math.Abs(middle.Z - player.Z);
                if (distance < least)
                    (closest, least) = (position, distance);
            }
        }

        return closest;
    }
}

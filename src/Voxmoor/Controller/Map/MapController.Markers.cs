/*
 * Hands home points and way points to _mapSceneObjectController for display. The signals only give
 * the occasion: the points are read anew from _playerController, and nothing happens before that
 * is set. Home points also need a ready map.
 */
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Signals.RentChunk.Model;

namespace Voxmoor.Controller.Map;

public partial class MapController
{
    /// <summary>
    /// Filled anew by each update and handed over as it is, so a receiver that keeps the list sees
    /// it change.
    /// </summary>
    private readonly List<Vector3> _activePoints = [];

    public void UpdateHomePointSceneObjects()
    {
        if (_playerController == null || !_map.Ready)
            return;
        _activePoints.Clear();
        foreach (var point in _playerController.HomePoints.Values)
        {
            // Home points are in the server's coordinates; those outside the present window get no
            // mark.
            if (_map.IsCorrectChunkPosition(_offset.ApplyOffset((Vector2i)point.Position.ChunkPosition), true))
                _activePoints.Add(MapSceneObjectController.ToWorldPosition(point.Position, _offset));
        }

        _mapSceneObjectController.UpdateHomePointSceneObjects(_activePoints);
    }

    public void UpdateWayPointSceneObjects()
    {
        if (_playerController != null)
            _mapSceneObjectController.UpdateWayPointSceneObjects(_playerController.Camera, _offset, _playerController.WayPoints);
    }

    public void SetWaypointsVisibility(bool isVisible)
    {
        _mapSceneObjectController.WaypointsVisible = isVisible;
        UpdateWayPointSceneObjects();
    }

    protected override void InitSignals()
    {
        Subscribe<WaypointsUpdatedSignal>(_ => UpdateWayPointSceneObjects());
        Subscribe<HomePointsUpdatedSignal>(_ => UpdateHomePointSceneObjects());
        Subscribe<RentChunkUpdatedSignal>(signal => OnRentStatusKnown(signal.Chunk));
    }
}

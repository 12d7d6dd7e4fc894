/*
 * Shows the player's marks in the world: home points, way points and the destination. Home points
 * and way points are drawn from pools and laid out completely anew on each update, while the
 * destination has a single object, made when first needed. The way points in use are also kept in
 * a list, through which the anchors and distances are refreshed between updates.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.View.Factory;
using Voxmoor.View.Map;

namespace Voxmoor.Controller.Map;

public class MapSceneObjectController(
    IPoolableFactory<IHomePointSceneObject> homePointSceneObjectFactory,
    IPoolableFactory<IWayPointSceneObject> wayPointSceneObjectFactory,
    LazyInject<IDestinationReachSceneObject> destinationReachSceneObject) : IMapSceneObjectController
{
    // The marks in use, so that a frame can go through them without making anything.
    private readonly List<IWayPointSceneObject> _wayPoints = [];

    public bool WaypointsVisible { get; set; }

    /// <summary>Where a point of the server's lies in the client's world.</summary>
    public static Vector3 ToWorldPosition(pBlockPosition position, ICoordinatesOffsetService offsetService) =>
        (Vector3)Chunk.ToWorldPosition(
            offsetService.ApplyOffset((Vector2i)position.ChunkPosition), TDLBlockParser.ExtractPosition(position.BlockIndex));

    public void UpdateDestinationReachSceneObject(Vector3? position)
    {
        // A null position alone doesn't create the object: there is nothing to take away if it was
        // never shown.
        if (position != null || destinationReachSceneObject.HasValue)
            destinationReachSceneObject.Value.UpdatePosition(position);
    }

    public void UpdateHomePointSceneObjects(IReadOnlyList<Vector3> points)
    {
        homePointSceneObjectFactory.PutAll();
        foreach (var point in points)
            homePointSceneObjectFactory.Create().Init(point);
    }

    public void UpdateWayPointSceneObjects(
        Camera camera, ICoordinatesOffsetService coordinatesOffsetService, Dictionary<long, WayPoint> wayPoints)
    {
        wayPointSceneObjectFactory.PutAll();
        // Emptied together with the pool, or the refreshing methods would go on changing marks
        // that have been put back.
        _wayPoints.Clear();
        // Setting WaypointsVisible changes nothing by itself; the marks come or go with the next
        // call of this method.
        if (!WaypointsVisible)
            return;
        foreach (var wayPoint in wayPoints.Values)
        {
            if (!wayPoint.Enabled)
                continue;
            var mark = wayPointSceneObjectFactory.Create();
            mark.Init(camera, ToWorldPosition(wayPoint.Position, coordinatesOffsetService), wayPoint.Color, wayPoint.Name);
            _wayPoints.Add(mark);
        }
    }

    public void UpdateWayPointsAnchors()
    {
        foreach (var mark in _wayPoints)
            mark.UpdateAnchors();
    }

    public void UpdateWayPointsDistance()
    {
        foreach (var mark in _wayPoints)
            mark.UpdateDistance();
    }

    public IList<IReleasable> Release()
    {
        _wayPoints.Clear();
        List<IReleasable> parts = [];
        // A factory is passed on only if it can be released at all, and the destination only if it
        // was ever made.
        if (homePointSceneObjectFactory is IReleasable homePoints)
            parts.Add(homePoints);
        if (wayPointSceneObjectFactory is IReleasable wayPoints)
            parts.Add(wayPoints);
        if (destinationReachSceneObject.HasValue)
            parts.Add(destinationReachSceneObject.Value);
        return parts;
    }
}

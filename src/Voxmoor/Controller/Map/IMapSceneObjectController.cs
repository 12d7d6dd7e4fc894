using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Map;

namespace Voxmoor.Controller.Map;

/// <summary>The marks of home points, way points and of a reached destination.</summary>
public interface IMapSceneObjectController : IReleasable
{
    bool WaypointsVisible { get; set; }

    /// <summary>Without a position the mark goes.</summary>
    void UpdateDestinationReachSceneObject(Vector3? position);

    void UpdateHomePointSceneObjects(IReadOnlyList<Vector3> points);

    void UpdateWayPointSceneObjects(
        Camera camera, ICoordinatesOffsetService coordinatesOffsetService, Dictionary<long, WayPoint> wayPoints);

    /// <summary>Once in each frame.</summary>
    void UpdateWayPointsAnchors();

    void UpdateWayPointsDistance();
}

/*
 * Lets callers redraw home and way point marks and switch the latter.
 */
namespace Voxmoor.Controller.Map;

// Marks in the world.
public partial interface IMapController
{
    void UpdateHomePointSceneObjects();

    void UpdateWayPointSceneObjects();

    void SetWaypointsVisibility(bool isVisible);
}

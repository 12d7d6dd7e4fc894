/*
 * Gives the coordinates of a step without the search's notes.
 */
namespace Voxmoor.Service.Path;

public interface IPathPoint
{
    int X { get; set; }
    int Y { get; set; }
    int Z { get; set; }
}

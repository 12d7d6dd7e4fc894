using Voxmoor.Protocol;

namespace Voxmoor.Model.View.HomePoints;

/// <summary>A named place on the map, in the server's coordinates.</summary>
public interface IPoint
{
    long Id { get; }
    pBlockPosition Position { get; set; }
    string Name { get; set; }
}

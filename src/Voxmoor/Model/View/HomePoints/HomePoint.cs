using Voxmoor.Protocol;

namespace Voxmoor.Model.View.HomePoints;

public class HomePoint : IPoint
{
    public string Name { get; set; } = null!;
    public pBlockPosition Position { get; set; } = null!;

    /// <summary>Follows the name, and holds for this run only.</summary>
    public long Id => Name.GetHashCode(StringComparison.Ordinal);
}

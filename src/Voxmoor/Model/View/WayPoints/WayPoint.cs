using Voxmoor.Model.View.HomePoints;

namespace Voxmoor.Model.View.WayPoints;

/// <summary>A point with a coloured mark in the world.</summary>
public class WayPoint : HomePoint
{
    public Color Color { get; set; }

    /// <summary>The mark is shown.</summary>
    public bool Enabled { get; set; }
}

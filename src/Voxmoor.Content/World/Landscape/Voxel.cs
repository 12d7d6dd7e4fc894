using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>One kind of block in the painted landscape.</summary>
internal sealed record Voxel(Tile Side, Tile Top, VoxelShape Shape = VoxelShape.Cube, bool Glows = false);

internal enum VoxelShape
{
    Cube,

    /// <summary>Two crossed sheets: plants and torches.</summary>
    Cross,

    Water,
}

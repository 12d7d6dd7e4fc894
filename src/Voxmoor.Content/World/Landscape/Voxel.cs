using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>One kind of block in a painted scene.</summary>
internal sealed record Voxel(Tile Side, Tile Top, VoxelShape Shape = VoxelShape.Cube, bool Glows = false);

internal enum VoxelShape
{
    Cube,

    /// <summary>Two crossed sheets: plants and torches.</summary>
    Cross,

    Water,

    /// <summary>Not a block at all: a part of somebody.</summary>
    Body,
}

using System.Numerics;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.World.Landscape;

namespace Voxmoor.Content.World.Scenes;

/// <summary>A built scene and where it looks best from.</summary>
internal sealed record Scene(VoxelScene World, Mood Mood, Vector3 Eye, Vector3 Target, float Wide = 0.8f)
{
    public Tile Paint(int width, int height) => new Painter(World, Mood).Paint(width, height, Eye, Target - Eye, Wide);
}

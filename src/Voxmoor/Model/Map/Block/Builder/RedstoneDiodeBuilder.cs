/*
 * Draws the low plate of a redstone device and leaves the torches on it to the subclass. Build
 * makes one turn from the block's direction and uses it for the plate, then passes it to
 * BuildTorches so that everything rotates together. Subclasses send each torch through BuildPart,
 * which asks them back through GetPicture for the picture of each quad.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A plate with small torches, turned as a whole. What has power shines by itself.</summary>
public abstract class RedstoneDiodeBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory)
{
    /// <summary>
    /// The plate fills the cell's floor to a height of 2, which is where the torch sheets begin.
    /// </summary>
    private static readonly Vector3[][] Plate =
    [
        Quad(16, 2, 16, 16, 0, 16, 0, 0, 16, 0, 2, 16),
        Quad(0, 2, 0, 0, 0, 0, 16, 0, 0, 16, 2, 0),
        Quad(16, 2, 0, 16, 0, 0, 16, 0, 16, 16, 2, 16),
        Quad(0, 2, 16, 0, 0, 16, 0, 0, 0, 0, 2, 0),
        Quad(16, 2, 0, 16, 2, 16, 0, 2, 16, 0, 2, 0),
        Quad(0, 0, 0, 0, 0, 16, 16, 0, 16, 16, 0, 0),
    ];

    public override Vector3[][] Vertices => Plate;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (RedstoneDiodeBlock)data.Block;
        var turn = Turns.About(block.DirectionToRotation(block.GetDirection(data.Metadata), data.Metadata), Turns.Middle);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
                AddQuad(data, Plate[i], turn, block.GetFace((CubeFace)i, CardinalDirections.North, data.Metadata));
            BuildFaceLight(data, (CubeFace)i);
        }

        // Runs after the plate and without a visibility test, since the torches stand inside the
        // cell.
        BuildTorches(data, turn);
        return true;
    }

    /// <summary>
    /// Implementations should end each placement with the given turn, so that their own shifts stay
    /// relative to the plate.
    /// </summary>
    protected abstract void BuildTorches(in BuildingData data, Matrix4x4 turn);

    /// <summary>
    /// Gets the same array that was given to BuildPart, so an implementation can tell its parts
    /// apart by reference.
    /// </summary>
    protected abstract Rect GetPicture(RedstoneDiodeBlock block, Vector3[][] part, CubeFace face, byte metadata);

    /// <summary>Four sheets around a stick, and its cap.</summary>
    protected static Vector3[][] Torch(float middleZ, float capY) =>
    [
        Quad(6, 2, middleZ + 1, 6, 10, middleZ + 1, 10, 10, middleZ + 1, 10, 2, middleZ + 1),
        Quad(10, 2, middleZ - 1, 10, 10, middleZ - 1, 6, 10, middleZ - 1, 6, 2, middleZ - 1),
        Quad(9, 2, middleZ + 2, 9, 10, middleZ + 2, 9, 10, middleZ - 2, 9, 2, middleZ - 2),
        Quad(7, 2, middleZ - 2, 7, 10, middleZ - 2, 7, 10, middleZ + 2, 7, 2, middleZ + 2),
        Quad(9, capY, middleZ - 1, 9, capY, middleZ + 1, 7, capY, middleZ + 1, 7, capY, middleZ - 1),
    ];

    protected void BuildPart(in BuildingData data, Vector3[][] part, in Matrix4x4 placement, bool isLit)
    {
        // Goes by the part's own length because a torch has five quads: four sheets and a cap,
        // with no bottom.
        for (var i = 0; i < part.Length; i++)
        {
            if (!data.OnlyLight)
                AddQuad(data, part[i], placement, GetPicture((RedstoneDiodeBlock)data.Block, part, (CubeFace)i, data.Metadata));
            // A lit part gets full light on each quad instead of the light around the cell. Light
            // is added in a light-only build too.
            if (isLit)
                AddFullLight(data);
            else
                BuildFaceLight(data, (CubeFace)i);
        }
    }
}

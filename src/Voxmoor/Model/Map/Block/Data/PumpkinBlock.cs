/*
 * Describes a pumpkin with a face on one side, either plain or lit depending on blockType. The
 * metadata is an index into Directions, which GetMetadata writes and GetDirection reads.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <param name="blockType">Carved with a light inside.</param>
public class PumpkinBlock(short id, bool blockType) : DirectionalBlock(id, BlockMaterial.Gourd)
{
    /// <summary>
    /// The order is the stored format, so moving an entry would turn pumpkins already placed.
    /// Placing with direction North looks up South and stores 2. A direction that is not in the
    /// list gives -1, which is raised to 0 before the cast to byte.
    /// </summary>
    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.North, CardinalDirections.West, CardinalDirections.South, CardinalDirections.East];

    private Rect _pumpkinFace;
    private Rect _pumpkinSide;
    private Rect _pumpkinTop;

    public override int MaxAllowedMetadataValue => 3;

    public override CardinalDirections GetDirection(int metadata) =>
        metadata < Directions.Length ? Directions[metadata] : CardinalDirections.North;

    /// <summary>Looks at the player.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) =>
        new((byte)Math.Max(Array.IndexOf(Directions, direction.Inverse()), 0));

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => TransformFace(face, dir) switch
    {
        CubeFace.Top or CubeFace.Bottom => _pumpkinTop,
        CubeFace.Front => _pumpkinFace,
        _ => _pumpkinSide,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // blockType affects the face tile only; top and sides are the same for both kinds.
        _pumpkinFace = materialResources.GetBlockTextureRect(blockType ? "pumpkin_jack" : "pumpkin_face");
        _pumpkinTop = materialResources.GetBlockTextureRect("pumpkin_top");
        _pumpkinSide = materialResources.GetBlockTextureRect("pumpkin_side");
    }
}

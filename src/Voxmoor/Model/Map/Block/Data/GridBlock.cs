/*
 * Base for flat kinds that hold a single rect, supplied from outside through SetFace, and have no
 * direction of their own.
 */
namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A flat kind with one picture.</summary>
public abstract class GridBlock : Block
{
    private Rect _face;

    protected GridBlock(byte id, BlockMaterial material) : base(id, material) => (IsCube, IsTransparent) = (false, true);

    public virtual Rect GetFace(int metaData) => _face;

    public void SetFace(Rect face) => _face = face;

    public override CardinalDirections GetDirection(int metadata) => CardinalDirections.North;

    /// <summary>
    /// Goes through the virtual method, so an override changes the preview too.
    /// </summary>
    public override Rect GetPreviewFace(CubeFace face, byte metaData) => GetFace(0);
}

/*
 * Models a chest that faces one of the directions kept in the low three bits of its metadata.
 * TransformFace turns the asked side into the chest's own, so the front tile follows the
 * direction. The textures have protected setters, so a derived chest can load its own and keep
 * GetFace.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bit 3 shows a glowing outline in its place, for treasures.</summary>
public class ChestBlock(short id, BlockMaterial material) : DirectionalBlock(id, material)
{
    private const int DirectionMask = 7;

    protected Rect TextureFront { get; set; }

    protected Rect TextureSide { get; set; }

    protected Rect TextureTop { get; set; }

    public override bool CanBeOpened => true;

    public override bool HasComparatorInputOverride => true;

    /// <summary>
    /// The base class must not see bit 3: 10 is 0b1010 and goes on as 2.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => base.GetDirection(metadata & DirectionMask);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => TransformFace(face, dir) switch
    {
        CubeFace.Top or CubeFace.Bottom => TextureTop,
        CubeFace.Front => TextureFront,
        _ => TextureSide,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        TextureSide = materialResources.GetBlockTextureRect("chest_side");
        TextureTop = materialResources.GetBlockTextureRect("chest_top");
        TextureFront = materialResources.GetBlockTextureRect("chest_front");
    }
}

/*
 * Describes a furnace that is lit or unlit for good: isActive is fixed for each instance and
 * decides on the front picture and the flames. The direction comes from the metadata; GetFace
 * turns the faces by it, and GetParticleProperty places the flames with it.
 */
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The burning furnace is a kind of its own.</summary>
public class FurnaceBlock(short id, bool isActive) : DirectionalBlock(id, BlockMaterial.Stone)
{
    /// <summary>From the middle of the cell to just before the fire hole.</summary>
    private const float FlameDistance = 0.55f;
    /// <summary>
    /// How far the flames lie below the middle.
    /// </summary>
    private const float FlameDrop = 0.16f;

    private Rect _furnaceFront;
    private Rect _furnaceSide;
    private Rect _furnaceTop;

    public override bool CanBeOpened => true;

    public override bool HasComparatorInputOverride => true;

    /// <summary>
    /// The face is first turned into the furnace's own frame, so Front is the side with the fire
    /// hole, wherever it points.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => TransformFace(face, dir) switch
    {
        CubeFace.Top or CubeFace.Bottom => _furnaceTop,
        CubeFace.Front => _furnaceFront,
        _ => _furnaceSide,
    };

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        // An unlit furnace is done before the map is read.
        if (!isActive)
            return ParticleProperty.Empty;
        // The particle call brings no metadata, so it is read from the cell. Flames then move 0.55
        // along the direction and 0.16 down, and turn by 90 for east and west.
        var direction = GetDirection(Map.GetBlockData(pos).Metadata);
        return new ParticleProperty
        {
            Type = ParticleType.Furnace,
            Position = (Vector3)pos + (Vector3)(Vector3i)direction * FlameDistance - new Vector3(0, FlameDrop, 0),
            Rotation = direction is CardinalDirections.East or CardinalDirections.West ? 90 : 0,
        };
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _furnaceSide = materialResources.GetBlockTextureRect("furnace_side");
        _furnaceFront = materialResources.GetBlockTextureRect(isActive ? "furnace_front_active" : "furnace_front");
        _furnaceTop = materialResources.GetBlockTextureRect("furnace_top");
    }
}

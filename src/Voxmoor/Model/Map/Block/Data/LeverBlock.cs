/*
 * Models a lever whose metadata is an orientation from 0 to 7 plus the On flag. GetMetadata
 * chooses the orientation on placing, and OrientationOf takes the flag off and looks up the
 * supporting side and the box. GetDirection, GetOffset and the selection box all draw on that
 * lookup, so they agree. DirectionToRotation adds the handle's axis on floors and ceilings, and
 * GetUsageEffect adds a particle when the lever is switched on.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>On floors and ceilings the metadata also tells along which axis the handle swings.</summary>
public class LeverBlock(short id, BlockMaterial material) : SwitchBlock(id, material)
{
    /// <summary>
    /// These four numbers are also row indices of Orientations: rows 0 and 7 hang from the top,
    /// rows 5 and 6 stand on the bottom. Renumbering one means moving its row.
    /// </summary>
    private const int CeilingAlongX = 0;
    private const int FloorAlongZ = 5;
    private const int FloorAlongX = 6;
    private const int CeilingAlongZ = 7;

    /// <summary>By orientation: the side that carries the lever, and the corners of its box.</summary>
    private static readonly (CardinalDirections Support, Vector3 Min, Vector3 Max)[] Orientations =
    [
        (CardinalDirections.Top, new(0.25f, 0.375f, 0.25f), new(0.75f, 1, 0.75f)),
        (CardinalDirections.West, new(0, 0.1875f, 0.3125f), new(0.375f, 0.8125f, 0.6875f)),
        (CardinalDirections.East, new(0.625f, 0.1875f, 0.3125f), new(1, 0.8125f, 0.6875f)),
        (CardinalDirections.South, new(0.3125f, 0.1875f, 0), new(0.6875f, 0.8125f, 0.375f)),
        (CardinalDirections.North, new(0.3125f, 0.1875f, 0.625f), new(0.6875f, 0.8125f, 1)),
        (CardinalDirections.Bottom, new(0.25f, 0, 0.25f), new(0.75f, 0.625f, 0.75f)),
        (CardinalDirections.Bottom, new(0.25f, 0, 0.25f), new(0.75f, 0.625f, 0.75f)),
        (CardinalDirections.Top, new(0.25f, 0.375f, 0.25f), new(0.75f, 1, 0.75f)),
    ];

    private Rect _baseTexture;

    /// <summary>
    /// Eight orientations, with and without the flag.
    /// </summary>
    public override int MaxAllowedMetadataValue => 15;

    protected override int VertexCount => 40;

    protected override PlayerAudioType Click => PlayerAudioType.Lever;

    public override Quaternion DirectionToRotation(CardinalDirections direction, byte metadata)
    {
        // Without the flag, a lever is turned the same way whether it is on or off.
        var orientation = metadata & ~On;
        return direction switch
        {
            CardinalDirections.Bottom => Rotations.FromEuler(90, orientation == FloorAlongZ ? 180 : 90, 0),
            CardinalDirections.Top => Rotations.FromEuler(-90, orientation == CeilingAlongX ? 90 : 0, 0),
            _ => TurnTo(direction),
        };
    }

    /// <summary>
    /// North selects the base, so the crumbs take the cobble tile and not the handle's. The
    /// metadata can be 0 because GetFace doesn't read it.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) =>
        GetFace(CubeFace.Front, CardinalDirections.North, 0).Min;

    /// <summary>
    /// The support lies opposite the clicked side: a click on an east side stores 1, and row 1
    /// gives West.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => OrientationOf(metadata).Support;

    /// <param name="dir">Top for the handle, anything else for the base.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (dir == CardinalDirections.Top)
        {
            // Front and back are the handle's square ends, 0.125 each way. The other faces are
            // strips 0.625 long.
            return Cut(_texture, 0.125f, face is CubeFace.Front or CubeFace.Back ? 0.125f : 0.625f, 14,
                face is CubeFace.Front or CubeFace.Back ? 16 : 0);
        }

        // The cuts fit a base of 0.375 by 0.5 with a thickness of 0.1875.
        return face switch
        {
            CubeFace.Front or CubeFace.Back => Cut(_baseTexture, 0.375f, 0.5f, 10, 8),
            CubeFace.Right => Cut(_baseTexture, 0.1875f, 0.5f, 22, 8),
            CubeFace.Left => Cut(_baseTexture, 0.1875f, 0.5f, 4, 8),
            CubeFace.Top => Cut(_baseTexture, 0.375f, 0.1875f, 10, 24),
            _ => Cut(_baseTexture, 0.375f, 0.1875f, 10, 2),
        };
    }

    /// <param name="direction">The clicked side.</param>
    /// <param name="cursorPos">Where the player looks, as a unit vector.</param>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new((byte)(direction switch
    {
        CardinalDirections.East => 1,
        CardinalDirections.West => 2,
        CardinalDirections.North => 3,
        CardinalDirections.South => 4,
        CardinalDirections.Top => cursorPos.X != 0 ? FloorAlongX : FloorAlongZ,
        CardinalDirections.Bottom => cursorPos.X != 0 ? CeilingAlongX : CeilingAlongZ,
        _ => FloorAlongX,
    }));

    /// <summary>
    /// Starts at the same corner as the selection box.
    /// </summary>
    public override Vector3 GetOffset(byte metaData, Vector3i position) => OrientationOf(metaData).Min;

    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        GetParticleProperty(pos, Map.GetBlockData(pos).Metadata);

    /// <summary>
    /// The caller hands over the metadata, so it can ask about a state that the map doesn't hold
    /// yet.
    /// </summary>
    public ParticleProperty GetParticleProperty(Vector3i position, byte metadata)
    {
        if (!metadata.IsFlagEnabled(On))
            return ParticleProperty.Empty;
        // In orientation 5 the box is 0.625 high, so its centre lies 0.3125 above the cell's
        // floor.
        var middle = GetSelectedBoundingBoxes(position, metadata)[0].Center;
        return new ParticleProperty { Type = ParticleType.Lever, Position = middle - HalfOne };
    }

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _texture;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        var (_, min, max) = OrientationOf(metadata);
        return [BoxInCell(position, min, max)];
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateLeverBuilder());

    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata)
    {
        var effect = base.GetUsageEffect(position, newMetadata);
        if (newMetadata.IsFlagEnabled(On))
        {
            // Added to the type from the base class, so what that effect already does is kept.
            effect.Type |= UsageBlockEffectType.Particle;
            // Must get the new metadata: the other overload would read the map and could find the
            // lever still off.
            effect.ParticleProperty = GetParticleProperty(position, newMetadata);
        }

        return effect;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        // The handle uses the block's own tile, the base a piece of cobble.
        _baseTexture = materialResources.GetBlockTextureRect("cobble");
    }

    private static (CardinalDirections Support, Vector3 Min, Vector3 Max) OrientationOf(int metadata)
    {
        var orientation = metadata & ~On;
        // Numbers beyond the table get the whole cell and a support in the north instead of an
        // exception.
        return orientation < Orientations.Length
            ? Orientations[orientation]
            : (CardinalDirections.North, Vector3.Zero, Vector3.One);
    }
}

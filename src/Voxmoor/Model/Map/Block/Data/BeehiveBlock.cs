/*
 * Shows a hive whose metadata holds both direction and honey. GetMetadata joins the two on
 * placing, GetDirection takes the direction out again, and GetFace and GetParticleProperty test
 * the honey flag to switch the front tile and start the dripping. Subclasses change the look
 * through Tiles, which RegisterTexture reads when it loads the rects.
 */
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 0 and 1 tell where it looks, bits 2 to 4 count the honey; at 5 it drips.</summary>
public class BeehiveBlock(short id, BlockMaterial material) : DirectionalBlock(id, material)
{
    /// <summary>
    /// Indexed by bits 0 and 1.
    /// </summary>
    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.North, CardinalDirections.West, CardinalDirections.South, CardinalDirections.East];

    private Rect _textureFront;
    private Rect _textureFrontActivated;
    private Rect _textureSide;
    private Rect _textureTop;

    /// <summary>The start of its tiles' names.</summary>
    protected virtual string Tiles => "Beehive";

    /// <summary>
    /// Honey is masked off: 21 is five of honey and direction 1, west.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => Directions[metadata & 3];

    /// <summary>Keeps the honey that the item holds. East and west are placed the other way round than they are read.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos, byte currentSubBlock) =>
        new((byte)(currentSubBlock | direction switch
        {
            CardinalDirections.East => 1,
            CardinalDirections.South => 2,
            CardinalDirections.West => 3,
            _ => 0,
        }));

    /// <summary>
    /// The face is turned by the direction first, so the front tile follows the way the hive looks.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => TransformFace(face, dir) switch
    {
        CubeFace.Top or CubeFace.Bottom => _textureTop,
        CubeFace.Front => metadata.IsFlagEnabled(BeehiveActivated) ? _textureFrontActivated : _textureFront,
        _ => _textureSide,
    };

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        // Drops need both a full hive and an empty cell below to fall into.
        if (!Map.GetBlockData(pos).Metadata.IsFlagEnabled(BeehiveActivated) || !Map.GetBlockData(pos + Vector3i.Down).IsEmpty)
            return ParticleProperty.Empty;
        // Half a cell lower than the block's own position.
        return new ParticleProperty { Type = ParticleType.Honey, Position = (Vector3)pos - new Vector3(0, 0.5f, 0) };
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Tiles is joined with four endings, as in BeehiveSide, so a subclass with another start
        // needs a tile for each of them.
        _textureSide = materialResources.GetBlockTextureRect(Tiles + "Side");
        _textureTop = materialResources.GetBlockTextureRect(Tiles + "Top");
        _textureFront = materialResources.GetBlockTextureRect(Tiles + "Front");
        _textureFrontActivated = materialResources.GetBlockTextureRect(Tiles + "FrontActivated");
    }
}

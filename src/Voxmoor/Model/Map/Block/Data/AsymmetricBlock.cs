using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A directional block whose model isn't a cube and is turned as a whole.</summary>
public class AsymmetricBlock(short id, BlockMaterial material) : DirectionalBlock(id, material)
{
    /// <summary>The turn of the model that looks north.</summary>
    public virtual Quaternion DirectionToRotation(CardinalDirections direction, byte metadata) => TurnTo(direction);

    /// <summary>The shift of the model within its cell.</summary>
    public virtual Vector3 GetOffset(byte metaData, Vector3i position) => Vector3.Zero;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateAsymmetricBuilder();
        Vertices = Builder.BlockBuilder.Bounds2Vertices(DefaultSize.X, DefaultSize.Y, DefaultSize.Z);
    }

    /// <summary>The corner from which a turned model fills its cell again.</summary>
    protected static Vector3 CornerOf(CardinalDirections direction) => direction switch
    {
        CardinalDirections.South => new Vector3(1, 0, 1),
        CardinalDirections.East => new Vector3(0, 0, 1),
        CardinalDirections.West => new Vector3(1, 0, 0),
        _ => Vector3.Zero,
    };

    /// <summary>For models that can also lie with their front up or down.</summary>
    protected static Quaternion TurnOrTilt(CardinalDirections direction) => direction switch
    {
        CardinalDirections.Bottom => Rotations.FromEuler(90, 0, 0),
        CardinalDirections.Top => Rotations.FromEuler(-90, 0, 0),
        _ => TurnTo(direction),
    };

    protected static Quaternion TurnTo(CardinalDirections direction) => Rotations.FromEuler(0, direction switch
    {
        CardinalDirections.South => 180,
        CardinalDirections.East => 90,
        CardinalDirections.West => -90,
        _ => 0,
    }, 0);
}

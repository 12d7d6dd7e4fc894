/*
 * Describes a torch whose id alone tells whether it burns. The constructor notes this in _isOn,
 * which Flame uses to choose the particles.
 */
namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The server swaps the lit and the dark kind.</summary>
public class RedstoneTorchBlock : TorchBlock
{
    private readonly bool _isOn;

    public RedstoneTorchBlock(short id) : base(id)
    {
        _isOn = id == BlockFactory.RedTorchOnId;
        CanProvidePower = true;
    }

    protected override ParticleType Flame => _isOn ? ParticleType.RedstoneTorch : ParticleType.None;

    /// <summary>
    /// These numbers are the stored format: 1 to 4 are the sides and 5 is the floor. Zero and the
    /// rest give None.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => metadata switch
    {
        1 => CardinalDirections.West,
        2 => CardinalDirections.East,
        3 => CardinalDirections.South,
        4 => CardinalDirections.North,
        5 => CardinalDirections.Bottom,
        _ => CardinalDirections.None,
    };
}

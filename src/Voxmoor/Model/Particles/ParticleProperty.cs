namespace Voxmoor.Model.Particles;

/// <summary>The particles that a cell gives off.</summary>
public struct ParticleProperty
{
    public static readonly ParticleProperty Empty = default;

    private Color _color;
    private int _rotation;

    public Color Color
    {
        readonly get => _color;
        set
        {
            _color = value;
            IsColorSet = true;
        }
    }

    /// <summary>Turns the emitter about the north axis, in degrees.</summary>
    public int Rotation
    {
        readonly get => _rotation;
        set
        {
            _rotation = value;
            IsRotationSet = true;
        }
    }

    public bool IsColorSet { get; set; }

    /// <summary>The cell's corner, plus what the kind adds; half a block is added when they are played.</summary>
    public Vector3 Position { get; set; }

    public bool IsRotationSet { get; set; }

    public ParticleType Type { get; set; }
}

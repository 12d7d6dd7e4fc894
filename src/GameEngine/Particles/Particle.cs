using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Particles;

/// <summary>One speck of a system.</summary>
public struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public Color32 StartColor;
    public float StartSize;

    /// <summary>Degrees about the line of sight.</summary>
    public float Rotation;

    /// <summary>Seconds it will still live; 0 ends it.</summary>
    public float RemainingLifetime;

    public float StartLifetime;

    /// <summary>A number of its own, for things that differ from speck to speck.</summary>
    public int Seed;

    internal bool Entered;
}

using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Physics;

/// <summary>A loose part that falls, bounces a little and comes to rest on the ground. For remains, not for anything that matters.</summary>
public sealed class RigidBody : Behaviour
{
    /// <summary>Units a second, each second.</summary>
    private const float Gravity = -9.81f;
    private const float Bounce = 0.3f;
    private const float Step = 1 / 60f;
    private static readonly List<RigidBody> Active = [];
    private float _rest;

    public Vector3 Velocity { get; set; }

    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 Spin { get; set; }

    /// <summary>How far the part reaches below its centre.</summary>
    public float Radius { get; set; } = 0.15f;

    public bool IsSleeping { get; private set; } = true;

    public void Sleep()
    {
        IsSleeping = true;
        Velocity = Spin = Vector3.Zero;
    }

    /// <summary>Pushes the part away from a point: with full power there, with none at the radius.</summary>
    /// <param name="upwards">Moves the point down first, so that parts fly higher.</param>
    public void AddExplosion(float power, Vector3 center, float radius, float upwards = 0)
    {
        var way = Transform.Position - (center - Vector3.UnitY * upwards);
        var distance = way.Length();
        IsSleeping = false;
        _rest = 0;
        if (radius > 0 && distance >= radius)
            return;
        var push = power * (radius > 0 ? 1 - distance / radius : 1);
        Velocity += (distance < 1e-4f ? Vector3.UnitY : way / distance) * push * 3;
        Spin += new Vector3(way.Z, way.X - way.Z, -way.X) * push * 600;
    }

    internal static void MoveAll()
    {
        var seconds = Math.Min(FrameTime.DeltaTime, 0.1f);
        for (var i = 0; i < Active.Count; i++)
        {
            for (var left = seconds; left > 1e-5f && !Active[i].IsSleeping; left -= Step)
                Active[i].Move(Math.Min(left, Step));
        }
    }

    protected internal override void OnEnabled() => Active.Add(this);

    protected internal override void OnDisabled() => Active.Remove(this);

    private void Move(float seconds)
    {
        Velocity += new Vector3(0, Gravity * seconds, 0);
        var start = Transform.Position;
        var to = start + Velocity * seconds;
        // Looked up from above, so that a fast part doesn't fall through.
        if (MeshCollider.GroundBelow(start with { Y = start.Y + Radius }) is { } ground && to.Y < ground + Radius)
        {
            to.Y = ground + Radius;
            Velocity = new Vector3(Velocity.X * 0.7f, Velocity.Y < -1 ? -Velocity.Y * Bounce : 0, Velocity.Z * 0.7f);
            Spin *= 0.7f;
            _rest = Velocity.LengthSquared() < 0.01f ? _rest + seconds : 0;
            if (_rest > 0.5f)
                Sleep();
        }

        Transform.Position = to;
        if (Spin != Vector3.Zero)
            Transform.Rotation = Quaternion.Normalize(Rotations.FromEuler(Spin * seconds) * Transform.Rotation);
    }
}

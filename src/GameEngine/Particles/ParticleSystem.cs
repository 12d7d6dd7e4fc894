using System.Numerics;
using GameEngine.Animation;
using GameEngine.Maths;
using GameEngine.Physics;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Particles;

/// <summary>
/// Sends out specks and moves them. Add a <see cref="ParticleRenderer"/> to see them. Particles live in the world and
/// stay behind when the object moves, unless <see cref="IsLocal"/> is set.
/// </summary>
public sealed class ParticleSystem : Behaviour
{
    private static readonly List<ParticleSystem> Running = [];
    private readonly Random _random = new();
    private Particle[] _particles = [];
    private float _owed;
    private float _time;
    private bool _emitting;

    /// <summary>Seconds for which it emits once played; looping systems go on.</summary>
    public float Duration { get; set; } = 5;

    public bool Loop { get; set; } = true;

    public bool PlayOnEnable { get; set; } = true;

    public FloatRange StartLifetime { get; set; } = 1;

    /// <summary>Multiplies the lifetime of new particles.</summary>
    public float LifetimeFactor { get; set; } = 1;

    public FloatRange StartSpeed { get; set; } = 1;

    public FloatRange StartSize { get; set; } = 0.1f;

    public FloatRange StartRotation { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public int MaxParticles { get; set; } = 1000;

    /// <summary>Units a second, each second; negative falls.</summary>
    public float Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    public float RateOverTime { get; set; } = 10;

    /// <summary>Multiplies the rate.</summary>
    public float RateMultiplier { get; set; } = 1;

    /// <summary>Particles at the moment in which it is played.</summary>
    public int Burst { get; set; }

    public bool IsLocal { get; set; }

    public EmissionShape Shape { get; } = new();

    /// <summary>From the age (0 to 1): multiplies the size.</summary>
    public Func<float, float>? SizeOverLifetime { get; set; }

    /// <summary>From the age (0 to 1): multiplies the colour.</summary>
    public Func<float, Color>? ColorOverLifetime { get; set; }

    /// <summary>
    /// A surface to notice. A particle stops where it would sink below it, or has none below. "OnParticleTrigger" is then called on the
    /// components of this object; they find such particles through <see cref="GetEntered"/>.
    /// </summary>
    public MeshCollider? Trigger { get; set; }

    public int Count { get; private set; }

    /// <summary>It emits, or particles are still on their way.</summary>
    public bool IsPlaying => _emitting || Count > 0;

    public bool IsEmitting => _emitting;

    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, Count);

    public void Play(bool withChildren = true)
    {
        if (!_emitting)
        {
            _emitting = true;
            _time = 0;
            _owed = 0;
            if (Burst > 0)
                Emit(Burst);
        }

        if (withChildren)
            ForChildren(static child => child.Play(false));
    }

    /// <summary>Sends out no more; what flies lives on.</summary>
    public void Stop(bool withChildren = true)
    {
        _emitting = false;
        if (withChildren)
            ForChildren(static child => child.Stop(false));
    }

    public void Clear(bool withChildren = true)
    {
        Count = 0;
        if (withChildren)
            ForChildren(static child => child.Clear(false));
    }

    public void Emit(int count)
    {
        for (var i = 0; i < count; i++)
            Add(null, StartColor);
    }

    /// <summary>Sends out particles, spread over the shape around a place in the world.</summary>
    public void Emit(int count, Vector3 position, Color? color = null)
    {
        for (var i = 0; i < count; i++)
            Add(position, color ?? StartColor);
    }

    /// <summary>Numbers of the particles that reached the trigger in this frame.</summary>
    public void GetEntered(List<int> numbers)
    {
        numbers.Clear();
        for (var i = 0; i < Count; i++)
        {
            if (_particles[i].Entered)
                numbers.Add(i);
        }
    }

    /// <summary>A particle by number, to change it. Numbers hold until the next frame.</summary>
    public ref Particle this[int number] => ref _particles[number];

    /// <summary>Moves on by some seconds, for systems that must be under way when they appear.</summary>
    public void Advance(float seconds)
    {
        if (_emitting)
            EmitOverTime(seconds);
        var entered = false;
        var slow = Drag > 0 ? MathF.Exp(-Drag * seconds) : 1;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            particle.RemainingLifetime -= seconds;
            if (particle.RemainingLifetime <= 0)
            {
                _particles[i--] = _particles[--Count];
                continue;
            }

            particle.Velocity.Y += Gravity * seconds;
            particle.Velocity *= slow;
            var from = particle.Position;
            particle.Position += particle.Velocity * seconds;
            if (Trigger is not { IsActiveAndEnabled: true } trigger)
                continue;
            var surface = trigger.HeightBelow(from) ?? from.Y;
            particle.Entered = particle.Position.Y < surface;
            if (!particle.Entered)
                continue;
            // In a long frame it would be seen far below.
            particle.Position.Y = surface;
            entered = true;
        }

        if (entered)
            ClipMessages.Send(SceneObject, "OnParticleTrigger");
    }

    internal static void AdvanceAll()
    {
        for (var i = 0; i < Running.Count; i++)
            Running[i].Advance(FrameTime.DeltaTime);
    }

    protected internal override void OnEnabled()
    {
        Running.Add(this);
        if (PlayOnEnable)
            Play(false);
    }

    protected internal override void OnDisabled()
    {
        Running.Remove(this);
        _emitting = false;
        Count = 0;
    }

    private void EmitOverTime(float seconds)
    {
        _time += seconds;
        _owed += RateOverTime * RateMultiplier * seconds;
        var count = (int)_owed;
        _owed -= count;
        Emit(count);
        if (!Loop && _time >= Duration)
            _emitting = false;
    }

    private void Add(Vector3? at, Color color)
    {
        if (Count >= MaxParticles || !Shape.CanEmit)
            return;
        if (Count == _particles.Length)
            Array.Resize(ref _particles, Math.Clamp(Count * 2, 16, Math.Max(16, MaxParticles)));
        var (place, way) = Shape.Pick(_random);
        if (!IsLocal)
        {
            way = Transform.TransformDirection(way);
            place = at is { } world ? world + Transform.TransformVector(place) : Transform.TransformPoint(place);
        }

        var life = StartLifetime.Pick(_random) * LifetimeFactor;
        _particles[Count++] = new Particle
        {
            Position = place,
            Velocity = way * StartSpeed.Pick(_random),
            StartColor = (Color32)color,
            StartSize = StartSize.Pick(_random),
            Rotation = StartRotation.Pick(_random),
            RemainingLifetime = life,
            StartLifetime = life,
            Seed = _random.Next(),
        };
    }

    private void ForChildren(Action<ParticleSystem> action)
    {
        foreach (var child in SceneObject.GetComponentsInChildren<ParticleSystem>())
        {
            if (child != this)
                action(child);
        }
    }
}

using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Particles;

public enum ParticleShape
{
    /// <summary>Faces the camera.</summary>
    Billboard,

    /// <summary>Stands upright and turns towards the camera: rain, flames.</summary>
    Upright,

    /// <summary>Lies on the ground: splashes, rings.</summary>
    Flat,
}

/// <summary>Shows the particles of the system on the same object.</summary>
public sealed class ParticleRenderer : Renderer
{
    private readonly Mesh _mesh = new() { Name = "Particles" };
    private ParticleSystem? _system;

    public ParticleShape Shape { get; set; }

    /// <summary>Height of a speck for each unit of its width.</summary>
    public float Stretch { get; set; } = 1;

    /// <summary>A speck begins at its place instead of having it in the middle: rain must not reach through the roof on which it ends.</summary>
    public bool StandsOnPlace { get; set; }

    /// <summary>Specks fade between twice this distance from the eye and this one, so that whoever stands among them still sees.</summary>
    public float ClearDistance { get; set; }

    /// <summary>The picture holds that many pictures side by side.</summary>
    public int SheetColumns { get; set; } = 1;

    public int SheetRows { get; set; } = 1;

    /// <summary>Runs through the columns while a particle lives; otherwise each takes one of all pictures by chance.</summary>
    public bool AnimatesSheet { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (System is not { Count: > 0 } system)
                return new Bounds(Transform.Position, Vector3.Zero);
            var particles = system.Particles;
            var (min, max) = (particles[0].Position, particles[0].Position);
            foreach (ref readonly var particle in particles)
            {
                min = Vector3.Min(min, particle.Position);
                max = Vector3.Max(max, particle.Position);
            }

            var reach = new Vector3(system.StartSize.Max * Math.Max(1, Stretch));
            var box = Bounds.FromMinMax(min - reach, max + reach);
            return system.IsLocal ? box.Transform(Transform.LocalToWorld) : box;
        }
    }

    internal override Mesh? DrawnMesh => System is { Count: > 0 } ? _mesh : null;

    // The mesh is built in the world, because specks face the camera there.
    internal override Matrix4x4 Placement => Matrix4x4.Identity;

    private ParticleSystem? System => _system is { IsAlive: true } ? _system : _system = GetComponent<ParticleSystem>();

    internal override void PrepareFor(Camera camera)
    {
        if (System is not { Count: > 0 } system)
            return;
        var particles = system.Particles;
        var count = particles.Length;
        var vertices = _mesh.PositionStream.Resize(count * 4);
        var uvs = _mesh.UvStreams[0].Resize(count * 4);
        var colors = _mesh.ColorStream.Resize(count * 4);
        _mesh.SetQuads(count);
        var (right, up) = (camera.Transform.Right, camera.Transform.Up);
        var eye = camera.Transform.Position;
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = 1 - particle.RemainingLifetime / particle.StartLifetime;
            var center = system.IsLocal ? Transform.TransformPoint(particle.Position) : particle.Position;
            var size = particle.StartSize * (system.SizeOverLifetime?.Invoke(age) ?? 1) / 2;
            var (x, y) = Axes(particle, center, right, up, eye);
            x *= size;
            y *= size * Stretch;
            if (StandsOnPlace)
                center += y;
            vertices[i * 4] = center + x - y;
            vertices[i * 4 + 1] = center + x + y;
            vertices[i * 4 + 2] = center - x + y;
            vertices[i * 4 + 3] = center - x - y;
            var picture = PictureOf(particle, age);
            uvs[i * 4] = new Vector2(picture.XMax, picture.YMin);
            uvs[i * 4 + 1] = new Vector2(picture.XMax, picture.YMax);
            uvs[i * 4 + 2] = new Vector2(picture.XMin, picture.YMax);
            uvs[i * 4 + 3] = new Vector2(picture.XMin, picture.YMin);
            var color = system.ColorOverLifetime is { } over ? (Color32)(particle.StartColor * over(age)) : particle.StartColor;
            if (ClearDistance > 0)
                color = color with { A = (byte)(color.A * Math.Clamp(Vector3.Distance(center, eye) / ClearDistance - 1, 0, 1)) };
            colors.Slice(i * 4, 4).Fill(color);
        }

        _mesh.Changed = true;
    }

    protected override void CleanUp() => _mesh.Destroy();

    private (Vector3 X, Vector3 Y) Axes(in Particle particle, Vector3 center, Vector3 right, Vector3 up, Vector3 eye)
    {
        switch (Shape)
        {
            case ParticleShape.Flat:
                return Turn(Vector3.UnitX, Vector3.UnitZ, particle.Rotation);
            case ParticleShape.Upright:
                return (Side(Vector3.UnitY, center - eye, right), Vector3.UnitY);
            default:
                return Turn(right, up, particle.Rotation);
        }
    }

    private static Vector3 Side(Vector3 up, Vector3 away, Vector3 fallback)
    {
        var side = Vector3.Cross(up, away);
        return side.LengthSquared() < 1e-8f ? fallback : Vector3.Normalize(side);
    }

    private static (Vector3 X, Vector3 Y) Turn(Vector3 x, Vector3 y, float degrees)
    {
        if (degrees == 0)
            return (x, y);
        var (sin, cos) = MathF.SinCos(degrees * Rotations.ToRadians);
        return (x * cos + y * sin, y * cos - x * sin);
    }

    private Rect PictureOf(in Particle particle, float age)
    {
        if (SheetColumns == 1 && SheetRows == 1)
            return Rect.Unit;
        var row = particle.Seed % SheetRows;
        var column = AnimatesSheet ? Math.Min((int)(age * SheetColumns), SheetColumns - 1) : particle.Seed / SheetRows % SheetColumns;
        return new Rect(column / (float)SheetColumns, row / (float)SheetRows, 1f / SheetColumns, 1f / SheetRows);
    }
}

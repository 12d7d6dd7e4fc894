namespace GameEngine.Graphics;

public enum CullMode
{
    Off,
    Back,
    Front,
}

public enum BlendMode
{
    /// <summary>Replaces what lies below.</summary>
    Off,
    Alpha,

    /// <summary>Adds light.</summary>
    Additive,

    /// <summary>Darkens or lightens by a factor of up to two, as cracks do; half bright changes nothing.</summary>
    Multiply,
}

/// <summary>One drawing of every mesh that a shader shows: which program, and the fixed state around it.</summary>
internal sealed record ShaderPass(string Source, params string[] Defines)
{
    public CullMode Cull { get; init; } = CullMode.Back;

    public BlendMode Blend { get; init; }

    public bool DepthTest { get; init; } = true;

    public bool DepthWrite { get; init; } = true;

    public bool ColorWrite { get; init; } = true;

    /// <summary>Pushes the surface towards the camera, for things that lie on another surface.</summary>
    public bool Offset { get; init; }

    /// <summary>Tells the device's programs apart.</summary>
    public string Key { get; } = string.Join(' ', [Source, .. Defines]);
}

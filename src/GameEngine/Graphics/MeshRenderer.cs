namespace GameEngine.Graphics;

/// <summary>Shows a rigid mesh; without one it shows nothing.</summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>May be shared by many renderers; whoever made it destroys it.</summary>
    public Mesh? Mesh { get; set; }

    internal override Mesh? DrawnMesh => Mesh is { IsAlive: true } ? Mesh : null;
}

using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Shows the normals of the mesh on its object, while debug lines are switched on.</summary>
public sealed class MeshNormalsDebug : Behaviour
{
    private Mesh? _mesh;

    public float NormalLength { get; set; } = NormalsDebug.DefaultLength;
    public bool DrawTangents { get; set; }

    protected override void OnStart()
    {
        _mesh = GetComponent<MeshRenderer>()?.Mesh;
        if (_mesh is { IsReadable: false })
            EngineConsole.Info($"{_mesh} is not readable");
    }

    protected override void OnUpdate()
    {
        if (DebugLines.Enabled && _mesh is { IsReadable: true })
            NormalsDebug.Draw(_mesh, Transform, NormalLength, DrawTangents);
    }
}

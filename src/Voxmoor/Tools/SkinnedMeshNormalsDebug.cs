using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Shows the normals of the skinned mesh on its object in the present pose, while debug lines are switched on.</summary>
public sealed class SkinnedMeshNormalsDebug : Behaviour
{
    private readonly Mesh _pose = new() { Name = "Pose" };
    private SkinnedRenderer? _renderer;

    public float NormalLength { get; set; } = NormalsDebug.DefaultLength;
    public bool DrawTangents { get; set; }

    protected override void OnStart() => _renderer = GetComponent<SkinnedRenderer>();

    protected override void OnLateUpdate()
    {
        if (!DebugLines.Enabled || _renderer is not { IsAlive: true })
            return;
        _renderer.BakeMesh(_pose);
        // A baked pose has the object's scale in it already.
        var scale = Transform.LossyScale;
        _pose.SetVertices([.. _pose.Vertices.ToArray().Select(vertex => vertex / scale)]);
        NormalsDebug.Draw(_pose, Transform, NormalLength, DrawTangents);
    }

    protected override void OnDestroyed() => _pose.Destroy();
}

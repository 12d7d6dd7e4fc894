using GameEngine.Graphics;

namespace Voxmoor.Tools.Extensions;

public static class MeshRendererExtensions
{
    /// <summary>The size along the object's own axes, scale included.</summary>
    public static Vector3 GetLocalSize(this Renderer renderer)
    {
        var rotation = renderer.Transform.Rotation;
        renderer.Transform.Rotation = Quaternion.Identity;
        var size = renderer.Bounds.Size;
        renderer.Transform.Rotation = rotation;
        return size;
    }
}

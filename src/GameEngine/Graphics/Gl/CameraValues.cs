using System.Numerics;

namespace GameEngine.Graphics.Gl;

/// <summary>What all programs need to know about the camera in use.</summary>
internal struct CameraValues
{
    public Matrix4x4 ViewProjection;
    public Matrix4x4 InverseViewProjection;
    public Vector3 Position;
}

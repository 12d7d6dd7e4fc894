using System.Numerics;
using GameEngine.Scene;

namespace Testables.Interface;

/// <summary>Where a scene object is and how it is turned.</summary>
public interface ITransform
{
    Vector3 Forward { get; set; }
    Vector3 LocalPosition { get; set; }
    Quaternion LocalRotation { get; set; }
    Vector3 LocalScale { get; set; }
    ITransform? Parent { get; set; }
    Vector3 Position { get; set; }
    Quaternion Rotation { get; set; }
    Transform Transform { get; }
    Vector3 Up { get; set; }

    void LookAt(Vector3 point);

    /// <summary>Turns a direction into the world, without scale.</summary>
    Vector3 TransformDirection(Vector3 direction);

    void Translate(Vector3 by);
}

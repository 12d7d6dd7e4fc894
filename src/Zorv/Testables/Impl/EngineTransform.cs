using System.Numerics;
using GameEngine.Scene;
using Testables.Interface;

namespace Testables.Impl;

public class EngineTransform(SceneObject obj) : ITransform
{
    private ITransform? _actualParent;

    public Transform Transform { get; } = obj.Transform;

    public ITransform? Parent
    {
        get
        {
            var parent = Transform.Parent;
            if (parent != _actualParent?.Transform)
                _actualParent = parent == null ? null : new EngineTransform(parent.SceneObject);
            return _actualParent;
        }
        set
        {
            Transform.SetParent(((EngineTransform?)value)?.Transform);
            _actualParent = value;
        }
    }

    public Vector3 Forward
    {
        get => Transform.Forward;
        set => Transform.Forward = value;
    }

    public Vector3 Up
    {
        get => Transform.Up;
        set => Transform.Up = value;
    }

    public Vector3 LocalPosition
    {
        get => Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    public Quaternion LocalRotation
    {
        get => Transform.LocalRotation;
        set => Transform.LocalRotation = value;
    }

    public Vector3 LocalScale
    {
        get => Transform.LocalScale;
        set => Transform.LocalScale = value;
    }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Quaternion Rotation
    {
        get => Transform.Rotation;
        set => Transform.Rotation = value;
    }

    public void LookAt(Vector3 point) => Transform.LookAt(point);

    public Vector3 TransformDirection(Vector3 direction) => Transform.TransformDirection(direction);

    public void Translate(Vector3 by) => Transform.Translate(by);
}

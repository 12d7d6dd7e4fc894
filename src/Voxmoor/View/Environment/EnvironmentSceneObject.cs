using Testables;
using Testables.Interface;

namespace Voxmoor.View.Environment;

/// <summary>A body in the sky.</summary>
public interface IEnvironmentSceneObject : IReleasable
{
    ITransform Transform { get; }

    /// <summary>From the sky's middle.</summary>
    Vector3 LocalPosition { get; set; }

    void LookAt(Vector3 point);

    void SetActive(bool state);
}

public abstract class EnvironmentSceneObject(TestableSceneObject obj) : TestableComponent(obj), IEnvironmentSceneObject
{
    public ITransform Transform => Obj.Transform;

    public Vector3 LocalPosition
    {
        get => Obj.Transform.LocalPosition;
        set => Obj.Transform.LocalPosition = value;
    }

    /// <remarks>The bodies' ways lie across the north: with it as their upper side they never turn over, not even overhead.</remarks>
    public virtual void LookAt(Vector3 point) =>
        Obj.Transform.Rotation = Rotations.Look(point - Obj.Transform.Position, Vector3.UnitZ);

    public void SetActive(bool state) => Obj.SetActive(state);

    public virtual IList<IReleasable> Release() => [];
}

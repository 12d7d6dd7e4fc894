/*
 * Joins view code to a scene object. The constructor registers the component with the object, then
 * has MemberBinder fill the marked members if the object is an EngineSceneObject. The setters for
 * parent, rotation, scale and position pass on to Obj.Transform, and Enabled to the object's own
 * active state.
 */
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;

namespace Testables;

/// <summary>
/// A plain object over a scene object. Members marked with <see cref="Specify"/> are filled at construction, before the
/// constructors of subclasses run.
/// </summary>
public class TestableComponent : ITestableComponent
{
    /// <summary>
    /// Null when the object isn't an EngineSceneObject.
    /// </summary>
    protected readonly Transform? _transform;

    public TestableComponent(TestableSceneObject obj)
    {
        Obj = obj;
        // Registered before the members are filled, so GetComponent on the object already finds
        // this component while MemberBinder works.
        obj.RegisterComponent(this);
        if (obj is not EngineSceneObject engineObject)
            return;
        _transform = engineObject.obj.Transform;
        // A virtual call from the base constructor: an override runs before its own class's
        // constructor body and can't rely on fields set there.
        if (SpecifyInitialization)
            MemberBinder.Bind(this, engineObject.obj);
    }

    public virtual bool enabled { get; set; } = true;

    public virtual bool Enabled
    {
        get => Obj.activeSelf;
        set => Obj.SetActive(value);
    }

    public virtual TestableSceneObject Obj { get; }

    /// <summary>False when the class has no marked members, or fills them itself.</summary>
    protected virtual bool SpecifyInitialization => true;

    public void SetParent(SceneObject parent) => SetParent(new EngineTransform(parent));

    public virtual void SetParent(ITransform? parent) => Obj.Transform.Parent = parent;

    public void SetLocalRotation(float x, float y, float z) => SetLocalRotation(Rotations.FromEuler(x, y, z));

    public virtual void SetLocalRotation(Quaternion rotation) => Obj.Transform.LocalRotation = rotation;

    public void SetLocalScale(float x, float y, float z) => SetLocalScale(new Vector3(x, y, z));

    public virtual void SetLocalScale(Vector3 scale) => Obj.Transform.LocalScale = scale;

    public virtual void SetLocalScale(float scale) => Obj.Transform.LocalScale = new Vector3(scale);

    public void SetLocalPosition(float x, float y, float z) => SetLocalPosition(new Vector3(x, y, z));

    public virtual void SetLocalPosition(Vector3 position) => Obj.Transform.LocalPosition = position;

    /// <summary>
    /// Null when the object isn't an EngineSceneObject, or when the element made isn't a T.
    /// </summary>
    public virtual T? CreateSpecifyTargetValue<T>(Specify attribute, Type memberType) where T : class =>
        Obj is EngineSceneObject engineObject ? MemberBinder.Create(this, engineObject.obj, attribute, memberType) as T : null;

    /// <summary>
    /// Destroys the whole scene object, not just this component.
    /// </summary>
    public virtual void Destroy() => Obj.Destroy();

    /// <summary>Called once when the scene object is destroyed.</summary>
    protected internal virtual void OnDestroy()
    {
    }
}

using GameEngine.Scene;
using GameEngine.Ui.Events;

namespace Testables.Impl;

public class EngineSceneObject : TestableSceneObject
{
    public EngineSceneObject(SceneObject obj) : base(new EngineTransform(obj))
    {
        this.obj = obj;
        obj.Add(new EngineSceneObjectBridge(this));
    }

    /// <summary>Raised once, after the object was destroyed by whomever.</summary>
    public event Action? onDestroy;

    public SceneObject obj { get; }

    public override bool activeInHierarchy => obj.ActiveInHierarchy;
    public override bool activeSelf => obj.ActiveSelf;

    public override int layer
    {
        get => obj.Layer;
        set => obj.Layer = value;
    }

    public override BoxCollider? BoxCollider => obj.GetComponent<BoxCollider>();

    public override string name
    {
        get => obj.Name;
        set => obj.Name = value;
    }

    /// <summary>The wrapper that was made first for this object, else a new one.</summary>
    public static EngineSceneObject Of(SceneObject obj) =>
        obj.GetComponent<EngineSceneObjectBridge>()?.Wrapping ?? new EngineSceneObject(obj);

    public override void SetActive(bool value) => obj.SetActive(value);

    public override void Destroy()
    {
        if (destroyed)
            return;
        base.Destroy();
        obj.Destroy();
        onDestroy?.Invoke();
    }
}

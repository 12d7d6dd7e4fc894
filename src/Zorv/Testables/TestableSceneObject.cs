using GameEngine.Ui.Events;
using Testables.Interface;

namespace Testables;

/// <summary>A scene object as views see it, with the components that were built over it.</summary>
public abstract class TestableSceneObject(ITransform transform)
{
    private readonly List<TestableComponent> _components = [];

    protected bool destroyed { get; private set; }

    public ITransform Transform { get; } = transform;

    public abstract bool activeInHierarchy { get; }
    public abstract bool activeSelf { get; }
    public abstract int layer { get; set; }
    public abstract string name { get; set; }

    /// <summary>The engine knows no other kind of collider.</summary>
    public abstract BoxCollider? BoxCollider { get; }

    public abstract void SetActive(bool value);

    public void RegisterComponent(TestableComponent c) => _components.Add(c);

    public void UnregisterComponent(TestableComponent c) => _components.Remove(c);

    /// <summary>The first component of the type that was built over this object.</summary>
    public T? GetComponent<T>() where T : class => _components.OfType<T>().FirstOrDefault();

    public IReadOnlyList<T> GetComponents<T>() where T : class => [.. _components.OfType<T>()];

    public virtual void Destroy()
    {
        if (destroyed)
            return;
        destroyed = true;
        foreach (var component in _components.ToArray())
            component.OnDestroy();
        _components.Clear();
    }
}

namespace GameEngine.Scene;

/// <summary>
/// A node of the scene tree: a name, a transform and components. Belongs to the main thread.
/// </summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<Component> _components = new(4);
    private bool _activeSelf = true;

    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        Transform = new Transform();
        Transform.Attach(this);
        _components.Add(Transform);
        SceneRoots.Add(this);
        ActiveInHierarchy = true;
        if (parent == null)
            return;
        Layer = parent.Layer;
        Transform.SetParent(parent.Transform);
    }

    public Transform Transform { get; }

    public string Tag { get; set; } = "";

    /// <summary>The layer of this object alone; see <see cref="SetLayerRecursively"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The object's own flag; it takes part only when all its parents are active too.</summary>
    public bool ActiveSelf => _activeSelf;

    public bool ActiveInHierarchy { get; private set; }

    public SceneObject? Parent => Transform.Parent?.SceneObject;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>Raised as soon as the object counts as missing; its clean-up may follow at the end of the frame.</summary>
    internal event Action? Doomed;

    /// <summary>Room for what the interface toolkit looks up too often to search the components for it.</summary>
    internal object? InterfaceCache { get; set; }

    /// <summary>Names from the root to this object, joined by "/".</summary>
    public string Path => Parent is { } parent ? $"{parent.Path}/{Name}" : Name;

    public void SetActive(bool active)
    {
        if (_activeSelf == active)
            return;
        _activeSelf = active;
        RefreshHierarchy();
    }

    public void SetLayerRecursively(int layer, bool activeOnly = false)
    {
        Layer = layer;
        foreach (var child in Transform.Children)
        {
            if (!activeOnly || child.SceneObject.ActiveSelf)
                child.SceneObject.SetLayerRecursively(layer, activeOnly);
        }
    }

    public T AddComponent<T>() where T : Component, new() => Add(new T());

    public Component AddComponent(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>Adds a component that was built by somebody else, the container for instance.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        _components.Add(component);
        if (SceneBuilder.IsOpen)
            return component;
        component.Create();
        component.RefreshActivity();
        return component;
    }

    public T GetOrAddComponent<T>() where T : Component, new() => GetComponent<T>() ?? AddComponent<T>();

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T { } match && component.IsAlive)
                return match;
        }

        return null;
    }

    public Component? GetComponent(Type type)
    {
        foreach (var component in _components)
        {
            if (component.IsAlive && type.IsInstanceOfType(component))
                return component;
        }

        return null;
    }

    /// <summary>The first match on this object and its descendants, parents before children, in child order.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
            return null;
        if (GetComponent<T>() is { } own)
            return own;
        foreach (var child in Transform.Children)
        {
            if ((includeInactive || child.SceneObject.ActiveSelf) && child.SceneObject.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectComponents(found, includeInactive);
        return found;
    }

    public void CollectComponents<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy)
            return;
        foreach (var component in _components)
        {
            if (component is T match && component.IsAlive)
                found.Add(match);
        }

        foreach (var child in Transform.Children)
        {
            if (includeInactive || child.SceneObject.ActiveSelf)
                child.SceneObject.CollectComponents(found, includeInactive);
        }
    }

    /// <summary>The nearest match on this object or above it.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var current = this; current is not null; current = current.Parent)
        {
            if (current.GetComponent<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>A descendant by child names joined by "/", inactive ones included.</summary>
    public SceneObject? Find(string path) => Transform.Find(path)?.SceneObject;

    /// <summary>Gone for everybody who asks at once; cleaned up at the end of the frame.</summary>
    public override void Destroy()
    {
        if (!IsAlive)
            return;
        Doom();
        DestructionQueue.Add(this);
    }

    public override void DestroyNow()
    {
        if (_tornDown)
            return;
        Doom();
        Teardown();
    }

    private bool _tornDown;

    internal void Remove(Component component) => _components.Remove(component);

    internal void RefreshHierarchy()
    {
        var active = _activeSelf && IsAlive && (Parent?.ActiveInHierarchy ?? true);
        if (active == ActiveInHierarchy)
            return;
        ActiveInHierarchy = active;
        if (SceneBuilder.IsOpen)
            return;
        for (var i = 0; i < _components.Count; i++)
            _components[i].RefreshActivity();
        RefreshChildren();
    }

    private void RefreshChildren()
    {
        var children = Transform.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].SceneObject.RefreshHierarchy();
    }

    /// <summary>Creates and enables all components of a freshly assembled tree, parents first.</summary>
    internal void CreateAll()
    {
        for (var i = 0; i < _components.Count; i++)
            _components[i].Create();
        var children = Transform.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].SceneObject.CreateAll();
    }

    internal void EnableAll()
    {
        ActiveInHierarchy = _activeSelf && IsAlive && (Parent?.ActiveInHierarchy ?? true);
        for (var i = 0; i < _components.Count; i++)
            _components[i].RefreshActivity();
        var children = Transform.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].SceneObject.EnableAll();
    }

    private void Doom()
    {
        if (IsAlive)
        {
            MarkDestroyed();
            Doomed?.Invoke();
        }

        foreach (var component in _components)
            component.Doom();
        foreach (var child in Transform.Children)
            child.SceneObject.Doom();
    }

    internal void Teardown()
    {
        if (_tornDown)
            return;
        _tornDown = true;
        var children = Transform.Children;
        while (children.Count > 0)
        {
            var last = children[^1].SceneObject;
            last.Teardown();
            if (children.Count > 0 && children[^1].SceneObject == last)
                Transform.RemoveChild(last.Transform);
        }

        for (var i = _components.Count - 1; i >= 0; i--)
        {
            if (_components[i] != Transform)
                _components[i].Teardown();
        }

        Transform.Detach();
        SceneRoots.Remove(this);
        CleanUp();
        RaiseDestroyed();
    }
}

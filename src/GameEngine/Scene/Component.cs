using System.Collections;
using GameEngine.Diagnostics;

namespace GameEngine.Scene;

/// <summary>
/// A part of a scene object. Override only the calls that you need: the frame loop calls nothing that isn't overridden.
/// Order: created (also under an inactive object), injection, enabled, first frame, updates, disabled, destroyed.
/// </summary>
public abstract class Component : EngineObject
{
    private SceneObject? _sceneObject;
    internal ComponentState Phase;

    /// <summary>The object that this component is part of. Set before <see cref="OnCreated"/>.</summary>
    public SceneObject SceneObject => _sceneObject ?? throw new InvalidOperationException($"{GetType().Name} has no scene object yet.");

    public Transform Transform => SceneObject.Transform;

    internal bool HasSceneObject => _sceneObject is not null;

    public override string Name
    {
        get => _sceneObject?.Name ?? "";
        set => SceneObject.Name = value;
    }

    /// <summary>Whether the component takes part: its object is active in the hierarchy and, for behaviours, it is enabled.</summary>
    public virtual bool IsActiveAndEnabled => IsAlive && _sceneObject is { ActiveInHierarchy: true };

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    public Routine? StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopAllRoutines() => Routines.StopAll(this);

    public sealed override void Destroy() => DestructionQueue.Add(this);

    public sealed override void DestroyNow()
    {
        if (_sceneObject == null)
            return;
        _sceneObject.Remove(this);
        Teardown();
    }

    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    /// <summary>Once, before the first update in which the component takes part.</summary>
    protected internal virtual void OnStart()
    {
    }

    protected internal virtual void OnUpdate()
    {
    }

    protected internal virtual void OnLateUpdate()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    protected internal virtual void OnDestroyed()
    {
    }

    internal void Attach(SceneObject sceneObject) => _sceneObject = sceneObject;

    internal void Doom() => MarkDestroyed();

    internal void Create()
    {
        if (Phase.HasFlag(ComponentState.Created) || Phase.HasFlag(ComponentState.TornDown))
            return;
        Phase |= ComponentState.Created;
        Guard.Run(this, static c => c.OnCreated());
    }

    /// <summary>Brings enabled/disabled calls in line with whether the component takes part now.</summary>
    internal void RefreshActivity()
    {
        if (!Phase.HasFlag(ComponentState.Created) || Phase.HasFlag(ComponentState.TornDown))
            return;
        var active = IsActiveAndEnabled;
        if (active == Phase.HasFlag(ComponentState.Enabled))
            return;
        if (active)
        {
            Phase |= ComponentState.Enabled;
            Guard.Run(this, static c => c.OnEnabled());
            if (Phase.HasFlag(ComponentState.Enabled))
                UpdateLists.Add(this);
        }
        else
        {
            Phase &= ~ComponentState.Enabled;
            UpdateLists.Remove(this);
            if (_sceneObject is not { ActiveInHierarchy: true })
                Routines.StopAll(this);
            Guard.Run(this, static c => c.OnDisabled());
        }
    }

    internal void Teardown()
    {
        if (Phase.HasFlag(ComponentState.TornDown))
            return;
        MarkDestroyed();
        RefreshActivity();
        Phase |= ComponentState.TornDown;
        Routines.StopAll(this);
        if (Phase.HasFlag(ComponentState.Created))
            Guard.Run(this, static c => c.OnDestroyed());
        CleanUp();
        RaiseDestroyed();
    }
}

[Flags]
internal enum ComponentState : byte
{
    None = 0,
    Created = 1,
    Enabled = 2,
    Started = 4,
    TornDown = 8,
}

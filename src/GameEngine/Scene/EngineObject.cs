using System.Diagnostics.CodeAnalysis;
using GameEngine.Diagnostics;

namespace GameEngine.Scene;

/// <summary>
/// Base of everything that the engine can destroy: scene objects, components, meshes, materials, textures, clips.
/// A destroyed object counts as missing: ask <see cref="EngineObjectExtensions.Exists"/>, never compare with null.
/// </summary>
public abstract class EngineObject
{
    public virtual string Name { get; set; } = "";

    /// <summary>False from the moment in which the object's destruction was asked for.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>Raised once, after the object's own clean-up.</summary>
    public event Action<EngineObject>? Destroyed;

    /// <summary>Destroys the object. Scene objects and components clean up at the end of the frame, assets at once.</summary>
    public virtual void Destroy() => DestroyNow();

    /// <summary>Destroys the object and cleans up before returning. Repeated calls do nothing.</summary>
    public virtual void DestroyNow()
    {
        if (!IsAlive)
            return;
        MarkDestroyed();
        CleanUp();
        RaiseDestroyed();
    }

    protected void MarkDestroyed() => IsAlive = false;

    /// <summary>Frees what the object holds. Called once.</summary>
    protected virtual void CleanUp()
    {
    }

    protected void RaiseDestroyed()
    {
        var handlers = Destroyed;
        Destroyed = null;
        if (handlers == null)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Guard.Run(() => handler(this), ToString());
    }

    public override string ToString() => $"{Name} ({GetType().Name})";
}

public static class EngineObjectExtensions
{
    /// <summary>The one rule for "is it still there": neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? obj) => obj is { IsAlive: true };

    /// <summary>The object while it exists, else null: lets destroyed references fall through `??` and `?.`.</summary>
    public static T? OrNull<T>(this T? obj) where T : EngineObject => obj is { IsAlive: true } ? obj : null;
}

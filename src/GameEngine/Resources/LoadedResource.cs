using System.Diagnostics.CodeAnalysis;
using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>The library's hold on a resource. After a release it finds the resource for as long as something else uses it.</summary>
internal sealed class LoadedResource(EngineObject resource, bool canBeReleased)
{
    private readonly WeakReference<EngineObject> _known = new(resource);

    [SuppressMessage("Style", "IDE0052", Justification = "The reference keeps the resource alive.")]
    private EngineObject? _held = resource;

    /// <returns>Null when the resource was freed or destroyed.</returns>
    public EngineObject? Peek() => _known.TryGetTarget(out var known) ? known.OrNull() : null;

    /// <inheritdoc cref="Peek"/>
    public EngineObject? Hold() => _held = Peek();

    public void Release()
    {
        if (canBeReleased)
            _held = null;
    }

    public bool Is(EngineObject other) => _known.TryGetTarget(out var known) && ReferenceEquals(known, other);
}

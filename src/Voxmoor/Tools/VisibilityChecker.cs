using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Tells when the renderer on its object comes into the view of any camera and when it leaves all of them.</summary>
public class VisibilityChecker : Component
{
    private Renderer? _renderer;

    public event Action? Invisible;
    public event Action? Visible;

    protected override void OnCreated() => Watch();

    // The renderer may have been added later.
    protected override void OnStart() => Watch();

    protected override void OnDestroyed()
    {
        if (_renderer == null)
            return;
        _renderer.BecameVisible -= OnVisible;
        _renderer.BecameInvisible -= OnInvisible;
    }

    private void Watch()
    {
        if (_renderer != null || GetComponent<Renderer>() is not { } renderer)
            return;
        _renderer = renderer;
        _renderer.BecameVisible += OnVisible;
        _renderer.BecameInvisible += OnInvisible;
    }

    private void OnVisible() => Visible?.Invoke();

    private void OnInvisible() => Invisible?.Invoke();
}

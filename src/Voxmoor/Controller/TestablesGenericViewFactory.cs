using Testables.Interface;

namespace Voxmoor.Controller;

/// <summary>Builds views in the container of their controller, and has it forget them when they are disposed.</summary>
public class TestablesGenericViewFactory<TView>(IGenericFactory<TView> factory) : IViewFactory<TView> where TView : class
{
    private readonly IGenericFactory<TView> _factory = factory;

    public TView Create() => _factory.Create();

    public void Dispose(TView view)
    {
        if (view is IReleasable releasable)
            _factory.Release(releasable);
    }
}

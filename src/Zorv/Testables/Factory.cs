using GameEngine.Diagnostics;
using GameEngine.Injection;
using Testables.Interface;

namespace Testables;

public class Factory(Container container) : IFactory
{
    protected Container Container { get; } = container;

    public object Create(Type type) => Container.Resolve(type);

    public T Create<T>() where T : class => Container.Resolve<T>();

    public void Release(IReleasable? releasable)
    {
        if (HadErrors(releasable))
            EngineConsole.Error($"Errors when releasing {releasable!.GetType().Name}");
    }

    private bool HadErrors(IReleasable? r)
    {
        if (r == null)
            return false;
        var errors = false;
        try
        {
            var children = r.Release();
            foreach (var child in children)
            {
                if (child == null)
                    EngineConsole.Error($"Trying to release null! Parent: {r}, children:{string.Join(';', children.Select(c => c?.ToString() ?? "null"))}");
                errors |= HadErrors(child);
            }
        }
        catch (Exception e)
        {
            EngineConsole.Warn($"Failed to release ${r.GetType().Name} {e.GetType().Name} \n {e}");
            errors = true;
        }

        if (r is not ISimpleReleasable)
            Container.Release(r);
        return errors;
    }
}

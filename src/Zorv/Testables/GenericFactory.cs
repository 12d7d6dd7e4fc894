using GameEngine.Injection;
using Testables.Interface;

namespace Testables;

public class GenericFactory<T>(Container container) : Factory(container), IGenericFactory<T> where T : class
{
    public T Create() => Container.Resolve<T>();

    public T Create(object name) => Container.Resolve<T>(name);

    public T CreateOrDefault(object name) => Container.TryResolve<T>(name) ?? Container.Resolve<T>();
}

namespace Testables.Interface;

public interface IFactory
{
    object Create(Type type);

    /// <summary>
    /// Releases an object and everything that it hands back, and has the container forget them, so that the next request
    /// builds anew.
    /// </summary>
    void Release(IReleasable? releasable);

    T Create<T>() where T : class;
}

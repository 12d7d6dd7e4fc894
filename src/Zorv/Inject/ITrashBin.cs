/*
 * Lets a factory announce disposal; SubContainerInstaller subscribes and tears its container down
 * in answer.
 */
namespace Zorv.Inject;

public interface ITrashBin<in T>
{
    void Dispose(T t);

    event Action? OnDispose;
}

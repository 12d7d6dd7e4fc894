namespace Voxmoor.Tools.Pool;

/// <summary>A scene item that is kept in a pool while nobody needs it.</summary>
public interface IPoolable
{
    void OnGetFromPool();

    void OnPutToPool();
}

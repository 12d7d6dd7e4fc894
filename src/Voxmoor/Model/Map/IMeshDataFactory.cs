namespace Voxmoor.Model.Map;

/// <summary>Hands out mesh data of a fitting size and takes them back. Any thread may ask.</summary>
public interface IMeshDataFactory
{
    /// <summary>So much is in use that callers should wait with new builds.</summary>
    bool IsActivePoolFull { get; }

    /// <param name="vertexCount">An estimate; the data grow when it is too low.</param>
    IMeshData Create(int vertexCount);

    /// <summary>Forgets what is in use.</summary>
    void Reset();
}

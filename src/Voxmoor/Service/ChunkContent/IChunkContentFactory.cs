using Voxmoor.Model.Map;

namespace Voxmoor.Service.ChunkContent;

/// <summary>The storage of columns, used over and over. Any thread may ask. Contents come back by themselves.</summary>
public interface IChunkContentFactory
{
    IChunkContent Create();

    /// <summary>After a change of the world's height: what lies idle has the wrong size.</summary>
    void Recreate();

    void Resize(int lookRadius);
}

using Voxmoor.Enums.View;

namespace Voxmoor.Model.Map;

/// <summary>The one column that stands for all that aren't loaded.</summary>
public class StubChunk : Chunk
{
    public StubChunk() : base(Vector2i.Zero) => RentStatus = ChunkRentStatus.NonRentable;

    public override bool IsStub => true;
}

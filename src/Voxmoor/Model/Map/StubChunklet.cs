namespace Voxmoor.Model.Map;

/// <summary>The one chunklet that stands for all that aren't loaded.</summary>
public class StubChunklet() : Chunklet(Vector3i.Zero)
{
    public override bool IsSolid => true;

    public override bool IsStub => true;
}

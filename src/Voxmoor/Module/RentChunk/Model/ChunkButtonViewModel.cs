using Voxmoor.Model.Map;

namespace Voxmoor.Module.RentChunk.Model;

/// <summary>A chunk in the rent window.</summary>
public record ChunkButtonViewModel(IChunk Chunk, bool Selected)
{
    public bool FrameEnabled { get; set; }
    public Vector3 ScreenPosition { get; set; }
    public bool Selected { get; set; } = Selected;

    /// <summary>The side, in units of the interface.</summary>
    public float Size { get; set; }
}

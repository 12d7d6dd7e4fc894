using GameEngine.Graphics;

namespace Voxmoor.View.Materials;

/// <summary>The materials of one part of chunklet meshes.</summary>
public interface IChunkletMaterial
{
    /// <summary>By distance, 0 the nearest; the last one also serves beyond.</summary>
    Material this[int level] { get; }

    Material GrayscaleMaterial { get; }

    /// <summary>The nearest one.</summary>
    Material Material { get; }

    Material DangerousMaterial { get; }

    Material WarnMaterial { get; }

    /// <summary>Reaches all its materials.</summary>
    Texture? Texture { get; set; }

    ChunkletMaterialType Type { get; }
}

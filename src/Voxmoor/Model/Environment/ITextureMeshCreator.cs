using GameEngine.Graphics;
using Voxmoor.Model.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Environment;

/// <summary>
/// Cuts shapes out of pictures: a sheet of all texels that aren't clear, or a body with edges. One texel is one unit; the
/// sheet lies flat, the picture's upper edge to the north. Without a material it takes a plain one.
/// </summary>
public interface ITextureMeshCreator
{
    IMeshData TextureToMeshData(Texture2D texture, IChunkletMaterial? chunkletMaterial);

    /// <param name="rect">The part of the picture, 0 to 1.</param>
    IMeshData TextureToMeshData(Texture2D texture, Rect rect, IChunkletMaterial? chunkletMaterial);

    /// <param name="outlineReuseVerts">The edges share the sheets' vertices: fewer, but with smeared colours.</param>
    IMeshData TextureToMeshData(
        Texture2D texture, float thickness, bool outlineReuseVerts, IChunkletMaterial? chunkletMaterial);

    IMeshData TextureToMeshData(
        Texture2D texture, Rect rect, float thickness, bool outlineReuseVerts, IChunkletMaterial? chunkletMaterial);
}

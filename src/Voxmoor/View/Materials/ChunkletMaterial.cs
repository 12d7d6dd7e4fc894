/*
 * Bundles the materials for one kind of chunklet mesh, one per distance level, with three tinted
 * variants of the nearest. Until CreateColoredMaterials is called, the variants are the nearest
 * material itself. Setting Texture passes the picture on to levels and variants alike.
 */
using GameEngine.Graphics;

namespace Voxmoor.View.Materials;

/// <param name="levels">The nearest first; never empty.</param>
public class ChunkletMaterial(ChunkletMaterialType type, params Material[] levels) : IChunkletMaterial
{
    /// <summary>
    /// With two levels, 0 gives the first, and 1, 2 or 5 the second; negative levels give the
    /// first.
    /// </summary>
    public Material this[int level] => levels[Math.Clamp(level, 0, levels.Length - 1)];

    public ChunkletMaterialType Type { get; } = type;

    public Material Material => levels[0];

    public Material GrayscaleMaterial { get; private set; } = levels[0];

    public Material DangerousMaterial { get; private set; } = levels[0];

    public Material WarnMaterial { get; private set; } = levels[0];

    public Texture? Texture
    {
        get => Material.MainTexture;
        set
        {
            foreach (var material in levels)
            {
                // A level with the empty shader is there to draw nothing and gets no picture.
                if (material.Shader.Name != MaterialResources.EmptyShader)
                    material.MainTexture = value;
            }

            // The variants are copies outside the levels, so the loop above does not reach them.
            GrayscaleMaterial.MainTexture = DangerousMaterial.MainTexture = WarnMaterial.MainTexture = value;
        }
    }

    /// <summary>For the ground of others, and for ground that hurts.</summary>
    public ChunkletMaterial CreateColoredMaterials()
    {
        GrayscaleMaterial = CopyWith("GRAYSCALE");
        DangerousMaterial = CopyWith("DANGEROUS");
        WarnMaterial = CopyWith("WARNING");
        return this;
    }

    private Material CopyWith(string keyword)
    {
        // Takes the properties as they are now; what is set on the nearest material later, other
        // than through Texture, does not reach the copy.
        var copy = Material.Copy();
        copy.EnableKeyword(keyword);
        return copy;
    }
}

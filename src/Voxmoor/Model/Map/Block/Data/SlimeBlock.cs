/*
 * Sets up a translucent, slippery block and gives one metadata value a name of its own. The base
 * class finds the visible faces of the shell, and GetVisibleFaces adds the inner cube to the
 * vertex count.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A translucent shell around a smaller cube.</summary>
public class SlimeBlock : Block
{
    /// <summary>The item that lets a player jump twice in mini-games.</summary>
    public const short DoubleJumpMetadata = 1;

    /// <summary>
    /// Six faces with four vertices each.
    /// </summary>
    private const int InnerCubeVertices = 24;

    public SlimeBlock(short id, BlockMaterial material) : base(id, material)
    {
        LightOpacity = 0;
        IsTranslucent = true;
        IsTransparent = false;
        Slipperiness = 0.8f;
    }

    public override bool IsFullyOpaque => false;

    public override Vector3i GetAlphaCoords(CubeFace face, byte metadata) => Vector3i.Zero;

    public override Color GetColor(byte metadata) => Color.White.WithAlpha(0.6f);

    public override string GetName(byte metadata) =>
        metadata == DoubleJumpMetadata ? LangResources.Get("SLIME_DOUBLE_JUMP", "Blocks") : Name;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // A count of 0 means no part of the shell shows, so the inner cube is left out as well.
        // Otherwise it is counted whole: 8 becomes 32.
        if (vertexCount > 0)
            vertexCount += InnerCubeVertices;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSlimeBlockBuilder());
}

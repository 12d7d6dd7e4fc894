using Voxmoor.Controller.Game;
using Voxmoor.Enums.Audio;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// Buttons and levers. Bits 0 to 2 tell what carries them, bit 3 that they are on. A tap shows at once; the server has the
/// last word.
/// </summary>
public abstract class SwitchBlock : AsymmetricBlock
{
    protected const byte On = BlocksDataValue.SwitchedOn;

    private const byte FreeFaces = 0b111110;
    private const byte AllFaces = 0b111111;

    protected SwitchBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        CanProvidePower = true;
    }

    public override bool IsInteractive => true;

    protected abstract int VertexCount { get; }

    protected abstract PlayerAudioType Click { get; }

    /// <summary>On a ceiling any opaque block will do; elsewhere none that gives power itself.</summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        var support = Map.GetBlock(hitPosition);
        var carries = side == CardinalDirections.Bottom ? support.IsFullyOpaque : support.IsNormalCube;
        return Decide(carries || IsGlass(support), out interactionResult);
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var isOnGlass = IsGlass(Map.GetBlock(worldPos + GetDirection(blockData.Metadata)));
        vertexCount = isOnGlass ? VertexCount + 4 : VertexCount;
        return isOnGlass ? AllFaces : FreeFaces;
    }

    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata) =>
        ((newMetadata ^ Map.GetBlockData(position).Metadata) & On) != 0 ? UsageEffect.Sound(Click) : default;

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);
}

/*
 * Lays a flat pad on water and turns it without storing anything. The metadata stays 0, and
 * GetDirection computes the turn from the position, which GetOffset then uses to shift the pad.
 * CanBePlaced demands still water with an empty cell beside the clicked face, and
 * OnNeighborBlockChange breaks the pad when the water below is gone.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Floats on still water, turned by its place.</summary>
public class LilyPadBlock : AsymmetricBlock
{
    private const float Thickness = 0.016f;
    private const byte TopBit = 1 << (int)CubeFace.Top;

    private readonly IBiomeColorService _biomeColorService;

    public LilyPadBlock(short id, BlockMaterial material, IBiomeColorService biomeColorService) : base(id, material)
    {
        _biomeColorService = biomeColorService;
        IsCube = false;
        // Its material swallows light, but so thin a plate mustn't darken the water below like a full block.
        LightOpacity = 0;
        IconLocalYScale = Thickness;
    }

    public override bool IsAllowedMetadata(byte metadata) => metadata == 0;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The clicked cell has to be the water itself, and metadata 0 marks it as still.
        var isStillWater = Map.GetBlockMaterial(hitPosition) == BlockMaterial.Water
            && Map.GetBlockData(hitPosition).Metadata == 0;
        if (!isStillWater || !Map.GetBlock(hitPosition + side).IsEmpty)
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override Color GetColor(byte metadata) => _biomeColorService.GetDefaultGrassColor();

    public override CardinalDirections GetDirection(int metadata, Vector3i position)
    {
        // The products overflow for distant cells and are meant to wrap, which a checked build
        // would turn into an exception.
        unchecked
        {
            var hash = (position.X * 3129871) ^ (position.Z * 116129781) ^ position.Y;
            var mixed = hash * (hash * 42317861 + 11);
            // Bits 16 and 17 choose one of four directions, also when the number is negative. At
            // 0, 1, 0 the hash is 1, mixed is 42317872, the shift leaves 645, and the result is
            // direction 1. The same cell gives the same turn each time.
            return (CardinalDirections)((mixed >> 16) & 3);
        }
    }

    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => default;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Neighbours are not looked at: the top is reported as visible even under another block.
        vertexCount = 24;
        return TopBit;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateLilyPadBuilder();
        Vertices = Builder.BlockBuilder.Bounds2Vertices(1, Thickness, 1);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The changed block lies at the position, and Up means that the pad is right above it.
        // Changes on other sides are ignored.
        if (direction == Vector3i.Up && !Map.GetBlock(position).IsWater)
            BreakBlock(position + direction, sendEvent: false);
    }

    /// <summary>Brings the turned pad back into its cell.</summary>
    public override Vector3 GetOffset(byte metaData, Vector3i position) => CornerOf(GetDirection(metaData, position));
}

/*
 * Describes a thin plate that lies on a floor and gives power while the Trodden flag is set. The
 * flag decides its strength, its side texture, whether a step on it is reported and whether a
 * change of metadata clicks. The floor matters twice: CanBePlaced checks it at placement, and
 * OnNeighborBlockChange drops the plate when its support goes.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Tells the server when the player steps on it; 1 while it is pressed.</summary>
public class PressurePlateBlock : Block
{
    private const float ThicknessBlock = 0.0625f;
    /// <summary>
    /// Leaves out bit 5, the bottom, which is the one face a floor can hide.
    /// </summary>
    private const byte FreeFaces = 0b011111;
    private const byte AllFaces = 0b111111;

    private Rect _textureSide;
    private Rect _textureTop;

    /// <summary>Stays a cube for what leans on it, but hides no faces.</summary>
    public PressurePlateBlock(short id, BlockMaterial material) : base(id, material)
    {
        LightOpacity = 0;
        IsTransparent = true;
        IconLocalYScale = ThicknessBlock;
        CanProvidePower = true;
    }

    public override Vector3 DefaultSize => new(0.875f, ThicknessBlock, 0.875f);

    public override bool IsFullyOpaque => false;

    public override bool IsInteractive => true;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// There is nothing between the two strengths: the flag gives the maximum or the minimum.
    /// </summary>
    public static int GetRedstoneStrength(byte metadata) =>
        metadata.IsFlagEnabled(Trodden) ? MaxRedstonePower : MinRedstonePower;

    public override bool IsAllowedMetadata(byte metadata) => metadata <= Trodden;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The base check goes first and ends the method with its own result; after it, Decide sets
        // the result anew from the floor.
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The plate goes into the cell at hitPosition + side, so the floor is the cell below that.
        // Fences and glass carry it without being fully opaque.
        var floor = Map.GetBlock(hitPosition + side + Vector3i.Down);
        return Decide(floor.IsFullyOpaque || floor is FenceBlock || IsGlass(floor), out interactionResult);
    }

    public override CardinalDirections GetDirection(int metadata) => CardinalDirections.Bottom;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (face is CubeFace.Top or CubeFace.Bottom)
            return _textureTop;
        // A pressed plate shows half the height of its side texture.
        return metadata.IsFlagEnabled(Trodden) ? Cut(_textureSide, 1, 0.5f) : _textureSide;
    }

    /// <summary>
    /// The edges match DefaultSize: 0.9375 - 0.0625 = 0.875. The box keeps its full height while
    /// the plate is pressed.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0.0625f, 0, 0.0625f, 0.9375f, ThicknessBlock, 0.9375f)];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Only the block below is looked at, since the other faces stay free whatever stands
        // beside the plate. Four corners a face give 5 × 4 = 20 or 6 × 4 = 24.
        var isCovered = HidesFaces(Map.GetBlock(worldPos + Vector3i.Down));
        vertexCount = isCovered ? 20 : 24;
        return (byte)(initResult | (isCovered ? FreeFaces : AllFaces));
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreatePressurePlateBuilder());

    /// <summary>
    /// Compares with the metadata still in the map, so it has to be asked before the new value is
    /// stored. Going from 0 to 1 or back clicks; 1 to 1 is silent.
    /// </summary>
    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata) =>
        ((newMetadata ^ Map.GetBlockData(position).Metadata) & Trodden) != 0
            ? UsageEffect.Sound(PlayerAudioType.BlockClick)
            : default;

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    /// <summary>
    /// Only the first step counts: once the flag is set, a player who stays on the plate causes no
    /// further report.
    /// </summary>
    public override bool OnPlayerCollidedWithBlock(Vector3i position, BlockData blockData) =>
        !blockData.Metadata.IsFlagEnabled(Trodden);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        var tile = materialResources.GetBlockTextureRect(TextureName!);
        _textureTop = Cut(tile, DefaultSize.X, DefaultSize.Z);
        _textureSide = Cut(tile, DefaultSize.X, DefaultSize.Y);
    }
}

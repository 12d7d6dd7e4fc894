/*
 * Models a cactus, whose right to stand in a cell is decided in one place, CanBlockStay.
 * CanBePlaced asks it about the target cell before placing, and OnNeighborBlockChange asks again
 * when something beside the block changes, breaking the block if the answer has become no. For
 * drawing, GetVisibleFaces adjusts the face mask of the base class, and GetFace picks between the
 * two tiles that RegisterTexture has loaded.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Stands on sand or on itself, with nothing solid beside it.</summary>
public class CactusBlock : Block
{
    private const byte OpenFaces = 0b101111;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _itemTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public CactusBlock(short id) : base(id, BlockMaterial.Cactus) => IsCube = false;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        if (!CanBlockStay(hitPosition + side))
            interactionResult = InteractionResult.Failed;
        // The base call has left Success here unless the check above replaced it, so the result
        // and the return value agree.
        return interactionResult == InteractionResult.Success;
    }

    public bool CanBlockStay(Vector3i position)
    {
        // One solid or lava neighbour is enough to refuse the cell, whatever the ground is.
        foreach (var direction in Vector3i.HorizontalDirections)
        {
            var material = Map.GetBlockMaterial(position + direction);
            if (material.IsSolid || material == BlockMaterial.Lava)
                return false;
        }

        // Sand will do by itself. On another cactus the cell above must also be free of fluid.
        var ground = Map.GetBlockData(position + Vector3i.Down).Id;
        return ground == BlockFactory.SandId
            || (ground == Id && !Map.GetBlockData(position + Vector3i.Up).IsFluid);
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _topTexture : _sideTexture;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    /// <summary>The sides are always drawn, the underside never.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | OpenFaces));
        vertexCount = 20;
        // The bottom bit is cleared last, because both initResult and OpenFaces may have brought
        // it in.
        return (byte)(mask & ~BottomBit);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateCactusBuilder());

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The position is that of the changed neighbour, and the direction leads from it to this
        // cactus, so their sum is the cell to test and break.
        if (!CanBlockStay(position + direction))
            BreakBlock(position + direction, sendEvent: true);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _sideTexture = materialResources.GetBlockTextureRect("cactus_side");
        _topTexture = materialResources.GetBlockTextureRect("cactus_top");
        _itemTexture = materialResources.GetBlockTextureRect(TextureName!);
    }
}

/*
 * Lets a block act as an item by passing names, colours, faces and variants on to the Block found
 * in the constructor. InventoryBlockType steers the look: flat items use the base's mesh, the
 * others one built from the block. Subclasses can override it, and offsets, rotation and mesh
 * follow, since they read the property and not Block.IsCube. Use leaves the placing to Placing.
 */
using GameEngine.Graphics;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>A block in the inventory. It looks and is called as its block.</summary>
public class ItemBlock : Item
{
    /// <summary>
    /// Half a block back on each axis, which centres a unit cube that has its corner at the origin.
    /// </summary>
    private static readonly Vector3 Centre = new(-0.5f, -0.5f, -0.5f);

    public ItemBlock(short id, IBlockSet blockSet) : this(id, id, blockSet)
    {
    }

    public ItemBlock(short id, short blockId, IBlockSet blockSet) : base(id, blockId)
    {
        // The set is asked only here; a block put under this number later isn't picked up.
        Block = blockSet[blockId];
        IsBlock = true;
    }

    public Block.Block Block { get; }

    public override InventoryBlockType InventoryBlockType => Block.IsCube ? InventoryBlockType.Cube : InventoryBlockType.Flat;

    public override Vector3 DroppableItemOffset =>
        InventoryBlockType is InventoryBlockType.Cube or InventoryBlockType.Other ? Centre : base.DroppableItemOffset;

    /// <summary>
    /// Unlike the offset above, this leaves Other to the base, so such a subclass sets its own
    /// position.
    /// </summary>
    public override Vector3 HandViewItemCorrectionPosition =>
        InventoryBlockType == InventoryBlockType.Cube ? Centre : base.HandViewItemCorrectionPosition;

    public override Vector3 HandViewItemCorrectionRotate =>
        InventoryBlockType == InventoryBlockType.Flat ? base.HandViewItemCorrectionRotate : Vector3.Zero;

    public override float InventoryIconLocalYScale => Block.IconLocalYScale;

    public override ItemGroup ItemGroup => Block.ItemGroup;

    public override int SubItemsCount => Block.SubBlocksCount;

    /// <summary>
    /// A flat item is built without the enchanted look, whatever was asked for. ItemMeshBuilder has
    /// to be set before an item of another form gets its mesh.
    /// </summary>
    public override Mesh BuildMesh(short metaData, int? rgb, Renderer? renderer, bool enchanted) =>
        InventoryBlockType == InventoryBlockType.Flat
            ? base.BuildMesh(metaData, rgb, renderer, enchanted: false)
            : ItemMeshBuilder!.Build(Block, metaData, renderer);

    public override Rect GetFace(short metadata, int? rgb) => GetPreviewFace(CubeFace.Front, metadata, rgb);

    public override Rect GetPreviewFace(CubeFace cubeFace, short metaData, int? rgb) =>
        Block.GetPreviewFace(cubeFace, (byte)metaData);

    public override string GetName(short metadata) => Block.GetName((byte)metadata);

    public override Color GetColor(short metadata) => Block.GetColor((byte)metadata);

    public override bool IsValidInventoryMetadata(short metadata) => Block.IsValidInventoryMetadata(metadata);

    public override void UpdateLocalization() => Block.UpdateLocalization();

    protected override bool Use(in ItemUsage usage, out InteractionResult result) => Placing.Place(Block, usage, out result);
}

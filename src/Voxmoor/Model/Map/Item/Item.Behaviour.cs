using GameEngine.Graphics;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.Service.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item;

// What kinds answer in their own way. Here stands the plain item that is good for nothing but to be had.
public partial class Item
{
    private ItemGroup _itemGroup;

    // On the ground and in hands: Euler degrees, blocks and factors.
    public virtual Vector3 DroppableItemCorrectionRotate => Vector3.Zero;

    public virtual Vector3 DroppableItemOffset => Vector3.Zero;

    public virtual Vector3 DroppableItemScale => new(0.3f, 0.3f, 0.3f);

    public virtual Vector3 HandViewItemCorrectionPosition => new(0.4f, 0.4f, -0.5f);

    public virtual Vector3 HandViewItemCorrectionRotate => new(0, 20, 50);

    public virtual Vector3 HandViewItemCorrectionScale => Vector3.One;

    /// <summary>How its icon is drawn.</summary>
    public virtual InventoryBlockType InventoryBlockType => InventoryBlockType.Flat;

    public virtual float InventoryIconLocalYScale => 1;

    public virtual ItemGroup ItemGroup => _itemGroup;

    /// <summary>How many variants its metadata tells apart.</summary>
    public virtual int SubItemsCount => 1;

    /// <summary>Its shape in hands and on the ground. Everybody who shows the same item shares the mesh.</summary>
    /// <param name="renderer">Gets the material and the colour.</param>
    public virtual Mesh BuildMesh(short metaData, int? rgb, Renderer? renderer, bool enchanted) =>
        ItemMeshBuilder!.Build(this, metaData, rgb, renderer, enchanted);

    /// <summary>Whether a block that needs a tool drops something when dug with this.</summary>
    public virtual bool CanHarvestBlock(Block.Block block) => false;

    /// <summary>How much faster than by hand it digs.</summary>
    public virtual float GetStrengthVsBlock(Block.Block block) => 1;

    /// <summary>The tint, as 0xRRGGBB.</summary>
    public virtual int? GetColorOrDefaultValue(int? rgb, short? metadata) => rgb;

    public virtual Color GetColor(short metadata) => Color.White;

    public virtual Rect GetFace(short metadata, int? rgb) => _texture;

    public virtual Rect GetPreviewFace(CubeFace cubeFace, short metaData, int? rgb) => GetFace(metaData, rgb);

    public virtual bool IsRepairable(ItemStack toRepair, ItemStack repair) => false;

    public virtual string GetName(short metadata) => Name;

    public virtual string GetName(short? metadata, int? rgb) => GetName(metadata ?? 0);

    public virtual bool IsPotionIngredient(int metadata) => _isPotionIngredient;

    public virtual bool IsValidInventoryMetadata(short metadata) => true;

    public virtual void RegisterTexture(IMaterialResources materialResources) =>
        _texture = materialResources.GetBlockTextureRect(TextureName);

    public virtual void UpdateLocalization() => Name = LangResources.Get(KeyName, "Items");

    /// <summary>Applies the item to the side of a cell.</summary>
    /// <returns>Whether it did something.</returns>
    public bool Use(
        MapItem mapItem, CardinalDirections side, Vector3i hitPosition, EnumBlockHalf blockHalf, IMap map,
        IBlockDataFactory blockDataFactory, IPlayerController playerController, IBlocksProcessService blocksProcessService,
        out InteractionResult interactionResult) =>
        Use(new ItemUsage(
            mapItem, side, hitPosition, blockHalf, map, blockDataFactory, playerController, blocksProcessService),
            out interactionResult);

    protected virtual bool Use(in ItemUsage usage, out InteractionResult result) => Refuse(InteractionResult.Failed, out result);

    protected static bool Refuse(InteractionResult reason, out InteractionResult result)
    {
        result = reason;
        return false;
    }

    protected static bool Succeed(out InteractionResult result)
    {
        result = InteractionResult.Success;
        return true;
    }

    /// <summary>What is heard and seen when the item is used on a cell.</summary>
    public virtual UsageEffect GetUsageEffect(Vector3 position, BlockData hitBlockData, short itemMetadata) => default;
}

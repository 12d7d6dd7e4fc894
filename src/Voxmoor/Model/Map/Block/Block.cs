using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block;

/// <summary>
/// One kind of block. Answers every question about its cells; what differs between cells lies in their metadata. All
/// threads share the kinds, so nothing but the hardness changes after registration.
/// </summary>
public partial class Block
{
    public const int MinRedstonePower = 0;
    public const int MaxRedstonePower = 15;

    private const float Unbreakable = -1;
    private const float HardnessTolerance = 0.000001f;

    /// <summary>From a cell's corner to its middle.</summary>
    public static readonly Vector3 HalfOne = new(0.5f, 0.5f, 0.5f);

    /// <summary>How much bigger than a selected box its outline is drawn.</summary>
    public static readonly Vector3 DefaultCursorSize = new(0.05f, 0.05f, 0.05f);

    protected static readonly Bounds[] EmptyBoundsList = [];

    protected Rect _texture;

    public Block(short id, BlockMaterial material)
    {
        Material = material;
        Id = id;
        IsTransparent = material.IsTransparent;
        IsTranslucent = material.IsLiquid && !IsLava;
        LightOpacity = material.IsTransparent || material.IsTranslucent ? (byte)0 : (byte)15;
    }

    public short Id { get; }

    public BlockMaterial Material { get; }

    /// <summary>Set before anything is asked that depends on neighbours.</summary>
    public IMap Map { get; set; } = null!;

    /// <summary>Draws the cells; kinds without one aren't drawn.</summary>
    public IBlockBuilder? BlockBuilder { get; set; }

    /// <summary>The builder's corners for each face.</summary>
    public Vector3[][]? Vertices { get; set; }

    public float BlockHardness { get; set; }

    public float BlockResistance { get; set; }

    public bool CanProvidePower { get; set; }

    public int FuelTime { get; set; }

    public float IconLocalYScale { get; set; } = 1;

    /// <summary>Fills its whole cell.</summary>
    public bool IsCube { get; set; } = true;

    public bool IsTranslucent { get; set; }

    /// <summary>Its faces are lit by its own cell.</summary>
    public bool IsTransparent { get; set; }

    public ItemGroup ItemGroup { get; set; }

    public string? KeyName { get; set; }

    /// <summary>The light that it swallows, 0 to 15.</summary>
    public byte LightOpacity { get; set; }

    /// <summary>Takes light, but passes none on.</summary>
    public bool IsGreedyForLight { get; set; }

    public string Name { get; set; } = "";

    /// <summary>How far a walker slides on it.</summary>
    public float Slipperiness { get; set; } = 0.6f;

    public string? TextureName { get; set; }

    public bool IsBlockBreakable => !MathU.Approximately(BlockHardness, Unbreakable, HardnessTolerance);

    public bool IsLava => Id is BlockFactory.LavaId or BlockFactory.StillLavaId;

    public bool IsWater => Id is BlockFactory.WaterId or BlockFactory.StillWaterId;

    public bool IsLiquid => Material.IsLiquid;

    public bool IsNormalCube => Material.IsOpaque && IsCube && !CanProvidePower;

    /// <summary>Raises the resistance to five times the hardness when it is lower.</summary>
    public Block SetHardness(float hardness)
    {
        BlockHardness = hardness;
        BlockResistance = MathU.Max(BlockResistance, hardness * 5);
        return this;
    }

    public Block SetResistance(float resistance)
    {
        BlockResistance = resistance * 1.25f;
        return this;
    }

    public Block SetBlockUnbreakable() => SetHardness(Unbreakable);

    public Block SetFuelTime(int fuelTime)
    {
        FuelTime = fuelTime;
        return this;
    }

    public Block SetItemCategory(ItemGroup itemGroup)
    {
        ItemGroup = itemGroup;
        return this;
    }

    public Block SetKeyName(string? name)
    {
        KeyName = name;
        return this;
    }

    public Block SetTextureName(string? textureName)
    {
        TextureName = textureName;
        return this;
    }

    public void SetMap(IMap map)
    {
        Map = map;
        BlockBuilder?.SetMap(map);
    }

    public bool Build(BuildingData buildingData) => BlockBuilder != null && BlockBuilder.Build(buildingData);

    /// <summary>The mesh of a single block, for hands and items on the ground.</summary>
    public IMeshData BuildTool(byte metaData) => BlockBuilder?.BuildSimple(this, metaData) ?? MeshData.Empty;

    public GameEngine.Graphics.Material[] GetMaterials() => BlockBuilder?.GetMaterials(this) ?? [];

    public override string ToString() => $"Block id: {Id}";
}

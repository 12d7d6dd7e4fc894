using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Item;

/// <summary>
/// One kind of item. What differs between two items of a kind lies in <see cref="MapItem"/> and <see cref="ItemStack"/>.
/// Every kind enters itself into the table of all items when it is made.
/// </summary>
public partial class Item
{
    /// <summary>Room for the ids 0 to 6022; place 0 stays empty.</summary>
    private const int MaxItems = 6023;

    private static readonly Log Log = LogGroup.Items.GetLogger();

    private bool _isPotionIngredient;
    protected Rect _texture;

    public Item(short id) : this(id, id)
    {
    }

    /// <param name="blockId">The block that it puts into the world; its own id for none.</param>
    public Item(short id, short blockId)
    {
        Id = id;
        BlockId = blockId;
        Register();
    }

    public static Item?[] Items { get; } = new Item?[MaxItems];

    /// <summary>Makes the item for an id that has none.</summary>
    public static Func<long, Item>? Default { get; set; }

    public short Id { get; }
    public short BlockId { get; }
    public string KeyName { get; set; } = "";
    public string Name { get; set; } = "";
    public string TextureName { get; set; } = "";
    public IItemMeshBuilder? ItemMeshBuilder { get; set; }
    public bool DontAddToPalette { get; set; }

    /// <summary>How long it burns in a furnace, in ticks.</summary>
    public int FuelTime { get; set; }

    /// <summary>It is a block in the inventory.</summary>
    public bool IsBlock { get; set; }

    public bool IsFood { get; set; }

    /// <summary>It exists on this server.</summary>
    public bool IsValid { get; set; }

    public bool IsArmor { get; set; }
    public InventoryItemGroup InventoryItemGroup { get; set; }

    /// <summary>0 never breaks.</summary>
    public short MaxDurability { get; set; }

    public byte MaxStackSize { get; set; } = 64;

    public bool HasSubtypes => SubItemsCount > 1;

    /// <summary>Metadata is wear for kinds without variants only.</summary>
    public bool IsItemDamageable => MaxDurability >= 1 && SubItemsCount < 2;

    /// <summary>Stands for an id that the client has no kind for.</summary>
    public virtual bool IsUnknown => false;

    public virtual bool CanBePlaced => IsBlock || Id != BlockId;

    public static Item? GetById(int id) => (uint)id < MaxItems ? Items[id] : null;

    /// <summary>Always answers: an id that is unknown gets an item of its own.</summary>
    public static Item GetOrDefault(int id) => GetById(id) ?? Default!(id);

    public void InitBuilder(IItemMeshBuilder itemMeshBuilder) => ItemMeshBuilder = itemMeshBuilder;

    public bool CanModifyMapAt(Vector3i buildPosition) => buildPosition.Y < Chunk.MaxModifiableY;

    public override bool Equals(object? obj) => obj is Item item && item.Id == Id;

    public override int GetHashCode() => Id;

    private void Register()
    {
        if (Id < 1)
            return;
        if (Id >= MaxItems)
            Log.Error($"Item id:{Id} blockId: {BlockId} is bigger then max allowed by client: {MaxItems - 1}. Increase items array size");
        else if (Interlocked.CompareExchange(ref Items[Id], this, null) != null && !IsUnknown)
            // An unknown item may come late: its id was cut to 16 bits, or another thread was faster.
            throw new InvalidOperationException($"There is already such item id in the set. ID: {Id}");
    }
}

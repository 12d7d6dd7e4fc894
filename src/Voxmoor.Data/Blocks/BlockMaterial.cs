/*
 * Keeps one shared object for each material, built once by a chain of Set calls that change its
 * traits in place. A new material starts out solid, blocking movement, unburnable and with
 * mobility 0, so a chain names only what differs from that. The chain methods pass their change to
 * the private Set, which applies it and hands back the same object; SetLiquid and SetTransparent
 * switch further traits as well. Since the objects are shared and their properties can be set, a
 * later change to one reaches all code that holds it.
 */
namespace Voxmoor.Model.Map.Block.Material;

/// <summary>The physical traits that many kinds of blocks share. Compared by identity.</summary>
public sealed class BlockMaterial(BlockMaterialType materialType)
{
    /// <summary>
    /// SetTransparent also clears IsSolid and BlocksMovement, so air is not opaque although
    /// IsTranslucent stays false.
    /// </summary>
    public static readonly BlockMaterial Air = new BlockMaterial(BlockMaterialType.Air).SetTransparent().SetReplaceable();
    /// <summary>
    /// Has the type of Iron but mobility 2 instead of 0, so the two must be told apart by the
    /// object and not by MaterialType.
    /// </summary>
    public static readonly BlockMaterial Anvil = new BlockMaterial(BlockMaterialType.Iron).SetRequiresTool().SetImmovableMobility();
    public static readonly BlockMaterial Bamboo = new BlockMaterial(BlockMaterialType.Bamboo).SetBurning();
    /// <summary>
    /// Takes only the type of air, not its traits: it stays solid and blocks movement, and IsOpaque
    /// is true. A test for BlockMaterialType.Air matches it too.
    /// </summary>
    public static readonly BlockMaterial Barrier = new BlockMaterial(BlockMaterialType.Air).SetRequiresTool().SetImmovableMobility();
    public static readonly BlockMaterial Cactus = new BlockMaterial(BlockMaterialType.Cactus).SetTranslucent().SetNoPushMobility();
    public static readonly BlockMaterial Cake = new BlockMaterial(BlockMaterialType.Cake).SetNoPushMobility();
    public static readonly BlockMaterial Carpet = new BlockMaterial(BlockMaterialType.Cloth).SetDoNotBlockMovement().SetNotSolid().SetBurning();
    public static readonly BlockMaterial Circuits = new BlockMaterial(BlockMaterialType.Circuits).SetDoNotBlockMovement().SetNotSolid().SetNoPushMobility();
    public static readonly BlockMaterial Clay = new(BlockMaterialType.Clay);
    public static readonly BlockMaterial Cloth = new BlockMaterial(BlockMaterialType.Cloth).SetBurning();
    public static readonly BlockMaterial Coral = new BlockMaterial(BlockMaterialType.Coral).SetNoPushMobility();
    public static readonly BlockMaterial CraftedSnow = new BlockMaterial(BlockMaterialType.CraftedSnow).SetRequiresTool();
    public static readonly BlockMaterial Dirt = new(BlockMaterialType.Ground);
    public static readonly BlockMaterial DragonEgg = new BlockMaterial(BlockMaterialType.DragonEgg).SetNoPushMobility();
    public static readonly BlockMaterial Fire = new BlockMaterial(BlockMaterialType.Fire).SetTransparent().SetReplaceable().SetNoPushMobility();
    public static readonly BlockMaterial Glass = new BlockMaterial(BlockMaterialType.Glass).SetTranslucent();
    /// <summary>
    /// Shares its type with Plants but keeps the defaults that Plants switches off: it is solid,
    /// blocks movement and doesn't burn.
    /// </summary>
    public static readonly BlockMaterial Gourd = new BlockMaterial(BlockMaterialType.Plants).SetNoPushMobility();
    public static readonly BlockMaterial Grass = new(BlockMaterialType.Grass);
    public static readonly BlockMaterial Ice = new BlockMaterial(BlockMaterialType.Ice).SetTranslucent();
    public static readonly BlockMaterial Iron = new BlockMaterial(BlockMaterialType.Iron).SetRequiresTool();
    /// <summary>
    /// SetLiquid leaves the mobility at 0, so the flag has to be set separately, here and for
    /// Water.
    /// </summary>
    public static readonly BlockMaterial Lava = new BlockMaterial(BlockMaterialType.Lava).SetLiquid().SetNoPushMobility();
    public static readonly BlockMaterial Leaves = new BlockMaterial(BlockMaterialType.Leaves).SetBurning().SetTranslucent().SetNoPushMobility();
    /// <summary>
    /// Without SetTranslucent this is opaque, while Ice, which has the same type, is not.
    /// </summary>
    public static readonly BlockMaterial PackedIce = new(BlockMaterialType.Ice);
    public static readonly BlockMaterial Piston = new BlockMaterial(BlockMaterialType.Piston).SetImmovableMobility();
    public static readonly BlockMaterial Plants = new BlockMaterial(BlockMaterialType.Plants)
        .SetDoNotBlockMovement()
        .SetNotSolid()
        .SetBurning()
        .SetNoPushMobility();
    public static readonly BlockMaterial Portal = new BlockMaterial(BlockMaterialType.Portal).SetDoNotBlockMovement().SetNotSolid().SetImmovableMobility();
    public static readonly BlockMaterial RedStoneLight = new(BlockMaterialType.RedStoneLight);
    public static readonly BlockMaterial Sand = new(BlockMaterialType.Sand);
    /// <summary>
    /// Passable and replaceable, whereas CraftedSnow keeps the defaults and is neither.
    /// </summary>
    public static readonly BlockMaterial Snow = new BlockMaterial(BlockMaterialType.Snow).SetDoNotBlockMovement().SetNotSolid().SetTranslucent()
        .SetReplaceable().SetRequiresTool().SetNoPushMobility();
    public static readonly BlockMaterial Sponge = new(BlockMaterialType.Sponge);
    public static readonly BlockMaterial Stone = new BlockMaterial(BlockMaterialType.Rock).SetRequiresTool();
    /// <summary>
    /// Solid and blocking, so SetTranslucent alone keeps it from being opaque.
    /// </summary>
    public static readonly BlockMaterial TNT = new BlockMaterial(BlockMaterialType.Tnt).SetBurning().SetTranslucent();
    public static readonly BlockMaterial Unused = new BlockMaterial(BlockMaterialType.Unused).SetTransparent();
    public static readonly BlockMaterial Vines = new BlockMaterial(BlockMaterialType.Vine).SetDoNotBlockMovement().SetNotSolid().SetBurning()
        .SetReplaceable().SetNoPushMobility();
    public static readonly BlockMaterial Water = new BlockMaterial(BlockMaterialType.Water).SetLiquid().SetNoPushMobility();
    /// <summary>
    /// Bodies pass through, yet IsSolid stays true; the two traits are independent. It isn't
    /// opaque, because BlocksMovement is false.
    /// </summary>
    public static readonly BlockMaterial Web = new BlockMaterial(BlockMaterialType.Web).SetDoNotBlockMovement().SetRequiresTool().SetNoPushMobility();
    public static readonly BlockMaterial Wood = new BlockMaterial(BlockMaterialType.Wood).SetBurning();
    /// <summary>
    /// The reverse of Web: not solid, but it blocks movement and so counts as opaque.
    /// </summary>
    public static readonly BlockMaterial EnchantmentTable = new BlockMaterial(BlockMaterialType.EnchantmentTable).SetNotSolid().SetRequiresTool();

    /// <summary>Stops movement and precipitation.</summary>
    public bool BlocksMovement { get; set; } = true;

    /// <summary>Fire may be lit on it and spread to it.</summary>
    public bool CanBurn { get; set; }

    public bool IsLiquid { get; set; }

    /// <summary>Supports its neighbours and hides their faces.</summary>
    public bool IsSolid { get; set; } = true;

    /// <summary>
    /// Makes IsOpaque false without touching IsSolid or BlocksMovement, unlike SetTransparent,
    /// which clears both.
    /// </summary>
    public bool IsTranslucent { get; set; }

    /// <summary>Light and sight pass freely.</summary>
    public bool IsTransparent { get; set; }

    /// <summary>
    /// Not unique to a material: Ice and PackedIce share one, as do Cloth and Carpet.
    /// </summary>
    public BlockMaterialType MaterialType { get; set; } = materialType;

    /// <summary>0 moves normally, 1 can't be pushed, 2 never moves.</summary>
    public int MobilityFlag { get; set; }

    /// <summary>A placed block may take its cell.</summary>
    public bool Replaceable { get; set; }

    /// <summary>Drops nothing when it is dug without a suitable tool.</summary>
    public bool RequiresTool { get; set; }

    /// <summary>
    /// Worked out on each read from two other traits, so it follows later changes. IsSolid and
    /// IsTransparent aren't asked: setting IsTransparent directly leaves this as it was, while
    /// SetTransparent turns it off through BlocksMovement.
    /// </summary>
    public bool IsOpaque => !IsTranslucent && BlocksMovement;

    public BlockMaterial SetNotSolid() => Set(() => IsSolid = false);

    public BlockMaterial SetDoNotBlockMovement() => Set(() => BlocksMovement = false);

    public BlockMaterial SetBurning() => Set(() => CanBurn = true);

    /// <summary>
    /// Writes the same field as SetNoPushMobility, so the later of the two in a chain wins.
    /// </summary>
    public BlockMaterial SetImmovableMobility() => Set(() => MobilityFlag = 2);

    public BlockMaterial SetNoPushMobility() => Set(() => MobilityFlag = 1);

    /// <summary>
    /// Liquids give way to placed blocks and stop nobody. The two calls at the end run after the
    /// change and return the same object, so the chain can go on.
    /// </summary>
    public BlockMaterial SetLiquid() => Set(() =>
    {
        IsLiquid = true;
        Replaceable = true;
    }).SetNotSolid().SetDoNotBlockMovement();

    public BlockMaterial SetReplaceable() => Set(() => Replaceable = true);

    public BlockMaterial SetRequiresTool() => Set(() => RequiresTool = true);

    public BlockMaterial SetTranslucent() => Set(() => IsTranslucent = true);

    public BlockMaterial SetTransparent() => Set(() => IsTransparent = true).SetNotSolid().SetDoNotBlockMovement();

    /// <summary>
    /// Runs the change at once and returns this very object, not a copy. That is why a chain can
    /// end in a static field, and why calling a Set method on a finished material alters it for
    /// everybody.
    /// </summary>
    private BlockMaterial Set(Action change)
    {
        change();
        return this;
    }
}

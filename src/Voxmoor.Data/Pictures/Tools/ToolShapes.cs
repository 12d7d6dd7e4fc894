/*
 * Holds one finished shape for each look of a sword or an axe, and a single shape each for the
 * pickaxe, shovel, hoe, bow and crossbow. The shapes are built once, when the class is first used,
 * and then shared by all who read them, so they must not be added to afterwards. An error while
 * building one makes the whole class unusable, not just that look.
 */
namespace Voxmoor.Data.Pictures.Tools;

/// <summary>The shapes of all tools and weapons, by the look's name; the game's meshes and their pictures come from here.</summary>
public static class ToolShapes
{
    /// <summary>
    /// Keys are compared exactly, including case, and the indexer throws for an unknown name. Looks
    /// with the same guard and blade, such as Gleam and BeeQueen, still get a shape of their own,
    /// so one can be altered without touching the other.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, ToolShape> Swords = new Dictionary<string, ToolShape>
    {
        ["Default"] = ToolShape.Sword(Guard.Bar, Blade.Straight),
        ["Gleam"] = ToolShape.Sword(Guard.Wings, Blade.Leaf),
        ["SilentWhisper"] = ToolShape.Sword(Guard.Small, Blade.Curved),
        ["EclipseRequiem"] = ToolShape.Sword(Guard.Moon, Blade.Broad),
        ["Rift"] = ToolShape.Sword(Guard.Small, Blade.Broad),
        ["NightsEdge"] = ToolShape.Sword(Guard.Wings, Blade.Jagged),
        ["StormWraith"] = ToolShape.Sword(Guard.Horns, Blade.Leaf),
        ["Cleave"] = ToolShape.Sword(Guard.Small, Blade.Cleaver),
        ["CrimsonSwift"] = ToolShape.Sword(Guard.Cup, Blade.Curved),
        ["CelestialVanguard"] = ToolShape.Sword(Guard.Wings, Blade.Broad),
        ["Blaze"] = ToolShape.Sword(Guard.Small, Blade.Waves),
        ["RoyalGuard"] = ToolShape.Sword(Guard.Cup, Blade.Needle),
        ["InfernalGenesis"] = ToolShape.Sword(Guard.Horns, Blade.Thorns),
        ["Spark"] = ToolShape.Sword(Guard.Wings, Blade.Needle),
        ["EchoStrike"] = ToolShape.Sword(Guard.Bar, Blade.Twin),
        ["PhantomDevastator"] = ToolShape.Sword(Guard.Horns, Blade.Thorns),
        ["BeeQueen"] = ToolShape.Sword(Guard.Wings, Blade.Leaf),
    };

    /// <summary>
    /// Only the head differs between axes; several looks share one, as WoodlandSlayer,
    /// ColossusBreaker and EternitysEdge share Double. "Default" is an ordinary key here as well:
    /// nothing falls back to it by itself.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, ToolShape> Axes = new Dictionary<string, ToolShape>
    {
        ["Default"] = ToolShape.Axe(AxeHead.Hatchet),
        ["TimberCleaver"] = ToolShape.Axe(AxeHead.Bearded),
        ["WoodlandSlayer"] = ToolShape.Axe(AxeHead.Double),
        ["ElderwoodCutter"] = ToolShape.Axe(AxeHead.Crescent),
        ["RockSplitter"] = ToolShape.Axe(AxeHead.Hammer),
        ["Earthshatter"] = ToolShape.Axe(AxeHead.Spiked),
        ["ColossusBreaker"] = ToolShape.Axe(AxeHead.Double),
        ["Ironbane"] = ToolShape.Axe(AxeHead.Bearded),
        ["SentinelsReaver"] = ToolShape.Axe(AxeHead.Crescent),
        ["TitansBane"] = ToolShape.Axe(AxeHead.Spiked),
        ["GildedBlade"] = ToolShape.Axe(AxeHead.Crescent),
        ["SovereignsReaver"] = ToolShape.Axe(AxeHead.Bearded),
        ["SolsticeReaper"] = ToolShape.Axe(AxeHead.Scythe),
        ["CrystalChopper"] = ToolShape.Axe(AxeHead.Crystal),
        ["RadiantReaver"] = ToolShape.Axe(AxeHead.Scythe),
        ["EternitysEdge"] = ToolShape.Axe(AxeHead.Double),
    };

    /// <summary>
    /// These tools have one shape for all their looks, so they need no lookup by name.
    /// </summary>
    public static readonly ToolShape Pickaxe = ToolShape.Pickaxe();
    public static readonly ToolShape Shovel = ToolShape.Shovel();
    public static readonly ToolShape Hoe = ToolShape.Hoe();
    public static readonly ToolShape Bow = ToolShape.Bow();
    public static readonly ToolShape Crossbow = ToolShape.Crossbow();

    /// <summary>Swatches in the lower left corner of the bows' pictures, from left to right.</summary>
    public const int StringSwatch = 0;
    public const int ShaftSwatch = 1;
    public const int TipSwatch = 2;
    public const int FeatherSwatch = 3;
}

namespace Voxmoor.Data.Pictures.Tools;

/// <summary>The shapes of all tools and weapons, by the look's name; the game's meshes and their pictures come from here.</summary>
public static class ToolShapes
{
    public static readonly IReadOnlyDictionary<string, ToolShape> Swords = new Dictionary<string, ToolShape>
    {
        ["Default"] = ToolShape.Sword(Guard.Bar, Blade.Straight),
        ["Gleam"] = ToolShape.Sword(Guard.Wings, Blade.Straight),
        ["SilentWhisper"] = ToolShape.Sword(Guard.Horns, Blade.Curved, 3),
        ["EclipseRequiem"] = ToolShape.Sword(Guard.Star, Blade.Leaf),
        ["Rift"] = ToolShape.Sword(Guard.Bar, Blade.Teeth),
        ["NightsEdge"] = ToolShape.Sword(Guard.Horns, Blade.Leaf),
        ["StormWraith"] = ToolShape.Sword(Guard.Star, Blade.Waves),
        ["Cleave"] = ToolShape.Sword(Guard.Bar, Blade.Cleaver, 6, 18),
        ["CrimsonSwift"] = ToolShape.Sword(Guard.Wings, Blade.Curved),
        ["CelestialVanguard"] = ToolShape.Sword(Guard.Star, Blade.Straight, 5),
        ["Blaze"] = ToolShape.Sword(Guard.Horns, Blade.Waves),
        ["RoyalGuard"] = ToolShape.Sword(Guard.Wings, Blade.Leaf),
        ["InfernalGenesis"] = ToolShape.Sword(Guard.Star, Blade.Teeth),
        ["Spark"] = ToolShape.Sword(Guard.Wings, Blade.Waves, 3),
        ["EchoStrike"] = ToolShape.Sword(Guard.Horns, Blade.Straight, 5),
        ["PhantomDevastator"] = ToolShape.Sword(Guard.Star, Blade.Cleaver, 6),
        ["BeeQueen"] = ToolShape.Sword(Guard.Wings, Blade.Leaf, 3),
    };

    public static readonly IReadOnlyDictionary<string, ToolShape> Axes = new Dictionary<string, ToolShape>
    {
        ["Default"] = ToolShape.Axe(AxeHead.Plain),
        ["TimberCleaver"] = ToolShape.Axe(AxeHead.Broad),
        ["WoodlandSlayer"] = ToolShape.Axe(AxeHead.Crescent),
        ["ElderwoodCutter"] = ToolShape.Axe(AxeHead.Double),
        ["RockSplitter"] = ToolShape.Axe(AxeHead.Plain),
        ["Earthshatter"] = ToolShape.Axe(AxeHead.Broad),
        ["ColossusBreaker"] = ToolShape.Axe(AxeHead.Double),
        ["Ironbane"] = ToolShape.Axe(AxeHead.Crescent),
        ["SentinelsReaver"] = ToolShape.Axe(AxeHead.Broad),
        ["TitansBane"] = ToolShape.Axe(AxeHead.Double),
        ["GildedBlade"] = ToolShape.Axe(AxeHead.Crescent),
        ["SovereignsReaver"] = ToolShape.Axe(AxeHead.Broad),
        ["SolsticeReaper"] = ToolShape.Axe(AxeHead.Double),
        ["CrystalChopper"] = ToolShape.Axe(AxeHead.Crescent),
        ["RadiantReaver"] = ToolShape.Axe(AxeHead.Broad),
        ["EternitysEdge"] = ToolShape.Axe(AxeHead.Double),
    };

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

/*
 * Answers resource paths under "Models/" with sets of meshes from ToolModels and ArmourModels. The
 * static constructor of ModelSet calls Register, which hands Make to the resource library. Make
 * cuts the path at its slashes: the first part picks the kind of model, and the last one is the
 * name that picks the look or the mesh. A path that fits no pattern gives null.
 */
using GameEngine.Resources;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Templates.Models;

/// <summary>The meshes that the game asks for by resource path, made from the shapes of tools and armour.</summary>
public static class Models
{
    private const string Folder = "Models/";

    private const float ArmourGlow = 0.4f;

    /// <summary>
    /// The values must be keys of ToolShapes.Swords: Make looks them up with the indexer, so a
    /// wrong one throws instead of giving null. GlowingAxes depends on ToolShapes.Axes in the same
    /// way.
    /// </summary>
    private static readonly Dictionary<string, string> GlowingSwords = new()
    {
        ["WoodFX"] = "EclipseRequiem",
        ["StoneFX"] = "StormWraith",
        ["IronFX"] = "CelestialVanguard",
        ["GoldFX"] = "InfernalGenesis",
        ["DiamondFX"] = "PhantomDevastator",
        ["BeeQueenFX"] = "BeeQueen",
    };

    private static readonly Dictionary<string, string> GlowingAxes = new()
    {
        ["WoodFX"] = "ElderwoodCutter",
        ["StoneFX"] = "ColossusBreaker",
        ["IronFX"] = "TitansBane",
        ["GoldFX"] = "SolsticeReaper",
        ["DiamondFX"] = "EternitysEdge",
    };

    /// <summary>Lets the resource library make them; done at the first use.</summary>
    public static void Register() => ResourceLibrary.RegisterCode(Make);

    private static ModelSet? Make(string path)
    {
        if (!path.StartsWith(Folder, StringComparison.Ordinal))
            return null;
        var parts = path[Folder.Length..].Split('/');
        var name = parts[^1];
        // The patterns also fix the number of parts. An armour path with three parts gives all
        // pieces of a skin, while the glowing bee queen needs a fourth, such as "HelmetFX", and
        // gives a set with that one mesh.
        return parts switch
        {
            ["pickaxe"] => new ModelSet(ToolModels.Weapon(name, ToolShapes.Pickaxe)),
            ["shovel"] => new ModelSet(ToolModels.Weapon(name, ToolShapes.Shovel)),
            ["hoe"] => new ModelSet(ToolModels.Weapon(name, ToolShapes.Hoe)),
            ["bow"] => new ModelSet(ToolModels.Bows()),
            ["crossbow"] => new ModelSet(ToolModels.Crossbows()),
            ["Shields", _] => new ModelSet(ToolModels.Shield(name)),
            ["Swords", _] when Find(ToolShapes.Swords, name) is { } sword => new ModelSet(ToolModels.Weapon(name, sword)),
            ["Axes", _] when Find(ToolShapes.Axes, name) is { } axe => new ModelSet(ToolModels.Weapon(name, axe)),
            ["SwordParticles", _] when GlowingSwords.TryGetValue(name, out var look) => new ModelSet(ToolModels.Glow(name, ToolShapes.Swords[look])),
            ["AxeParticles", _] when GlowingAxes.TryGetValue(name, out var look) => new ModelSet(ToolModels.Glow(name, ToolShapes.Axes[look])),
            ["Armors", _, _] when Enum.TryParse<ArmorSkinType>(name, out var skin) => new ModelSet(ArmourModels.Of(skin)),
            ["Armors", _, nameof(ArmorSkinType.BeeQueen) + "FX", _] =>
                new ModelSet(ArmourModels.Of(ArmorSkinType.BeeQueen, ArmourGlow).First(mesh => mesh.Name == name)),
            _ => null,
        };
    }

    /// <summary>Names begin with the look and go on with the material.</summary>
    private static ToolShape? Find(IReadOnlyDictionary<string, ToolShape> shapes, string name) =>
        shapes.FirstOrDefault(shape => name.StartsWith(shape.Key, StringComparison.Ordinal)).Value;
}

/*
 * Loads the meshes of tools, shields, swords, axes and armor once, in the constructor, and hands
 * them out through indexers. Resource paths are built from enum names, so renaming an enum member
 * also changes the path that is looked up. A pair holds the mesh itself first and its glow second,
 * and either may be null when there is no such model.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Templates.Models;
using static Voxmoor.Enums.AxeSkinType;
using static Voxmoor.Enums.SwordSkinType;

namespace Voxmoor.View.Entity;

public class ToolMeshFactory : IToolMeshFactory
{
    private const string Folder = "Models/";

    /// <summary>The special looks of each material; the last one glows.</summary>
    private static readonly (string Material, SwordSkinType[] Swords, AxeSkinType[] Axes)[] Looks =
    [
        ("Wood", [Gleam, SilentWhisper, EclipseRequiem], [TimberCleaver, WoodlandSlayer, ElderwoodCutter]),
        ("Stone", [Rift, NightsEdge, StormWraith], [RockSplitter, Earthshatter, ColossusBreaker]),
        ("Iron", [Cleave, CrimsonSwift, CelestialVanguard], [Ironbane, SentinelsReaver, TitansBane]),
        ("Gold", [Blaze, RoyalGuard, InfernalGenesis], [GildedBlade, SovereignsReaver, SolsticeReaper]),
        ("Diamond", [Spark, EchoStrike, PhantomDevastator], [CrystalChopper, RadiantReaver, EternitysEdge]),
    ];

    private readonly Dictionary<ToolType, Mesh?> _toolsMesh = [];
    private readonly Dictionary<ShieldType, Mesh?> _shieldsMesh = [];
    private readonly Dictionary<SwordSkinType, Couple<Mesh?, Mesh?>> _swordsMesh = [];
    private readonly Dictionary<AxeSkinType, Couple<Mesh?, Mesh?>> _axesMesh = [];
    /// <summary>
    /// By skin, then by mesh name.
    /// </summary>
    private readonly Dictionary<ArmorSkinType, Dictionary<string, Couple<Mesh?, Mesh?>>> _armorsMesh = [];

    public ToolMeshFactory()
    {
        LoadTools();
        // The default shield has no prefix and comes from Shields/Shield; the others have their
        // enum name in front.
        foreach (var shield in Enum.GetValues<ShieldType>())
            _shieldsMesh[shield] = Load($"Shields/{(shield == ShieldType.Default ? "" : shield)}Shield");
        // The default and BeeQueen skins belong to no material in Looks, so they are loaded by
        // hand.
        _swordsMesh[SwordSkinType.Default] = new(Load("Swords/DefaultSword"), null);
        _swordsMesh[SwordSkinType.BeeQueen] = new(Load("Swords/BeeQueenSword"), Load("SwordParticles/BeeQueenFX"));
        _axesMesh[AxeSkinType.Default] = new(Load("Axes/DefaultAxe"), null);
        foreach (var (material, swords, axes) in Looks)
        {
            // Sword paths carry the material: Blaze is Swords/BlazeGoldSword. InfernalGenesis,
            // last of its row, also gets SwordParticles/GoldFX.
            foreach (var sword in swords)
                _swordsMesh[sword] = new(Load($"Swords/{sword}{material}Sword"), sword == swords[^1] ? Load($"SwordParticles/{material}FX") : null);
            // Axe paths leave the material out, except for the glow: SolsticeReaper is
            // Axes/SolsticeReaperAxe with AxeParticles/GoldFX.
            foreach (var axe in axes)
                _axesMesh[axe] = new(Load($"Axes/{axe}Axe"), axe == axes[^1] ? Load($"AxeParticles/{material}FX") : null);
        }

        LoadArmor();
    }

    public Mesh? this[ToolType type] => _toolsMesh.GetValueOrDefault(type);

    public Mesh? this[ShieldType type] => _shieldsMesh.GetValueOrDefault(type);

    /// <summary>
    /// An unknown skin gives null, which differs from a known pair whose meshes were not found.
    /// </summary>
    public Couple<Mesh?, Mesh?>? this[SwordSkinType skin] => _swordsMesh.TryGetValue(skin, out var pair) ? pair : null;

    public Couple<Mesh?, Mesh?>? this[AxeSkinType skin] => _axesMesh.TryGetValue(skin, out var pair) ? pair : null;

    /// <summary>
    /// A skin without an entry wears the default one, so LoadArmor must have met
    /// ArmorSkinType.Default in some material's list.
    /// </summary>
    public IReadOnlyDictionary<string, Couple<Mesh?, Mesh?>> this[ArmorSkinType skin] =>
        _armorsMesh.GetValueOrDefault(skin) ?? _armorsMesh[ArmorSkinType.Default];

    private static IReadOnlyList<Mesh> LoadAll(string path) => ResourceLibrary.Load<ModelSet>(Folder + path)?.Meshes ?? [];

    /// <summary>
    /// Takes the first mesh of the model, or null when there is none.
    /// </summary>
    private static Mesh? Load(string path) => LoadAll(path) is [var main, ..] ? main : null;

    private void LoadTools()
    {
        _toolsMesh[ToolType.PickAxe] = Load("pickaxe");
        _toolsMesh[ToolType.Shovel] = Load("shovel");
        _toolsMesh[ToolType.Hoe] = Load("hoe");
        // The model must hold at least four meshes, in the order of ToolType.Bow and the three
        // values after it, because they are matched by index. The crossbow below needs five in the
        // same way.
        var bows = LoadAll("bow");
        for (var i = 0; i < 4; i++)
            _toolsMesh[ToolType.Bow + i] = bows[i];
        var crossbows = LoadAll("crossbow");
        for (var i = 0; i < 5; i++)
            _toolsMesh[ToolType.Crossbow + i] = crossbows[i];
    }

    /// <summary>The first material that has a look gives its meshes.</summary>
    private void LoadArmor()
    {
        // Sorting by enum value settles which material comes first for a skin that several share.
        foreach (var material in Enum.GetValues<ArmorMaterialType>().Order())
        {
            foreach (var skin in ItemArmor.SkinTypes[material])
            {
                // The entry counts even if no mesh was found for it, so a later material does not
                // fill it.
                if (_armorsMesh.ContainsKey(skin))
                    continue;
                var path = $"Armors/{material}/{skin}";
                var meshes = _armorsMesh[skin] = [];
                // The glow lies in a folder beside the skin's: a mesh named Helmet looks for
                // HelmetFX in the skin's path with FX added. Of two meshes with one name, the
                // first stays.
                foreach (var mesh in LoadAll(path))
                    meshes.TryAdd(mesh.Name, new(mesh, Load($"{path}FX/{mesh.Name}FX")));
            }
        }
    }
}

/*
 * Finds the effect material for special sword, axe and armor skins. Each table maps a skin to a
 * path below Materials/Particles, and the three public methods share one lookup that differs only
 * in the table. To give another skin an effect, an entry in its table and a material at that path
 * are enough.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Model.Persistence;

namespace Voxmoor.View.Materials;

// What glows around the best skins.
public partial class MaterialResources
{
    private static readonly Dictionary<SwordSkinType, string> SwordEffects = new()
    {
        [SwordSkinType.EclipseRequiem] = "Swords/WoodSwordFX",
        [SwordSkinType.StormWraith] = "Swords/StoneSwordFX",
        [SwordSkinType.CelestialVanguard] = "Swords/IronSwordFX",
        [SwordSkinType.InfernalGenesis] = "Swords/GoldSwordFX",
        [SwordSkinType.PhantomDevastator] = "Swords/DiamondSwordFX",
        [SwordSkinType.BeeQueen] = "Swords/BeeQueenSwordFX",
    };

    private static readonly Dictionary<AxeSkinType, string> AxeEffects = new()
    {
        [AxeSkinType.ElderwoodCutter] = "Axes/WoodAxeFX",
        [AxeSkinType.ColossusBreaker] = "Axes/StoneAxeFX",
        [AxeSkinType.TitansBane] = "Axes/IronAxeFX",
        [AxeSkinType.SolsticeReaper] = "Axes/GoldAxeFX",
        [AxeSkinType.EternitysEdge] = "Axes/DiamondAxeFX",
    };

    /// <summary>
    /// Armor effects lie directly in the particles folder, without a subfolder as for swords and
    /// axes.
    /// </summary>
    private static readonly Dictionary<ArmorSkinType, string> ArmorEffects = new()
    {
        [ArmorSkinType.BeeQueen] = "BeeQueenArmorFX",
    };

    public Material? GetArmorFXMaterial(ArmorSkinType skin) => GetFXMaterial(ArmorEffects, skin);

    public Material? GetSwordFXMaterial(SwordSkinType skin) => GetFXMaterial(SwordEffects, skin);

    public Material? GetAxeFXMaterial(AxeSkinType skin) => GetFXMaterial(AxeEffects, skin);

    /// <summary>
    /// The setting is read on each call, so a change counts from the next request on, while
    /// materials already handed out stay with their users. Null comes back for plain graphics, for
    /// a skin without an entry and for a material that can't be loaded.
    /// </summary>
    private static Material? GetFXMaterial<T>(Dictionary<T, string> effects, T skin) where T : struct, Enum =>
        Prefs.FancyGraphics.Value && effects.TryGetValue(skin, out var name)
            ? ResourceLibrary.Load<Material>("Materials/Particles/" + name)
            : null;
}

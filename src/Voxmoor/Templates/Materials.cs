/*
 * Builds the game's materials on demand from a table that pairs a name with a recipe. Register
 * hands Make to the resource library. Make then answers a path under "Materials/" by running the
 * matching recipe and naming the result, and gives null for a path without a recipe. Since the
 * recipes are functions, no material is made and no texture loaded until its path is asked for.
 * Paths is read from the same table, so a new entry there shows up in both.
 */
using GameEngine.Graphics;
using GameEngine.Resources;

namespace Voxmoor.Templates;

/// <summary>The game's materials by resource path. Pictures that change with the texture pack are set later.</summary>
public static class Materials
{
    /// <summary>
    /// Keys are matched by exact case and may hold slashes themselves, as "Particles/Eat" does. A
    /// recipe makes a new material at each run, so two entries with the same shader, such as Water
    /// and WaterFlow, can still get pictures of their own.
    /// </summary>
    private static readonly Dictionary<string, Func<Material>> Recipes = new(StringComparer.Ordinal)
    {
        ["Opaque"] = () => new Material("Block/Opaque"),
        ["TransparentBlocks"] = () => new Material("Block/Cutout"),
        ["Transparent2SideBlocks"] = () => new Material("Block/CutoutTwoSided"),
        ["Semi-transparent"] = () => new Material("Block/Translucent"),
        ["Water"] = () => new Material("Block/Water"),
        ["WaterFlow"] = () => new Material("Block/Water"),
        ["Lava"] = () => new Material("Block/Lava"),
        ["LavaFlow"] = () => new Material("Block/Lava"),
        ["FireBlock"] = () => new Material("Block/Fire"),

        ["BlockItems"] = () => new Material("Item/Opaque"),
        ["ToolArmor"] = () => new Material("Item/Opaque") { MainTexture = ResourceLibrary.Load<Texture2D>("Atlases/Equipment/Equipment") },
        ["HandMaterial"] = () => new Material("Entity/Opaque"),
        ["Book"] = () => new Material("Entity/Opaque"),

        ["Poster"] = () => new Material("Particles/Block"),
        ["BlockParticles"] = () => new Material("Particles/Block"),
        ["Particles/Eat"] = () => new Material("Particles/Block"),
        ["Particles/Portal"] = () => Glow(0xA050FF, 0.12f),
        ["Particles/ChestUVScroll"] = () => new Material("Effects/Gleam") { Color = Color.FromBytes(255, 210, 74) },

        ["Cursor/CubeCursor"] = () => new Material("Effects/Frame") { Color = new Color(0.05f, 0.05f, 0.05f, 0.85f) },
        ["Cursor/BreakCursor"] = () => new Material("Effects/Cracks"),
        ["Distortion"] = () => new Material("Effects/Distortion"),

        ["UI"] = () => new Material("UI/Texture"),
        ["UIOpaque"] = () => new Material("UI/Opaque"),
        ["StencilMask"] = () => new Material("UI/Texture"),
        ["MaskedText"] = () => new Material("UI/Font"),
        ["Names"] = () => new Material("Plate/Text"),
        ["NamesOverlay"] = () => new Material("Plate/TextOverlay"),

        ["Particles/Swords/WoodSwordFX"] = () => Glow(0x9BE15D),
        ["Particles/Swords/StoneSwordFX"] = () => Glow(0x8FB4FF),
        ["Particles/Swords/IronSwordFX"] = () => Glow(0xFFF1B0),
        ["Particles/Swords/GoldSwordFX"] = () => Glow(0xFF7A2A),
        ["Particles/Swords/DiamondSwordFX"] = () => Glow(0xB05CFF),
        ["Particles/Swords/BeeQueenSwordFX"] = () => Glow(0xFFC21A),
        ["Particles/Axes/WoodAxeFX"] = () => Glow(0x6FD08C),
        ["Particles/Axes/StoneAxeFX"] = () => Glow(0xA9B8C9),
        ["Particles/Axes/IronAxeFX"] = () => Glow(0x7FE0FF),
        ["Particles/Axes/GoldAxeFX"] = () => Glow(0xFFB02E),
        ["Particles/Axes/DiamondAxeFX"] = () => Glow(0x52F0D8),
        ["Particles/BeeQueenArmorFX"] = () => Glow(0xFFC21A),
    };

    public static IEnumerable<string> Paths => Recipes.Keys.Select(name => $"Materials/{name}");

    /// <summary>Lets the resource library make them. Call once at the start.</summary>
    public static void Register() => ResourceLibrary.RegisterCode(Make);

    private static Material? Make(string path)
    {
        const string folder = "Materials/";
        // The slash counts as part of the folder, so "Materials/Cursor/CubeCursor" leaves the key
        // "Cursor/CubeCursor".
        if (!path.StartsWith(folder, StringComparison.Ordinal) || !Recipes.TryGetValue(path[folder.Length..], out var recipe))
            return null;
        var material = recipe();
        material.Name = ResourceLibrary.LastPart(path);
        return material;
    }

    /// <summary>Light that runs over a surface.</summary>
    private static Material Glow(int rgb, float speed = 0.5f)
    {
        // The shifts bind tighter than the &, so 0xA050FF splits into 160, 80 and 255. Red has no
        // mask, so rgb must stay within 24 bits. Alpha is 150 of 255 for each glow.
        var material = new Material("Effects/Scroll") { Color = Color.FromBytes(rgb >> 16, rgb >> 8 & 255, rgb & 255, 150) };
        // If the noise can't be loaded, the glow still comes back with its colour and speed, only
        // without a main texture.
        if (ResourceLibrary.Load<Texture2D>("Images/PerlinNoise") is { } noise)
        {
            // Scrolling moves the coordinates past the edge of the picture, so it has to repeat
            // there.
            noise.Wrap = TextureWrap.Repeat;
            noise.Filter = TextureFilter.Bilinear;
            material.MainTexture = noise;
        }

        material.SetVector("_ScrollSpeed", new Vector4(0, speed, 0, 0));
        return material;
    }
}

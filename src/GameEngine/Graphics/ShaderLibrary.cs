using System.Collections.Frozen;

namespace GameEngine.Graphics;

/// <summary>
/// All shaders by name. Block shaders take their light from the light map and the second texture coordinates; entity
/// shaders take it as "_Color"; effects and the sky shine by themselves.
/// </summary>
public static class ShaderLibrary
{
    private const int Solid = RenderQueues.Geometry;
    private const int CutOut = RenderQueues.CutOut;
    private const int Blended = RenderQueues.Transparent;

    private static readonly ShaderPass Hull = new("outline") { Cull = CullMode.Front };

    private static readonly Shader[] All =
    [
        // Draws nothing.
        new("Empty", Solid),

        new("Block/Opaque", Solid, new ShaderPass("block")),
        new("Block/Cutout", CutOut, new ShaderPass("block", "CUTOUT")),
        new("Block/CutoutTwoSided", CutOut, new ShaderPass("block", "CUTOUT", "THIN") { Cull = CullMode.Off }),
        new("Block/Translucent", Blended, new ShaderPass("block", "BLENDED") { Blend = BlendMode.Alpha, DepthWrite = false }),
        // Fluids and fire have pictures of their own, which repeat.
        new("Block/Water", Blended, new ShaderPass("block", "BLENDED", "TILED") { Blend = BlendMode.Alpha, Cull = CullMode.Off }),
        new("Block/Lava", Solid, new ShaderPass("block", "TILED")),
        new("Block/Fire", CutOut, new ShaderPass("block", "CUTOUT", "TILED") { Cull = CullMode.Off }),

        new("Entity/Opaque", Solid, new ShaderPass("entity")),
        new("Entity/Transparent", CutOut, new ShaderPass("entity", "CUTOUT")),
        new("Entity/Transparent2side", CutOut, new ShaderPass("entity", "CUTOUT") { Cull = CullMode.Off }),
        new("Entity/Semi-transparent", Blended, new ShaderPass("entity", "BLENDED") { Blend = BlendMode.Alpha, DepthWrite = false }),
        new("Entity/Semi-transparent2Side", Blended,
            new ShaderPass("entity", "BLENDED") { Blend = BlendMode.Alpha, DepthWrite = false, Cull = CullMode.Off }),
        // Depth first, then colour: a fading body doesn't show its own insides.
        new("Entity/Semi-transparentZPrePass", Blended,
            new ShaderPass("entity", "BLENDED") { ColorWrite = false },
            new ShaderPass("entity", "BLENDED") { Blend = BlendMode.Alpha, DepthWrite = false }),
        new("Entity/Outline", Solid, new ShaderPass("entity"), Hull),
        new("Entity/OutlineTransparent", CutOut, new ShaderPass("entity", "CUTOUT"), new ShaderPass("outline", "CUTOUT") { Cull = CullMode.Front }),

        // Blocks and items as things.
        new("Item/Block", Solid, new ShaderPass("entity")),
        new("Item/Opaque", CutOut, new ShaderPass("entity", "CUTOUT")),

        new("Sky/Box", RenderQueues.Background, new ShaderPass("skybox") { Cull = CullMode.Off, DepthTest = false, DepthWrite = false }),
        new("Sky/Body", Blended, new ShaderPass("unlit") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),
        new("Custom/Cloud", Blended, new ShaderPass("cloud") { Blend = BlendMode.Alpha, Cull = CullMode.Off }),

        new("Unlit/Texture", Solid, new ShaderPass("unlit")),
        // A wall as high as the world, seen only around the camera: as a whole it would lie over the sky like a net.
        new("Unlit/Nearby", Blended, new ShaderPass("unlit", "NEARBY") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),
        new("Unlit/Line", Solid, new ShaderPass("unlit") { Cull = CullMode.Off }),

        new("Particles/Alpha", Blended, new ShaderPass("unlit", "FOGGED") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),
        new("Particles/Additive", Blended, new ShaderPass("unlit", "FOGGED_TO_BLACK") { Blend = BlendMode.Additive, Cull = CullMode.Off, DepthWrite = false }),
        // Pieces of block tiles.
        new("Particles/Block", CutOut, new ShaderPass("unlit", "FOGGED", "SOLID_TEXELS", "MARKED") { Cull = CullMode.Off }),

        new("Effects/Gleam", Solid, new ShaderPass("gleam")),
        // Glows that run over a surface, such as the effects of weapons.
        new("Effects/Scroll", Blended, new ShaderPass("scroll") { Blend = BlendMode.Additive, Cull = CullMode.Off, DepthWrite = false }),
        new("Effects/Cracks", Blended, new ShaderPass("unlit", "FOGGED_TO_BLACK", "FACTOR") { Blend = BlendMode.Multiply, DepthWrite = false, Offset = true }),
        // The edges of a box, whose sides have texture coordinates from 0 to 1.
        new("Effects/Frame", Blended, new ShaderPass("frame") { Blend = BlendMode.Alpha, DepthWrite = false }),
        new("Effects/Distortion", RenderQueues.Overlay,
            new ShaderPass("distortion") { Cull = CullMode.Off, DepthTest = false, DepthWrite = false }),
        new("Effects/Silhouette", Solid, new ShaderPass("silhouette") { Cull = CullMode.Off, DepthTest = false, DepthWrite = false }),
        new("Effects/Shadow", Solid, new ShaderPass("shadow") { Cull = CullMode.Off }),
        new("Effects/SilhouetteBorder", RenderQueues.Overlay,
            new ShaderPass("border") { Cull = CullMode.Off, DepthTest = false, DepthWrite = false, Blend = BlendMode.Alpha }),

        // What the interface draws with: hidden by bodies that stand before it, and sharp at every size.
        new("UI/Widget", RenderQueues.Overlay, OnTop("widget") with { DepthTest = true }),
        new("UI/Texture", RenderQueues.Overlay, OnTop("ui")),
        // For opaque tiles: far leaves hide a colour in their gaps.
        new("UI/Opaque", RenderQueues.Overlay, OnTop("ui", "SOLID_TEXELS")),
        new("UI/Font", RenderQueues.Overlay, OnTop("ui", "FONT")),

        new("Text/World", Blended, new ShaderPass("text") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),

        // What hangs over heads.
        new("Plate/Text", Blended, new ShaderPass("text", "PLATE") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),
        new("Plate/Picture", Blended, new ShaderPass("unlit", "FOGGED", "PLATE") { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthWrite = false }),
        // Seen through everything.
        new("Plate/TextOverlay", RenderQueues.Overlay, OnTop("text", "PLATE")),
        new("Plate/PictureOverlay", RenderQueues.Overlay, OnTop("unlit", "PLATE")),
    ];

    internal static FrozenDictionary<string, Shader> Shaders { get; } = All.ToFrozenDictionary(shader => shader.Name, StringComparer.Ordinal);

    public static IEnumerable<string> Names => All.Select(shader => shader.Name);

    private static ShaderPass OnTop(params string[] source) =>
        new(source[0], source[1..]) { Blend = BlendMode.Alpha, Cull = CullMode.Off, DepthTest = false, DepthWrite = false };
}

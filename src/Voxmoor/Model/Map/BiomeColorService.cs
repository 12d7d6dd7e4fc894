/*
 * Gives grass, water and foliage the colour to tint their textures with, by biome. Grass and water
 * go through GetColor, which takes a shortcut where one ordinary biome surrounds the cell and
 * averages the neighbours elsewhere; foliage takes the biome of its whole chunk. White, which
 * leaves a texture as it is, is returned for everything until CheckAndSetIsColoredSkinPack turns
 * tinting on.
 */
using Voxmoor.Model.Options;
using Voxmoor.Scripts.Enums;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map;

public class BiomeColorService : IBiomeColorService
{
    /// <summary>The middle of temperate land.</summary>
    private static readonly Vector2 MiddleDefaultUv = new(0.25f, 0.5f);

    private readonly Dictionary<byte, IBiomeColorGen> _biomeColorGens = [];
    private readonly IBiomeColorGen _defaultBiomeColorGen;
    private readonly ITextureMapService _textureMapService;
    private readonly Func<Vector3i, byte, Color32> _grassColorFunc;
    private readonly Func<Vector3i, byte, Color32> _waterColorFunc;
    /// <summary>
    /// Volatile, so that a thread asking for colours sees a change of pack made on another.
    /// </summary>
    private volatile bool _coloredSkinPack;

    public BiomeColorService(ITextureMapService textureMapService, List<IBiomeColorGen> gens)
    {
        _textureMapService = textureMapService;
        // The list must hold a default generator, or Last throws; with several, the last one wins.
        _defaultBiomeColorGen = gens.OfType<DefaultBiomeColorGen>().Last();
        foreach (var gen in gens.Where(gen => gen is not DefaultBiomeColorGen))
            _biomeColorGens.Add((byte)BiomeType.Swamp, gen);
        // Kept in fields so that a colour lookup doesn't create a new delegate.
        _grassColorFunc = (position, biome) => GetBiomeColorGen(biome).GetGrassColor(position, biome);
        _waterColorFunc = (_, biome) => GetBiomeColorGen(biome).GetWaterColor(biome);
    }

    /// <summary>The art of one pack carries its own colours.</summary>
    public void CheckAndSetIsColoredSkinPack(TexturePack texturePack) =>
        _coloredSkinPack = texturePack != TexturePack.Technology;

    public Color32 GetDefaultFoliageColor() => GetDefaultColor(TextureMapType.Foliage);

    public Color32 GetDefaultGrassColor() => GetDefaultColor(TextureMapType.Grass);

    public Color32 GetDefaultWaterColor() => _coloredSkinPack ? _defaultBiomeColorGen.GetWaterColor(0) : Color32.White;

    public Color32 GetGrassColor(IMap map, Vector3i worldPos) => GetColor(map, worldPos, _grassColorFunc);

    public Color32 GetWaterColor(IMap map, Vector3i worldPos) => GetColor(map, worldPos, _waterColorFunc);

    public Color32 GetFoliageColor(IMap map, Vector3i worldPos)
    {
        if (!_coloredSkinPack)
            return Color32.White;
        var chunk = map.GetChunk(Chunk.ToChunkPosition(worldPos));
        return chunk.IsStub
            ? GetDefaultFoliageColor()
            : GetBiomeColorGen(chunk.BiomeId).GetFoliageColor(worldPos, chunk.BiomeId);
    }

    private Color32 GetDefaultColor(TextureMapType type) =>
        _coloredSkinPack ? _textureMapService.GetPixel(type, MiddleDefaultUv) : Color32.White;

    /// <summary>Averages the eight cells around, so that biomes melt into each other.</summary>
    private Color32 GetColor(IMap map, Vector3i worldPos, Func<Vector3i, byte, Color32> colorFunc)
    {
        if (!_coloredSkinPack)
            return Color32.White;
        // The shortcut is limited to the default generator; for others the colours are averaged
        // even within one biome, since a generator also receives the position.
        if (TryGetCommonBiome(map, worldPos, out var biome) && GetBiomeColorGen(biome) == _defaultBiomeColorGen)
            return colorFunc(worldPos, biome);
        var (sum, count) = (Color.Clear, 0);
        foreach (var direction in Vector3i.DirectionsAround)
        {
            var position = worldPos + direction;
            var chunk = map.GetChunk(Chunk.ToChunkPosition(position));
            // Chunks that are stubs are left out of both sum and count, so with three of eight
            // missing the sum is divided by five and doesn't darken.
            if (chunk.IsStub)
                continue;
            // The mask gives the place within the chunk for negative coordinates too: -1 becomes
            // 15.
            sum += colorFunc(position, chunk.Biomes[position.X & 15][position.Z & 15]);
            count++;
        }

        // With no neighbour to go by, biome 0 decides. Alpha is set to opaque after averaging.
        return count == 0 ? colorFunc(worldPos, 0) : (Color32)(sum * (1f / count)).WithAlpha(1);
    }

    /// <summary>Most places have one biome all around, and the average of equal colours is no news.</summary>
    private static bool TryGetCommonBiome(IMap map, Vector3i worldPos, out byte biome)
    {
        var (x, z) = (worldPos.X & 15, worldPos.Z & 15);
        biome = 0;
        // On the rim of a chunk some neighbours lie in the next one, so the answer is no and
        // GetColor looks at them one by one.
        if (x is 0 or 15 || z is 0 or 15 || map.GetChunk(Chunk.ToChunkPosition(worldPos)) is not { IsStub: false } chunk)
            return false;
        biome = chunk.Biomes[x][z];
        for (var i = x - 1; i <= x + 1; i++)
        {
            // Compares three cells in each of three columns: for x 5 and z 9, columns 4 to 6 and
            // cells 8 to 10. The rim test above keeps these within the arrays.
            if (chunk.Biomes[i].AsSpan(z - 1, 3).ContainsAnyExcept(biome))
                return false;
        }

        return true;
    }

    private IBiomeColorGen GetBiomeColorGen(byte biomeId) => _biomeColorGens.GetValueOrDefault(biomeId, _defaultBiomeColorGen);
}

/*
 * Keeps temperature, rainfall and water colour for each biome id. Foliage and grass turn the first
 * two, together with the height, into a point on a colour map and read the pixel there, while
 * water takes its colour straight from the table at any height. The sea level is asked for on each
 * lookup, so a changed setting counts at once.
 */
using Voxmoor.Model.Environment;
using Voxmoor.Scripts.Enums;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map;

/// <summary>Finds tints on the colour maps by temperature and rainfall.</summary>
public class DefaultBiomeColorGen(ITextureMapService textureMapService, IWeatherSettings weatherSettings) : IBiomeColorGen
{
    /// <summary>Each block above the sea makes it so much colder.</summary>
    private const float CoolingPerBlock = 0.00166667f;

    private readonly BiomeData[] _biomeData = CreateTable();

    private readonly record struct BiomeData(float Temperature, float Rainfall, Color32 WaterColor);

    public Color32 GetFoliageColor(Vector3i worldPos, byte biomeId) =>
        textureMapService.GetPixel(TextureMapType.Foliage, GetColorMapCoord(worldPos.Y, biomeId));

    public Color32 GetGrassColor(Vector3i worldPos, byte biomeId) =>
        textureMapService.GetPixel(TextureMapType.Grass, GetColorMapCoord(worldPos.Y, biomeId));

    public Color32 GetWaterColor(byte biomeId) => _biomeData[biomeId].WaterColor;

    private Vector2 GetColorMapCoord(int worldYPos, byte biomeId)
    {
        var biome = _biomeData[biomeId];
        var temperature = biome.Temperature;
        var seaLevel = weatherSettings.SeaLevel;
        if (worldYPos > seaLevel + 1)
            temperature -= (worldYPos - seaLevel + 1) * CoolingPerBlock;
        // The table goes beyond the map on purpose of range only here: 2 for desert hills becomes
        // 1, and -0.5 for cold taiga becomes 0.
        temperature = MathU.Clamp01(temperature);
        // Rainfall is scaled by temperature, so the second coordinate does not exceed the
        // temperature. Forest at sea level gives (1 - 0.7, 0.8 * 0.7) = (0.3, 0.56).
        return new Vector2(1 - temperature, biome.Rainfall * temperature);
    }

    private static BiomeData[] CreateTable()
    {
        var table = new BiomeData[256];
        // Filled before the single biomes are set, so an id without a line below still has values.
        // With 256 entries any byte is a valid index.
        Array.Fill(table, new BiomeData(0.8f, 0.4f, new Color32(63, 118, 228)));
        Set(BiomeType.Forest, 0.7f, 0.8f, new Color32(30, 151, 242));
        Set(BiomeType.Taiga, 0.25f, 0.8f, new Color32(40, 112, 130));
        Set(BiomeType.IcePlains, 0, 0.5f, new Color32(20, 85, 155));
        Set(BiomeType.DesertHills, 2, 0, new Color32(26, 122, 161));
        Set(BiomeType.ForestHills, 0.7f, 0.8f, new Color32(10, 116, 196));
        Set(BiomeType.Jungle, 0.95f, 0.9f, new Color32(20, 162, 197));
        Set(BiomeType.ColdTaiga, -0.5f, 0.4f, new Color32(32, 94, 131));
        Set(BiomeType.Savanna, 1.2f, 0, new Color32(44, 139, 156));
        return table;

        void Set(BiomeType biome, float temperature, float rainfall, Color32 water) =>
            table[(byte)biome] = new BiomeData(temperature, rainfall, water);
    }
}

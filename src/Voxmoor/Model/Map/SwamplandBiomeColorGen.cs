/*
 * Picks swamp colours, where only grass depends on the place: its noise value, compared with a
 * threshold, selects one of the two greens, while foliage and water are constant. The biome ID has
 * no influence.
 */
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map;

/// <summary>Murky water, and grass in patches of two greens.</summary>
public class SwamplandBiomeColorGen(IToolsService toolsService) : IBiomeColorGen
{
    private const float NoiseScale = 16;
    private const float TemperatureThreshold = 0.5f;

    private static readonly Color32 ColdColor = new(106, 112, 57);
    private static readonly Color32 WarmColor = new(76, 118, 60);
    private static readonly Color32 WaterColor = new(76, 101, 89);

    private readonly ICoordinatesOffsetService _coordinatesOffsetService = toolsService.CoordinatesOffsetService;

    public Color32 GetFoliageColor(Vector3i worldPos, byte biomeId) => ColdColor;

    public Color32 GetWaterColor(byte biomeId) => WaterColor;

    /// <summary>By the server's positions, so that the patches stay where they are.</summary>
    public Color32 GetGrassColor(Vector3i worldPos, byte biomeId)
    {
        var position = _coordinatesOffsetService.RemoveOffsetForWorldPosition(worldPos);
        // Dividing by a float keeps the fraction, so neighbouring blocks differ by 1/16 in noise
        // space and patches span several blocks.
        var noise = PerlinSimplexNoise.noise(position.X / NoiseScale, position.Z / NoiseScale);
        return noise > TemperatureThreshold ? WarmColor : ColdColor;
    }
}

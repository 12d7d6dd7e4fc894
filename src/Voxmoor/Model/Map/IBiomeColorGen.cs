namespace Voxmoor.Model.Map;

/// <summary>The tints of a biome.</summary>
public interface IBiomeColorGen
{
    Color32 GetFoliageColor(Vector3i worldPos, byte biomeId);

    Color32 GetGrassColor(Vector3i worldPos, byte biomeId);

    Color32 GetWaterColor(byte biomeId);
}

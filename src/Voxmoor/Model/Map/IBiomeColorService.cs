using Voxmoor.Model.Options;

namespace Voxmoor.Model.Map;

/// <summary>The tints of grass, leaves and water; white for texture packs that bring their own colours.</summary>
public interface IBiomeColorService
{
    /// <summary>After a change of the texture pack.</summary>
    void CheckAndSetIsColoredSkinPack(TexturePack texturePack);

    /// <summary>For icons and hands, where there is no place in the world.</summary>
    Color32 GetDefaultFoliageColor();

    Color32 GetDefaultGrassColor();

    Color32 GetDefaultWaterColor();

    Color32 GetFoliageColor(IMap map, Vector3i worldPos);

    Color32 GetGrassColor(IMap map, Vector3i worldPos);

    Color32 GetWaterColor(IMap map, Vector3i worldPos);
}

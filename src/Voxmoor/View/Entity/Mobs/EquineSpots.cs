using GameEngine.Graphics;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

/// <summary>The second material of a horse's body: marks that lie over the coat. The higher half of the colour tells which.</summary>
public static class EquineSpots
{
    public const int MaterialIndex = 1;
    private const int SpotAmount = 5;

    public static void SetTexture(Renderer body, IMaterialResources materials, string mobName, int color) =>
        body.SetTexture(materials.GetEquineSpotTexture(mobName, ((color & 255) >> 4) % SpotAmount), MaterialIndex);

    public static void SetMaterials(Renderer body, Material coat, IMaterialResources materials) =>
        body.SharedMaterials = [coat, materials.GetEntityMaterial(EntityMaterialType.Transparent, MaterialFeature.None)];
}

/*
 * Shows a foal as a breedable mob whose body has two materials, the coat and the spots over it.
 * The base class handles the coat, and EquineSpots picks the texture and material of the spots.
 * Eating also gets a sound.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class FoalMobView(
    [Resource("Entity/Foal", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IFoalMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IFoalMobView
{
    protected override string TextureName => "Foal";
    protected override int MaxSkinIndex => 6;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Runs after the base call has taken in the record. The spots use the upper four bits of
        // the colour: 99 gives 99 >> 4 = 6, and 6 % 5 = 1.
        EquineSpots.SetTexture(Renderer, MaterialResources, TextureName, EntityColor);
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // The spots are a separate material and need the light as well, or they would stand out
        // from the coat.
        Renderer.SetColor(color, EquineSpots.MaterialIndex);
    }

    /// <summary>
    /// Replaces the base step, setting both materials at once: the coat follows the type, the spots
    /// stay transparent.
    /// </summary>
    protected override void SetBodyMaterial(EntityMaterialType type) => EquineSpots.SetMaterials(Renderer, GetEntityMaterial(type), MaterialResources);

    protected override bool EatAnimation()
    {
        if (base.EatAnimation())
            PlaySound(MobSpecificAudioType.FoalEat);
        return true;
    }
}

/*
 * Supplies the donkey foal's scene object and texture name to the breedable mob view, and adds a
 * sound to eating.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public class DonkeyBabyMobView(
    [Resource("Entity/DonkeyBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IDonkeyBabyMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IDonkeyBabyMobView
{
    protected override string TextureName => "DonkeyBaby";

    protected override bool EatAnimation()
    {
        // The base result only decides about the sound; the caller gets true either way, even if
        // the base call returned false.
        if (base.EatAnimation())
            PlaySound(MobSpecificAudioType.FoalEat);
        return true;
    }
}

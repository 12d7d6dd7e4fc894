/*
 * Adds hunger, love, eating and growing up to the views of animals. UpdateEntityInfo passes the
 * server's values on to the model and the particles, reading maturity first because the love
 * particles depend on it. Growing up takes two steps: IsGrowing records that the server holds an
 * adult while this view still shows a baby, and TryToRemoveEntity then lets the view go at once.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Eats, loves and grows up.</remarks>
public abstract class BreedableMobEntityView(
    TestableSceneObject obj, IBreedableMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator), IBreedableMobEntityView
{
    private const int Baby = 1;
    private const int Grown = 2;

    private bool _isBaby;
    private bool _isGrownOnServer;

    /// <summary>
    /// Not a plain query: it also stores the answer that TryToRemoveEntity relies on. With a baby
    /// on show, a maturity of 2 returns true and makes the next removal immediate; for a view
    /// already showing an adult it returns false.
    /// </summary>
    public bool IsGrowing(int serverMaturity)
    {
        _isGrownOnServer = serverMaturity == Grown;
        return _isGrownOnServer && _isBaby;
    }

    /// <summary>The view of a young mob that has grown up is removed at once, to make room for the adult's.</summary>
    public override void TryToRemoveEntity()
    {
        if (_isBaby && _isGrownOnServer)
            OnReadyToRemove();
        else
            base.TryToRemoveEntity();
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        if (mapEntity.HasMaturity)
        {
            // Both flags come from the same value, so they are never both true after an update;
            // that state arises through IsGrowing.
            _isBaby = mapEntity.Maturity == Baby;
            _isGrownOnServer = mapEntity.Maturity == Grown;
        }

        if (mapEntity.HasIsHungry)
            modelEntity.SetHungry(mapEntity.IsHungry);
        // A baby in love shows the growing particles, an adult the breeding ones. An update that
        // doesn't mention love leaves the particles alone.
        if (mapEntity is { HasIsInLove: true, IsInLove: true })
            SetParticles(_isBaby ? EntityParticleType.Grow : EntityParticleType.Breeding, true);
        else if (mapEntity.HasIsInLove)
            StopBreedingParticle();
        if (mapEntity.MobAnimation == pMobAnimation.Eating)
            EatAnimation();
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _isBaby = _isGrownOnServer = false;
        modelEntity.SetHungry(false);
    }

    /// <summary>
    /// Stops both kinds, as the mob may have grown up since its particles were started.
    /// </summary>
    protected virtual void StopBreedingParticle() => SetParticles(EntityParticleType.Breeding | EntityParticleType.Grow, false);

    /// <returns>Whether it could.</returns>
    protected virtual bool EatAnimation() => !IsMoving && PlayState(Eat);
}

using Testables.Interface;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.View.Entity;

/// <summary>Shows what the local player does: with the hands alone, or with the whole body.</summary>
public interface IAnimationView : IReleasable
{
    /// <summary>A swing has reached its mark.</summary>
    event Action? AnimationHitTargetBlock;

    /// <summary>A shot with its strength, or a crossbow that is loaded.</summary>
    event Action<float>? RangeWeaponCharged;

    bool Enabled { get; set; }

    ITransform ToolEndPoint { get; }

    void PlayAttackAnimation();

    void PlayBuildAnimation();

    /// <param name="armors">Shield, helmet, chest plate, leggings, boots.</param>
    void ChangeArmor(ItemStack[] armors);

    void PlayDigAnimation(bool once);

    void Init();

    void UpdateHandGestureAnimation();

    void PlayBubblesParticle();

    void PlayChargeRangeWeaponAnimation();

    void PlayFlyingAnimation(bool state);

    void StartLeftHandShieldBlocking();

    void StartRightHandShieldBlocking();

    void PlayStatusEffectWithColor(Color color);

    void PlayWalkAnimation();

    void RotateElytra(float angle);

    void SetBurningParticle(bool isBurning);

    void SetModelPitchAngle(float angle);

    void SetPlayerBody(IPlayerBody playerBody);

    void UpdateSittingAnimation();

    void StopBubblesParticle();

    void StopRangeWeaponAnimation();

    void StopShieldBlockingAnimations();

    void StopStatusEffect();

    void PlaySwordAttackAnimation();

    void TryToLaunchArrow();

    void UpdateForwardAndStrafing();

    void UpdateHandItem();

    void UpdateLightLevel();

    void UpdateSkin();
}

/*
 * Joins the view of a living entity with the nickname above it, so one object serves both the
 * entity code and the name display. State goes in through methods, and the end of the death
 * animation comes back as an event.
 */
using GameEngine.Graphics;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>The avatar of another player.</summary>
public interface IEnemyView : ILivingMapEntityView, IEnemyNickname
{
    /// <summary>
    /// Passes the renderer too, so a subscriber needn't look for it.
    /// </summary>
    event Action<IEnemyView, Renderer>? DeathAnimationFinished;

    /// <summary>The light on the body.</summary>
    Color Color { get; set; }

    IPlayerBody CurrentPlayerBody { get; }
    bool Dead { get; }
    IEnemy Enemy { get; }

    void SetHandGesture(HandGesture gesture);

    void PlayAttackAnimation();

    /// <summary>Fills a mesh with the present pose.</summary>
    void BakeMesh(Mesh mesh);

    void BurningParticle(bool isBurning);

    void Die();

    void EnableRenderer(bool isEnabled);

    /// <summary>
    /// Separate from the inherited Initialize, which takes the protocol's record instead of an
    /// EnemyInfo.
    /// </summary>
    void Init(EnemyInfo info, ITeleportSFXController controller);

    void PlayBubblesParticle();

    void PlayStatusEffectWithColor(Color color);

    void Resurrect();

    /// <summary>
    /// Accepts null, for a player who rides nothing.
    /// </summary>
    void SetRidingEntity(IRidingEntityView? view);

    void SetSkin(long skinId);

    void StopStatusEffect();

    void SetHandItem(ItemStack stack);

    void UpdateRidingMobRotation();

    void WearArmor(List<ItemStack>? armor);

    /// <summary>Turns the head, after the animators.</summary>
    void OnLateUpdate();
}

/*
 * Passes skin, armour, light and status effects from the player's model to the view, and starts or
 * stops the matching particles and sounds. UpdatePlayerInfo is the way in for new player data: it
 * updates the model first, then derives the field of view and the skin from it.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Entity;

// Skin, armour, light, effects.
public partial class PlayerController
{
    private const float FOVPerEffectLevel = 10;

    /// <summary>
    /// Remembered so that ReplaceView can set a new view alight, too.
    /// </summary>
    private bool _isBurning;

    public void UpdateHandItemLightLevel()
    {
        // A rider is lit by the block at the centre of the mount, not of their own body.
        var body = Mount?.RidingEntity.BoundingBox ?? BoundingBox;
        _player.LightColor = _environmentController.GetBlockLight(Vector3i.Engine2MapPosition(body.Center));
        View.UpdateLightLevel();
    }

    public void UpdateSkin()
    {
        if (SpectatorModeEnabled)
            return;
        View.UpdateSkin();
        UpdateHandItemLightLevel();
        SetPlayerModelSkin();
    }

    public void UpdateArmor()
    {
        View.UpdateArmor();
        View.UpdateLightLevel();
        UpdateShieldAnimations();
        // Taking off or breaking the elytra in mid-air ends the glide.
        if (IsElytraActivated && !Inventory.IsUnbrokenElytraEquipped)
            DeactivateElytra();
    }

    public void SetStatusEffectFovModifier(float value)
    {
        _statusEffectFovModifier = value;
        SetFOVWithDuration(0.1f);
    }

    public void UpdatePlayerInfo(pPlayer playerInfo)
    {
        _player.Update(playerInfo);
        // Speed at level 2 with slowness at level 1 gives 10 * (2 - 1) = 10; slowness 3 alone
        // gives -30. An effect the player doesn't have counts as level 0.
        SetStatusEffectFovModifier(
            FOVPerEffectLevel * (LevelOf(pStatusEffectType.MovementSpeed) - LevelOf(pStatusEffectType.Slowness)));
        UpdateSkin();
    }

    public void SetBurningParticle(bool isBurning)
    {
        _isBurning = isBurning;
        View.SetBurningParticle(isBurning);
    }

    public void PlayBubblesParticle()
    {
        if (IsAlive)
            View.PlayBubblesParticle();
    }

    public void StopBubblesParticle() => View.StopBubblesParticle();

    public void PlayLavaFlowSound(bool isInLava)
    {
        if (isInLava)
            Sound(PlayerAudioType.Lava, loop: true);
        else
            Silence(PlayerAudioType.Lava);
    }

    public void PlayTeleportSFX(HandGesture gesture)
    {
        if (IsAlive)
            _teleportSFXController?.Create(Id, Position, gesture);
    }

    public void VisualizeDamage() => View.VisualizeDamage();

    private int LevelOf(pStatusEffectType type) => _player.Get(type)?.Level ?? 0;

    private void SetPlayerModelSkin() => View.SetPlayerModelSkin(_options.PlayerSkin.Texture);
}

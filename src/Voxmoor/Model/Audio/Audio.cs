/*
 * Gives callers a single entry point for sounds and holds no clips itself: each request is handed
 * to the table for its occasion, as GetRandomDie is to the die table. The mob requests for attack,
 * die, hurt and idle return an AudioData, which carries a pitch range beside the clip, while the
 * others return a bare clip. The GUI table is injected directly, and the others come through
 * LazyInject, whose Value is read only inside the methods.
 */
using GameEngine.Audio;
using GameEngine.Injection;
using Voxmoor.Enums.Audio;

namespace Voxmoor.Model.Audio;

/// <summary>All sounds of the game. Missing files and keys without a sound give none.</summary>
public interface IAudio
{
    AudioClip? GetGuiAudioClip(GuiAudioType type);

    AudioClip? GetMiniGamesAudioClip(string soundKey);

    AudioClip? GetPlayerAudioClip(PlayerAudioType type, bool canLoad);

    AudioClip? GetRandomDigSound(BlockMaterialType material);

    AudioClip? GetRandomStepSound(BlockMaterialType material);

    /// <summary>Frees what only a map needs.</summary>
    void UnloadResources();

    AudioData? GetAttackSound(MobType mobType);

    AudioData? GetRandomDie(MobType mobType);

    AudioData? GetRandomHurt(MobType mobType);

    AudioData? GetRandomIdle(MobType mobType);

    AudioClip? GetMobSpecificAudioClip(MobSpecificAudioType type);
}

/// <summary>Every table but the interface's is made when it is first asked.</summary>
public class Audio(
    IGuiAudio guiAudio,
    LazyInject<IMiniGamesAudio> miniGames,
    LazyInject<IPlayerAudio> player,
    LazyInject<IMobAttackAudio> attack,
    LazyInject<IMobDieAudio> die,
    LazyInject<IMobHurtAudio> hurt,
    LazyInject<IMobIdleAudio> idle,
    LazyInject<IMobSpecificAudio> mobSpecific) : IAudio
{
    /// <summary>
    /// With canLoad true, a clip that wasn't preloaded, such as TradeComplete, is loaded by its
    /// first request instead of staying silent.
    /// </summary>
    public AudioClip? GetGuiAudioClip(GuiAudioType type) => guiAudio.GetAudioClip(type, canLoad: true);

    public AudioClip? GetMiniGamesAudioClip(string soundKey) => miniGames.Value.GetAudioClip(soundKey);

    public AudioClip? GetPlayerAudioClip(PlayerAudioType type, bool canLoad) => player.Value.GetAudioClip(type, canLoad);

    public AudioClip? GetRandomDigSound(BlockMaterialType material) => player.Value.GetRandomDigSound(material);

    public AudioClip? GetRandomStepSound(BlockMaterialType material) => player.Value.GetRandomStepSound(material);

    /// <summary>
    /// Leaves out guiAudio and miniGames, so their clips stay loaded from one map to the next. A
    /// new table with clips of its own must be added here by hand, or it keeps them. Reading Value
    /// also makes a table that nobody has asked yet.
    /// </summary>
    public void UnloadResources()
    {
        idle.Value.UnloadResources();
        player.Value.UnloadResources();
        attack.Value.UnloadResources();
        die.Value.UnloadResources();
        hurt.Value.UnloadResources();
        mobSpecific.Value.UnloadResources();
    }

    public AudioData? GetAttackSound(MobType mobType) => attack.Value.GetRandomSound(mobType);

    public AudioData? GetRandomDie(MobType mobType) => die.Value.GetRandomSound(mobType);

    public AudioData? GetRandomHurt(MobType mobType) => hurt.Value.GetRandomSound(mobType);

    public AudioData? GetRandomIdle(MobType mobType) => idle.Value.GetRandomSound(mobType);

    public AudioClip? GetMobSpecificAudioClip(MobSpecificAudioType type) => mobSpecific.Value.GetAudioClip(type, canLoad: true);
}

/*
 * Answers every question about a mode from three constructor values: game type, room id and
 * whether the room is owned. Nothing is stored beyond them, so each answer is computed on reading
 * and stays the same for the whole game. The virtual members are defaults that derived modes
 * override; the others hold for derived modes too and must tell the modes apart by game type here.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;

namespace Voxmoor.Controller.Game;

/// <summary>The rules of free building and of survival. The other modes change some of them.</summary>
public class MultiplayerGameInitializer(GameType gameType, long roomId, bool isOwnedRoom) : IGameInitializer
{
    private const GameMenuButtonType CommonButtons =
        GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase | GameMenuButtonType.ReportChunk;

    public bool HasIncreasedPlayerSpeed => IsCreative;
    public bool IsBossLevel => gameType == GameType.BossBeeQueen;
    /// <summary>
    /// Both must match: the room id alone doesn't make another game type a pro game.
    /// </summary>
    public bool IsSurvivalPro => IsSurvival && roomId == (long)RoomType.SurvivalPro;
    /// <summary>
    /// Not virtual, so a mode without crafting has to be listed here; overriding in its own class
    /// isn't possible.
    /// </summary>
    public bool SupportsCraft => gameType is not (GameType.HideAndSeek or GameType.Spleef or GameType.TntRun);
    public bool HasFreeHomePoints => IsCreative;
    public bool IsStoreEnabled => true;
    public bool IsUserProfileEnabled => true;

    public virtual bool AllowCannotHitEnemyMessages => true;
    public virtual bool AllowSystemMessagesOnMapModification => true;
    public virtual bool IsEntityInteractionButtonEnabled => true;
    public virtual bool IsFogEnabled => true;
    public virtual bool IsSprintAvailable => true;
    public virtual bool ShouldPushOutOfBlocks => true;
    public virtual bool StatusEffectParticlesEnabled => true;
    public virtual bool AllowsAdsDuringTeleport => true;
    public virtual bool CanThrowOutItems => true;
    public virtual bool IsChatAvailable => true;
    public virtual bool IsChatBubblesAvailable => true;
    public virtual bool IsClanButtonActive => true;
    public virtual bool IsFriendshipAvailable => true;
    public virtual bool IsHomePointsAvailable => true;
    public virtual bool IsInventoryButtonActive => true;
    public virtual bool IsPositionInfoEnabled => true;
    public virtual bool IsStatusEffectAvailable => true;
    public virtual bool IsTeleportEnabled => true;
    public virtual bool IsTileEntityInteractionDelayEnabled => true;
    public virtual bool IsWayPointsAvailable => true;

    public virtual bool DisableLightRecalculate => false;
    public virtual bool ShouldShowGameOverWindow => false;
    public virtual bool SupportSpectatorMode => false;
    public virtual bool SupportsUserStats => false;
    public virtual bool PlayLightningSoundOnPlayerDeath => false;
    public virtual int DeathCameraDelay => 0;
    public virtual string BonusSprite => "Kills";

    public virtual bool CanDeactivateIdlePlayer => IsSurvival;
    public virtual bool ShowCoordinatesOnDeathWindow => IsSurvival;
    public virtual bool IsTradingAvailable => IsSurvival;
    public virtual bool SupportsPipette => IsCreative;
    /// <summary>
    /// A survival game in the pro room gives false, in another room true; other game types give
    /// false.
    /// </summary>
    public virtual bool InventoryProtectionEnabled => IsSurvival && !IsSurvivalPro;
    /// <summary>
    /// Tied to a single room id, so survival games in other rooms, the pro room included, have no
    /// achievements.
    /// </summary>
    public virtual bool IsAchievementAvailable => IsSurvival && roomId == (long)RoomType.Survival;

    /// <summary>
    /// The pro room offers the home point and the spawn zone; everything else, creative included,
    /// gets the full set unless a mode overrides it.
    /// </summary>
    public virtual RespawnSettings DieWindowSettings =>
        IsSurvivalPro ? RespawnSettings.RespawnAtHomePoint | RespawnSettings.SpawnZone : RespawnSettings.All;

    /// <summary>
    /// The nested choice gives three results: an owned creative room has the common buttons alone,
    /// another creative room adds the map, and a game that isn't creative adds respawn whether the
    /// room is owned or not.
    /// </summary>
    public virtual GameMenuButtonType EnabledGameMenuButtons => CommonButtons
        | (IsCreative ? isOwnedRoom ? 0 : GameMenuButtonType.Map : GameMenuButtonType.Respawn);

    /// <summary>
    /// The second case covers every type but creative, not just survival, so a mode that wants no
    /// teleport button must override this.
    /// </summary>
    public virtual UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus =>
        IsCreative ? UserInfoTeleportButtonStatus.Enabled : UserInfoTeleportButtonStatus.EnabledForFriends;

    private bool IsCreative => gameType == GameType.Creative;

    private bool IsSurvival => gameType == GameType.Survival;
}

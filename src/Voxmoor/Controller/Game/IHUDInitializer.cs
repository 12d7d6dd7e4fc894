/*
 * Holds the screen's half of a mode's rules as read-only answers. IGameInitializer extends it, so
 * one object serves both the screen and the game rules, and MultiplayerGameInitializer gives the
 * defaults that the modes override. A new member needs an answer there before the modes compile
 * again.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>What a mode shows and offers on the screen.</summary>
public interface IHUDInitializer
{
    bool CanThrowOutItems { get; }
    RespawnSettings DieWindowSettings { get; }
    GameMenuButtonType EnabledGameMenuButtons { get; }
    bool InventoryProtectionEnabled { get; }
    bool IsAchievementAvailable { get; }
    bool IsChatAvailable { get; }
    bool IsChatBubblesAvailable { get; }
    bool IsClanButtonActive { get; }
    bool IsFriendshipAvailable { get; }
    bool IsHomePointsAvailable { get; }
    bool IsInventoryButtonActive { get; }
    bool IsPositionInfoEnabled { get; }
    bool IsStatusEffectAvailable { get; }
    bool IsStoreEnabled { get; }
    bool IsTeleportEnabled { get; }
    bool IsTileEntityInteractionDelayEnabled { get; }
    bool IsTradingAvailable { get; }
    bool IsUserProfileEnabled { get; }
    bool IsWayPointsAvailable { get; }
    UserInfoTeleportButtonStatus UserInfoTeleportButtonStatus { get; }
}

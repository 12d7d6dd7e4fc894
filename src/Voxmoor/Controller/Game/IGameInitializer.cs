namespace Voxmoor.Controller.Game;

/// <summary>The rules of a mode, as far as the client decides by itself. They never change during a game.</summary>
public interface IGameInitializer : IHUDInitializer
{
    /// <summary>The player is told why he can't hit somebody.</summary>
    bool AllowCannotHitEnemyMessages { get; }

    /// <summary>The player is told why a block can't be changed.</summary>
    bool AllowSystemMessagesOnMapModification { get; }

    bool CanDeactivateIdlePlayer { get; }
    /// <summary>Everything shines at full light.</summary>
    bool DisableLightRecalculate { get; }

    bool HasIncreasedPlayerSpeed { get; }
    /// <summary>How long the player sees himself lie before the game is over, in milliseconds.</summary>
    int DeathCameraDelay { get; }

    bool IsEntityInteractionButtonEnabled { get; }
    bool IsFogEnabled { get; }
    bool IsSprintAvailable { get; }
    bool IsBossLevel { get; }
    bool IsSurvivalPro { get; }
    bool ShouldPushOutOfBlocks { get; }
    /// <summary>The game ends; there is no way back from death.</summary>
    bool ShouldShowGameOverWindow { get; }

    bool ShowCoordinatesOnDeathWindow { get; }
    bool StatusEffectParticlesEnabled { get; }
    bool SupportSpectatorMode { get; }
    bool SupportsCraft { get; }
    bool SupportsUserStats { get; }
    /// <summary>The picture beside the points of a finished game.</summary>
    string BonusSprite { get; }

    /// <summary>The hand may be empty: no slot is chosen.</summary>
    bool SupportsPipette { get; }

    bool HasFreeHomePoints { get; }
    bool PlayLightningSoundOnPlayerDeath { get; }
    bool AllowsAdsDuringTeleport { get; }
}

namespace Voxmoor.View.Game;

/// <summary>Where the parts of the in-game view are placed.</summary>
internal static class HudPaths
{
    /// <summary>Stays visible while the player is a spectator.</summary>
    public const string Game = "UIRoot/GameView/Game";

    public const string Hud = $"{Game}/HUD";
}

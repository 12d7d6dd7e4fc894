using Voxmoor.Enums.View;

namespace Voxmoor.View.Game.HUD;

/// <summary>The HUD tells by its colour whose ground the player stands on.</summary>
public static class HudColors
{
    public static Color Of(ChunkRentStatus status) => status switch
    {
        ChunkRentStatus.RentedByCurrentPlayer => GameConstants.RentedByCurrentPlayerColor,
        ChunkRentStatus.RentedByOtherPlayer => GameConstants.RentedByOtherPlayerColor,
        ChunkRentStatus.SpawnZone => GameConstants.SpawnZoneColor,
        _ => GameConstants.DefaultHUDColor,
    };
}

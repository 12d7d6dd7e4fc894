namespace Voxmoor.Enums.View;

/// <summary>The ways back into the game that the death window offers.</summary>
[Flags]
public enum RespawnSettings
{
    None = 0,
    InventoryPotion = 1,
    RespawnAtDeathPointForAds = 2,
    RespawnAtDeathPointForMoney = 4,
    RespawnAtHomePoint = 8,
    PlaySurvival = 16,
    SpawnZone = 32,
    HasOptions = 30,
    All = 47,
}

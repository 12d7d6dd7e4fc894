namespace Voxmoor.Enums;

/// <summary>The modes that a player can start.</summary>
public enum GameType
{
    Survival = 0,
    Creative = 1,
    OwnedRooms = 2,
    HideAndSeek = 3,
    Spleef = 4,
    HungerGames = 5,
    TntRun = 6,
    SkyWars = 7,
    BossBeeQueen = 8,
}

namespace Voxmoor.Enums;

/// <summary>The topics of the loading screen's tips.</summary>
[Flags]
public enum TipType
{
    None = 0,
    Survival = 1,
    Creative = 2,
    CreativeRentable = 4,
    OwnedRooms = 8,
    HideAndSeek = 16,
    Spleef = 32,
    Other = 64,
    HungerGames = 128,
    TntRun = 256,
    SkyWars = 512,
    MiniGames = 944,
    BossBeeQueen = 1024,
}

namespace Voxmoor.Model.Core;

/// <summary>The kinds of public room; a room's id equals the value.</summary>
public enum RoomType
{
    Unknown = 0,
    Creative = 1,
    Survival = 2,
    Islands = 3,
    HideAndSeek = 4,
    Earth = 5,
    Spleef = 6,
    HungerGames = 7,
    Dungeons = 8,
    TntRun = 9,
    SkyWars = 10,
    SurvivalPro = 13,
}

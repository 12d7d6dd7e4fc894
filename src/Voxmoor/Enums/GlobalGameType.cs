/*
 * Gives each kind of game its own bit, so that one value can hold several at once; 8 and 16 are
 * unassigned.
 */
namespace Voxmoor.Enums;

/// <summary>The kinds of game that a configuration offers.</summary>
[Flags]
public enum GlobalGameType
{
    Unknown = 0,
    Survival = 1,
    CreativeRentable = 2,
    CreativeRenewable = 4,
    OwnedRooms = 32,
    CreativeEarth = 64,
    HideAndSeek = 128,
    Spleef = 256,
    HungerGames = 512,
    TntRun = 1024,
    SkyWars = 2048,
    BossBeeQueen = 4096,
    SurvivalPro = 8192,
    MiniGames = 16384,
    SurvivalGames = 32768,
}

namespace Voxmoor;

/// <summary>The game's feature areas. The names are part of every log line.</summary>
public enum LogGroup
{
    Map = 0,
    Entity = 1,
    Network = 2,
    Block = 3,
    GUI = 4,
    Option = 5,
    Event = 6,
    Input = 7,
    Tool = 8,
    Ads = 9,
    Effect = 10,
    Action = 11,
    Friend = 12,
    Teleport = 13,
    Stats = 14,
    Conf = 15,
    OwnedRoom = 16,
    Items = 17,
    Player = 18,
    Clan = 19,
    Quest = 20,
    Important = 21,
    AssetCatalogs = 22,
}

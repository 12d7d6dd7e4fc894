namespace Voxmoor.Enums.View;

/// <summary>What the player can do with an entity.</summary>
public enum EntityInteractionType
{
    None = 0,
    Feed = 1,
    Milk = 2,
    Tame = 3,
    Stand = 4,
    Sit = 5,
    Shear = 6,
    Dye = 7,
    Info = 8,
    Patrol = 9,
    Follow = 10,
    Trade = 11,
    Ignite = 12,
    Mount = 13,
    Ride = 14,
    Saddle = 15,
    Armor = 16,
    AttachChest = 17,
    Board = 18,
    Name = 19,
}

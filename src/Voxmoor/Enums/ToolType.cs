namespace Voxmoor.Enums;

/// <summary>What kind of tool is held, drawing steps included.</summary>
public enum ToolType
{
    Sword = 0,
    Axe = 1,
    PickAxe = 2,
    Shovel = 3,
    Hoe = 4,
    Bow = 5,
    BowStepOne = 6,
    BowStepTwo = 7,
    BowStepThree = 8,
    Crossbow = 9,
    CrossbowStep1 = 10,
    CrossbowStep2 = 11,
    CrossbowStep3 = 12,
    ChargedCrossbow = 13,
    Shield = 14,
    None = 15,
}

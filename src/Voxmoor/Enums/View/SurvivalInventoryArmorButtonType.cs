namespace Voxmoor.Enums.View;

/// <summary>Whose armour the armour button shows.</summary>
public enum SurvivalInventoryArmorButtonType
{
    Default = 0,
    Horse = 1,
    Donkey = 2,
    Mule = 3,
    Camel = 4,
}

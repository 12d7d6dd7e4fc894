/*
 * Picks the label of the armour button: the animal's name for the four animals, and the general
 * word for armour for Default and also for an undefined value, which therefore doesn't throw.
 */
namespace Voxmoor.Enums.View;

public static class SurvivalInventoryArmorButtonTypeExtensions
{
    public static string GetButtonLabel(this SurvivalInventoryArmorButtonType type) => type switch
    {
        SurvivalInventoryArmorButtonType.Horse => LangResources.Mobs.Horse,
        SurvivalInventoryArmorButtonType.Donkey => LangResources.Mobs.Donkey,
        SurvivalInventoryArmorButtonType.Mule => LangResources.Mobs.Mule,
        SurvivalInventoryArmorButtonType.Camel => LangResources.Mobs.Camel,
        _ => LangResources.Survival.Armor
    };
}

/*
 * Uses the enum name as text key, so renaming a member changes it.
 */
namespace Voxmoor.Scripts.Enums;

public static class BiomeTypeExtension
{
    public static string ToLocalizedString(this BiomeType type) => LangResources.Get(type.ToString(), "Biomes");
}

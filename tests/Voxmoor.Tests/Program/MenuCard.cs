namespace Voxmoor.Tests.Program;

/// <summary>The cards of the main menu that lead straight to a map, by their place.</summary>
public enum MenuCard
{
    Survival,
    Creative,
}

namespace Voxmoor.Enums.View;

/// <summary>What a player can be reported for.</summary>
public enum ReportType
{
    Swearing = 0,
    InappropriateUsername = 1,
    Bullying = 2,
    Scamming = 3,
    Dating = 4,
    PersonalQuestion = 5,
    CheatingOrExploiting = 6,
    OffsiteLinks = 7,
}

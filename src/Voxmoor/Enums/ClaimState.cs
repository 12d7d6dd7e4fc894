namespace Voxmoor.Enums;

/// <summary>How the daily bonus is claimed.</summary>
public enum ClaimState
{
    Claim = 0,
    DoubleClaim = 1,
}

namespace Voxmoor.Enums;

/// <summary>How much a server wants this client updated.</summary>
public enum ClientUpdateUrgency
{
    None = 0,
    Recommended = 1,
    Critical = 2,
}

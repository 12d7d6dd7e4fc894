namespace Voxmoor.Enums;

/// <summary>How much the device can take.</summary>
public enum HardwareLevel
{
    Weak = 0,
    Powerful = 1,
    Powerful2Tier = 2,
    Powerful3Tier = 3,
}

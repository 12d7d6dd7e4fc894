namespace Voxmoor.Enums.View;

/// <summary>The groups of the options window.</summary>
public enum OptionsGroupType
{
    ParentalControl = 0,
    Profile = 1,
    GraphicsAndSound = 2,
    Controls = 3,
    RentChunk = 4,
    TexturePack = 5,
}

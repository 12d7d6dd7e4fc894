namespace Voxmoor.Data.Pictures.Tools;

public enum Guard
{
    Bar,
    Small,
    Wings,
    Horns,
    Cup,
    Moon,
}

/// <remarks>In the order of their drawings.</remarks>
public enum Blade
{
    Straight,
    Leaf,
    Broad,
    Needle,
    Curved,
    Waves,
    Cleaver,
    Jagged,
    Thorns,
    Twin,
}

/// <remarks>In the order of their drawings.</remarks>
public enum AxeHead
{
    Hatchet,
    Bearded,
    Double,
    Crescent,
    Hammer,
    Spiked,
    Crystal,
    Scythe,
}

namespace Voxmoor.Data.Pictures.Tools;

public enum Guard
{
    Bar,
    Wings,
    Horns,
    Star,
}

public enum Blade
{
    Straight,
    Leaf,
    Waves,
    Curved,
    Cleaver,
    Teeth,
}

public enum AxeHead
{
    Plain,
    Double,
    Broad,
    Crescent,
}

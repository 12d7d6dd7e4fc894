namespace Voxmoor.Data.Pictures.Tools;

/// <summary>A shield's picture: the front on the left half, the back on the right half, standing on the lower edge.</summary>
public static class ShieldLayout
{
    public const int Width = 16;
    public const int Height = 24;

    public static readonly string[] Names =
    [
        "Shield", "ObsidianShield", "MarsShield", "DeepSeaShield", "ImhotepShield", "MedievalShield", "FrostShield",
        "EgyptianShield", "CaptainShield",
    ];
}

namespace Voxmoor.Data.Items;

/// <summary>The colours of the dyes, as 0xRRGGBB. Dyes count from black to white.</summary>
public static class DyeColours
{
    public const int Count = 16;

    private static readonly int[] All =
    [
        0x313131, 0xCC2F2F, 0x2FAC3A, 0xA98152, 0x4856E0, 0x8740D8, 0x2EDABC, 0xAFAFAF,
        0x727272, 0xEF6998, 0xB9E33A, 0xEBD43D, 0x4DAFED, 0xD551D0, 0xEB902F, 0xE6E6E6,
    ];

    public static int Of(int dye) => All[dye & (Count - 1)];
}

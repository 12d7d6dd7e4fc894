/*
 * Names the metadata values of dyes, 0 to 15, with explicit numbers so that reordering lines
 * changes nothing.
 */
namespace Voxmoor.Model.Map.Item.Data;

public enum DyeMetadata
{
    InkSac = 0,
    RoseRed = 1,
    CactusGreen = 2,
    CocoaBeans = 3,
    LapisLazuli = 4,
    PurpleDye = 5,
    CyanDye = 6,
    LightGrayDye = 7,
    GrayDye = 8,
    PinkDye = 9,
    LimeDye = 10,
    DandelionYellow = 11,
    LightBlueDye = 12,
    MagentaDye = 13,
    OrangeDye = 14,
    BoneMeal = 15,
}

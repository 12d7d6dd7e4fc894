/*
 * Tests an AppType against one edition each, so for a defined value exactly one of the four holds.
 */
namespace Voxmoor.Model.Core;

public static class AppExtensions
{
    public static bool IsVoxmoorForge(this AppType type) => type == AppType.VoxmoorForge;
    public static bool IsStonebloom(this AppType type) => type == AppType.Stonebloom;
    public static bool IsTinkerdell(this AppType type) => type == AppType.Tinkerdell;
    public static bool IsFarreach(this AppType type) => type == AppType.Farreach;
}

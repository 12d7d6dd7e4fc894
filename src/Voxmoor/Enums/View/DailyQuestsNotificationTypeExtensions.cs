/*
 * Tests flags by a bitwise AND. Given several flags, one match is enough, unlike Enum.HasFlag, and
 * asking for None gives false.
 */
namespace Voxmoor.Enums.View;

public static class DailyQuestsNotificationTypeExtensions
{
    public static bool HasFlagFast(this DailyQuestsNotificationType value, DailyQuestsNotificationType flag) => (value & flag) != 0;
}

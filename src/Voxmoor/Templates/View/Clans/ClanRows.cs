/*
 * Builds the rows for the lists of clans, clan members, applicants and player statistics. Each row
 * starts as a ListItems.Row of a given size, and its parts are pinned at fixed distances from the
 * left or right edge, while the name takes the room between. No template component is added here,
 * so code that looks the parts up by name depends on the names given below.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;

namespace Voxmoor.Templates.View.Clans;

internal static class ClanRows
{
    [Template("View/Clans/ClansRatingListItem")]
    public static SceneObject ClansRatingListItem()
    {
        var row = ListItems.Row("ClansRatingListItem", 600, 42);
        Theme.Texture(row, "ClanIcon").Pin(WidgetPivot.Left, 34, 34, 6, 1);
        Theme.Text(row, "TagLabel", "[TAG] ", 15, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Left, 72, 22, 48, 1).MaxLineCount = 1;
        // The name runs from 122 on the left, just past the tag that ends at 120, to 220 from the
        // right, clear of the trophy that ends at 207.
        ListItems.Name(row, 122, 220);
        Theme.Icon(row, "FameIcon", "Trophy").Pin(WidgetPivot.Right, 17, 17, 190, 1);
        Theme.Text(row, "FameLabel", "0", 15, align: WidgetPivot.Left).Pin(WidgetPivot.Right, 66, 22, 120, 1).MaxLineCount = 1;
        Theme.Picture(row, "ClanLanguageIcon", "UniversalFlag", type: PictureType.Simple).Pin(WidgetPivot.Right, 28, 21, 84, 1);
        Theme.Text(row, "MemberCountLabel", "1/10", 14).Pin(WidgetPivot.Right, 72, 22, 6, 1).MaxLineCount = 1;
        // Covers 32 to 51 from the right, in the middle of the member count at 6 to 78. Both are
        // built visible and overlap if both are shown.
        Theme.Icon(row, "LockIcon", "Lock").Pin(WidgetPivot.Right, 19, 19, 32, 1);
        return row.SceneObject;
    }

    [Template("View/Clans/MyClanMemberListItem")]
    public static SceneObject MyClanMemberListItem()
    {
        var row = ListItems.Row("MyClanMemberListItem", 600, 38);
        Theme.Picture(row, "RoleIcon", "Clans/SoldierIcon", type: PictureType.Simple).Pin(WidgetPivot.Left, 26, 26, 8, 1);
        ListItems.Name(row, 44, 290);
        Theme.Text(row, "RoleLabel", "Soldier", 14, ThemeColors.FaintText, WidgetPivot.Left).Pin(WidgetPivot.Right, 130, 20, 150, 1).MaxLineCount = 1;
        Status("OnlineStatusIcon");
        Status("OfflineStatusIcon");
        Theme.Text(row, "TimeOfflineLabel", "Today", 14, ThemeColors.FaintText, WidgetPivot.Right).Pin(WidgetPivot.Right, 112, 20, 32, 1).MaxLineCount = 1;
        return row.SceneObject;

        // Gives both signs the same spot, 10 to 26 from the right, so only their names tell them
        // apart. The time label begins at 32.
        void Status(string name) => Theme.Picture(row, name, "Clans/OfflineStatus", type: PictureType.Simple).Pin(WidgetPivot.Right, 16, 16, 10, 1);
    }

    [Template("View/Clans/ClanApplicantListItem")]
    public static SceneObject ClanApplicantListItem()
    {
        var row = ListItems.Row("ClanApplicantListItem", 300, 34);
        ListItems.Name(row, 12, 10);
        return row.SceneObject;
    }

    [Template("View/Clans/UserStatsListItem")]
    public static SceneObject UserStatsListItem()
    {
        var row = ListItems.Row("UserStatsListItem", 300, 28);
        // Ends 92 before the right edge, while the value's box reaches 150 into the row. The two
        // share 58 units, which stay free of overlap as long as a long name meets a short value.
        Theme.Text(row, "Label", "Name", 12, align: WidgetPivot.Left).Inside(3, left: 10, right: 92).MaxLineCount = 1;
        // The time played is long, but has a short name.
        Theme.Text(row, "StatLabel", "0", 12, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.Right, 140, 20, 10, 1).MaxLineCount = 1;
        return row.SceneObject;
    }
}

/*
 * Builds the row that shows another player. Make does the work for any template derived from
 * UserListItemTemplate, so other kinds of rows can call it and add buttons in the room they ask
 * for. UserListItem is the plain row with no extra room.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;
using Voxmoor.View.UserViews;

namespace Voxmoor.Templates.View.User;

/// <summary>Rows of other players.</summary>
internal static class UserRows
{
    [Template("View/User/UserListItem")]
    public static SceneObject UserListItem() => Make<UserListItemTemplate>("UserListItem").SceneObject;

    /// <summary>Picture, name and status; rows with more buttons leave room for them on the right.</summary>
    public static T Make<T>(string name, int roomRight = 0) where T : UserListItemTemplate, new()
    {
        var row = ListItems.Row(name, 420, 44, TemplateUnits.Fine);
        var template = row.SceneObject.AddComponent<T>();
        template.Widget = row;
        // ListItems.Row has to supply the button; it's looked up here and not added.
        template.SelectButton = row.SceneObject.GetComponent<UIButtonAdv>()!;
        template.Skin = Theme.Picture(row, "Skin", "White", type: PictureType.Simple).Pin(WidgetPivot.Left, 34, 34, 6, 1);
        (template.Skin.Atlas, template.Skin.SpriteName) = (AtlasResources.SkinIcons, "skin_0");
        template.OnlineStatus = Theme.Picture(row, "OnlineStatus", "Dot", type: PictureType.Simple)
            .Pin(WidgetPivot.Left, 12, 12, 32, -11).RaisedTo(row.Depth + 4);
        // The mark button takes 6 to 42 from the right and the name stops at 48. A roomRight of 80
        // shifts these to 86, 122 and 128.
        template.Nickname = ListItems.Name(row, 50, roomRight + 48);
        var mark = Theme.Button(row, "MarkUser", "", null, "Check").Pin(WidgetPivot.Right, 36, 34, roomRight + 6);
        template.MarkUser = mark;
        template.MarkUserSprite = mark.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        return template;
    }
}

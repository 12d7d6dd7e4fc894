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
        int S(float value) => Theme.Scaled(row, value);
        var template = row.SceneObject.AddComponent<T>();
        template.Widget = row;
        template.SelectButton = row.SceneObject.GetComponent<UIButtonAdv>()!;
        template.Skin = Theme.Picture(row, "Skin", "White", type: PictureType.Simple).Pin(WidgetPivot.Left, S(34), S(34), S(6), S(1));
        (template.Skin.Atlas, template.Skin.SpriteName) = (AtlasResources.SkinIcons, "skin_0");
        template.OnlineStatus = Theme.Picture(row, "OnlineStatus", "Dot", type: PictureType.Simple).Pin(WidgetPivot.Left, S(12), S(12), S(32), S(-11))
            .RaisedTo(row.Depth + 4);
        template.Nickname = ListItems.Name(row, S(50), S(roomRight + 48));
        var mark = Theme.Button<UIButtonAdv>(row, "MarkUser", "", null, "Check");
        mark.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(36), S(34), S(roomRight + 6));
        template.MarkUser = mark;
        template.MarkUserSprite = mark.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        return template;
    }
}

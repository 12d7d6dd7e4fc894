/*
 * Holds the widgets that UserListItemView fills and, when the row starts, anchors it and has
 * colours updated.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.View.UserViews;

/// <summary>The row of another player.</summary>
public class UserListItemTemplate : UIListItemTemplate
{
    public UIButtonAdv SelectButton { get; set; } = null!;
    public UIButtonAdv MarkUser { get; set; } = null!;
    public Sprite MarkUserSprite { get; set; } = null!;
    public Sprite OnlineStatus { get; set; } = null!;
    public Sprite Skin { get; set; } = null!;
    public Label Nickname { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        // Must follow the base call, whose UpdateAnchors finds ParentPanel or throws. The call
        // gets the panel's transform, not the row's own.
        AlternativeDesign.UpdateSpritesAndLabelColors(ParentPanel!.Transform);
    }
}

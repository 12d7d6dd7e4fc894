using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;
using Grid = GameEngine.Ui.Layout.Grid;

namespace Voxmoor.Module.Popup;

public sealed class PopupTemplate : BaseTemplate
{
    /// <summary>As large as the screen below the banner.</summary>
    public Widget Root { get; set; } = null!;

    /// <summary>What slides in and out.</summary>
    public Widget Widget { get; set; } = null!;

    /// <summary>Without buttons.</summary>
    public Vector2 NoticeSize { get; set; }
    public SceneObject Background { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Label MessageLabel { get; set; } = null!;
    public Grid ButtonsGrid { get; set; } = null!;

    // The two halves of a clock that runs out.
    public PictureWidget RightHalfTimer { get; set; } = null!;
    public PictureWidget LeftHalfTimer { get; set; } = null!;

    public UIButtonAdv PositiveButton { get; set; } = null!;
    public UIButtonAdv NegativeButton { get; set; } = null!;
    public UIButtonAdv NeutralButton { get; set; } = null!;
    public UIButtonAdv LikeButton { get; set; } = null!;
    public UIButtonAdv DislikeButton { get; set; } = null!;
}

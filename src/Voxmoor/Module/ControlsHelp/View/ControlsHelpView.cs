using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UiWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Module.ControlsHelp.View;

using View = Voxmoor.View.View;

/// <summary>The keys of the game, one on each line.</summary>
public sealed class ControlsHelpView : View
{
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _cancelButton = null!;
    [Specify("Backdrop")] private readonly UiWidget _widget = null!;
    [Specify("SafeArea")] private readonly UiWidget _offsetableWidget = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _label = null!;
    [Specify("SafeArea/Content/InventoryKeyLabel")] private readonly Label _inventoryKeyLabel = null!;
    [Specify("SafeArea/Content/ChatKeyLabel")] private readonly Label _chatKeyLabel = null!;
    [Specify("SafeArea/Content/ListPlayersKeyLabel")] private readonly Label _listPlayersKeyLabel = null!;
    [Specify("SafeArea/Content/MapKeyLabel")] private readonly Label _mapKeyLabel = null!;
    [Specify("SafeArea/Content/FlyUpKeyLabel")] private readonly Label _flyUpKeyLabel = null!;
    [Specify("SafeArea/Content/FlyKeyLabel")] private readonly Label _flyKeyLabel = null!;
    [Specify("SafeArea/Content/FlyDownKeyLabel")] private readonly Label _flyDownKeyLabel = null!;
    [Specify("SafeArea/Content/SneakKeyLabel")] private readonly Label _sneakKeyLabel = null!;
    [Specify("SafeArea/Content/ForwardKeyLabel")] private readonly Label _forwardKeyLabel = null!;
    [Specify("SafeArea/Content/BackwardKeyLabel")] private readonly Label _backwardKeyLabel = null!;
    [Specify("SafeArea/Content/LeftKeyLabel")] private readonly Label _leftKeyLabel = null!;
    [Specify("SafeArea/Content/RightKeyLabel")] private readonly Label _rightKeyLabel = null!;
    [Specify("SafeArea/Content/ChatShowKeyLabel")] private readonly Label _chatShowKeyLabel = null!;
    [Specify("SafeArea/Content/RentChunksKeyLabel")] private readonly Label _rentChunksKeyLabel = null!;
    [Specify("SafeArea/Content/FriendsListKeyLabel")] private readonly Label _friendsListKeyLabel = null!;

    public ControlsHelpView([Resource("View/MainMenu/ControlsHelp", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => _cancelButton.Clicked += OnEscapePressed;

    protected override UiWidget GetLegacyContentWidget() => _widget;

    protected override UiWidget GetLegacySafeArea() => _offsetableWidget;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _label.Text = LangResources.Options.Controls;
        _inventoryKeyLabel.Text = LangResources.OnlineHelp.InventoryKey;
        _chatKeyLabel.Text = LangResources.OnlineHelp.ChatKey;
        _listPlayersKeyLabel.Text = LangResources.OnlineHelp.ListPlayersKey;
        _mapKeyLabel.Text = LangResources.OnlineHelp.MapKey;
        _flyUpKeyLabel.Text = LangResources.OnlineHelp.FlyUpKey;
        _flyKeyLabel.Text = LangResources.OnlineHelp.FlyKey;
        _flyDownKeyLabel.Text = LangResources.OnlineHelp.FlyDownKey;
        _sneakKeyLabel.Text = LangResources.OnlineHelp.SneakKey;
        _forwardKeyLabel.Text = LangResources.OnlineHelp.ForwardKey;
        _backwardKeyLabel.Text = LangResources.OnlineHelp.BackwardKey;
        _leftKeyLabel.Text = LangResources.OnlineHelp.LeftKey;
        _rightKeyLabel.Text = LangResources.OnlineHelp.RightKey;
        _chatShowKeyLabel.Text = LangResources.OnlineHelp.ChatShowKey;
        _rentChunksKeyLabel.Text = LangResources.OnlineHelp.RentChunksKey;
        _friendsListKeyLabel.Text = LangResources.OnlineHelp.FriendsListKey;
    }
}

using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Clans;

using View = Voxmoor.View.View;

/// <summary>A window that others may cover. What happens meanwhile, it learns when it comes back.</summary>
public interface IReturningView : IView
{
    event Action? BecameVisible;
}

/// <summary>What all windows around clans have: a title and a way back.</summary>
public abstract class ClanWindow : View
{
    [Specify("Backdrop")] private readonly Sprite _background = null!;
    [Specify("SafeArea")] private readonly Widget _safeArea = null!;
    [Specify("SafeArea/Content")] private readonly Widget _content = null!;

    protected ClanWindow(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        BackButton.Clicked += BackButtonOnClicked;
        AlternativeDesign.UpdateSpritesAndLabelColors(_transform!, Label, ["ClanMembersSprite", "ClanLevelSprite"]);
    }

    public event Action? BecameVisible;

    [Specify("SafeArea/Plank/Title")]
    protected Label Label { get; set; } = null!;

    protected Widget Content => _content;

    [Specify("SafeArea/Plank/BackButton")]
    protected virtual UIButtonAdv BackButton { get; set; } = null!;

    protected override Widget GetLegacyContentWidget() => _background;

    protected override Widget GetLegacySafeArea() => _safeArea;

    protected override void OnVisible()
    {
        base.OnVisible();
        BecameVisible?.Invoke();
    }

    protected virtual void BackButtonOnClicked() => OnEscapePressed();

    /// <summary>Lists need the window's size, which is known after its first frame.</summary>
    protected void WhenLaidOut(Action fill) => _background.StartRoutine(() =>
    {
        if (IsShown)
            fill();
    }, 1);
}

/*
 * Turns the cards of the main menu by key, wheel, arrow button, dot or drag, and keeps the page
 * dots in step. Two fields say who leads: _goal is the card that a turn is heading for, _chosen
 * the one set from outside through CenterOnChild, and a turn by the player clears _chosen. The
 * list starts out nearly transparent and fades in once it has its first size, when Ready is
 * raised; later changes of height raise Change.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.GameModeSelect;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

namespace Voxmoor.View.MainMenu.MainMenuView;

public sealed partial class MainMenuView
{
    private const float Invisible = 1 / 255f;
    private const float FadeSeconds = 0.3f;
    private const int FramesToSettle = 3;

    [Specify("SafeArea/Carousel/List")] private readonly UIScrollViewAdv _list = null!;
    [Specify("SafeArea/Carousel/List/Container")] private readonly SceneObject _items = null!;
    [Specify("SafeArea/Carousel/List/Container")] private readonly CenterOnChild _centerOnChild = null!;
    [Specify("SafeArea/PageIndicator", CreateIfMissing = true)] private readonly PageIndicator _pageIndicator = null!;
    [Specify("SafeArea/PageIndicator/PreviousButton")] private readonly UIButtonAdv _previousButton = null!;
    [Specify("SafeArea/PageIndicator/NextButton")] private readonly UIButtonAdv _nextButton = null!;

    private float _lastWidgetSize = -1;

    /// <summary>Where keys, wheel, arrows or dots have sent the carousel, as long as it is on its way.</summary>
    private SceneObject? _goal;

    /// <summary>The card that the controller chose, until the player turns the carousel himself.</summary>
    private Widget? _chosen;

    public event Action? Ready;
    public event Action<int>? Change;
    public event Action? OnEngineFrameUpdate;

    public UIScrollViewAdv List => _list;
    public SceneObject Items => _items;

    public void Initialize(List<GameConfigurationMode> modes, int currentModeIndex)
    {
        _list.Enabled = _previousButton.Enabled = _nextButton.Enabled = modes.Count > 1;
        _pageIndicator.Initialize(modes, currentModeIndex);
    }

    public void CenterOnChild(IGameModeListItem item)
    {
        // CenterChosen reads _chosen, so it is set first. The jump is immediate, so no goal
        // remains for the next key press to count from.
        _chosen = item.Widget;
        CenterChosen();
        _goal = null;
        _pageIndicator.Select(item.Mode.Index);
    }

    public void SetNestedMode(bool enable)
    {
        _containerSceneObject.SetActive(!enable);
        _backButton.Enabled = enable;
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // One input counts in a frame: the arrow keys come before the wheel, and the wheel before
        // Enter. Enter presses the card that the carousel is heading for, or else the one nearest
        // to the middle.
        if (Keyboard.WasPressed(Key.Left))
            MoveBy(-1);
        else if (Keyboard.WasPressed(Key.Right))
            MoveBy(1);
        else if (Mouse.Wheel.Y != 0)
            MoveBy(Mouse.Wheel.Y > 0 ? -1 : 1);
        else if (Keyboard.WasPressed(Key.Enter) && (_goal.OrNull() ?? Centered()) is { } card)
            card.GetComponent<UIButtonAdv>()?.SimulateClick();
        OnEngineFrameUpdate?.Invoke();
    }

    private void SetUpCarousel()
    {
        // Nobody should see how the cards find their places.
        _list.Panel.Alpha = Invisible;
        // The name of a card's scene object has to be the Index of its mode in digits: it is
        // parsed here, and a click on a dot finds its card by the same name.
        _centerOnChild.Centered += card => _pageIndicator.Select(int.Parse(card.Name));
        _centerOnChild.Finished += () => _goal = null;
        _list.DragStarted += () => (_goal, _chosen) = (null, null);
        _list.Panel.GeometryUpdated += PanelOnGeometryUpdated;
        _pageIndicator.Clicked += index => TurnTo(_items.Find($"{index}"));
        _previousButton.Clicked += () => MoveBy(-1);
        _nextButton.Clicked += () => MoveBy(1);
    }

    private void PanelOnGeometryUpdated()
    {
        var height = _list.Panel.Height;
        if (height == _lastWidgetSize)
            return;
        // The starting value of -1 marks that no height has been stored yet. It has to be read
        // before the new height overwrites it.
        var isFirst = _lastWidgetSize < 0;
        _lastWidgetSize = height;
        // The cards hang from the upper edge.
        _items.Transform.LocalPosition = _items.Transform.LocalPosition with { Y = _list.Panel.LocalRect.YMax };
        if (!isFirst)
        {
            Change?.Invoke((int)height);
            return;
        }

        var fade = TweenAlpha.Begin(_list.SceneObject, FadeSeconds, 1);
        fade.Delay = FadeSeconds;
        Ready?.Invoke();
    }

    private void MoveBy(int cards)
    {
        var all = _items.Transform.Children;
        // Two quick presses go two cards on.
        if (all.Count == 0 || (_goal.OrNull() ?? Centered()) is not { } from)
            return;
        // The clamp stops at the ends: with five cards, one step on from index 4 gives 5, which is
        // cut back to 4. That is the same card, and nothing moves.
        var next = all[Math.Clamp(from.Transform.SiblingIndex + cards, 0, all.Count - 1)].SceneObject;
        if (next != from)
            TurnTo(next);
    }

    /// <summary>Also when the menu comes back: the card's own window may have covered it before the carousel could move.</summary>
    private void CenterChosen()
    {
        if (!_list.SceneObject.ActiveInHierarchy)
            return;
        // The card is read when the callback runs, not when it is queued, so a drag in the
        // meantime, which clears _chosen, isn't undone by a late centring.
        _list.NowAndDelayed(() =>
        {
            if (_chosen.OrNull() is { } card)
                _centerOnChild.CenterOn(card.SceneObject, immediate: true);
        }, FramesToSettle);
    }

    private void TurnTo(SceneObject? card)
    {
        (_goal, _chosen) = (card, null);
        if (card != null)
            _centerOnChild.CenterOn(card);
    }

    /// <summary>The card that lies nearest to the middle.</summary>
    private SceneObject? Centered()
    {
        // Compared in world space, as the cards move with their container while the panel stays.
        // Without cards MinBy gives null, and the callers then do nothing.
        var center = _list.Panel.Transform.TransformPoint(new Vector3(_list.Panel.LocalRect.Center, 0)).X;
        return _items.Transform.Children.MinBy(card => Math.Abs(card.Position.X - center))?.SceneObject;
    }
}

/*
 * Shows a seasonal event as a button with the player's coupons and a popup with the event's title,
 * message and timer. Initialize and FestUpdatedSignal both lead to Show, which hides the component
 * unless the card may show the event and the event is available. The first event shown runs SetUp,
 * which prepares the button, the popup and a timer that is started when the popup opens. Each tick
 * is passed to the main thread, where UpdateTimer writes the label. Dispose ends the subscriptions
 * and the timer.
 */
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Zorv.Signal;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

public interface IFestComponent : IDisposable
{
    /// <param name="available">Whether this card may show the event.</param>
    void Initialize(IFest? fest, bool available);

    /// <summary>Closes it at once.</summary>
    void ClosePopup();
}

/// <summary>The seasonal event on a card: the player's coupons, and on a tap what the event is and how long it lasts.</summary>
public sealed class FestComponent : TestableComponent, IFestComponent
{
    private const int TimerIntervalInSeconds = 1;

    [Specify("InfoButton")] private readonly UIButtonAdv _infoButton = null!;
    [Specify("InfoButton/Icon")] private readonly Sprite _festIcon = null!;
    [Specify("Popup")] private readonly TweenScale _festPopup = null!;
    [Specify("Popup")] private readonly Sprite _popupBackground = null!;
    [Specify("Popup/Title")] private readonly Label _popupTitle = null!;
    [Specify("Popup/Message")] private readonly Label _popupMessage = null!;
    [Specify("Popup/Timer")] private readonly Label _popupTimer = null!;

    private readonly IAccount _account;
    private readonly MySignals _signals;
    /// <summary>
    /// Null until the first event is shown and again after Dispose, hence the null checks wherever
    /// it is used.
    /// </summary>
    private Timer? _timer;
    private IFest? _fest;
    /// <summary>
    /// Remembered from Initialize, because FestUpdatedSignal brings only the event and not whether
    /// this card may show it.
    /// </summary>
    private bool _available;
    private bool _initialized;

    public FestComponent(TestableSceneObject obj, IAccount account, MySignals signals) : base(obj)
    {
        (_account, _signals) = (account, signals);
        _signals.Subscribe<FestUpdatedSignal>(signal => Show(signal.Fest));
        _signals.Subscribe<AccountUpdatedSignal>(_ => UpdateCoupons());
    }

    public void Initialize(IFest? fest, bool available)
    {
        _available = available;
        Show(fest);
    }

    public void ClosePopup()
    {
        // The button's selected state also serves as the record of whether the popup is open.
        if (!_infoButton.IsSelected)
            return;
        _infoButton.SetSelectedState(false);
        // Stops the tween and applies its starting point directly, where a tap on the button would
        // play the closing animation.
        _festPopup.Enabled = false;
        _festPopup.Factor = 0;
        _festPopup.Sample(0);
        StopTimer();
    }

    public void Dispose()
    {
        _signals.Dispose();
        _timer?.Dispose();
        // UpdateTimer checks for this null.
        _timer = null;
    }

    private void Show(IFest? fest)
    {
        _fest = fest;
        Enabled = _available && fest is { IsFestAvailable: true };
        if (!Enabled)
            return;
        // Must precede the rest on the first showing; later calls return at once and only the
        // texts and colours change.
        SetUp();
        _popupTitle.Text = fest!.Name ?? "";
        _popupMessage.Text = fest.Message ?? "";
        _festIcon.SpriteName = fest.GetSpriteName();
        UpdateCoupons();
        var colors = FestColors.For(fest.Type);
        // Goes 15% of the way to white: a channel of 100 becomes about 123.
        _infoButton.HoverColor = Color.Lerp(colors.InfoButton, Color.White, 0.15f);
        _infoButton.UnselectedColor = _infoButton.SelectedColor = colors.InfoButton;
        _popupBackground.Color = colors.Background;
        _popupTitle.Color = colors.Title;
        _popupTimer.Color = colors.Timer;
    }

    private void SetUp()
    {
        // Show runs for every update of the event, and without this check each one would add
        // another click handler and another timer.
        if (_initialized)
            return;
        _initialized = true;
        // Created without a due time, so it stays still until InfoButtonOnClicked starts it. The
        // callback runs on a pool thread, so the label is updated through the main thread's task
        // queue.
        _timer = new Timer(_ => Tasks.AddTaskToMainThread(UpdateTimer, MainThreadTaskBalancer.TaskType.Other, static () => "FestTimer"));
        _infoButton.Selectable = true;
        _infoButton.Clicked += InfoButtonOnClicked;
        // Starts with no width, so the popup is folded up before the first tap.
        _festPopup.Value = new Vector3(0, 1, 1);
        _festPopup.PlayReverse();
    }

    private void InfoButtonOnClicked()
    {
        // At this point the button still has its state from before the tap, so the opposite is the
        // new one.
        var opens = !_infoButton.IsSelected;
        _infoButton.SetSelectedState(opens);
        _festPopup.Play(opens);
        if (!opens)
        {
            StopTimer();
            return;
        }

        _timer?.Change(TimeSpan.FromSeconds(TimerIntervalInSeconds), TimeSpan.FromSeconds(TimerIntervalInSeconds));
        // The first tick comes only after a whole second, so the text is written once right away.
        UpdateTimer();
    }

    /// <summary>
    /// Pauses the timer without disposing of it, so that the next opening can start it again.
    /// </summary>
    private void StopTimer() => _timer?.Change(Timeout.Infinite, Timeout.Infinite);

    private void UpdateCoupons() => _infoButton.Text = $"{_account.Coupons}";

    private void UpdateTimer()
    {
        // The last tick may arrive after the card has gone.
        if (_timer != null && _fest != null)
            _popupTimer.Text = $"{LangResources.Shop.FestTimer} {_fest.TimerText}";
    }
}

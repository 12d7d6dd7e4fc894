/*
 * Runs the waiting window: a title, an optional countdown, the spinner and a cancel button that
 * may appear late or not at all. SetParameters stores the settings and starts everything,
 * OnEngineUpdate rewrites the title while a countdown runs, and OnHidden ends the countdown, the
 * spinner and the pending button.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.Performance;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View.Shared.SpinnerView;

using View = Voxmoor.View.View;

public sealed class SpinnerView : View, ISpinnerView
{
    [Specify("CancelButton")] private readonly UIButtonAdv _cancelButton = null!;
    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Loader")] private readonly ISpinner _spinner = null!;
    [Specify("BlockingCollider")] private readonly Widget _blockingCollider = null!;

    private string _cancelButtonText = LangResources.Windows.Cancel;
    /// <summary>
    /// Kept so that a newer SetParameters or hiding can cancel it; otherwise an old delay could
    /// reveal the button too early.
    /// </summary>
    private ChildTask? _cancelButtonReveal;
    private string _title = "";
    private long _countDownSeconds;
    private long _startedTicks;
    private bool _isFullscreen;

    public SpinnerView([Resource("View/Shared/Spinner", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _cancelButton.Clicked += () => OnEscapePressed();
        _label.Text = LangResources.Common.Connecting;
        SetLocalPosition(0, 0, -200);
    }

    public Camera? Camera { get; private set; }

    protected override bool IsFullScreen => _isFullscreen;

    public override bool ShowsGameCamera() => _isFullscreen;

    public override void Init(IUIRootInheritor uiRoot)
    {
        base.Init(uiRoot);
        Camera = uiRoot.Camera;
    }

    public void SetParameters(string title, int delayCancelSeconds, string? cancelButtonText, long countDownSeconds, bool isFullscreen)
    {
        _title = title;
        _isFullscreen = isFullscreen;
        _countDownSeconds = countDownSeconds;
        _startedTicks = CurrentFrame.NowTicks;
        _cancelButtonText = string.IsNullOrEmpty(cancelButtonText) ? LangResources.Windows.Cancel : cancelButtonText;
        // The title is a format string only when there is a countdown, so a plain title may
        // contain braces.
        _label.Text = countDownSeconds > 0 ? string.Format(title, countDownSeconds) : title;
        RevealCancelButton(delayCancelSeconds);
        _spinner.Start();
        UpdateLocalization();
    }

    protected override void UpdateLocalization() => _cancelButton.Text = _cancelButtonText;

    protected override Widget GetLegacyContentWidget() => _blockingCollider;

    protected override void OnEscapePressed()
    {
        // Clicks on the button come through here too. Until it is revealed, the escape key does
        // nothing either.
        if (_cancelButton.Enabled)
            base.OnEscapePressed();
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _spinner.Start();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _countDownSeconds = 0;
        _spinner.Stop();
        _cancelButtonReveal?.Cancel();
        _cancelButton.Text = LangResources.Windows.Cancel;
    }

    protected override void OnEngineUpdate()
    {
        if (_countDownSeconds <= 0)
            return;
        // Whole seconds only: of 10 seconds, after 3.7 have passed, 10 - 3 = 7 are left. Max keeps
        // a late frame from showing a negative number.
        var left = Math.Max(_countDownSeconds - (CurrentFrame.NowTicks - _startedTicks) / TimeSpan.TicksPerSecond, 0);
        _label.Text = string.Format(_title, left);
        // The 0 has been shown once; from here the label is no longer rewritten.
        if (left == 0)
            _countDownSeconds = 0;
    }

    /// <summary>
    /// A delay of 0 shows the button at once, 5 shows it after 5000 milliseconds, and a negative
    /// one leaves it hidden.
    /// </summary>
    private void RevealCancelButton(int delaySeconds)
    {
        _cancelButtonReveal?.Cancel();
        _cancelButton.Enabled = delaySeconds == 0;
        if (delaySeconds > 0)
            _cancelButtonReveal = Core.Tasks.Tasks.Root.Schedule(() => _cancelButton.Enabled = true, delaySeconds * 1000L);
    }
}

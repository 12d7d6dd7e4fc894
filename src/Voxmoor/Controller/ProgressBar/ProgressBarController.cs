/*
 * Drives the loading screen: its progress value, its tip and the button that leaves it. Opening it
 * through ShowView picks a tip for the last game and room type, resets progress and blocks the
 * back button behind a timer. After that the loader reports through SetProgress or ChangeProgress,
 * which share one stored value. A click on the button is passed on through CancelButtonClicked,
 * and then the view closes.
 */
using Voxmoor.Config;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.View.ProgressBar;
using Zorv.Tools;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.ProgressBar;

public sealed class ProgressBarController(ISpinnerController spinnerController)
    : ViewController<IProgressBarView>, IProgressBarController
{
    private const long BackButtonDelayMs = 5000;

    /// <summary>These tips are about things that the harder rooms don't have.</summary>
    private static readonly int[] IgnoredTipsForPro = [13, 15, 16, 17, 23, 55];

    private readonly List<Couple<TipType, int>> _availableTips = [];
    private ChildTask? _enableBackButtonTask;
    private int _progressBarValue;

    public event Action? CancelButtonClicked;

    public void Show() => ShowView();

    public override void ShowView()
    {
        View.ShowBackground();
        // None matches no tip type in LoadAndShowTip, so that build leaves the view's tip
        // untouched.
        LoadAndShowTip(Constants.IsTinkerdellBuild ? TipType.None : TipsFor(Prefs.LastGameType.Value));
        EnableBackButton(false);
        // If the screen opens again within the five seconds, the earlier timer would otherwise
        // enable the button too soon.
        _enableBackButtonTask?.Cancel();
        _enableBackButtonTask = Tasks.Root.Schedule(() => EnableBackButton(true), BackButtonDelayMs);
        SetProgress(0);
        base.ShowView();
        spinnerController.Close(SpinnerPriority.High);
    }

    public void SetProgress(int value)
    {
        _progressBarValue = value;
        View.SetProgress(value);
    }

    /// <summary>
    /// Counts from the last value set, whichever method set it: after SetProgress(40), a diff of 5
    /// shows 45.
    /// </summary>
    public void ChangeProgress(int diff) => SetProgress(_progressBarValue + diff);

    public void EnableBackButton(bool value)
    {
        if (value)
        {
            // Enabling by hand makes the waiting timer pointless; when the timer itself calls
            // this, the field is merely cleared.
            _enableBackButtonTask?.Cancel();
            _enableBackButtonTask = null;
        }

        View.EnableBackButton(value);
    }

    public void SetTitle(string gameModeText) => View.GameModeLabel.Text = gameModeText;

    public void InitializeSeasonalResources(string name) => View.LoadSeasonalResources(name);

    protected override void Init(IProgressBarView view)
    {
        base.Init(view);
        view.CancelButtonClicked += () =>
        {
            // Subscribers run before the view closes, so they still find it open.
            CancelButtonClicked?.Invoke();
            CloseView();
        };
    }

    /// <summary>
    /// Game types without an arm of their own use the tip type of the same name, or None if there
    /// is none.
    /// </summary>
    private static TipType TipsFor(GameType gameType) => gameType switch
    {
        GameType.Survival => TipType.Survival | TipType.BossBeeQueen | TipType.Other,
        GameType.Creative => (Prefs.LastRoomType.Value == RoomType.Creative ? TipType.CreativeRentable : TipType.Creative) | TipType.Other,
        GameType.OwnedRooms => TipType.OwnedRooms | TipType.Other,
        _ => Enum.TryParse<TipType>($"{gameType}", out var own) ? own : TipType.None,
    };

    private void LoadAndShowTip(TipType tipTypes)
    {
        _availableTips.Clear();
        var isPro = Prefs.LastRoomType.Value == RoomType.SurvivalPro;
        foreach (var type in Enum.GetValues<TipType>())
        {
            if (type is TipType.None or TipType.MiniGames || !tipTypes.HasFlag(type))
                continue;
            var count = GlobalConfig.Instance.GetTips(type).Count;
            for (var i = 0; i < count; i++)
            {
                // The index counts within one tip type, so the ignored numbers apply to each type
                // separately.
                if (!isPro || !IgnoredTipsForPro.Contains(i))
                    _availableTips.Add(new(type, i));
            }
        }

        // With nothing to choose from, the index below would have no valid range.
        if (_availableTips.Count == 0)
            return;
        var tip = _availableTips[RandomUtils.Random(0, _availableTips.Count - 1)];
        View.SetTip(tip.First, tip.Second);
    }
}

/*
 * Shows the name of a quest, its progress as text and a bar divided by marks. The maximum should
 * be set before the progress, because UpdateProgress computes the fill and the text from it.
 * PlaceMarks spaces the marks anew when the maximum or the width of the bar's separator changes.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.Quest;

public interface IQuestProgressBarWidget : HUD.IWidget
{
    void SetAnchor(UIWidget parent);

    void SetQuestName(string name);

    void SetProgressMaxValue(int maxValue);

    void UpdateProgress(int value);
}

/// <summary>The active quest, with a bar that marks divide into as many parts as the quest has.</summary>
public sealed class QuestProgressBarWidget : HUD.Widget, IQuestProgressBarWidget
{
    private const int SeparatorWidth = 4;

    [Specify("QuestInfo")] private readonly Label _questInfo = null!;
    [Specify("ProgressBar")] private readonly GameEngine.Ui.Controls.ProgressBar _progressBar = null!;
    [Specify("ProgressBar/Separator")] private readonly Sprite _separator = null!;
    private int _progress;
    private int _maxProgress;
    private string _questName = "";

    public QuestProgressBarWidget([Resource("View/Game/HUD/QuestProgressBar", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        SetAnchorNull = false;
        _progressBar.Value = 0;
        // The gaps are computed from the separator's width, so a new size needs new gaps.
        _separator.DimensionsChanged += PlaceMarks;
        PlaceMarks();
    }

    protected override bool HasLegacyAlignment => false;

    public void SetQuestName(string name)
    {
        _questName = name;
        UpdateText();
    }

    public void SetProgressMaxValue(int maxValue)
    {
        if (_maxProgress == maxValue)
            return;
        _maxProgress = maxValue;
        // Both ends count as steps: 4 parts have the 5 positions 0, 0.25, 0.5, 0.75 and 1.
        _progressBar.NumberOfSteps = maxValue + 1;
        PlaceMarks();
    }

    public void UpdateProgress(int value)
    {
        _progress = value;
        // A quest without parts shows an empty bar and avoids a division by zero.
        _progressBar.Value = _maxProgress > 0 ? (float)value / _maxProgress : 0;
        UpdateText();
    }

    private void UpdateText() => _questInfo.Text = $"{_questName} {_progress}/{_maxProgress}";

    /// <summary>
    /// The picture of a mark repeats at equal distances, the first one a part away from the left end. Without room between them, marks would
    /// hide the bar.
    /// </summary>
    private void PlaceMarks()
    {
        // At a width of 400, 5 parts leave gaps of 400 / 5 - 4 = 76. With 50 parts the gap is 4
        // and the marks still show; with 51 it falls below 4 and they are hidden. Fewer than 2
        // parts need no marks.
        var gap = _maxProgress > 1 ? (float)_separator.Width / _maxProgress - SeparatorWidth : 0;
        _separator.Enabled = gap >= SeparatorWidth;
        if (!_separator.Enabled)
            return;
        // Starts one part from the left, with 5 parts at 0.2 of the width. The return above keeps
        // a maximum of 0 from reaching this division.
        _separator.DrawRegion = Rect.FromMinMax(1f / _maxProgress, 0, 1, 1);
        _separator.TileGap = new Vector2(gap, 0);
    }
}

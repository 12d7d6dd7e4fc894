/*
 * Shows the number of players on a card, or a spinner while the number is awaited. A call to
 * SetValue ends the wait and also decides whether the component is enabled at all, which the
 * spinner's start depends on.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

public interface IPlayersCountComponent : ITestableComponent
{
    /// <summary>The smallest number stands for none, and hides the count.</summary>
    void SetValue(int count);

    void ShowSpinnerAndHideLabel();

    void HideSpinnerAndShowLabel();
}

/// <summary>How many play the mode right now.</summary>
public sealed class PlayersCountComponent(TestableSceneObject obj) : TestableComponent(obj), IPlayersCountComponent
{
    private const int ServerDidNotProvideValue = int.MinValue;

    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Spinner")] private readonly ISpinner _spinner = null!;

    public void SetValue(int count)
    {
        Enabled = count != ServerDidNotProvideValue;
        if (!Enabled)
            return;
        HideSpinnerAndShowLabel();
        _label.Text = $"{count}";
    }

    public void ShowSpinnerAndHideLabel()
    {
        // After SetValue(int.MinValue) the component is off and a request for the spinner does
        // nothing; a real count, even 0, turns it on again.
        if (!Enabled)
            return;
        _label.Text = "?";
        _label.Enabled = false;
        _spinner.Start();
    }

    public void HideSpinnerAndShowLabel()
    {
        _spinner.Stop();
        _label.Enabled = true;
    }
}

/*
 * Adds progress, cancelling, seasonal pictures and a background without tips to the tips view.
 */
namespace Voxmoor.View.ProgressBar;

public interface IProgressBarView : ITipsView
{
    event Action? CancelButtonClicked;

    void EnableBackButton(bool isEnabled);
    void LoadSeasonalResources(string name);
    void SetProgress(int percent);

    /// <summary>The picture for modes without tips.</summary>
    void ShowBackground();
}

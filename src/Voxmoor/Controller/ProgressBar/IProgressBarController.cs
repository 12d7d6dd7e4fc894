namespace Voxmoor.Controller.ProgressBar;

/// <summary>The screen that is shown while a map loads.</summary>
public interface IProgressBarController : IUIElementController
{
    /// <summary>The player left the screen with its button.</summary>
    event Action? CancelButtonClicked;

    void Show();

    /// <summary>In percent.</summary>
    void SetProgress(int value);
    void ChangeProgress(int diff);
    void EnableBackButton(bool value);
    void SetTitle(string gameModeText);
    void InitializeSeasonalResources(string name);
}

/*
 * Opens the language filter dialog on a signal and passes the choice made there to the settings.
 * Clicks on single languages only go back to the view; the settings change when the close button
 * hands over the whole text.
 */
using Voxmoor.Controller;
using Voxmoor.Module.Chat.View;
using Voxmoor.Signals.Chat.Navigation;

namespace Voxmoor.Module.Chat.Controller;

public interface IFilterLanguageController
{
    /// <param name="excludedLanguages">Codes, with semicolons between them.</param>
    void OnCloseButtonClicked(string excludedLanguages);

    void OnFilterButtonClicked(long id, bool isDisabled);
}

/// <summary>The back key leaves the choice as it was.</summary>
public sealed class FilterLanguageController(IChatSettings settings) : ViewController<IFilterLanguageDialog>, IFilterLanguageController
{
    public void OnCloseButtonClicked(string excludedLanguages)
    {
        // Comes before the dialog goes. OnEscapePressed by itself is given no choice to store.
        settings.SetExcludedLanguages(excludedLanguages);
        OnEscapePressed();
    }

    public void OnFilterButtonClicked(long id, bool isDisabled) => View.OnFilterButtonClicked((int)id, isDisabled);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowFilterLanguageSignal>(_ => ShowView());
    }
}

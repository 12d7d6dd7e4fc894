/*
 * Lets the player choose which languages to leave out of the chat. The choice is made on a working
 * list, filled from IChatSettings when the dialog shows and emptied when it leaves the stack.
 * Clicks on one language or on the button for all replace entries in that list, and Refresh draws
 * it again through FilterChatWidget. Only OnCloseClicked hands the result to the controller.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Chat.View;

public interface IFilterLanguageDialog : IView
{
    /// <summary>
    /// Takes the item's Id, not a row number; value is true for a language that the player wants to
    /// read.
    /// </summary>
    void OnFilterButtonClicked(int index, bool value);
}

public sealed class FilterLanguageTemplate : BaseDialogTemplate
{
    public Widget Widget { get; set; } = null!;
    public Label Label { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
    public Grid ItemsGrid { get; set; } = null!;
    public UIButtonAdv AllLanguagesButton { get; set; } = null!;
    public Label AllButtonLabel { get; set; } = null!;
    public DragScroll Scroll { get; set; } = null!;
}

public sealed class FilterChatWidget(
    Grid grid, IGenericFactory<FilterLanguageItemView> itemFactory, Func<IEnumerable<FilterChatListItem>> model, Action onUpdated)
    : StandardWidget<FilterChatListItem, FilterLanguageItemView>(grid, itemFactory, model, static item => item.Id, static item => item.Name, onUpdated);

/// <summary>Which languages the player wants to read.</summary>
public sealed class FilterLanguageDialog : Dialog<FilterLanguageTemplate>, IFilterLanguageDialog
{
    private readonly FilterChatWidget _filterChatWidget;
    private readonly IFilterLanguageController _controller;
    private readonly IChatSettings _settings;
    private readonly List<FilterChatListItem> _filterItemsList = [];

    public FilterLanguageDialog(
        FilterLanguageTemplate template, ILocalizationService localizationService, IFilterLanguageController controller, IChatSettings settings,
        IGenericFactory<FilterLanguageItemView> itemFactory) : base(template, localizationService)
    {
        (_controller, _settings) = (controller, settings);
        _filterChatWidget = new FilterChatWidget(template.ItemsGrid, itemFactory, () => _filterItemsList, Invalidate);
        template.AllLanguagesButton.Selectable = true;
        template.CloseButton.Clicked += OnCloseClicked;
        template.AllLanguagesButton.Clicked += OnAllLanguagesClicked;
        // Anew each time it opens: the choice may have been reset, or left without being kept.
        LeftStack += _filterItemsList.Clear;
    }

    public void OnFilterButtonClicked(int index, bool value)
    {
        // The Id must be in the list: FindIndex gives -1 for an unknown one, and the indexer below
        // throws on that.
        var at = _filterItemsList.FindIndex(item => item.Id == index);
        // The changed copy takes the old item's place, so the order stays.
        _filterItemsList[at] = _filterItemsList[at] with { IsFilteredOut = !value };
        Refresh();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Label.Text = LangResources.Common.FilterChat;
        Template.AllButtonLabel.Text = LangResources.Clans.AllLanguagesDropdownLabel;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Filled only when empty, so that choices survive when the dialog is shown again without
        // having left the stack.
        if (_filterItemsList.Count == 0)
            _filterItemsList.AddRange(_settings.GetAvailableLanguagesList());
        Refresh();
        Template.Scroll.ScrollView?.ResetUpdateDelayed(2, true);
    }

    private void Refresh()
    {
        _filterChatWidget.Update();
        Template.AllLanguagesButton.SetColorsSelectedState(!_filterItemsList.Exists(static item => item.IsFilteredOut));
    }

    private void OnAllLanguagesClicked()
    {
        // As long as any language is let in, a click excludes them all; only when all are excluded
        // does it let them in again. With "en" let in and "de" excluded, both end up excluded, and
        // the next click frees both.
        var exclude = !_filterItemsList.TrueForAll(static item => item.IsFilteredOut);
        for (var i = 0; i < _filterItemsList.Count; i++)
            _filterItemsList[i] = _filterItemsList[i] with { IsFilteredOut = exclude };
        Refresh();
    }

    private void OnCloseClicked()
    {
        // With "de" and "fr" filtered out the controller gets "de;fr", with none filtered out an
        // empty string.
        _controller.OnCloseButtonClicked(string.Join(';', _filterItemsList.Where(static item => item.IsFilteredOut).Select(static item => item.Name)));
        _filterChatWidget.Clear();
    }
}

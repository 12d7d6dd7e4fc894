/*
 * Shows one language of the chat filter as a row with a flag, a code and a toggle. Show copies the
 * id and the filter state out of the model, and a click hands both to the controller. The row
 * changes no state of its own on a click, so its colours stay as they are until Show runs again.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Chat.View;

public sealed class FilterLanguageItemTemplate : UIListItemTemplate
{
    public Sprite Flag { get; set; } = null!;
    public Label CountryCode { get; set; } = null!;
    public UIButtonAdv FilterButton { get; set; } = null!;
}

/// <summary>A language that can be left out of the chat.</summary>
public sealed class FilterLanguageItemView : UIListItemView<FilterLanguageItemTemplate, FilterChatListItem>
{
    private long _id;
    private bool _disabled;

    public FilterLanguageItemView(FilterLanguageItemTemplate template, IFilterLanguageController controller) : base(template)
    {
        template.FilterButton.Selectable = true;
        // The fields are read at the moment of the click, so this one subscription serves
        // whichever model was shown last.
        template.FilterButton.Clicked += () => controller.OnFilterButtonClicked(_id, _disabled);
    }

    public override void Show(string name, FilterChatListItem model)
    {
        base.Show(name, model);
        (_id, _disabled) = (model.Id, model.IsFilteredOut);
        Template.CountryCode.Text = model.Name;
        Template.Flag.TrySetSprite(model.Sprite, "UniversalFlag");
        // Selected means still in the chat: a model with IsFilteredOut true gets false here.
        Template.FilterButton.SetColorsSelectedState(!_disabled);
    }
}

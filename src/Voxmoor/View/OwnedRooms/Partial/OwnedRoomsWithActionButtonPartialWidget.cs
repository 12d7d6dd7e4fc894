/*
 * Adds a button to a page of rooms and builds on it a page for the player's own rooms and one that
 * searches by name. A click clears the caption and then raises ActionButtonClicked; the page
 * itself loads nothing, and rooms arrive through SetContents. The search page sends the submit of
 * its input down the same path as the button, and empties its list first if there is something to
 * search for.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.OwnedRooms.Partial;

public interface IOwnedRoomsWithActionButtonPartialWidget : IOwnedRoomsPartialWidget
{
    event Action? ActionButtonClicked;
}

public interface IOwnMapsPartialWidget : IOwnedRoomsWithActionButtonPartialWidget
{
    void SetActionButtonEnabledState(bool isEnabled);
}

public interface IFindRoomsPartialWidget : IOwnedRoomsWithActionButtonPartialWidget
{
    string InputValue { get; set; }
}

public abstract class OwnedRoomsWithActionButtonPartialWidget : OwnedRoomsPartialWidget, IOwnedRoomsWithActionButtonPartialWidget
{
    protected OwnedRoomsWithActionButtonPartialWidget(TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        // OnActionButtonClicked is virtual, so a click on the search page runs its override,
        // though the handler is added here.
        ActionButton.Clicked += () => OnActionButtonClicked();
        List.Label.Text = "";
    }

    public virtual event Action? ActionButtonClicked;

    [Specify("ActionButton")]
    protected virtual UIButtonAdv ActionButton { get; set; } = null!;

    /// <summary>Empty for a button that says it with a picture.</summary>
    protected abstract string ActionButtonText { get; }

    protected virtual void OnActionButtonClicked()
    {
        List.Label.Text = "";
        ActionButtonClicked?.Invoke();
    }

    protected override void UpdateLocalization()
    {
        // An empty text leaves the button's caption untouched instead of blanking it.
        if (ActionButtonText.Length > 0)
            ActionButton.Text = ActionButtonText;
        base.UpdateLocalization();
    }
}

/// <summary>The player's own rooms, and the way to a new one.</summary>
public sealed class OwnMapsPartialWidget : OwnedRoomsWithActionButtonPartialWidget, IOwnMapsPartialWidget
{
    public OwnMapsPartialWidget(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        if (!Constants.IsAlternativeDesign)
            return;
        ActionButton.DefaultColor = Constants.ButtonUnselectedColor;
        ActionButton.Label!.Color = Constants.WhiteLabelColor;
    }

    protected override string ActionButtonText => LangResources.OwnedRooms.Create;

    public void SetActionButtonEnabledState(bool isEnabled) => ActionButton.Enabled = isEnabled;
}

/// <summary>Rooms by a part of their name.</summary>
public sealed class FindRoomsPartialWidget : OwnedRoomsWithActionButtonPartialWidget, IFindRoomsPartialWidget
{
    [Specify("Input")] private readonly UIInputAdvanced _input = null!;

    public FindRoomsPartialWidget(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService) =>
        _input.SubmitHandlers.Add(OnActionButtonClicked);

    public string InputValue
    {
        // Trimmed, so a search for blanks counts as empty.
        get => _input.Value.Trim();
        set => _input.Value = value;
    }

    protected override string ActionButtonText => "";

    public override void Close()
    {
        _input.Value = "";
        base.Close();
    }

    /// <summary>
    /// Before the model is initialised there is no result to report, so the caption prompts for a
    /// name; afterwards an empty result says so.
    /// </summary>
    protected override string GetLabelText(IOwnedRoomsItemsListViewModel model) =>
        model.Initialized ? base.GetLabelText(model) : LangResources.OwnedRooms.FindByName;

    protected override void OnActionButtonClicked()
    {
        // Without a name the rooms stay, but the base method still clears the caption and raises
        // the event, so listeners must expect an empty InputValue.
        if (InputValue.Length > 0)
            List.PutAll();
        base.OnActionButtonClicked();
    }
}

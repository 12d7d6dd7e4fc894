using Voxmoor.Enums.View;

namespace Voxmoor.View.Shared.Options;

public interface IOptionsView : IView
{
    event Action<OptionsItemType>? ClickableOptionsItemClicked;

    /// <summary>The value is the key of the chosen one.</summary>
    event Action<OptionsItemType, int>? NamedValuesSliderOptionsItemChanged;

    /// <summary>The value is the slider's place from 0 to 1.</summary>
    event Action<OptionsItemType, float>? SliderOptionsItemChanged;

    /// <summary>Leaves the group behind the password.</summary>
    /// <returns>False when another group is open.</returns>
    bool CloseParentalControlGroup();

    void EnableUserProfile(bool enable);
    void HideGroupButtons();
    void ShowGroupButtons();

    /// <summary>Opens the item's group and lets the item blink.</summary>
    void HighlightItem(OptionsItemType itemType);

    /// <summary>Shows the present values of a set of options.</summary>
    void Initialize(OptionsItemType itemTypes);

    void SelectGroup(OptionsGroupType groupType);
    void SetChunkRentGroupState(bool enable);
    void SetInGameState(bool inGame);
    void SetOptionsItemState(OptionsItemType itemType, bool state);

    /// <summary>Fits the window, once, to the modes that there are.</summary>
    void SetOptionsSupport(GlobalGameType modes);
}

/*
 * Switches between the pages of the options window and lays them out. The table of groups pairs
 * each page with its button, and SelectGroup walks it to show one page and mark one button. Hiding
 * the button column widens the content, and its visibility also tells whether the window is in the
 * group behind the password. Changes of size or of the set of groups end in a new layout of the
 * tables.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Shared.Options;

public sealed partial class OptionsView
{
    private const int HighestGroupButton = 76;
    private const int RowGap = 6;

    private OptionsGroupType _selectedGroup = OptionsGroupType.Profile;

    public void SelectGroup(OptionsGroupType groupType)
    {
        _selectedGroup = groupType;
        foreach (var (group, parts) in _optionsGroups)
        {
            parts.First.SetActive(group == groupType);
            parts.Second?.SetColorsSelectedState(group == groupType);
        }

        // The rent group can be missing from the table, and then there is no page to lay out.
        if (_optionsGroups.ContainsKey(groupType))
            PageOf(groupType).GetComponent<Table>()!.Reposition();
        ShowStartOfPage();

        _groupLabel.Text = groupType switch
        {
            OptionsGroupType.ParentalControl => LangResources.ParentalControl.Name,
            OptionsGroupType.Profile => LangResources.Options.Profile,
            OptionsGroupType.GraphicsAndSound => LangResources.Options.Graphics,
            OptionsGroupType.Controls => LangResources.Options.Controls,
            OptionsGroupType.RentChunk => LangResources.ChunkRent.ChunkRentals,
            OptionsGroupType.TexturePack => LangResources.Options.TexturePack,
            _ => _groupLabel.Text,
        };
        // The first pack whose Value is false is taken as the present one and scrolled into view.
        // This follows ShowStartOfPage, which would otherwise undo it.
        if (groupType == OptionsGroupType.TexturePack && _texturePacks.Values.FirstOrDefault(static item => !item.Value) is { } current)
            _scrollView.CenterDelayed(current.Icon, true, true, 1);
        // Choosing a group ends any highlight, so an item has to be highlighted after this call.
        RemoveHighlights();
    }

    public void HideGroupButtons()
    {
        if (!_groupButtonsObject.SceneObject.ActiveSelf)
            return;
        _groupButtonsObject.SceneObject.SetActive(false);
        // A copy is changed, so that ShowGroupButtons can put back the untouched initial anchors.
        _groupsSprite.SetAnchorAdvanced(new AnchorAdvanced(_initialGroupsSpriteAnchors)
        {
            Left = _safeArea.Transform,
            LeftRelative = 0,
            LeftAbsolute = 0,
        });
    }

    public void ShowGroupButtons()
    {
        if (_groupButtonsObject.SceneObject.ActiveSelf)
            return;
        _groupButtonsObject.SceneObject.SetActive(true);
        _groupsSprite.SetAnchorAdvanced(_initialGroupsSpriteAnchors);
    }

    public bool CloseParentalControlGroup()
    {
        // A visible button column means that an ordinary group is open.
        if (_groupButtonsObject.SceneObject.ActiveSelf)
            return false;
        ShowGroupButtons();
        SelectGroup(OptionsGroupType.Profile);
        return true;
    }

    public void SetChunkRentGroupState(bool enable)
    {
        if (enable)
        {
            _optionsGroups.TryAdd(OptionsGroupType.RentChunk, new(_rentChunkGroup, _rentChunkGroupButton));
        }
        else
        {
            _optionsGroups.Remove(OptionsGroupType.RentChunk);
            // Once out of the table the page is no longer reached by SelectGroup, so it is
            // switched off here.
            _rentChunkGroup.SetActive(false);
        }

        _rentChunkGroupButton.Enabled = enable;
        ResizeGroupButtons();
    }

    /// <summary>
    /// The rent page is answered directly because its entry comes and goes; any other group must be
    /// in the table, or the lookup throws.
    /// </summary>
    private SceneObject PageOf(OptionsGroupType group) =>
        group == OptionsGroupType.RentChunk ? _rentChunkGroup : _optionsGroups[group].First;

    private void RemoveHighlights()
    {
        if (!_isAnyItemHighlighted)
            return;
        foreach (var item in _optionsItems.Values)
            item.Second.Highlighted = false;
        _isAnyItemHighlighted = false;
    }

    private void ResizeGroupButtons()
    {
        if (!IsShown || _groupsTable.GetChildren().Count is not (var buttons and > 0))
            return;
        // With a padding of 4, five buttons in a height of 400 get 80 - 8 = 72 each; in 600 they
        // would get 112 and are held to 76.
        var height = (int)(_groupButtons.Height / buttons - 2 * _groupsTable.Padding.Y);
        foreach (var group in _optionsGroups.Values)
        {
            if (group.Second?.Background is { } background)
                background.Height = Math.Min(HighestGroupButton, height);
        }

        _groupsTable.Reposition();
    }

    /// <summary>A page's columns share the width that there is.</summary>
    private void ResizeRows()
    {
        foreach (var page in (SceneObject[])[_profileGroup, _graphicsAndSoundGroup, _controlsGroup, _texturePackGroup, _rentChunkGroup, _parentalControlGroup])
        {
            var table = page.GetComponent<Table>()!;
            // A panel 1000 wide with two columns gives rows of 500 - 12 = 488, which leaves the
            // gap on both sides of each.
            foreach (var row in page.Transform.Children)
                row.SceneObject.GetComponent<Widget>()!.Width = (int)(_scrollView.Panel.Width / table.Columns) - 2 * RowGap;
            table.Reposition();
        }

        ShowStartOfPage();
    }

    private void ShowStartOfPage()
    {
        // Scrolling is stopped first, so that a running movement does not carry the page away from
        // its start.
        _scrollView.StopScroll();
        _scrollView.ResetPosition();
        _scrollView.MoveRelative(new Vector3(0, -0.25f, 0));
    }
}

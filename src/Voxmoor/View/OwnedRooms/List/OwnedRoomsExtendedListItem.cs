/*
 * Adds expiry, game type and owner's buttons to the basic room row. The constructor wires the
 * buttons to the inherited OnClicked and prepares two layouts for the inner sprite; Initialize
 * then fills the row and picks one of them by ownership. Joining, counters and name shortening
 * stay with the base class.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.OwnedRooms.List;

public interface IOwnedRoomsExtendedListItem : IOwnedRoomsListItem;

/// <summary>A room with all that is known of it. Its owner can change it from here.</summary>
public sealed class OwnedRoomsExtendedListItem : OwnedRoomsListItem, IOwnedRoomsExtendedListItem
{
    private const int RightEdge = -8;

    [Specify("DeleteButton")] private readonly UIButtonAdv _deleteButton = null!;
    [Specify("Delimiter")] private readonly Sprite _delimiter = null!;
    [Specify("EditButton")] private readonly UIButtonAdv _editButton = null!;
    [Specify("ExpiresLabel")] private readonly Label _expiresLabel = null!;
    [Specify("Inner")] private readonly Sprite _innerSprite = null!;
    [Specify("TypeLabel")] private readonly Label _typeLabel = null!;
    [Specify("InfoButton")] private readonly UIButtonAdv _infoButton = null!;
    [Specify("Highlight")] private readonly Sprite _highlight = null!;
    /// <summary>
    /// Both layouts are kept for the row's lifetime, because a reused row may go from an own room
    /// to someone else's and back.
    /// </summary>
    private readonly AnchorAdvanced _innerSpriteEditAnchors;
    private readonly AnchorAdvanced _innerSpriteReadAnchors;

    public OwnedRoomsExtendedListItem(
        [Resource("View/OwnedRooms/OwnedRoomsExtendedListItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _editButton.Clicked += () => OnClicked(OwnedRoomsAction.Edit);
        _deleteButton.Clicked += () => OnClicked(OwnedRoomsAction.Delete);
        _infoButton.Clicked += () => OnClicked(OwnedRoomsAction.Info);
        _innerSpriteEditAnchors = _innerSprite.GetAnchorsAdvanced();
        // Starts from the layout with buttons and moves only the right edge: it goes to the target
        // that the edit button's background is anchored to, 8 units inside it, covering the space
        // the hidden buttons would take.
        _innerSpriteReadAnchors = new AnchorAdvanced(_innerSpriteEditAnchors)
        {
            Right = _editButton.Background!.RightAnchor.Target,
            RightRelative = 1,
            RightAbsolute = RightEdge,
        };
    }

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        // The value must be a Room; null or another type throws, already in the base call.
        var room = (Room)value!;
        _expiresLabel.Text = $"{LangResources.OwnedRooms.Expire}: {room.DaysTillExpiration} {LangResources.Common.DaysBehind(room.DaysTillExpiration)}";
        _typeLabel.Text = $"{LangResources.OwnedRooms.Type}: [c][065515FF]{room.GameType.ToLocalizedString()}[/c]";
        _editButton.Enabled = _deleteButton.Enabled = _delimiter.Enabled = room.IsOwn;
        // Only an explicit true lights the highlight; null counts as not new.
        _highlight.Enabled = room.NewlyUploaded == true;
        _innerSprite.SetAnchorAdvanced(room.IsOwn ? _innerSpriteEditAnchors : _innerSpriteReadAnchors);
        Background.ResetAndUpdateAnchorsDelayed();
    }

    protected override IEnumerable<Label> GetLabels() => [_expiresLabel, _typeLabel, .. base.GetLabels()];

    /// <summary>
    /// The base constructor calls this before the constructor body here has run, so it may use the
    /// bound widgets but not the two anchor layouts, which are still null then.
    /// </summary>
    protected override void ChangeInterfaceDesign()
    {
        _typeLabel.Color = _expiresLabel.Color = Constants.BrownLabel;
        foreach (var button in (UIButtonAdv[])[_editButton, _deleteButton])
            button.DefaultColor = Constants.ButtonUnselectedColor;
        _innerSprite.Color = Constants.ButtonUnselectedColor;
        base.ChangeInterfaceDesign();
    }
}

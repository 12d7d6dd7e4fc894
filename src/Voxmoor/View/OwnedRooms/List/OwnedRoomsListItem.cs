/*
 * Shows one room in a pooled row: name, counters, like mark, access marks and landscape picture.
 * Initialize fills all but the picture, which the owning list sets afterwards through
 * SetTemplateSpriteName. The full name is kept apart from the label, because Shorten cuts the
 * label's text whenever its size changes and must start from the whole name each time. Clicks
 * leave through one event that carries the action; derived rows raise it for their own buttons.
 */
using System.Globalization;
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
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.OwnedRooms.List;

public interface IOwnedRoomsListItem : ILabelListItem
{
    new event Action<IOwnedRoomsListItem, OwnedRoomsAction>? Clicked;

    void SetTemplateSpriteName(int templateId, string unknownSpriteName);
}

/// <summary>A room of a public list; a click on it joins.</summary>
public class OwnedRoomsListItem : LabelListItem, IOwnedRoomsListItem
{
    private const string UnknownSpriteName = "Unknown";
    private const int OfficialTemplates = 100;

    private static readonly Color DislikeColor = Color.FromBytes(0xAD, 0xAD, 0xAD);
    /// <summary>
    /// Shared by all rows and replaced when the alternative design is applied, so Initialize must
    /// read it anew instead of keeping a copy.
    /// </summary>
    private static Color _likeColor = Color.FromBytes(0x25, 0xFF, 0x23);

    [Specify("EntriesLabel")] private readonly Label _entriesLabel = null!;
    [Specify("LikesLabel")] private readonly Label _likesLabel = null!;
    [Specify("LikeSprite")] private readonly Sprite _likeSprite = null!;
    [Specify("OnlineLabel")] private readonly Label _onlineLabel = null!;
    [Specify("UploadedMapSprite")] private readonly Sprite _uploadedMapSprite = null!;
    [Specify("ReadOnlySprite")] private readonly Sprite _readOnlySprite = null!;
    [Specify("TemplateSprite")] private readonly Sprite _templateSprite = null!;
    /// <summary>
    /// The name with its bold tags, as the label held it after the base Initialize. It is empty
    /// until then, which keeps Shorten idle.
    /// </summary>
    private string _fullName = "";
    /// <summary>
    /// Set while Shorten writes to the label, so that the size changes it causes don't start it
    /// again.
    /// </summary>
    private bool _isShortening;

    public OwnedRoomsListItem([Resource("View/OwnedRooms/OwnedRoomsListItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        Label.DimensionsChanged += Shorten;
        if (Constants.IsAlternativeDesign)
            ChangeInterfaceDesign();
    }

    public new event Action<IOwnedRoomsListItem, OwnedRoomsAction>? Clicked;

    private static string NumberColor => Constants.IsAlternativeDesign ? "[c][e1e1e1]" : "[c][000000]";

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        base.Initialize(parent, name, $"[b]{text}[/b]", value, fontType, scrollView, itemsWidth);
        _fullName = Label.Text;
        Shorten();
        var room = (Room)value!;
        _readOnlySprite.Enabled = !room.EditAccess;
        // Negative template ids mark uploaded maps.
        _uploadedMapSprite.Enabled = room.TemplateId < 0;
        _entriesLabel.Text = $"{LangResources.OwnedRooms.Entries}:{NumberColor} [b]{room.Visits}[/b]";
        _likesLabel.Text = $"{LangResources.OwnedRooms.Likes}:{NumberColor} [b]{room.Likes}[/b]";
        _onlineLabel.Text = $"([b]{room.Online}[/b])";
        // Three cases: null hides the mark, true shows it upright in the like colour, false shows
        // it upside down in grey.
        _likeSprite.Enabled = room.IsLiked != null;
        var isLiked = room.IsLiked == true;
        _likeSprite.Flip = isLiked ? PictureFlip.Nothing : PictureFlip.Vertically;
        _likeSprite.Color = isLiked ? _likeColor : DislikeColor;
    }

    public void SetTemplateSpriteName(int templateId, string unknownSpriteName)
    {
        // Tries the picture named after the id, then the caller's substitute, and falls back to
        // the built-in one only when both are missing.
        if (_templateSprite.TrySetSprite(templateId.ToString(CultureInfo.InvariantCulture)) || _templateSprite.TrySetSprite(unknownSpriteName))
            return;
        _templateSprite.SpriteName = UnknownSpriteName;
        // Ids from 100 to 199 are logged without their offset: 142 appears as 42, while 250 and 7
        // stay as they are.
        Log.Warn($"Unknown Map Region: {(templateId is >= OfficialTemplates and < 2 * OfficialTemplates ? templateId - OfficialTemplates : templateId)}");
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Without this a reused row would go on reporting to the handlers of its former use.
        Clicked = null;
    }

    protected override void ButtonOnClicked() => OnClicked(OwnedRoomsAction.Join);

    protected void OnClicked(OwnedRoomsAction action) => Clicked?.Invoke(this, action);

    protected override IEnumerable<Label> GetLabels() => [_entriesLabel, _likesLabel, _onlineLabel, .. base.GetLabels()];

    /// <summary>
    /// Runs inside the constructor, so overrides are called before their own constructor body.
    /// </summary>
    protected virtual void ChangeInterfaceDesign()
    {
        Label.Color = _likeColor = Constants.LabelColor;
        Button.DefaultColor = Constants.ButtonUnselectedColor;
        _likesLabel.Color = _entriesLabel.Color = Constants.BrownLabel;
        _readOnlySprite.Alpha = _uploadedMapSprite.Alpha = 0.8f;
    }

    /// <summary>What doesn't fit ends in dots. The new text may change the label's size again.</summary>
    private void Shorten()
    {
        if (_isShortening || _fullName.Length == 0)
            return;
        _isShortening = true;
        Label.Text = _fullName;
        // Both are lengths of the beginning, tags included: the search never cuts into the opening
        // tag, and the closing one is left out of the count.
        var (shown, tooLong) = ("[b]".Length, _fullName.Length - "[/b]".Length);
        if (Label.FittedText.Length < tooLong)
        {
            // Halves the gap until the longest beginning that fits along with its dots is found.
            // For "[b]ABCDEFGHIJ[/b]" the bounds start at 3 and 13; if 8 fits and 10 and 9 don't,
            // they end at 8 and 9 and the label reads "[b]ABCDE...".
            while (tooLong - shown > 1)
            {
                var half = (shown + tooLong) / 2;
                Label.Text = Beginning(half);
                // Equal lengths mean that nothing was cut off, dots included.
                if (Label.FittedText.Length == Label.Text.Length)
                    shown = half;
                else
                    tooLong = half;
            }

            Label.Text = Beginning(shown);
        }

        _isShortening = false;

        string Beginning(int length) => _fullName[..length].TrimEnd() + "...";
    }
}

/*
 * Fits a chat line to its text: the width it is given limits the label, and the size it reports is
 * the label's plus the background's margins. The row's value is a bool, true for the player's own
 * line; it picks the colour and, compared with the neighbour's value, decides on an extra gap.
 * Initialize therefore has to run before the row is placed beside another.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Shared.ListItems;

/// <summary>A speech bubble, as large as its text.</summary>
public sealed class ChatItem : LabelListItem, IChatItem
{
    private const float LabelShare = 0.9f;

    private static readonly Color OwnColor = Color.FromBytes(125, 163, 201);
    private static readonly Color OthersColor = Color.FromBytes(205, 217, 225);

    public ChatItem([Resource("View/Shared/ListItems/ChatItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        if (!Constants.IsAlternativeDesign)
            return;
        Background.Color = Constants.ButtonDefaultColor;
        Label.Color = Constants.LabelColor;
    }

    public int Offset { get; private set; }

    public override int Height => (int)Label.PrintedSize.Y + Background.TopAnchor.Absolute + Math.Abs(Background.BottomAnchor.Absolute);

    public override int Width => Math.Abs(Background.LeftAnchor.Absolute) + Background.RightAnchor.Absolute + Label.Width;

    [Specify("Background")]
    protected override Widget Background { get; set; } = null!;

    [Specify("Background")]
    protected override DragScroll UIDragScrollView { get; set; } = null!;

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView,
        int itemsWidth)
    {
        // The cast throws unless the value is a boxed bool, null included.
        Background.Color = (bool)value! ? OwnColor : OthersColor;
        // A pooled row may still carry the gap of its last use, and GetVerticalOffset writes it
        // only when the speaker changes.
        Offset = 0;
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
    }

    /// <summary>
    /// A width of 550 with side margins of 20 and 30 leaves 500, of which the label gets about 450.
    /// </summary>
    public override void SetWidth(int width) =>
        Label.Width = (int)((width - Math.Abs(Background.LeftAnchor.Absolute) - Background.RightAnchor.Absolute) * LabelShare);

    protected override int GetVerticalOffset(IListItem? last)
    {
        var offset = base.GetVerticalOffset(last);
        if (last == null || last.GetValue<bool>() == GetValue<bool>())
            return offset;
        Offset = UiExtensions.SmallMargin;
        return offset + Offset;
    }
}

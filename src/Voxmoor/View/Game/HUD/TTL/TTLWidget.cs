/*
 * Shows the remaining time of a chunk's rent, coloured by the rent's status, with a drop-down list
 * of actions and a badge that counts expired chunks. The owner fills the list with
 * SetDropDownListItems and pushes new texts and counts through the Update methods. Clicks and
 * state changes of the list are passed on through the two events until Release drops their
 * subscribers.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.TTL;

public interface ITTLWidget : IWidget
{
    event Action<RentChunkButtonType>? DropDownItemClicked;
    event Action<bool>? DropDownStateChange;

    ITransform DropDownTransform { get; }

    void HideDropDown();

    void SetDropDownListItems(IList<IDropDownItem<RentChunkButtonType>> items, bool hideDropDown);

    void UpdateExpiredChunksIndicator(int count);

    void SetHudColors(Color color);

    void UpdateTTLInfo(string ttl, ChunkRentStatus status);
}

/// <summary>How long the chunk lasts that the player stands in, with the actions of renting.</summary>
public sealed class TTLWidget : Widget, ITTLWidget
{
    [Specify("Button", CreateIfMissing = true)] private readonly FancyDropDown<RentChunkButtonType> _dropDown = null!;
    [Specify("Notification")] private readonly SceneObject _expiredChunksBadge = null!;
    [Specify("Notification/Label")] private readonly Label _expiredChunksLabel = null!;
    [Specify("Frame")] private readonly Sprite _frame = null!;
    [Specify("Label")] private readonly Label _ttlLabel = null!;

    public TTLWidget([Resource("View/Game/HUD/TTL", ScenePath = HudPaths.Hud)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        // Keeps the anchors when the size changes; the base class would otherwise drop them the
        // first time.
        SetAnchorNull = false;
        _dropDown.Clicked += type =>
        {
            // Subscribers hear of the click before the list is told to close.
            DropDownItemClicked?.Invoke(type);
            HideDropDown();
        };
        _dropDown.DropDownStateChanged += open => DropDownStateChange?.Invoke(open);
        _expiredChunksBadge.SetActive(false);
    }

    public event Action<RentChunkButtonType>? DropDownItemClicked;
    public event Action<bool>? DropDownStateChange;

    public ITransform DropDownTransform => _dropDown.ItemsTransform;

    protected override bool HasLegacyAlignment => false;

    public override void SetAnchor(UIWidget parent) => UiWidget.SetUnifiedAnchor(parent.Transform, [0, 0, 0, 0], UiExtensions.AnchorRelative.LeftRightTop);

    public override void SetScale(float scale) => base.SetScale(Ipad2048Scale.X * scale);

    public override void Show()
    {
        // Closed before the widget appears, so that a list left open earlier doesn't come back
        // with it.
        HideDropDown();
        base.Show();
    }

    public void HideDropDown() => _dropDown.Close();

    public void SetDropDownListItems(IList<IDropDownItem<RentChunkButtonType>> items, bool hideDropDown)
    {
        _dropDown.Initialize(items, DropDownPosition.Below);
        if (hideDropDown)
            HideDropDown();
        if (LocalizationService != null)
            _dropDown.Button.Transform.ChangeFont(LocalizationService.LabelFont);
    }

    public void UpdateExpiredChunksIndicator(int count)
    {
        _expiredChunksBadge.SetActive(count > 0);
        // This reaches the items that are in the list now. A list set later doesn't take the state
        // over from here, so the count has to be given again.
        foreach (var item in _dropDown.Items.OfType<IRentChunkButtonTypeDropDownItem>().Where(item => item.Model == RentChunkButtonType.ChunkList))
            item.EnableExpiredChunksNotification(count > 0);
        // At 0 the badge is hidden, so its old number can stay.
        if (count != 0)
            _expiredChunksLabel.Text = $"{count}";
    }

    public void SetHudColors(Color color)
    {
        // The frame's colour stands for the label's too, because both are set together below.
        // Colouring the label alone elsewhere would make this check misleading.
        if (_frame.Color == color)
            return;
        _ttlLabel.Color = _frame.Color = color;
    }

    public void UpdateTTLInfo(string ttl, ChunkRentStatus status)
    {
        _ttlLabel.Text = ttl;
        SetHudColors(HudColors.Of(status));
    }

    /// <summary>
    /// The drop-down's own handlers stay attached, but with both events emptied they have nobody
    /// left to call.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        (DropDownItemClicked, DropDownStateChange) = (null, null);
        return base.Release();
    }
}

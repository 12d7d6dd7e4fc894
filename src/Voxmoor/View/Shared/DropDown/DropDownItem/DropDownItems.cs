/*
 * Builds the concrete drop-down rows on DropDownItem in two steps: one adds a light and a dark
 * background, the next an icon. The sealed classes bind a model type to a template, and some add
 * controls of their own, such as a price or a notification mark. Items are reused through a pool,
 * whose reset in DropDownItem doesn't know these additions, so they have to be set anew for each
 * use, as the notification mark is in Initialize.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Shared.DropDown.DropDownItem;

public abstract class ColorDropDownItem<T> : DropDownItem<T>, IColorDropDownItem<T>
{
    private readonly Color _lightColor = new(0.4f, 0.4f, 0.4f);
    /// <summary>
    /// The colour the template's button has when the item is made, read before SetBackgroundColor
    /// can change it, so dark means a return to the template's look.
    /// </summary>
    private readonly Color _darkColor;

    protected ColorDropDownItem(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService) =>
        _darkColor = BackgroundColor;

    public virtual void SetBackgroundColor(bool isLight) => BackgroundColor = isLight ? _lightColor : _darkColor;
}

public abstract class IconDropDownItem<T>(TestableSceneObject obj, ILocalizationService localizationService)
    : ColorDropDownItem<T>(obj, localizationService), IIconDropDownItem<T>
{
    [Specify("Icon")] private readonly Sprite _icon = null!;

    /// <summary>
    /// Goes through the Initialize of DropDownItem without a colour, so the label gets no tint. A
    /// string as fourth argument picks this overload; a colour picks the other, which leaves the
    /// icon as it was.
    /// </summary>
    public virtual void Initialize(ITransform parent, T model, string name, string spriteName)
    {
        Initialize(parent, model, name);
        _icon.SpriteName = spriteName;
    }
}

/// <summary>
/// The model is a string, which DropDownItem compares as it is with the engine font languages; the
/// shown name plays no part in that.
/// </summary>
public sealed class StringDropDownItem([Resource("View/Shared/DropDown/StringDropDownItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : ColorDropDownItem<string>(obj, localizationService), IStringDropDownItem;

public sealed class ChatTypeDropDownItem([Resource("View/Shared/DropDown/StringDropDownItem")] TestableSceneObject obj,
    ILocalizationService localizationService)
    : ColorDropDownItem<ChatType>(obj, localizationService), IChatTypeDropDownItem;

public sealed class ClanRoleDropDownItem([Resource("View/Shared/DropDown/FineDropDownItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : ColorDropDownItem<ClanRole>(obj, localizationService), IClanRoleDropDownItem;

public sealed class DropDownPriceItem([Resource("View/Shared/DropDown/DropDownPriceItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : ColorDropDownItem<string>(obj, localizationService), IDropDownPriceItem
{
    [Specify("Price/Icon")] private readonly Sprite _currencyIcon = null!;
    [Specify("NameLabel")] private readonly Label _nameLabel = null!;
    [Specify("Price")] private readonly SceneObject _priceGO = null!;
    [Specify("Price/Label")] private readonly Label _priceLabel = null!;

    /// <summary>
    /// Price and name are switched together, so that the name can take the room that a hidden price
    /// leaves.
    /// </summary>
    public void EnablePrice(bool enable)
    {
        _priceGO.SetActive(enable);
        // The name ends where the price begins.
        _nameLabel.RightAnchor.Relative = enable ? 0 : 1;
    }

    /// <summary>
    /// Fills the price without showing it; that is left to EnablePrice. The number has no digit
    /// grouping: 1500000 stays 1500000.
    /// </summary>
    public void SetPrice(Currency currency, long price)
    {
        _priceLabel.Text = $"{price}";
        _currencyIcon.SpriteName = Money.GetSpriteName(currency);
    }
}

public sealed class HudDropDownItem([Resource("View/Shared/DropDown/HUDDropDownItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : IconDropDownItem<HudDropDownButtonType>(obj, localizationService), IHudDropDownItem
{
    [Specify("Notification")] private readonly Sprite _notification = null!;

    public void ShowNotification(bool state) => _notification.Enabled = state;

    public override void Initialize(ITransform parent, HudDropDownButtonType model, string name, string spriteName)
    {
        base.Initialize(parent, model, name, spriteName);
        // A reused item may still show the mark of its last use.
        ShowNotification(false);
    }
}

public sealed class RentChunkButtonTypeDropDownItem(
    [Resource("View/Shared/DropDown/HUDDropDownItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : IconDropDownItem<RentChunkButtonType>(obj, localizationService), IRentChunkButtonTypeDropDownItem
{
    [Specify("Notification")] private readonly Sprite _notification = null!;

    public void EnableExpiredChunksNotification(bool state) => _notification.Enabled = state;

    public override void Initialize(ITransform parent, RentChunkButtonType model, string name, string spriteName)
    {
        base.Initialize(parent, model, name, spriteName);
        // Cleared at the end of each initialization, so an owner has to turn the mark on
        // afterwards, not before.
        EnableExpiredChunksNotification(false);
    }
}

public sealed class SpawnZoneDropDownItem([Resource("View/Shared/DropDown/SpawnZoneDropDownItem")] TestableSceneObject obj,
    ILocalizationService localizationService)
    : IconDropDownItem<pSpawnZone>(obj, localizationService), ISpawnZoneDropDownItem;

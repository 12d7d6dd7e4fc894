/*
 * Sets the contract between a drop-down and its pooled choices: an item is initialized under a
 * parent with a model and a name, reports a click through an event that carries a T, and can be
 * selected or disabled. The later interfaces add a background colour, then an icon, or bind T to a
 * concrete type, some with a price or a notification. Since they all extend the colour interface,
 * a list can test an item for it before setting a shade.
 */
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Shared.DropDown.DropDownItem;

/// <summary>One choice of a drop-down.</summary>
public interface IDropDownItem<T> : IPoolable, ITestableComponent, IReleasable
{
    event Action<T>? Clicked;

    Color BackgroundColor { get; }
    bool Disabled { get; set; }
    int Height { get; }
    T Model { get; }

    /// <summary>Marked as the present choice.</summary>
    bool Selected { get; set; }

    void Initialize(ITransform parent, T model, string name, Color? labelColor = null);

    /// <summary>Stretches the item across a widget.</summary>
    void SetAnchor(Transform target);

    void SetWidth(int width);

    void UpdateText(T model, string name, Color? labelColor = null);

    /// <param name="additionalHeight">How much higher than it looks the item is for clicks.</param>
    void UpdateColliderSize(int additionalHeight);
}

public interface IColorDropDownItem<T> : IDropDownItem<T>
{
    void SetBackgroundColor(bool isLight);
}

public interface IIconDropDownItem<T> : IColorDropDownItem<T>
{
    /// <summary>
    /// A call with a string in fourth place binds here; one with a Color, or with three arguments,
    /// goes to the inherited overload.
    /// </summary>
    void Initialize(ITransform parent, T model, string name, string spriteName);
}

public interface IStringDropDownItem : IColorDropDownItem<string>;

public interface IChatTypeDropDownItem : IColorDropDownItem<ChatType>;

public interface IClanRoleDropDownItem : IColorDropDownItem<ClanRole>;

public interface IDropDownPriceItem : IColorDropDownItem<string>
{
    void EnablePrice(bool enable);

    void SetPrice(Currency currency, long price);
}

public interface IHudDropDownItem : IIconDropDownItem<HudDropDownButtonType>
{
    /// <summary>Marks the entry as having news.</summary>
    void ShowNotification(bool state);
}

public interface IRentChunkButtonTypeDropDownItem : IIconDropDownItem<RentChunkButtonType>
{
    void EnableExpiredChunksNotification(bool state);
}

public interface ISpawnZoneDropDownItem : IIconDropDownItem<pSpawnZone>;

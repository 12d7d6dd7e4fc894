/*
 * Keeps the price on the form's positive button and the list of game types in step with the room
 * that is being made or edited. SetEditRoomPrice stores the price, and UpdatePositiveButtonPrice
 * derives from it whether the button works, which game type is displayed and what amount the
 * button carries. Show runs UpdatePositiveButton, InitializeChangeGameModeDropDown and
 * UpdatePositiveButtonPrice in this order, and a pick from the list comes in through
 * ChooseGameType. _lastGameType holds the kind that the room had when the form opened; in Edit a
 * choice is compared with it.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.OwnedRooms.Partial;

public sealed partial class CreateOwnedRoomPartialWidget
{
    private const int PriceTagWidth = 90;
    private const int CaptionMargin = 5;

    private static readonly GameType[] GameTypes = [GameType.Survival, GameType.Creative];

    [Specify("PositiveButton")] private readonly UIButtonAdv _positiveButton = null!;
    [Specify("PositiveButton/Price")] private readonly SceneObject _priceTag = null!;
    [Specify("PositiveButton/Price/Label")] private readonly Label _priceLabel = null!;
    [Specify("PositiveButton/Price/Icon")] private readonly Sprite _currencyIcon = null!;

    private readonly IPoolableFactory<IDropDownPriceItem> _priceItems;
    private Money? _editRoomPrice;
    private GameType _lastGameType;

    public void SetEditRoomPrice(Money? price)
    {
        _editRoomPrice = price;
        UpdatePositiveButtonPrice();
    }

    /// <summary>A player without a free place for a room buys one with it.</summary>
    private void UpdatePositiveButton()
    {
        var needsSlot = _editType != OwnedRoomsEditType.Edit && Account.RoomsLimitReached;
        ShowPriceTag(needsSlot);
        if (!needsSlot)
            return;
        _priceLabel.Enabled = _currencyIcon.Enabled = _editRoomPrice != null;
        if (_editRoomPrice is { } price)
            SetPositiveButtonPrice(price);
        else
            _positiveButton.IsActive = false;
    }

    /// <summary>The change to creative is free.</summary>
    private static long AmountFor(GameType type, Money price) => type == GameType.Survival ? price.Amount : 0;

    /// <summary>
    /// Gives the former items back before it makes new ones, so it can run again whenever the price
    /// changes. Each item's key is the enum member's name, which ChooseGameType parses again.
    /// </summary>
    private void InitializeChangeGameModeDropDown()
    {
        _priceItems.PutAll();
        var items = new List<IDropDownItem<string>>();
        foreach (var type in GameTypes)
        {
            var item = _priceItems.Create();
            item.Initialize(_gameTypeDropDown.ItemsTransform, $"{type}", type.ToLocalizedString(), _gameTypeDropDown.LabelColor);
            // Prices belong to a change of an existing room; a new room pays the same for either
            // kind, so its items show none.
            item.EnablePrice(_editRoomPrice != null && _editType == OwnedRoomsEditType.Edit);
            if (_editRoomPrice is { } price)
                item.SetPrice(price.Currency, AmountFor(type, price));
            items.Add(item);
        }

        _gameTypeDropDown.Initialize(items, DropDownPosition.Below);
        _gameTypeDropDown.Close();
    }

    private void UpdatePositiveButtonPrice()
    {
        var isEdit = _editType == OwnedRoomsEditType.Edit;
        // A new room needs a price just when the limit is reached; an edit can be saved without
        // one.
        var isUsable = isEdit || _editRoomPrice != null || !Account.RoomsLimitReached;
        _positiveButton.IsActive = isUsable;
        _priceLabel.Enabled = _currencyIcon.Enabled = _editRoomPrice != null;
        if (isEdit)
            InitializeChangeGameModeDropDown();
        _gameTypeDropDown.Active = _editRoomPrice != null;
        if (_editRoomPrice is not { } price)
        {
            if (_gameTypeDropDown.Items.Count > 0)
                ShowGameType(_lastGameType);
            return;
        }

        // The items were made anew and don't know the choice.
        var type = _currentRoom.HasGameMode || !isEdit ? _currentRoom.GameMode.ToGameType() : _lastGameType;
        if (_gameTypeDropDown.Items.Count > 0)
            ShowGameType(type);
        // A new room pays for its place, whatever its kind: a price of 0 would be charged in full.
        SetPositiveButtonPrice(isEdit ? price with { Amount = AmountFor(type, price) } : price);
        if (isEdit)
            ShowPriceTag(true);
    }

    private void ChooseGameType(string key)
    {
        // The key is a GameType name, parsed as pGameMode without regard to case, so both enums
        // must keep matching member names; an unknown name throws.
        _currentRoom.GameMode = Enum.Parse<pGameMode>(key, true);
        var type = _currentRoom.GameMode.ToGameType();
        ShowGameType(type);
        EnableSurvivalDependentSettings(type == GameType.Survival);
        if (_editType != OwnedRoomsEditType.Edit)
            return;
        UpdatePositiveButtonPrice();
        // Must follow UpdatePositiveButtonPrice, which in Edit shows the tag whenever there is a
        // price. For a Survival room with a price, picking Creative leaves the tag on with 0, and
        // picking Survival again hides it.
        ShowPriceTag(type != _lastGameType);
    }

    /// <summary>The caption makes room for it.</summary>
    private void ShowPriceTag(bool isShown)
    {
        _priceTag.SetActive(isShown);
        // Negative offsets pull the caption's right edge inwards: by 90 beside the tag, by 5
        // without it.
        _positiveButton.Label!.RightAnchor.Absolute = isShown ? -PriceTagWidth : -CaptionMargin;
    }

    private void ShowGameType(GameType type) => _gameTypeDropDown.Update($"{type}", type.ToLocalizedString());

    private void SetPositiveButtonPrice(Money price)
    {
        _priceLabel.Text = $"{price.Amount}";
        _currencyIcon.SpriteName = price.GetSpriteName();
    }
}

/*
 * Edits the player's clan in the form inherited from CreateClanController, shows what the edits
 * cost and sends only the fields that differ. ShowMyClanInfo resets the state of one editing
 * session; RefreshView fills the form and fetches the current logo. ClanIconEditorController
 * reports a composed logo through UpdateClanLogo, while the picture itself is read from Icon. The
 * positive button sends what Changes collects, and the window closes once the clan's update
 * arrives.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using Voxmoor.Controller.Clans.IconEditor;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Tools.Utils.Textures;
using Voxmoor.Tools.Utils.Textures.Data;

namespace Voxmoor.Controller.Clans;

public interface IEditClanController
{
    void ShowMyClanInfo();

    void CloseView();

    /// <summary>Takes the logo that the player has just composed.</summary>
    void UpdateClanLogo();
}

/// <summary>Changes the player's clan. Some changes cost something, and only changes are sent.</summary>
public sealed class EditClanController(
    IClansService clansService, ISpinnerController spinnerController, LazyInject<IClanIconCreationService> clanIconCreationService, IAccount account,
    LazyInject<ClanIconEditorController> clanIconEditorController, IClanLogosContainer clanLogosContainer)
    : CreateClanController(clansService, spinnerController, clanIconCreationService, account, clanIconEditorController), IEditClanController
{
    /// <summary>
    /// Null until the current logo has arrived; until then IsNewLogo answers false and a composed
    /// logo adds nothing to the price.
    /// </summary>
    private TextureInfo? _logoInfo;
    private bool _isLogoUpdated;
    /// <summary>
    /// True from the sending of the changes until the clan is updated or the action fails. It
    /// blocks a second click and lets OnMyClanUpdated close the window.
    /// </summary>
    private bool _isSettingsChanged;
    /// <summary>
    /// Cleared by the first RefreshView of a session, so that a later one doesn't overwrite what
    /// the player has typed.
    /// </summary>
    private bool _shouldRefreshMyClanInfo;

    protected override MessageType Request => MessageType.UpdateClanAction;

    protected override bool IsRecruitmentCancellationCheckboxActive => true;

    protected override Texture2D? Logo => _isLogoUpdated ? Icon.FinalIconTexture : _logoInfo?.Texture;

    private static IServicesShop? Shop => SharedLoggedInContext.Instance.ServicesShop;

    public void ShowMyClanInfo()
    {
        // A repeated call must not reset an open session: it would forget the composed logo and a
        // save under way.
        if (IsShown)
            return;
        (_isSettingsChanged, _shouldRefreshMyClanInfo, _isLogoUpdated, _logoInfo) = (false, true, false, null);
        ShowView();
    }

    public void UpdateClanLogo()
    {
        if (!IsShown)
            return;
        View.SetLogoIcon(Icon.FinalIconTexture);
        _isLogoUpdated = true;
        UpdatePositiveButtonPrice();
    }

    protected override async void RefreshView()
    {
        var clan = ClansService.MyClanInfo;
        if (_shouldRefreshMyClanInfo)
        {
            _shouldRefreshMyClanInfo = false;
            View.SetInitialView(clan);
            View.SetWindowName(LangResources.Clans.EditClanWindowName);
            View.SetPositiveButtonName(LangResources.Clans.SaveButton);
            View.SetLanguage(clan.Language);
        }

        UpdatePrices();
        var logo = await clanLogosContainer.GetIconAsync(clan.LogoId);
        // The price of a new one depends on it, also when that is being composed at the moment.
        _logoInfo = logo;
        if (!IsShown)
            return;
        // The player may have composed a new one while the old one was on its way.
        if (!_isLogoUpdated)
            View.SetLogoIcon(logo.Texture);
        // Only now can IsNewLogo compare with the old picture, so a logo composed during the wait
        // gets its price here.
        UpdatePositiveButtonPrice();
    }

    protected override void OnShopUpdated() => UpdatePrices();

    protected override void OnMyClanUpdated()
    {
        // Without a save under way, a clan update leaves the window and the player's input alone.
        if (!_isSettingsChanged)
            return;
        _isSettingsChanged = false;
        CloseView();
    }

    protected override void ViewOnNameOrTagInputChanged()
    {
        base.ViewOnNameOrTagInputChanged();
        UpdatePositiveButtonPrice();
    }

    protected override void UpdatePositiveButtonPrice()
    {
        var clan = ClansService.MyClanInfo;
        // Starts from zero because each call sums up anew. If renaming costs 100 and a new tag 50,
        // changing both gives 150, and typing the old name again brings it back to 50.
        TotalPrice = 0;
        if (View.ClanNameInputText != clan.Name)
            TotalPrice += AmountOf(Shop?.GetRenameClan());
        if (View.TagInputText != clan.Tag)
            TotalPrice += AmountOf(Shop?.GetClanTagChange());
        if (_isLogoUpdated && IsNewLogo())
            TotalPrice += AmountOf(Shop?.GetClanCustomImage());
        View.SetPositiveButtonPrice(TotalPrice);
    }

    protected override void HandleActionError(ActionFailedSignal signal)
    {
        // Unlocks the positive button, so that the player can try again after a failed save.
        if (signal.ActionType == pMessage.Types.Type.UpdateClanAction)
            _isSettingsChanged = false;
        base.HandleActionError(signal);
    }

    protected override void HandlePositiveButtonClick()
    {
        if (_isSettingsChanged)
            return;
        var changes = Changes();
        // With nothing to save, or for anyone but the leader, the button merely closes the window.
        if (changes == null || Account.ClanRole != ClanRole.Leader)
        {
            CloseView();
            return;
        }

        _isSettingsChanged = true;
        SpinnerController.ShowShortWait(Request);
        ClansService.UpdateClanSettings(changes);
    }

    /// <summary>
    /// A shop, item or price that is missing counts as 0; OnShopUpdated computes the sum again.
    /// </summary>
    private static long AmountOf(ShopItem? item) => item?.Price?.Amount ?? 0;

    private void UpdatePrices()
    {
        View.SetEditLogoPrice(Shop?.GetClanCustomImage()?.Price, false);
        View.SetEditClanNamePrice(Shop?.GetRenameClan()?.Price, false);
        View.SetEditClanTagPrice(Shop?.GetClanTagChange()?.Price, false);
        UpdatePositiveButtonPrice();
    }

    private bool IsNewLogo()
    {
        if (_logoInfo is not { } before)
            return false;
        // A clan without a picture has nothing to compare with, so whatever was composed is new.
        if (before.Texture == null)
            return true;
        // The composed icon is compared in its resized form; that texture serves only this
        // comparison and is destroyed before returning.
        var now = Icon.GetTextureResizedViaMipMap();
        var isNew = !TextureUtils.CompareTextures(before.Texture, now);
        now.Destroy();
        return isNew;
    }

    /// <returns>None when everything is as it was.</returns>
    private pClan? Changes()
    {
        var before = ClansService.MyClanInfo;
        // The id is set in any case; the other fields only when they differ, so an unset field
        // means no change.
        var clan = new pClan { Id = before.Id };
        var isChanged = false;
        Compare(View.ClanNameInputText, before.Name, value => clan.Name = value);
        Compare(View.TagInputText, before.Tag, value => clan.Tag = value);
        Compare(View.SelectedLanguage, before.Language, value => clan.Language = value);
        Compare(View.AutoJoinCheckboxValue, before.IsAutoJoined, value => clan.IsAutoJoined = value);
        Compare(View.CancelRecruitmentCheckboxValue, before.IsRecruitmentCancelled, value => clan.IsClosed = value);
        Compare(View.DescriptionInputText, before.Description, value => clan.Description = value);
        if (_isLogoUpdated)
        {
            // Composing a logo counts as a change without comparing pixels; IsNewLogo decides only
            // about the price.
            clan.Image = Google.Protobuf.ByteString.CopyFrom(Icon.EncodeTextureToPng());
            isChanged = true;
        }

        return isChanged ? clan : null;

        void Compare<T>(T now, T then, Action<T> set)
        {
            if (Equals(now, then))
                return;
            set(now);
            isChanged = true;
        }
    }
}

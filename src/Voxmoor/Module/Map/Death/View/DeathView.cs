/*
 * Drives the death window from the death model, the player, the shop and the ads manager. The
 * constructor connects the buttons to DeathController, except for the two that open and close the
 * panel of ways back, which the view handles itself. Show closes that panel and then calls Update,
 * and OnVisible calls Update too. Update reads the model afresh and lets UpdateButtons turn the
 * RespawnSettings flags into enabled buttons. No subscription to the model is made here, so a
 * later change appears only after another Update.
 */
using Testables.Interface;
using Voxmoor.Ads;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Death.Controller;
using Voxmoor.Module.Map.Death.Model;
using Voxmoor.Service;
using Voxmoor.Service.Localization;
using Voxmoor.View;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Module.Map.Death.View;

/// <summary>Tells how the player died, over the place where it happened, and offers the ways back.</summary>
public sealed class DeathView : View<DeathTemplate>
{
    /// <summary>Template units of one unit of the icon.</summary>
    private const float PotionScale = 3.75f;
    private const int PotionDepth = 30;

    private readonly IDeath _model;
    private readonly IAdsManager _adsManager;
    private readonly IPlayer _player;

    public DeathView(DeathTemplate template, IGenericFactory<IToolIcon> toolIconFactory, IItemSet itemSet, DeathController controller,
        ILocalizationService localizationService, IDeath model, IAdsManager adsManager, IPlayer player) : base(template, localizationService)
    {
        (_model, _adsManager, _player) = (model, adsManager, player);
        template.RespawnAtHomePointButton.Clicked += controller.OnHomePointRespawnClicked;
        template.PlaySurvivalButton.Clicked += controller.OnPlaySurvivalClicked;
        template.RespawnForAdsButton.Clicked += controller.OnDeathPlaceForAdsRespawn;
        template.RespawnForMoneyButton.Clicked += controller.OnDeathPlaceForMoneyRespawn;
        template.ProtectInventoryButton.Clicked += controller.OnProtectInventoryButtonClicked;
        template.RespawnOnSpawnZoneButton.Clicked += controller.OnRespawnOnSpawnZoneClicked;
        // Same handler as the spawn zone button: with no options to choose from, the plain respawn
        // leads there.
        template.RespawnButton.Clicked += controller.OnRespawnOnSpawnZoneClicked;
        template.MenuButton.Clicked += controller.OnMenuButtonClicked;
        template.ChangeSkinButton.Clicked += controller.ShowSkinCategory;
        template.RespawnOptionsButton.Clicked += ToggleRespawnOptionsView;
        template.CloseButton.Clicked += ToggleRespawnOptionsView;

        var potion = toolIconFactory.Create();
        // The icon hangs below InventoryProtection, so it appears and vanishes with that object
        // when Update switches it.
        potion.SetParent(template.InventoryProtection);
        potion.Initialize(new MapItem(itemSet[Ids.InventoryProtectionPotionId], null, null, null, null), 1);
        potion.SetLocalScale(PotionScale);
        potion.UpdateDepth(PotionDepth);
        Invalidate();
    }

    public override bool SupportsBanner => false;

    public override bool ShowsGameCamera() => true;

    public void Show()
    {
        // The panel may still be open from the death before, so each showing starts with it
        // closed.
        Template.RespawnContainer.SetActive(false);
        Update();
    }

    public void Update()
    {
        var settings = _model.RespawnSettings;
        Template.MessageLabel.Text = _model.DeathMessage;
        Template.CoordinateLabel.Text = _model.DeathCoordinate;
        UpdateButtons(settings);
        Template.InventoryProtection.SetActive(settings.HasFlag(RespawnSettings.InventoryPotion));
        // The exact opposite of the condition above, which keeps the picture and the potion from
        // showing together.
        Template.RespawnImage.SetActive(!settings.HasFlag(RespawnSettings.InventoryPotion));
    }

    /// <summary>
    /// Flips the present state, so one handler serves both the button that opens the panel and the
    /// one that closes it.
    /// </summary>
    public void ToggleRespawnOptionsView() => Template.RespawnContainer.SetActive(!Template.RespawnContainer.ActiveSelf);

    protected override void OnVisible()
    {
        base.OnVisible();
        Update();
    }

    /// <summary>There is no way around this window.</summary>
    protected override void OnEscapePressed()
    {
    }

    private void UpdateButtons(RespawnSettings settings)
    {
        // Any shared bit is enough here, whereas HasFlag would demand all bits of HasOptions,
        // should it combine several.
        var hasOptions = (settings & RespawnSettings.HasOptions) != 0;
        Template.RespawnButton.Enabled = !hasOptions;
        Template.RespawnOptionsButton.Enabled = hasOptions;
        Template.RespawnAtHomePointButton.Enabled = settings.HasFlag(RespawnSettings.RespawnAtHomePoint);
        Template.PlaySurvivalButton.Enabled = settings.HasFlag(RespawnSettings.PlaySurvival);
        Template.RespawnOnSpawnZoneButton.Enabled = settings.HasFlag(RespawnSettings.SpawnZone);

        // Null when there is no shop or no offer for this respawn; the money button then stays
        // disabled.
        var price = SharedLoggedInContext.Instance.ServicesShop?.GetRespawnAtDeathPoint()?.RequirePrice;
        // Readiness of the ad is sampled at this moment. An ad that becomes ready later changes
        // the button only at the next Update.
        var forAds = settings.HasFlag(RespawnSettings.RespawnAtDeathPointForAds) && _player.CanRespawn && _adsManager.IsRewardedAdReady;
        Template.RespawnForAdsButton.Enabled = forAds;
        // The ad goes before money, so the two are never enabled together. With both flags set, a
        // price and CanRespawn true, a ready ad enables the ads button and a missing ad the money
        // button. With CanRespawn false, both are disabled.
        Template.RespawnForMoneyButton.Enabled =
            settings.HasFlag(RespawnSettings.RespawnAtDeathPointForMoney) && price != null && _player.CanRespawn && !forAds;
        // Looks at the flags alone, not at ad, price or CanRespawn. It is therefore shown even
        // when both buttons above are disabled, and its label is then what the player sees.
        Template.UnavailableRespawnAtDeathPoint.SetActive(
            (settings & (RespawnSettings.RespawnAtDeathPointForAds | RespawnSettings.RespawnAtDeathPointForMoney)) != 0);
        // Has to follow the Enabled changes, so that the grid is laid out by the present state of
        // the buttons.
        Template.RespawnWays.Reposition();
        // Without a price the icon and label keep their former values, while the money button is
        // already disabled.
        if (price is not { } money)
            return;
        Template.CurrencyIcon.SpriteName = money.GetSpriteName();
        Template.PriceLabel.Text = $"{money.Amount}";
    }
}

/*
 * Extends the common HUD with the bars and windows of a game in which players can be hurt. Values
 * come in through the setters and through signals, whose handlers read the player again and pass
 * the numbers to the bar controllers in _survival. Because the bars share the space above the
 * hotbar, a change of value or visibility is followed by UpdateVerticalOffset,
 * UpdateDebugPanelAnchors or both, which work out the layout from what the bars hold at that
 * moment. The quest bar is made lazily, and the status effects hang from it while it is shown.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Controller.Game.HUD.PositionInfo;
using Voxmoor.Controller.Game.HUD.StatusEffects;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Protocol;
using Voxmoor.Signals.Achievements.Model;
using Voxmoor.Signals.DailyQuests.Model;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>Adds hearts, hunger, armour, air and effects.</summary>
public class SurvivalHUDController : HUDController, ISurvivalHUDController
{
    private const int FlashMilliseconds = 150;

    private readonly SurvivalHUDServices _survival;
    private bool _isInBattle;
    private bool _isStatusEffectAvailable;

    public SurvivalHUDController(IPositionInfoController positionInfoController, HUDServices services, SurvivalHUDServices survivalServices)
        : base(positionInfoController, services)
    {
        _survival = survivalServices;
        // Taken back in Release; the service would otherwise keep a reference to this HUD.
        _survival.InventoryProtectionService.BuyPotionSuggestionAgreed += ShowProtectionPotion;
    }

    /// <summary>
    /// Keeps no handlers of its own: they go straight to the regions window, so whoever subscribes
    /// must also unsubscribe.
    /// </summary>
    public event Action<WindowButtonType, pMapRegion?>? MapRegionsWindowClosed
    {
        add => _survival.RegionsMapViewController.Closed += value;
        remove => _survival.RegionsMapViewController.Closed -= value;
    }

    protected StatusEffectsWidgetController StatusEffects => _survival.StatusEffectsWidgetController;

    /// <summary>What hangs below the buttons at the upper right.</summary>
    protected Sprite TopButtonsBackground => !TouchMode.IsOn
        ? TopButtonsController.HelpButtonsBackground : TopButtonsController.MenuButtonsBackground;

    /// <summary>
    /// Null until the lazy controller has its value. Layout, showing and release ask through here
    /// so as not to bring the bar into being; only UpdateDailyQuestProgressBar reads Value without
    /// this check.
    /// </summary>
    private Quest.IQuestProgressBarController? QuestBar =>
        _survival.QuestProgressBarController.HasValue ? _survival.QuestProgressBarController.Value : null;

    public override void Initialize(IHUDInitializer hudInitializer)
    {
        base.Initialize(hudInitializer);
        Tasks.Game.ExecInMain(() => PlayerInputService.SetFlyMode(false));
        _survival.InventoryProtectionService.Enabled = hudInitializer.InventoryProtectionEnabled;
        _isStatusEffectAvailable = hudInitializer.IsStatusEffectAvailable;
        // The quest bar is queued before the effects, since these may hang from it.
        Tasks.Game.ExecInMain(UpdateQuestProgressBarAnchor);
        Tasks.Game.ExecInMain(UpdateStatusEffectsAnchor);
    }

    /// <summary>
    /// Not a pure question: it also switches the cross in the controls widget. The base is not
    /// asked when the player controller already needs the cross.
    /// </summary>
    public override bool CheckConditionsToShowCross()
    {
        var isShown = PlayerController.NeedShowCross || base.CheckConditionsToShowCross();
        ControlsWidget.EnableCross(isShown);
        return isShown;
    }

    public void CheckAndShowHaveNotInventoryProtectionPotionDialog() =>
        _survival.InventoryProtectionService.CheckAndShowHaveNotInventoryProtectionPotionDialog();

    public void ClearSystemMessages() => SystemMessagesWidgetController.Clear();

    public void DisplayMoveInventoryItemFailedError(ActionError error)
    {
        // Two errors are passed over in silence and a full inventory gets a popup. The rest become
        // red system messages, where only a constraint violation has its own text and any other
        // value falls back to the general one.
        switch (error)
        {
            case ActionError.InvalidRequest or ActionError.ItemStackValidationFailed:
                break;
            case ActionError.NotEnoughInventorySpace:
                Publish(new ShowPopupSignal(LangResources.ActionErrors.NotEnoughInventorySpace));
                break;
            default:
                AddSystemMessage(error == ActionError.InventoryConstraintViolation
                    ? LangResources.ActionErrors.InventoryConstraintViolation
                    : LangResources.ActionErrors.InternalServerOnMoveInventoryAction, SystemMessagesType.Error, FontType.Ui);
                break;
        }
    }

    public void HideAllMiscStats()
    {
        // Goes through the enum itself, so the battle mode entry goes as well and a new type needs
        // no change here.
        foreach (var type in Enum.GetValues<MiscStatsType>())
            MiscStatsController.Remove(type);
    }

    public void PlayHungerStatsAnimation() => _survival.HungerStatsController.PlayAnimation();

    public void PlayLivesStatsAnimation() => _survival.LivesStatsController.PlayAnimation();

    public void SetAbsorption(int absorption)
    {
        var bar = _survival.AbsorptionStatsController;
        // With the same value nothing is placed or shown again, so a hidden bar stays hidden.
        if (bar.CurrentValue == absorption)
            return;
        bar.SetAnchors(HotbarWidget.Transform);
        // Must come before the two layout calls below, which read CurrentValue.
        bar.SetValue(absorption);
        // Armour stands on top.
        _survival.ArmorStatsController.SetAnchors(HotbarWidget.Transform);
        bar.ShowView();
        UpdateVerticalOffset();
        UpdateDebugPanelAnchors();
    }

    public void SetAchievementsButtonState(bool isEnabled)
    {
        // Works one way only: true does nothing. Removed entries come back when the top buttons
        // are initialized again.
        if (!isEnabled)
            TopButtonsController.DisableAchievementsDropDownItem();
    }

    public virtual void SetBattleMode(bool inBattle, long tillTick)
    {
        // Compares with the old mode, so it has to run before the field is overwritten. The potion
        // is suggested only on the step from battle to peace; a repeated false does nothing here.
        if (!inBattle && _isInBattle)
            _survival.InventoryProtectionService.CheckIsHealthLowAndShowBuyPotionSuggestion();
        _isInBattle = inBattle;
        if (inBattle)
            MiscStatsController.Add(MiscStatsType.BattleMode, tillTick);
        else
            MiscStatsController.Remove(MiscStatsType.BattleMode);
    }

    public void SetHealth(int health, bool isPoisoned)
    {
        // A living, unpoisoned player gets a short highlight: health 7 is set highlighted and set
        // again without it after 150 ms. At health 0 or with poison the value is set once and
        // nothing is scheduled.
        var highlighted = health > 0 && !isPoisoned;
        _survival.LivesStatsController.SetValue(health, highlighted, isPoisoned);
        // Reads the values when the flash ends, since they may have changed.
        if (highlighted)
        {
            Tasks.Game.Schedule(() => _survival.LivesStatsController.SetValue(_survival.LivesStatsController.CurrentValue, false, _survival.Player.IsPoisoned),
                FlashMilliseconds);
        }

        UpdateDebugPanelAnchors();
    }

    public void SetHunger(int foodPoints, bool isPoisoned)
    {
        // The middle argument is the highlight that SetHealth uses; hunger does not flash.
        _survival.HungerStatsController.SetValue(foodPoints, false, isPoisoned);
        UpdateDebugPanelAnchors();
    }

    public void SetOxygen(int oxygen)
    {
        _survival.OxygenStatsController.SetValue(oxygen);
        // Oxygen counts as a bar to stand above only while it is not 0, so reaching or leaving 0
        // can move the messages.
        UpdateVerticalOffset();
        UpdateDebugPanelAnchors();
    }

    public void ShowAllItemsSavedAfterFirstDeathMessage() => _survival.InventoryProtectionService.ShowAllItemsSavedAfterFirstDeathMessage();

    public void ShowBuyInvPrPotionPopup() => _survival.InventoryProtectionService.ShowBuyInvPrPotionPopup();

    /// <summary>Small games have these texts.</summary>
    public virtual void ShowCenterAlertMessage(string message, float seconds)
    {
    }

    public void ShowMapRegionsWindow(IReadOnlyList<pMapRegion> regions) => _survival.RegionsMapViewController.Show(regions);

    public void ShowOxygenStats(bool isShown)
    {
        _survival.OxygenStatsController.ToggleView(isShown);
        // Visibility matters to the offset as well as the value: a hidden oxygen bar is passed
        // over.
        UpdateVerticalOffset();
    }

    public override void ShowStore(pShopType? shopType, int? itemId)
    {
        // The potion offer comes through here too, so a player who agrees to it during battle gets
        // the warning and not the store.
        if (PlayerController.InBattle)
            AddSystemMessage(LangResources.ActionErrors.CantShowStoreInBattle, SystemMessagesType.Warning, FontType.Ui);
        else
            base.ShowStore(shopType, itemId);
    }

    public override void UpdateRidingEntityLiveStats(int health, int maxHealth)
    {
        base.UpdateRidingEntityLiveStats(health, maxHealth);
        // Hunger is hidden while a mob is ridden; ShowMainViews keeps to the same rule.
        _survival.HungerStatsController.ToggleView(!IsRidingMob);
    }

    /// <summary>
    /// Takes the lines and does nothing with them unless a derived HUD overrides it.
    /// </summary>
    public virtual void UpdateStatsWidget(IReadOnlyList<string> lines)
    {
    }

    public override IList<IReleasable> Release()
    {
        _survival.InventoryProtectionService.BuyPotionSuggestionAgreed -= ShowProtectionPotion;
        var next = base.Release();
        next.Add(_survival.ArmorStatsController);
        next.Add(_survival.HungerStatsController);
        next.Add(_survival.LivesStatsController);
        next.Add(_survival.AbsorptionStatsController);
        next.Add(_survival.OxygenStatsController);
        next.Add(StatusEffects);
        next.Add(_survival.RegionsMapViewController);
        // The service is known only by its interface, so it joins the list only if it can be
        // released. The quest bar below joins only if it was ever made.
        if (_survival.InventoryProtectionService is IReleasable protection)
            next.Add(protection);
        if (QuestBar is { } bar)
            next.Add(bar);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<DailyQuestsUpdatedSignal>(signal => UpdateDailyQuestProgressBar(signal.ActiveQuest));
        Subscribe<AchievementBadgeUpdatedSignal>(signal =>
        {
            SetNotification(HudDropDownButtonType.Achievements, signal.AchievementEnable);
            SetNotification(HudDropDownButtonType.Bosses, signal.BossesEnable);
        });
        Subscribe<PurchaseSucceededSignal>(_ => ShowBuyInvPrPotionPopup());
        // The signal's content is not used: the handler reads hunger, health and effects from the
        // player.
        Subscribe<StatusEffectsUpdatedSignal>(_ => UpdateStatusEffect());
        Subscribe<MyPlayerUpdatedSignal>(_ => UpdateArmor());
    }

    protected override void ResetAllowFlyMode() => PlayerInputService.AllowFlyMode = false;

    /// <summary>
    /// Empty, so a request for the build zone popup shows nothing in this HUD.
    /// </summary>
    protected override void ShowBuildZonePopup()
    {
    }

    protected override void ShowMainViews()
    {
        base.ShowMainViews();
        StatusEffects.ShowView();
        _survival.LivesStatsController.ShowView();
        _survival.AbsorptionStatsController.ShowView();
        _survival.ArmorStatsController.ShowView();
        ShowOxygenStats(PlayerController.IsHeadInWater);
        if (!IsRidingMob)
            _survival.HungerStatsController.ShowView();
        if (QuestBar is not { } bar)
            return;
        // Shown before the effects are placed, since UpdateStatusEffectsAnchor picks the bar only
        // when IsShown is true. Without a quest bar the effects keep the anchor they have.
        bar.ShowView();
        UpdateStatusEffectsAnchor();
    }

    protected override void UpdateAnchorsAttachedToHotbar()
    {
        base.UpdateAnchorsAttachedToHotbar();
        var hotbar = HotbarWidget.Transform;
        _survival.LivesStatsController.SetAnchors(hotbar);
        _survival.OxygenStatsController.SetAnchors(hotbar);
        _survival.HungerStatsController.SetAnchors(hotbar);
        _survival.AbsorptionStatsController.SetAnchors(hotbar);
        _survival.ArmorStatsController.SetAnchors(hotbar);
        // Comes after the anchors are set. The oxygen call below works out the offset once more,
        // as it may change which bar is visible.
        UpdateVerticalOffset();
        ShowOxygenStats(PlayerController.IsHeadInWater);
    }

    protected override void UpdateVerticalOffset()
    {
        // Finds the bar that system messages stand above; the first match wins. Armour 5 beats
        // everything below it. With armour 0, no horse, oxygen 8 but hidden and absorption 4, it
        // is the absorption bar. Lives are the fallback, whatever their value. Only oxygen is also
        // asked whether it is shown.
        var highest = _survival.ArmorStatsController is { CurrentValue: not 0 } armor ? armor.Widget
            : HorseLives is { CurrentValue: not 0 } horse ? horse.Widget
            : _survival.OxygenStatsController is { IsShown: true, CurrentValue: not 0 } oxygen ? oxygen.Widget
            : _survival.AbsorptionStatsController is { CurrentValue: not 0 } absorption ? absorption.Widget
            : _survival.LivesStatsController.Widget;
        SystemMessagesWidgetController.SetVerticalParent(highest.Transform);
    }

    protected override void UpdateDebugPanelAnchors()
    {
        // _survival is set after the base constructor has run, so a call during that constructor
        // would find it null.
        if (ShownDebugPanel is not { } panel || _survival == null)
            return;
        // Adds up the height of the bars that hold at least 1: lives 20, armour 0 and absorption 4
        // give 22 + 0 + 16 = 38; all three give 54, and none gives 0.
        panel.SetAnchor(HotbarWidget.Transform,
            (_survival.LivesStatsController.CurrentValue >= 1 ? 22 : 0) + (_survival.ArmorStatsController.CurrentValue >= 1 ? 16 : 0) +
            (_survival.AbsorptionStatsController.CurrentValue >= 1 ? 16 : 0));
    }

    private void ShowProtectionPotion() => ShowStore(null, Ids.InventoryProtectionPotionId);

    private void SetNotification(HudDropDownButtonType type, bool isShown)
    {
        if (isShown)
            TopButtonsController.AddHudNotificationForButton(type);
        else
            TopButtonsController.RemoveHudNotificationForButton(type);
    }

    private void UpdateArmor()
    {
        var (bar, points) = (_survival.ArmorStatsController, _survival.Player.ArmorPoints);
        // After a return as a dead player, the points come before the bars are shown.
        var isMissing = points != 0 && !bar.IsShown && _survival.LivesStatsController.IsShown;
        // Equal points are not enough to stop. If they were set while the player was dead, the bar
        // stayed hidden; on the next update after revival, with the lives bar shown, isMissing is
        // true and the bar gets its ShowView.
        if (bar.CurrentValue == points && !isMissing)
            return;
        bar.SetAnchors(HotbarWidget.Transform);
        bar.SetValue(points);
        if (_survival.Player.IsAlive)
            bar.ShowView();
        UpdateVerticalOffset();
    }

    private void UpdateStatusEffect()
    {
        var player = _survival.Player;
        // Each bar gets its own effect as the poisoned flag: hunger for the food bar, poison for
        // the lives bar.
        SetHunger(player.FoodPoints, player.HasStatusEffect(pStatusEffectType.Hunger));
        SetHealth(player.Health, player.HasStatusEffect(pStatusEffectType.Poison));
        if (_isStatusEffectAvailable)
            StatusEffects.UpdateStatusEffects(player.StatusEffectsList);
    }

    private void UpdateDailyQuestProgressBar(pTask? activeQuest)
    {
        // A null quest still goes to a bar that exists, so that it can drop the old one, but does
        // not cause a bar to be made.
        if (activeQuest != null || QuestBar != null)
            _survival.QuestProgressBarController.Value.UpdateProgressBar(activeQuest);
        // The update may have made the bar or changed whether it is shown, so both anchors are
        // chosen again, the bar's first.
        UpdateQuestProgressBarAnchor();
        UpdateStatusEffectsAnchor();
    }

    private void UpdateQuestProgressBarAnchor() => QuestBar?.SetAnchor(TopButtonsBackground);

    private void UpdateStatusEffectsAnchor() => StatusEffects.SetParent(QuestBar is { IsShown: true } bar ? bar.Widget : TopButtonsBackground);
}

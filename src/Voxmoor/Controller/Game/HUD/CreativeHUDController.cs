/*
 * Extends the shared HUD with the pipette button and a chunk rent panel, which is built lazily and
 * may never exist during a game. The base class drives the flow: its initialising, showing,
 * scaling, colouring and hiding steps call the overrides here, and each passes the step on to the
 * added parts. Clicks travel the other way, leaving as events or as published signals that open
 * other views. Handlers attached in the constructor and in SetChunkRentEnabled are taken off again
 * in Release, which hands the parts to its caller.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Controller.Game.HUD.Pipette;
using Voxmoor.Controller.Game.HUD.PositionInfo;
using Voxmoor.Controller.Game.HUD.TTL;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>Adds the rent of chunks and the pipette.</summary>
public sealed class CreativeHUDController : HUDController, ICreativeHUDController
{
    private readonly ICreativePositionInfoController _positionInfoController;
    private readonly IPipetteButtonController _pipetteButtonController;
    private readonly LazyInject<ITTLController> _ttlController;

    /// <summary>
    /// The base constructor runs first and already listens to the input, whose handler reaches the
    /// overrides here. The fields are set only afterwards, so the input must not register before
    /// construction ends.
    /// </summary>
    public CreativeHUDController(ICreativePositionInfoController positionInfoController, HUDServices services,
        IPipetteButtonController pipetteButtonController, LazyInject<ITTLController> ttlController) : base(positionInfoController, services)
    {
        (_positionInfoController, _pipetteButtonController, _ttlController) = (positionInfoController, pipetteButtonController, ttlController);
        TopButtonsController.DropDownStateChanged += OnTopDropDownStateChanged;
        _pipetteButtonController.Clicked += OnPipetteClicked;
    }

    /// <summary>
    /// Carries true when the player asks to highlight the chunks and false to hide the
    /// highlighting.
    /// </summary>
    public event Action<bool>? HighlightChunkClicked;
    public event Action? PipetteButtonClicked;

    public bool IsPipetteButtonActive
    {
        get => _pipetteButtonController.IsActive;
        set => _pipetteButtonController.IsActive = value;
    }

    /// <summary>
    /// Asks HasValue first, because reading Value would create the panel just to hide, colour or
    /// scale it.
    /// </summary>
    private ITTLController? TTL => _ttlController.HasValue ? _ttlController.Value : null;

    /// <summary>It hangs below the position, and may not reach into it when that is larger.</summary>
    private static float TTLScale => DeviceInfo.IsStandalone ? DesktopScale * Math.Max(1, TopScale) : TopScale;

    public override void Initialize(IHUDInitializer hudInitializer)
    {
        // The base sets AllowFlyMode through ResetAllowFlyMode, so it has to run before the saved
        // fly mode is applied.
        base.Initialize(hudInitializer);
        PlayerInputService.SetFlyMode(Prefs.IsFlying.Value);
        IsPipetteButtonActive = false;
    }

    public void EnableManualHighlighting(bool isEnabled) => _ttlController.Value.EnableManualHighlighting(isEnabled);

    public void SetChunkRentEnabled(bool isEnabled)
    {
        // With false the method ends before touching Value, so maps without rent don't create the
        // panel.
        if (!isEnabled)
            return;
        var ttl = _ttlController.Value;
        // Removing a handler that isn't attached does nothing, so each removal before an addition
        // leaves one subscription however often this is called. Twice attached, one click would
        // open two windows.
        ttl.DropDownItemClicked -= OnRentItemClicked;
        ttl.DropDownItemClicked += OnRentItemClicked;
        ttl.DropDownStateChange -= OnRentDropDownStateChanged;
        ttl.DropDownStateChange += OnRentDropDownStateChanged;
        // The panel may have been created just now, after the scaling pass in
        // PlayerInputServiceOnRegistered had skipped it.
        ttl.SetScale(TTLScale);
    }

    public void SetMapSupported(bool isSupported) => _positionInfoController.SetMapSupportedState(isSupported);

    public void UpdateMyChunksDropDown(RentedChunksHighlightStatus status) => _ttlController.Value.UpdateMyChunksDropDown(status);

    /// <summary>
    /// Without a panel the update is dropped, unlike UpdateMyChunksDropDown, which creates it.
    /// </summary>
    public void UpdateTTLInfo(string ttl, ChunkRentStatus rentStatus) => TTL?.UpdateTTLInfo(ttl, rentStatus);

    public override IList<IReleasable> Release()
    {
        // Must come while the panel is still in use, since the override colours it too.
        SetComponentsColor(GameConstants.DefaultHUDColor);
        TopButtonsController.DropDownStateChanged -= OnTopDropDownStateChanged;
        _pipetteButtonController.Clicked -= OnPipetteClicked;
        HighlightChunkClicked = null;
        var next = base.Release();
        // A panel that was never made isn't created here only to be released.
        if (TTL is { } ttl)
        {
            ttl.DropDownItemClicked -= OnRentItemClicked;
            ttl.DropDownStateChange -= OnRentDropDownStateChanged;
            next.Add(ttl);
        }

        next.Add(_pipetteButtonController);
        return next;
    }

    protected override void ResetAllowFlyMode() => PlayerInputService.AllowFlyMode = true;

    protected override void PlayerInputServiceOnRegistered()
    {
        base.PlayerInputServiceOnRegistered();
        _pipetteButtonController.SetScale(ButtonsScale);
        TTL?.SetScale(TTLScale);
    }

    protected override void ShowMainViews()
    {
        base.ShowMainViews();
        TTL?.ShowView();
        _pipetteButtonController.ShowView();
    }

    protected override void HideDropDowns()
    {
        base.HideDropDowns();
        TTL?.HideDropDown();
    }

    protected override void SetComponentsColor(Color color)
    {
        base.SetComponentsColor(color);
        TTL?.SetHudColors(color);
    }

    protected override void ShowBuildZonePopup() => Publish(new ShowPopupSignal(LangResources.Game.CreativeSpawnOccupiedZoneLeave, enqueue: false));

    private void OnPipetteClicked() => PipetteButtonClicked?.Invoke();

    // Only one list is open at a time.

    private void OnTopDropDownStateChanged(bool open)
    {
        // Reacts to opening only. If closing also counted, hiding one list would in turn act on
        // the other.
        if (open)
            TTL?.HideDropDown();
    }

    private void OnRentDropDownStateChanged(bool open)
    {
        if (open)
            Publish(new HideTopButtonsDropDownSignal());
    }

    private void OnRentItemClicked(RentChunkButtonType item)
    {
        switch (item)
        {
            case RentChunkButtonType.HighlightMyChunks or RentChunkButtonType.HideHighlightingMyChunks:
                HighlightChunkClicked?.Invoke(item == RentChunkButtonType.HighlightMyChunks);
                break;
            case RentChunkButtonType.RentChunk:
                Publish(new ShowRentChunkSignal());
                break;
            case RentChunkButtonType.ChunkList:
                Publish(new ShowChunkListSignal());
                break;
            case RentChunkButtonType.AutohideMyChunks:
                AnalyticsWrapper.LogEventWithParameters("OptionsShown", "Source", "TTL");
                Publish(new ShowOptionsViewSignal(OptionsGroupType.RentChunk));
                break;
        }
    }
}

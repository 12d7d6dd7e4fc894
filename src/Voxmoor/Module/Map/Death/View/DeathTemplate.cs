/*
 * Holds the widgets of the death window and gives them the captions that depend on the language
 * alone. DeathView does the rest: it connects the buttons to their handlers, decides which are
 * enabled, and writes the message, coordinate, price and currency icon. The properties start as
 * null!, so they must be assigned before UpdateLocalization runs or DeathView is constructed.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Death.View;

public sealed class DeathTemplate : CustomViewTemplate
{
    /// <summary>
    /// Enabled by DeathView only while the settings carry no HasOptions bit. It shares its handler
    /// with RespawnOnSpawnZoneButton, so a click leads to the spawn zone.
    /// </summary>
    public UIButtonAdv RespawnButton { get; set; } = null!;

    /// <summary>In its place where there are several ways back.</summary>
    public UIButtonAdv RespawnOptionsButton { get; set; } = null!;
    /// <summary>
    /// Closes the panel with the ways back and not the window: it runs the same toggle as
    /// RespawnOptionsButton.
    /// </summary>
    public UIButtonAdv CloseButton { get; set; } = null!;
    public UIButtonAdv RespawnOnSpawnZoneButton { get; set; } = null!;
    public UIButtonAdv RespawnAtHomePointButton { get; set; } = null!;
    public UIButtonAdv RespawnForAdsButton { get; set; } = null!;
    public UIButtonAdv RespawnForMoneyButton { get; set; } = null!;
    public UIButtonAdv PlaySurvivalButton { get; set; } = null!;
    public UIButtonAdv ChangeSkinButton { get; set; } = null!;
    public UIButtonAdv ProtectInventoryButton { get; set; } = null!;
    public UIButtonAdv MenuButton { get; set; } = null!;

    public UILabelAdvanced WindowLabel { get; set; } = null!;
    public UILabelAdvanced MessageLabel { get; set; } = null!;
    public UILabelAdvanced CoordinateLabel { get; set; } = null!;
    public UILabelAdvanced ChooseRespawnTypeLabel { get; set; } = null!;
    public UILabelAdvanced SaveYourItemsLabel { get; set; } = null!;
    public UILabelAdvanced RespawnModeTitle { get; set; } = null!;
    public Label PriceLabel { get; set; } = null!;
    public Label UnavailableRespawnAtDeathPointLabel { get; set; } = null!;
    public Sprite CurrencyIcon { get; set; } = null!;

    /// <summary>The panel with the ways back.</summary>
    public SceneObject RespawnContainer { get; set; } = null!;

    /// <summary>The ways in it, one below the other.</summary>
    public Grid RespawnWays { get; set; } = null!;

    /// <summary>Lies under the buttons that lead back to the place of death.</summary>
    public SceneObject UnavailableRespawnAtDeathPoint { get; set; } = null!;
    /// <summary>
    /// Takes turns with InventoryProtection: DeathView.Update shows exactly one of the two,
    /// depending on the InventoryPotion flag.
    /// </summary>
    public SceneObject RespawnImage { get; set; } = null!;
    public SceneObject InventoryProtection { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        MenuButton.Text = LangResources.Game.Menu;
        WindowLabel.Text = LangResources.Game.YouAreDead;
        RespawnOnSpawnZoneButton.Text = LangResources.Game.SpawnZone;
        ChooseRespawnTypeLabel.Text = LangResources.Game.ChooseRespawnType;
        SaveYourItemsLabel.Text = LangResources.Game.SaveYourItems;
        // One caption serves both, since DeathView enables either one or the other.
        RespawnOptionsButton.Text = RespawnButton.Text = LangResources.Common.Respawn;
        ProtectInventoryButton.Text = LangResources.Game.ProtectInventory;
        RespawnAtHomePointButton.Text = LangResources.Game.RespawnAtHomePoint;
        // Three widgets share this caption, so the way back to the place of death reads the same
        // whether it costs an ad, costs money or is unavailable.
        RespawnForAdsButton.Text = RespawnForMoneyButton.Text = UnavailableRespawnAtDeathPointLabel.Text = LangResources.Game.RespawnAtDeathPoint;
        RespawnModeTitle.Text = LangResources.Game.RespawnMode;
        ChangeSkinButton.Text = LangResources.Windows.ChangeSkinButton;
        PlaySurvivalButton.Text = LangResources.Windows.PlaySurvival;
    }
}

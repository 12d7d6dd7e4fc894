/*
 * Shows the boss's name, icon and health on the HUD, reading them from the model. Name and icon
 * are set when the widget is shown; bar length and colour are set then too and again at each
 * BossHealthBarUpdatedSignal. The widget works nothing out itself, so the model must be
 * initialized before Show.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.Core;
using Voxmoor.Module.BossHealthBar.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.HUD;
using Zorv.View;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Module.BossHealthBar.View;

using Widget = Voxmoor.View.Game.HUD.Widget;

public sealed class BossHealthBarTemplate : BaseTemplate
{
    public UIWidget RootWidget { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Label NameLabel { get; set; } = null!;
    public ProgressBar HealthBar { get; set; } = null!;
}

public interface IBossHealthBarWidget : IWidget;

public sealed class BossHealthBarWidget : Widget, IBossHealthBarWidget
{
    private readonly BossHealthBarTemplate _template;
    private readonly IBossHealthBar _model;

    public BossHealthBarWidget(BossHealthBarTemplate template, IBossHealthBar model, ILocalizationService localizationService)
        : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        (_template, _model) = (template, model);
        SetAnchorNull = false;
        // The root is anchored to the parent of the safe area, not to the safe area itself.
        // SetAnchor is empty so that a later call cannot move it.
        template.RootWidget.SetUnifiedAnchor(SafeAreaTransform!.Parent);
    }

    protected override bool HasLegacyAlignment => false;

    public override void SetAnchor(UIWidget parent)
    {
        // It stays where its template hangs it.
    }

    public override void Show()
    {
        base.Show();
        _template.NameLabel.Text = _model.Name;
        _template.Icon.SpriteName = _model.IconPath;
        // Fills the bar at once, without waiting for the next change of health.
        Update();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // The signal's content is not needed, as the model already holds the new values.
        Subscribe<BossHealthBarUpdatedSignal>(_ => Update(), true);
    }

    private void Update()
    {
        _template.HealthBar.Value = _model.HealthBarValue;
        _template.HealthBar.ForegroundWidget!.Color = _model.Color;
    }
}

/*
 * Shows the player's positive and negative status effects in two lists with running timers.
 * StatusEffectsView fills both StatusEffectsWidgets when it becomes visible and on each
 * StatusEffectsUpdatedSignal, and each widget reads its list from the player through a function.
 * The lists change only with these updates, while a task that schedules itself again rewrites the
 * timer texts in between. StatusEffectListItemView draws one effect.
 */
using System.Runtime.CompilerServices;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Entity;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Map.StatusEffects.View;

public sealed class StatusEffectsWindowTemplate : BaseViewTemplate
{
    public Label PositiveEffectsLabel { get; set; } = null!;
    public Label NegativeEffectsLabel { get; set; } = null!;
    public Label PositiveNoEffectsLabel { get; set; } = null!;
    public Label NegativeNoEffectsLabel { get; set; } = null!;
    public PaletteTemplate PositiveEffects { get; set; } = null!;
    public PaletteTemplate NegativeEffects { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Survival.StatusEffect;
        PositiveEffectsLabel.Text = LangResources.Survival.PositiveEffects;
        NegativeEffectsLabel.Text = LangResources.Survival.NegativeEffects;
        PositiveNoEffectsLabel.Text = NegativeNoEffectsLabel.Text = LangResources.Survival.NoEffects;
    }
}

public sealed class StatusEffectListItemTemplate : UIListItemTemplate
{
    public Sprite Icon { get; set; } = null!;
    public new Label Name { get; set; } = null!;
    public Label Timer { get; set; } = null!;
}

public sealed class StatusEffectListItemView(StatusEffectListItemTemplate template)
    : UIListItemView<StatusEffectListItemTemplate, StatusEffect>(template)
{
    private static readonly Color PositiveColor = Color.FromBytes(119, 190, 24);
    private static readonly Color NegativeColor = Color.FromBytes(182, 40, 255);

    public override void Show(string name, StatusEffect model)
    {
        base.Show(name, model);
        // The sprite is found by the printed name of the type, so a type that prints as Nausea
        // needs a sprite HUD/StatusEffect/Nausea.
        Template.Icon.SpriteName = $"HUD/StatusEffect/{model.Type}";
        Template.Name.Text = model.DisplayName;
        Template.Timer.Color = model.Positive ? PositiveColor : NegativeColor;
        // UpdateTimer reads Model and not the parameter, so it comes after base.Show.
        UpdateTimer();
    }

    /// <summary>
    /// Gives an empty text while the item has no model, so it can also be called on an item that
    /// shows nothing.
    /// </summary>
    public void UpdateTimer() => Template.Timer.Text = Model?.Time ?? "";

    /// <summary>Outside the grid, so that it comes back as the last one.</summary>
    public override void Hide()
    {
        // An item without a grandparent has nowhere to move to and stays where it is.
        if (Template.Transform.Parent?.Parent is { } above)
            Template.Transform.SetParent(above);
        base.Hide();
    }
}

/// <summary>What works on the player, and for how long.</summary>
public sealed class StatusEffectsView : View<StatusEffectsWindowTemplate>
{
    private const int TimerPeriodMs = 500;

    private readonly IPlayer _player;
    private readonly StatusEffectsWidget _positive;
    private readonly StatusEffectsWidget _negative;

    public StatusEffectsView(StatusEffectsWindowTemplate template, IPlayer player, ILocalizationService localizationService,
        IGenericFactory<StatusEffectListItemView> itemFactory) : base(template, localizationService)
    {
        _player = player;
        // The widgets get functions instead of lists, so each update asks the player for the
        // effects of that moment.
        _positive = new StatusEffectsWidget(template.PositiveEffects.Grid, itemFactory, () => player.PositiveEffects, Invalidate);
        _negative = new StatusEffectsWidget(template.NegativeEffects.Grid, itemFactory, () => player.NegativeEffects, Invalidate);
        template.Template.BackButton.Clicked += OnEscapePressed;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<StatusEffectsUpdatedSignal>(_ => Update(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Update();
        UpdateTimers();
    }

    private void Update()
    {
        // Each side has its own notice, shown only while that side has no effect at all.
        Template.PositiveNoEffectsLabel.SceneObject.SetActive(!_player.PositiveEffects.Any());
        Template.NegativeNoEffectsLabel.SceneObject.SetActive(!_player.NegativeEffects.Any());
        _positive.Update();
        _negative.Update();
    }

    private void UpdateTimers()
    {
        // The chain ends here once the window is hidden, because nothing schedules the next run;
        // OnVisible starts it again. While the window is shown, the texts are rewritten every 500
        // ms.
        if (!IsShown)
            return;
        foreach (var item in _positive.Items().Concat(_negative.Items()))
            item.UpdateTimer();
        Tasks.Map.Schedule(UpdateTimers, TimerPeriodMs);
    }
}

/// <summary>
/// Binds the general widget to status effects. The number for an effect comes from the identity of
/// the object, not from its content, so it stays the same while the time left in that object
/// changes, even if the class overrides GetHashCode.
/// </summary>
public sealed class StatusEffectsWidget(Grid grid, IGenericFactory<StatusEffectListItemView> itemFactory, Func<IEnumerable<StatusEffect>> model,
    Action onUpdate)
    : StandardWidget<StatusEffect, StatusEffectListItemView>(grid, itemFactory, model, static effect => RuntimeHelpers.GetHashCode(effect),
        static effect => effect.DisplayName, onUpdate);

/*
 * Shows a status effect as a clickable icon whose scene object is reused through a pool.
 * Initialize attaches it to a parent, picks the icon from the effect's Type and stores the model;
 * Update then swaps the model alone. StartBlinking switches on the alpha tween, and OnPutToPool
 * undoes blinking, colour and subscriptions for the next use.
 */
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Tools.Pool;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.StatusEffectItem;

/// <summary>The sign of one effect on the player.</summary>
public interface IStatusEffectItem : IPoolable, ITestableComponent, IReleasable
{
    event Action? Clicked;

    float Height { get; }
    StatusEffect? Model { get; }
    int Width { get; }

    void Initialize(ITransform parent, StatusEffect model);

    /// <summary>The effect will end soon.</summary>
    void StartBlinking();

    void Update(StatusEffect effect);
}

public sealed class StatusEffectItem : RuntimeInstantiatedItem, IStatusEffectItem
{
    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify("Icon")] private readonly Sprite _icon = null!;
    [Specify] private readonly TweenAlpha _tweenAlpha = null!;

    public StatusEffectItem([Resource("View/Game/HUD/StatusEffectItem")] TestableSceneObject obj) : base(obj)
    {
        // Before it blinks: the button takes the colour of this moment for its own.
        _button.Init();
        _button.Clicked += () => Clicked?.Invoke();
    }

    public event Action? Clicked;

    public float Height => _button.Background!.Height;

    public StatusEffect? Model { get; private set; }

    public int Width => _button.Background!.Width;

    public void Initialize(ITransform parent, StatusEffect model)
    {
        Initialize(parent, model.ToString());
        _icon.SpriteName = $"HUD/StatusEffect/{model.Type}";
        Update(model);
    }

    public void StartBlinking() => _tweenAlpha.Enabled = true;

    /// <summary>
    /// The icon is left as Initialize chose it, so an effect of another Type needs Initialize
    /// again.
    /// </summary>
    public void Update(StatusEffect effect) => Model = effect;

    public override void OnPutToPool()
    {
        _icon.Color = Color.White;
        Enabled = false;
        // Drops the last user's subscribers. The button's handler from the constructor stays and
        // reads this event at the time of the click.
        Clicked = null;
        // Rewound as well as stopped: disabling alone would leave the icon at the alpha it had in
        // mid-blink.
        _tweenAlpha.ResetToBeginning();
        _tweenAlpha.Enabled = false;
    }
}

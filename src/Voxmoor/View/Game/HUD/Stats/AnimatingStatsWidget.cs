/*
 * Adds a hop and changing pictures to a row of stats. A subclass gives the name for the sprites
 * and the name of the animation; SetValue turns the player's state into sprite names and hands
 * them to StatsWidget along with the value.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Service.Localization;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Game.HUD.Stats;

public interface IAnimatingStatsWidget : IStatsWidget
{
    void PlayAnimation();

    /// <summary>Rests on the end of the animation.</summary>
    void RewindAnimation();

    void SetValue(int value, bool highlighted, bool poisoned);
}

/// <summary>Hops when something happens, and has other pictures while the player is hurt or poisoned.</summary>
public abstract class AnimatingStatsWidget : StatsWidget, IAnimatingStatsWidget
{
    [Specify] private readonly IconHop _animation = null!;

    protected AnimatingStatsWidget(TestableSceneObject obj, ILocalizationService localizationService, string name, string animatingName)
        : base(obj, localizationService, name)
    {
        AnimatingName = animatingName;
        _animation.Enabled = true;
    }

    protected string AnimatingName { get; }

    protected bool IsPoisoned { get; private set; }

    public virtual void PlayAnimation() => _animation.Play(AnimatingName);

    public virtual void RewindAnimation() => _animation.Rest();

    public virtual void SetValue(int value, bool highlighted, bool poisoned)
    {
        IsPoisoned = poisoned;
        // Highlighted and poisoned together give "-hl-poisoned", so the full picture ends in
        // "-full-hl-poisoned"; with neither, nothing is added. These names must exist among the
        // sprites. The empty picture has no variants.
        var variant = $"{(highlighted ? "-hl" : "")}{(poisoned ? "-poisoned" : "")}";
        SetValue(value, $"{SpritePrefix}-full{variant}", $"{SpritePrefix}-half{variant}", $"{SpritePrefix}-empty");
    }
}

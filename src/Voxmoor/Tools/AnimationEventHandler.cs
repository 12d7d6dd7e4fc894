using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>
/// Lies on animated models and passes the marks of their clips on as events. Clips call the methods by their names.
/// </summary>
public class AnimationEventHandler : Behaviour
{
    public event Action? ParticleTriggered;
    public event Action? AnimatorIK;
    public event Action? AnimatorMove;
    public event Action? BowStepOne;
    public event Action? BowStepTwo;
    public event Action? Died;
    public event Action? DrinkingEnd;
    public event Action? Eat;
    public event Action? FlaskHidden;
    public event Action? FlaskShown;
    public event Action? AnimationEnd;
    public event Action? Hit;
    public event Action? HitTargetBlock;
    public event Action? Throw;
    public event Action? Walk;
    public event Action? CrossbowStep1;
    public event Action? CrossbowStep2;
    public event Action? CrossbowStep3;
    public event Action? FoxSleep;

    /// <summary>A particle entered the particle system's trigger.</summary>
    public void OnParticleTrigger() => ParticleTriggered?.Invoke();

    /// <summary>The animator has posed the limbs; their last turns may be changed now.</summary>
    public void OnAnimatorIK(int layerIndex) => AnimatorIK?.Invoke();

    /// <summary>The animator moves the object itself.</summary>
    public void OnAnimatorMove() => AnimatorMove?.Invoke();

    public void OnBowStepOne() => BowStepOne?.Invoke();
    public void OnBowStepTwo() => BowStepTwo?.Invoke();
    public void OnDied() => Died?.Invoke();
    public void OnDrinkingEnd() => DrinkingEnd?.Invoke();
    public void OnEat() => Eat?.Invoke();
    public void OnFlaskHidden() => FlaskHidden?.Invoke();
    public void OnFlaskShown() => FlaskShown?.Invoke();
    public void OnAnimationEnd() => AnimationEnd?.Invoke();
    public void OnHit() => Hit?.Invoke();
    public void OnHitTargetBlock() => HitTargetBlock?.Invoke();
    public void OnThrow() => Throw?.Invoke();
    public void OnWalk() => Walk?.Invoke();
    public void OnCrossbowStep1() => CrossbowStep1?.Invoke();
    public void OnCrossbowStep2() => CrossbowStep2?.Invoke();
    public void OnCrossbowStep3() => CrossbowStep3?.Invoke();
    public void OnFoxSleep() => FoxSleep?.Invoke();
}

namespace GameEngine.Animation;

/// <summary>What a layer shows.</summary>
/// <param name="Id">See <see cref="Animator.HashOf"/>; 0 for nothing.</param>
/// <param name="NormalizedTime">Whole runs before the point, the phase behind it.</param>
public readonly record struct AnimatorStateInfo(int Id, float NormalizedTime);

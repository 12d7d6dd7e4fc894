/*
 * Sends each child sprite, inactive ones included, from its place to the target, one shortly after
 * the other; on landing each is hidden and put back for the next run.
 */
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core.Sales;

namespace Voxmoor.View.Game.Shared.RewardAnimation;

/// <summary>Lets coins or gems fly to where they are counted.</summary>
public sealed class RewardAnimation : Behaviour
{
    private const float FirstDelay = 0.5f;
    private const float NextDelay = 0.05f;
    private const float FlightTime = 0.2f;

    public void Run(Transform target, Currency currency)
    {
        // Taken once: a target that moves later is not followed.
        var goal = target.Position;
        var sprites = SceneObject.GetComponentsInChildren<Sprite>(true);
        for (var i = 0; i < sprites.Count; i++)
        {
            // A variable of its own per round, so that each callback moves its own sprite.
            var sprite = sprites[i];
            sprite.SpriteName = Money.GetSpriteName(currency);
            // The third sprite waits 0.5 + 0.05 * 2 = 0.6 seconds and lands at 0.8.
            Tweens.To(() => sprite.Transform.Position, place => sprite.Transform.Position = place, goal, FlightTime)
                .SetEase(Ease.Linear)
                .SetDelay(FirstDelay + NextDelay * i)
                .OnStart(() => sprite.SceneObject.SetActive(true))
                .OnComplete(() =>
                {
                    sprite.Transform.LocalPosition = Vector3.Zero;
                    sprite.Transform.LocalScale = Vector3.One;
                    sprite.SceneObject.SetActive(false);
                });
        }
    }
}

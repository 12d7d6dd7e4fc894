using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;

namespace Voxmoor.View.SFX;

/// <summary>The soul that leaves a defeated player.</summary>
public interface ISoulFxView : ITestableComponent, IPoolable, IReleasable
{
    /// <summary>The body has faded.</summary>
    event Action<long, ISoulFxView>? SoulDestroy;

    /// <param name="showSoul">Without it the body only fades.</param>
    void ShowEnemySoul(IEnemyView enemyView, Renderer meshRenderer, bool showSoul);

    /// <summary>Ends it at once.</summary>
    void KillTween();
}

/*
 * Shows pooled teleport rings, at most one set per target id. Create takes a view from the factory
 * and schedules Remove, which hands it back once its duration is over. Release cancels the
 * scheduled calls and returns all views to the pool.
 */
using GameEngine.Tweening;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.View.Factory;
using Voxmoor.View.SFX;

namespace Voxmoor.Controller.SFX.TeleportSFX;

public class TeleportSFXController : ITeleportSFXController
{
    private const int PoolCapacity = 64;

    private readonly Dictionary<long, ITeleportSFXView> _currentTargets = [];
    private readonly IPoolableFactory<ITeleportSFXView> _teleportSFXViewFactory;

    public TeleportSFXController(IPoolableFactory<ITeleportSFXView> teleportSFXViewFactory)
    {
        _teleportSFXViewFactory = teleportSFXViewFactory;
        teleportSFXViewFactory.Resize(PoolCapacity);
    }

    public void Create(long targetId, Vector3 position, HandGesture handGesture)
    {
        if (_currentTargets.ContainsKey(targetId))
            return;
        var view = _teleportSFXViewFactory.Create();
        view.Initialize(position, handGesture);
        _currentTargets[targetId] = view;
        // The duration is turned from milliseconds into seconds. The id ties the call to this
        // controller, so that Release can kill it.
        Tweens.Call(TeleportSFXView.DurationMs * 0.001f, () => Remove(targetId)).SetId(this);
    }

    public void Remove(long targetId)
    {
        // The entry goes in any case, which lets the target have rings again, but only a view
        // whose transform is still alive returns to the pool.
        if (_currentTargets.Remove(targetId, out var view) && view.Obj.Transform.Transform.IsAlive)
            _teleportSFXViewFactory.Put(view);
    }

    public IList<IReleasable> Release()
    {
        // Timers go first, so that none fires for a target after the pool and the table have been
        // emptied.
        Tweens.Kill(this);
        _teleportSFXViewFactory.PutAll();
        _currentTargets.Clear();
        return _teleportSFXViewFactory is IReleasable factory ? [factory] : [];
    }
}

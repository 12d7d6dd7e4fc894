/*
 * Moves an item's icon from one slot's position to another's and reuses the icons through a pool.
 * SlotAnimationFactory.Play takes an animation, starts it, and puts it back from the tween's
 * completion callback. Going back to the pool and being released both end in Dispose, which stops
 * the tween and empties the icon.
 */
using GameEngine.Injection;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>An item on its way from one slot to another.</summary>
public sealed class SlotMovementAnimation : RuntimeInstantiatedItem
{
    private const int PanelDepth = 1000;
    private const float Duration = 0.25f;

    private readonly ItemIconTemplate _template;
    private Tween? _tweener;

    public SlotMovementAnimation(ItemIconTemplate template) : base(EngineSceneObject.Of(template.SceneObject))
    {
        _template = template;
        // The flying icon gets a panel of its own, so its depth doesn't depend on the panel of the
        // slots it flies over.
        template.SceneObject.AddComponent<Panel>().Depth = PanelDepth;
        SetLocalScale(0.3125f);
    }

    protected override bool SpecifyInitialization => false;

    public void Initialize(ItemStack stack, Vector3 from, Vector3 to, Action completed)
    {
        var transform = _template.Transform;
        // Must come before the tween, which reads its starting point from the transform.
        transform.Position = from;
        _template.Initialize(stack);
        _tweener = Tweens.To(() => transform.Position, position => transform.Position = position, to, Duration).OnComplete(completed);
    }

    public override void OnPutToPool() => Dispose();

    public void Dispose()
    {
        // Stops a flight that is cut short, so that it no longer moves an icon that has been given
        // back. The null check and the reset below let Dispose run repeatedly, or before a first
        // flight.
        _tweener?.Kill();
        _tweener = null;
        _template.Clear();
        Enabled = false;
    }

    public override IList<IReleasable> Release()
    {
        Dispose();
        return base.Release();
    }
}

public sealed class SlotAnimationFactory(Container container) : PoolableFactory<SlotMovementAnimation>(container)
{
    /// <summary>Lets an item fly, and takes it back when it has arrived.</summary>
    public void Play(ItemStack stack, Vector3 from, Vector3 to)
    {
        var animation = Create();
        animation.Initialize(stack, from, to, () => Put(animation));
    }
}

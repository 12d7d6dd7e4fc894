/*
 * Places and sizes the effect of a portal, and ignores new places and sizes once its scene object
 * is destroyed.
 */
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Game.PortalSFX;

/// <summary>The glow of a portal, in the middle of its block.</summary>
public sealed class PortalSFXSceneObject([Resource("Game/PortalSFX")] TestableSceneObject obj) : TestableComponent(obj), IPortalSFXSceneObject, IReleasable
{
    private static readonly Vector3 Middle = new(0.5f, 0, 0.5f);

    /// <summary>
    /// Set by OnDestroy, since a caller may hold this wrapper longer than the scene object lives.
    /// </summary>
    private bool _isDestroyed;

    public bool Activated { get; set; }

    public override bool Enabled
    {
        get => base.Enabled;
        // Activated has to be set first: changing it alone neither shows nor hides the glow until
        // Enabled is assigned again.
        set => base.Enabled = value && Activated;
    }

    public Vector3i WorldPosition => Vector3i.Engine2MapPosition(Obj.Transform.Position);

    public void SetPortalPosition(Vector3 position)
    {
        if (!_isDestroyed)
            Obj.Transform.Position = position + Middle;
    }

    public void SetOpening(int left, int right, int height)
    {
        if (_isDestroyed)
            return;
        var veil = ((EngineSceneObject)Obj).obj.Transform.Find("Veil")!;
        // With 1 cell to the left and 2 to the right, the veil is 4 wide and its centre moves by
        // 0.5 towards +x.
        veil.LocalPosition = new Vector3((right - left) * 0.5f, 0, 0);
        veil.LocalScale = new Vector3(left + 1 + right, height, 1);
    }

    public IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }

    protected override void OnDestroy() => _isDestroyed = true;
}

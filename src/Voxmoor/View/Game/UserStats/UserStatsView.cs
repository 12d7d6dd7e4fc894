/*
 * Hangs a line of text on a target's transform and turns it parallel to a camera. Initialize
 * attaches it, and UpdateRotation has to be called again whenever the camera turns.
 */
using GameEngine.Scene;
using GameEngine.Text;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Game.UserStats;

public interface IUserStatsView : IPoolable, ITestableComponent, IReleasable
{
    void Initialize(ITransform target, string text);

    void UpdateStats(string text);

    void UpdateRotation(Transform camera);
}

/// <summary>A line of numbers over a player.</summary>
public sealed class UserStatsView : RuntimeInstantiatedItem, IUserStatsView
{
    private static readonly Vector3 DefaultPositionOffset = new(0, 2.1f, 0);

    [Specify] private readonly TextMesh _textMesh = null!;
    private readonly ITransform? _defaultParent;

    /// <summary>
    /// The parent has to be read here, before Initialize moves the object under a target; it is
    /// what GetPoolParent returns later.
    /// </summary>
    public UserStatsView([Resource("Game/UserStats")] TestableSceneObject obj) : base(obj) => _defaultParent = obj.Transform.Parent;

    public new void Initialize(ITransform target, string text)
    {
        // The parent comes first, since the offset is local to it.
        SetParent(target);
        SetLocalPosition(DefaultPositionOffset);
        UpdateStats(text);
    }

    public void UpdateStats(string text) => _textMesh.Text = text;

    public void UpdateRotation(Transform camera)
    {
        if (Enabled)
            Obj.Transform.Rotation = camera.Rotation;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}

using System.Numerics;
using GameEngine.Scene;

namespace GameEngine.Ui.Controls;

/// <summary>Sits on the content of a scroll view and always brings one of its children into the middle.</summary>
public class CenterOnChild : Behaviour
{
    private const float SpringStrength = 8;

    /// <summary>A throw faster than this (world units a second) goes on to the next child.</summary>
    private const float NextThreshold = 0.4f;
    private ScrollView? _view;
    private SceneObject? _centered;

    public SceneObject? CenteredObject => _centered.OrNull();

    /// <summary>Another child comes into the middle.</summary>
    public event Action<SceneObject>? Centered;

    /// <summary>The child has arrived there.</summary>
    public event Action? Finished;

    public void CenterOn(SceneObject child) => CenterOn(child, false);

    public void CenterOn(SceneObject child, bool immediate)
    {
        if (Find() is not { } view)
            return;
        view.DisableSpring();
        view.CurrentMomentum = Vector3.Zero;
        var center = view.Panel.FinalClipRegion;
        var at = view.Transform.InverseTransformPoint(CenterOf(child));
        var offset = new Vector3(view.CanMoveHorizontally ? at.X - center.X : 0, view.CanMoveVertically ? at.Y - center.Y : 0, 0);
        if (immediate)
            view.MoveRelative(-offset);
        else
            SpringPanel.Begin(view.SceneObject, view.Transform.LocalPosition - offset, SpringStrength).Finished = () => Finished?.Invoke();
        if (_centered == child)
            return;
        _centered = child;
        Centered?.Invoke(child);
    }

    /// <summary>Centres the child that lies nearest to the middle.</summary>
    public void Recenter()
    {
        if (Find() is not { } view)
            return;
        var region = view.Panel.FinalClipRegion;
        var speed = view.CurrentMomentum;
        SceneObject? best = null;
        var least = float.MaxValue;
        var children = Transform.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (!children[i].SceneObject.ActiveSelf)
                continue;
            var at = view.Transform.InverseTransformPoint(CenterOf(children[i].SceneObject));
            var way = new Vector2(at.X - region.X, at.Y - region.Y);
            // While the list moves, only children that come towards the middle count.
            if (view.CanMoveHorizontally && MathF.Abs(speed.X) > NextThreshold && way.X * speed.X > 0 && _centered is not null)
                continue;
            if (way.LengthSquared() >= least || children[i].SceneObject == _centered && MathF.Abs(speed.X) > NextThreshold)
                continue;
            least = way.LengthSquared();
            best = children[i].SceneObject;
        }

        if ((best ?? CenteredObject) is { } target)
            CenterOn(target);
    }

    protected internal override void OnEnabled()
    {
        if (Find() is { } view)
            view.DragFinished += Recenter;
    }

    protected internal override void OnDisabled()
    {
        if (_view is not null)
            _view.DragFinished -= Recenter;
        _view = null;
    }

    private ScrollView? Find() => _view ??= SceneObject.GetComponentInParent<ScrollView>();

    private static Vector3 CenterOf(SceneObject child) =>
        child.InterfaceRect is { } rect ? child.Transform.TransformPoint(new Vector3(rect.LocalRect.Center, 0)) : child.Transform.Position;
}

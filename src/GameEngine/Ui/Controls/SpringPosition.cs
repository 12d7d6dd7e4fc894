using System.Numerics;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

/// <summary>Draws its object towards a place, fast at first. Switches itself off when it is there.</summary>
public class SpringPosition : Behaviour
{
    public Vector3 Target { get; set; }

    /// <summary>How fast: 8 takes about half a second.</summary>
    public float Strength { get; set; } = 8;

    /// <summary>Called when it has arrived, and then forgotten.</summary>
    public Action? Finished { get; set; }

    public static SpringPosition Begin(SceneObject obj, Vector3 target, float strength) => Begin<SpringPosition>(obj, target, strength);

    protected static T Begin<T>(SceneObject obj, Vector3 target, float strength) where T : SpringPosition, new()
    {
        var spring = obj.GetOrAddComponent<T>();
        spring.Target = target;
        spring.Strength = strength;
        spring.Finished = null;
        spring.Enabled = true;
        return spring;
    }

    protected internal override void OnUpdate()
    {
        var before = Transform.LocalPosition;
        var after = Vector3.Lerp(Target, before, MathF.Exp(-Strength * FrameTime.UnscaledDeltaTime));
        var arrived = Vector3.DistanceSquared(after, Target) < 0.01f;
        if (arrived)
            after = Target;
        Move(after, after - before);
        if (!arrived)
            return;
        Enabled = false;
        var finished = Finished;
        Finished = null;
        finished?.Invoke();
    }

    protected virtual void Move(Vector3 place, Vector3 by) => Transform.LocalPosition = place;
}

/// <summary>Draws a scroll view's panel towards a place, its clip region staying where it is.</summary>
public sealed class SpringPanel : SpringPosition
{
    public static new SpringPanel Begin(SceneObject panel, Vector3 target, float strength) => Begin<SpringPanel>(panel, target, strength);

    protected override void Move(Vector3 place, Vector3 by)
    {
        Transform.LocalPosition = place;
        if (GetComponent<Panel>() is { } panel)
            panel.ClipOffset -= new Vector2(by.X, by.Y);
        GetComponent<ScrollView>()?.UpdateScrollBars();
    }
}

using System.Numerics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Events;

/// <summary>The area of an object that takes pointer hits. Without one, or with it switched off, pointers pass through.</summary>
public class BoxCollider : Behaviour
{
    private Matrix4x4 _toLocal;
    private int _stamp = -1;

    public Vector3 Size { get; set; }

    public Vector3 Center { get; set; }

    internal int Index { get; set; }

    /// <summary>Later ones lie above earlier ones of the same depth.</summary>
    internal int Order { get; set; }

    internal bool LiesIn(Widget widget)
    {
        var rect = widget.LocalRect;
        return Center.X - Size.X / 2 >= rect.XMin - 0.01f && Center.X + Size.X / 2 <= rect.XMax + 0.01f &&
               Center.Y - Size.Y / 2 >= rect.YMin - 0.01f && Center.Y + Size.Y / 2 <= rect.YMax + 0.01f;
    }

    protected internal override void OnEnabled() => UiHits.Add(this);

    protected internal override void OnDisabled() => UiHits.Remove(this);

    /// <summary>Whether a line along the world's z axis through the point meets the box's plane within its sides.</summary>
    internal bool Holds(Vector2 world)
    {
        var toWorld = Transform.LocalToWorld;
        if (_stamp != Transform.Stamp)
        {
            _stamp = Transform.Stamp;
            if (!Matrix4x4.Invert(toWorld, out _toLocal))
                _toLocal = default;
        }

        if (_toLocal.M44 == 0)
            return false;
        var origin = Vector3.Transform(new Vector3(world, 0), _toLocal);
        var along = new Vector3(_toLocal.M31, _toLocal.M32, _toLocal.M33);
        if (MathF.Abs(along.Z) < 1e-9f)
            return false;
        var hit = origin + along * ((Center.Z - origin.Z) / along.Z) - Center;
        return MathF.Abs(hit.X) <= Size.X / 2 && MathF.Abs(hit.Y) <= Size.Y / 2;
    }
}

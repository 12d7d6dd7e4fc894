/*
 * Play records the children and their heights, OnUpdate moves them along staggered arcs, and Rest
 * puts them back. An idle state is a _time of float.MaxValue, which IsPlaying sees as past the
 * end.
 */
using GameEngine.Scene;
using GameEngine.Timing;

namespace Voxmoor.View.Ui;

/// <summary>Lets the things below its object hop one after the other, once.</summary>
public sealed class IconHop : Behaviour
{
    private const float SecondsBetween = 0.035f;
    private const float HopSeconds = 0.22f;

    private float _time = float.MaxValue;
    private Transform[] _icons = [];
    private float[] _rest = [];

    public float Height { get; set; } = 12;

    /// <summary>Of the animation that was played last.</summary>
    public string Clip { get; private set; } = "";

    public bool IsPlaying => _time < Length;

    /// <summary>
    /// Four icons take 4 * 0.035 + 0.22 = 0.36 seconds.
    /// </summary>
    private float Length => _icons.Length * SecondsBetween + HopSeconds;

    public void Play(string clip)
    {
        if (IsPlaying && clip == Clip)
            return;
        Clip = clip;
        // Icons caught in mid-hop must come down before their heights are recorded, or they would
        // rest too high afterwards.
        Rest();
        _icons = [.. SceneObject.Transform.Children];
        _rest = [.. _icons.Select(icon => icon.LocalPosition.Y)];
        _time = 0;
    }

    public void Rest()
    {
        _time = float.MaxValue;
        for (var i = 0; i < _icons.Length; i++)
            Place(i, 0);
    }

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        _time += FrameTime.DeltaTime;
        for (var i = 0; i < _icons.Length; i++)
        {
            var part = Math.Clamp((_time - i * SecondsBetween) / HopSeconds, 0, 1);
            // A parabola: 0 at both ends and, with Height 12, 12 * 4 * 0.5 * 0.5 = 12 halfway.
            Place(i, Height * 4 * part * (1 - part));
        }
    }

    private void Place(int icon, float height)
    {
        if (_icons[icon].Exists())
            _icons[icon].LocalPosition = _icons[icon].LocalPosition with { Y = _rest[icon] + height };
    }
}

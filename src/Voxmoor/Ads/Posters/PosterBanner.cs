using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Ads.Posters;

/// <summary>A poster in the strip along an edge of the screen. Another takes its place from time to time.</summary>
public sealed class PosterBanner : Behaviour
{
    private const float SecondsEach = 20;

    private IPosterSource? _source;
    private float _seconds;

    public PosterFace Face { get; set; } = null!;

    public void Show(Poster first, IPosterSource source, Widget strip)
    {
        _source = source;
        GetComponent<Widget>()!.SetAnchor(strip.Transform, 0, 0, 0, 0);
        Face.Show(first);
    }

    protected override void OnUpdate()
    {
        _seconds += FrameTime.UnscaledDeltaTime;
        if (_seconds < SecondsEach)
            return;
        _seconds = 0;
        if (_source?.Next() is { } poster)
            Face.Show(poster);
    }
}

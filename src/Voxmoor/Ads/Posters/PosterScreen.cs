using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Ads.Posters;

/// <summary>
/// Posters over the whole screen: a card that waits to be closed, or a video that counts down to its reward. The game below goes on
/// opening and closing windows meanwhile, so this is no window of the view stack; it takes all keys and clicks for itself.
/// </summary>
public sealed class PosterScreen : Behaviour
{
    public const float VideoSeconds = 6;

    private IReadOnlyList<Poster> _posters = [];
    private Action<bool>? _closed;
    private Poster? _shown;
    private bool _isVideo;
    private float _seconds;

    public PosterFace Face { get; set; } = null!;
    public Label Heading { get; set; } = null!;
    public Label Countdown { get; set; } = null!;
    public ProgressBar Progress { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;

    /// <param name="closed">Told once, with whether a video ran to its end.</param>
    public void Show(IReadOnlyList<Poster> posters, bool isVideo, Action<bool> closed)
    {
        (_posters, _isVideo, _closed) = (posters, isVideo, closed);
        GetComponent<Widget>()!.SetAnchor(Transform.Parent!, 0, 0, 0, 0);
        Heading.Text = LangResources.Shop.Advertisement;
        Countdown.SceneObject.SetActive(isVideo);
        Progress.SceneObject.SetActive(isVideo);
        CloseButton.Clicked += () => Close(false);
        InputGrab.Begin(key =>
        {
            if (key == Key.Escape)
                Close(false);
        });
        Face.Show(_shown = posters[0]);
    }

    protected override void OnUpdate()
    {
        if (_closed == null || !_isVideo || Application.IsPaused)
            return;
        _seconds += FrameTime.UnscaledDeltaTime;
        if (_seconds >= VideoSeconds)
            Close(true);
        else
            ShowFrame(_seconds / VideoSeconds);
    }

    /// <summary>The posters follow each other, and the camera travels down over each.</summary>
    private void ShowFrame(float played)
    {
        Progress.Value = played;
        Countdown.Text = string.Format(LangResources.Shop.RewardIn, (int)MathF.Ceiling(VideoSeconds - _seconds));
        var place = played * _posters.Count;
        var poster = _posters[(int)place];
        if (!ReferenceEquals(poster, _shown))
            Face.Show(_shown = poster);
        var cut = Face.Picture.UvRect;
        Face.Picture.UvRect = new Rect(cut.X, (1 - cut.Height) * (0.85f - 0.7f * (place % 1)), cut.Width, cut.Height);
    }

    private void Close(bool finished)
    {
        if (_closed is not { } closed)
            return;
        _closed = null;
        InputGrab.End();
        SceneObject.Destroy();
        closed(finished);
    }
}

using GameEngine.Scene;

namespace GameEngine.Audio;

/// <summary>The ears. The one that was enabled last hears.</summary>
public sealed class AudioListener : Behaviour
{
    /// <summary>What tells left from right, when the listener's own object doesn't turn with the view.</summary>
    public Transform? Facing { get; set; }

    protected internal override void OnEnabled() => AudioMixer.AddListener(this);

    protected internal override void OnDisabled() => AudioMixer.RemoveListener(this);
}

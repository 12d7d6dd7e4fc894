using GameEngine.Scene;

namespace GameEngine.Audio;

/// <summary>The ears. The one that was enabled last hears.</summary>
public sealed class AudioListener : Behaviour
{
    protected internal override void OnEnabled() => AudioMixer.AddListener(this);

    protected internal override void OnDisabled() => AudioMixer.RemoveListener(this);
}

using GameEngine.Audio;

namespace Voxmoor.Service.Audio;

/// <summary>Where the player's ears are: in the world, or in the menu.</summary>
public partial interface IAudioListenerService
{
    void SetGameAudioListener(AudioListener audioListener);

    void SwitchToGameListener();

    void SwitchToMenuListener();
}

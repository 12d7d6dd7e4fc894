/*
 * Switches between the menu's listener, found or added on the service's own object, and a game
 * listener that SetGameAudioListener hands in. Each switch disables one before it enables the
 * other, so the two don't listen together.
 */
using GameEngine.Audio;
using GameEngine.Scene;
using Testables;
using Testables.Impl;

namespace Voxmoor.Service.Audio;

public class AudioListenerService : TestableComponent, IAudioListenerService
{
    private readonly AudioListener _menuAudioListener;
    private AudioListener? _gameAudioListener;

    public AudioListenerService(TestableSceneObject obj) : base(obj) =>
        _menuAudioListener = ((EngineSceneObject)obj).obj.GetOrAddComponent<AudioListener>();

    public void SetGameAudioListener(AudioListener audioListener) => _gameAudioListener = audioListener;

    public void SwitchToGameListener()
    {
        _menuAudioListener.Enabled = false;
        Enable(_gameAudioListener, true);
    }

    public void SwitchToMenuListener()
    {
        Enable(_gameAudioListener, false);
        _menuAudioListener.Enabled = true;
    }

    /// <summary>
    /// Does nothing when no game listener was set or OrNull reports it gone.
    /// </summary>
    private static void Enable(AudioListener? listener, bool state)
    {
        if (listener.OrNull() is { } alive)
            alive.Enabled = state;
    }
}

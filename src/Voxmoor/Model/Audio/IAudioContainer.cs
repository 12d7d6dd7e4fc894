using GameEngine.Audio;

namespace Voxmoor.Model.Audio;

/// <summary>The loaded clips of one key.</summary>
public interface IAudioContainer
{
    bool Ready { get; }

    void AddClip(AudioClip? clip, int index);

    AudioClip? GetClip();

    void Unload();
}

using Voxmoor.Enums.Audio;

namespace Voxmoor.Service.Audio;

/// <summary>Plays the sounds of single mobs.</summary>
public interface ISoundPlayer
{
    /// <param name="position">Without one it is equally loud everywhere.</param>
    void Play(MobSpecificAudioType audioType, Vector3? position, bool isLoop);

    void Stop(MobSpecificAudioType audioType);
}

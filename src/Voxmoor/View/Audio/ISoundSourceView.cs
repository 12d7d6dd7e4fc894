using GameEngine.Audio;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Audio;

/// <summary>A place in the world that sounds come from.</summary>
public partial interface ISoundSourceView : ITestableComponent, IPoolable, IReleasable
{
    AudioSource Source { get; }

    /// <param name="is3D">False: equally loud everywhere.</param>
    /// <param name="callback">Called once after the clip's own length, whatever its pitch.</param>
    void Play(
        AudioClip clip, float maxDistance, bool isLoop, float volume, float pitch, bool is3D, AudioRolloff rolloffMode, Action? callback);

    void Stop();
}

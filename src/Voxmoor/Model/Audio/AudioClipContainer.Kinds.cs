/*
 * Holds the three ways in which loaded clips are kept and chosen: a single one, a random one of
 * several, or each in turn. AudioClipContainer.Load picks the kind, fills it through AddClip and
 * then asks GetClip for each play. After Unload a container isn't filled again, since Load makes a
 * new one.
 */
using GameEngine.Audio;
using GameEngine.Scene;

namespace Voxmoor.Model.Audio;

public partial class AudioClipContainer
{
    /// <summary>One clip.</summary>
    public class SingleAudioClipContainer : IAudioContainer
    {
        private AudioClip? _clip;

        /// <summary>
        /// Depends on the clip itself, so a missing file never counts as ready and the next request
        /// tries to load it again.
        /// </summary>
        public bool Ready => _clip.OrNull() != null;

        public void AddClip(AudioClip? clip, int index) => _clip = clip;

        public AudioClip? GetClip() => _clip.OrNull();

        public void Unload() => _clip = null;
    }

    /// <summary>Any of several clips.</summary>
    public class RandomAudioClipContainer(int count) : IAudioContainer
    {
        protected AudioClip?[]? AudioClips { get; private set; } = new AudioClip?[count];

        /// <summary>
        /// True from construction until Unload, even if some clips are null; missing files among
        /// several are therefore not tried again, and GetClip may pick a null.
        /// </summary>
        public bool Ready => AudioClips != null;

        public void AddClip(AudioClip? clip, int index) => AudioClips![index] = clip;

        public virtual AudioClip? GetClip() =>
            AudioClips is { Length: > 0 } clips ? Voxmoor.Tools.Tools.GetRandomItem<AudioClip?>(clips) : null;

        public virtual void Unload() => AudioClips = null;
    }

    /// <summary>Each of several clips once, then again in another order.</summary>
    public class SubsequentAudioClipContainer(int count) : RandomAudioClipContainer(count)
    {
        private bool _shuffled;
        private int _index;

        public override AudioClip? GetClip()
        {
            if (AudioClips is not { Length: > 0 } clips)
                return null;
            // With three clips, the first call shuffles and gives clips[0], the next two give
            // clips[1] and clips[2], and the fourth finds _index at 2 and shuffles anew.
            if (_shuffled && _index < clips.Length - 1)
                return clips[++_index];
            Random.Shared.Shuffle(clips);
            _shuffled = true;
            _index = 0;
            return clips[0];
        }

        public override void Unload()
        {
            base.Unload();
            _shuffled = false;
            _index = 0;
        }
    }
}

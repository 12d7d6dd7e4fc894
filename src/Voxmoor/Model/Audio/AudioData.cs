using GameEngine.Audio;

namespace Voxmoor.Model.Audio;

/// <param name="AudioClip">None when its file is missing.</param>
public sealed record AudioData(AudioClip? AudioClip, AudioSettings Settings);

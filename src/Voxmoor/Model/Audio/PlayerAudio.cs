/*
 * Holds three tables of clips: by PlayerAudioType for general sounds, and by block material for
 * steps and for digging. The constructor fills them from the rows of Sounds and Materials, and the
 * getters pick a random clip. A container may stand under several materials, so changing or
 * unloading one affects all of those.
 */
using GameEngine.Audio;
using Voxmoor.Enums.Audio;

namespace Voxmoor.Model.Audio;

public interface IPlayerAudio : IManagedAudio<PlayerAudioType>
{
    AudioClip? GetRandomDigSound(BlockMaterialType material);

    AudioClip? GetRandomStepSound(BlockMaterialType material);
}

/// <summary>The sounds of players, items and blocks, and those of steps and digging by what a block is made of.</summary>
public partial class PlayerAudio : ManagedAudio<PlayerAudioType>, IPlayerAudio
{
    private readonly Dictionary<BlockMaterialType, AudioClipContainer> _digAudio = [];
    private readonly Dictionary<BlockMaterialType, AudioClipContainer> _walkAudio = [];

    public PlayerAudio()
    {
        foreach (var (type, path, count, preload) in Sounds)
            AudioClipContainers[type] = MobSpecificAudio.Clips(path, count, preload);
        foreach (var (walk, walks, dig, digs, materials) in Materials)
        {
            var walkClips = MobSpecificAudio.Clips("Blocks/" + walk, walks, preload: true);
            // A dig container from an earlier row is reused if its first path starts with this
            // row's path, so rows that dig alike share one set of clips. Step clips are made anew
            // for each row.
            var digClips = _digAudio.Values.FirstOrDefault(known => known.Paths.First().StartsWith($"Audio/Blocks/{dig}", StringComparison.Ordinal))
                ?? MobSpecificAudio.Clips("Blocks/" + dig, digs, preload: true);
            foreach (var material in materials)
                (_walkAudio[material], _digAudio[material]) = (walkClips, digClips);
        }
    }

    /// <summary>
    /// A material without an entry gets the clips of Iron, so Materials must have a row for Iron,
    /// or the lookup throws.
    /// </summary>
    public AudioClip? GetRandomDigSound(BlockMaterialType material) => Of(_digAudio, material).RandomClip;

    public AudioClip? GetRandomStepSound(BlockMaterialType material) => Of(_walkAudio, material).RandomClip;

    public override void UnloadResources()
    {
        // The base unloads its own table only; the two by material have to be unloaded here.
        base.UnloadResources();
        foreach (var container in _walkAudio.Values)
            container.Unload();
        foreach (var container in _digAudio.Values)
            container.Unload();
    }

    // What has no sounds of its own sounds like stone.
    private static AudioClipContainer Of(Dictionary<BlockMaterialType, AudioClipContainer> sounds, BlockMaterialType material) =>
        sounds.TryGetValue(material, out var own) ? own : sounds[BlockMaterialType.Iron];
}

/*
 * Checks the tables that map mobs, materials and actions to sounds, against the audio files
 * themselves where that matters. Some tests look only at paths and settings, while others load
 * clips or decode whole files with NVorbis. No sound is played, so neither mixer nor audio service
 * is needed.
 */
using GameEngine.Audio;
using GameEngine.Resources;
using NVorbis;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Map.Block.Material;
using Xunit;

namespace Voxmoor.Tests.Audio;

public class SoundTableTests
{
    [Fact]
    public void EverySoundOfTheTablesHasAFile()
    {
        // AsEnumerable on one entry gives the array its element type; the other collections are
        // converted to it.
        var tables = new[]
        {
            new GuiAudio().AudioClipContainers.Values, new MobSpecificAudio().AudioClipContainers.Values.ToArray().AsEnumerable(),
            new MobIdleAudio().AudioClipContainers.Values, new MobHurtAudio().AudioClipContainers.Values,
            new MobAttackAudio().AudioClipContainers.Values, new MobDieAudio().AudioClipContainers.Values,
            new PlayerAudio().AudioClipContainers.Values,
        };
        // Collects all paths without a file before the check, so a failure lists every one and not
        // just the first.
        var missing = tables.SelectMany(table => table).SelectMany(container => container.Paths).Distinct()
            .Where(path => !ResourceLibrary.Index.Find(path, [".ogg"]).Any());
        Assert.Empty(missing);
    }

    [Fact]
    public void KindsWithoutSoundsAreSilentAndYoungOnesSoundHigher()
    {
        var idle = new MobIdleAudio();
        Assert.Null(idle.GetRandomSound(MobType.BeeQueen));
        // The calf has no recording of its own: it shares the cow's clip and differs only in its
        // pitch settings.
        Assert.Equal(new AudioSettings(1.3f, 1.78f), idle.GetRandomSound(MobType.Calf)!.Settings);
        Assert.Equal(idle.GetRandomSound(MobType.Cow)!.AudioClip, idle.GetRandomSound(MobType.Calf)!.AudioClip);
    }

    /// <summary>The game ends each sound after its own length, even one that it slows down.</summary>
    [Fact]
    public void SlowedSoundsAreHeardToTheirEnd()
    {
        MobsManagedAudio[] tables = [new MobIdleAudio(), new MobHurtAudio(), new MobAttackAudio(), new MobDieAudio()];
        foreach (var container in tables.SelectMany(table => table.AudioClipContainers.Values))
        {
            var slowest = container.RandomClipWithSettings.Settings.MinPitch;
            foreach (var path in container.Paths)
            {
                using var reader = new VorbisReader(ResourceLibrary.Index.Find(path, [".ogg"]).First());
                var samples = new float[reader.TotalSamples * reader.Channels];
                reader.ReadSamples(samples, 0, samples.Length);
                // Played slower, a sound gets only part of the way in its own length, so the rest
                // has to be nearly silent. At pitch 0.8, 800 of 1000 samples are heard; 801 are
                // skipped, and the last 199 must stay below 0.02. From pitch 1 up nothing is left
                // to check.
                Assert.True(samples.Skip((int)(samples.Length * slowest) + 1).All(sample => MathF.Abs(sample) < 0.02f), path);
            }
        }
    }

    [Fact]
    public void MaterialsWithoutSoundsOfTheirOwnSoundLikeStone()
    {
        var audio = new PlayerAudio();
        Assert.StartsWith("Audio/Blocks/Stone/Walk/0", audio.GetRandomStepSound(BlockMaterialType.Lava)!.Name);
        Assert.StartsWith("Audio/Blocks/Gravel/Dig/0", audio.GetRandomDigSound(BlockMaterialType.Clay)!.Name);
        // The order matters: without leave to load, the table gives only what is already in
        // memory. So the same call yields null, then a clip once the line between has loaded it,
        // and null again after unloading.
        Assert.Null(audio.GetAudioClip(PlayerAudioType.Rain, canLoad: false));
        Assert.NotNull(audio.GetAudioClip(PlayerAudioType.Rain, canLoad: true));
        Assert.NotNull(audio.GetAudioClip(PlayerAudioType.Rain, canLoad: false));
        audio.UnloadResources();
        Assert.Null(audio.GetAudioClip(PlayerAudioType.Rain, canLoad: false));
    }

    [Fact]
    public void ASequencePlaysEveryClipOnceBeforeItBeginsAnew()
    {
        var sequence = new AudioClipContainer.SubsequentAudioClipContainer(5);
        for (var i = 0; i < 5; i++)
            sequence.AddClip(new AudioClip($"{i}", [0], 1, 32000), i);
        // Five draws must give five different names in each round. Picking at random would soon
        // repeat one within a round.
        for (var round = 0; round < 3; round++)
            Assert.Equal(5, Enumerable.Range(0, 5).Select(_ => sequence.GetClip()!.Name).Distinct().Count());
    }
}

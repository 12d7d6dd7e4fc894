/*
 * Renders the sounds and some of the songs and measures their samples, since a test can't listen.
 * The sounds are rendered in parallel and their faults gathered, so that one run names all that
 * fail; the songs are played by the Composer and judged by the channels of the mix.
 */
using System.Collections.Concurrent;
using Voxmoor.Content.Music;
using Voxmoor.Content.Sounds;
using Xunit;

namespace Voxmoor.Content.Tests;

public sealed class SoundTests
{
    /// <summary>Nobody listens to all of them before a release, so this does: none is silent, cut off, off centre or too loud.</summary>
    [Fact]
    public void AllSoundsAreCleanAndEven()
    {
        SoundBook book = AllSounds.Book();
        Assert.Equal(book.Paths.Count(), book.Paths.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        // Several threads add to it at once, which a plain list wouldn't bear.
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(book.Paths, path =>
        {
            Wave wave = book.Render(path);
            float peak = wave.Samples.Max(MathF.Abs);
            // The range is negated as a whole, so a value that isn't a number counts as a fault
            // too.
            if (!(peak is > 0.1f and < 0.95f))
                faults.Add($"{path}: its peak is {peak}");
            if (!(wave.Loudness() is > 0.05f and < 0.32f) && !path.Contains("Taunt", StringComparison.Ordinal))
                faults.Add($"{path}: its loudness is {wave.Loudness()}");
            if (MathF.Abs(wave.Samples.Average()) > 0.005f)
                faults.Add($"{path}: off centre");
            // The next step waits for the end of the last one.
            if (path.Contains("/walk/", StringComparison.OrdinalIgnoreCase) && wave.Seconds > 0.36f)
                faults.Add($"{path}: too long for a step");
            // The larger of two jumps: from the last sample back to the first, and from the first
            // to the second. With a peak of 0.8, up to 0.28 is allowed.
            float edge = MathF.Max(MathF.Abs(wave.Samples[0] - wave.Samples[^1]), MathF.Abs(wave.Samples[1] - wave.Samples[0]));
            if (edge > 0.35f * peak)
                faults.Add($"{path}: clicks at its ends");
        });
        Assert.Empty(faults);
    }

    [Fact]
    public void TheMenuMusicHasNoSeamAndOthersFade()
    {
        Mix menu = Composer.Play(Songs.All.Single(song => song.Loops));
        float step = 0;
        for (int i = 1; i < menu.Left.Length; i++)
            step = MathF.Max(step, MathF.Abs(menu.Left[i] - menu.Left[i - 1]));
        // The jump from the end back to the start may be no larger than the largest step inside
        // the tune.
        Assert.True(MathF.Abs(menu.Left[0] - menu.Left[^1]) <= step);
        // The looping tune must still sound in its last 3200 samples; a fade would be heard as a
        // gap at each round.
        Assert.True(menu.Left[^3200..].Max(MathF.Abs) > 0.01f);
        Assert.InRange(menu.Left.Length / Wave.Rate, 60, 180);
        Assert.InRange(menu.Left.Max(MathF.Abs), 0.3f, 0.95f);
        // No instrument drowns the others when it takes the tune.
        Assert.All(menu.Left.Chunk(10 * Wave.Rate), part => Assert.InRange(new Wave(part).Loudness(10), 0, 1.3f * Mix.Loudness));

        // The second song has to be one that ends, as its last 100 samples must be nearly silent.
        Mix calm = Composer.Play(Songs.All[1]);
        Assert.True(calm.Right[^100..].Max(MathF.Abs) < 0.002f);
    }
}

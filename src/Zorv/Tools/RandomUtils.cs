/*
 * Draws all numbers from a Random made on each thread's first use and seeded with the next value
 * of a shared counter.
 */
namespace Zorv.Tools;

/// <summary>Random numbers for any thread; each has its own generator.</summary>
public static class RandomUtils
{
    private static int _seed = Environment.TickCount;

    /// <summary>
    /// Has no initializer, because that would run for one thread only and leave null on the others.
    /// </summary>
    [ThreadStatic] private static Random? _random;

    public static Random Random() => _random ??= new Random(Interlocked.Increment(ref _seed));

    /// <summary>
    /// Both ends can come up: Random(1, 3) calls Next(1, 4) and gives 1, 2 or 3.
    /// </summary>
    public static int Random(int min, int maxInclusive) =>
        min == maxInclusive ? min : Random().Next(min, maxInclusive + 1);

    public static double NextDouble() => Random().NextDouble();

    public static int NextInt() => Random().Next();

    /// <summary>
    /// Zero or less gives false and 1 or more gives true without drawing a number.
    /// </summary>
    public static bool EventOccurred(double probability) =>
        probability > 0 && (probability >= 1 || NextDouble() < probability);
}

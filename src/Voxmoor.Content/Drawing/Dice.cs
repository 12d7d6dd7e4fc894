namespace Voxmoor.Content.Drawing;

/// <summary>A small random source that gives the same numbers on every machine and in every release of the runtime.</summary>
public sealed class Dice(int seed)
{
    private uint _state = (uint)seed * 2654435761u + 0x9E3779B9u;

    public uint Next()
    {
        _state += 0x9E3779B9u;
        return Mix(_state);
    }

    /// <summary>A whole number in low..high, both included.</summary>
    public int Int(int low, int high) => low + (int)(Next() % (uint)(high - low + 1));

    public float Float() => (Next() >> 8) / (float)(1 << 24);

    public float Float(float low, float high) => low + (high - low) * Float();

    public bool Chance(float share) => Float() < share;

    public T Of<T>(params T[] choices) => choices[Int(0, choices.Length - 1)];

    public static float At(int seed, int x, int y) =>
        (Mix((uint)x * 374761393u + (uint)y * 668265263u + (uint)seed * 2246822519u) >> 8) / (float)(1 << 24);

    private static uint Mix(uint h)
    {
        h ^= h >> 16;
        h *= 0x7FEB352Du;
        h ^= h >> 15;
        h *= 0x846CA68Bu;
        return h ^ (h >> 16);
    }
}

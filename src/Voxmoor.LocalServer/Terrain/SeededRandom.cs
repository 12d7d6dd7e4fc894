namespace Voxmoor.LocalServer.Terrain;

/// <summary>A repeatable row of random numbers for one place.</summary>
internal struct SeededRandom(ulong state)
{
    private ulong _state = state;

    public int Below(int limit) => (int)(Hash.Next(ref _state) % (ulong)limit);

    public int From(int low, int high) => low + Below(high - low + 1);

    public float Part() => (Hash.Next(ref _state) >> 40) / 16777216f;

    public bool OneIn(int count) => Below(count) == 0;
}

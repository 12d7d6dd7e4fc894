namespace Voxmoor.Tools;

/// <summary>Cheap random numbers for any thread, drawn from a table that is filled once per run.</summary>
public static class PseudoRandom
{
    public const int Count = 1000;

    private static readonly int[] PrePopulatedRandom = Fill();
    private static int _index;

    public static int Index
    {
        get
        {
            if (Interlocked.Increment(ref _index) >= Count)
                Interlocked.Exchange(ref _index, 0);
            return Volatile.Read(ref _index) % Count;
        }
    }

    /// <returns>A number from 0 up to, not including, a positive maximum.</returns>
    public static int Next(int maxValue) => PrePopulatedRandom[Index] % maxValue;

    private static int[] Fill()
    {
        var random = new Random();
        var values = new int[Count];
        for (var i = 0; i < Count; i++)
            values[i] = random.Next();
        return values;
    }
}

namespace GameEngine.Platform;

/// <summary>How full the memory of the machine, or of the container, is. In bytes.</summary>
public readonly record struct MemoryLoad(long Used, long HighMark, long Total)
{
    /// <summary>Critical from two thirds of the way between the high mark and the end.</summary>
    public MemoryUsage Usage =>
        HighMark <= 0 || Used < HighMark ? MemoryUsage.Normal : Used < Total - (Total - HighMark) / 3 ? MemoryUsage.High : MemoryUsage.Critical;

    /// <summary>As the runtime saw it at its last collection.</summary>
    public static MemoryLoad OfRuntime()
    {
        var info = GC.GetGCMemoryInfo();
        return new MemoryLoad(info.MemoryLoadBytes, info.HighMemoryLoadThresholdBytes, info.TotalAvailableMemoryBytes);
    }
}

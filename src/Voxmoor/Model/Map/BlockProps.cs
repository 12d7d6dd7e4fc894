using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

/// <summary>One block kind as the server allows it. The default value allows only data 0.</summary>
public readonly record struct BlockProps
{
    public BlockProps(int id, float hardness)
    {
        Id = id;
        Hardness = hardness;
    }

    public BlockProps(pBlockProps blockProps) : this(blockProps.Type, blockProps.Hardness) =>
        this = blockProps.Data.Count > 0 ? SetDataVariants([.. blockProps.Data]) : SetMaxData(blockProps.MaxData);

    public int Id { get; }
    public float Hardness { get; }

    /// <summary>The allowed values, when not all up to <see cref="MaxData"/> are.</summary>
    public int[]? DataVariants { get; private init; }

    public int MaxData { get; private init; }

    private int DataMask => (int)BitOperations.RoundUpToPowerOf2((uint)MaxData + 1) - 1;

    /// <returns>A changed copy.</returns>
    public BlockProps SetDataVariants(int[] array) => (this with { DataVariants = array }).SetMaxData(array.Max());

    /// <returns>A changed copy.</returns>
    public BlockProps SetMaxData(int data)
    {
        if (data > byte.MaxValue)
            Log.Error($"MaxData: {data} for block: {Id} is greater than {byte.MaxValue}");
        return this with { MaxData = data };
    }

    /// <summary>The allowed value that comes next to a given one.</summary>
    public int TrimData(int data) => DataVariants == null ? Math.Min(MaxData, data & DataMask)
        : DataVariants.Contains(data) ? data : DataVariants[0];
}

using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

/// <summary>One block kind as the server allows it. The default value allows only data 0.</summary>
public readonly record struct BlockProps
{
    private readonly int _dataMask;

    public BlockProps(int id, float hardness)
    {
        Id = id;
        Hardness = hardness;
    }

    public BlockProps(pBlockProps blockProps) : this(blockProps.Type, blockProps.Hardness)
    {
        if (blockProps.Data.Count > 0)
            DataVariants = [.. blockProps.Data];
        MaxData = DataVariants?.Max() ?? blockProps.MaxData;
        if (MaxData > byte.MaxValue)
            Log.Error($"MaxData: {MaxData} for block: {Id} is greater than {byte.MaxValue}");
        _dataMask = (int)BitOperations.RoundUpToPowerOf2((uint)MaxData + 1) - 1;
    }

    public int Id { get; }
    public float Hardness { get; }

    /// <summary>The allowed values, when not all up to <see cref="MaxData"/> are.</summary>
    public int[]? DataVariants { get; }

    public int MaxData { get; }

    /// <summary>The allowed value that comes next to a given one.</summary>
    public int TrimData(int data) => DataVariants == null ? Math.Min(MaxData, data & _dataMask)
        : DataVariants.Contains(data) ? data : DataVariants[0];
}

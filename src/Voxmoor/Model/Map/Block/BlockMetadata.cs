namespace Voxmoor.Model.Map.Block;

/// <summary>The metadata of a placed block: its cell's, and that of its second cell where the kind fills two.</summary>
public record struct BlockMetadata(byte DataLo, byte DataHi = 0);

namespace Voxmoor.Data.Blocks;

/// <summary>What a cell holds.</summary>
public readonly record struct BlockCell(int Id, int Data);

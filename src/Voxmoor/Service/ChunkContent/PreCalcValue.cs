namespace Voxmoor.Service.ChunkContent;

/// <summary>Where a cell of the server's order lies in the client's.</summary>
public readonly record struct PreCalcValue(int BlockIndex);

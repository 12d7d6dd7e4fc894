using Voxmoor.Model.Map;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Model;

/// <summary>A column came, or something about it changed other than its blocks.</summary>
public sealed record ChunkMetadataUpdatedSignal(IChunk Chunk) : IModelUpdatedSignal;

/*
 * Reports changes to rented chunks: one signal may name a chunk or leave it null, the other
 * carries the number expired.
 */
using Voxmoor.Model.Map;
using Zorv.Signal;

namespace Voxmoor.Signals.RentChunk.Model;

public sealed record RentChunkUpdatedSignal(IChunk? Chunk = null) : IModelUpdatedSignal, IOptionalSignal;

public sealed record RentedChunksUpdatedSignal(int ExpiredChunkCount) : IModelUpdatedSignal, IOptionalSignal;

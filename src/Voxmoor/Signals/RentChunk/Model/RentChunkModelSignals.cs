using Zorv.Signal;

namespace Voxmoor.Signals.RentChunk.Model;

public sealed record RentedChunksUpdatedSignal(int ExpiredChunkCount) : IModelUpdatedSignal, IOptionalSignal;

/*
 * Reports changed chunk metadata and added living entities, handing over the chunk or the entity's
 * view itself.
 */
using Voxmoor.Model.Map;
using Voxmoor.View.Entity;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Model;

public sealed record ChunkMetadataUpdatedSignal(IChunk Chunk) : IModelUpdatedSignal;

public sealed record LivingEntityAddedSignal(
    ILivingMapEntityView LivingMapEntityView) : IModelUpdatedSignal, IOptionalSignal;

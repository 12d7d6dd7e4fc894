using Voxmoor.Model.Map;
using Zorv.Signal;

namespace Voxmoor.Signals.RentChunk.Navigation;

public sealed record ShowRentChunkSignal : INavigationSignal;

public sealed record ShowChunkListSignal : INavigationSignal;

/// <summary>Opens the choice of a rent period; the price is that of all chunks for a day.</summary>
public sealed record ShowRentPeriodSelectionSignal(IList<Vector2i> SelectedChunks, long Price) : INavigationSignal;

/// <summary>The player works on a chunk: it may be worth renting. The block is the one being dug, or 0 after building.</summary>
public sealed record SuggestChunkRentSignal(IChunk Chunk, short BlockId = 0) : ICommandSignal, IOptionalSignal;

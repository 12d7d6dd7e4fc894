/*
 * Describes a network's share of the draw for one ad type, and the locations where it may show.
 */
namespace Voxmoor.Ads;

public partial class AdsManager
{
    /// <summary>One network's part in one kind of ads. A draw between <c>Start</c>, exclusive, and <c>End</c> picks it.</summary>
    public sealed record AdConfig(
        AdsType Type, string AdNetworkName, int Weight, int Start, OffsetDirection Direction,
        IReadOnlyList<FullscreenAdLocation> Locations, string? Id)
    {
        /// <summary>
        /// Start 0 with weight 30 takes draws 1 to 30; the next, from 30 with weight 20, takes 31
        /// to 50. Weight 0 is never drawn.
        /// </summary>
        public int End => Start + Weight;

        /// <summary>
        /// An empty list means every location.
        /// </summary>
        public bool Serves(FullscreenAdLocation location) => Locations.Count == 0 || Locations.Contains(location);

        public override string ToString() => Type switch
        {
            AdsType.Rewarded => $"{Type}|{AdNetworkName}|Id:{Id}",
            AdsType.Fullscreen => $"{Type}|{AdNetworkName}:[Start:{Start}|End:{End}|Weight:{Weight}|Position:{Direction}|" +
                                  $"Locations:{{{string.Join(",", Locations)}}}]",
            _ => $"{Type}|{AdNetworkName}:[Start:{Start}|End:{End}|Weight:{Weight}|Position:{Direction}|Id:{Id}]",
        };
    }
}

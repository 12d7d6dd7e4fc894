using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>One player's half of a trade.</summary>
internal sealed class TradeSide(long partnerId)
{
    public long PartnerId => partnerId;
    public List<pItemStack> Offer { get; set; } = [];
    public bool? Decision { get; set; }

    /// <summary>Until the other one agrees, it is only an invitation.</summary>
    public bool IsOpen { get; set; }
}

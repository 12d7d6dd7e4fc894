using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>One player's half of a trade.</summary>
internal sealed class TradeSide(long partnerId)
{
    public long PartnerId => partnerId;

    /// <summary>Slot by slot as the player has laid it out, free slots included.</summary>
    public List<pItemStack> Slots { get; set; } = [];

    public IReadOnlyList<pItemStack> Offer => [.. Slots.Where(stack => !stack.IsEmpty())];
    public bool? Decision { get; set; }

    /// <summary>Until the other one agrees, it is only an invitation.</summary>
    public bool IsOpen { get; set; }
}

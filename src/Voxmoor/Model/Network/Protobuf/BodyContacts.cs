using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>
/// What the player's body touches, as pairs of bits: the lower one tells that the contact changed, the higher one
/// whether it is there now.
/// </summary>
public readonly record struct BodyContacts(ushort Bits)
{
    private const int AnyChange = 0x555;

    private static readonly Action<pBodyContacts, bool>[] Setters =
    [
        (contacts, value) => contacts.InLava = value,
        (contacts, value) => contacts.InWater = value,
        (contacts, value) => contacts.InFire = value,
        (contacts, value) => contacts.HeadInWater = value,
        (contacts, value) => contacts.TouchesCactus = value,
        (contacts, value) => contacts.Walled = value,
    ];

    /// <summary>A record with only the contacts that changed, or none when nothing did.</summary>
    public pBodyContacts? ToChanges()
    {
        if ((Bits & AnyChange) == 0)
            return null;
        var contacts = new pBodyContacts();
        for (var i = 0; i < Setters.Length; i++)
        {
            if ((Bits >> (2 * i) & 1) != 0)
                Setters[i](contacts, (Bits >> (2 * i + 1) & 1) != 0);
        }

        return contacts;
    }
}

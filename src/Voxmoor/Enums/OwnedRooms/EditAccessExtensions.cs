/*
 * Casts a privilege to the server's enum by number, so both must keep the same numbering. An
 * undefined value is logged and becomes Owner.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums.OwnedRooms;

public static class EditAccessExtensions
{
    public static pMapPrivilege ToMapPrivilege(this MapPrivilege value)
    {
        if (Enum.IsDefined(value))
            return (pMapPrivilege)value;
        Log.Error("ToMapPrivilege", new ArgumentOutOfRangeException(nameof(value), value, null));
        return pMapPrivilege.Owner;
    }
}

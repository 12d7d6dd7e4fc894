using Voxmoor.Enums;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Data.Blocks;

/// <summary>What a tap makes of a cell. Clients show it before the server answers.</summary>
public static class BlockTaps
{
    /// <param name="data">Of a door, that of the lower half.</param>
    /// <param name="looks">Where the player looks.</param>
    /// <returns>The cell afterwards; nothing for blocks that no tap changes.</returns>
    public static (int Id, int Data)? Of(int id, int data, CardinalDirections looks) => id switch
    {
        // Iron only obeys power.
        Ids.IronDoorId or Ids.IronTrapDoorId => null,
        Ids.LeverId => (id, data ^ SwitchedOn),
        Ids.DaylightDetectorId => (id, data ^ DetectsNight),
        Ids.ComparatorId => (id, data ^ ComparatorSubtracts),
        Ids.RepeaterId => (id, (data & ~RepeaterDelayMask) | ((data + 4) & RepeaterDelayMask)),
        Ids.NoteBlockId => (id, (data & ~NoteMask) | (((data & NoteMask) + 1) % NotesCount)),
        Ids.RedstoneOreId => (Ids.GlowingRedstoneOreId, data),
        Ids.CakeId => data + 1 < CakeSlices ? (id, data + 1) : (Ids.AirId, 0),
        _ => BlockKinds.Find(id)?.Group switch
        {
            ItemGroup.Buttons => (id, data | SwitchedOn),
            ItemGroup.Doors or ItemGroup.TrapDoor => (id, data ^ Open),
            ItemGroup.FenceGates => (id, AwayFrom(looks, id, data) ^ Open),
            _ => null,
        },
    };

    /// <summary>A closed gate that is opened from behind turns round, so that it swings away from the player.</summary>
    private static int AwayFrom(CardinalDirections looks, int gate, int data) =>
        (data & Open) == 0 && BlockDirections.Of(gate, data ^ 2) == looks ? data ^ 2 : data;
}

/*
 * Lists the kinds of wood as data, so that code working through them can treat each alike instead
 * of repeating itself per wood. Each Wood ties the two numbers that tell the wood apart within
 * shared blocks to the ids of the things that have an id of their own for each wood. The ids come
 * unqualified from Ids through the static using. Nothing here is computed or changed after the
 * list is built.
 */
using static Voxmoor.Data.Ids;

namespace Voxmoor.Data.Recipes;

/// <summary>One kind of wood and what is made of it.</summary>
/// <param name="Variant">Its number among planks, slabs, leaves and saplings.</param>
/// <param name="LogMetadata">The metadata of its upright log.</param>
public sealed record Wood(
    int Variant,
    int LogMetadata,
    short Stairs,
    short Fence,
    short Gate,
    short Door,
    short TrapDoor,
    short Button,
    short PressurePlate);

/// <summary>
/// Holds the one shared list. A Wood carries no name, so a row is told apart only by its numbers
/// and by the constants it passes.
/// </summary>
public static class Woods
{
    /// <summary>
    /// Variant equals the row's index, 0 to 7, but LogMetadata doesn't follow it throughout: the
    /// first four rows use 0 to 3, the last four 16 to 19, which is Variant + 12 (acacia: 4 and
    /// 16). Take each number from its own field. The seven ids are positional and all of type
    /// short, so the compiler won't notice two that are swapped; keep the order stairs, fence,
    /// gate, door, trapdoor, button, pressure plate.
    /// </summary>
    public static readonly IReadOnlyList<Wood> All =
    [
        new(0, 0, WoodStairsId, FenceId, FenceGateId, WoodDoorItemId, TrapDoorId, WoodButtonId, WoodPressurePlateId),
        new(1, 1, SpruceWoodStairsId, SpruceFenceId, SpruceFenceGateId, SpruceDoorItemId, SpruceTrapDoorId,
            SpruceButtonId, SprucePressurePlateId),
        new(2, 2, BirchWoodStairsId, BirchFenceId, BirchFenceGateId, BirchDoorItemId, BirchTrapDoorId, BirchButtonId,
            BirchPressurePlateId),
        new(3, 3, JungleWoodStairsId, JungleFenceId, JungleFenceGateId, JungleDoorItemId, JungleTrapDoorId,
            JungleButtonId, JunglePressurePlateId),
        new(4, 16, AcaciaStairsId, AcaciaFenceId, AcaciaFenceGateId, AcaciaDoorItemId, AcaciaTrapDoorId,
            AcaciaButtonId, AcaciaPressurePlateId),
        new(5, 17, DarkOakStairsId, DarkOakFenceId, DarkOakFenceGateId, DarkOakDoorItemId, DarkOakTrapDoorId,
            DarkOakButtonId, DarkOakPressurePlateId),
        new(6, 18, CrimsonStairsId, CrimsonFenceId, CrimsonFenceGateId, CrimsonDoorId, CrimsonTrapDoorId,
            CrimsonButtonId, CrimsonPressurePlateId),
        new(7, 19, WarpedStairsId, WarpedFenceId, WarpedFenceGateId, WarpedDoorId, WarpedTrapDoorId, WarpedButtonId,
            WarpedPressurePlateId),
    ];
}

/*
 * Builds the boxes for one shape and one data value, in blocks from the cell's lower corner. The
 * static tables call Make for each shape with all data from 0 to 255, so each arm has to cope with
 * any byte; an exception there would make the whole class unusable. For fences, panes, walls and
 * stairs the data isn't the cell's metadata but what Around packed from the neighbours.
 */
using System.Numerics;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Data.Blocks;

// The boxes of each shape.
public static partial class SolidBoxes
{
    /// <summary>
    /// Bits that add up to a set of sides: a fence joined to the left and forward has 1 + 8 = 9.
    /// OnSide takes just one of them.
    /// </summary>
    private const int Left = 1, Right = 2, Back = 4, Forward = 8;

    /// <summary>How high fences, gates and walls stop bodies, so that nobody jumps over them.</summary>
    private const float FenceHeight = 1.12f;

    /// <summary>
    /// A new shape needs an arm here, or the last one throws while the tables are filled. Caps keep
    /// high data within the cell: a cake with data 2 starts at x = 0.3125, and from 6 on at 0.8125;
    /// snow with data 3 is 0.375 high, and from 7 on 0.875. A fence joined only to the left runs
    /// from x = 0 to 0.625 and keeps its post's width along z. Ladders lean on the side that
    /// BlockSupports names for the same metadata.
    /// </summary>
    private static SolidBox[] Make(BlockShape shape, int data) => shape switch
    {
        BlockShape.Cube => [Box(0, 0, 0, 1, 1, 1)],
        BlockShape.Passable => [],
        BlockShape.Anvil => [(data & 1) != 0 ? Box(0.125f, 0, 0, 0.875f, 1, 1) : Box(0, 0, 0.125f, 1, 1, 0.875f)],
        BlockShape.Bamboo => (data & BambooShoot) != 0 ? [] : [Box(0.4f, 0, 0.4f, 0.6f, 1, 0.6f)],
        BlockShape.Bed => [Bed(data)],
        BlockShape.BrewingStand => [Box(0, 0, 0, 1, 0.125f, 1), Box(0.4375f, 0, 0.4375f, 0.5625f, 0.875f, 0.5625f)],
        BlockShape.Cactus => [Box(0.0625f, 0, 0.0625f, 0.9375f, 0.9375f, 0.9375f)],
        // Something is always left of a cake that is still there.
        BlockShape.Cake => [Box(0.0625f + 0.125f * Math.Min(data, CakeSlices - 1), 0, 0.0625f, 1, 0.5f, 0.9375f)],
        BlockShape.Carpet => [Floor(0.0625f)],
        BlockShape.Cauldron => [Floor(0.25f), .. Rim(0)],
        BlockShape.DaylightDetector => [Floor(0.375f)],
        BlockShape.Diode => [Floor(0.125f)],
        BlockShape.Door => [Door(data)],
        BlockShape.EnchantmentTable => [Floor(0.75f)],
        BlockShape.Fence => [Joined(data, 0.375f, FenceHeight)],
        BlockShape.FenceGate => (data & Open) != 0 ? []
            : (data & 1) != 0 ? [Box(0.4375f, 0, 0, 0.5625f, FenceHeight, 1)] : [Box(0, 0, 0.4375f, 1, FenceHeight, 0.5625f)],
        BlockShape.FlowerPot => [Box(0.3125f, 0, 0.3125f, 0.6875f, 0.375f, 0.6875f)],
        BlockShape.Honey => [Box(0.0625f, 0.0625f, 0.0625f, 0.9375f, 0.9375f, 0.9375f)],
        BlockShape.Hopper => Hopper(data),
        BlockShape.Ladder => [OnSide(data switch { 3 => Back, 4 => Right, 5 => Left, _ => Forward }, 0.1875f)],
        BlockShape.LilyPad => [Box(0.0625f, 0, 0.0625f, 0.9375f, 0.09375f, 0.9375f)],
        BlockShape.Pane => Pane(data),
        BlockShape.Slab => [(data & UpperSlabBlock) != 0 ? Box(0, 0.5f, 0, 1, 1, 1) : Floor(0.5f)],
        // Bodies sink in by one layer.
        BlockShape.Snow => [Floor(0.125f * Math.Min(data, SnowPlateMaxHeight))],
        BlockShape.Stairs => Stairs(data & 7, outer: Corner(data >> 3), inner: Corner(data >> 5)),
        BlockShape.TrapDoor => [TrapDoor(data)],
        BlockShape.Wall => [Joined(data, 0.25f, FenceHeight)],
        _ => throw new ArgumentOutOfRangeException(nameof(shape), shape, "A shape without boxes"),
    };

    /// <summary>Both halves, since either stands for the bed.</summary>
    private static SolidBox Bed(int data)
    {
        var (x, _, z) = BlockDirections.StepOf(Ids.BedBlockId, data);
        // The step leads from foot to head, so the head turns it round. With a step of (1, 0, 0)
        // the foot's box spans x from 0 to 2 and the head's from -1 to 1, which is the same place
        // in the world.
        var toOther = (data & UpperHalf) != 0 ? new Vector3(-x, 0, -z) : new Vector3(x, 0, z);
        return new SolidBox(Vector3.Min(toOther, Vector3.Zero), Vector3.Max(toOther, Vector3.Zero) + new Vector3(1, 0.5625f, 1));
    }

    /// <summary>Both halves. Open doors stand against the side next to the one that they close; a mirrored hinge takes the other one.</summary>
    private static SolidBox Door(int data)
    {
        var isOpen = (data & Open) != 0;
        // An open door is one quarter turn further, or three if mirrored. Data 0 is closed on the
        // right, data 4 opens to the back and data 20 to the front. The sum can pass 3, so the
        // next line wraps it: 3 + 1 becomes 0, the right.
        var turns = (data & 3) + (!isOpen ? 0 : (data & HingeMirrored) != 0 ? 3 : 1);
        var side = OnSide((turns & 3) switch { 0 => Right, 1 => Back, 2 => Left, _ => Forward }, 0.125f);
        // The box is two blocks high, so for the upper half it begins one block below its own
        // cell.
        var floor = (data & UpperHalf) != 0 ? -1 : 0;
        return new SolidBox(side.Min with { Y = floor }, side.Max with { Y = floor + 2 });
    }

    /// <summary>A hollow bowl, a middle piece and a spout.</summary>
    private static SolidBox[] Hopper(int data)
    {
        const float floor = 0.625f;
        var (x, y, z) = BlockDirections.StepOf(Ids.HopperBlockId, data);
        // The lower corner of a cube with edges of 0.25. A sideways step of x = 1 puts it at 0.75,
        // against the cell's side and 0.25 up; a step down leaves it centred on the cell's floor.
        var spout = new Vector3(0.375f + 0.375f * x, y == 0 ? 0.25f : 0, 0.375f + 0.375f * z);
        return
        [
            Box(0, floor, 0, 1, 0.6875f, 1), Box(0.25f, 0.25f, 0.25f, 0.75f, floor, 0.75f), new SolidBox(spout, spout + new Vector3(0.25f)),
            .. Rim(floor),
        ];
    }

    /// <summary>Two crossing sheets, or one.</summary>
    private static SolidBox[] Pane(int sides)
    {
        // One box around all joined sides would fill the corner between them, so it is cut into
        // thin sheets. Sides 5, left and back, give a sheet along x and one along z, each from 0
        // to 0.5625. With no sides the first arm wins and leaves only the middle post.
        var all = Joined(sides, 0.4375f, 1);
        var alongX = new SolidBox(all.Min with { Z = 0.4375f }, all.Max with { Z = 0.5625f });
        var alongZ = new SolidBox(all.Min with { X = 0.4375f }, all.Max with { X = 0.5625f });
        return (sides & (Left | Right), sides & (Back | Forward)) switch
        {
            (_, 0) => [alongX],
            (0, _) => [alongZ],
            _ => [alongX, alongZ],
        };
    }

    /// <summary>
    /// The third part is made only where there is an inner corner.
    /// </summary>
    private static SolidBox[] Stairs(int data, int outer, int inner) =>
        [.. Enumerable.Range(0, inner == 0 ? 2 : 3).Select(part => StairsCorners.Part(data, part, outer, inner))];

    /// <summary>
    /// Undoes the packing in Around, which keeps two bits of a corner, so that -1 arrives as 3.
    /// Data 29 gives stairs 5, outer corner -1 and inner corner 0.
    /// </summary>
    private static int Corner(int bits) => (bits & 3) == 3 ? -1 : bits & 3;

    private static SolidBox TrapDoor(int data)
    {
        const float thickness = 0.1875f;
        // Open is tested first, since an open trap door stands the full height of the cell whether
        // or not it has the top bit.
        if ((data & Open) != 0)
            return OnSide((data & 3) switch { 0 => Right, 1 => Back, 2 => Left, _ => Forward }, thickness);
        return (data & TrapDoorTop) != 0 ? Box(0, 1 - thickness, 0, 1, 1, 1) : Floor(thickness);
    }

    /// <summary>A post that reaches out to some sides.</summary>
    private static SolidBox Joined(int sides, float edge, float height) => Box(
        (sides & Left) != 0 ? 0 : edge, 0, (sides & Back) != 0 ? 0 : edge,
        (sides & Right) != 0 ? 1 : 1 - edge, height, (sides & Forward) != 0 ? 1 : 1 - edge);

    /// <summary>The four walls of a vessel.</summary>
    private static SolidBox[] Rim(float floor) =>
    [
        .. new[] { Back, Forward, Right, Left }.Select(side => OnSide(side, 0.125f)).Select(wall => wall with { Min = wall.Min with { Y = floor } }),
    ];

    /// <summary>
    /// Expects a single side; Forward and any combination of bits end in the last arm.
    /// </summary>
    private static SolidBox OnSide(int side, float thickness) => side switch
    {
        Left => Box(0, 0, 0, thickness, 1, 1),
        Right => Box(1 - thickness, 0, 0, 1, 1, 1),
        Back => Box(0, 0, 0, 1, 1, thickness),
        _ => Box(0, 0, 1 - thickness, 1, 1, 1),
    };

    private static SolidBox Floor(float height) => Box(0, 0, 0, 1, height, 1);

    /// <summary>
    /// Takes the whole lower corner first, then the upper one. Nothing sorts them, so each minimum
    /// must not exceed its maximum.
    /// </summary>
    private static SolidBox Box(float minX, float minY, float minZ, float maxX, float maxY, float maxZ) =>
        new(new Vector3(minX, minY, minZ), new Vector3(maxX, maxY, maxZ));
}

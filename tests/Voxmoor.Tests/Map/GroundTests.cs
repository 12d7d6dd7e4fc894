/*
 * Compares the answers of Ground about room, lines, falls, walks and ways out with answers worked
 * out from collision boxes, over thousands of random scenes. Ask drives each test: it builds one
 * Scene from a fixed seed, refills it every ten questions and collects the text of each
 * disagreement, null meaning none. Scene writes the same cells to a TestWorld and a ChunkStore, so
 * Ground reads the chunks while the checks read boxes of the world's map. Shuffle has to run
 * before a scene is asked anything, as it sets the corner and the boxes.
 */
using System.Numerics;
using GameEngine.Maths;
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>What the server takes for solid in random scenes. The boxes that stop players in the game are the judge.</summary>
public class GroundTests
{
    private const int Scenes = 3000, Questions = 10;

    /// <summary>A body may overlap something by its skin. Answers that depend on a hair are left out.</summary>
    private const float Skin = 0.01f, Hair = 0.001f;

    [Fact]
    public void ThereIsRoomWhereNothingSolidIs() => Ask(1, scene =>
    {
        var (body, feet) = (scene.Body(), scene.Point());
        // Above the map the game has a lid, and the server none.
        if (feet.Y + body.Height > Column.Height)
            return null;
        var hasRoom = Ground.HasRoom(scene.Chunks, feet, body);
        // A yes is tested with a body shrunk by 0.011, which must touch nothing, and a no with one
        // shrunk by 0.009, which must touch something. So it is a fault when collision and hasRoom
        // are equal.
        return scene.World.Map.CollidedWithBlocks(Around(feet, body, hasRoom ? Skin + Hair : Skin - Hair)) == hasRoom
            ? $"{(hasRoom ? "Room" : "No room")} for {body} at {feet}"
            : null;
    });

    [Fact]
    public void ALineEndsWhereItMeetsSomethingSolid() => Ask(2, scene =>
    {
        var (from, to) = (scene.Point(), scene.Point());
        var reach = Ground.Reach(scene.Chunks, from, to);
        // Boxes grown by a hair are met sooner and give the least share, shrunk ones give the
        // most.
        var (least, most) = (Clip(Hair), Clip(-Hair));
        var slack = 0.01 / Math.Max(0.1, from.DistanceTo(to));
        return reach < least - slack || reach > most + slack ? $"{reach} of {from} to {to}, not {least} to {most}" : null;

        double Clip(float by) => scene.Boxes.Select(box => Entry(box, by, ToVector(from), ToVector(to))).DefaultIfEmpty(1).Min();
    });

    [Fact]
    public void WhoFallsLandsOnTheHighestFloorUnderHim() => Ask(3, scene =>
    {
        var (body, feet) = (scene.Body(), scene.Point());
        if (!Scene.IsLand(feet, body.Width / 2))
            return null;
        var floor = Ground.Below(scene.Chunks, feet, body.Width);
        // A lower, narrower foot finds fewer floors and a higher, wider one finds more, so the
        // answer has to lie between the two.
        var (least, most) = (Floor(-Hair), Floor(Hair));
        return floor < least - Hair || floor > most + Hair ? $"{body} falls from {feet} to {floor}, not {least} to {most}" : null;

        double Floor(float by) => scene.Floor(feet with { Y = feet.Y + by }, body.Width + 2 * by);
    });

    [Fact]
    public void WhoMovesComesAsFarAsByTheSmallestSteps() => Ask(4, scene =>
    {
        var (body, start) = (scene.Body(), scene.Point());
        // Two starts in three are set down on the floor, if there is one above height 0; the
        // others may hang in the air or be inside something.
        if (scene.Random.Next(3) > 0 && scene.Floor(start, body.Width) is > 0 and var floor)
            start = start with { Y = floor };
        var length = Math.Pow(10, scene.Random.NextDouble() * 2.5 - 2);
        var angle = scene.Random.Next(3) == 0 ? scene.Random.Next(4) * Math.PI / 2 : scene.Random.NextDouble() * 2 * Math.PI;
        // Rounding turns the cosine of a quarter turn, about 6e-17, into a plain 0, so that moves
        // along an axis have just one side.
        var (dx, dz) = (Math.Round(length * Math.Cos(angle), 6), Math.Round(length * Math.Sin(angle), 6));
        var climb = scene.Random.Next(4) switch { 0 => 0, 1 => 0.6, _ => Ground.Jump };
        var flies = scene.Random.Next(4) == 0;

        var end = Ground.Move(scene.Chunks, start, dx, dz, body, climb, flies);
        // The body counts as slightly larger at the start than at the end, so a box it barely
        // touched before is not blamed on the move.
        var (before, after) = (Around(start, body, Skin - Hair), Around(end, body, Skin + Hair));
        var way = $"{body} from {start} by {dx}, {dz}, climbing {climb}{(flies ? " in flight" : "")}, to {end}";
        if (scene.Boxes.Any(box => box.Overlaps(after) && !box.Overlaps(before)))
            return $"{way}: into something";
        if (!scene.IsFree(start, body, Skin - Hair))
            return null;
        // Walks once with a slightly larger and once with a slightly smaller body. If the two end
        // 0.03 or more apart, the outcome hangs on a hair and is not judged; otherwise the end may
        // be up to 0.05 off.
        var (least, most) = (scene.Walk(start, dx, dz, body, climb, flies, Skin - Hair), scene.Walk(start, dx, dz, body, climb, flies, Skin + Hair));
        return least.DistanceTo(most) < 0.03 && end.DistanceTo(most) > 0.05 ? $"{way}, not {most}" : null;
    });

    [Fact]
    public void WhoIsShutInComesOutWhereThereIsRoom() => Ask(5, scene =>
    {
        var (body, feet) = (scene.Body(), scene.Point());
        // A null from Out is accepted; a place that it does return has to be free.
        return Ground.Out(scene.Chunks, feet, body) is { } end && !scene.IsFree(end, body, Skin + Hair) ? $"{body} from {feet} to {end}" : null;
    });

    private static void Ask(int seed, Func<Scene, string?> question)
    {
        var scene = new Scene(seed);
        var faults = new List<string>();
        // Faults are gathered instead of failing at once, so that the message can give their
        // number and the first 20.
        for (var i = 0; i < Scenes * Questions; i++)
        {
            if (i % Questions == 0)
                scene.Shuffle();
            if (question(scene) is { } fault)
                faults.Add(fault);
        }

        Assert.True(faults.Count == 0, $"{faults.Count} of {Scenes * Questions}\n{string.Join("\n", faults.Take(20))}");
    }

    private static Vector3 ToVector(Place at) => new((float)at.X, (float)at.Y, (float)at.Z);

    /// <summary>
    /// The body's box, drawn in by the skin all round: 0.6 wide and 1.8 high with a skin of 0.01
    /// gives 0.29 to each side and heights from 0.01 to 1.79. A body narrower than two skins gets
    /// width 0, not a negative one.
    /// </summary>
    private static Bounds Around(Place feet, BodySize body, float skin)
    {
        var side = Math.Max(body.Width / 2 - skin, 0);
        return Bounds.FromMinMax(ToVector(feet) + new Vector3(-side, skin, -side), ToVector(feet) + new Vector3(side, body.Height - skin, side));
    }

    /// <summary>The share of a line before a box that is so much larger; 1 when it misses it.</summary>
    private static double Entry(Bounds box, float by, Vector3 from, Vector3 to)
    {
        // The part of the line within the box's range on the axes seen so far. With a way from 0
        // to 4 and a box from 1 to 2, first becomes 0.25 and last 0.5, so the result is 0.25. A
        // line that begins inside gives 0.
        var (first, last) = (0.0, 1.0);
        for (var axis = 0; axis < 3; axis++)
        {
            double min = box.Min[axis] - by, max = box.Max[axis] + by, start = from[axis], way = to[axis] - from[axis];
            if (max <= min || (way == 0 && (start <= min || start >= max)))
                return 1;
            // The line stays within this range all the way, so the axis sets no limit, and the
            // divisions below need a way other than 0.
            if (way == 0)
                continue;
            first = Math.Max(first, Math.Min((min - start) / way, (max - start) / way));
            last = Math.Min(last, Math.Max((min - start) / way, (max - start) / way));
        }

        return first < last ? first : 1;
    }

    /// <summary>The same cells on both sides: in the middle of the land, at its borders, and from the bottom of the map to its top.</summary>
    private sealed class Scene
    {
        private const int Size = 5, High = 4;

        /// <summary>
        /// Each block with the number of data values it is tried with, counted from 0. The first
        /// entry also makes the floor.
        /// </summary>
        private static readonly (short Id, int Data)[] Kinds =
        [
            (Ids.StoneId, 1), (Ids.SlabId, 16), (Ids.WoodSlabId, 16), (Ids.WoodStairsId, 8), (Ids.StoneStairsId, 8), (Ids.FenceId, 1), (Ids.SpruceFenceId, 1),
            (Ids.CobbleStoneWallId, 2), (Ids.GlassPaneId, 1), (Ids.IronBarsId, 1), (Ids.FenceGateId, 8), (Ids.TrapDoorId, 16), (Ids.IronTrapDoorId, 16),
            (Ids.CauldronId, 4), (Ids.HopperBlockId, 6), (Ids.SnowId, 8), (Ids.WoodDoorId, 8), (Ids.BedBlockId, 4), (Ids.ChestId, 6),
            (Ids.BambooId, 1),
        ];

        private readonly List<BlockPos> _filled = [];
        private BlockPos _corner;

        public Scene(int seed)
        {
            Random = new Random(seed);
            var land = Substitute.For<IChunkSource>();
            land.Make(default).ReturnsForAnyArgs(call => new Column(call.Arg<ChunkPos>()));
            Chunks = new ChunkStore(land, null!, new ChunkPos(-4, -4), new ChunkPos(4, 4));
            // Fetches the nine columns from (-1, -1) to (1, 1), which cover the -16 to 32 that
            // IsLand accepts.
            for (var i = 0; i < 9; i++)
                Chunks.ColumnAt(new ChunkPos(i / 3 - 1, i % 3 - 1));
        }

        public Random Random { get; }

        public TestWorld World { get; } = new();

        public ChunkStore Chunks { get; }

        /// <summary>All that is solid. Where there is no land yet, nobody gets over it.</summary>
        public Bounds[] Boxes { get; private set; } = [];

        public static bool IsLand(Place at, double reach) =>
            Math.Min(at.X, at.Z) - reach > -16 && Math.Max(at.X, at.Z) + reach < 32;

        public void Shuffle()
        {
            foreach (var cell in _filled)
                Put(cell, 0, 0);
            _filled.Clear();
            _corner = new BlockPos(Side(), Random.Next(4) switch { 0 => 0, 1 => Column.Height - High, _ => Random.Next(Column.Height - High) }, Side());
            var share = Random.NextDouble() * 0.7;
            for (var i = 0; i < Size * High * Size; i++)
            {
                // X runs fastest, then Y, then Z: i = 27 lies at (2, 1, 1) from the corner.
                var at = _corner + (i % Size, i / Size % High, i / Size / High);
                var isFloor = at.Y == _corner.Y && Random.Next(10) > 0;
                var (id, kinds) = isFloor ? Kinds[0] : Kinds[Random.Next(Kinds.Length)];
                var data = Random.Next(kinds);
                var other = id == Ids.WoodDoorId ? at.Up : id == Ids.BedBlockId ? at + BlockDirections.StepOf(id, data) : at;
                if ((!isFloor && Random.NextDouble() > share) || !IsEmpty(at) || !IsEmpty(other))
                    continue;
                // The order matters. For a block of one cell both writes go to the same place, and
                // the second leaves the plain data there; the other cell of a door or bed keeps
                // its data with bit 8 set.
                Put(other, id, data | 8);
                Put(at, id, data);
            }

            var middle = new Vector3(_corner.X, _corner.Y, _corner.Z) + new Vector3(Size, High, Size) / 2;
            // A box whose centre lies off the land is stretched from -99 to 999, a wall that
            // nobody can climb or land on.
            Boxes =
            [
                .. World.Map.GetCollidingBoundingBoxes(Bounds.FromCenterSize(middle, new Vector3(14)))
                    .Where(box => box.Center.Y is >= 0 and < Column.Height)
                    .Select(box => IsLand(new Place(box.Center.X, 0, box.Center.Z), 0)
                        ? box : Bounds.FromMinMax(box.Min with { Y = -99 }, box.Max with { Y = 999 }))
                    .Distinct(),
            ];

            // Five cells from -18 cross the land's border at -16, and five from 29 the one at 32.
            // Those from -4 to -1 cross the border between columns at 0.
            int Side() => Random.Next(5) switch { 0 => -18, 1 => 29, _ => Random.Next(-4, 0) };
        }

        /// <summary>Often on the border of something.</summary>
        public Place Point()
        {
            return new Place(_corner.X + Way(Size), _corner.Y + Way(High - 1), _corner.Z + Way(Size));

            double Way(int size) => Random.Next(3) == 0 ? Random.Next(size * 16) / 16.0 : Random.NextDouble() * size;
        }

        public BodySize Body() => Random.Next(5) switch
        {
            0 => BodySizes.Player,
            1 => BodySizes.Pig,
            2 => BodySizes.Chicken,
            _ => new BodySize(0.2f + Random.NextSingle() * 2, 0.2f + Random.NextSingle() * 1.5f),
        };

        public bool IsFree(Place feet, BodySize body, float skin)
        {
            var here = Around(feet, body, skin);
            return !Array.Exists(Boxes, box => box.Overlaps(here));
        }

        public double Floor(Place feet, float width)
        {
            var foot = Around(feet, new BodySize(0, width), Skin);
            // Tops up to a skin above the feet still count as floor, so a body that has sunk in by
            // a hair keeps standing. Without a floor the result is -100.
            var under = Bounds.FromMinMax(foot.Min with { Y = -Column.Height }, foot.Max with { Y = (float)feet.Y + Skin });
            return Boxes.Where(box => box.Max.Y <= under.Max.Y && box.Overlaps(under)).Select(box => (double)box.Max.Y).DefaultIfEmpty(-100).Max();
        }

        /// <summary>By hundredths: first along one side, then along the other, then what is left of the first.</summary>
        public Place Walk(Place start, double dx, double dz, BodySize body, double climb, bool flies, float skin)
        {
            var to = Along(Along(start, dx, 0), 0, dz);
            // What stopped the first leg may be out of the way now: 0.3 gained out of 1 leaves 0.7
            // to try.
            return Along(to, start.X + dx - to.X, 0);

            Place Along(Place from, double x, double z)
            {
                // The value in from is the last place found free, and the one returned; at may
                // already be lifted onto a step that no move has confirmed yet.
                var (at, longest) = (from, 0.01);
                for (var left = Math.Abs(x + z); left > 1e-4;)
                {
                    var step = Math.Min(left, longest);
                    var next = at with { X = at.X + Math.Sign(x) * step, Z = at.Z + Math.Sign(z) * step };
                    var there = Around(next, body, skin);
                    var bars = Boxes.Where(box => box.Overlaps(there)).ToArray();
                    if (bars.Length == 0)
                    {
                        (from, at, left) = (next, next, left - step);
                        continue;
                    }

                    // Right up to it.
                    if (longest > 1e-4)
                    {
                        longest /= 10;
                        continue;
                    }

                    // Nobody climbs onto what is higher than a cell, as fences are, and from nothing but what is under his middle.
                    var top = bars.Max(box => box.Max.Y);
                    // A width of 0.021 less a skin on both sides leaves a foot 0.001 wide, nearly
                    // a point under the middle.
                    var foot = flies ? from.Y : Floor(at, 2 * Skin + Hair);
                    // The body is stretched by the rise for the last condition, so the space above
                    // its head must be free before it goes up.
                    if (bars.Any(box => box.Size.Y > 1.01f) || top > foot + climb
                        || !IsFree(at, body with { Height = body.Height + (float)(top - at.Y) }, skin))
                    {
                        return from;
                    }

                    (at, longest) = (at with { Y = top }, 0.01);
                }

                return from;
            }
        }

        /// <summary>No fence at the border of the land: nobody knows what it will join there.</summary>
        private bool IsEmpty(BlockPos at) =>
            at.Y < Column.Height && IsLand(Place.On(at), 1) && World[new Vector3i(at.X, at.Y, at.Z)].Id == 0;

        private void Put(BlockPos at, short id, int data)
        {
            // Clearing is not recorded: Shuffle runs through _filled while it calls this with id
            // 0, and adding to the list would break that loop.
            if (id != 0)
                _filled.Add(at);
            World[new Vector3i(at.X, at.Y, at.Z)] = (id, (byte)data);
            Chunks.Set(at, id, data);
        }
    }
}

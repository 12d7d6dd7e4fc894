/*
 * Pins down the exact numbers that the map, light, angle and clock helpers return, so that a
 * change in rounding, wrapping or order shows up at once. Each test calls the helpers directly,
 * needs no scene or container, and shares no state with the others. The expected values are worked
 * out by hand and sit mostly on edges: halves, negative numbers, shared borders, a full queue and
 * the turn of the day.
 */
using System.Numerics;
using Voxmoor.Enums;
using Voxmoor.Tools;
using Voxmoor.Tools.Light;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Core;

public class MapValuesTests
{
    [Fact]
    public void PointsBecomePositionsByThreeRules()
    {
        // Engine2MapPosition rounds down (-16.01 gives -17), the cast cuts the fraction off (-16),
        // and Round takes the nearest integer with halves going up (2.5 gives 3, -0.5 gives 0).
        var point = new Vector3(-0.5f, 2.5f, -16.01f);
        Assert.Equal(new Vector3i(-1, 2, -17), Vector3i.Engine2MapPosition(point));
        Assert.Equal(new Vector3i(0, 2, -16), (Vector3i)point);
        Assert.Equal(new Vector3i(0, 3, -16), Vector3i.Round(point));
        // Integer division cuts towards zero, so -3 / 2 is -1 and not -2.
        Assert.Equal(new Vector2i(-1, 3), new Vector2i(-3, 7) / 2);
    }

    [Fact]
    public void ArithmeticWrapsAndHashesAreFixed()
    {
        // 50000 squared is 2,500,000,000, which wraps in 32 bits to 2,500,000,000 - 4,294,967,296
        // before it is widened to long.
        Assert.Equal(-1_794_967_296L, Vector2i.DistanceSquared(Vector2i.Zero, new Vector2i(50000, 0)));
        // The length is rounded to the nearest integer: 1.41 gives 1, and 1.73 below gives 2.
        Assert.Equal(1, Vector3i.Distance(Vector3i.Zero, new Vector3i(1, 1, 0)));
        Assert.Equal(2, Vector3i.Distance(Vector3i.Zero, Vector3i.One));
        // This equals 1 + 1024 + 1048576, one term for each coordinate; the two-dimensional hash
        // below is 1 + 65536.
        Assert.Equal(1049601, Vector3i.One.GetHashCode());
        Assert.Equal(65537, Vector2i.One.GetHashCode());
    }

    [Fact]
    public void DirectionsFollowFacesAndTurnClockwise()
    {
        Assert.Equal(Vector3i.Right, (Vector3i)CardinalDirections.East);
        Assert.Equal(Vector3i.Zero, (Vector3i)CardinalDirections.None);
        Assert.Equal(Vector3i.Down, (Vector3i)CubeFace.Bottom);
        Assert.Throws<IndexOutOfRangeException>(() => (Vector3i)(CubeFace)6);

        Assert.Equal(Vector3i.Left, Vector3i.Forward.RotateAroundYAxis(-90));
        // 450 degrees is a full turn plus 90. Up stays the same under any angle tried here, even
        // 45, while a horizontal direction takes no 45 and a vector of length 2 is refused.
        Assert.Equal(Vector3i.Right, Vector3i.Forward.RotateAroundYAxis(450));
        Assert.Equal(Vector3i.Up, Vector3i.Up.RotateAroundYAxis(45));
        Assert.Throws<ArgumentException>(() => Vector3i.Left.RotateAroundYAxis(45));
        Assert.Throws<InvalidOperationException>(() => new Vector3i(2, 0, 0).RotateAroundYAxis(90));
    }

    [Fact]
    public void BoxesIncludeBothCorners()
    {
        var box = new Bounds2i(Vector2i.Zero, new Vector2i(3, 2));
        // Both corners belong to the box, so the size is max - min + 1.
        Assert.Equal(new Vector2i(4, 3), box.Size);
        // Centre (4, 0) with radius 1 spans (3, -1) to (5, 1), which leaves the single column x =
        // 3. Radius 0 covers only (4, 0), just outside.
        Assert.Equal(new Bounds2i(new Vector2i(3, 0), new Vector2i(3, 1)), box.Intersect(new Bounds2i(new Vector2i(4, 0), 1)));
        Assert.Equal(Bounds2i.Empty, box.Intersect(new Bounds2i(new Vector2i(4, 0), 0)));
        // Sharing only the border column x = 3 doesn't count as overlapping, although Intersect
        // returns a box for such a column.
        Assert.False(box.OverlapsWith(new Bounds2i(new Vector2i(3, 0), new Vector2i(5, 2))));
        Assert.Equal("Min point Vector2i(3, 0) greater then Max Vector2i(2, 5) ",
            Assert.Throws<ArgumentException>(() => new Bounds2i(new Vector2i(3, 0), new Vector2i(2, 5))).Message);

        var cells = new Bounds3i(Vector3i.Zero, new Vector3i(1, 0, 1)).IterateVectors;
        // Z runs fastest and X slowest; callers that depend on the order would notice a swap.
        Assert.Equal([new(0, 0, 0), new(0, 0, 1), new(1, 0, 0), new(1, 0, 1)], cells);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, -1)]
    [InlineData(2, -1)]
    [InlineData(9, 0)]
    public void AMovedGridKeepsWhatStaysInTheWindow(int x, int z)
    {
        var shift = new Vector2i(x, z);
        // Radius 2 gives a window of 5 by 5, from (-5, 0) to (-1, 4). A shift of 9 leaves no
        // common position, so everything must read null afterwards.
        var before = new Bounds2i(new Vector2i(-3, 2), 2);
        var after = new Bounds2i(before.Center + shift, 2);
        var grid = new Grid<string>(before.Min, before.Max, (p, _, _) => p != new Vector2i(-3, 2), 11);
        var positions = new List<Vector2i>();
        before.GetVectorsIntoList(positions);
        foreach (var p in positions)
            grid.Set(p.ToString(), p.X, p.Z);

        grid.Resize(after);

        // The list is used again, so this call has to replace its contents; leftover positions
        // outside the new window would be expected to have kept their text.
        after.GetVectorsIntoList(positions);
        foreach (var p in positions)
            Assert.Equal(before.Contains(p) && p != new Vector2i(-3, 2) ? p.ToString() : null, grid.Get(p));
    }

    [Fact]
    public void LightIsQueuedOncePerPositionAndOnlyRaised()
    {
        // The ids number the positions whose coordinate distances add up to at most 15, from 0 to
        // 4990 with the centre at 2495. (8, 8, 0) adds up to 16 and gets -1.
        Assert.Equal((0, 2495, 4990), (LightQueueUtils.GetId(-15, 0, 0), LightQueueUtils.GetId(0, 0, 0), LightQueueUtils.GetId(15, 0, 0)));
        Assert.Equal(-1, LightQueueUtils.GetId(8, 8, 0));

        // There is room for two positions. The weaker 12 is ignored, -216 is 16 steps from the
        // centre, and -199 finds the queue full.
        var queue = new LightCalculationQueue(new int[2]);
        queue.Init(100, 64, -200);
        queue.Add(101, 63, -200, 14);
        queue.Add(101, 63, -200, 12);
        queue.Add(100, 64, -215, 3);
        queue.Add(100, 64, -216, 3);
        queue.Add(100, 64, -199, 3);
        Assert.True(queue.Next() && queue.Next() && !queue.Next());
        Assert.False(queue.Contains(100, 64, -199));

        // Also a full queue takes a raise, and visits the position and all behind it again.
        queue.Add(101, 63, -200, 15);
        Assert.True(queue.Next());
        Assert.Equal((101, 63, -200, 15), (queue.GetX(), queue.GetY(), queue.GetZ(), queue.GetLight()));
        Assert.True(queue.Next() && !queue.HasNext);

        // Of what is still unread, the brightest comes first.
        queue = new LightCalculationQueue(new int[LightQueueUtils.QueueSize]);
        queue.Init(0, 0, 0);
        foreach (var (x, light) in new[] { (1, 3), (2, 9), (3, 5), (1, 7) })
            queue.Add(x, 0, 0, light);
        // Position 1 was raised from 3 to 7 and not stored twice, so three entries remain, read
        // here by index without calling Next.
        Assert.Equal([(2, 9), (1, 7), (3, 5)], Enumerable.Range(0, 3).Select(index => (queue.GetX(index), queue.GetLight(index))));
    }

    [Fact]
    public void NumbersAreRoundedByTheGamesOwnRules()
    {
        Assert.Equal([-1, -1, 2], new[] { -0.5f, -1, 2.9f }.Select(MathU.FloorToInt));
        // Halves go up here, so -1.5 gives -1, while Round below takes halves to the even
        // neighbour: 2.5 gives 2.
        Assert.Equal([0, -1, 2, 3, -1], new[] { -0.5f, -0.51f, 1.5f, 2.5f, -1.5f }.Select(MathU.RoundToInt));
        Assert.Equal((2, 4), (MathU.Round(2.5f, 0), MathU.Round(3.5f, 0)));
        Assert.Equal([20, -20, 180], [MathU.DeltaAngle(350, 10), MathU.DeltaAngle(10, 350), MathU.DeltaAngle(0, 180)]);
        // The range includes -180 but not 180, whereas DeltaAngle above keeps 180.
        Assert.Equal([-180, 170], [MathU.WrapAngleTo180(180), MathU.WrapAngleTo180(-190)]);
        Assert.Equal([330, 0, 30], [MathU.Clamp0360(-30), MathU.Clamp0360(720), MathU.Clamp0360(30)]);
        Assert.Equal(0.1764f, PerlinSimplexNoise.noise(0.5f, 0.25f), 0.0001f);
        Assert.Equal(0.3221f, PerlinSimplexNoise.noise(10.5f, 3.25f), 0.0001f);
    }

    [Fact]
    public void DaysStartAtSix()
    {
        // An hour has 1000 ticks and tick 0 is six o'clock: 19:30 is 13.5 hours later, and 5:00 is
        // 23 hours later.
        Assert.Equal((13500u, 23000u, 0u, 18000u),
            (new TimeDate(19, 30, 0).Ticks, new TimeDate(5, 0, 0).Ticks, new TimeDate(6, 0, 0).Ticks, new TimeDate(0, 0, 0).Ticks));
        // This period starts at tick 23000 and ends at 13500, so Contains must handle the turn at
        // six.
        var day = new TimeDatePeriod(new TimeDate(5, 0, 0), new TimeDate(19, 30, 0), true);
        Assert.True(day.Contains(new TimeDate(12, 0, 0)) && day.Contains(new TimeDate(5, 30, 0)) && !day.Contains(new TimeDate(20, 0, 0)));
        var dusk = new TimeDatePeriod(new TimeDate(19, 30, 0), new TimeDate(20, 30, 0), true);
        Assert.Equal([0, 0.5f, 1], new[] { 19, 20, 21 }.Select(hour => dusk.InverseLerp(new TimeDate(hour, 0, 0))));
        // With false as the last argument, a start after the end is refused.
        Assert.Throws<ArgumentException>(() => new TimeDatePeriod(new TimeDate(2), new TimeDate(1), false));
    }
}

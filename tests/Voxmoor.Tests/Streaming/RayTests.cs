/*
 * Checks RayBoxCollisionService against blocks placed in a small TestWorld. The random test
 * compares its answer with a plain scan of the cells around the blocks. That scan measures boxes
 * with the service's own RayBoxIntersection, so it tests which box is chosen, not the formula for
 * one box. The other tests use a few hand-placed blocks to pin down liquids, reach, the side that
 * is hit and blocks two cells high. The service reads the map that _world writes to, so blocks are
 * placed before a ray is cast, and xUnit gives each test case a new instance.
 */
using System.Numerics;
using GameEngine.Maths;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Service.Map;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Streaming;

public sealed class RayTests
{
    private readonly TestWorld _world = new();
    private readonly RayBoxCollisionService _rays;

    public RayTests() => _rays = new RayBoxCollisionService(_world.Map);

    /// <summary>Rays in all directions through a cloud of blocks meet what a search through all of them finds.</summary>
    [Fact]
    public void MeetsTheNearestBox()
    {
        // The fixed seed repeats the same blocks and rays, so a failure can be reproduced.
        var random = new Random(1);
        short[] kinds = [1, 44, 53, 85, 139, 37, 50, 9];
        for (var i = 0; i < 1000; i++)
            _world[new Vector3i(random.Next(-8, 8), 40 + random.Next(16), random.Next(-8, 8))] = (kinds[random.Next(kinds.Length)], 0);

        var hits = 0;
        for (var i = 0; i < 300; i++)
        {
            var origin = new Vector3(Next(-9, 9), Next(39, 57), Next(-9, 9));
            var ray = new Ray(origin, Vector3.Normalize(new Vector3(Next(-1, 1), Next(-1, 1), Next(-1, 1))));
            // The reach of 6 is the starting distance, so a box at or beyond it never becomes the
            // expected one, and the null position then has to match a miss.
            var expected = (Distance: 6f, Position: (Vector3i?)null);
            for (var x = -9; x <= 9; x++)
            {
                for (var y = 39; y <= 57; y++)
                {
                    for (var z = -9; z <= 9; z++)
                    {
                        foreach (var distance in Distances(ray, new Vector3i(x, y, z)))
                        {
                            // The margin keeps the first cell found when two boxes are practically
                            // equally far.
                            if (distance < expected.Distance - 1e-5f)
                                expected = (distance, new Vector3i(x, y, z));
                        }
                    }
                }
            }

            var hit = _rays.IntersectBlockHighlightingBox(ray, 6);
            Assert.Equal(expected.Position, hit?.BlockPosition);
            // For a miss or a hit at distance zero only the position is compared.
            if (hit is { HitDistance: > 0 } found)
            {
                hits++;
                Assert.Equal(expected.Distance, found.HitDistance, 4);
                Assert.NotEqual(CardinalDirections.None, _rays.GetBlockSide(found.HitPoint, found.BlockPosition));
            }
        }

        // Without enough real hits the loop could pass by comparing null with null.
        Assert.True(hits > 50);

        float Next(float min, float max) => min + random.NextSingle() * (max - min);
    }

    [Fact]
    public void OnlySpringsStopARayThatLooksForLiquids()
    {
        var down = new Ray(new Vector3(0.5f, 53.5f, 0.5f), -Vector3.UnitY);
        _world[new Vector3i(0, 51, 0)] = (9, 1);
        _world[new Vector3i(0, 50, 0)] = (9, 0);
        _world[new Vector3i(0, 49, 0)] = (1, 0);
        // The ray starts at 53.5 and passes the cell at 51, whose metadata is 1, to stop at 50,
        // where it is 0.
        Assert.Equal(50, _rays.IntersectBlockHighlightingBoxIncludingLiquids(down, 5)!.Value.BlockPosition.Y);
        Assert.Equal(49, _rays.IntersectBlockHighlightingBox(down, 5)!.Value.BlockPosition.Y);
        // The top of the block at 49 lies at 50, and 53.5 - 50 is exactly 3.5, so a hit at the
        // very limit doesn't count.
        Assert.Null(_rays.IntersectBlockHighlightingBox(down, 3.5f));
        Assert.Equal(CardinalDirections.Top, _rays.GetBlockSide(new Vector3(0.5f, 50, 0.5f), new Vector3i(0, 49, 0)));
    }

    [Theory]
    [InlineData(Ids.IronDoorId, 2, 8)]
    [InlineData(Ids.DoublePlantsId, 0, 8)]
    public void TheHalfThatIsClickedIsMet(short block, byte lower, byte upper)
    {
        _world[new Vector3i(0, 40, 0)] = (block, lower);
        _world[new Vector3i(0, 41, 0)] = (block, (byte)(lower | upper));
        var eyes = new Vector3(-2, 41.6f, 0.5f);
        foreach (var height in new[] { 40.8f, 41.2f, 41.6f, 41.8f })
        {
            // The ray is aimed at the face x = 0, so the height cut to a whole number names the
            // half: 40.8 gives 40, and 41.2 gives 41.
            var ray = new Ray(eyes, Vector3.Normalize(new Vector3(0, height, 0.5f) - eyes));
            Assert.Equal((int)height, _rays.IntersectBlockHighlightingBox(ray, 5)!.Value.BlockPosition.Y);
        }
    }

    private IEnumerable<float> Distances(Ray ray, Vector3i position)
    {
        var cell = _world.Map.GetBlockData(position);
        return cell.IsDestroyable
            ? _world.Map.GetBlock(cell.Id).GetSelectedBoundingBoxes(position, cell.Metadata).Select(box => _rays.RayBoxIntersection(ray, box))
            : [];
    }
}

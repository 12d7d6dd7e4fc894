/*
 * Puts every kind of block into one cell of a small world and runs through its methods with many
 * metadata values. The first tests look for missing tiles, logged errors, exceptions and shapes
 * outside their limits; another compares the kinds with the table in BlockKinds. Most checks
 * gather their findings in a list and assert at the end, so that one run names all the offending
 * kinds. IsSane and IsWithinTile hold the limits for boxes and texture rectangles.
 */
using System.Numerics;
using GameEngine.Maths;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Pictures;
using Voxmoor.Enums;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>Every kind with every metadata that a server could send.</summary>
public class BlockKindsTests
{
    private static readonly Vector3i Cell = new(5, 64, 5);
    private static readonly CubeFace[] Faces = Enum.GetValues<CubeFace>();
    private static readonly CardinalDirections[] Directions = Enum.GetValues<CardinalDirections>();

    private readonly TestWorld _world = new();

    [Fact]
    public void EverythingThatKindsAskForByNameExists()
    {
        // The capture has to start before the world is built, since building it is what is tested.
        // The world in the field already existed by then, hence a second one.
        using var log = new LogCapture();
        var world = new TestWorld();
        Assert.Empty(world.MissingTiles.Distinct());
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void EveryKindAnswersForAnyMetadataWithSaneShapes()
    {
        var problems = new List<string>();
        foreach (Block block in _world.Blocks)
        {
            // The counter is an int because a byte would wrap from 255 to 0 and the loop would
            // never end.
            for (var i = 0; i < 256; i++)
            {
                var metadata = (byte)i;
                // Methods that get only a position read the block from the map, so the cell must
                // hold the same metadata as the argument.
                _world[Cell] = (block.Id, metadata);
                foreach (var box in block.GetCollisionBoundingBoxes(Cell, metadata)
                    .Concat(block.GetSelectedBoundingBoxes(Cell, metadata)))
                {
                    if (!IsSane(box))
                        problems.Add($"{block} {metadata} has the box {box}");
                }

                foreach (var face in Faces)
                {
                    foreach (var direction in Directions)
                    {
                        if (!IsWithinTile(block.GetFace(face, direction, metadata)))
                            problems.Add($"{block} {metadata} shows more than its tile on {face} to {direction}");
                    }
                }

                if (!Faces.All(face => IsWithinTile(block.GetPreviewFace(face, metadata))))
                    problems.Add($"{block} {metadata} has a picture of more than one tile");
                block.GetVisibleFaces(_world.Map.GetBlockData(Cell), Cell, out var vertexCount, 0);
                // Faces are quads of four corners each, so a remainder means a broken mesh.
                if (vertexCount % 4 != 0)
                    problems.Add($"{block} {metadata} has {vertexCount} corners");
                if (block.GetName(metadata) == null)
                    problems.Add($"{block} {metadata} has no name");
                // The results from here on are not looked at; these calls only have to return
                // without throwing.
                block.GetColor(metadata);
                block.GetCrashParticleFace(metadata);
                block.GetParticleProperty(Cell);
                block.GetUsageEffect(Cell, (byte)(metadata ^ 4));
                block.GetSubBlockMetadata(metadata);
            }
        }

        Assert.Empty(problems);
    }

    [Fact]
    public void EveryKindSurvivesItsPlacementItsUseAndItsEnd()
    {
        foreach (Block block in _world.Blocks)
        {
            for (var i = 0; i < 64; i++)
            {
                var metadata = (byte)i;
                foreach (var side in Directions)
                {
                    block.CanBePlaced(side, Cell, out _);
                    block.GetMetadata(side, Cell, 0);
                }

                _world[Cell] = (block.Id, metadata);
                var cell = _world.Map.GetBlockData(Cell);
                block.DependentPut(metadata, Cell);
                block.OnBlockActivated(Cell, cell, CardinalDirections.South, "text");
                block.OnPlayerCollidedWithBlock(Cell, cell);
                // The first argument is the neighbour's cell, the second the way from it to this
                // block.
                foreach (var direction in Vector3i.Directions)
                    block.OnNeighborBlockChange(Cell - direction, direction);
                // The calls above may have changed or removed the block, so it is put back before
                // it is broken.
                _world[Cell] = (block.Id, metadata);
                block.BreakBlock(Cell, sendEvent: true);
                // Breaking leaves air, but an unbreakable kind has to stay.
                Assert.Equal(block.IsBlockBreakable ? BlockFactory.AirId : block.Id, _world[Cell].Id);
                // Kinds with a second half write into cells beside them. What is left there would
                // influence the next round.
                foreach (var direction in Vector3i.Directions)
                    _world[Cell + direction] = default;
            }
        }
    }

    [Fact]
    public void KindsAgreeWithTheTablesThatTheServerReads()
    {
        var differences = new List<string>();
        foreach (var kind in BlockKinds.All)
        {
            var block = _world.Blocks[kind.Id];
            Compare("opacity", kind.Opacity, block.LightOpacity);
            Compare("solid", kind.IsSolid, block.IsSolid);
            // Variants are compared only where both sides count more than one; a 1 on either side
            // skips the check.
            if (kind.Variants > 1 && block.SubBlocksCount > 1)
                Compare("variants", kind.Variants, block.SubBlocksCount);

            void Compare(string what, object table, object own)
            {
                // Compared as text, since boxed numbers of different types are never equal: a byte
                // 15 is not Equals to an int 15.
                if ($"{table}" != $"{own}")
                    differences.Add($"{kind.Id} {block.GetType().Name}: {what} {table} in the table, {own} in the kind");
            }
        }

        Assert.True(differences.Count == 0, string.Join("\n", differences));
    }

    /// <summary>Doors and beds reach into the cell of their other half.</summary>
    private static bool IsSane(Bounds box)
    {
        var (min, max) = (box.Min - (Vector3)Cell, box.Max - (Vector3)Cell);
        // In order: min is not above max on any axis, min is not below -1.5, and max is not above
        // 2.5, all measured from the cell's corner. A box from 0 to 2 passes; one from 0 to 3 does
        // not.
        return Vector3.Min(min, max) == min && Vector3.Min(min, new Vector3(-1.5f)) == new Vector3(-1.5f)
            && Vector3.Max(max, new Vector3(2.5f)) == new Vector3(2.5f);
    }

    /// <summary>Fluids and fire have textures of their own.</summary>
    private static bool IsWithinTile(Rect rect)
    {
        const float tolerance = 0.001f;
        // The whole texture is let through. Otherwise both extents have to stay within one tile.
        return rect == Rect.Unit || (InSameTile(rect.X, rect.X + rect.Width) && InSameTile(rect.Y, rect.Y + rect.Height));

        // Min and max allow for mirrored rectangles of negative size. Measured in tiles, 3 to 4
        // passes, as floor(3.001) is 3 and ceil(3.999) - 1 is 3; 3.5 to 4.5 fails, as 3 is less
        // than 5 - 1. The tolerance forgives rounding at the borders.
        static bool InSameTile(float a, float b) => MathF.Floor(MathF.Min(a, b) * AtlasLayout.Columns + tolerance)
            >= MathF.Ceiling(MathF.Max(a, b) * AtlasLayout.Columns - tolerance) - 1;
    }
}

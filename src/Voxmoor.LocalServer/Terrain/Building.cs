/*
 * Draws small structures cell by cell onto a canvas, relative to the middle of their floor. Draw
 * picks the method for the kind and then adds the path to the door. Most kinds first call Level,
 * which clears the space and lays a floor through Pave, and then write over it, so later calls win
 * and their order matters. Arena draws the same building once for every chunk near it, so a
 * drawing must depend on nothing but the building's own values, or its pieces wouldn't match at
 * the borders.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

internal enum BuildingKind { Hut, Well, Ruin, Tower, Camp, Farm, Portal, Vault }

/// <summary>A small structure on its place: (X, Y, Z) is the middle of its floor.</summary>
internal readonly record struct Building(BuildingKind Kind, int X, int Y, int Z, int Wood, ulong Chance)
{
    /// <summary>The direction of a vault's chest, as its cell holds it.</summary>
    public int Facing { get; init; }

    /// <summary>The cells of a path from the door to the ground, which lies higher, or lower if this is below 0.</summary>
    public int Path { get; init; }

    /// <summary>Cells from the middle to the first one before the door; 0 without a door.</summary>
    public int DoorDistance => Kind switch { BuildingKind.Hut => 5, BuildingKind.Tower => 3, _ => 0 };

    /// <summary>Cells from the middle to the farthest wall; nothing grows closer.</summary>
    public int Reach => Kind switch
    {
        BuildingKind.Vault => 1,
        BuildingKind.Well => 2,
        BuildingKind.Farm or BuildingKind.Hut => 5,
        BuildingKind.Portal => 6,
        _ => 4,
    };

    /// <summary>Whether a tree there would be in the way. No crown may hang before a portal either.</summary>
    public bool Covers(int x, int z) => Math.Max(Math.Abs(x - X), Math.Abs(z - Z)) <= Reach + (Kind == BuildingKind.Portal ? 5 : 1) + Math.Abs(Path);

    /// <summary>Whether there is a way between the two.</summary>
    public bool IsClearOf(Building other) => Math.Max(Math.Abs(X - other.X), Math.Abs(Z - other.Z)) >= Reach + other.Reach + 2;

    public void Draw(ICanvas canvas)
    {
        switch (Kind)
        {
            case BuildingKind.Hut: DrawHut(canvas); break;
            case BuildingKind.Well: DrawWell(canvas); break;
            case BuildingKind.Ruin: DrawRuin(canvas); break;
            case BuildingKind.Tower: DrawTower(canvas); break;
            case BuildingKind.Camp: DrawCamp(canvas); break;
            case BuildingKind.Farm: DrawFarm(canvas); break;
            case BuildingKind.Portal: DrawPortal(canvas); break;
            case BuildingKind.Vault: DrawVault(canvas); break;
        }
        DrawPath(canvas);
    }

    /// <summary>
    /// The log's data for a wood number: 0 to 3 stay as they are, while 4 and 5 become 16 and 17.
    /// </summary>
    private int Log => Wood < 4 ? Wood : 16 | (Wood - 4);

    /// <summary>Levels the ground: stone down to the soil, air above the floor.</summary>
    private void Level(ICanvas canvas, int reachX, int reachZ, int headroom, int floor, int floorData = 0)
    {
        // The reach counts from the middle to both sides: 4 and 3 level 9 by 7 cells.
        for (var dx = -reachX; dx <= reachX; dx++)
        {
            for (var dz = -reachZ; dz <= reachZ; dz++)
                Pave(canvas, new BlockPos(X + dx, Y, Z + dz), headroom, floor, floorData);
        }
    }

    /// <summary>
    /// Prepares one column: air above, the floor, then support below. The support fills at most
    /// seven cells, for a floor at 64 those from 63 down to 57, and replaces just air, water and
    /// grass, so solid ground stays as it is. Under a grass floor it is dirt, otherwise
    /// cobblestone.
    /// </summary>
    private static void Pave(ICanvas canvas, BlockPos at, int headroom, int floor, int floorData = 0)
    {
        for (var dy = 1; dy <= headroom; dy++)
            canvas.Set(at.X, at.Y + dy, at.Z, Ids.AirId);
        canvas.Set(at.X, at.Y, at.Z, floor, floorData);
        for (var y = at.Y - 1; y > at.Y - 8; y--)
        {
            if (canvas[at.X, y, at.Z] is Ids.AirId or Ids.WaterId or Ids.StillWaterId or Ids.GrassId or Ids.DirtWithGrassId)
                canvas.Set(at.X, y, at.Z, floor == Ids.DirtWithGrassId ? Ids.DirtId : Ids.CobbleId);
        }
    }

    /// <summary>Steps through the slope before the door, or down to where the ground is. The first cell is level.</summary>
    private void DrawPath(ICanvas canvas)
    {
        // The path leads towards smaller z, one cell out and one up or down at a time. With Path 3
        // the cells lie at Y, Y + 1 and Y + 2; with -2 at Y and Y - 1. With 0 the loop doesn't
        // run.
        const int headroom = 3, risingNorth = 2, risingSouth = 3;
        for (var cell = 0; cell < Math.Abs(Path); cell++)
        {
            var at = new BlockPos(X, Y + (cell * Math.Sign(Path)), Z - DoorDistance - cell);
            if (cell == 0)
                Pave(canvas, at, headroom, Ids.CobbleId);
            else
                Pave(canvas, at, headroom, Ids.StoneStairsId, Path > 0 ? risingSouth : risingNorth);
        }
    }

    private void DrawHut(ICanvas canvas)
    {
        // Seven cells of headroom reach just to the top of the roof, the slabs at Y + 7.
        Level(canvas, 4, 3, 7, Ids.WoodenPlanksId, Wood);
        for (var dx = -4; dx <= 4; dx++)
        {
            for (var dz = -3; dz <= 3; dz++)
            {
                var corner = Math.Abs(dx) == 4 && Math.Abs(dz) == 3;
                // Inner cells are skipped, so they keep the planks from Level; what follows builds
                // the walls alone.
                if (Math.Abs(dx) != 4 && Math.Abs(dz) != 3)
                    continue;
                canvas.Set(X + dx, Y, Z + dz, Ids.CobbleId);
                for (var dy = 1; dy <= 3; dy++)
                {
                    // Corners are logs and the lowest row is stone. Panes sit at height 2: in the
                    // long walls two cells from the middle, in the short ones across the middle
                    // three. The single | binds tighter than &&, so height 2 is required for both.
                    if (corner)
                        canvas.Set(X + dx, Y + dy, Z + dz, Ids.WoodId, Log);
                    else if (dy == 1)
                        canvas.Set(X + dx, Y + dy, Z + dz, Ids.CobbleId);
                    else if (dy == 2 && Math.Abs(dx) % 4 == 2 | (Math.Abs(dx) == 4 && Math.Abs(dz) <= 1))
                        canvas.Set(X + dx, Y + dy, Z + dz, Ids.GlassPaneId);
                    else
                        canvas.Set(X + dx, Y + dy, Z + dz, Ids.WoodenPlanksId, Wood);
                }
            }
        }
        // A gable roof along x, one step wider than the walls on every side.
        for (var step = 0; step <= 4; step++)
        {
            // Each step goes one up and one inwards: step 0 lays stairs at Y + 3, four cells from
            // the middle, step 3 at Y + 6, one cell from it. The planks that close the gable are a
            // little too wide, and the stairs of the next step replace their ends; at the top the
            // ridge slab does so. The steps must therefore run upwards.
            for (var dx = -5; dx <= 5; dx++)
            {
                if (step == 4)
                {
                    canvas.Set(X + dx, Y + 2 + step, Z, Ids.WoodenPlanksId, 5);
                    canvas.Set(X + dx, Y + 3 + step, Z, Ids.WoodSlabId, 5);
                    continue;
                }
                canvas.Set(X + dx, Y + 3 + step, Z - 4 + step, Ids.DarkOakStairsId, 2);
                canvas.Set(X + dx, Y + 3 + step, Z + 4 - step, Ids.DarkOakStairsId, 3);
                if (Math.Abs(dx) == 4)
                {
                    for (var dz = -3 + step; dz <= 3 - step; dz++)
                        canvas.Set(X + dx, Y + 4 + step, Z + dz, Ids.WoodenPlanksId, Wood);
                }
            }
        }

        // Replaces wall cells, so it has to come after the walls. The upper half has the data of
        // the lower one plus 8, as Switches expects.
        canvas.Set(X, Y + 1, Z - 3, Ids.WoodDoorId, 1);
        canvas.Set(X, Y + 2, Z - 3, Ids.WoodDoorId, 9);
        // Two cells of headroom and no more: the eaves hang at Y + 3 over this doorstep, and a
        // third would cut a hole into them.
        Pave(canvas, new BlockPos(X, Y, Z - 4), headroom: 2, Ids.CobbleId);
        canvas.Set(X - 1, Y + 2, Z - 4, Ids.TorchId, 4);
        canvas.Set(X + 1, Y + 2, Z - 4, Ids.TorchId, 4);
        canvas.Set(X, Y + 3, Z + 2, Ids.TorchId, 4);
        // Both halves of the bed share direction 2; 10 is that with bit 8 set.
        canvas.Set(X - 3, Y + 1, Z + 2, Ids.BedBlockId, 10);
        canvas.Set(X - 3, Y + 1, Z + 1, Ids.BedBlockId, 2);
        canvas.Set(X + 3, Y + 1, Z + 2, Ids.ChestId, 2);
        canvas.Set(X + 2, Y + 1, Z + 2, Ids.WorkBenchId);
        canvas.Set(X + 3, Y + 1, Z, Ids.FurnaceId, 4);
    }

    /// <summary>Full to the brim and shallow, so that players get out again even where they may not build.</summary>
    private void DrawWell(ICanvas canvas)
    {
        Level(canvas, 2, 2, 5, Ids.GrassPath);
        for (var dx = -1; dx <= 1; dx++)
        {
            for (var dz = -1; dz <= 1; dz++)
            {
                var middle = dx == 0 && dz == 0;
                for (var dy = -4; dy <= 1; dy++)
                {
                    // Just the top cell of the middle is water; the cells under it are brick like
                    // the sides. The remainder scatters the second kind of brick by position,
                    // without dice, and works below zero as well, since -3 % 3 is 0.
                    canvas.Set(X + dx, Y + dy, Z + dz, middle && dy == 1 ? Ids.StillWaterId : Ids.StoneBrickId,
                        !middle && (dx + dz + dy) % 3 == 0 ? 1 : 0);
                }

                // Posts stand at the four corners and carry the roof at Y + 4.
                if (dx != 0 && dz != 0)
                {
                    canvas.Set(X + dx, Y + 2, Z + dz, Ids.FenceId);
                    canvas.Set(X + dx, Y + 3, Z + dz, Ids.FenceId);
                }
                canvas.Set(X + dx, Y + 4, Z + dz, middle ? Ids.WoodenPlanksId : Ids.WoodSlabId, 1);
            }
        }
    }

    /// <summary>Three cells wide along x, with room to step out on either side.</summary>
    private void DrawPortal(ICanvas canvas)
    {
        // Lays the pavement and clears the space first; the frame's lowest row then replaces part
        // of it.
        Level(canvas, 3, 3, 6, Ids.StoneBrickId);
        for (var dx = -2; dx <= 2; dx++)
        {
            // A frame of 5 by 5 cells in one plane, which leaves 3 by 3 for the portal itself.
            for (var dy = 0; dy <= 4; dy++)
                canvas.Set(X + dx, Y + dy, Z, Math.Abs(dx) == 2 || dy is 0 or 4 ? Ids.ObsidianId : Ids.NetherPortalId);
        }

        foreach (var (dx, dz) in new[] { (-3, -3), (-3, 3), (3, -3), (3, 3) })
        {
            canvas.Set(X + dx, Y + 1, Z + dz, Ids.StoneBrickId);
            canvas.Set(X + dx, Y + 2, Z + dz, Ids.TorchId, 5);
        }
    }

    /// <summary>A private chest on a small pavement.</summary>
    private void DrawVault(ICanvas canvas)
    {
        Level(canvas, 1, 1, 3, Ids.StoneBrickId);
        canvas.Set(X, Y + 1, Z, Ids.EnderChestId, Facing);
    }

    private void DrawRuin(ICanvas canvas)
    {
        // Seeded from the building, so that every drawing of this ruin rolls the same numbers.
        // Level isn't called: the ground between the stones stays.
        var dice = new SeededRandom(Chance);
        for (var dx = -4; dx <= 4; dx++)
        {
            for (var dz = -4; dz <= 4; dz++)
            {
                var distance = Math.Max(Math.Abs(dx), Math.Abs(dz));
                // Both rolls are made for every cell, even where they aren't used. Rolling only
                // after the checks would shift the sequence and change the rest of the ruin,
                // including the head below.
                var height = dice.Below(5);
                var kind = dice.Below(4);
                // Inside the walls three cells in four get a brick floor; where kind is 0 the
                // ground shows.
                if (distance < 3 && kind > 0)
                    canvas.Set(X + dx, Y, Z + dz, Ids.StoneBrickId, kind == 1 ? 1 : kind == 2 ? 2 : 0);
                if (distance != 3)
                    continue;
                // Leaves a way in at the middle of the north and south walls. The foundation from
                // Y - 2 to Y is still laid there.
                if (dx == 0)
                    height = 0;
                for (var dy = -2; dy <= height; dy++)
                    canvas.Set(X + dx, Y + dy, Z + dz, kind == 0 ? Ids.MossStoneId : Ids.StoneBrickId, kind == 0 ? 0 : kind == 1 ? 1 : 0);
            }
        }

        canvas.Set(X + 2, Y + 1, Z + 2, Ids.ChestId, 2);
        // The head of a skeleton, a zombie or a creeper on a pedestal. It looks north, into the ruin.
        canvas.Set(X - 2, Y + 1, Z - 2, Ids.MossStoneId);
        // Gives 0, 2 or 4. This roll comes after those of all cells, so a roll added above would
        // change the head.
        canvas.Set(X - 2, Y + 2, Z - 2, Ids.HeadId, 2 * dice.Below(3));
    }

    private void DrawTower(ICanvas canvas)
    {
        // Clears the inside and the doorway; the loop below adds the walls and just leaves the
        // door's two cells out.
        Level(canvas, 2, 2, 11, Ids.StoneBrickId);
        for (var dx = -3; dx <= 3; dx++)
        {
            for (var dz = -3; dz <= 3; dz++)
            {
                int ax = Math.Abs(dx), az = Math.Abs(dz);
                for (var dy = -3; dy <= 8; dy++)
                {
                    if (Math.Max(ax, az) == 2 && !(dx == 0 && dz == -2 && dy is 1 or 2))
                    {
                        // Of the heights here, -3 to 8, only 4 leaves the remainder 4, so there is
                        // one row of windows, a pane in the middle of each wall.
                        canvas.Set(X + dx, Y + dy, Z + dz, dy % 5 == 4 && (ax == 0 || az == 0) ? Ids.GlassPaneId : Ids.StoneBrickId,
                            ((dx * 3) + dy + dz) % 5 == 0 ? 1 : 0);
                    }
                }
                if (Math.Max(ax, az) <= 3)
                    canvas.Set(X + dx, Y + 8, Z + dz, Ids.WoodenPlanksId, 1);
                // Battlements with gaps between them: on the outer ring (3, 1) and (3, 3) get a
                // piece, (3, 0) and (3, 2) don't.
                if (Math.Max(ax, az) == 3 && (ax + az) % 2 == 0)
                    canvas.Set(X + dx, Y + 9, Z + dz, Ids.CobbleStoneWallId);
            }
        }

        // Must follow the loop: the top rung replaces a plank of the platform at Y + 8 and so
        // makes the hatch. Drawn earlier, it would be covered.
        for (var dy = 1; dy <= 8; dy++)
            canvas.Set(X, Y + dy, Z + 1, Ids.LadderId, 2);
        canvas.Set(X, Y + 9, Z, Ids.TorchId, 5);
        canvas.Set(X + 1, Y + 1, Z - 1, Ids.ChestId, 4);
        canvas.Set(X - 1, Y + 3, Z, Ids.TorchId, 1);
    }

    private void DrawCamp(ICanvas canvas)
    {
        Level(canvas, 3, 3, 3, Ids.DirtWithGrassId);
        // A tent four cells long and open at the north end: a row of wool on either side and one
        // above the gap between them. The chest fills the gap at the south end.
        for (var dz = -1; dz <= 2; dz++)
        {
            canvas.Set(X - 1, Y + 1, Z + dz, Ids.WoolId, 14);
            canvas.Set(X + 1, Y + 1, Z + dz, Ids.WoolId, 14);
            canvas.Set(X, Y + 2, Z + dz, Ids.WoolId, 0);
        }
        canvas.Set(X, Y + 1, Z + 2, Ids.ChestId, 2);
        canvas.Set(X, Y, Z - 3, Ids.CobbleId);
        canvas.Set(X, Y + 1, Z - 3, Ids.TorchId, 5);
        canvas.Set(X - 2, Y + 1, Z - 3, Ids.WoodId, 4);
        canvas.Set(X + 2, Y + 1, Z - 3, Ids.WoodId, 8);
        canvas.Set(X + 3, Y + 1, Z, Ids.WorkBenchId);
    }

    private void DrawFarm(ICanvas canvas)
    {
        // The grass floor stays visible just under the fence, since the beds and the water replace
        // the rest.
        Level(canvas, 4, 4, 3, Ids.DirtWithGrassId);
        for (var dx = -4; dx <= 4; dx++)
        {
            for (var dz = -4; dz <= 4; dz++)
            {
                var edge = Math.Max(Math.Abs(dx), Math.Abs(dz));
                if (edge == 4)
                {
                    // The one edge cell left open is at dx 0, dz -4: the entrance, in the north.
                    if (dx != 0 || dz > 0)
                        canvas.Set(X + dx, Y + 1, Z + dz, Ids.FenceId);
                    continue;
                }
                // A channel of water down the middle splits the field: wheat on one side, a row of
                // carrots and two of potatoes on the other.
                if (dx == 0)
                {
                    canvas.Set(X, Y, Z + dz, Ids.StillWaterId);
                    continue;
                }
                canvas.Set(X + dx, Y, Z + dz, Ids.FarmlandId, 7);
                var crop = dx < 0 ? Ids.CropsBlockId : dx == 1 ? Ids.CarrotBlockId : Ids.PotatoBlockId;
                // The growth varies between 4 and 7 by position: dx -3 and dz 1 give 4 + 2 = 6.
                canvas.Set(X + dx, Y + 1, Z + dz, crop, 4 + (Math.Abs(dz + dx) & 3));
            }
        }

        // The hay takes the place of a corner post, so it comes after the fence; the torch stands
        // on the post of the opposite corner.
        canvas.Set(X + 4, Y + 1, Z + 4, Ids.HayBale, 0);
        canvas.Set(X - 4, Y + 2, Z - 4, Ids.TorchId, 5);
    }
}

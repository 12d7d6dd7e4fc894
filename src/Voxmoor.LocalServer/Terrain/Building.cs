namespace Voxmoor.LocalServer.Terrain;

internal enum BuildingKind { Hut, Well, Ruin, Tower, Camp, Farm }

/// <summary>A small structure on its place: (X, Y, Z) is the middle of its floor.</summary>
internal readonly record struct Building(BuildingKind Kind, int X, int Y, int Z, int Wood, ulong Chance)
{
    /// <summary>Cells from the middle to the farthest wall; nothing grows closer.</summary>
    public int Reach => Kind switch { BuildingKind.Well => 2, BuildingKind.Farm or BuildingKind.Hut => 5, _ => 4 };

    public bool Covers(int x, int z) => Math.Abs(x - X) <= Reach + 1 && Math.Abs(z - Z) <= Reach + 1;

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
        }
    }

    private int Log => Wood < 4 ? Wood : 16 | (Wood - 4);

    /// <summary>Levels the ground: stone down to the soil, air above the floor.</summary>
    private void Level(ICanvas canvas, int reachX, int reachZ, int headroom, int floor, int floorData = 0)
    {
        for (var dx = -reachX; dx <= reachX; dx++)
        for (var dz = -reachZ; dz <= reachZ; dz++)
        {
            for (var dy = 1; dy <= headroom; dy++)
                canvas.Set(X + dx, Y + dy, Z + dz, Id.Air);
            canvas.Set(X + dx, Y, Z + dz, floor, floorData);
            for (var y = Y - 1; y > Y - 8; y--)
            {
                if (canvas[X + dx, y, Z + dz] is Id.Air or Id.Water or Id.StillWater or Id.TallGrass or Id.Grass)
                    canvas.Set(X + dx, y, Z + dz, floor == Id.Grass ? Id.Dirt : Id.Cobble);
            }
        }
    }

    private void DrawHut(ICanvas canvas)
    {
        Level(canvas, 4, 3, 7, Id.Planks, Wood);
        for (var dx = -4; dx <= 4; dx++)
        for (var dz = -3; dz <= 3; dz++)
        {
            var corner = Math.Abs(dx) == 4 && Math.Abs(dz) == 3;
            if (Math.Abs(dx) != 4 && Math.Abs(dz) != 3)
                continue;
            canvas.Set(X + dx, Y, Z + dz, Id.Cobble);
            for (var dy = 1; dy <= 3; dy++)
            {
                if (corner) canvas.Set(X + dx, Y + dy, Z + dz, Id.Log, Log);
                else if (dy == 1) canvas.Set(X + dx, Y + dy, Z + dz, Id.Cobble);
                else if (dy == 2 && Math.Abs(dx) % 4 == 2 | (Math.Abs(dx) == 4 && Math.Abs(dz) <= 1))
                    canvas.Set(X + dx, Y + dy, Z + dz, Id.GlassPane);
                else canvas.Set(X + dx, Y + dy, Z + dz, Id.Planks, Wood);
            }
        }
        // A gable roof along x, one step wider than the walls on every side.
        for (var step = 0; step <= 4; step++)
        for (var dx = -5; dx <= 5; dx++)
        {
            if (step == 4)
            {
                canvas.Set(X + dx, Y + 2 + step, Z, Id.Planks, 5);
                canvas.Set(X + dx, Y + 3 + step, Z, Id.WoodSlab, 5);
                continue;
            }
            canvas.Set(X + dx, Y + 3 + step, Z - 4 + step, 164, 2);
            canvas.Set(X + dx, Y + 3 + step, Z + 4 - step, 164, 3);
            if (Math.Abs(dx) == 4)
            {
                for (var dz = -3 + step; dz <= 3 - step; dz++)
                    canvas.Set(X + dx, Y + 4 + step, Z + dz, Id.Planks, Wood);
            }
        }
        canvas.Set(X, Y + 1, Z - 3, Id.OakDoor, 1);
        canvas.Set(X, Y + 2, Z - 3, Id.OakDoor, 9);
        canvas.Set(X, Y, Z - 4, Id.Cobble);
        canvas.Set(X - 1, Y + 2, Z - 4, Id.Torch, 4);
        canvas.Set(X + 1, Y + 2, Z - 4, Id.Torch, 4);
        canvas.Set(X, Y + 3, Z + 2, Id.Torch, 4);
        canvas.Set(X - 3, Y + 1, Z + 2, Id.Bed, 10);
        canvas.Set(X - 3, Y + 1, Z + 1, Id.Bed, 2);
        canvas.Set(X + 3, Y + 1, Z + 2, Id.Chest, 2);
        canvas.Set(X + 2, Y + 1, Z + 2, Id.Workbench);
        canvas.Set(X + 3, Y + 1, Z, Id.Furnace, 4);
    }

    private void DrawWell(ICanvas canvas)
    {
        Level(canvas, 2, 2, 5, Id.GrassPath);
        for (var dx = -1; dx <= 1; dx++)
        for (var dz = -1; dz <= 1; dz++)
        {
            var middle = dx == 0 && dz == 0;
            for (var dy = -4; dy <= 1; dy++)
                canvas.Set(X + dx, Y + dy, Z + dz, middle ? dy <= 0 && dy > -4 ? Id.StillWater : dy == 1 ? Id.Air : Id.StoneBrick
                    : Id.StoneBrick, middle ? 0 : (dx + dz + dy) % 3 == 0 ? 1 : 0);
            if (dx != 0 && dz != 0)
            {
                canvas.Set(X + dx, Y + 2, Z + dz, Id.Fence);
                canvas.Set(X + dx, Y + 3, Z + dz, Id.Fence);
            }
            canvas.Set(X + dx, Y + 4, Z + dz, middle ? Id.Planks : Id.WoodSlab, 1);
        }
    }

    private void DrawRuin(ICanvas canvas)
    {
        var dice = new Dice(Chance);
        for (var dx = -4; dx <= 4; dx++)
        for (var dz = -4; dz <= 4; dz++)
        {
            var distance = Math.Max(Math.Abs(dx), Math.Abs(dz));
            var height = dice.Below(5);
            var kind = dice.Below(4);
            if (distance < 3 && kind > 0)
                canvas.Set(X + dx, Y, Z + dz, Id.StoneBrick, kind == 1 ? 1 : kind == 2 ? 2 : 0);
            if (distance != 3)
                continue;
            if (dx == 0)
                height = 0;
            for (var dy = -2; dy <= height; dy++)
                canvas.Set(X + dx, Y + dy, Z + dz, kind == 0 ? Id.MossStone : Id.StoneBrick, kind == 0 ? 0 : kind == 1 ? 1 : 0);
        }
        canvas.Set(X + 2, Y + 1, Z + 2, Id.Chest, 2);
    }

    private void DrawTower(ICanvas canvas)
    {
        Level(canvas, 2, 2, 11, Id.StoneBrick);
        for (var dx = -3; dx <= 3; dx++)
        for (var dz = -3; dz <= 3; dz++)
        {
            int ax = Math.Abs(dx), az = Math.Abs(dz);
            for (var dy = -3; dy <= 8; dy++)
            {
                if (Math.Max(ax, az) == 2 && !(dx == 0 && dz == -2 && dy is 1 or 2))
                    canvas.Set(X + dx, Y + dy, Z + dz, dy % 5 == 4 && (ax == 0 || az == 0) ? Id.GlassPane : Id.StoneBrick, ((dx * 3) + dy + dz) % 5 == 0 ? 1 : 0);
            }
            if (Math.Max(ax, az) <= 3)
                canvas.Set(X + dx, Y + 8, Z + dz, Id.Planks, 1);
            if (Math.Max(ax, az) == 3 && (ax + az) % 2 == 0)
                canvas.Set(X + dx, Y + 9, Z + dz, Id.CobbleWall);
        }
        for (var dy = 1; dy <= 8; dy++)
            canvas.Set(X, Y + dy, Z + 1, Id.Ladder, 2);
        canvas.Set(X, Y + 9, Z, Id.Torch, 5);
        canvas.Set(X + 1, Y + 1, Z - 1, Id.Chest, 4);
        canvas.Set(X - 1, Y + 3, Z, Id.Torch, 1);
    }

    private void DrawCamp(ICanvas canvas)
    {
        Level(canvas, 3, 3, 3, Id.Grass);
        for (var dz = -1; dz <= 2; dz++)
        {
            canvas.Set(X - 1, Y + 1, Z + dz, Id.Wool, 14);
            canvas.Set(X + 1, Y + 1, Z + dz, Id.Wool, 14);
            canvas.Set(X, Y + 2, Z + dz, Id.Wool, 0);
        }
        canvas.Set(X, Y + 1, Z + 2, Id.Chest, 2);
        canvas.Set(X, Y, Z - 3, Id.Cobble);
        canvas.Set(X, Y + 1, Z - 3, Id.Torch, 5);
        canvas.Set(X - 2, Y + 1, Z - 3, Id.Log, 4);
        canvas.Set(X + 2, Y + 1, Z - 3, Id.Log, 8);
        canvas.Set(X + 3, Y + 1, Z, Id.Workbench);
    }

    private void DrawFarm(ICanvas canvas)
    {
        Level(canvas, 4, 4, 3, Id.Grass);
        for (var dx = -4; dx <= 4; dx++)
        for (var dz = -4; dz <= 4; dz++)
        {
            var edge = Math.Max(Math.Abs(dx), Math.Abs(dz));
            if (edge == 4)
            {
                if (dx != 0 || dz > 0)
                    canvas.Set(X + dx, Y + 1, Z + dz, Id.Fence);
                continue;
            }
            if (dx == 0)
            {
                canvas.Set(X, Y, Z + dz, Id.StillWater);
                continue;
            }
            canvas.Set(X + dx, Y, Z + dz, Id.Farmland, 7);
            var crop = dx < 0 ? Id.Crops : dx == 1 ? 141 : 142;
            canvas.Set(X + dx, Y + 1, Z + dz, crop, 4 + (Math.Abs(dz + dx) & 3));
        }
        canvas.Set(X + 4, Y + 1, Z + 4, Id.HayBale, 0);
        canvas.Set(X - 4, Y + 2, Z - 4, Id.Torch, 5);
    }
}

using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Data.Pictures;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;

namespace Showcase.Pages;

/// <summary>Generated land, and all blocks in a field.</summary>
internal static class WorldPages
{
    internal const long Seed = 7;

    [ShowcasePage("terrain-noon")]
    public static void Noon(Stage stage) => ShowLand(stage, 0);

    [ShowcasePage("terrain-dusk")]
    public static void Dusk(Stage stage) => ShowLand(stage, -0.55f);

    /// <summary>Every kind with its first metadata, in rows on a floor.</summary>
    [ShowcasePage("blocks")]
    public static void Blocks(Stage stage)
    {
        var world = Create(stage, 2, 0);
        var kinds = world.Blocks.Cast<Block>().Where(block => !block.IsEmpty && !block.IsStub && !block.IsLiquid).ToArray();
        PutFloor(world);
        for (var i = 0; i < kinds.Length; i++)
            world.Put(-15 + i % 16 * 2, 65, 30 - i / 16 * 3, kinds[i].Id);
        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(0.5f, 82, -18), new Vector3(0.5f, 64, 10));
    }

    /// <summary>All that an item can be of one kind: woods, stones, colours.</summary>
    [ShowcasePage("variants")]
    public static void Variants(Stage stage)
    {
        var world = Create(stage, 2, 0);
        PutFloor(world);
        var variants = world.Blocks.Cast<Block>().Where(block => block is { IsStub: false, SubBlocksCount: > 1 })
            .SelectMany(block => Enumerable.Range(0, block.SubBlocksCount)
                .Where(i => block.IsValidInventoryMetadata((short)i)).Select(i => (block.Id, Metadata: (byte)i)));
        foreach (var (i, variant) in variants.Index())
            world.Put(-15 + i % 16 * 2, 65, 30 - i / 16 * 3, variant.Id, variant.Metadata);
        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(0.5f, 82, -18), new Vector3(0.5f, 64, 10));
    }

    // The metadata 0 to 15 of kinds that turn, open or grow; two rows for each.

    [ShowcasePage("turning-logs")]
    public static void Logs(Stage stage) =>
        ShowVariants(stage, BlockFactory.WoodId, BlockFactory.HayBale, BlockFactory.QuartzId, BlockFactory.FurnaceId);

    [ShowcasePage("turning-stairs")]
    public static void Stairs(Stage stage) => ShowVariants(
        stage, BlockFactory.WoodStairsId, BlockFactory.SlabId, BlockFactory.WoodDoorId, BlockFactory.TrapDoorId);

    [ShowcasePage("turning-gates")]
    public static void Gates(Stage stage) =>
        ShowVariants(stage, BlockFactory.FenceGateId, BlockFactory.LadderId, BlockFactory.TorchId, BlockFactory.ObserverId);

    [ShowcasePage("turning-switches")]
    public static void Switches(Stage stage) => ShowVariants(
        stage, BlockFactory.LeverId, BlockFactory.WoodButtonId, BlockFactory.TripwireHookId, BlockFactory.StonePressurePlateId);

    [ShowcasePage("turning-diodes")]
    public static void Diodes(Stage stage) => ShowVariants(
        stage, BlockFactory.RepeaterId, BlockFactory.ComparatorId, BlockFactory.HopperBlockId, BlockFactory.AnvilId);

    [ShowcasePage("turning-furniture")]
    public static void Furniture(Stage stage) => ShowVariants(
        stage, BlockFactory.BedBlockId, BlockFactory.CakeId, BlockFactory.BrewingStandId, BlockFactory.CauldronId);

    [ShowcasePage("turning-signs")]
    public static void Signs(Stage stage) => ShowVariants(
        stage, BlockFactory.BannerId, BlockFactory.WallBannerId, BlockFactory.SignId, BlockFactory.WallSignId);

    [ShowcasePage("growing")]
    public static void Plants(Stage stage) => ShowVariants(
        stage, BlockFactory.DoublePlantsId, BlockFactory.CropsBlockId, BlockFactory.VinesId, BlockFactory.BambooId);

    private static void ShowVariants(Stage stage, params short[] ids)
    {
        var world = Create(stage, 1, 0);
        PutFloor(world);
        for (var row = 0; row < ids.Length; row++)
        {
            for (var metadata = 0; metadata < 16; metadata++)
                world.Put(-7 + metadata % 8 * 2, 65, 14 - row * 4 - metadata / 8 * 2, ids[row], (byte)metadata);
        }

        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(0.5f, 73, -6), new Vector3(0.5f, 64, 6));
    }

    /// <summary>What hangs on walls, put there from all four sides as players do it.</summary>
    [ShowcasePage("hanging")]
    public static void Hanging(Stage stage)
    {
        var world = Create(stage, 1, 0);
        PutFloor(world);
        short[] ids =
        [
            BlockFactory.TorchId, BlockFactory.LadderId, BlockFactory.LeverId, BlockFactory.StoneButtonId,
            BlockFactory.TripwireHookId, BlockFactory.WallSignId, BlockFactory.WallBannerId, BlockFactory.VinesId,
            BlockFactory.TrapDoorId, BlockFactory.HopperBlockId,
        ];
        for (var i = 0; i < ids.Length; i++)
        {
            var wall = new Vector3i(-8 + i % 5 * 4, 65, 9 - i / 5 * 5);
            world.Put(wall.X, wall.Y, wall.Z, BlockFactory.StoneBrickId);
            world.Put(wall.X, wall.Y + 1, wall.Z, BlockFactory.StoneBrickId);
            for (var side = CardinalDirections.North; side <= CardinalDirections.West; side++)
            {
                var at = wall + Vector3i.Up + side;
                // As its item does, vines get the side of their own cell.
                var hung = ids[i] == BlockFactory.VinesId ? side.Inverse() : side;
                world.Put(at.X, at.Y, at.Z, ids[i], world.Blocks[ids[i]].GetMetadata(hung, wall + Vector3i.Up).DataLo);
            }
        }

        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(0.5f, 70, -5), new Vector3(0.5f, 65, 6));
    }

    /// <summary>What joins its neighbours: ends, lines, corners, crossings.</summary>
    [ShowcasePage("joining")]
    public static void Joining(Stage stage)
    {
        var world = Create(stage, 1, 0);
        PutFloor(world);
        string[] plan = ["#.###.#.#", "..#.#.###", "#.###.#.#", "#........", "#.##..#.."];
        short[] ids =
        [
            BlockFactory.FenceId, BlockFactory.CobbleStoneWallId, BlockFactory.GlassPaneId, BlockFactory.RedstoneDustBlockId,
            BlockFactory.TripwireId, BlockFactory.IronBarsId,
        ];
        for (var i = 0; i < ids.Length; i++)
        {
            for (var row = 0; row < plan.Length; row++)
            {
                for (var column = 0; column < plan[row].Length; column++)
                {
                    if (plan[row][column] == '#')
                        world.Put(-14 + i % 3 * 10 + column, 65, 9 - i / 3 * 7 - row, ids[i]);
                }
            }
        }
        // A pyramid of stairs with all corners, and a pit that has them on the inside.
        (int X, int Z, byte Side)[] ring =
            [(-1, -1, 0), (-1, 0, 0), (-1, 1, 0), (1, -1, 1), (1, 0, 1), (1, 1, 1), (0, -1, 2), (0, 1, 3)];
        foreach (var (x, z, side) in ring)
        {
            world.Put(-8 + x, 65, 13 + z, BlockFactory.WoodStairsId, side);
            world.Put(x, 65, 13 + z, BlockFactory.BrickStairsId, (byte)(side ^ 1));
        }

        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(0.5f, 76, -9), new Vector3(0.5f, 64, 5));
    }

    private static void PutFloor(SampleWorld world)
    {
        for (var x = -32; x < 48; x++)
        {
            for (var z = -32; z < 48; z++)
            {
                if (world.Map.GetBlockData(x, 64, z).IsStub == false)
                    world.Put(x, 64, z, (x + z & 1) == 0 ? BlockFactory.StoneId : BlockFactory.SandStoneId);
            }
        }
    }

    /// <summary>Water and lava that spread and fall, and fire on the floor, at walls and below a ceiling.</summary>
    [ShowcasePage("fluids")]
    public static void Fluids(Stage stage)
    {
        var world = Create(stage, 1, 0);
        PutFloor(world);
        foreach (var (x, id) in new[] { (-6, BlockFactory.WaterId), (4, BlockFactory.LavaId) })
        {
            // From a spring on a pillar down to the floor, and there in all directions.
            for (var y = 65; y < 68; y++)
                world.Put(x, y, 8, BlockFactory.StoneId);
            world.Put(x, 68, 8, id);
            world.Put(x, 68, 7, id, 1);
            for (var y = 66; y < 68; y++)
                world.Put(x, y, 7, id, 8);
            for (var dx = -4; dx <= 4; dx++)
            {
                for (var dz = -4; dz <= 4; dz++)
                {
                    if (Math.Abs(dx) + Math.Abs(dz) is var far and < 6 && !(dx == 0 && dz == 1))
                        world.Put(x + dx, 65, 7 + dz, id, far == 0 ? (byte)8 : (byte)far);
                }
            }
        }

        world.Put(-12, 65, 4, BlockFactory.FireId);
        world.Put(-14, 65, 4, BlockFactory.WoodId);
        world.Put(-14, 66, 4, BlockFactory.WoodId);
        world.Put(-13, 66, 4, BlockFactory.FireId);
        world.Put(-12, 67, 7, BlockFactory.WoodenPlanksId);
        world.Put(-12, 66, 7, BlockFactory.FireId);
        world.Light();
        Show(world);
        stage.LookFrom(new Vector3(-2, 72, -6), new Vector3(-2, 64, 7));
    }

    /// <summary>The ten steps of the cracks on pale, grey and black blocks, in daylight and in the dark.</summary>
    [ShowcasePage("cracks")]
    public static void Cracks(Stage stage)
    {
        var world = Create(stage, 1, 0);
        var materials = world.Container.Resolve<IMaterialResources>();
        var cracks = ResourceLibrary.Load<Material>("Materials/Cursor/BreakCursor")!;
        short[] ids = [BlockFactory.SnowBlockId, BlockFactory.StoneId, BlockFactory.CoalBlockId];
        for (var i = 0; i < 60; i++)
        {
            var at = new Vector3i(i % 10 - 5, 64 + i / 10, 8);
            world.Put(at.X, at.Y, at.Z, ids[i / 10 % 3]);
            var tile = materials.GetBlockTextureRect(AtlasLayout.Cracks[i % 10]);
            var renderer = stage.Show(MaterialsPage.Cube(), (Vector3)at + new Vector3(0.5f), cracks);
            renderer.Transform.LocalScale = new Vector3(1.05f);
            renderer.Properties.SetVector("_MainTex_ST", new Vector4(tile.Width, tile.Height, tile.X, tile.Y));
        }

        world.Light();
        for (var i = 0; i < 48; i++)
            world.Map.SetLightValue(LightType.Sky, i % 12 - 6, 63 + i / 12, 7, 0);
        Show(world);
        stage.LookFrom(new Vector3(0, 67, 1), new Vector3(0, 67, 8));
    }

    /// <summary>Below ground, where only lava and torches give light.</summary>
    [ShowcasePage("terrain-cave")]
    public static void Cave(Stage stage)
    {
        var world = Create(stage, 4, 0);
        stage.Camera.BackgroundColor = Color.Black;
        world.Generate(Seed);
        var (room, length) = FindCave(world);
        world.Put(room.X, room.Y, room.Z + length / 2, BlockFactory.TorchId, 5);
        world.Light();
        Show(world);
        var eye = new Vector3(room.X + 0.5f, room.Y + 1.6f, room.Z + 0.5f);
        stage.LookFrom(eye, eye + new Vector3(0.1f, -0.1f, 1));
    }

    /// <summary>The longest free way to the north with a floor and a roof.</summary>
    private static (Vector3i At, int Length) FindCave(SampleWorld world)
    {
        var best = (At: default(Vector3i), Length: 0);
        for (var x = -40; x < 40; x++)
        {
            for (var y = 8; y < 50; y++)
            {
                for (var z = -40; z < 40; z++)
                {
                    var length = 0;
                    while (length < 24 && IsFree(new Vector3i(x, y, z + length)) && IsFree(new Vector3i(x, y + 1, z + length)))
                        length++;
                    if (length > best.Length && !IsFree(new Vector3i(x, y - 1, z + length / 2)))
                        best = (new Vector3i(x, y, z), length);
                }
            }
        }

        return best;

        bool IsFree(Vector3i cell) => world.Map.GetBlockData(cell) is { IsEmpty: true, SkyLight: 0 };
    }

    /// <summary>The view of a player who arrives.</summary>
    private static void ShowLand(Stage stage, float skyLightOffset)
    {
        var world = Create(stage, 7, skyLightOffset);
        var spawn = new Generator(Seed).Spawn;
        world.Generate(Seed, spawn.X >> 4, spawn.Z >> 4);
        Show(world);
        var eye = new Vector3(spawn.X & 15, spawn.Y + 4, spawn.Z & 15);
        stage.LookFrom(eye, eye + Vector3.Transform(new Vector3(0, -0.15f, 1), Rotations.FromEuler(0, spawn.Yaw, 0)));
    }

    internal static SampleWorld Create(Stage stage, int radius, float skyLightOffset)
    {
        Prefs.FancyGraphics.Value = true;
        var world = new SampleWorld(radius);
        var maps = world.Container.Resolve<ITextureMapService>();
        ShaderGlobals.SetTexture(
            "_LightMap", maps.GetTextureMap(skyLightOffset < 0 ? TextureMapType.NightLight : TextureMapType.DayLight));
        ShaderGlobals.SetFloat("_SkyLightOffset", skyLightOffset);
        var sky = 1 + skyLightOffset;
        stage.Camera.BackgroundColor = new Color(0.45f * sky, 0.62f * sky, 0.85f * sky);
        var animation = world.Container.Instantiate<AnimateTexturesService>();
        animation.UpdateSkin(Voxmoor.Model.Persistence.Prefs.TexturePack.Value);
        animation.AnimateTile(0);
        // The texture pack comes a little later.
        stage.Frames = 30;
        return world;
    }

    internal static void Show(SampleWorld world)
    {
        var builder = world.Container.Resolve<IChunkletBuilder>();
        foreach (var chunklet in world.Chunklets)
        {
            builder.Build(world.Controller, chunklet, meshData =>
            {
                var view = new ChunkletSceneObject(new EngineSceneObject(new SceneObject("Chunklet")));
                view.Init(chunklet, "");
                view.TrySetMesh(meshData);
            }, onlyLight: false);
        }
    }
}

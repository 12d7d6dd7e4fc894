/*
 * Shows flat items and blocks as the item mesh builder makes them, in rows of eight. Both kinds
 * get a renderer from Holder; item meshes are rebuilt on each late update, while block meshes are
 * built once.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Materials;

namespace Showcase.Pages;

/// <summary>Meshes of blocks and items as hands hold them.</summary>
internal static class ItemPages
{
    private static readonly string[] Pictures =
    [
        "DefaultIronSword", "GleamWoodSword", "iron_pickaxe", "apple", "bow", "crossbow_charged", "potion_healing", "bread", "arrow_arrow",
        "boat_oak", "bucket", "diamond_ingot", "fish", "book", "Compass", "elytra",
    ];

    [ShowcasePage("hand-items")]
    public static void Items(Stage stage)
    {
        var world = new SampleWorld();
        var builder = world.Container.Resolve<IItemMeshBuilder>();
        var materials = world.Container.Resolve<IMaterialResources>();
        stage.Frames = 60;
        stage.LookFrom(new Vector3(8, 6, -9), new Vector3(8, 2.4f, 4));
        var renderers = new List<(MeshRenderer Renderer, Item Item)>();
        // Names without a picture are dropped before the layout, so the others close up and leave
        // no gap.
        var known = Pictures.Where(name => materials.GetBlockTextureRect(name) != default).ToArray();
        for (var i = 0; i < known.Length; i++)
        {
            // Columns are 2 apart and rows 1.4: item 9 stands at x 3, y 3.6. The division is on
            // integers and gives the row.
            renderers.Add((Holder(new Vector3(i % 8 * 2 + 1, 5 - i / 8 * 1.4f, 0)),
                new PictureItem((short)(1000 + i), materials.GetBlockTextureRect(known[i]))));
        }
        // Their picture is the texture pack, which comes a little later.
        GameEngine.Loop.GameLoop.LateUpdated += () =>
        {
            foreach (var (renderer, item) in renderers)
            {
                // Ids start at 1000, so every fifth picture, from the first on, is shown
                // enchanted.
                renderer.Mesh = builder.Build(item, 0, null, renderer, enchanted: item.Id % 5 == 0);
                renderer.Transform.Rotation = Rotations.FromEuler(0, 30, 0);
            }
        };

        short[] blocks =
        [
            BlockFactory.DirtWithGrassId, BlockFactory.FurnaceId, BlockFactory.WoodStairsId, BlockFactory.SlabId, BlockFactory.AnvilId,
            BlockFactory.SlimeBlockId, BlockFactory.BeaconId, BlockFactory.WoolId, BlockFactory.WoodId, BlockFactory.LeavesId,
            BlockFactory.TrapDoorId, BlockFactory.StonePressurePlateId, BlockFactory.FlowerPotId, BlockFactory.DandelionId,
            BlockFactory.VinesId, BlockFactory.HoneyBlockId,
        ];
        for (var i = 0; i < blocks.Length; i++)
        {
            // Blocks start lower, at y 1.6, with rows 2 apart: block 8 opens the second row at x
            // 0.5, y -0.4.
            var renderer = Holder(new Vector3(i % 8 * 2 + 0.5f, 1.6f - i / 8 * 2, 0));
            renderer.Mesh = builder.Build(world.Blocks[blocks[i]], 0, renderer);
        }
    }

    private static MeshRenderer Holder(Vector3 at)
    {
        var holder = new SceneObject("Item");
        holder.Transform.Position = at;
        return holder.AddComponent<MeshRenderer>();
    }

    /// <summary>
    /// An item that is nothing but a picture: GetFace ignores metadata and colour, so the builder
    /// gets the same rectangle whatever it asks for.
    /// </summary>
    private sealed class PictureItem(short id, Rect picture) : Item(id)
    {
        public override Rect GetFace(short metadata, int? rgb) => picture;
    }
}

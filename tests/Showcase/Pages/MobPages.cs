using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;
using Voxmoor.Data;
using Voxmoor.Data.Bodies;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;

namespace Showcase.Pages;

/// <summary>All creatures in rows, and each one with what it does.</summary>
internal static class MobPages
{
    private static readonly Dictionary<string, string> Skins = new()
    {
        ["Ocelot"] = "Cat",
        ["OcelotKitten"] = "Kitten",
        ["Boat"] = "SmallBoat",
        ["EvokerFangs"] = "Fangs",
    };

    [ShowcasePage("mobs")]
    public static void All(Stage stage) => Rows(stage, [.. BodyPlans.Names.Select(name => (name, 150f))], 11, 2.4f, 3);

    /// <summary>Some kinds, closer, from the front, the side and the back: `mobs-some Cow,Pig,Sheep`.</summary>
    [ShowcasePage("mobs-some")]
    public static void Some(Stage stage)
    {
        var names = Argument(1, "Cow,Pig,Sheep,Goat,Chicken,Ostrich,Rabbit").Split(',');
        Rows(stage, [.. new[] { 180, 145, 90 }.SelectMany(yaw => names.Select(name => (name, (float)yaw)))], names.Length, 2, 2.4f);
    }

    /// <summary>All looks of a kind: `mob-skins Cow`.</summary>
    [ShowcasePage("mob-skins")]
    public static void Looks(Stage stage)
    {
        Prepare();
        var name = Argument(1, "Cow");
        for (var i = 0; i < 12 && SkinOf(name, i) is { } skin; i++)
            Place(name, new Vector3(i % 6 * 1.8f, 0, i / 6 * 2.4f), 155, skin);
        stage.LookFrom(new Vector3(4.5f, 3.4f, -6.4f), new Vector3(4.5f, 0.6f, 1));
        Ground(stage);
    }

    /// <summary>Those who dress up for a season: `mobs-festive ValentinesDay`.</summary>
    [ShowcasePage("mobs-festive")]
    public static void Festive(Stage stage)
    {
        Materials.Register();
        var menagerie = new Menagerie(Argument(1, SeasonalParts.Christmas), isOnStage: true);
        Type[] kinds = [typeof(CowMobView), typeof(PigMobView), typeof(SheepAdultMobView), typeof(ZombieAdultMobView), typeof(SkeletonMobView)];
        foreach (var (i, kind) in kinds.Index())
        {
            var record = Menagerie.Record(-5 - i, 0);
            (record.Position.X, record.Position.Y, record.Position.Z, record.Position.Heading) = (i * 1.8f, 0, 0, 150);
            menagerie.Begin(menagerie.Make(kind), record);
        }

        stage.LookFrom(new Vector3(3.6f, 2.6f, 5.4f), new Vector3(3.6f, 1, 0));
        Ground(stage);
        stage.Frames = 20;
    }

    /// <summary>Living ones with what they wear and carry.</summary>
    [ShowcasePage("mobs-dressed")]
    public static void Dressed(Stage stage)
    {
        Materials.Register();
        var menagerie = new Menagerie(isOnStage: true);
        (Type Kind, int Color, int[] Items, Action<pMapEntity>? Change)[] rows =
        [
            (typeof(ZombieAdultMobView), 2, [Ids.IronSwordId, 306, 307, 308, 309], null), (typeof(SkeletonMobView), 0, [Ids.BowId, 298, 299, 300, 301], null),
            (typeof(ZombieBabyMobView), 3, [0, 314, 315, 316, 317], null), (typeof(HorseMobView), 0x13, [Ids.SaddleId, Ids.IronHorseArmorId], null),
            (typeof(HorseMobView), 0x32, [Ids.SaddleId], null),
            (typeof(HorseMobView), 0x21, [], null),
            (typeof(DonkeyMobView), 0, [Ids.SaddleId, Ids.ChestId], null),
            (typeof(WolfMobView), 0, [], r => (r.OwnerId, r.Color) = (7, 4)),
            (typeof(SheepAdultMobView), 1, [], null), (typeof(SheepAdultMobView), 14, [], null), (typeof(SheepAdultMobView), 0, [], r => r.IsSheared = true),
            (typeof(CreeperMobView), 0, [], r => r.IsCharged = true),
            (typeof(SlimeMobView), 0, [], null),
            (typeof(EndermanMobView), 0, [Ids.DirtWithGrassId], null),
            (typeof(IronGolemMobView), 0, [], null),
            (typeof(VindicatorMobView), 0, [Ids.IronAxeId], r => r.MobAnimation = pMobAnimation.Aiming),
            (typeof(WitchMobView), 0, [], null),
        ];
        rows = [.. rows.Where(row => row.Kind.Name.StartsWith(Argument(1, ""), StringComparison.Ordinal))];
        for (var i = 0; i < rows.Length; i++)
        {
            var (kind, color, items, change) = rows[i];
            var view = menagerie.Make(kind);
            var record = Menagerie.Record(-5 - i, color);
            (record.Position.X, record.Position.Y, record.Position.Z, record.Position.Heading) = (i % 6 * 2.2f, 0, i / 6 * 2.8f, 150);
            record.Inventory = new pInventory { ItemStacks = { items.Select(id => new pItemStack { Size = 1, Item = new pItem { Type = id } }) } };
            menagerie.Begin(view, record);
            if (change == null)
                continue;
            record = new pMapEntity();
            change(record);
            view.UpdateEntityInfo(record);
        }

        var middle = rows.Length < 6 ? rows.Length * 1.1f - 1.1f : 5.5f;
        stage.LookFrom(new Vector3(middle, 2.6f + rows.Length * 0.07f, 4 + rows.Length * 0.36f), new Vector3(middle, 0.8f, rows.Length / 6));
        Ground(stage);
        stage.Frames = 20;
    }

    /// <summary>A kind with its moves, from the front and the side: `mob Cow`.</summary>
    [ShowcasePage("mob")]
    public static void One(Stage stage)
    {
        Prepare();
        var name = Argument(1, "Cow");
        var states = Place(name, new Vector3(0, -50, 0), 0, null).GetComponentInChildren<Animator>()!.Controller!.Layers
            .SelectMany((layer, number) => layer.States.Select(state => (state.Name, Layer: number))).ToArray();
        for (var i = 0; i < states.Length; i++)
        {
            var column = i % 5;
            var row = i / 5;
            var (state, layer) = states[i];
            foreach (var (yaw, x) in new[] { (150f, -0.8f), (90f, 0.8f) })
            {
                var body = Place(name, new Vector3(column * 3.8f + x, row * -3.1f, 0), yaw, SkinOf(name, 0));
                var animator = body.GetComponentInChildren<Animator>()!;
                stage.Later(() => animator.Play(Animator.HashOf(state), layer), 10);
            }

            Label(state, new Vector3(column * 3.8f, row * -3.1f - 0.25f, -0.6f));
        }

        stage.Frames = int.TryParse(Argument(2, ""), out var frames) ? frames : 28;
        var rows = (states.Length + 4) / 5;
        stage.LookFrom(new Vector3(7.6f, rows * -1.4f + 2.2f, -9.6f), new Vector3(7.6f, rows * -1.4f + 1.9f, 0));
    }

    private static void Rows(Stage stage, (string Name, float Yaw)[] bodies, int columns, float gap, float depth)
    {
        Prepare();
        for (var i = 0; i < bodies.Length; i++)
        {
            var (name, yaw) = bodies[i];
            var at = new Vector3(i % columns * gap, 0, i / columns * depth);
            Place(name, at, yaw, SkinOf(name, 0));
            Label(name, at + new Vector3(0, 0.2f, -1.1f));
        }

        var rows = (bodies.Length + columns - 1) / columns;
        var middle = new Vector3((columns - 1) * gap / 2, 0.2f, (rows - 1) * depth / 2);
        var away = columns * gap * 0.42f + rows * depth * 0.3f;
        stage.LookFrom(middle + new Vector3(0, away * 0.6f, -away), middle);
        Ground(stage);
        stage.Frames = 12;
    }

    private static string Argument(int number, string usual) =>
        Environment.GetCommandLineArgs().Skip(1).ElementAtOrDefault(number) is { } text && !text.StartsWith('-') ? text : usual;

    private static void Prepare()
    {
        Materials.Register();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
    }

    private static Texture2D? SkinOf(string name, int index)
    {
        var skin = Skins.GetValueOrDefault(name, name);
        return ResourceLibrary.Load<Texture2D>($"Images/MapEntitySkins/{skin}/{skin}_{index}")
            ?? (index == 0 ? ResourceLibrary.Load<Texture2D>($"Images/MapEntitySkins/Single/{skin}") : null);
    }

    private static SceneObject Place(string name, Vector3 at, float yaw, Texture2D? skin)
    {
        var root = TemplateLibrary.Instantiate($"Entity/{name}");
        root.Transform.Position = at;
        root.Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
        foreach (var renderer in root.GetComponentsInChildren<SkinnedRenderer>(true))
        {
            renderer.Properties.SetTexture("_MainTex", skin);
            if (renderer.SceneObject.Name is "Wool" or "normalEyes" or "eyesAngry")
                renderer.Enabled = true;
            if (renderer.SharedMaterials.Length > 1)
                renderer.SlotProperties(1).SetTexture("_MainTex", ResourceLibrary.Load<Texture2D>($"Images/MapEntitySkins/{name}/{name}Spot/{name}Spot_1"));
        }

        return root;
    }

    private static void Label(string text, Vector3 at)
    {
        var label = new SceneObject(text).AddComponent<TextMesh>();
        label.Transform.Position = at;
        label.Text = text;
        label.Transform.LocalScale = new Vector3(1.6f);
    }

    private static void Ground(Stage stage)
    {
        var mesh = new Mesh { Name = "Ground" };
        mesh.SetVertices([new(-60, 0, -60), new(-60, 0, 60), new(60, 0, 60), new(60, 0, -60)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        stage.Show(mesh, Vector3.Zero, new Material("Unlit/Texture") { Color = new Color(0.42f, 0.6f, 0.34f) });
    }
}

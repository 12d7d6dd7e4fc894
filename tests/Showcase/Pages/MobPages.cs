/*
 * Lines up creatures on a stage by giving the game's own views made-up records. Pages call Open
 * for a Menagerie, Place for the bodies, and then aim the camera and, except on the single-kind
 * page, lay the ground. The two overview pages share Rows, which also schedules the moves. Names,
 * seasons and moves come from the command line through Argument, and Find turns the beginning of a
 * name into a view type. Open sets the frame count, so a page that wants another one must change
 * it afterwards.
 */
using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Text;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;

namespace Showcase.Pages;

/// <summary>Creatures as the game's own views show them.</summary>
internal static class MobPages
{
    /// <summary>
    /// Spacing between two moves, and also what each move adds to the length of the run. It leaves
    /// a move time to play before the next one starts.
    /// </summary>
    private const int ActFrames = 40;

    /// <summary>
    /// Counts the bodies placed so far, so that Place can give every record an id of its own: -1,
    /// -2 and so on.
    /// </summary>
    private static int _placed;

    /// <summary>What creatures can be told to do.</summary>
    private static readonly Dictionary<string, Action<LivingMapEntityView>> Acts = new()
    {
        ["glance"] = view => view.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Idle1 }),
        ["walk"] = view => view.PlayWalkAnimation(true),
        ["stand"] = view => view.PlayWalkAnimation(false),
        ["strike"] = view => (view as IMobEntityView)?.AttackAnimation(),
        ["hurt"] = view => view.VisualizeDamage(Color.White),
        ["anger"] = view => view.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Aiming }),
        ["friend"] = view => view.SetHighlight(true),
    };

    /// <summary>All kinds, and what they do one after the other: `mobs glance,walk`.</summary>
    [ShowcasePage("mobs")]
    public static void All(Stage stage) => Rows(stage, [.. Kinds.Select(kind => (kind, 150f))], 11, 2.6f, 3.4f, Argument(1, ""));

    /// <summary>Some kinds, closer, from the front, the side and the back: `mobs-some Cow,Pig,Sheep glance,walk`.</summary>
    [ShowcasePage("mobs-some")]
    public static void Some(Stage stage)
    {
        Type[] kinds = [.. Argument(1, "Cow,Pig,Sheep,Goat,Chicken,Ostrich,Rabbit").Split(',').Select(Find)];
        // The yaw is the outer loop and the column count equals the number of kinds, so each angle
        // fills one row. Seven kinds give 21 bodies in three rows, at 180, 145 and 90 degrees.
        Rows(stage, [.. new[] { 180, 145, 90 }.SelectMany(yaw => kinds.Select(kind => (kind, (float)yaw)))], kinds.Length, 2, 2.4f, Argument(2, ""));
    }

    /// <summary>All looks of a kind: `mob-skins Cow`. The first is wild, the others have an owner.</summary>
    [ShowcasePage("mob-skins")]
    public static void Looks(Stage stage)
    {
        var menagerie = Open(stage);
        for (var i = 0; i < 12; i++)
        {
            // The loop number doubles as the colour, so twelve looks stand in two rows of six.
            // Number 7 lands at x 1.8 and z 2.4.
            var view = Place(menagerie, Find(Argument(1, "Cow")), new Vector3(i % 6 * 1.8f, 0, i / 6 * 2.4f), 155, i);
            // The first body stays wild for comparison, and kinds that can't be tamed keep the
            // state they were placed with.
            if (i == 0 || view.MapEntity is not ITamableMobEntity pet)
                continue;
            // Set before UpdateEntityInfo, so that the update runs with the taming already in
            // place.
            pet.TamingState = TamingState.TamedByMe;
            view.UpdateEntityInfo(new pMapEntity { OwnerId = 7 });
        }

        stage.LookFrom(new Vector3(4.5f, 3.4f, -6.4f), new Vector3(4.5f, 0.6f, 1));
        Ground(stage);
    }

    /// <summary>Those who dress up for a season: `mobs-festive ValentinesDay`.</summary>
    [ShowcasePage("mobs-festive")]
    public static void Festive(Stage stage)
    {
        // The season goes in when the menagerie is opened, before any creature is made, since it
        // can't be given to Place.
        var menagerie = Open(stage, Argument(1, SeasonalParts.Christmas));
        Type[] kinds = [typeof(CowMobView), typeof(PigMobView), typeof(SheepAdultMobView), typeof(ZombieAdultMobView), typeof(SkeletonMobView)];
        foreach (var (i, kind) in kinds.Index())
            Place(menagerie, kind, new Vector3(i * 1.8f, 0, 0), 180);
        stage.LookFrom(new Vector3(3.6f, 2.6f, -5.4f), new Vector3(3.6f, 1, 0));
        Ground(stage);
    }

    /// <summary>Living ones with what they wear and carry.</summary>
    [ShowcasePage("mobs-dressed")]
    public static void Dressed(Stage stage)
    {
        var menagerie = Open(stage);
        (Type Kind, int Color, int[] Items, pMapEntity? Change)[] rows =
        [
            (typeof(ZombieAdultMobView), 2, [Ids.IronSwordId, 306, 307, 308, 309], null), (typeof(SkeletonMobView), 0, [Ids.BowId, 298, 299, 300, 301], null),
            (typeof(ZombieBabyMobView), 3, [0, 314, 315, 316, 317], null), (typeof(HorseMobView), 0x13, [Ids.SaddleId, Ids.IronHorseArmorId], null),
            (typeof(HorseMobView), 0x32, [Ids.SaddleId], null),
            (typeof(HorseMobView), 0x21, [], null),
            (typeof(DonkeyMobView), 0, [Ids.SaddleId, Ids.ChestId], null),
            (typeof(CamelMobView), 0, [Ids.SaddleId, Ids.ChestId], null),
            (typeof(SheepAdultMobView), 1, [], null), (typeof(SheepAdultMobView), 14, [], null), (typeof(SheepAdultMobView), 0, [], new() { IsSheared = true }),
            (typeof(CreeperMobView), 0, [], new() { IsCharged = true }),
            (typeof(EndermanMobView), 0, [Ids.DirtWithGrassId], null),
            (typeof(VindicatorMobView), 0, [Ids.IronAxeId], new() { MobAnimation = pMobAnimation.Aiming }),
        ];
        // Keeps the rows whose type name begins with the argument: `Horse` leaves three. An empty
        // argument keeps all, because every string starts with the empty one.
        rows = [.. rows.Where(row => row.Kind.Name.StartsWith(Argument(1, ""), StringComparison.Ordinal))];
        for (var i = 0; i < rows.Length; i++)
        {
            var (kind, color, items, change) = rows[i];
            var view = Place(menagerie, kind, new Vector3(i % 6 * 2.2f, 0, i / 6 * 2.8f), 150, color, items);
            if (change != null)
                view.UpdateEntityInfo(change);
        }

        // Centres the camera on the first line of bodies, which stand 2.2 apart. Three bodies have
        // their middle at 3 * 1.1 - 1.1 = 2.2; from six on the line is full and the middle stays
        // at 5.5. The height and distance below grow with the number of rows.
        var middle = rows.Length < 6 ? rows.Length * 1.1f - 1.1f : 5.5f;
        stage.LookFrom(new Vector3(middle, 2.6f + rows.Length * 0.07f, -4 - rows.Length * 0.2f), new Vector3(middle, 0.8f, rows.Length / 6));
        Ground(stage);
    }

    /// <summary>A kind with its moves, from the front and the side: `mob Cow`.</summary>
    [ShowcasePage("mob")]
    public static void One(Stage stage)
    {
        var menagerie = Open(stage);
        var kind = Find(Argument(1, "Cow"));
        // This body is made only to read the states of its animator, and stands 50 below the
        // others to stay out of the picture. Each state keeps the number of its layer, because
        // Play needs both.
        var states = AnimatorOf(Place(menagerie, kind, new Vector3(0, -50, 0), 0)).Controller!.Layers
            .SelectMany((layer, number) => layer.States.Select(state => (state.Name, Layer: number))).ToArray();
        for (var i = 0; i < states.Length; i++)
        {
            var column = i % 5;
            var row = i / 5;
            var (state, layer) = states[i];
            // Two bodies per state, 0.8 to either side of the column's middle: one turned three
            // quarters, one from the side.
            foreach (var (yaw, x) in new[] { (150f, -0.8f), (90f, 0.8f) })
            {
                var animator = AnimatorOf(Place(menagerie, kind, new Vector3(column * 3.8f + x, row * -3.1f, 0), yaw));
                // Play is deferred so that the animator has been running before the state is
                // forced. The animator is declared inside the loop, so each callback drives its
                // own body.
                stage.Later(() => animator.Play(Animator.HashOf(state), layer), 10);
            }

            Label(state, new Vector3(column * 3.8f, row * -3.1f - 0.25f, -0.6f));
        }

        // Replaces the count set by Open. The second argument lets a move be caught earlier or
        // later, and anything that isn't a number means 28.
        stage.Frames = int.TryParse(Argument(2, ""), out var frames) ? frames : 28;
        // Rounds up to whole rows of five: 11 states give 15 / 5 = 3. The camera looks at x 7.6,
        // the middle of the five columns, and moves down as rows are added.
        var rows = (states.Length + 4) / 5;
        stage.LookFrom(new Vector3(7.6f, rows * -1.4f + 2.2f, -9.6f), new Vector3(7.6f, rows * -1.4f + 1.9f, 0));
    }

    /// <summary>
    /// Narrows the menagerie to living creatures, as the moves in Acts need that type. Sorting by
    /// name keeps each kind's place independent of the order in which the types are found.
    /// </summary>
    private static IEnumerable<Type> Kinds => Menagerie.Kinds.Where(typeof(LivingMapEntityView).IsAssignableFrom).OrderBy(kind => kind.Name);

    /// <summary>
    /// The shortest matching name wins, so a short argument prefers the plainest kind. Between
    /// ZombieAdultMobView and ZombieBabyMobView, `Zombie` picks the second. The match is
    /// case-sensitive.
    /// </summary>
    private static Type Find(string name) => Kinds.Where(kind => kind.Name.StartsWith(name, StringComparison.Ordinal)).MinBy(kind => kind.Name.Length)!;

    /// <summary>
    /// Places the bodies from left to right and row by row, labels them, schedules the moves and
    /// fits the camera to the grid.
    /// </summary>
    private static void Rows(Stage stage, (Type Kind, float Yaw)[] bodies, int columns, float gap, float depth, string acts)
    {
        var menagerie = Open(stage);
        var views = new List<LivingMapEntityView>();
        for (var i = 0; i < bodies.Length; i++)
        {
            var (kind, yaw) = bodies[i];
            var at = new Vector3(i % columns * gap, 0, i / columns * depth);
            views.Add((LivingMapEntityView)Place(menagerie, kind, at, yaw));
            Label(kind.Name.Replace("MobView", "").Replace("EntityView", ""), at + new Vector3(0, 0.2f, -1.1f));
        }

        // The first move starts at 40 and the second at 80, while the run grows from 20 to 100
        // frames for two. The name is looked up when the move is due, so an unknown one throws
        // only then.
        foreach (var (i, act) in acts.Split(',', StringSplitOptions.RemoveEmptyEntries).Index())
        {
            stage.Later(() => views.ForEach(Acts[act]), (i + 1) * ActFrames);
            stage.Frames += ActFrames;
        }

        // Rounds up so that a partly filled last row counts too.
        var rows = (bodies.Length + columns - 1) / columns;
        var middle = new Vector3((columns - 1) * gap / 2, 0.2f, (rows - 1) * depth / 2);
        // Backs off with the width and depth of the grid. Seven columns 2 apart and three rows 2.4
        // deep give 5.88 + 2.16 = 8.04.
        var away = columns * gap * 0.42f + rows * depth * 0.3f;
        stage.LookFrom(middle + new Vector3(0, away * 0.6f, -away), middle);
        Ground(stage);
    }

    /// <summary>
    /// Skips the program's own name and stops at the first option that starts with a dash. In `mobs
    /// glance,walk` number 0 is the page and number 1 the moves; a missing one gives the usual
    /// value.
    /// </summary>
    private static string Argument(int number, string usual) =>
        Environment.GetCommandLineArgs().Skip(1).TakeWhile(static text => !text.StartsWith('-')).ElementAtOrDefault(number) ?? usual;

    private static Menagerie Open(Stage stage, string? season = null)
    {
        Materials.Register();
        stage.Frames = 20;
        return new Menagerie(season, isOnStage: true);
    }

    /// <summary>
    /// Fills in the record completely before Begin hands it to the view. The yaw is cut to whole
    /// degrees.
    /// </summary>
    private static MapEntityView Place(Menagerie menagerie, Type kind, Vector3 at, float yaw, int color = 0, params int[] items)
    {
        var record = Menagerie.Record(-++_placed, color);
        (record.Position.X, record.Position.Y, record.Position.Z, record.Position.Yaw) = (at.X, at.Y, at.Z, (int)yaw);
        // The items keep their order, which is why a creature with empty hands but armour is given
        // a leading 0.
        record.Inventory = new pInventory { ItemStacks = { items.Select(id => new pItemStack { Size = 1, Item = new pItem { Type = id } }) } };
        if (kind == typeof(SlimeMobView))
            record.Maturity = 2;
        var view = menagerie.Make(kind);
        menagerie.Begin(view, record);
        return view;
    }

    /// <summary>
    /// Goes from the game's scene object wrapper to the engine object inside it, where the animator
    /// may sit on a child.
    /// </summary>
    private static Animator AnimatorOf(MapEntityView view) => ((EngineSceneObject)view.Obj).obj.GetComponentInChildren<Animator>()!;

    private static void Label(string text, Vector3 at)
    {
        var label = new SceneObject(text).AddComponent<TextMesh>();
        label.Transform.Position = at;
        label.Text = text;
        label.Transform.LocalScale = new Vector3(1.6f);
    }

    /// <summary>
    /// One square, 120 units wide at height 0, made of two triangles that share the diagonal from
    /// corner 0 to corner 2.
    /// </summary>
    private static void Ground(Stage stage)
    {
        var mesh = new Mesh { Name = "Ground" };
        mesh.SetVertices([new(-60, 0, -60), new(-60, 0, 60), new(60, 0, 60), new(60, 0, -60)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        stage.Show(mesh, Vector3.Zero, new Material("Unlit/Texture") { Color = new Color(0.42f, 0.6f, 0.34f) });
    }
}

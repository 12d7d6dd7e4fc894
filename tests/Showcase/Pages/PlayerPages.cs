/*
 * Builds showcase pictures of player bodies, first-person hands and dropped items, with one static
 * method for each page. A page makes a People, asks it for figures and item stacks, and places
 * them in a grid, where the remainder of the loop index gives the column and the quotient gives
 * the row. Work that has to wait goes through stage.Later, with a delay that must stay below
 * stage.Frames to show in the picture. The gesture pages share Gestures and the Moves table, and
 * the hand pages share ShowHands.
 */
using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;

namespace Showcase.Pages;

/// <summary>Players: their skins, what they do, and what they wear and hold.</summary>
internal static class PlayerPages
{
    /// <summary>
    /// Gestures runs each action on a body's animator after a delay. The names are keys too:
    /// Gestures compares them to choose the held item, the shield, the body pitch and the delay, so
    /// a renamed move silently loses those. The index also picks the skin, from skin_0 for "stand"
    /// to skin_11 for "die".
    /// </summary>
    private static readonly (string Name, Action<Animator> Do)[] Moves =
    [
        ("stand", _ => { }),
        ("walk", a => a.SetFloat(AnimatorParams.MovementSpeedMultiplier, 1)),
        ("sprint", a =>
        {
            a.SetFloat(AnimatorParams.MovementSpeedMultiplier, 1.3f);
            a.SetBool(AnimatorParams.IsSprinting, true);
        }),
        ("dig", a => a.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartDigging)),
        ("slash", a => a.Play(AnimatorParams.SwordAttack, 1, 0.55f)),
        ("aim", a => a.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartAiming)),
        ("eat", a => a.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartEating)),
        ("shield", a =>
        {
            // These two settings go with the shield itself, which Gestures puts on the body
            // through ChangeArmor because its name is "shield".
            a.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartShielding);
            a.SetBool(AnimatorParams.HoldingLeftShield, true);
        }),
        ("sit", a => a.SetBool(AnimatorParams.IsSitting, true)),
        ("fly", a =>
        {
            a.SetBool(AnimatorParams.IsFlying, true);
            a.SetFloat(AnimatorParams.Forward, 1);
        }),
        ("swim", a => a.SetBool(AnimatorParams.IsSwimming, true)),
        ("die", a => a.SetTrigger(AnimatorParams.IsDying)),
    ];

    /// <summary>
    /// The camera looks along positive z, so a yaw of 180 would face it squarely; 165 turns the
    /// bodies a little to show some depth.
    /// </summary>
    [ShowcasePage("players-front")]
    public static void Front(Stage stage) => Gestures(stage, 180 - 15);

    [ShowcasePage("players-side")]
    public static void Side(Stage stage) => Gestures(stage, 90);

    [ShowcasePage("players-skins")]
    public static void Skins(Stage stage)
    {
        var people = new People();
        // Two rows of 13 show each skin twice, first nearly facing the camera at yaw 160, then
        // from behind at yaw 20. For example, i = 14 gives column 1, row 1, so x = 0.95, y = -2.2
        // and skin_1.
        for (var i = 0; i < 26; i++)
        {
            var body = people.Add(new Vector3(i % 13 * 0.95f, i / 13 * -2.2f, 0), i < 13 ? 160 : 20);
            body.SetPlayerModelSkin(ResourceLibrary.Load<Texture2D>($"Images/StandardSkins/skin_{i % 13}"));
        }

        stage.LookFrom(new Vector3(5.7f, 0, -8.2f), new Vector3(5.7f, -0.1f, 0));
    }

    [ShowcasePage("players-armour")]
    public static void Armour(Stage stage)
    {
        var people = new People();
        // Flattens the table into one entry for each look of each material, keeping only the
        // position of the look within its row. A material with three looks gives the indices 0, 1
        // and 2.
        var looks = Voxmoor.Model.Map.Item.Data.ItemArmor.SkinTypes
            .Where(row => row.Key is not (ArmorMaterialType.Unknown or ArmorMaterialType.BeeQueen))
            .SelectMany(row => row.Value.Select((_, i) => (row.Key, i))).ToArray();
        for (var i = 0; i < looks.Length; i++)
        {
            var (material, look) = looks[i];
            // Id of the first of four consecutive armour items. A material without a case of its
            // own falls to 314, so a new one needs a case here unless it shares those items.
            var first = material switch
            {
                ArmorMaterialType.Leather => 298,
                ArmorMaterialType.Chain => 302,
                ArmorMaterialType.Iron => 306,
                ArmorMaterialType.Diamond => 310,
                _ => 314,
            };
            var body = people.Add(new Vector3(i % 9 * 1.25f, i / 9 * -2.3f, 0), 155);
            // The piece number is added to the first id and also cast to ArmorType, so both must
            // run in the same order. Iron with piece 2 takes item 308. The look travels in the top
            // byte of the colour: look 1 becomes 16777216, while look 0 passes null, meaning no
            // colour at all.
            for (var piece = 0; piece < 4; piece++)
                body.ChangeArmor(people.Materials, (ArmorType)piece, people.Stack((short)(first + piece), look == 0 ? null : look << 24));
        }

        stage.LookFrom(new Vector3(5, -1.2f, -9), new Vector3(5, -1.3f, 0));
    }

    /// <summary>Each kind of tool in a hanging and in a raised hand, from the side and from the front.</summary>
    [ShowcasePage("players-tools")]
    public static void Tools(Stage stage)
    {
        var people = new People();
        short[] items =
        [
            Ids.IronSwordId, Ids.DiamondAxeId, Ids.IronPickId, Ids.IronShovelId, Ids.IronHoeId, Ids.BowId, Ids.CrossbowId, Ids.ShieldId, Ids.AppleId,
            Ids.StoneId,
        ];
        for (var i = 0; i < items.Length * 3; i++)
        {
            // Ten items in three rows make 30 figures. With i = 23 the row is 2 and the item index
            // is 3, an iron shovel in a raised hand.
            var row = i / items.Length;
            // Rows 0 and 2 are seen from the side and row 1 from the front; only row 2 raises the
            // hand, further down.
            var body = people.Add(new Vector3(i % items.Length * 1.3f, row * -2.3f, 0), row == 0 ? 90 : row == 1 ? 160 : 90);
            var stack = people.Stack(items[i % items.Length], null);
            // Small things are cut out of the texture pack, which comes a little later.
            stage.Later(() => body.SetHandItem(people.Materials, stack.Item, stack.Metadata, stack.RGB, false), 30);
            if (row == 2)
                body.Animator.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartAiming);
        }

        // Leaves ten frames after the items are put in the hands at 30.
        stage.Frames = 40;
        stage.LookFrom(new Vector3(5.8f, -1.2f, -9), new Vector3(5.8f, -1.3f, 0));
    }

    /// <summary>Swords and axes in all their looks.</summary>
    [ShowcasePage("weapons")]
    public static void Weapons(Stage stage)
    {
        var people = new People();
        short[] items =
        [
            Ids.WoodSwordId, Ids.StoneSwordId, Ids.IronSwordId, Ids.GoldSwordId, Ids.DiamondSwordId,
            Ids.WoodAxeId, Ids.StoneAxeId, Ids.IronAxeId, Ids.GoldAxeId, Ids.DiamondAxeId,
        ];
        for (var i = 0; i < items.Length * 4; i++)
        {
            // Rows are only 1.4 apart, less than on the other body pages, so each lower row also
            // comes 0.6 nearer to the camera and stands in front of the one above.
            var body = people.Add(new Vector3(i % items.Length * 1.25f, i / items.Length * -1.4f, i / items.Length * -0.6f), 90);
            var look = i / items.Length;
            // The row number is the look, passed in the top byte of the colour as for armour. With
            // i = 27 the look is 2, the item is the iron axe and the colour is 33554432.
            var stack = people.Stack(items[i % items.Length], look == 0 ? null : look << 24);
            body.SetHandItem(people.Materials, stack.Item, stack.Metadata, stack.RGB, false);
            body.Animator.SetInt(AnimatorParams.HandGesture, (int)HandGesture.StartAiming);
        }

        stage.Frames = 40;
        stage.LookFrom(new Vector3(5.9f, -1, -9), new Vector3(5.9f, -1.2f, 0));
    }

    /// <summary>The player's own hand with all kinds of things, side by side.</summary>
    [ShowcasePage("hands")]
    public static void Hands(Stage stage) => ShowHands(stage, "",
        0, Ids.StoneId, Ids.AppleId, Ids.TorchId, Ids.IronHelmet, Ids.WoodDoorItemId, Ids.ArrowId, Ids.DandelionId,
        Ids.IronSwordId, Ids.DiamondAxeId, Ids.IronPickId, Ids.IronShovelId, Ids.IronHoeId, Ids.BowId,
        Ids.CrossbowId, Ids.ShieldId);

    /// <summary>Everything that isn't a plain cube in the player's hand, from the id of a number on: `hands-all 256`.</summary>
    [ShowcasePage("hands-all")]
    public static void AllHands(Stage stage)
    {
        // Made here rather than in ShowHands because the list of ids is read from its item set,
        // and the stacks must come from that same set.
        var people = new People();
        // Argument 0 is the program, so the number is the second one after it. A missing or
        // unreadable number falls back to 1.
        var first = int.TryParse(Environment.GetCommandLineArgs().ElementAtOrDefault(2), out var number) ? number : 1;
        // Filtering and sorting come before Take, so the page shows the 64 lowest matching ids,
        // just filling the grid of 8 by 8. To see the following ones, start from the last id shown
        // plus one.
        ShowHands(stage, people, 8, "", [.. people.Items.ItemsByCategories.Values.SelectMany(ids => ids).Where(id => id >= first).Order()
            .Where(id => people.Items[id].InventoryBlockType != Voxmoor.Enums.InventoryBlockType.Cube).Take(64).Select(id => (short)id)]);
    }

    /// <summary>Things that lie on the ground, as large as they are beside a player.</summary>
    [ShowcasePage("dropped")]
    public static void Dropped(Stage stage)
    {
        var people = new People();
        short[] items =
        [
            Ids.IronSwordId, Ids.DiamondAxeId, Ids.IronPickId, Ids.IronShovelId, Ids.IronHoeId, Ids.BowId, Ids.CrossbowId, Ids.ShieldId, Ids.ArrowId,
            Ids.AppleId, Ids.TorchId, Ids.WoodDoorItemId, Ids.DandelionId, Ids.PotionId, Ids.BannerItemId, Ids.IronHelmet, Ids.LeverId, Ids.VinesId,
            Ids.StoneId, Ids.WoodStairsId, Ids.SlabId, Ids.AnvilId, Ids.CactusId, Ids.SlimeBlockId, Ids.TrapDoorId, Ids.FenceId, Ids.CarpetId,
        ];
        // Gives the scale: this figure stands to the left of the grid of items, which starts at x
        // = 0.
        people.Add(new Vector3(-1, 0, 0), 160);
        // Waits for the texture pack, as the tools page does, since the views get their items as
        // soon as Drop makes them. Items fill rows of nine from the top down: i = 13 lands at x =
        // 3 and y = 0.75.
        stage.Later(() =>
        {
            for (var i = 0; i < items.Length; i++)
                people.Drop(people.Stack(items[i], null), new Vector3(i % 9 * 0.75f, 1.5f - i / 9 * 0.75f, 0));
        }, 30);
        stage.Frames = 60;
        stage.LookFrom(new Vector3(2.6f, 1.6f, -4.2f), new Vector3(2.6f, 0.9f, 0));
    }

    /// <summary>The same hand at work.</summary>
    [ShowcasePage("hands-moving")]
    public static void MovingHands(Stage stage) => ShowHands(stage, "DigTool DigTool BuildTool EatDo BowLoop CrossbowCharging RightShieldBlocking WalkTool",
        0, Ids.IronPickId, Ids.StoneId, Ids.AppleId, Ids.BowId, Ids.CrossbowId, Ids.ShieldId, Ids.IronSwordId);

    /// <summary>
    /// Up to eight items go in three columns and more go in four. The grid is square, so this
    /// overload has room for nine or sixteen hands. An id of 0 shows the empty hand.
    /// </summary>
    private static void ShowHands(Stage stage, string clips, params short[] items) =>
        ShowHands(stage, new People(), items.Length > 8 ? 4 : 3, clips, items);

    /// <summary>
    /// Gives each item a hand with its own camera and its own part of the screen. If clips isn't
    /// empty it must name at least one clip for each item, separated by single spaces, because the
    /// delayed action looks the name up by item index.
    /// </summary>
    private static void ShowHands(Stage stage, People people, int columns, string clips, short[] items)
    {
        var names = clips.Split(' ');
        stage.Frames = 60;
        stage.Camera.BackgroundColor = new Color(0.45f, 0.62f, 0.42f);
        var rows = Math.Min(columns, 8);
        for (var i = 0; i < items.Length; i++)
        {
            // The delayed action runs after the loop has ended, when i would already equal
            // items.Length, so it needs a copy made in this round.
            var number = i;
            var hand = people.AddHand(people.Stack(items[i], null), out var view);
            // Fractions of the screen, with the first row at the highest y. With 4 columns, i = 5
            // gives x = 0.25 and y = 1 - 2/4 = 0.5, a quarter wide and a quarter high.
            hand.Camera.Viewport = new Rect(i % columns / (float)columns, 1 - (i / columns + 1) / (float)rows, 1f / columns, 1f / rows);
            // Hands are 100 apart while their cameras see only 20 far, so no hand shows up in its
            // neighbour's picture.
            hand.SetLocalPosition(new Vector3(i * 100, -500, 0));
            hand.Camera.Far = 20;
            // AddHand has already done this once, but things cut out of the texture pack can only
            // be made later. It comes before the clip at 45, so the pose is set with the final
            // item in the hand.
            stage.Later(view.UpdateHandItem, 40);
            if (clips.Length > 0)
            {
                stage.Later(() =>
                {
                    hand.Animation.Play(names[number]);
                    // With a speed of 0 the clip stays at the time set next, so the picture
                    // doesn't depend on how many frames follow.
                    hand.Animation[names[number]].Speed = 0;
                    hand.Animation[names[number]].NormalizedTime = number == 0 ? 0.25f : 0.5f;
                }, 45);
            }
        }
    }

    /// <summary>
    /// Shows one body for each move, six to a row, all turned by the same yaw. Skin, item and pitch
    /// are set at once, and the move itself follows when the animator has had a few frames.
    /// </summary>
    private static void Gestures(Stage stage, float yaw)
    {
        var people = new People();
        for (var i = 0; i < Moves.Length; i++)
        {
            var body = people.Add(new Vector3(i % 6 * 1.7f, i / 6 * -2.5f, 0), yaw);
            body.SetPlayerModelSkin(ResourceLibrary.Load<Texture2D>($"Images/StandardSkins/skin_{i}"));
            // Moves without an item give 0, which Stack turns into the empty stack, so SetHandItem
            // can be called for all of them.
            var item = Moves[i].Name switch
            {
                "dig" => Ids.IronPickId,
                "slash" => Ids.DiamondSwordId,
                "aim" => Ids.BowId,
                "eat" => Ids.AppleId,
                _ => (short)0,
            };
            var stack = people.Stack(item, null);
            body.SetHandItem(people.Materials, stack.Item, stack.Metadata, stack.RGB, false);
            // The shield is put on as a piece of armour, not as the hand item, which stays empty
            // for this move.
            if (Moves[i].Name == "shield")
                body.ChangeArmor(people.Materials, ArmorType.Shield, people.Stack(Ids.ShieldId, null));
            if (Moves[i].Name == "swim")
                body.SetBodyPitch(90);
            // A copy for the delayed action, which would otherwise see the final value of i and
            // read past the end of Moves.
            var number = i;
            // The slash is a short movement, so it starts 8 frames before the end at 70 to be
            // caught in mid-swing. The others start at 3 and have 67 frames to settle into their
            // pose.
            stage.Later(() => Moves[number].Do(body.Animator), Moves[i].Name == "slash" ? 62 : 3);
        }

        stage.Frames = 70;
        stage.LookFrom(new Vector3(4.3f, 0.2f, -5.3f), new Vector3(4.3f, -0.35f, 0));
    }

    /// <summary>Makes figures with what the game gives them.</summary>
    internal sealed class People
    {
        /// <summary>
        /// Its container and map serve everything this object makes, so figures and items of one
        /// page share the same materials.
        /// </summary>
        private readonly SampleWorld _world = new();
        private readonly ToolMeshFactory _meshes;

        public People()
        {
            // Has to come before Add, AddHand and Drop, which make their objects from registered
            // templates by name.
            TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
            _meshes = new ToolMeshFactory();
            Materials = _world.Container.Resolve<IMaterialResources>();
            // Answers true to every question with a yes or no answer, so the validator turns no
            // item away.
            var valid = Substitute.For<Voxmoor.Model.Map.IItemBlockValidator>();
            valid.ReturnsForAll(true);
            Items = new ItemSet(
                new ItemFactory(), _world.Blocks, _world.Container.Resolve<Voxmoor.Model.Map.Block.Builder.IItemMeshBuilder>(),
                _world.Container.Resolve<Zorv.Signal.MySignals>(), valid);
        }

        public IMaterialResources Materials { get; }

        public ItemSet Items { get; }

        /// <summary>
        /// Makes a body from the template and places it. It starts with skin_0, so a page needs to
        /// set a skin only where it wants another one.
        /// </summary>
        public PlayerBody Add(Vector3 at, float yaw)
        {
            var template = ((SceneObject)_world.Container.InstantiateTemplate("Entity/PlayerModel", "PlayerBody")).GetComponent<PlayerBodyTemplate>()!;
            var body = new PlayerBody(template, _meshes);
            template.Transform.Position = at;
            template.Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
            body.SetPlayerModelSkin(ResourceLibrary.Load<Texture2D>("Images/StandardSkins/skin_0"));
            body.SetElytraMaterial(Materials);
            return body;
        }

        /// <summary>
        /// Makes a first-person hand whose player is a substitute: it holds the given item for
        /// good, stands in white light and makes no gesture. The view is handed out so that the
        /// caller can refresh the item later; it then reads the same stack again.
        /// </summary>
        public PlayerHand AddHand(ItemStack item, out FpAnimationView view)
        {
            var container = _world.Container;
            var player = Substitute.For<Voxmoor.Model.Entity.IPlayer>();
            player.CurrentItem.Returns(item);
            player.LightColor.Returns(Color.White);
            player.CurrentHandGesture.Returns(HandGesture.NoGesture);
            var skins = new Voxmoor.Model.Core.PlayerSkins(Materials);
            var options = Substitute.For<Voxmoor.Model.Options.IOptions>();
            options.PlayerSkin.Returns(Voxmoor.Model.Core.PlayerSkins.Get(0));
            var hand = new PlayerHand(new Testables.Impl.EngineSceneObject((SceneObject)container.InstantiateTemplate("Entity/PlayerHand", "PlayerHand")));
            var eyes = Substitute.For<IPlayerEntityView>();
            view = new FpAnimationView(
                hand, new Voxmoor.Model.Map.Block.Builder.HandBuilder(Materials, options, container.Resolve<Voxmoor.Model.Map.IMeshDataFactory>()),
                Materials, eyes, _meshes, player,
                Substitute.For<Testables.Interface.IGenericFactory<Voxmoor.Controller.Game.Survival.IPumpkinBlurController>>(),
                Substitute.For<Voxmoor.View.Entity.Particles.IEntityFoodParticles>());
            // The view is initialized before it is asked to show the item.
            view.Init();
            view.UpdateHandItem();
            return hand;
        }

        /// <summary>
        /// Makes a dropped item from its template and a map record. After Initialize the place and
        /// turn are set directly on the object, so it sits exactly at the given point, and it is
        /// enabled last, when its pose is final.
        /// </summary>
        public void Drop(ItemStack stack, Vector3 at)
        {
            var view = new DroppableItemView(
                new Testables.Impl.EngineSceneObject((SceneObject)_world.Container.InstantiateTemplate("Entity/DroppableItem", "DroppableItem")),
                new Voxmoor.Model.Entity.DroppableItem(_world.Map), Substitute.For<Testables.Impl.IEngineEventService>(),
                new Voxmoor.View.Entity.Interpolation.SmoothMovementInterpolator(), Materials, _meshes);
            var record = new pMapEntity { Position = new pMapPosition { ChunkPosition = new pChunkPosition(), X = at.X, Y = at.Y, Z = at.Z } };
            view.Initialize(record, stack, 200, Substitute.For<Voxmoor.Service.Audio.ISoundPlayer>());
            view.Obj.Transform.Position = at;
            view.Obj.Transform.Rotation = Rotations.FromEuler(0, 200, 0);
            view.Enabled = true;
        }

        /// <summary>
        /// Id 0 never reaches the item set and gives the shared empty stack. For other ids a null
        /// colour means none, which is different from a colour of 0.
        /// </summary>
        public ItemStack Stack(short id, int? rgb) => id == 0 ? ItemStack.Empty : new ItemStack(Items[id], 1, 0, rgb, null, null);
    }
}

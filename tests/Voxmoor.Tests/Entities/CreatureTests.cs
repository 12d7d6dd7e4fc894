/*
 * Puts creature, item and projectile views through what a server may tell them and checks their
 * looks, animations, sounds and events. A test makes a Menagerie, takes a view from Make, starts
 * it with a record through Begin, sends updates with UpdateEntityInfo or MoveTo, and lets time
 * pass with Frames before it looks. Updates carry only the fields under test. Live runs one whole
 * life from record to pool for the test of all kinds, while BodyOf and SkinOf reach through the
 * view to the real scene object, whose renderers and animators show the outcome.
 */
using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Entities;

public class CreatureTests
{
    /// <summary>Each view finds its parts and lives through everything that a server may say, twice.</summary>
    [Fact]
    public void AllKindsLiveDieAndComeBack()
    {
        // Gathers errors that are logged and not thrown; they are added to the failures after the
        // last kind.
        using var log = new LogCapture();
        using var menagerie = new Menagerie();
        var failures = new List<string>();
        foreach (var kind in Menagerie.Kinds)
        {
            // Exceptions are caught for each kind, so that one broken view doesn't hide the faults
            // of those after it.
            try
            {
                var view = menagerie.Make(kind);
                // As the pool prepares it.
                view.OnPutToPool();
                Assert.False(BodyOf(view).ActiveInHierarchy);
                // The second life starts from what the first left behind, which shows whether the
                // pool's reset is complete. The two also die in different ways.
                for (var life = 0; life < 2; life++)
                    Live(menagerie, view, life == 0);
                view.Destroy();
            }
            catch (Exception e)
            {
                failures.Add($"{kind.Name}: {e.GetBaseException().Message} {e.GetBaseException().StackTrace?.Split('\n')[0]}");
            }

            // Stands after the catch, so complaints are reported for a kind that threw as well.
            // Clearing them keeps them from being blamed on the next kind.
            failures.AddRange(menagerie.Complaints.Distinct().Select(text => $"{kind.Name}: {text}"));
            menagerie.Complaints.Clear();
        }

        // Missing textures are left out of the count; any other logged error fails the test.
        failures.AddRange(log.Errors.Where(text => !text.Contains("Missing texture")).Distinct());
        Assert.True(failures.Count == 0, string.Join('\n', failures.Take(60)));
    }

    [Fact]
    public void AWalkEndsOnceAndTurnsTheViewToWhereItWent()
    {
        using var menagerie = new Menagerie();
        var cow = menagerie.Make<CowMobView>();
        menagerie.Begin(cow, Menagerie.Record());
        var (ended, blocks) = (0, 0);
        cow.MovementCompleted += _ => ended++;
        // Counts only the changes whose flag is set. The walk from z 4.5 to 5.5 crosses one block
        // border, at 5, so one is expected against many changes of position.
        cow.PositionChanged += (_, block) => blocks += block ? 1 : 0;
        Assert.True(cow.MoveTo(new EntityMove(new Vector3(3.5f, 64, 5.5f), new Vector3(0, 90, 0))));
        // The same target again starts no second walk, which is why MovementCompleted may come
        // only once.
        Assert.False(cow.MoveTo(new EntityMove(new Vector3(3.5f, 64, 5.5f), new Vector3(0, 90, 0))));
        menagerie.Frames(3);
        Assert.True(cow.IsMoving);
        // Three frames in, the cow is between start and goal: it walks and doesn't jump.
        Assert.InRange(cow.Mob.Position.Z, 4.6f, 5.4f);
        menagerie.Frames(12);
        Assert.Equal((1, 1, 5.5f, 90), (ended, blocks, cow.Mob.Position.Z, MathF.Round(cow.Mob.Rotation.Y)));

        // Removal waits for the end of a walk.
        var ready = 0;
        cow.ReadyToRemove += _ => ready++;
        cow.MoveTo(new EntityMove(new Vector3(3.5f, 64, 7), Vector3.Zero));
        menagerie.Frames(2);
        // Asked in the middle of the walk to z 7. ReadyToRemove must stay silent while the cow
        // moves and come once when it arrives.
        cow.TryToRemoveEntity();
        menagerie.Frames(2);
        Assert.Equal(0, ready);
        menagerie.Frames(12);
        Assert.Equal(1, ready);
    }

    /// <summary>
    /// The skin isn't the colour's number: 0 and 18 both lead to skin 2, and 20 to skin 3. A
    /// texture without a name fails too, as null has no ending.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 0)]
    [InlineData(3, 1)]
    [InlineData(20, 3)]
    [InlineData(18, 2)]
    public void ColoursChooseTheSkinsOfZombies(int color, int skin)
    {
        using var menagerie = new Menagerie();
        var zombie = menagerie.Make<ZombieAdultMobView>();
        menagerie.Begin(zombie, Menagerie.Record(color: color));
        Assert.EndsWith($"Zombie_{skin}", SkinOf(zombie)?.Name);
    }

    [Fact]
    public void SeasonsDressCows()
    {
        // The season is given to the menagerie before any view is made. It changes the parts that
        // are worn, while the colour still chooses the skin.
        using var menagerie = new Menagerie(SeasonalParts.ValentinesDay);
        var cow = menagerie.Make<CowMobView>();
        menagerie.Begin(cow, Menagerie.Record(color: 1));
        Assert.EndsWith("Cow_3", SkinOf(cow)?.Name);
        // Sorted by name, since the order of renderers in the scene doesn't matter. The comparison
        // is exact, so a part of another season left enabled would fail it.
        var worn = BodyOf(cow).GetComponentsInChildren<SkinnedRenderer>(true).Where(part => part.Enabled).Select(part => part.SceneObject.Name).Order();
        Assert.Equal(["mob", "valentineHeart", "valentineWings"], worn);
    }

    /// <summary>Who goes on looking around slides over the ground.</summary>
    [Fact]
    public void GlancesAndBlowsEnd()
    {
        using var menagerie = new Menagerie();
        var faults = new List<string>();
        foreach (var kind in Menagerie.Kinds.Where(typeof(MobEntityView).IsAssignableFrom))
        {
            var view = (MobEntityView)menagerie.Make(kind);
            var record = Menagerie.Record();
            // The bow is in the first slot, so the blow below is struck by a mob that holds
            // something.
            record.Inventory = Holding(Ids.BowId);
            menagerie.Begin(view, record);
            var animator = BodyOf(view).GetComponentInChildren<Animator>()!;
            // Keeps the animator running whether or not its model is seen; otherwise the states
            // read below might stand still.
            animator.Culling = AnimatorCulling.AlwaysAnimate;
            menagerie.Frames(1);
            // The state of each layer at rest, taken before the glance and the blow, to compare
            // with at the end.
            var standing = States();
            view.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Idle1 });
            menagerie.Frames(3);
            view.PlayWalkAnimation(true);
            menagerie.Frames(1);
            // A kind whose first layer has no Walk state is passed over. For the others, walking
            // must break off the glance that was begun three frames before.
            if (animator.HasState(0, Animator.HashOf("Walk")) && animator.GetCurrentState(0).Id != Animator.HashOf("Walk"))
                faults.Add($"{kind.Name} doesn't walk");
            view.PlayWalkAnimation(false);
            view.AttackAnimation();
            // Long frames give the blow time to run out. After that each layer must be in the
            // state it had at rest.
            menagerie.Frames(4, 500);
            if (!standing.SequenceEqual(States()))
                faults.Add($"{kind.Name} goes on striking");
            view.Destroy();

            // Reads the animator anew at each call, so the same function serves for before and
            // after.
            int[] States() => [.. animator.Controller!.Layers.Select((_, layer) => animator.GetCurrentState(layer).Id)];
        }

        Assert.Empty(faults);
    }

    /// <summary>Eyes are a second head, clear but for them: in an opaque material it hides the first with a black block.</summary>
    [Fact]
    public void TheBodyShowsThroughWhatWearsItsSkin()
    {
        using var menagerie = new Menagerie();
        var faults = new List<string>();
        foreach (var kind in Menagerie.Kinds.Where(typeof(MobEntityView).IsAssignableFrom))
        {
            var view = (MobEntityView)menagerie.Make(kind);
            menagerie.Begin(view, Menagerie.Record());
            // Both looks are checked, because a part may fail with the opaque shader or with that
            // of the outline.
            foreach (var highlighted in new[] { false, true })
            {
                view.SetHighlight(highlighted);
                // A fault is a part other than the body that wears the body's texture in one of
                // the two named shaders. Parts with a texture of their own may be opaque, and a
                // part without a material doesn't count.
                faults.AddRange(BodyOf(view).GetComponentsInChildren<SkinnedRenderer>(true)
                    .Where(part => part.SceneObject.Name != "mob" && part.GetTexture() == SkinOf(view) &&
                        part.SharedMaterial?.Shader.Name is "Entity/Opaque" or "Entity/Outline")
                    .Select(part => $"{kind.Name} {part.SceneObject.Name}"));
            }
        }

        Assert.Empty(faults);
    }

    [Fact]
    public void ASaddleSoundsOnceAndAChestShows()
    {
        using var menagerie = new Menagerie();
        var donkey = menagerie.Make<DonkeyMobView>();
        menagerie.Begin(donkey, Menagerie.Record());
        var loaded = new pMapEntity { Inventory = Holding(Ids.SaddleId, Ids.ChestId) };
        donkey.UpdateEntityInfo(loaded);
        donkey.UpdateEntityInfo(loaded);
        // Exactly two plays are asked for, counted over both updates together.
        menagerie.Sounds.Received(2).Play(MobSpecificAudioType.EquineSaddleEquips, Arg.Any<Vector3?>(), Arg.Any<bool>());
        Assert.True(donkey.RidingMob is { Saddled: true, HasChest: true });
        // Only the saddle's slot is told: nothing hangs at its sides.
        donkey.UpdateEntityInfo(new pMapEntity { Inventory = Holding(Ids.SaddleId) });
        Assert.False(BodyOf(donkey).Find("Model/root/body/ChestL")!.GetComponent<Renderer>()!.Enabled);
    }

    [Fact]
    public void AnotherHeadTakesThePlaceOfAPumpkin()
    {
        using var menagerie = new Menagerie();
        var zombie = menagerie.Make<ZombieAdultMobView>();
        menagerie.Begin(zombie, Menagerie.Record());
        // ToArray runs the steps one by one: put on an item, then read its mesh, before the next
        // is put on. Single also demands that just one HeadItem is there, so the pumpkin must be
        // gone when the head comes.
        var worn = new[] { Ids.PumpkinId, Ids.HeadItemId }.Select(id =>
        {
            zombie.UpdateEntityInfo(new pMapEntity { Inventory = Holding(Ids.BowId, id) });
            return BodyOf(zombie).GetComponentsInChildren<MeshRenderer>().Single(part => part.SceneObject.Name == "HeadItem").Mesh;
        }).ToArray();
        Assert.NotSame(worn[0], worn[1]);
    }

    [Fact]
    public void ArmourInHandHasItsOwnLook()
    {
        using var menagerie = new Menagerie();
        var body = new PlayerBody(TemplateLibrary.Instantiate("Entity/PlayerModel").GetComponent<PlayerBodyTemplate>()!, new ToolMeshFactory());
        var helmet = menagerie.Container.Resolve<IItemSet>()[Ids.IronHelmet];
        var (zombie, fox) = (menagerie.Make<ZombieAdultMobView>(), menagerie.Make<FoxMobView>());
        menagerie.Begin(zombie, Menagerie.Record());
        menagerie.Begin(fox, Menagerie.Record());
        // 1 << 24 is 16777216, whose lower 24 bits are 0 like those of the first value. The two
        // differ only above them, and the look must still change.
        var looks = new[] { 0, 1 << 24 }.Select(rgb =>
        {
            var inventory = Holding(helmet.Id);
            inventory.ItemStacks[0].Item.Rgb = rgb;
            zombie.UpdateEntityInfo(new pMapEntity { Inventory = inventory });
            fox.UpdateEntityInfo(new pMapEntity { Inventory = inventory });
            body.SetHandItem(menagerie.Container.Resolve<IMaterialResources>(), helmet, 0, rgb, enchanted: false);
            // The meshes are copied into arrays at once. Read lazily, both looks would be taken
            // after the second colour was set and would be equal.
            return new[] { BodyOf(zombie), BodyOf(fox), body.ToolSceneObject }
                .Select(holder => holder.GetComponentsInChildren<MeshRenderer>().Select(part => part.Mesh).ToArray()).ToArray();
        }).ToArray();
        // Pairs each holder with itself under the other colour: zombie with zombie, fox with fox,
        // player with player.
        Assert.All(looks[0].Zip(looks[1]), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void NobodyHealsADeadQueen()
    {
        using var menagerie = new Menagerie();
        var queen = menagerie.Make<BeeQueenMobView>();
        menagerie.Begin(queen, Menagerie.Record());
        ((IBeeQueenMob)queen.MapEntity).HealerPosition = Vector3.One;
        var beam = BodyOf(queen).GetComponentsInChildren<LineRenderer>().Single();
        // The beam appears with an update after the healer's place is known, so an update is also
        // what could bring it back after death. That is why another one follows Die.
        queen.UpdateEntityInfo(new pMapEntity());
        Assert.True(beam.Enabled);
        queen.Die(queen.Mob.Position);
        queen.UpdateEntityInfo(new pMapEntity());
        Assert.False(beam.Enabled);
    }

    [Fact]
    public void WhoWasInvisibleSitsAsBefore()
    {
        using var menagerie = new Menagerie();
        var wolf = menagerie.Make<WolfMobView>();
        menagerie.Begin(wolf, Menagerie.Record());
        wolf.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Sitting });
        // First invisible, then an empty list of effects, which ends it. Neither update speaks of
        // sitting, so the pose has to be kept by the view itself.
        foreach (var effects in new pStatusEffects[] { new() { StatusEffects = { new pStatusEffect { Type = pStatusEffectType.Invisibility } } }, new() })
            wolf.UpdateEntityInfo(new pMapEntity { StatusEffects = effects });
        Assert.True(BodyOf(wolf).Find("Model")!.GetComponent<Animator>()!.GetBool(Animator.HashOf("IsSitting")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AGolemThatComesIntoViewGoesOnWithItsTask(bool follows)
    {
        using var menagerie = new Menagerie();
        var golem = menagerie.Make<IronGolemMobView>();
        var mob = (IIronGolemMob)golem.Mob;
        // Set before Begin, so that the golem is already the player's when its record with
        // ShouldFollow is read.
        mob.TamingState = TamingState.TamedByMe;
        var record = Menagerie.Record();
        record.ShouldFollow = follows;
        menagerie.Begin(golem, record);
        Assert.Equal(follows, mob.FollowOwner);
    }

    [Fact]
    public void AGolemBehindThePlayerHitsHimOnce()
    {
        using var menagerie = new Menagerie();
        var golem = menagerie.Make<IronGolemMobView>();
        menagerie.Begin(golem, Menagerie.Record());
        var hits = 0;
        golem.Hit += () => hits++;
        // Both blows get sixty frames each, and Hit is counted over the two together.
        for (var blow = 0; blow < 2; blow++)
        {
            golem.AttackAnimation();
            menagerie.Frames(60);
        }

        Assert.False(golem.IsVisible);
        Assert.Equal(1, hits);
    }

    [Fact]
    public void CreepersSwellInASecondAndAHalf()
    {
        using var menagerie = new Menagerie();
        var creeper = menagerie.Make<CreeperMobView>();
        menagerie.Begin(creeper, Menagerie.Record());
        creeper.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Swelling });
        // Told twice on purpose: the hiss must not start again. The order checked at the end
        // allows one Play and then one Stop.
        creeper.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.Swelling });
        menagerie.Frames(100);
        Assert.Equal(1.3f, creeper.Obj.Transform.LocalScale.Y, 3);
        creeper.UpdateEntityInfo(new pMapEntity { MobAnimation = pMobAnimation.NoAnimation });
        // The creeper shrinks back over several frames as well, so its size is read only after
        // they have passed.
        menagerie.Frames(100);
        Assert.Equal(1, creeper.Obj.Transform.LocalScale.Y, 3);
        Received.InOrder(() =>
        {
            menagerie.Sounds.Play(MobSpecificAudioType.CreeperHisses, Arg.Any<Vector3?>(), Arg.Any<bool>());
            menagerie.Sounds.Stop(MobSpecificAudioType.CreeperHisses);
        });
    }

    [Fact]
    public void ProjectilesFollowTheirCurveAndSettleWhereTheServerSays()
    {
        using var menagerie = new Menagerie();
        var arrow = menagerie.Make<ArrowEntityView>();
        var record = Menagerie.Record();
        record.ProjectileEntity = new pProjectileEntity
        {
            InitialPosition = record.Position,
            InitialVelocity = new pVector { X = 1 },
            Acceleration = new pVector { Y = -0.05f },
            TicksSinceShot = 5,
        };
        // The clock is set before Begin, so that the ticks since the shot are counted from a known
        // time.
        arrow.SetServerTimeMilliseconds(menagerie.Now);
        menagerie.Begin(arrow, record);
        // After 10 ticks x is 3.5 + 10 = 13.5 and y is 64 - 0.05 * 10 * 10 / 2 = 61.5.
        Assert.Equal(new(13.5f, 61.5f, 4.5f), arrow.CalculatePosition(10));
        // 100 milliseconds are 2 ticks of 50, and 5 + 2 gives 7. The second update at the same
        // time must add nothing.
        menagerie.Now += 100;
        arrow.TickUpdate(menagerie.Now);
        arrow.TickUpdate(menagerie.Now);
        Assert.Equal(7, arrow.ElapsedTicks, 3);

        // Changes a copy, so that the record given to Begin stays as it was.
        var stuck = record.Clone();
        (stuck.ProjectileEntity.IsStuck, stuck.ProjectileEntity.TicksSinceShot) = (true, 9);
        (stuck.Position.X, stuck.Position.Y) = (8, 60);
        arrow.UpdateEntityInfo(stuck);
        // The news doesn't move the arrow at once. It flies on and comes to rest at the server's
        // tick 9 of its curve.
        Assert.NotEqual(8, arrow.MapEntity.Position.X);
        menagerie.Frames(30);
        Assert.Equal(arrow.CalculatePosition(9).X, arrow.MapEntity.Position.X, 3);
        Assert.True(arrow.Enabled);
    }

    /// <summary>The client sees the hit before the server tells of it, or after.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnArrowCanBeCollectedOnceItLiesStill(bool seenFirst)
    {
        using var menagerie = new Menagerie();
        var arrow = menagerie.Make<ArrowEntityView>();
        var record = Menagerie.Record();
        record.ProjectileEntity = new pProjectileEntity { InitialPosition = record.Position, InitialVelocity = new pVector { X = 1 } };
        menagerie.Begin(arrow, record);
        var collectable = new List<bool>();
        // Notes the arrow's state at the moment of the event. An event before the server's news
        // would add false, and a second one another entry, so a single true rules out both.
        arrow.MovementCompleted += _ => collectable.Add(arrow.MapEntity is IArrowEntity { IsStuck: true, IsPickable: true, ServerPosition.X: 8 });
        if (seenFirst)
        {
            // The client's own hit at tick 2. The frames after it must not report an end, since
            // the server hasn't yet said where the arrow lies.
            arrow.SetHitTime(2, false);
            menagerie.Frames(30);
        }

        record.Position.X = 8;
        (record.ProjectileEntity.IsStuck, record.ProjectileEntity.IsPickable, record.ProjectileEntity.TicksSinceShot) = (true, true, 2);
        arrow.UpdateEntityInfo(record);
        arrow.MoveTo(new EntityMove(record.Position));
        menagerie.Frames(30);
        Assert.Equal([true], collectable);
    }

    /// <summary>
    /// One life of a view: begun from a record, told everything, killed if it is a mob, and put
    /// back into the pool. The record is filled for mobs, items and projectiles alike, so each kind
    /// finds what it needs.
    /// </summary>
    private static void Live(Menagerie menagerie, MapEntityView view, bool fallsApart)
    {
        var record = Menagerie.Record(color: 5);
        (record.Maturity, record.Metadata, record.Level) = (2, 1, 3);
        record.ItemEntity = new pItemEntity { ItemStack = new pItemStack { Size = 1, Item = new pItem { Type = Ids.IronSwordId } } };
        record.ProjectileEntity = new pProjectileEntity { InitialPosition = record.Position, InitialVelocity = new pVector { Z = 1 } };
        // Horses get a saddle and armour of their own; the rest hold a bow in the first slot and
        // four more items behind it.
        record.Inventory = view is HorseMobView ? Holding(Ids.SaddleId, Ids.IronHorseArmorId) : Holding(Ids.BowId, 306, 307, 308, 309);
        // Dropped items are started by their own Initialize, which takes the item stack and a
        // sound player besides the record.
        if (view is DroppableItemView item)
        {
            item.Initialize(record, menagerie.Container.Resolve<Model.Map.Item.IItemStackFactory>().CreateItemStack(record.ItemEntity.ItemStack),
                100, Substitute.For<Service.Audio.ISoundPlayer>());
        }
        else
        {
            menagerie.Begin(view, record);
        }

        view.Enabled = true;
        menagerie.Frames(2);
        // Each animation is sent to each kind, even where the model has none for it; that must not
        // throw.
        foreach (var animation in Enum.GetValues<pMobAnimation>())
        {
            view.UpdateEntityInfo(new pMapEntity { MobAnimation = animation });
            menagerie.Frames(1);
        }

        // The same effect twice in one list must do no harm. The update after it has an empty
        // list, which makes the view visible again before it walks and is hurt.
        view.UpdateEntityInfo(new pMapEntity
        {
            StatusEffects = new pStatusEffects
            {
                StatusEffects = { new pStatusEffect { Type = pStatusEffectType.Invisibility }, new pStatusEffect { Type = pStatusEffectType.Invisibility } }
            }
        });
        view.UpdateEntityInfo(new pMapEntity
        {
            StatusEffects = new pStatusEffects(),
            IsBurning = true,
            IsCharged = true,
            IsSheared = true,
            OwnerId = 7,
            Name = "Bo"
        });
        view.MoveTo(new EntityMove(new Vector3(3.5f, 64, 6), Vector3.Zero));
        view.VisualizeDamage(GameEngine.Maths.Color.White);
        menagerie.Frames(3);
        if (view is ILivingMapEntityView living)
        {
            living.SetHighlight(true);
            living.UpdateOutlineWidth(0.02f);
            living.EnableAnimator(false);
            // The animator is switched on again before the mob strikes and dies, as both need it.
            living.EnableAnimator(true);
            living.SetHighlight(false);
        }

        if (view is IMobEntityView mob)
        {
            mob.AttackAnimation();
            // The first life ends at the mob's own place, the second far away from it, so both
            // ways of dying are run.
            mob.Die(fallsApart ? mob.Mob.Position : new(500, 0, 0));
            Assert.True(mob.Mob.Dead);
            Assert.True(mob.DelayTimeBeforeRemoval > 5000);
        }

        menagerie.Frames(2);
        view.OnPutToPool();
        Assert.False(view.Enabled);
        Assert.False(view.IsInitialized);
    }

    /// <summary>
    /// The order of the ids is the order of the slots, and the first one is what is held in the
    /// hand. Each stack has size 1.
    /// </summary>
    private static pInventory Holding(params int[] items) =>
        new() { ItemStacks = { items.Select(id => new pItemStack { Size = 1, Item = new pItem { Type = id } }) } };

    /// <summary>
    /// Works only for views whose scene object is the menagerie's real one; the cast throws for a
    /// substitute.
    /// </summary>
    private static GameEngine.Scene.SceneObject BodyOf(MapEntityView view) => ((Testables.Impl.EngineSceneObject)view.Obj).obj;

    /// <summary>
    /// Throws if the model has no part at Model/mob. Null means that the part is there but has no
    /// texture.
    /// </summary>
    private static Texture? SkinOf(MapEntityView view) => BodyOf(view).Find("Model/mob")!.GetComponent<Renderer>()!.GetTexture();
}

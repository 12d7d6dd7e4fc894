/*
 * Checks the mob entities by themselves, with no view and no server connection. Several tests put
 * a creature into a state, hand it a stack through Offer and compare the interaction it answers
 * with; the state is built up step by step, so the order of lines within a test matters. The
 * others check sizes, the pickup lock of dropped things and the box of a projectile. The world is
 * static and shared by the tests, while the item set is made again for each one, as xUnit builds a
 * new instance per test.
 */
using System.Numerics;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Entities;

/// <summary>What the action button offers for creatures, and what lies on the ground.</summary>
public class MobKindsTests
{
    private static readonly TestWorld World = new();

    private readonly IMap _map = World.Map;
    private readonly ItemSet _items = TestItems.Create(World);

    [Fact]
    public void EveryKindCanBeMadeAndHasANameAndASize()
    {
        // Reflection finds the concrete subclasses, so a new kind is tested without being listed
        // here. It needs a public constructor that accepts a map, or CreateInstance throws.
        var kinds = typeof(MobEntity).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(MobEntity)) && !type.IsAbstract);
        var mobs = kinds.Select(kind => (MobEntity)Activator.CreateInstance(kind, _map)!).ToArray();

        Assert.NotEmpty(mobs);
        // Slimes are left out, as they get their size from Initialize, which is not called here.
        Assert.All(mobs.Where(mob => mob is not SlimeMob), mob => Assert.True(mob.Height > 0 && mob.Width > 0));
        Assert.All(mobs, mob => Assert.NotEmpty(mob.ToString()));
    }

    [Fact]
    public void PetsObeyTheirOwnerOnly()
    {
        var wolf = new WolfMob(_map);
        wolf.SetHungry(true);
        Assert.Equal(EntityInteractionType.Tame, Offer(wolf, Ids.BoneId));
        Assert.Equal(EntityInteractionType.None, Offer(wolf, Ids.SteakId));
        wolf.TamingState = TamingState.TamedByMe;
        Assert.Equal(EntityInteractionType.Feed, Offer(wolf, Ids.SteakId));
        // Once the wolf is tame a bone no longer tames, so the button turns to orders: Stand while
        // FollowOwner is false, Sit while it is true.
        Assert.Equal(EntityInteractionType.Stand, Offer(wolf, Ids.BoneId));
        wolf.FollowOwner = true;
        Assert.Equal(EntityInteractionType.Sit, Offer(wolf, Ids.BoneId));
        wolf.TamingState = TamingState.TamedByOtherPlayer;
        Assert.Equal(EntityInteractionType.None, Offer(wolf, Ids.BoneId));
    }

    [Fact]
    public void TheServerFeedsWithWhateverTheButtonOffers()
    {
        // Tries each item on each model, wild and tame, and keeps the offers that the kind's own
        // data would not accept. A treat counts only on a wild mob, so an item that is the treat
        // but not food is listed if a tame one is offered it.
        var refused =
            from kind in MobKind.All.Values
            from model in MapEntityKind.ByType[kind.Type].Select(kind => kind.Model)
            from state in new[] { TamingState.Wild, TamingState.TamedByMe }
            let mob = MakeHungry(model, state)
            from item in BlockItems.AllItemIds
            where Offer(mob, item) is EntityInteractionType.Feed or EntityInteractionType.Tame
            where !kind.Food.Contains(item) && (item != kind.Treat || state != TamingState.Wild)
            select $"{state} {model.Name} {item}";
        Assert.Empty(refused);

        MobEntity MakeHungry(Type model, TamingState state)
        {
            var mob = (MobEntity)Activator.CreateInstance(model, _map)!;
            (mob as BreedableMobEntity)?.SetHungry(true);
            if (mob is TamableMobEntity pet)
                pet.TamingState = state;
            return mob;
        }
    }

    [Fact]
    public void HorsesAreSaddledArmouredAndRidden()
    {
        var horse = new HorseMob(_map) { TamingState = TamingState.TamedByMe };
        Assert.Equal(EntityInteractionType.Saddle, Offer(horse, Ids.SaddleId));
        // UpdateInventory tells whether the slot took something new: the same saddle again gives
        // false, and so does a saddle in slot 2.
        Assert.True(horse.UpdateInventory(0, Stack(Ids.SaddleId)));
        Assert.False(horse.UpdateInventory(0, Stack(Ids.SaddleId)));
        Assert.False(horse.UpdateInventory(2, Stack(Ids.SaddleId)));
        Assert.Equal(EntityInteractionType.Ride, Offer(horse, Ids.SaddleId));
        Assert.Equal(EntityInteractionType.Follow, Offer(horse, Ids.LeadItemId));
        horse.FollowOwner = true;
        Assert.Equal(EntityInteractionType.Stand, Offer(horse, Ids.LeadItemId));

        horse.UpdateInventory(HorseMob.ArmorSlotIndex, Stack(Ids.IronHorseArmorId));
        // Armour that is already worn falls back to Ride; a different one is offered as Armor.
        Assert.Equal(EntityInteractionType.Ride, Offer(horse, Ids.IronHorseArmorId));
        Assert.Equal(EntityInteractionType.Armor, Offer(horse, Ids.GoldenHorseArmorId));
        horse.HasPassenger = true;
        Assert.Equal(EntityInteractionType.None, Offer(horse, Ids.AppleId));
    }

    [Fact]
    public void SheepAreDyedInAnotherColourAndShornOnce()
    {
        var sheep = new SheepMob(_map) { WoolEnabled = true, IndexTint = 14 };
        // Dye metadata and wool tint are numbered differently: dye 1 is refused as the colour that
        // tint 14 already shows, while dye 2 is another colour.
        Assert.Equal(EntityInteractionType.None, Offer(sheep, Ids.Dye, 1));
        Assert.Equal(EntityInteractionType.Dye, Offer(sheep, Ids.Dye, 2));
        Assert.Equal(EntityInteractionType.Shear, Offer(sheep, Ids.ShearsId));
        sheep.WoolEnabled = false;
        Assert.Equal(EntityInteractionType.None, Offer(sheep, Ids.ShearsId));
        Assert.Equal(EntityInteractionType.None, Offer(sheep, Ids.Dye, 2));
    }

    [Fact]
    public void SlimesComeInThreeSizes()
    {
        var slime = new SlimeMob(_map);
        slime.Initialize(1);
        // Height and full width are equal, and grow from 0.5 at size 1 to 2 at size 3.
        Assert.Equal((0.5f, 0.25f), (slime.Height, slime.HalfWidth));
        slime.Initialize(3);
        Assert.Equal((2, 1), (slime.Height, slime.HalfWidth));
    }

    [Fact]
    public void ThingsCanBeCollectedASecondAfterTheyWereDropped()
    {
        var arrow = new ArrowEntity(_map);
        var unlocked = 0;
        arrow.PickableItem.DroppableItemUnlocked += _ => unlocked++;
        arrow.PickableItem.Lock();
        // The lock lasts 20 calls, a second at 50 ms a tick. Checking before each call shows that
        // it neither opens nor signals early; the twentieth call opens it and raises the event
        // once.
        for (var i = 0; i < 20; i++)
        {
            Assert.True(arrow.PickableItem.Locked);
            Assert.Equal(0, unlocked);
            arrow.PickableItem.DecreaseLockTime();
        }

        Assert.False(arrow.PickableItem.Locked);
        Assert.Equal(1, unlocked);
    }

    [Fact]
    public void ProjectilesAreInTheMiddleOfTheirBox()
    {
        var egg = new EggEntity(_map);
        egg.SetPositionAndBounds(new Vector3(2, 5.1f, 3));
        // The given position is the centre of the box, not its bottom, and the height of 5.1 lies
        // in cell 5.
        Assert.Equal(new Vector3(2, 5.1f, 3), egg.BoundingBox.Center);
        Assert.Equal(new Vector3i(2, 5, 3), egg.Position3I);
    }

    private EntityInteractionType Offer(ILivingMapEntity entity, short item, int metadata = 0) =>
        entity.GetInteractionType(Stack(item, metadata));

    private ItemStack Stack(short item, int metadata = 0) => new(_items[item], 1, metadata, null, null, null);
}

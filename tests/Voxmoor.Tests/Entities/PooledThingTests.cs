/*
 * Checks that views which have been used and put back into a pool act and look like new ones, and
 * that some other views and effects work, several of them on repeated use. Views come from a
 * Menagerie, which also steps the frames and is disposed after the test; xUnit builds the class
 * anew for each test, so no view is shared between tests. Fly and Drop start a view and describe
 * its look as strings, so a reused view and a fresh one are compared as plain lists.
 */
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Particles;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity;
using Voxmoor.View.Map;
using Voxmoor.View.SFX;
using Xunit;

namespace Voxmoor.Tests.Entities;

public sealed class PooledThingTests : IDisposable
{
    private readonly Menagerie _menagerie = new();

    [Fact]
    public void AProjectileFromThePoolFliesLikeANewOne()
    {
        foreach (var kind in Menagerie.Kinds.Where(kind => kind.IsAssignableTo(typeof(ProjectileEntityView))))
        {
            var view = (ProjectileEntityView)_menagerie.Make(kind);
            // The first flight is the reference: the same view has to repeat it after the pool, so
            // the two lists differ only by what the first life left behind.
            var fresh = Fly(view);
            var oldListenerCalls = 0;
            view.MovementCompleted += _ => oldListenerCalls++;
            view.PiercingIds.Add(7);
            // This record puts the view into a burning, stuck and pickable state, which the next
            // flight must not show.
            var end = Menagerie.Record();
            (end.IsBurning, end.ProjectileEntity) = (true, new pProjectileEntity { IsStuck = true, IsPickable = true });
            view.UpdateEntityInfo(end);
            _menagerie.Frames(2);
            view.OnPutToPool();
            // Calls made before the return to the pool are legitimate. From here on, a count above
            // zero means that the old subscription survived.
            oldListenerCalls = 0;

            Assert.Equal(fresh, Fly(view));
            Assert.Empty(view.PiercingIds);
            // Sending the same final record to the reused view gives a listener left from its
            // first life an occasion to be called.
            view.UpdateEntityInfo(end);
            Assert.Equal(0, oldListenerCalls);
            view.Destroy();
        }
    }

    [Fact]
    public void WhatWasHiddenInFlightFliesOnAndIsSeenAgain()
    {
        var snowball = _menagerie.Make<SnowballEntityView>();
        Fly(snowball);
        // Taken after the five frames inside Fly, so the distance below belongs only to the five
        // hidden and the five visible frames.
        var before = snowball.Obj.Transform.Position.X;
        snowball.Enabled = false;
        _menagerie.Frames(5);
        snowball.Enabled = true;
        _menagerie.Frames(5);
        Assert.NotEmpty(LookOf(snowball));
        Assert.InRange(snowball.Obj.Transform.Position.X - before, 3, 3.4f);
    }

    /// <summary>
    /// The first two rows are each other's reverse, so leftovers are looked for whichever of the
    /// two items came first.
    /// </summary>
    [Theory]
    [InlineData(Ids.IronSwordId, Ids.TNTId)]
    [InlineData(Ids.TNTId, Ids.IronSwordId)]
    [InlineData(Ids.ShieldId, Ids.SaddleId)]
    public void ADropFromThePoolLooksLikeANewOne(short first, short second)
    {
        var (used, fresh) = (_menagerie.Make<DroppableItemView>(), _menagerie.Make<DroppableItemView>());
        Drop(used, first);
        // The lock is set before pooling and checked after the second Drop, so it has to be
        // cleared somewhere between.
        used.DroppableItem.PickableItem.Lock();
        used.OnPutToPool();
        Assert.Equal(Drop(fresh, second), Drop(used, second));
        Assert.False(used.DroppableItem.PickableItem.Locked);
    }

    [Fact]
    public void ADrivenMountGoesWhenTheServerRemovesIt()
    {
        var pig = _menagerie.Make<PigMobView>();
        _menagerie.Begin(pig, Menagerie.Record());
        // Control by the player is the special case here: removal must still be announced within
        // two frames.
        pig.RidingEntity.ControlledByPlayer = true;
        var isReady = false;
        pig.ReadyToRemove += _ => isReady = true;
        pig.TryToRemoveEntity();
        _menagerie.Frames(2);
        Assert.True(isReady);
    }

    [Fact]
    public void ThePlaceThatWasReachedIsMarkedForAWhileEachTime()
    {
        var mark = (DestinationReachSceneObject)_menagerie.Container.Instantiate(typeof(DestinationReachSceneObject));
        // The second visit uses the same object, so a mark that was timed out once must start its
        // time afresh.
        for (var visit = 0; visit < 2; visit++)
        {
            mark.UpdatePosition(System.Numerics.Vector3.One);
            Assert.True(mark.Enabled);
            _menagerie.Frames(50, 100);
            Assert.False(mark.Enabled);
        }
    }

    [Fact]
    public void BothHalvesOfADoublePlantCrumble()
    {
        var view = (BlockCrashSfxView)_menagerie.Container.Instantiate(typeof(BlockCrashSfxView));
        var crumbs = ((EngineSceneObject)view.Obj).obj.GetComponent<ParticleSystem>()!;
        foreach (var half in new byte[] { 0, 8 })
        {
            view.ShowCrashParticles(System.Numerics.Vector3.Zero, _menagerie.Container.Resolve<IBlockSet>()[Ids.DoublePlantsId], half, Color.White);
            Assert.NotEqual(0, crumbs.Count);
        }
    }

    public void Dispose() => _menagerie.Dispose();

    /// <summary>
    /// Describes the parts that are really drawn: inactive ones are fetched too, then filtered by
    /// their own switch, their hierarchy and their mesh. Position is left out, so looks can be
    /// compared wherever the view stands.
    /// </summary>
    private static List<string> LookOf(MapEntityView view) =>
    [
        .. view.Obj.Transform.Transform.SceneObject.GetComponentsInChildren<MeshRenderer>(true)
            .Where(part => part.Enabled && part.SceneObject.ActiveInHierarchy && part.Mesh != null)
            .Select(part => $"{part.Mesh!.Name} as {part.SharedMaterial?.Name}, {part.Transform.LocalRotation}, {part.Transform.LocalScale}"),
    ];

    private List<string> Drop(DroppableItemView view, short itemId)
    {
        var stack = _menagerie.Container.Resolve<IItemStackFactory>().CreateItemStack(itemId, 1, 0);
        view.Initialize(Menagerie.Record(), stack, Menagerie.IntervalMs, Substitute.For<ISoundPlayer>());
        view.Enabled = true;
        var look = LookOf(view);
        // Without this check two views that draw nothing would count as equal.
        Assert.NotEmpty(look);
        return look;
    }

    /// <summary>
    /// Starts a flight along X and returns the position after five frames, rounded to one decimal,
    /// followed by the look. The look is read before those frames, so it describes the start of the
    /// flight.
    /// </summary>
    private List<string> Fly(ProjectileEntityView view)
    {
        var record = Menagerie.Record();
        record.ProjectileEntity = new pProjectileEntity { InitialPosition = record.Position, InitialVelocity = new pVector { X = 1 } };
        _menagerie.Begin(view, record);
        var look = LookOf(view);
        _menagerie.Frames(5);
        return [$"at {view.Obj.Transform.Position.X:0.0}", .. look];
    }
}

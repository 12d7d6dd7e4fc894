/*
 * Measures the player's movement through PlayerInWorld, which simulates physics and frames without
 * a running game. Each test shapes the ground if it needs to, holds keys by setting properties of
 * Player, lets ticks pass and compares the distances covered. Some ticks are often spent before
 * measuring, so that the speed is steady and starting effects are gone. The last two tests look at
 * what is reported to the server: the list of moves and the encoded body contacts.
 */
using System.Numerics;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;

namespace Voxmoor.Tests.Entities;

/// <summary>How the player walks, jumps, climbs, swims and flies, in blocks and ticks.</summary>
public class PlayerMovementTests
{
    private readonly PlayerInWorld _it = new();

    [Fact]
    public void WalkingSettlesAtTheUsualSpeedInEveryDirection()
    {
        // Forward is +Z and a strafe of -1 is +X. Both keys together must not be faster, so the
        // diagonal has length 1.
        foreach (var (forward, strafe, direction) in new[]
                 {
                     (1f, 0f, new Vector2(0, 1)), (0f, -1f, new Vector2(1, 0)), (1f, -1f, new Vector2(0.7071f, 0.7071f)),
                 })
        {
            _it.Place(-6, 10, -6);
            (_it.Player.MoveForward, _it.Player.MoveStrafing) = (forward, strafe);
            // Twenty ticks to reach a steady speed, then ten to measure: 10 x 0.2203 is about 2.2
            // blocks. The start at -6 keeps the whole way on the floor.
            _it.Tick(20);
            var from = _it.Feet;
            _it.Tick(10);
            var way = _it.Feet - from;
            Assert.Equal(direction.X * 2.2f, way.X, 1);
            Assert.Equal(direction.Y * 2.2f, way.Z, 1);
            // Motion is read after the tick's damping by 0.546, so dividing by it gives back the
            // distance moved in a tick.
            Assert.Equal(0.2203f, new Vector2(_it.Player.Motion.X, _it.Player.Motion.Z).Length() / 0.546f, 3);
        }
    }

    [Fact]
    public void AJumpReachesExactlyOneBlockAndTheNextOneWaits()
    {
        _it.Player.IsJumping = true;
        var highest = 0f;
        var ticks = 0;
        _it.Tick();
        // The first tick rises 0.36 and gravity takes 0.08 from each one after it: 0.36 + 0.28 +
        // 0.20 + 0.12 + 0.04 is exactly one block, hence the peak of 11 below.
        Assert.Equal(10.36f, _it.Feet.Y, 4);
        while (_it.Feet.Y > 10 || ticks == 0)
        {
            highest = MathF.Max(highest, _it.Feet.Y);
            _it.Tick();
            ticks++;
        }

        Assert.Equal(11, highest, 4);
        // The key is still held here, yet he stands on the floor: landing does not start the next
        // jump in the same tick.
        Assert.Equal(10, _it.Feet.Y, 4);
        _it.Player.IsJumping = false;
        _it.Tick();
        Assert.True(_it.Player.IsGrounded);
        _it.Player.IsDoubleJumping = true;
        highest = 0;
        for (var i = 0; i < 19; i++)
        {
            _it.Tick();
            highest = MathF.Max(highest, _it.Feet.Y);
        }

        // A double jump reaches about two blocks above the floor at 10.
        Assert.InRange(highest, 11.9f, 12.1f);
    }

    [Fact]
    public void LaddersCarryUpAndHoldThoseWhoSneak()
    {
        // A wall of stone with a climbable column in front of it, in the cell where the player is
        // placed. Walking forward presses him against the wall, and that carries him up.
        for (var y = 10; y < 16; y++)
        {
            _it.World[new Vector3i(0, y, 2)] = (BlockFactory.StoneId, 0);
            _it.World[new Vector3i(0, y, 1)] = (65, 2);
        }

        _it.Place(0.5f, 10, 1.3f);
        _it.Player.MoveForward = 1;
        _it.Tick(12);
        Assert.InRange(_it.Feet.Y, 11, 13);
        _it.Player.MoveForward = 0;
        // Eight ticks let the climb turn into the steady slide of 0.15 blocks a tick, which the
        // next single tick measures.
        _it.Tick(8);
        var before = _it.Feet.Y;
        _it.Tick();
        Assert.Equal(0.15f, before - _it.Feet.Y, 2);
        _it.Player.IsSneaking = true;
        // Two ticks for the slide to stop, then five in which the height must not change.
        _it.Tick(2);
        before = _it.Feet.Y;
        _it.Tick(5);
        Assert.Equal(before, _it.Feet.Y, 3);
    }

    [Fact]
    public void InWaterThePlayerSinksSlowlyRisesAndGetsOutAtTheBank()
    {
        // Water from height 10 to 14, with a bank of stone at x = 3 whose top is level with the
        // surface.
        for (var x = -4; x < 4; x++)
        {
            for (var z = -4; z < 4; z++)
            {
                for (var y = 10; y < 14; y++)
                    _it.World[new Vector3i(x, y, z)] = (x == 3 ? BlockFactory.StoneId : BlockFactory.StillWaterId, 0);
            }
        }

        _it.Place(0.5f, 12, 0.5f);
        _it.Tick(3);
        Assert.True(_it.Player.IsInWater);
        Assert.True(_it.Player.IsHeadInWater);
        var before = _it.Feet.Y;
        _it.Tick(5);
        // Falling through air from rest would take 0.08 x (1 + 2 + 3 + 4 + 5) = 1.2 blocks in five
        // ticks, so at most 0.6 shows that the water holds him.
        Assert.InRange(before - _it.Feet.Y, 0.05f, 0.6f);

        _it.Player.IsJumping = true;
        _it.Face(90);
        _it.Player.MoveForward = 1;
        // The goal is to stand on the bank, at 14 with a little tolerance. The upper bound of 150
        // is below the 200 at which TickUntil gives up, so never arriving fails the test.
        var ticks = _it.TickUntil(() => _it.Feet.Y > 13.95f && _it.Feet.X > 3);
        Assert.InRange(ticks, 10, 150);
    }

    [Fact]
    public void ARiddenHorseSwimsOntoTheBank()
    {
        for (var x = -4; x < 8; x++)
        {
            for (var z = -4; z < 4; z++)
            {
                for (var y = 10; y < 15; y++)
                    _it.World[new Vector3i(x, y, z)] = (x >= 4 ? BlockFactory.StoneId : BlockFactory.StillWaterId, 0);
            }
        }

        // Both flags are set by hand, as the horse is mounted by assigning the riding view
        // directly.
        var horse = new HorseMob(_it.World.Map) { ControlledByPlayer = true, HasPassenger = true };
        horse.SetPositionAndBounds(new Vector3(-1.5f, 12, 0.5f));
        var saddle = Substitute.For<IRidingEntityView>();
        saddle.RidingEntity.Returns(horse);
        _it.Player.RidingEntityView = saddle;
        // The rider starts exactly at the seat, so that he and the horse agree on the position
        // from the first tick.
        var seat = new Vector3(-1.5f, 12, 0.5f) + horse.MountedOffset;
        _it.Place(seat.X, seat.Y, seat.Z);
        _it.Face(90);
        _it.Player.MoveForward = 1;
        // The rear edge has to be past 4 too, so the whole horse is on the bank, whose top is at
        // 15.
        var ticks = _it.TickUntil(() => horse.IsGrounded && horse.BoundingBox.Min.X > 4);
        Assert.InRange(ticks, 20, 150);
        Assert.Equal(15, horse.BoundingBox.Min.Y, 1);
    }

    [Fact]
    public void FlightFollowsTheKeysAndStopsAtOnce()
    {
        _it.Player.IsGravity = false;
        _it.Player.HorizontalMovementMode = true;
        _it.Player.GameModeSpeedMultiplier = 2;
        _it.Player.IsJumping = true;
        _it.Tick(5);
        // Five ticks at 0.44 blocks, twice the walking speed through the multiplier of 2: 10 +
        // 2.2.
        Assert.Equal(12.2f, _it.Feet.Y, 3);
        _it.Player.IsJumping = false;
        _it.Tick(2);
        var stop = _it.Feet;
        _it.Tick(5);
        Assert.Equal(stop, _it.Feet);

        // Looking down by 60 degrees must not bend the flight: forward stays level, and only the
        // up and down keys change the height.
        _it.Face(0, 60);
        _it.Player.MoveForward = 1;
        _it.Tick(15);
        Assert.Equal(stop.Y, _it.Feet.Y, 3);
        Assert.InRange(_it.Feet.Z - stop.Z, 4, 7);
        _it.Player.IsMoveDown = true;
        _it.Tick();
        Assert.Equal(stop.Y - 0.44f, _it.Feet.Y, 3);
    }

    [Fact]
    public void IceIsSlippery()
    {
        for (var z = -12; z < 12; z++)
            _it.World[new Vector3i(5, 9, z)] = (79, 0);
        _it.Place(5.5f, 10, -10);
        _it.Player.MoveForward = 1;
        _it.Tick(15);
        _it.Player.MoveForward = 0;
        var from = _it.Feet.Z;
        _it.Tick(20);
        // On stone the steady walk would leave only 0.2203 x 0.546 / (1 - 0.546), about 0.26
        // blocks, after letting go.
        Assert.InRange(_it.Feet.Z - from, 0.9f, 2.5f);
    }

    [Fact]
    public void TheServerHearsOfMovesLandingsAndNothingElse()
    {
        _it.Moves.Clear();
        // When the event is raised, LastSentPosition must already hold the position that is being
        // reported.
        _it.View.TransformChanged += move => Assert.Equal(move.MoveData.WorldPosition, _it.Player.LastSentPosition);
        _it.Face(0, 40);
        _it.Tick(10);
        Assert.Empty(_it.Moves);

        _it.Player.MoveForward = 1;
        _it.Tick(20);
        // Twenty ticks are 1000 ms, so a move covers about four ticks instead of being sent each
        // tick, and the durations together must account for the time walked.
        Assert.InRange(_it.Moves.Count, 4, 6);
        Assert.All(_it.Moves, move => Assert.Equal(pMovementType.Walking, move.MovementType));
        Assert.InRange(_it.Moves.Sum(move => move.MoveData.DurationMs), 700, 1050);

        _it.Player.MoveForward = 0;
        _it.Tick(10);
        _it.Place(0.5f, 15, 0.5f);
        // Part of the fall happens before the list is cleared, but the landing still reports the
        // full height, from 15 down to 10.
        _it.Tick(5);
        _it.Moves.Clear();
        _it.TickUntil(() => _it.Player.IsGrounded);
        var landing = Assert.Single(_it.Moves, move => move.FallHeight > 0);
        Assert.Equal(5, landing.FallHeight, 1);
    }

    [Fact]
    public void WhatTheBodyTouchesIsToldWhenItChanges()
    {
        _it.World[new Vector3i(0, 10, 0)] = (9, 0);
        _it.Tick();
        var player = _it.Player;
        player.ResetBodyContacts();
        // After a reset the first call gives the full data. The second, with nothing changed,
        // keeps only the bit of value 8, which stays as long as he is in the water.
        Assert.Equal(0x55D, player.EncodeCurrentBodyContactsData());
        Assert.Equal(0b1000, player.EncodeCurrentBodyContactsData());
        _it.World[new Vector3i(0, 11, 0)] = (9, 0);
        // Called by hand, blocks before contacts, so the new block is noticed without a tick that
        // would move the player.
        player.UpdateCollisionBlockInfo();
        player.UpdateBodyContactsData();
        Assert.Equal(0x0C8, player.EncodeCurrentBodyContactsData());

        // Back to life on dry land, where nothing of the water may go on.
        player.Enabled = false;
        _it.Place(5.5f, 10, 0.5f);
        player.ResetBodyContacts();
        // The same as the first result without the 8, since nothing here is wet.
        Assert.Equal(0x555, player.EncodeCurrentBodyContactsData());
    }
}

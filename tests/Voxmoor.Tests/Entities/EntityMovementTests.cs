/*
 * Checks how Entity moves among blocks: walls, steps, falls, sneaking, sticky and bouncing blocks,
 * and touches. Each test starts with a new world, a stone floor whose top is at y 10, and a Body
 * standing on it. Place puts the body somewhere, Settle lets it find the ground, and each
 * MoveEntity is one step whose result is read from the box, the feet or the events. Gravity is
 * part of the motion that a test passes in.
 */
using System.Numerics;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Entities;

using Entity = Voxmoor.Model.Entity.Entity;

public class EntityMovementTests
{
    private const short Stone = BlockFactory.StoneId;
    private const float Gravity = -0.08f;

    private readonly TestWorld _world = new();
    private readonly Body _body;

    public EntityMovementTests()
    {
        // Blocks from -8 to 7 at y 9, so the floor ends at x and z 8 and feet stand at 10.
        for (var x = -8; x < 8; x++)
        {
            for (var z = -8; z < 8; z++)
                _world[new Vector3i(x, 9, z)] = (Stone, 0);
        }

        _body = new Body(_world.Map) { GravityAcceleration = Gravity, IsGravity = true };
        Place(0.5f, 10, 0.5f);
    }

    [Fact]
    public void WallsStopTheBodyAtTheirFace()
    {
        _world[new Vector3i(2, 10, 0)] = (Stone, 0);
        _world[new Vector3i(2, 11, 0)] = (Stone, 0);
        // The box reaches to 0.5 + 0.3 = 0.8. A free step would end at 2.2, beyond the wall's face
        // at 2.
        _body.MoveEntity(new Vector3(1.4f, Gravity, 0));
        Assert.Equal(2, _body.BoundingBox.Max.X, 4);
        Assert.True(_body.IsCollidedHorizontally);

        // A gap that can't be seen is none.
        Place(1.695f, 10, 0.5f);
        // The box ends at 1.995, which leaves 0.005. The body must stay at 1.695 and not creep to
        // 1.7.
        _body.MoveEntity(new Vector3(0.3f, Gravity, 0));
        Assert.Equal(1.695f, _body.Middle.X, 3);
    }

    [Fact]
    public void ThoseWhoStandClimbStepsUnlessACeilingHangsOverThem()
    {
        _world[new Vector3i(1, 10, 0)] = (Stone, 0);
        Settle();
        // Five steps of 0.2 lead from 0.5 to 1.5, so the climb costs no way.
        for (var i = 0; i < 5; i++)
            _body.MoveEntity(new Vector3(0.2f, Gravity, 0));
        Assert.Equal(11, _body.Middle.Y, 4);
        Assert.Equal(1.5f, _body.Middle.X, 3);

        Place(0.5f, 10, 0.5f);
        // On the step the body would reach from 11 to 12.8, into this block, so it must stop at
        // the step's face at x 1.
        _world[new Vector3i(1, 12, 0)] = (Stone, 0);
        Settle();
        for (var i = 0; i < 5; i++)
            _body.MoveEntity(new Vector3(0.2f, Gravity, 0));
        Assert.Equal(10, _body.Middle.Y, 4);
        Assert.Equal(1, _body.BoundingBox.Max.X, 4);
    }

    [Fact]
    public void AFallIsToldOnceWhenItEnds()
    {
        var landings = 0;
        _body.Grounded += _ => landings++;
        Place(0.5f, 15, 0.5f);
        // Ten steps of 0.5 bring it from 15 to 10. The last two push against the floor and must
        // not count as landings.
        for (var i = 0; i < 12; i++)
            _body.MoveEntity(new Vector3(0, -0.5f, 0));
        Assert.Equal(1, landings);
        Assert.Equal(5, Assert.Single(_body.Falls), 3);
        Assert.Equal(5, _body.LastFallDistanceOneTimeValue, 3);
        // Reading the value clears it, so the second read gives 0.
        Assert.Equal(0, _body.LastFallDistanceOneTimeValue);
        Assert.Equal(0, _body.FallDistance);
    }

    [Fact]
    public void SneakingKeepsTheBodyOnItsBlock()
    {
        Place(7.5f, 10, 0.5f);
        Settle();
        _body.IsSneaking = true;
        for (var i = 0; i < 10; i++)
            _body.MoveEntity(new Vector3(0.2f, Gravity, 0));
        Assert.Equal(10, _body.Middle.Y, 4);
        // The floor ends at 8. The box may hang over but must keep its rear edge on the last
        // block, though ten steps would carry it 2 further.
        Assert.InRange(_body.BoundingBox.Min.X, 7.8f, 7.951f);

        _body.IsSneaking = false;
        for (var i = 0; i < 10; i++)
            _body.MoveEntity(new Vector3(0.2f, -0.5f, 0));
        Assert.True(_body.Middle.Y < 9);
    }

    [Theory]
    [InlineData(30, 0, 0.25f, 0.05f)] // cobweb
    [InlineData(533, 0, 0.4f, 0.15f)] // honey
    [InlineData(165, -1, 0.25f, 1f)]  // slime below
    public void StickyBlocksSlowTheBody(int id, int below, float sideways, float down)
    {
        Place(0.5f, 20, 0.5f);
        _world[new Vector3i(0, 20 + below, 0)] = ((short)id, 0);
        // With slime below, the body must first stand on it. It then moves up, as the block stops
        // any way down.
        if (below < 0)
            _body.MoveEntity(new Vector3(0, Gravity, 0));
        var from = _body.Middle;
        _body.MoveEntity(new Vector3(0.2f, below < 0 ? 0.5f : -0.5f, 0.2f));
        var way = _body.Middle - from;
        // In a cobweb 0.2 * 0.25 gives 0.05 sideways and 0.5 * 0.05 gives 0.025 down.
        Assert.Equal(0.2f * sideways, way.X, 3);
        Assert.Equal(0.5f * down, MathF.Abs(way.Y), 3);
        Assert.Equal(0.2f * sideways, way.Z, 3);
    }

    [Fact]
    public void SlimeThrowsBack()
    {
        _world[new Vector3i(0, 9, 0)] = (165, 0);
        Place(0.5f, 10.2f, 0.5f);
        _body.Motion = new Vector3(0, -0.6f, 0);
        _body.MoveEntity(_body.Motion);
        // The fall of 0.6 turns into a slightly weaker rise; one who sneaks just stops.
        Assert.Equal(0.56f, _body.Motion.Y, 3);

        Place(0.5f, 10.2f, 0.5f);
        _body.IsSneaking = true;
        _body.Motion = new Vector3(0, -0.6f, 0);
        _body.MoveEntity(_body.Motion);
        Assert.Equal(0, _body.Motion.Y);
    }

    [Fact]
    public void PressurePlatesHearOfEachStepOntoThemOnce()
    {
        _world[new Vector3i(1, 10, 0)] = (70, 0);
        List<Vector3i> touched = [];
        _body.CollidedWithInteractiveBlock += (_, position) => touched.Add(position);
        Settle();
        // The box reaches 1.1 after the first step and stays over the plate for the other two, so
        // one touch is told. Going back to -0.1 leaves it, and the return counts anew.
        for (var i = 0; i < 3; i++)
            _body.MoveEntity(new Vector3(0.3f, Gravity, 0));
        Assert.Equal([new Vector3i(1, 10, 0)], touched);
        _body.MoveEntity(new Vector3(-1.5f, Gravity, 0));
        _body.MoveEntity(new Vector3(1.5f, Gravity, 0));
        Assert.Equal(2, touched.Count);
    }

    [Fact]
    public void RedstoneOreFeelsWhoStandsOnItOrLeansOnIt()
    {
        Vector3i below = new(0, 9, 0), beside = new(1, 11, 0);
        _world[below] = _world[beside] = (BlockFactory.RedstoneOreId, 0);
        List<Vector3i> touched = [];
        _body.CollidedWithInteractiveBlock += (_, position) => touched.Add(position);
        Settle();
        Assert.Equal([below], touched);
        // The box stops at the ore's face at x 1. The ore below is still touched but isn't told
        // again.
        _body.MoveEntity(new Vector3(0.5f, Gravity, 0));
        Assert.Equal([below, beside], touched);
        // It isn't in them.
        Assert.Empty(_body.CollisionInfos);
    }

    [Fact]
    public void ABodyInAWallIsPushedToTheOpenSide()
    {
        // The body's own block, the one above and three sides are filled, which leaves only the
        // way towards greater x.
        foreach (var side in new Vector3i[] { new(0, 10, 0), new(-1, 10, 0), new(0, 11, 0), new(0, 10, -1), new(0, 10, 1) })
            _world[side] = (Stone, 0);
        Assert.True(_body.PushOutOfBlocks(0.5f, 10.5f, 0.5f));
        Assert.InRange(_body.Motion.X, 0.1f, 0.3f);
        Assert.Equal(0, _body.Motion.Y);
        Place(4.5f, 10, 4.5f);
        Assert.False(_body.PushOutOfBlocks(4.5f, 10.5f, 4.5f));
    }

    /// <summary>
    /// Also clears the ground and the fall, so that an earlier move doesn't count in the next one.
    /// Motion, sneaking and the blocks stay as they are.
    /// </summary>
    private void Place(float x, float y, float z)
    {
        _body.SetPositionAndBounds(new Vector3(x, y, z));
        _body.IsGrounded = false;
        _body.FallDistance = 0;
    }

    /// <summary>
    /// One step of gravity. Place leaves the body not grounded, so whatever depends on standing
    /// needs this first.
    /// </summary>
    private void Settle() => _body.MoveEntity(new Vector3(0, Gravity, 0));

    /// <summary>
    /// The least an Entity needs, with falls written down. Middle is the centre in x and z but the
    /// sole in y.
    /// </summary>
    private sealed class Body(Model.Map.IMap map) : Entity(map)
    {
        public List<float> Falls { get; } = [];
        public override float Width => 0.6f;
        public override float Height => 1.8f;
        public Vector3 Middle => Feet;

        public override void Fall(float fallBlockCount) => Falls.Add(fallBlockCount);
    }
}

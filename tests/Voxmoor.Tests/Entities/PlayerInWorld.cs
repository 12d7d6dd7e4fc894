/*
 * Builds a small world, a real Player and a real first-person view, and moves them tick by tick
 * for the movement tests. A test sets a place, a direction and keys on Player, calls Tick or
 * TickUntil, and reads Feet or the reported Moves. Time, frames and the remaining services are
 * substitutes, so nothing moves between those calls.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Controller.Environment;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Zorv.Signal;

namespace Voxmoor.Tests.Entities;

/// <summary>A player with real movement on a floor of stone, whose top is at a height of 10.</summary>
internal sealed class PlayerInWorld
{
    public const float Gravity = -0.08f;

    private readonly SceneObject _camera = new("Camera");
    private readonly ITimeController _time;
    private readonly IEngineEventService _events = Substitute.For<IEngineEventService>();
    private long _now = 1_000_000;

    public PlayerInWorld()
    {
        EngineSystems.Reset();
        ServerTime.Update(2_000_000);
        // The floor covers -12 up to 12 on both axes; a walk that leaves it ends in a fall.
        for (var x = -12; x < 12; x++)
        {
            for (var z = -12; z < 12; z++)
                World[new Vector3i(x, 9, z)] = (BlockFactory.StoneId, 0);
        }

        var tools = Substitute.For<IToolsService>();
        tools.SetupProtocolSettings.GravityAcceleration.Returns(Gravity);
        tools.SetupProtocolSettings.InteractionDistance.Returns(10);
        // The view gets the same time controller through the tools, so an event raised on this
        // field reaches it.
        _time = tools.TimeController;
        _time.ServerTimeMilliseconds.Returns(_ => _now);
        var signals = new MySignals(new SignalBus());
        Player = new Player(
            World.Map, Substitute.For<IAccount>(), tools, new SmoothMovementInterpolator(), Substitute.For<IPlayerInventory>(), signals)
        {
            IsGravity = true,
            Enabled = true,
        };
        var body = new EngineSceneObject(new SceneObject("Player"));
        var entityView = Substitute.For<IPlayerEntityView>();
        entityView.CameraObj.Returns(_camera);
        entityView.Obj.Returns(body);
        View = new FPPlayerView(
            Player, Substitute.For<IPlayerHand>(), entityView, _events, Substitute.For<IPlayerCameraView>(), Substitute.For<IAnimationView>(), tools,
            new WaterPush(), signals);
        // Subscribed before the start-up ticks, so moves from those may be in the list; a test
        // that counts moves clears it first.
        View.TransformChanged += Moves.Add;
        Place(0.5f, 10, 0.5f);
        View.Initialize(Substitute.For<IEnvironmentController>());
        Tick(2);
    }

    public TestWorld World { get; } = new();

    public Player Player { get; }

    public FPPlayerView View { get; }

    public List<PlayerMove> Moves { get; } = [];

    public Vector3 Feet => Player.BoundingBox.Center with { Y = Player.BoundingBox.Center.Y - Player.BoundingBox.Extents.Y };

    /// <summary>
    /// Clears the motion and restarts the interpolator as well, so that neither old speed nor the
    /// old position carries over to the new place.
    /// </summary>
    public void Place(float x, float y, float z)
    {
        Player.SetPositionAndBounds(new Vector3(x, y, z));
        Player.Motion = Vector3.Zero;
        Player.InitializeInterpolator();
    }

    /// <summary>
    /// The camera is turned along with the player. Yaw 0 looks along +Z and yaw 90 along +X.
    /// </summary>
    public void Face(float yaw, float pitch = 0)
    {
        Player.Rotation = new Vector3(pitch, yaw, 0);
        _camera.Transform.LocalEulerAngles = Player.Rotation;
    }

    public void Tick(int ticks = 1)
    {
        for (var i = 0; i < ticks; i++)
        {
            // A tick is 50 ms: the clock goes on first, then physics runs once, then three frames
            // follow.
            _now += 50;
            _time.PlayerPhysicsTick += Raise.Event<Action>();
            for (var frame = 0; frame < 3; frame++)
                _events.Update += Raise.Event<Action>();
        }
    }

    /// <summary>Ticks until the condition holds; the number that it took.</summary>
    public int TickUntil(Func<bool> condition, int most = 200)
    {
        // The condition is tested before each tick, so 0 means that it held already. If it never
        // holds the result is the limit itself, so callers must demand a smaller number.
        for (var i = 0; i < most; i++)
        {
            if (condition())
                return i;
            Tick();
        }

        return most;
    }
}

using System.Numerics;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Particles;
using GameEngine.Physics;
using GameEngine.Scene;
using Xunit;

namespace GameEngine.Tests.Animation;

public sealed class AnimationTests : IDisposable
{
    private readonly SceneObject _model;
    private readonly Transform _arm;
    private readonly Listener _listener;

    private sealed class Listener : Component
    {
        public readonly List<string> Calls = [];

        public Vector3? LookedAt;

        public void OnHit() => Calls.Add("hit");

        public void OnAnimatorIK(int layer)
        {
            Calls.Add("look");
            if (LookedAt is { } point)
                SceneObject.GetComponent<Animator>()!.SetLookAt(point, 1, 0.35f);
        }

        public void OnParticleTrigger() => Calls.Add("particles");
    }

    public AnimationTests()
    {
        EngineSystems.Reset();
        _model = new SceneObject("Model");
        _arm = new SceneObject("arm", new SceneObject("body", _model)).Transform;
        _arm.LocalPosition = new Vector3(0, 1, 0);
        _listener = _model.AddComponent<Listener>();
    }

    public void Dispose() => EngineSystems.Reset();

    [Fact]
    public void AnAnimatorChoosesByParametersAndReturnsAfterWhatWasRequested()
    {
        var animator = _model.AddComponent<Animator>();
        animator.Controller = new AnimatorController().Parameter("Speed").Parameter("Die")
            .Layer("Base",
                new AnimatorState { Name = "Fall", Clip = Raise("Fall", 40, ClipWrap.ClampForever), Trigger = "Die", Fade = 0 },
                new AnimatorState { Name = "Glance", Clip = Raise("Glance", 50, ClipWrap.Loop), Until = p => p.GetFloat("Speed") > 0, Fade = 0 },
                new AnimatorState { Name = "Walk", Clip = Raise("Walk", 10, ClipWrap.Loop), When = p => p.GetFloat("Speed") > 0, Fade = 0 },
                new AnimatorState { Name = "Stand", Clip = Raise("Stand", 20, ClipWrap.Loop), When = _ => true, Fade = 0 })
            .Layer("Hands", new AnimatorState { Name = "Attack", Clip = Raise("Attack", 30, ClipWrap.Once).Call(0.5f, "OnHit"), Fade = 0 });
        GameLoop.Step(0.1f);
        Assert.Equal(20, Angle, 3);
        // A loop that was requested runs once, and not even that if something ends it.
        animator.Play(Animator.HashOf("Glance"));
        GameLoop.Step(0.6f);
        Assert.Equal(50, Angle, 3);
        GameLoop.Step(0.6f);
        GameLoop.Step(0.1f);
        Assert.Equal(20, Angle, 3);
        animator.Play(Animator.HashOf("Glance"));
        animator.SetFloat(Animator.HashOf("Speed"), 1);
        GameLoop.Step(0.1f);
        Assert.Equal(10, Angle, 3);
        animator.Play(Animator.HashOf("Attack"));
        GameLoop.Step(0.4f);
        Assert.Equal((30, 0), (MathF.Round(Angle), _listener.Calls.Count));
        GameLoop.Step(0.3f);
        GameLoop.Step(0.4f);
        GameLoop.Step(0.4f);
        Assert.Equal(["hit"], _listener.Calls);
        Assert.Equal(10, Angle, 3);
        animator.SetTrigger(Animator.HashOf("Die"));
        for (var i = 0; i < 4; i++)
            GameLoop.Step(1);
        Assert.Equal(40, Angle, 3);

        // Switched off and on, it begins anew; code may turn a bone after it.
        animator.Enabled = false;
        animator.Enabled = true;
        Assert.Equal((0f, 0f), (Angle, animator.GetFloat(Animator.HashOf("Speed"))));
    }

    [Fact]
    public void AHeadTurnsToAPointAndStaysThere()
    {
        var animator = _model.AddComponent<Animator>();
        animator.Controller = new AnimatorController()
            .Layer("Base", new AnimatorState { Name = "Stand", Clip = Raise("Stand", 0, ClipWrap.Loop), When = _ => true });
        (animator.HasLookAtPass, animator.LookAtBones) = (true, ("body", "head"));
        var head = new SceneObject("head", _arm.Parent!.SceneObject).Transform;
        _listener.LookedAt = new Vector3(5, 0, 5);
        for (var i = 0; i < 10; i++)
            GameLoop.Step(0.1f);
        Assert.Equal(45, Rotations.Angle(Quaternion.Identity, head.Rotation), 0.1f);
        Assert.Equal(45 * 0.35f, Rotations.Angle(Quaternion.Identity, head.Parent!.Rotation), 0.1f);
    }

    [Fact]
    public void AClipPlayerQueuesLayersAndPlaysBack()
    {
        var player = _model.AddComponent<ClipPlayer>();
        player.Add(Raise("Begin", 10, ClipWrap.Once), Raise("Loop", 20, ClipWrap.Loop).Call(0.5f, "OnHit"), Raise("Dig", 30, ClipWrap.Once));
        player["Dig"].Layer = 3;
        player.Play("Begin");
        player.PlayQueued("Loop");
        GameLoop.Step(0.5f);
        Assert.Equal((10f, false), (Angle, player.IsPlaying("Loop")));
        GameLoop.Step(0.6f);
        Assert.True(player.IsPlaying("Loop") && !player.IsPlaying("Begin"));
        player.Play("Dig");
        GameLoop.Step(0.2f);
        Assert.Equal(30, Angle, 3);
        Assert.True(player.IsPlaying("Loop"));
        for (var i = 0; i < 21; i++)
            GameLoop.Step(0.1f);
        Assert.Equal((20, 2), (MathF.Round(Angle), _listener.Calls.Count));
        // A looping clip that becomes a single one ends with its present run.
        player["Loop"].Wrap = ClipWrap.Once;
        for (var i = 0; i < 10; i++)
            GameLoop.Step(0.1f);
        Assert.False(player.IsAnyPlaying);
        player["Dig"].Speed = -1;
        player["Dig"].NormalizedTime = 1;
        player.Play("Dig");
        GameLoop.Step(0.5f);
        Assert.Equal(0.5f, player["Dig"].NormalizedTime, 3);
        GameLoop.Step(0.6f);
        Assert.False(player.IsPlaying("Dig"));
    }

    [Fact]
    public void ABakedBodyStandsAsItsBonesDo()
    {
        var rig = new Rig("Arm");
        rig.Root("shoulder", 0, 16, 0).Box(-1, 0, -1, 2, 16, 2, 0, 0);
        _model.Transform.Position = new Vector3(5, 0, 0);
        var bones = rig.BuildBones(_model);
        var renderer = rig.AddSkin(_model, bones, "skin", null);
        var baked = new Mesh();
        renderer.BakeMesh(baked);
        Assert.True(Vector3.Distance(new Vector3(0, 0.5f, 0), baked.Bounds.Center) < 1e-4f);
        // Turned by 90 degrees about z, the hanging arm points to the right.
        bones[0].LocalEulerAngles = new Vector3(0, 0, 90);
        renderer.BakeMesh(baked);
        Assert.True(Vector3.Distance(new Vector3(0.5f, 1, 0), baked.Bounds.Center) < 1e-4f, baked.Bounds.ToString());
        // Cameras look for what hangs on a bone where the bone is.
        var sleeve = rig.AddSkin(bones[0].SceneObject, bones, "sleeve", null);
        Assert.True(Vector3.Distance(new Vector3(5.5f, 1, 0), sleeve.Bounds.Center) < 1e-4f, sleeve.Bounds.ToString());
    }

    [Fact]
    public void ParticlesNoticeTheGroundAndLoosePartsRestOnIt()
    {
        var floor = new Mesh();
        floor.SetVertices([new(-2, 0, -2), new(-2, 0, 2), new(2, 0, 2), new(2, 0, -2)]);
        floor.SetTriangles([0, 1, 2, 0, 2, 3]);
        var ground = new SceneObject("Ground").AddComponent<MeshCollider>();
        ground.Mesh = floor;
        ground.Transform.Position = new Vector3(0, 1, 0);
        var rain = _model.AddComponent<ParticleSystem>();
        rain.RateOverTime = 0;
        rain.StartSpeed = 0;
        rain.Gravity = -10;
        rain.StartLifetime = 10;
        rain.Trigger = ground;
        rain.Emit(1, new Vector3(0.5f, 3, 0.5f));
        List<int> entered = [];
        for (var i = 0; i < 60 && _listener.Calls.Count == 0; i++)
            GameLoop.Step(0.05f);
        rain.Emit(1, new Vector3(0.5f, 3, 0.5f));
        rain.Emit(1, new Vector3(9, 3, 0));
        GameLoop.Step(0.05f);
        rain.GetEntered(entered);
        Assert.Equal([0, 2], entered);
        foreach (var number in entered)
            rain[number].RemainingLifetime = 0;
        GameLoop.Step(0.05f);
        Assert.Equal(1, rain.Count);

        var part = new SceneObject("Part").AddComponent<RigidBody>();
        part.Transform.Position = new Vector3(0, 3, 0);
        part.AddExplosion(0.1f, new Vector3(0, 2.5f, 0), 1);
        for (var i = 0; i < 600; i++)
            GameLoop.Step();
        Assert.True(part.IsSleeping);
        Assert.Equal(1 + part.Radius, part.Transform.Position.Y, 2);
    }

    private float Angle => Rotations.Angle(Quaternion.Identity, _arm.LocalRotation) is var angle ? MathF.Round(angle, 2) : 0;

    private static AnimationClip Raise(string name, float degrees, ClipWrap wrap) =>
        new AnimationClip(name, 1, wrap).Turn("arm", _ => new Vector3(degrees, 0, 0));
}

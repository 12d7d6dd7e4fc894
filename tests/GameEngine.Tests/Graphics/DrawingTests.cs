using System.Numerics;
using GameEngine.Animation;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Particles;
using GameEngine.Platform;
using GameEngine.Scene;
using Xunit;

namespace GameEngine.Tests.Graphics;

/// <summary>Draws for real, without a display, and looks at the pixels.</summary>
public sealed class DrawingTests : IDisposable
{
    private readonly Window _window;
    private readonly RenderTexture _target = new(64, 64);
    private readonly Camera _camera;

    public DrawingTests()
    {
        EngineSystems.Reset();
        ShaderGlobals.Reset();
        _window = new Window("Test", 64, 64, visible: false);
        _camera = new SceneObject("Camera").AddComponent<Camera>();
        _camera.Target = _target;
        _camera.Clear = CameraClear.SolidColor;
        _camera.Orthographic = true;
        _camera.OrthographicSize = 1;
    }

    public void Dispose()
    {
        EngineSystems.Reset();
        ShaderGlobals.Reset();
        _window.Dispose();
        Screen.Reset();
    }

    [Fact]
    public void ASheetStandsUprightIsSeenFromItsFrontOnlyAndKeepsItsSides()
    {
        var picture = new Texture2D(2, 2);
        picture.SetPixels([new Color32(255, 0, 0), new Color32(0, 255, 0), new Color32(0, 0, 255), new Color32(255, 255, 255)]);
        var renderer = Sheet(new Material("Unlit/Texture") { MainTexture = picture });
        Expect((255, 0, 0), (0, 255, 0), (0, 0, 255), (255, 255, 255));

        // Mirrored by its scale, it shows the same side.
        renderer.Transform.LocalScale = new Vector3(-1, 1, 1);
        Expect((0, 255, 0), (255, 0, 0), (255, 255, 255), (0, 0, 255));
        renderer.Transform.LocalScale = Vector3.One;
        renderer.Transform.LocalEulerAngles = new Vector3(0, 180, 0);
        Expect((0, 0, 0), (0, 0, 0), (0, 0, 0), (0, 0, 0));
    }

    [Fact]
    public void ValuesOfOneRendererStandBeforeTheSharedMaterialAndLeaveItAlone()
    {
        var material = new Material("Entity/Opaque") { Color = new Color(0.2f, 0.2f, 0.2f) };
        var left = Sheet(material);
        left.Transform.LocalScale = new Vector3(0.5f, 1, 1);
        left.Transform.LocalPosition = new Vector3(-0.5f, 0, 5);
        var right = Sheet(material);
        right.Transform.LocalScale = new Vector3(0.5f, 1, 1);
        right.Transform.LocalPosition = new Vector3(0.5f, 0, 5);
        left.Properties.SetColor("_Color", Color.Red);
        left.SlotProperties(0).SetColor("_AddColor", new Color(0.2f, 1, 1));
        Expect((51, 0, 0), (51, 51, 51), (51, 0, 0), (51, 51, 51));
        left.Properties.Clear();
        left.SlotProperties(0).Clear();
        Expect((51, 51, 51), (51, 51, 51), (51, 51, 51), (51, 51, 51));
    }

    [Fact]
    public void BlocksTakeTheBrighterOfBothLightsFromTheMapAndLightAloneCanBeReplaced()
    {
        var map = new Texture2D(16, 16);
        for (var y = 0; y < 16; y++)
        {
            for (var x = 0; x < 16; x++)
                map.SetPixel(x, y, new Color32((byte)(x * 17), (byte)(y * 17), 0));
        }

        ShaderGlobals.SetTexture("_LightMap", map);
        var renderer = Sheet(new Material("Block/Opaque"));
        var mesh = renderer.Mesh!;
        mesh.IsReadable = false;
        Light(4, 10);
        Expect((170, 170, 0), (170, 170, 0), (170, 170, 0), (170, 170, 0));
        // At night the sky gives less, and the torch wins.
        ShaderGlobals.SetFloat("_SkyLightOffset", -8 / 15f);
        Expect((68, 170, 0), (68, 170, 0), (68, 170, 0), (68, 170, 0));
        Light(15, -1);
        Expect((255, 0, 0), (255, 0, 0), (255, 0, 0), (255, 0, 0));

        void Light(float block, float sky)
        {
            var light = new Vector2(block, sky) / 15;
            mesh.SetUVs(1, [light, light, light, light]);
        }
    }

    /// <summary>A white tile among black ones, as the ground of a plain.</summary>
    [Theory]
    [InlineData("Block/Opaque", false)]
    [InlineData("Entity/Opaque", false)]
    [InlineData("Effects/Gleam", false)]
    // The material cuts its tile out, as those of cracks and crumbs do.
    [InlineData("Unlit/Texture", true)]
    public void NoTileShowsItsNeighbourHoweverFarItIs(string shader, bool isCutOut)
    {
        var atlas = new Texture2D(64, 64) { Tiles = 4 };
        atlas.Fill(new Color32(0, 0, 0));
        for (var i = 0; i < 256; i++)
            atlas.SetPixel(16 + i % 16, 16 + i / 16, Color32.White);
        var material = new Material(shader) { MainTexture = atlas };
        var (from, to) = (0.251f, 0.499f);
        if (isCutOut)
        {
            (material.MainTextureOffset, material.MainTextureScale) = (new Vector2(from), new Vector2(to - from));
            (from, to) = (0, 1);
        }

        var ground = Sheet(material);
        ground.Transform.Position = default;
        List<Vector3> corners = [];
        List<Vector2> uvs = [];
        for (var i = 0; i < 10_000; i++)
        {
            var corner = new Vector3(i % 100 - 50, 0, i / 100);
            corners.AddRange([corner + Vector3.UnitX, corner + new Vector3(1, 0, 1), corner + Vector3.UnitZ, corner]);
            uvs.AddRange([new(to, from), new(to, to), new(from, to), new(from, from)]);
        }

        var mesh = ground.Mesh!;
        mesh.Clear();
        mesh.SetVertices([.. corners]);
        mesh.SetUVs(0, [.. uvs]);
        mesh.SetQuads(10_000);
        _camera.Orthographic = false;
        _camera.BackgroundColor = Color.White;
        var stray = 0;
        for (var i = 0; i < 50; i++)
        {
            _camera.Transform.Position = new Vector3(0.3f, 1.62f, i * 0.137f);
            GameLoop.Step();
            stray += _target.ReadPixels().Pixels.ToArray().Count(pixel => pixel.R < 128);
        }

        Assert.Equal(0, stray);
    }

    [Fact]
    public void CracksDontShineInTheDark()
    {
        var wall = new Material("Unlit/Texture");
        Sheet(wall);
        Sheet(new Material("Effects/Cracks") { Color = Color.White with { A = 0.5f } }).Transform.Position = new Vector3(0, 0, 4);
        foreach (var (brightness, marked) in new[] { (0, 0), (20, 30), (100, 150) })
        {
            wall.Color = Color.FromBytes(brightness, brightness, brightness, 255);
            Expect([.. Enumerable.Repeat((marked, marked, marked), 4)]);
        }
    }

    [Fact]
    public void PlatesAreHiddenWhereTheChatCoversTheScreen()
    {
        ShaderGlobals.SetVector("_ChatSize", new Vector4(0.5f, 0.5f, 0, 0));
        Sheet(new Material("Plate/Picture"));
        Expect((255, 255, 255), (255, 255, 255), (0, 0, 0), (255, 255, 255));
    }

    [Fact]
    public void PassesDrawWithinTheirScissor()
    {
        var white = new Material("Unlit/Texture");
        Sheet(white);
        var green = new Material("Unlit/Texture") { Color = Color.Green };
        _camera.AddPass(CameraEvent.AfterEverything, context =>
        {
            context.SetScissor(new Rect(0, 0, 32, 64));
            context.DrawMesh(((MeshRenderer)SceneRoots.Find("Sheet")!.GetComponent<Renderer>()!).Mesh!, 0, green, Matrix4x4.CreateTranslation(0, 0, 2));
        });
        Expect((0, 255, 0), (255, 255, 255), (0, 255, 0), (255, 255, 255));
    }

    [Fact]
    public void EveryShaderCompilesForRigidAndForSkinnedThings()
    {
        List<string> errors = [];
        void Listen(string text, string trace, ConsoleMessageKind kind) => errors.Add(text);
        EngineConsole.MessageReceived += Listen;
        var rig = new Rig("Body");
        rig.Root("root").Box(0, 0, 0, 4, 12, 4, 0, 0);
        var model = new SceneObject("Model");
        model.Transform.Position = new Vector3(0, 0, 4);
        var skin = rig.AddSkin(model, rig.BuildBones(model), "skin", null);
        var sheet = Sheet(new Material("Unlit/Texture"));
        foreach (var name in ShaderLibrary.Names)
        {
            skin.SharedMaterials = sheet.SharedMaterials = [new Material(name)];
            GameLoop.Step();
        }

        EngineConsole.MessageReceived -= Listen;
        Assert.Empty(errors);
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        var materials = new[] { new Material("Block/Opaque"), new Material("Entity/Opaque"), new Material("Block/Water") };
        for (var i = 0; i < 60; i++)
        {
            var renderer = Sheet(materials[i % 3]);
            if (i % 3 == 1)
                renderer.Properties.SetColor("_Color", new Color(i / 60f, 1, 1));
        }

        // A body that walks, and rain.
        var rig = new Rig("Body");
        rig.Root("root").Bone("leg", 0, 12, 0).Box(0, 0, 0, 4, 12, 4, 0, 0);
        var model = new SceneObject("Model");
        model.Transform.Position = new Vector3(0, 0, 4);
        rig.AddSkin(model, rig.BuildBones(model), "skin", materials[1]);
        var walk = new AnimationClip("Walk", 1, ClipWrap.Loop).Turn("leg", phase => new Vector3(phase * 20, 0, 0));
        model.AddComponent<Animator>().Controller = new AnimatorController().Layer("Base", new AnimatorState { Name = "Walk", Clip = walk, When = _ => true });
        var rain = model.AddComponent<ParticleSystem>();
        rain.StartLifetime = 0.5f;
        model.AddComponent<ParticleRenderer>().SharedMaterials = [new Material("Particles/Alpha")];

        for (var i = 0; i < 120; i++)
            GameLoop.Step();
        Assert.Equal(62, Rendering.DrawCalls);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            GameLoop.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static MeshRenderer Sheet(Material material)
    {
        var mesh = new Mesh();
        mesh.SetVertices([new(1, -1, 0), new(1, 1, 0), new(-1, 1, 0), new(-1, -1, 0)]);
        mesh.SetUVs(0, [new(1, 0), new(1, 1), new(0, 1), new(0, 0)]);
        mesh.SetTriangles([2, 1, 0, 3, 2, 0]);
        var renderer = new SceneObject("Sheet").AddComponent<MeshRenderer>();
        renderer.Transform.Position = new Vector3(0, 0, 5);
        renderer.Mesh = mesh;
        renderer.SharedMaterials = [material];
        return renderer;
    }

    /// <summary>Colours in the quarters: lower left, lower right, upper left, upper right.</summary>
    private void Expect(params (int R, int G, int B)[] quarters)
    {
        GameLoop.Step();
        var picture = _target.ReadPixels();
        (int, int)[] places = [(16, 16), (48, 16), (16, 48), (48, 48)];
        Assert.Equal(quarters, places.Select(place => picture.GetPixel(place.Item1, place.Item2)).Select(c => ((int)c.R, (int)c.G, (int)c.B)));
    }
}

using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Scene;
using Xunit;

namespace GameEngine.Tests.Graphics;

public sealed class CameraTests : IDisposable
{
    private readonly Camera _camera;

    public CameraTests()
    {
        EngineSystems.Reset();
        Screen.Reset();
        Screen.SetSize(800, 400);
        _camera = new SceneObject("Camera").AddComponent<Camera>();
    }

    public void Dispose()
    {
        EngineSystems.Reset();
        Screen.Reset();
    }

    [Fact]
    public void ACameraWithoutFogLeavesItToTheOthers()
    {
        var seen = new List<bool>();
        _camera.AddPass(CameraEvent.AfterOpaque, _ => seen.Add(ShaderGlobals.IsKeywordEnabled(RenderSettings.FogKeyword)));
        ShaderGlobals.SetKeyword(RenderSettings.FogKeyword, true);
        _camera.Render();
        _camera.ShowsFog = false;
        _camera.Render();
        Assert.Equal([true, false], seen);
        Assert.True(ShaderGlobals.IsKeywordEnabled(RenderSettings.FogKeyword));
        ShaderGlobals.SetKeyword(RenderSettings.FogKeyword, false);
    }

    [Fact]
    public void EastIsRightOfACameraThatLooksNorthAndWestOfOneThatLooksSouth()
    {
        _camera.Transform.Position = new Vector3(0, 1, 0);
        var north = _camera.WorldToScreenPoint(new Vector3(1, 2, 5));
        Assert.True(north is { X: > 400, Y: > 200, Z: 5 });
        _camera.Transform.EulerAngles = new Vector3(0, 180, 0);
        Assert.True(_camera.WorldToScreenPoint(new Vector3(1, 2, -5)) is { X: < 400, Y: > 200 });
        Assert.True(_camera.WorldToScreenPoint(new Vector3(1, 2, 5)).Z < 0);
        _camera.Transform.EulerAngles = new Vector3(30, 0, 0);
        Assert.True(_camera.WorldToScreenPoint(new Vector3(0, 1, 5)).Y > 200, "Positive pitch looks down.");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void RaysAndWorldPointsUndoTheProjection(bool orthographic)
    {
        _camera.Orthographic = orthographic;
        _camera.Viewport = new Rect(0.25f, 0, 0.5f, 1);
        _camera.Transform.Position = new Vector3(3, 4, 5);
        _camera.Transform.EulerAngles = new Vector3(20, 130, 0);
        var point = _camera.Transform.TransformPoint(new Vector3(1, -2, 10));
        var screen = _camera.WorldToScreenPoint(point);
        Assert.True(Vector3.Distance(point, _camera.ScreenToWorldPoint(screen)) < 0.001f);
        var ray = _camera.ScreenPointToRay(new Vector2(screen.X, screen.Y));
        var along = Vector3.Dot(point - ray.Origin, ray.Direction);
        Assert.True(Vector3.Distance(ray.At(along), point) < 0.001f);
    }

    [Fact]
    public void CornersComeBottomLeftTopLeftTopRightBottomRight()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        _camera.GetFrustumCorners(0.1f, corners);
        Assert.True(corners[0] is { X: < 0, Y: < 0 } && corners[1] is { X: < 0, Y: > 0 } && corners[2] is { X: > 0, Y: > 0 }
            && corners[3] is { X: > 0, Y: < 0 });
        Assert.Equal(2, corners[2].X / corners[2].Y, 4);
    }

    [Fact]
    public void RenderersLearnWhetherAnyCameraSeesThem()
    {
        _camera.CullingMask = Layers.Mask(Layers.Default);
        var mesh = new Mesh();
        mesh.SetVertices([new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)]);
        var obj = new SceneObject("Thing");
        obj.Transform.Position = new Vector3(0, 0, 10);
        var renderer = obj.AddComponent<MeshRenderer>();
        renderer.Mesh = mesh;
        List<string> calls = [];
        renderer.BecameVisible += () => calls.Add("seen");
        renderer.BecameInvisible += () => calls.Add("lost");
        GameLoop.Step();
        GameLoop.Step();
        obj.Transform.Position = new Vector3(0, 0, -10);
        GameLoop.Step();
        obj.Transform.Position = new Vector3(0, 0, 10);
        GameLoop.Step();
        obj.Layer = Layers.Sky;
        GameLoop.Step();
        obj.Layer = Layers.Default;
        GameLoop.Step();
        obj.SetActive(false);
        Assert.Equal(["seen", "lost", "seen", "lost", "seen", "lost"], calls);
    }

    [Fact]
    public void CamerasDrawInTheOrderOfTheirDepthAndAFailingPassStopsNobody()
    {
        List<string> order = [];
        _camera.Depth = 2;
        _camera.AddPass(CameraEvent.AfterEverything, _ => order.Add("second"));
        var early = new SceneObject("Early").AddComponent<Camera>();
        early.AddPass(CameraEvent.BeforeOpaque, _ => throw new InvalidOperationException("on purpose"));
        early.AddPass(CameraEvent.AfterEverything, _ => order.Add("first"));
        var output = GameEngine.Diagnostics.EngineConsole.Output;
        GameEngine.Diagnostics.EngineConsole.Output = null;
        GameLoop.Step();
        GameEngine.Diagnostics.EngineConsole.Output = output;
        Assert.Equal(["first", "second"], order);
    }
}

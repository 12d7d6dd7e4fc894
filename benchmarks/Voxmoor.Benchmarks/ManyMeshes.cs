/*
 * Compares Rendering.DrawFrame with a plain loop of OpenGL calls for the same 1,000 meshes. Setup
 * builds the scene and lets the engine draw one frame, then reads back the program, framebuffer,
 * vertex arrays and matrices that Replay uses. Replay therefore depends on that first frame and on
 * the meshes staying where they are. Both benchmarks end with Finish, so the graphics work counts
 * in both.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Platform;
using GameEngine.Scene;
using SDL;
using Silk.NET.OpenGL;

namespace Voxmoor.Benchmarks;

/// <summary>
/// The engine's share of a frame: 1,000 meshes like pieces of the world, drawn into a picture so small that filling
/// pixels costs nothing, beside a bare replay of the same graphics calls.
/// </summary>
[MemoryDiagnoser]
[ShortRunJob]
public unsafe class ManyMeshes
{
    private const int Count = 1000;
    private readonly List<MeshRenderer> _renderers = [];
    private Window _window = null!;
    private RenderTexture _target = null!;
    private Camera _camera = null!;
    private GL _gl = null!;
    private uint _program;
    private int _placement;
    private uint _frameBuffer;
    private (uint VertexArray, Matrix4x4 Placement, uint Indices)[] _calls = [];

    [GlobalSetup]
    public void Setup()
    {
        _window = new Window("Benchmark", 64, 64, visible: false);
        EngineSystems.Install();
        _target = new RenderTexture(16, 16);
        _camera = new SceneObject("Camera").AddComponent<Camera>();
        _camera.Target = _target;
        _camera.Clear = CameraClear.SolidColor;
        _camera.Transform.Position = new Vector3(0, 0, -80);
        var material = new Material("Block/Opaque");
        for (var i = 0; i < Count; i++)
        {
            var renderer = new SceneObject("Piece").AddComponent<MeshRenderer>();
            // The pieces fill a 10 by 10 by 10 grid with a spacing of 4. For i = 234 that gives x
            // = 4 * 4 - 20 = -4, y = 3 * 4 - 20 = -8 and z = 2 * 4 = 8.
            renderer.Transform.Position = new Vector3(i % 10 * 4 - 20, i / 10 % 10 * 4 - 20, i / 100 * 4);
            renderer.Mesh = Piece(i);
            // One material for all pieces lets Replay bind a single program before its loop.
            renderer.SharedMaterials = [material];
            _renderers.Add(renderer);
        }

        GameLoop.Step();
        _gl = GL.GetApi(static name => SDL3.SDL_GL_GetProcAddress(name));
        // This and the framebuffer query below read whatever is bound now, so they must follow the
        // frame above, before anything else binds a program or target.
        _program = (uint)_gl.GetInteger(GetPName.CurrentProgram);
        _placement = _gl.GetUniformLocation(_program, "_LocalToWorld");
        _frameBuffer = (uint)_gl.GetInteger(GetPName.DrawFramebufferBinding);
        _calls = [.. _renderers.Select(r => (r.Mesh!.VertexArray, r.Transform.LocalToWorld, (uint)r.Mesh.GetTriangles().Length))];
        // If some pieces were culled or merged, Replay would issue more draws than the engine and
        // the comparison would be uneven. Moving the camera or the grid can trip this.
        if (Rendering.DrawCalls != Count)
            throw new InvalidOperationException($"{Rendering.DrawCalls} of {Count} meshes were drawn.");
    }

    [GlobalCleanup]
    public void Cleanup() => _window.Dispose();

    [Benchmark(Baseline = true)]
    public void Replay()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _frameBuffer);
        _gl.Viewport(0, 0, 16, 16);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        _gl.UseProgram(_program);
        // Iterating by reference avoids copying each matrix and gives an address that can be
        // pinned for the upload.
        foreach (ref readonly var call in _calls.AsSpan())
        {
            _gl.BindVertexArray(call.VertexArray);
            fixed (Matrix4x4* matrix = &call.Placement)
                _gl.UniformMatrix4(_placement, 1, false, (float*)matrix);
            // The null is an offset of zero into the index buffer that belongs to the bound vertex
            // array.
            _gl.DrawElements(PrimitiveType.Triangles, call.Indices, DrawElementsType.UnsignedInt, null);
        }

        // Waits until the graphics work is done; without it only the issuing of the calls would be
        // timed.
        _gl.Finish();
    }

    [Benchmark]
    public void Engine()
    {
        Rendering.DrawFrame();
        _gl.Finish();
    }

    private static Mesh Piece(int seed)
    {
        // Seeding with the piece's number gives the same shapes in each run, so results stay
        // comparable.
        var random = new Random(seed);
        const int quads = 100;
        // Quads share no corners, which makes 400 vertices. Each group of four goes round one unit
        // square: at = (2, 1, 0) gives (3, 1, 0), (3, 2, 0), (2, 2, 0), (2, 1, 0).
        var vertices = new Vector3[quads * 4];
        for (var i = 0; i < quads; i++)
        {
            var at = new Vector3(random.Next(4), random.Next(4), random.Next(4));
            (vertices[i * 4], vertices[i * 4 + 1]) = (at + Vector3.UnitX, at + Vector3.UnitX + Vector3.UnitY);
            (vertices[i * 4 + 2], vertices[i * 4 + 3]) = (at + Vector3.UnitY, at);
        }

        var mesh = new Mesh();
        mesh.SetVertices(vertices);
        mesh.SetColors(Enumerable.Repeat(Color32.White, vertices.Length).ToArray());
        mesh.SetUVs(0, new Vector2[vertices.Length]);
        mesh.SetUVs(1, new Vector2[vertices.Length]);
        mesh.SetQuads(quads);
        return mesh;
    }
}

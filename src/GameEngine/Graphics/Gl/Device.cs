/*
 * Owns the GL context's state and draws meshes with it. Draw binds the mesh, then for each pass of
 * the material's shader SetPass applies the state that differs from the last pass, the program
 * gets its values and the triangles or lines go out. Fields remember what GL has set, so that
 * repeated settings cost nothing; GL calls that bypass them make them wrong. BeginFrame starts the
 * count of draw calls anew and frees handles of objects that are gone.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace GameEngine.Graphics.Gl;

/// <summary>
/// The graphics context. There is none in a program without a window: everything else works then, only nothing is
/// drawn. Belongs to the main thread.
/// </summary>
internal sealed unsafe partial class Device
{
    private const int TextureUnits = 8;
    /// <summary>
    /// Lies outside the units 0 to 7 tracked in _bound, so work on a texture never disturbs a
    /// material's bindings.
    /// </summary>
    private const int ScratchUnit = 15;
    private static int _lastStamp;

    private readonly GL _gl;
    /// <summary>
    /// Passes with the same key share a program; the skinned variant is a separate one.
    /// </summary>
    private readonly Dictionary<(string Pass, bool Skinned), ShaderProgram> _programs = [];
    private readonly Texture?[] _bound = new Texture?[TextureUnits];
    /// <summary>
    /// Kept in a field so that BeginFrame doesn't create a new delegate each frame.
    /// </summary>
    private readonly Action<Graveyard.Kind, uint> _free;
    private CameraValues _camera;
    private int _cameraStamp;
    private ShaderPass? _pass;
    private bool _passSkinned;
    private ShaderProgram? _program;
    private uint _vertexArray;
    private bool _mirrored;

    private Device(GL gl)
    {
        _gl = gl;
        // The first device gets 1, so 0 never names a device.
        Stamp = ++_lastStamp;
        _free = Free;
        // Clockwise triangles face the viewer. This matches _mirrored being false at the start.
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Enable(EnableCap.DepthTest);
        // A second pass draws the same places again.
        gl.DepthFunc(DepthFunction.Lequal);
        // Rows follow each other without padding, whatever the width.
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        // Pulls surfaces slightly towards the viewer, but only in passes that switch the offset
        // on.
        gl.PolygonOffset(-1, -1);
        SetMissingAttributes();
    }

    public static Device? Current { get; private set; }

    /// <summary>Tells the objects of this device from those of an earlier one.</summary>
    public int Stamp { get; }

    /// <summary>Draw calls since the frame began.</summary>
    public int DrawCalls { get; private set; }

    public DeviceMemory Memory { get; } = new();

    /// <summary>
    /// The context must be current on this thread, since the constructor calls GL at once.
    /// </summary>
    public static void Attach(Func<string, nint> findFunction) => Current = new Device(GL.GetApi(findFunction));

    public static void Detach() => Current = null;

    public void BeginFrame()
    {
        DrawCalls = 0;
        Graveyard.Empty(Stamp, _free);
    }

    public void SetCamera(in Matrix4x4 viewProjection, Vector3 position)
    {
        _camera.ViewProjection = viewProjection;
        Matrix4x4.Invert(viewProjection, out _camera.InverseViewProjection);
        _camera.Position = position;
        // Goes to the programs along with the values; a new number marks a new camera.
        _cameraStamp++;
    }

    public void Draw(Mesh mesh, int subMesh, Material material, in Matrix4x4 localToWorld, PropertyBlock? slot, PropertyBlock? own,
        ReadOnlySpan<Vector4> bones, bool mirrored)
    {
        // Leaves before Bind, so a mesh with nothing to draw isn't uploaded either.
        if (subMesh >= mesh.SubMeshCount || mesh.VertexCount == 0)
            return;
        ref readonly var part = ref mesh.Part(subMesh);
        if (part.Count == 0)
            return;
        Bind(mesh);
        foreach (var pass in material.Shader.Passes)
        {
            // Whether there are bones decides on the skinned variant of the program.
            var switched = SetPass(pass, !bones.IsEmpty, mirrored);
            var program = _program!;
            program.SetCamera(_camera, _cameraStamp);
            program.SetValues(this, material, slot, own, switched);
            program.SetPlacement(localToWorld);
            program.SetBones(bones);
            var shape = part.Topology == MeshTopology.Lines ? PrimitiveType.Lines : PrimitiveType.Triangles;
            // The start counts indices but GL wants bytes: a part starting at index 6 begins at
            // byte 24.
            _gl.DrawElements(shape, (uint)part.Count, DrawElementsType.UnsignedInt, (void*)(part.Start * sizeof(int)));
            DrawCalls++;
        }
    }

    /// <returns>Whether another program is in use now.</returns>
    private bool SetPass(ShaderPass pass, bool skinned, bool mirrored)
    {
        // Mirroring reverses the winding of triangles, so the front side is swapped. It depends on
        // the object and not on the pass, so it comes before the early return.
        if (_mirrored != mirrored)
            _gl.FrontFace((_mirrored = mirrored) ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        if (_pass == pass && _passSkinned == skinned)
            return false;
        // Null after a clear and at the start. Then nothing is known about the state, and all of
        // it is set.
        var old = _pass;
        _pass = pass;
        _passSkinned = skinned;
        if (!_programs.TryGetValue((pass.Key, skinned), out var program))
        {
            program = _programs[(pass.Key, skinned)] = new ShaderProgram(_gl, pass, skinned);
            _program = null;
        }

        if (old == null || old.Cull != pass.Cull)
            SetCull(pass.Cull);
        if (old == null || old.Blend != pass.Blend)
            SetBlend(pass.Blend);
        if (old == null || old.DepthTest != pass.DepthTest)
            Switch(EnableCap.DepthTest, pass.DepthTest);
        if (old == null || old.DepthWrite != pass.DepthWrite)
            _gl.DepthMask(pass.DepthWrite);
        if (old == null || old.ColorWrite != pass.ColorWrite)
            _gl.ColorMask(pass.ColorWrite, pass.ColorWrite, pass.ColorWrite, pass.ColorWrite);
        if (old == null || old.Offset != pass.Offset)
            Switch(EnableCap.PolygonOffsetFill, pass.Offset);
        // Another pass can still use the same program, and then only the state above had to
        // change.
        if (_program == program)
            return false;
        _program = program;
        _gl.UseProgram(program.Handle);
        return true;
    }

    private void SetCull(CullMode cull)
    {
        // Front or back is chosen only while culling is on; otherwise GL ignores it.
        Switch(EnableCap.CullFace, cull != CullMode.Off);
        if (cull != CullMode.Off)
            _gl.CullFace(cull == CullMode.Back ? TriangleFace.Back : TriangleFace.Front);
    }

    private void SetBlend(BlendMode blend)
    {
        Switch(EnableCap.Blend, blend != BlendMode.Off);
        switch (blend)
        {
            // Alpha adds up, so that pictures with a transparent background come out right.
            case BlendMode.Alpha:
                _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
                break;
            case BlendMode.Additive:
                // Adds light in proportion to the source's alpha and leaves the target's alpha as
                // it was.
                _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.One, BlendingFactor.Zero, BlendingFactor.One);
                break;
            case BlendMode.Multiply:
                // Source times target is counted twice, so 0.5 leaves the target unchanged, 0
                // makes it black and 1 doubles it.
                _gl.BlendFuncSeparate(BlendingFactor.DstColor, BlendingFactor.SrcColor, BlendingFactor.Zero, BlendingFactor.One);
                break;
        }
    }

    private void Switch(EnableCap state, bool on)
    {
        if (on)
            _gl.Enable(state);
        else
            _gl.Disable(state);
    }

    private void Free(Graveyard.Kind kind, uint handle)
    {
        // A size of 0 takes the handle out of the account.
        Memory.Set(kind, handle, 0);
        switch (kind)
        {
            case Graveyard.Kind.Texture:
                _gl.DeleteTexture(handle);
                // GL unbinds a deleted texture from its units, and the number may be given out
                // again. Forgetting all units makes the next BindTexture really bind.
                Array.Clear(_bound);
                break;
            case Graveyard.Kind.FrameBuffer:
                _gl.DeleteFramebuffer(handle);
                break;
            case Graveyard.Kind.RenderBuffer:
                _gl.DeleteRenderbuffer(handle);
                break;
            case Graveyard.Kind.Buffer:
                _gl.DeleteBuffer(handle);
                break;
            case Graveyard.Kind.VertexArray:
                // GL drops the binding on deletion. Were the number kept, a new vertex array with
                // the same number would be taken for bound.
                if (_vertexArray == handle)
                    _vertexArray = 0;
                _gl.DeleteVertexArray(handle);
                break;
        }
    }
}

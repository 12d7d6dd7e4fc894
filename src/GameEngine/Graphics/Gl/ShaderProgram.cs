/*
 * Builds a shader pass into an OpenGL program and feeds its uniforms. The constructor compiles
 * both stages from one source, links them and sorts the active uniforms: fixed ones get a location
 * field, others an Entry. The setters then send camera, placement, bones and values, and the
 * fields remember what the program already holds, since OpenGL keeps uniforms with the program.
 * Handle must be the current program when a setter runs, because uniforms go to whichever program
 * is in use.
 */
using System.Numerics;
using GameEngine.Diagnostics;
using Silk.NET.OpenGL;

namespace GameEngine.Graphics.Gl;

/// <summary>A compiled pass. Remembers what it was told, so that equal values aren't sent again.</summary>
internal sealed unsafe class ShaderProgram
{
    private readonly GL _gl;
    private readonly Entry[] _entries;
    private readonly int _localToWorld;
    private readonly int _viewProjection;
    private readonly int _cameraPosition;
    private readonly int _cameraInverse;
    private readonly int _keywords;
    private readonly int _bones;
    private readonly int _tiles;
    /// <summary>
    /// -1 stands for nothing sent yet; a material's ten keywords reach only 1023.
    /// </summary>
    private int _sentKeywords = -1;
    /// <summary>
    /// A newly linked program holds 0 in its uniforms, so a 0 needs no sending.
    /// </summary>
    private int _sentTiles;
    private int _cameraStamp = -1;
    /// <summary>
    /// From here on, what the last full run of SetValues saw; it compares them to return early.
    /// </summary>
    private Material? _material;
    private int _materialVersion;
    private int _globalsVersion;
    private int _textureChanges;
    private bool _hadBlocks;

    private struct Entry
    {
        public int Id;
        public int Location;
        public UniformType Type;
        public int Unit;
        public Vector4 Sent;
        public Vector4 Default;
    }

    public ShaderProgram(GL gl, ShaderPass pass, bool skinned)
    {
        _gl = gl;
        var source = ShaderSource.Read(pass);
        if (skinned)
            source = "#define SKINNED\n" + source;
        Handle = Link(pass.Key, Compile(pass.Key, ShaderType.VertexShader, "VERTEX", source), Compile(pass.Key, ShaderType.FragmentShader, "FRAGMENT", source));
        // The sampler units below are set on the current program, so this must come first.
        gl.UseProgram(Handle);
        gl.GetProgram(Handle, ProgramPropertyARB.ActiveUniforms, out var count);
        var entries = new List<Entry>();
        var units = 0;
        for (uint i = 0; i < count; i++)
        {
            var name = gl.GetActiveUniform(Handle, i, out _, out var type);
            var location = gl.GetUniformLocation(Handle, name);
            // Locations below 0 can't be set, as with members of uniform blocks. Matrices and the
            // named uniforms don't go through the entries. OpenGL lists an array as "_Bones[0]",
            // hence the prefix.
            if (location < 0 || type == UniformType.FloatMat4 || name.StartsWith("_Bones", StringComparison.Ordinal)
                || name is "_Keywords" or "_CameraPosition" or "_Tiles")
            {
                continue;
            }

            var id = ShaderProperty.ToId(name);
            // NaN equals nothing, not even itself, so the first value differs from Sent and goes
            // out, even a 0.
            var entry = new Entry { Id = id, Location = location, Type = type, Unit = -1, Default = ShaderDefaults.Of(id), Sent = new Vector4(float.NaN) };
            if (type == UniformType.Sampler2D)
            {
                // Only samplers are counted: a sampler, a float and a sampler get units 0, -1 and
                // 1. The unit stays fixed, so it is sent just here.
                entry.Unit = units++;
                gl.Uniform1(location, entry.Unit);
            }

            entries.Add(entry);
        }

        _entries = [.. entries];
        _localToWorld = gl.GetUniformLocation(Handle, "_LocalToWorld");
        _viewProjection = gl.GetUniformLocation(Handle, "_ViewProjection");
        _cameraPosition = gl.GetUniformLocation(Handle, "_CameraPosition");
        _cameraInverse = gl.GetUniformLocation(Handle, "_InverseViewProjection");
        _keywords = gl.GetUniformLocation(Handle, "_Keywords");
        _bones = gl.GetUniformLocation(Handle, "_Bones");
        _tiles = gl.GetUniformLocation(Handle, "_Tiles");
    }

    public uint Handle { get; }

    public void SetCamera(in CameraValues camera, int stamp)
    {
        // Only the stamp is compared, so the caller must pass a new one whenever the camera's
        // values change.
        if (_cameraStamp == stamp)
            return;
        _cameraStamp = stamp;
        // System.Numerics stores rows for row vectors, OpenGL reads columns for column vectors;
        // the two differences cancel, so nothing is transposed.
        fixed (Matrix4x4* matrix = &camera.ViewProjection)
            _gl.UniformMatrix4(_viewProjection, 1, false, (float*)matrix);
        if (_cameraInverse >= 0)
        {
            fixed (Matrix4x4* matrix = &camera.InverseViewProjection)
                _gl.UniformMatrix4(_cameraInverse, 1, false, (float*)matrix);
        }

        if (_cameraPosition >= 0)
            _gl.Uniform3(_cameraPosition, camera.Position);
    }

    public void SetPlacement(in Matrix4x4 localToWorld)
    {
        fixed (Matrix4x4* matrix = &localToWorld)
            _gl.UniformMatrix4(_localToWorld, 1, false, (float*)matrix);
    }

    /// <param name="rows">Three rows for each bone.</param>
    public void SetBones(ReadOnlySpan<Vector4> rows)
    {
        if (_bones < 0 || rows.IsEmpty)
            return;
        // The length counts Vector4s, not floats: 2 bones give 6.
        fixed (Vector4* first = rows)
            _gl.Uniform4(_bones, (uint)rows.Length, (float*)first);
    }

    /// <summary>Sends the values of a material and of the blocks that stand before it; the first holder of a value wins.</summary>
    /// <param name="switched">Another program was in use, which may have changed the bound textures.</param>
    public void SetValues(Device device, Material material, PropertyBlock? slot, PropertyBlock? own, bool switched)
    {
        // Keywords are handled before the early return, because changing them leaves the version
        // of a material's Values as it is.
        var keywords = material.Keywords | ShaderGlobals.KeywordBits;
        if (keywords != _sentKeywords && _keywords >= 0)
            _gl.Uniform1(_keywords, _sentKeywords = keywords);
        if (slot is { IsEmpty: true })
            slot = null;
        if (own is { IsEmpty: true })
            own = null;
        var hasBlocks = slot is not null || own is not null;
        var globals = ShaderGlobals.Values;
        // Blocks aren't compared, so a draw with blocks goes through all entries, and so does the
        // next one without, as the program still holds the blocks' values.
        if (!switched && !hasBlocks && !_hadBlocks && _material == material && _materialVersion == material.Values.Version &&
            _globalsVersion == globals.Version && _textureChanges == Texture.ChangeCount)
        {
            return;
        }

        _material = material;
        _materialVersion = material.Values.Version;
        _globalsVersion = globals.Version;
        _textureChanges = Texture.ChangeCount;
        _hadBlocks = hasBlocks;
        for (var i = 0; i < _entries.Length; i++)
        {
            // By reference, as Entry is a struct and a copy would lose Sent.
            ref var entry = ref _entries[i];
            if (entry.Unit >= 0)
            {
                // The first holder with a texture wins. If that texture is no longer alive, white
                // takes its place and the later holders aren't asked.
                var texture = slot?.GetTexture(entry.Id) ?? own?.GetTexture(entry.Id) ?? material.Values.GetTexture(entry.Id) ?? globals.GetTexture(entry.Id);
                if (texture is not { IsAlive: true })
                    texture = Texture2D.White;
                device.BindTexture(entry.Unit, texture);
                if (entry.Id == ShaderProperty.MainTex && texture.Tiles != _sentTiles)
                    _gl.Uniform1(_tiles, (float)(_sentTiles = texture.Tiles));
                continue;
            }

            if (!(slot is not null && slot.TryGet(entry.Id, out var value)) && !(own is not null && own.TryGet(entry.Id, out value)) &&
                !material.Values.TryGet(entry.Id, out value) && !globals.TryGet(entry.Id, out value))
            {
                // The default must be sent too, or the value of an earlier draw would stay in the
                // program.
                value = entry.Default;
            }

            if (value == entry.Sent)
                continue;
            entry.Sent = value;
            Send(entry, value);
        }
    }

    private void Send(in Entry entry, Vector4 value)
    {
        switch (entry.Type)
        {
            case UniformType.Float:
                _gl.Uniform1(entry.Location, value.X);
                break;
            case UniformType.FloatVec2:
                _gl.Uniform2(entry.Location, value.X, value.Y);
                break;
            case UniformType.FloatVec3:
                _gl.Uniform3(entry.Location, value.X, value.Y, value.Z);
                break;
            case UniformType.FloatVec4:
                _gl.Uniform4(entry.Location, value.X, value.Y, value.Z, value.W);
                break;
            default:
                // Integers and switches come here; the fraction is cut off, so 2.7 becomes 2.
                _gl.Uniform1(entry.Location, (int)value.X);
                break;
        }
    }

    private uint Compile(string name, ShaderType type, string stage, string source)
    {
        var shader = _gl.CreateShader(type);
        // GLSL wants #version before all other code, so it goes in front of the SKINNED line too.
        _gl.ShaderSource(shader, $"#version 330 core\n#define {stage}\n{source}");
        _gl.CompileShader(shader);
        // A failure is only logged: the shader is still returned, and linking then fails and is
        // logged as well.
        if (_gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            EngineConsole.Error($"Shader {name} ({stage}): {_gl.GetShaderInfoLog(shader)}");
        return shader;
    }

    private uint Link(string name, uint vertex, uint fragment)
    {
        var program = _gl.CreateProgram();
        _gl.AttachShader(program, vertex);
        _gl.AttachShader(program, fragment);
        _gl.LinkProgram(program);
        if (_gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            EngineConsole.Error($"Shader {name}: {_gl.GetProgramInfoLog(program)}");
        _gl.DeleteShader(vertex);
        _gl.DeleteShader(fragment);
        return program;
    }
}

using System.Runtime.InteropServices;
using GameEngine.Graphics.Gl;
using SDL;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// Writes down the graphics calls of a frame, with the data that they point to, and makes the same calls again. It stands between
/// the engine and the driver: one function takes the calls of all kinds, since whole numbers and fractions travel in registers of
/// their own. That is so on Linux and macOS, not on Windows.
/// </summary>
internal sealed unsafe class GraphicsCalls
{
    private const int DataCopies = 64 << 20;

    // What makes, deletes or reads something would do harm the second time; what takes more numbers than fit in registers
    // sends pictures, which a steady frame doesn't.
    private static readonly string[] Repeatable =
    [
        "glActiveTexture", "glBindBuffer", "glBindFramebuffer", "glBindTexture", "glBindVertexArray", "glBlendFuncSeparate", "glBufferData",
        "glClear", "glClearColor", "glColorMask", "glCullFace", "glDepthMask", "glDisable", "glDisableVertexAttribArray", "glDrawElements",
        "glEnable", "glEnableVertexAttribArray", "glFrontFace", "glScissor", "glUniform1f", "glUniform1i", "glUniform2f", "glUniform3f",
        "glUniform4f", "glUniform2fv", "glUniform3fv", "glUniform4fv", "glUniformMatrix4fv", "glUseProgram", "glVertexAttribPointer",
        "glVertexAttribIPointer", "glViewport",
    ];

    private readonly List<Call> _calls = [];
    private readonly List<Function> _functions = [];
    private readonly byte* _data = (byte*)NativeMemory.Alloc(DataCopies);
    private int _dataLength;
    private bool _isRecording;

    private delegate nint Function(nint a, nint b, nint c, nint d, nint e, nint f, float x, float y, float z, float w);

    private readonly record struct Call(nint Target, nint A, nint B, nint C, nint D, nint E, nint F, float X, float Y, float Z, float W);

    public int Count => _calls.Count;

    /// <summary>Records one frame. The engine sends everything anew to a device that it doesn't know yet, so some frames pass before.</summary>
    public void Record(Action frame)
    {
        Device.Attach(Find);
        for (var i = 0; i < 20; i++)
            frame();
        _isRecording = true;
        frame();
        _isRecording = false;
        Device.Attach(static name => SDL3.SDL_GL_GetProcAddress(name));
        for (var i = 0; i < 20; i++)
            frame();
    }

    public void Replay()
    {
        foreach (ref readonly var call in CollectionsMarshal.AsSpan(_calls))
            Make(call);
    }

    private static nint Make(in Call call) =>
        ((delegate* unmanaged<nint, nint, nint, nint, nint, nint, float, float, float, float, nint>)call.Target)(
            call.A, call.B, call.C, call.D, call.E, call.F, call.X, call.Y, call.Z, call.W);

    private nint Find(string name)
    {
        var target = SDL3.SDL_GL_GetProcAddress(name);
        if (target == 0 || !Repeatable.Contains(name))
            return target;
        Function function = (a, b, c, d, e, f, x, y, z, w) =>
        {
            var call = new Call(target, a, b, c, d, e, f, x, y, z, w);
            if (_isRecording)
                _calls.Add(WithOwnData(name, call));
            return Make(call);
        };
        // The driver's side doesn't keep it alive.
        _functions.Add(function);
        return Marshal.GetFunctionPointerForDelegate(function);
    }

    private Call WithOwnData(string name, in Call call) => name switch
    {
        "glUniform2fv" => call with { C = Copy(call.C, (int)call.B * 8) },
        "glUniform3fv" => call with { C = Copy(call.C, (int)call.B * 12) },
        "glUniform4fv" => call with { C = Copy(call.C, (int)call.B * 16) },
        "glUniformMatrix4fv" => call with { D = Copy(call.D, (int)call.B * 64) },
        "glBufferData" => call with { C = Copy(call.C, (int)call.B) },
        _ => call,
    };

    private nint Copy(nint from, int length)
    {
        if (from == 0)
            return 0;
        var to = _data + _dataLength;
        _dataLength = checked(_dataLength + length + 15) & ~15;
        if (_dataLength > DataCopies)
            throw new InvalidOperationException("The frame sends too much data.");
        Buffer.MemoryCopy((void*)from, to, length, length);
        return (nint)to;
    }
}

/*
 * Chooses where drawing goes, limits it to a rectangle and clears it. The fields mirror the
 * context's bound frame buffer and scissor switch, which saves needless calls, so any code that
 * changes either must keep them in step. Choosing a target also sets the viewport and turns the
 * scissor off, so a scissor has to be set afterwards.
 */
using GameEngine.Maths;
using Silk.NET.OpenGL;

namespace GameEngine.Graphics.Gl;

internal sealed unsafe partial class Device
{
    private uint _frameBuffer;
    private bool _scissor;

    /// <summary>Draws into a texture, or into the window when none is given, within a rectangle of pixels.</summary>
    public void SetTarget(RenderTexture? target, int x, int y, int width, int height)
    {
        // Comes first because it may have to create the frame buffer whose handle is read next.
        target?.Prepare(this);
        var frameBuffer = target?.FrameBuffer ?? 0;
        if (frameBuffer != _frameBuffer)
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _frameBuffer = frameBuffer);
        _gl.Viewport(x, y, (uint)width, (uint)height);
        SetScissor(null);
    }

    /// <summary>Draws distances only.</summary>
    public void SetDepthTarget(DepthTexture target)
    {
        target.Prepare(this);
        // Made at the first use, after Prepare, because the texture needs a handle to be attached.
        // With no colour attached, drawing and reading of colours are turned off for this frame
        // buffer.
        if (target.FrameBuffer == 0)
        {
            target.FrameBuffer = _gl.GenFramebuffer();
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.FrameBuffer);
            _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, target.Handle, 0);
            _gl.DrawBuffer(DrawBufferMode.None);
            _gl.ReadBuffer(ReadBufferMode.None);
        }

        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _frameBuffer = target.FrameBuffer);
        _gl.Viewport(0, 0, (uint)target.Width, (uint)target.Height);
        SetScissor(null);
    }

    public void SetScissor(Rect? pixels)
    {
        if (pixels is not { } area)
        {
            if (_scissor)
                Switch(EnableCap.ScissorTest, _scissor = false);
            return;
        }

        if (!_scissor)
            Switch(EnableCap.ScissorTest, _scissor = true);
        // Edges are rounded, not sizes, so rectangles that share an edge neither overlap nor leave
        // a gap. From 10.4 to 20.6 gives x = 10 and a width of 21 - 10 = 11. GL rejects negative
        // sizes, hence the lower limit of 0.
        var (x, y) = ((int)MathF.Round(area.XMin), (int)MathF.Round(area.YMin));
        _gl.Scissor(x, y, (uint)Math.Max(0, (int)MathF.Round(area.XMax) - x), (uint)Math.Max(0, (int)MathF.Round(area.YMax) - y));
    }

    public void Clear(Color? color)
    {
        // Clearing obeys the write masks, so the state of the last pass must go.
        _pass = null;
        _gl.DepthMask(true);
        _gl.ColorMask(true, true, true, true);
        var what = ClearBufferMask.DepthBufferBit;
        // Without a colour only the distances are wiped and the picture stays.
        if (color is { } value)
        {
            _gl.ClearColor(value.R, value.G, value.B, value.A);
            what |= ClearBufferMask.ColorBufferBit;
        }

        _gl.Clear(what);
    }
}

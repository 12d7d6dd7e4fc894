/*
 * Creates, fills, binds and reads back textures and render targets. Changes go through a scratch
 * unit beyond those that materials use, so the record of bound textures in _bound stays true.
 * BindForChange makes a handle when the texture has none for this device, and the other methods
 * then allocate or copy into it. Methods that bind a frame buffer for their own work put back the
 * one in _frameBuffer at the end.
 */
using GameEngine.Diagnostics;
using GameEngine.Maths;
using Silk.NET.OpenGL;

namespace GameEngine.Graphics.Gl;

internal sealed unsafe partial class Device
{
    /// <summary>
    /// Preparing comes first, since it may create the handle. Sampling is checked even when the
    /// texture is already bound, because the settings can change in between.
    /// </summary>
    public void BindTexture(int unit, Texture texture)
    {
        texture.Prepare(this);
        if (texture.SamplingChanged)
            SetSampling(texture);
        if (_bound[unit] == texture)
            return;
        _bound[unit] = texture;
        _gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
    }

    public void UploadTexture(Texture texture, ReadOnlySpan<Color32> pixels)
    {
        BindForChange(texture);
        var (width, height) = (texture.Width, texture.Height);
        UploadLevel(0, pixels, width, height);
        // Each level is made from the one before until both sides are 1. A picture of 1 × 1 has
        // level 0 only.
        for (var level = 1; texture.HasMipMaps && (width > 1 || height > 1); level++)
        {
            (pixels, width, height) = MipMaps.Halve(pixels, width, height);
            UploadLevel(level, pixels, width, height);
        }
    }

    /// <summary>Makes the device's part of a picture that cameras draw into.</summary>
    public void CreateTarget(RenderTexture target)
    {
        BindForChange(target);
        // A null pointer reserves the memory without filling it.
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)target.Width, (uint)target.Height, 0, PixelFormat.Rgba,
            PixelType.UnsignedByte, null);
        target.DepthBuffer = _gl.GenRenderbuffer();
        Memory.Set(Graveyard.Kind.RenderBuffer, target.DepthBuffer, target);
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, target.DepthBuffer);
        _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.DepthComponent24, (uint)target.Width, (uint)target.Height);
        target.FrameBuffer = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.FrameBuffer);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, target.Handle, 0);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, target.DepthBuffer);
        // A failure is only reported; the handles stay and the method goes on.
        if (_gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            EngineConsole.Error($"The target {target.Name} ({target.Width} × {target.Height}) can't be drawn into.");
        // Drawing may be under way elsewhere, so the target in use is bound again. SetTarget
        // compares against _frameBuffer and would otherwise skip a bind it needs.
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _frameBuffer);
    }

    /// <summary>
    /// Makes the texture only. SetDepthTarget adds a frame buffer when somebody draws into it,
    /// which a mere copy doesn't need.
    /// </summary>
    public void CreateDepth(DepthTexture texture)
    {
        BindForChange(texture);
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, (uint)texture.Width, (uint)texture.Height, 0,
            PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
    }

    /// <summary>Copies the current target's distances.</summary>
    public void CopyDepth(DepthTexture into, int x, int y)
    {
        into.Prepare(this);
        BindForChange(into);
        // Reads from the bound frame buffer, starting at x and y, with the size of the texture. GL
        // takes distances instead of colours because the texture has a depth format. The call only
        // writes into existing storage, so Prepare must have made it.
        _gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, x, y, (uint)into.Width, (uint)into.Height);
    }

    /// <param name="source">None reads the window.</param>
    public void ReadPixels(RenderTexture? source, Span<Color32> pixels, int width, int height)
    {
        // Must come before the bind below, as creating the target changes the binding. The span
        // needs room for width × height pixels, and GL delivers the bottom row first.
        source?.Prepare(this);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, source?.FrameBuffer ?? 0);
        fixed (Color32* first = pixels)
            _gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _frameBuffer);
    }

    private void UploadLevel(int level, ReadOnlySpan<Color32> pixels, int width, int height)
    {
        fixed (Color32* first = pixels)
            _gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, first);
    }

    private void BindForChange(Texture texture)
    {
        if (texture.Handle == 0 || texture.DeviceStamp != Stamp)
        {
            // Sampling settings belong to the texture object, so a new handle needs them set
            // again.
            texture.Handle = _gl.GenTexture();
            texture.DeviceStamp = Stamp;
            texture.SamplingChanged = true;
        }

        // Recorded at each change under the same handle, so the new entry stands for the texture
        // as it is now.
        Memory.Set(Graveyard.Kind.Texture, texture.Handle, texture);
        _gl.ActiveTexture(TextureUnit.Texture0 + ScratchUnit);
        _gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
        if (texture.SamplingChanged)
            SetSampling(texture);
    }

    private void SetSampling(Texture texture)
    {
        texture.SamplingChanged = false;
        _gl.ActiveTexture(TextureUnit.Texture0 + ScratchUnit);
        // Binds again by itself, because BindTexture calls this without BindForChange.
        _gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
        var wrap = texture.Wrap == TextureWrap.Repeat ? GLEnum.Repeat : GLEnum.ClampToEdge;
        // Mipmaps matter only when a picture is shrunk, so the second filter has no mipmap
        // variant. Point filtering with mipmaps still blends between two levels.
        var (min, mag) = (texture.Filter, texture.HasMipMaps) switch
        {
            (TextureFilter.Point, false) => (GLEnum.Nearest, GLEnum.Nearest),
            (TextureFilter.Point, true) => (GLEnum.NearestMipmapLinear, GLEnum.Nearest),
            (_, false) => (GLEnum.Linear, GLEnum.Linear),
            _ => (GLEnum.LinearMipmapLinear, GLEnum.Linear),
        };
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)wrap);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)wrap);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)min);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)mag);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, texture.MaxMipLevel);
    }
}

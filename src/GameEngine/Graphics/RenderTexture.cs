namespace GameEngine.Graphics;

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    public RenderTexture(int width, int height)
    {
        Width = width;
        Height = height;
        Filter = TextureFilter.Bilinear;
    }

    internal uint FrameBuffer { get; set; }

    internal uint DepthBuffer { get; set; }

    /// <summary>What was drawn, as a picture in memory; transparent when nothing can be drawn here.</summary>
    public Texture2D ReadPixels()
    {
        var copy = new Texture2D(Width, Height) { Name = Name };
        Gl.Device.Current?.ReadPixels(this, copy.Pixels, Width, Height);
        return copy;
    }

    /// <summary>Changes the size; what was drawn is lost.</summary>
    public void Resize(int width, int height)
    {
        if (width == Width && height == Height)
            return;
        CleanUp();
        Width = width;
        Height = height;
    }

    internal override void Prepare(Gl.Device device)
    {
        if (Handle == 0 || DeviceStamp != device.Stamp)
            device.CreateTarget(this);
    }

    private protected override void Bury()
    {
        Gl.Graveyard.AddTarget(FrameBuffer, DepthBuffer, DeviceStamp);
        base.Bury();
    }

    protected override void CleanUp()
    {
        base.CleanUp();
        FrameBuffer = DepthBuffer = 0;
    }
}

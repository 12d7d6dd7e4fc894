namespace GameEngine.Graphics;

/// <summary>Distances instead of colours: a copy of what a camera drew, or what a light sees.</summary>
internal sealed class DepthTexture : Texture
{
    public DepthTexture(int width, int height)
    {
        Width = width;
        Height = height;
    }

    /// <summary>0 until somebody draws into it.</summary>
    public uint FrameBuffer { get; set; }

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
            device.CreateDepth(this);
    }

    private protected override void Bury()
    {
        Gl.Graveyard.AddTarget(FrameBuffer, 0, DeviceStamp);
        base.Bury();
    }

    protected override void CleanUp()
    {
        base.CleanUp();
        FrameBuffer = 0;
    }
}

using GameEngine.Scene;

namespace GameEngine.Graphics;

public enum TextureWrap
{
    Clamp,
    Repeat,
}

public enum TextureFilter
{
    Point,
    Bilinear,
}

/// <summary>A picture that shaders can read. Its origin is the lower left corner.</summary>
public abstract class Texture : EngineObject
{
    private TextureWrap _wrap;
    private TextureFilter _filter;
    private int _maxMipLevel = 1000;

    /// <summary>A picture that nothing refers to any more gives its copy on the device back.</summary>
    ~Texture() => Bury();

    public int Width { get; protected set; }

    public int Height { get; protected set; }

    public TextureWrap Wrap
    {
        get => _wrap;
        set
        {
            _wrap = value;
            MarkChanged();
        }
    }

    public TextureFilter Filter
    {
        get => _filter;
        set
        {
            _filter = value;
            MarkChanged();
        }
    }

    /// <summary>How often the picture may be halved for distant drawing. In an atlas: as long as its tiles stay whole.</summary>
    public int MaxMipLevel
    {
        get => _maxMipLevel;
        set
        {
            _maxMipLevel = value;
            MarkChanged();
        }
    }

    /// <summary>How many tiles stand in each row and column of an atlas; 0 for a picture that is one whole. No tile shows its neighbour.</summary>
    public int Tiles { get; set; }

    /// <summary>Grows whenever any texture waits to be brought up to date.</summary>
    internal static int ChangeCount { get; private set; } = 1;

    internal bool SamplingChanged { get; set; } = true;

    /// <summary>The device's number of this texture; 0 before the first use.</summary>
    internal uint Handle { get; set; }

    /// <summary>The device that the number belongs to.</summary>
    internal int DeviceStamp { get; set; }

    internal virtual bool HasMipMaps => false;

    /// <summary>Brings the device's copy up to date.</summary>
    internal abstract void Prepare(Gl.Device device);

    /// <summary>Gives up what the device holds. Any thread may call it.</summary>
    private protected virtual void Bury() => Gl.Graveyard.AddTexture(Handle, DeviceStamp);

    protected void MarkChanged()
    {
        SamplingChanged = true;
        ChangeCount++;
    }

    protected override void CleanUp()
    {
        Bury();
        Handle = 0;
        ChangeCount++;
    }
}

namespace GameEngine.Graphics.Gl;

/// <summary>Counts the bytes that were handed to a device, which tells nothing about its memory itself.</summary>
internal sealed class DeviceMemory
{
    private readonly Dictionary<(Graveyard.Kind, uint), long> _sizes = [];
    private long _total;

    /// <summary>May be read on any thread.</summary>
    public long Total => Volatile.Read(ref _total);

    public void Set(Graveyard.Kind kind, uint handle, long bytes)
    {
        Volatile.Write(ref _total, _total + bytes - _sizes.GetValueOrDefault((kind, handle)));
        if (bytes > 0)
            _sizes[(kind, handle)] = bytes;
        else
            _sizes.Remove((kind, handle));
    }

    /// <summary>Colours and distances both take four bytes a pixel; the halved copies add a third.</summary>
    public void Set(Graveyard.Kind kind, uint handle, Texture picture) =>
        Set(kind, handle, 4L * picture.Width * picture.Height * (picture.HasMipMaps ? 4 : 3) / 3);
}

namespace GameEngine.Graphics.Gl;

/// <summary>Device objects whose owners are gone. Any thread may bury; the device frees them when a frame begins.</summary>
internal static class Graveyard
{
    internal enum Kind
    {
        Texture,
        FrameBuffer,
        RenderBuffer,
        Buffer,
        VertexArray,
    }

    private static readonly List<(Kind Kind, uint Handle, int Stamp)> Dead = [];

    public static void AddTexture(uint handle, int stamp) => Add(Kind.Texture, handle, stamp);

    public static void AddTarget(uint frameBuffer, uint depth, int stamp)
    {
        Add(Kind.FrameBuffer, frameBuffer, stamp);
        Add(Kind.RenderBuffer, depth, stamp);
    }

    public static void AddMesh(Mesh mesh)
    {
        var stamp = mesh.DeviceStamp;
        Add(Kind.VertexArray, mesh.VertexArray, stamp);
        Add(Kind.Buffer, mesh.PositionStream.Buffer, stamp);
        Add(Kind.Buffer, mesh.ColorStream.Buffer, stamp);
        foreach (var uv in mesh.UvStreams)
            Add(Kind.Buffer, uv.Buffer, stamp);
        Add(Kind.Buffer, mesh.NormalStream.Buffer, stamp);
        Add(Kind.Buffer, mesh.TangentStream.Buffer, stamp);
        Add(Kind.Buffer, mesh.BoneStream.Buffer, stamp);
        Add(Kind.Buffer, mesh.IndexStream.Buffer, stamp);
        // If the mesh is used again, it must make new buffers: its old handles may soon belong to others.
        mesh.DeviceStamp = 0;
    }

    /// <summary>Hands every dead object of that device to the caller, once.</summary>
    public static void Empty(int stamp, Action<Kind, uint> free)
    {
        lock (Dead)
        {
            foreach (var (kind, handle, of) in Dead)
            {
                if (of == stamp)
                    free(kind, handle);
            }

            Dead.Clear();
        }
    }

    private static void Add(Kind kind, uint handle, int stamp)
    {
        if (handle == 0)
            return;
        lock (Dead)
            Dead.Add((kind, handle, stamp));
    }
}

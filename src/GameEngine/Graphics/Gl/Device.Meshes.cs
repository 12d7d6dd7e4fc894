/*
 * Brings a mesh's streams to the graphics card and leaves its vertex array bound for drawing. Bind
 * forgets handles made by another device, makes the vertex array if needed and calls Upload when
 * something changed. Each stream has its own buffer and its own flag, so only changed streams are
 * copied. Attributes without data are switched off and read the constants from
 * SetMissingAttributes.
 */
using Silk.NET.OpenGL;

namespace GameEngine.Graphics.Gl;

internal sealed unsafe partial class Device
{
    // The shaders' common part names the same numbers.
    private const uint Position = 0, Color = 1, Uv0 = 2, Normal = 5, Tangent = 6, Bone = 7;

    /// <summary>
    /// Call it before drawing from the mesh; the draw call takes vertices and indices from whatever
    /// vertex array is bound.
    /// </summary>
    private void Bind(Mesh mesh)
    {
        if (mesh.DeviceStamp != Stamp)
        {
            // The handles are numbers of an earlier context and mean nothing in this one. They are
            // dropped without deleting, and all streams are marked so that they are copied again.
            mesh.DeviceStamp = Stamp;
            mesh.VertexArray = 0;
            Restart(mesh.PositionStream);
            Restart(mesh.ColorStream);
            foreach (var uv in mesh.UvStreams)
                Restart(uv);
            Restart(mesh.NormalStream);
            Restart(mesh.TangentStream);
            Restart(mesh.BoneStream);
            Restart(mesh.IndexStream);
            mesh.Changed = true;
        }

        if (mesh.VertexArray == 0)
            mesh.VertexArray = _gl.GenVertexArray();
        // _vertexArray remembers what is bound, which saves the call when the same mesh is drawn
        // repeatedly.
        if (_vertexArray != mesh.VertexArray)
            _gl.BindVertexArray(_vertexArray = mesh.VertexArray);
        if (mesh.Changed)
            Upload(mesh);
    }

    private static void Restart<T>(VertexStream<T> stream) where T : unmanaged
    {
        stream.Buffer = 0;
        stream.Changed = true;
    }

    /// <summary>Copies the changed streams. The mesh's vertex array is bound.</summary>
    private void Upload(Mesh mesh)
    {
        Upload(mesh.PositionStream, Position, 3, VertexAttribPointerType.Float);
        Upload(mesh.ColorStream, Color, 4, VertexAttribPointerType.UnsignedByte);
        for (uint i = 0; i < mesh.UvStreams.Length; i++)
            Upload(mesh.UvStreams[i], Uv0 + i, 2, VertexAttribPointerType.Float);
        Upload(mesh.NormalStream, Normal, 3, VertexAttribPointerType.Float);
        Upload(mesh.TangentStream, Tangent, 4, VertexAttribPointerType.Float);
        Upload(mesh.BoneStream, Bone, 1, VertexAttribPointerType.Float);
        if (mesh.IndexStream.Changed)
        {
            if (mesh.IndexStream.Buffer == 0)
                mesh.IndexStream.Buffer = _gl.GenBuffer();
            // The binding of the index buffer is stored in the vertex array, so it needn't be
            // repeated when the mesh is drawn later.
            _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, mesh.IndexStream.Buffer);
            Fill(BufferTargetARB.ElementArrayBuffer, mesh.IndexStream);
            mesh.IndexStream.Changed = false;
        }

        mesh.MarkUploaded();
    }

    private void Upload<T>(VertexStream<T> stream, uint attribute, int size, VertexAttribPointerType type) where T : unmanaged
    {
        if (!stream.Changed)
            return;
        stream.Changed = false;
        if (stream.Count == 0)
        {
            // An emptied stream must be switched off, or the shader would go on reading the old
            // buffer. Its buffer is kept for later data.
            _gl.DisableVertexAttribArray(attribute);
            return;
        }

        if (stream.Buffer == 0)
            stream.Buffer = _gl.GenBuffer();
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, stream.Buffer);
        Fill(BufferTargetARB.ArrayBuffer, stream);
        _gl.EnableVertexAttribArray(attribute);
        // Bytes are normalized, so a colour value of 255 reaches the shader as 1. Floats pass
        // unchanged.
        _gl.VertexAttribPointer(attribute, size, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(T), null);
    }

    private void Fill<T>(BufferTargetARB target, VertexStream<T> stream) where T : unmanaged
    {
        var bytes = stream.Count * sizeof(T);
        Memory.Set(Graveyard.Kind.Buffer, stream.Buffer, bytes);
        fixed (T* first = stream.Values)
            _gl.BufferData(target, (nuint)bytes, first, BufferUsageARB.DynamicDraw);
    }

    /// <summary>What a shader reads when a mesh lacks a stream: white, no offset, full light, no normal.</summary>
    private void SetMissingAttributes()
    {
        // These constants belong to the context and not to a vertex array, so setting them once in
        // the constructor serves all meshes.
        _gl.VertexAttrib4(Color, 1f, 1f, 1f, 1f);
        _gl.VertexAttrib2(Uv0, 0f, 0f);
        _gl.VertexAttrib2(Uv0 + 1, 1f, 1f);
        _gl.VertexAttrib2(Uv0 + 2, 0f, 0f);
        _gl.VertexAttrib3(Normal, 0f, 0f, 0f);
        _gl.VertexAttrib4(Tangent, 0f, 0f, 0f, 0f);
    }
}

/*
 * Draws one camera in a fixed order: collect and sort the visible parts, clear the target, draw
 * the solid parts, then the blended ones, with the camera's passes run in between. Collect fills
 * two parallel static arrays of keys and items, and DrawUpTo walks them in two stretches, the
 * second starting where the first stopped. The arrays serve all cameras in turn, so their content
 * holds only until the next Collect. Without a device the culling and the passes still happen, but
 * nothing is cleared or drawn.
 */
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Timing;

namespace GameEngine.Graphics;

/// <summary>Draws what a camera sees: culls by layer and view, sorts, and runs the passes of others in between.</summary>
internal static class CameraRenderer
{
    private static readonly RenderContext Context = new();
    /// <summary>
    /// Slot i here belongs to slot i of _items, and only the first _count slots are valid. Both
    /// arrays grow and are sorted together.
    /// </summary>
    private static ulong[] _keys = new ulong[256];
    private static Item[] _items = new Item[256];
    private static int _count;

    private readonly record struct Item(Renderer Renderer, int Part);

    public static void Draw(Camera camera)
    {
        // True only if the fog was on beforehand, so the finally block never turns on fog that was
        // off.
        var hidesFog = !camera.ShowsFog && ShaderGlobals.IsKeywordEnabled(RenderSettings.FogKeyword);
        if (hidesFog)
            ShaderGlobals.SetKeyword(RenderSettings.FogKeyword, false);
        try
        {
            DrawAll(camera);
        }
        finally
        {
            if (hidesFog)
                ShaderGlobals.SetKeyword(RenderSettings.FogKeyword, true);
        }
    }

    private static void DrawAll(Camera camera)
    {
        var view = camera.View;
        var viewProjection = view * camera.Projection;
        var position = camera.Transform.Position;
        Collect(camera, new Frustum(viewProjection), position);
        if (Gl.Device.Current is not { } device)
        {
            // Nothing to draw on; passes still run, so that what they compute is the same everywhere.
            Context.Begin(camera);
            foreach (var where in Enum.GetValues<CameraEvent>())
                camera.RunPasses(where, Context);
            return;
        }

        DirectionalLight.Prepare(camera, device);
        var area = camera.PixelRect;
        device.SetTarget(camera.Target, (int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        device.SetCamera(viewProjection, position);
        Context.Begin(camera);
        Clear(camera, device, area);
        camera.RunPasses(CameraEvent.BeforeOpaque, Context);
        // Passes get the device through the context and may leave another camera set, so the
        // values are set again after them.
        device.SetCamera(viewProjection, position);
        var next = DrawUpTo(RenderQueues.Transparent, 0);
        camera.RunPasses(CameraEvent.AfterOpaque, Context);
        device.SetCamera(viewProjection, position);
        // Keys hold a queue of at most 65535, so this limit takes in all that is left.
        DrawUpTo(int.MaxValue, next);
        if (camera.SceneObject.Tag == Camera.MainTag)
            DebugLines.Draw(Context);
        camera.RunPasses(CameraEvent.AfterEverything, Context);
        device.SetScissor(null);
    }

    /// <summary>
    /// The viewport doesn't limit a GL clear but the scissor does, so a camera with only a part of
    /// the target needs it to spare the rest.
    /// </summary>
    private static void Clear(Camera camera, Gl.Device device, Rect area)
    {
        var isPart = camera.Viewport != Rect.Unit;
        if (isPart)
            device.SetScissor(area);
        var sky = camera.Clear == CameraClear.SkyBox ? RenderSettings.SkyBox : null;
        // Null for DepthOnly, which keeps the colours. A sky box camera gets its background colour
        // too, and that stays visible when no living sky material is set.
        Color? color = camera.Clear is CameraClear.SkyBox or CameraClear.SolidColor ? camera.BackgroundColor : null;
        device.Clear(color);
        if (isPart)
            device.SetScissor(null);
        if (sky is { IsAlive: true })
            RenderContext.DrawFullScreen(sky);
    }

    private static void Collect(Camera camera, in Frustum frustum, Vector3 eye)
    {
        _count = 0;
        var frame = FrameTime.FrameCount;
        foreach (ref readonly var candidate in RendererList.Candidates)
        {
            if ((camera.CullingMask & candidate.LayerBit) == 0 || !frustum.Intersects(candidate.Bounds))
                continue;
            var renderer = candidate.Renderer;
            renderer.PrepareFor(camera);
            if (renderer.DrawnMesh is not { IsEmpty: false } mesh)
                continue;
            renderer.SeenInFrame = frame;
            var distance = Vector3.DistanceSquared(candidate.Bounds.Center, eye);
            var materials = renderer.SharedMaterials;
            // The smaller count keeps both indexes in range: 3 materials on 2 submeshes give parts
            // 1 and 0. Going backwards does no harm, as the sort decides the order.
            for (var part = Math.Min(materials.Length, mesh.SubMeshCount) - 1; part >= 0; part--)
            {
                if (materials[part] is { IsAlive: true } material && material.Shader.Passes.Length > 0)
                    Add(new Item(renderer, part), KeyOf(material, renderer.SortingOrder, distance));
            }
        }

        _keys.AsSpan(0, _count).Sort(_items.AsSpan(0, _count));
    }

    /// <summary>Solid things by material, then the nearest first; blended ones the farthest first.</summary>
    private static ulong KeyOf(Material material, int order, float distance)
    {
        // The queue fills the top 16 bits and so outweighs everything else. The sorting order
        // shifts it, clamped to keep it within those bits.
        var queue = (ulong)Math.Clamp(material.RenderQueue + order, 0, ushort.MaxValue) << 48;
        // The bits of floats that aren't negative rise with their value, so they compare as
        // integers like the distances do. Blended parts invert them to put the farthest first,
        // with the material number only breaking ties. Solid parts put 24 bits of the number above
        // the distance, which groups equal materials and loses the lowest 8 distance bits.
        var near = BitConverter.SingleToUInt32Bits(distance);
        return material.RenderQueue >= RenderQueues.Transparent
            ? queue | (ulong)~near << 16 | (uint)material.Number & 0xffff
            : queue | (ulong)((uint)material.Number & 0xffffff) << 24 | near >> 8;
    }

    private static void Add(Item item, ulong key)
    {
        if (_count == _keys.Length)
        {
            Array.Resize(ref _keys, _count * 2);
            Array.Resize(ref _items, _count * 2);
        }

        _keys[_count] = key;
        _items[_count++] = item;
    }

    /// <summary>
    /// Draws from an index while the queue is below the limit and returns the first index not
    /// drawn. It relies on the sorted keys, since it stops at the first one too high.
    /// </summary>
    private static int DrawUpTo(int queue, int from)
    {
        var i = from;
        for (; i < _count && (int)(_keys[i] >> 48) < queue; i++)
        {
            var (renderer, part) = _items[i];
            RenderContext.DrawPart(renderer, part, renderer.SharedMaterials[part]);
        }

        return i;
    }
}

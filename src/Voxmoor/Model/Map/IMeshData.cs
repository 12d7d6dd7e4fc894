namespace Voxmoor.Model.Map;

/// <summary>The vertices that builders write and the main thread copies into a mesh.</summary>
public interface IMeshData
{
    List<Vector3> Vertices { get; }

    List<Vector2> Uv { get; }

    /// <summary>Block light and sky light, 0 to 1.</summary>
    List<Vector2> Uv1 { get; }

    /// <summary>The tint; its alpha is brightness.</summary>
    List<Color32> Colors { get; }
}

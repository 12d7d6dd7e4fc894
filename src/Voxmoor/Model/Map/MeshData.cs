namespace Voxmoor.Model.Map;

public class MeshData : IMeshData
{
    /// <summary>What builders answer when there is nothing to draw. Never written.</summary>
    public static readonly IMeshData Empty = new MeshData();

    public List<Vector3> Vertices { get; } = [];

    public List<Vector2> Uv { get; } = [];

    public List<Vector2> Uv1 { get; } = [];

    public List<Color32> Colors { get; } = [];
}

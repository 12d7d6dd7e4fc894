/*
 * Groups a sub-mesh's indices; Triangles comes first, so a default SubMesh means triangles.
 */
namespace GameEngine.Graphics;

public enum MeshTopology
{
    Triangles,
    Lines,
}

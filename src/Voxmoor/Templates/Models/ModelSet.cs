using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Templates.Models;

/// <summary>The meshes of one model, as a resource. The first one is the model itself.</summary>
public sealed class ModelSet(params Mesh[] meshes) : EngineObject
{
    static ModelSet() => Models.Register();

    public IReadOnlyList<Mesh> Meshes => meshes;

    public Mesh Main => meshes[0];
}

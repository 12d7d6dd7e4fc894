using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>The writing on a sign.</summary>
public interface ITextMeshSceneObject : ITestableComponent, IPoolable, IReleasable
{
    /// <param name="angle">Degrees about the vertical axis.</param>
    /// <param name="offsetZ">Off the board.</param>
    void Init(Vector3 position, string text, float angle, float offsetZ);

    /// <summary>Hides what players have written.</summary>
    void SetParentalControl(bool enable);
}

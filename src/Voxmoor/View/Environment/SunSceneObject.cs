/*
 * Loads the sun under the sky's root and lets it be tinted.
 */
using Testables;
using Testables.Module;

namespace Voxmoor.View.Environment;

public interface ISunSceneObject : ISkyBodySceneObject
{
    void SetColor(Color32 color);
}

public class SunSceneObject([Resource("Environment/Sun", ScenePath = SkyPath.Root)] TestableSceneObject obj)
    : SkyBodySceneObject(obj), ISunSceneObject
{
    /// <summary>
    /// Colours the shared material, so other renderers using it change too.
    /// </summary>
    public void SetColor(Color32 color) => MeshRenderer.SharedMaterial!.Color = color;
}

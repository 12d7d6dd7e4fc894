/*
 * Loads the moon under the sky's root; SkyBodySceneObject supplies its behaviour.
 */
using Testables;
using Testables.Module;

namespace Voxmoor.View.Environment;

public interface IMoonSceneObject : ISkyBodySceneObject;

public class MoonSceneObject([Resource("Environment/Moon", ScenePath = SkyPath.Root)] TestableSceneObject obj)
    : SkyBodySceneObject(obj), IMoonSceneObject;

/*
 * Builds pools whose items all come from the one container passed in. The two numbers in each call
 * are the start capacity and the most items kept idle. With 0 nothing is built until the first
 * Get, while the sound source pool resolves three items at once and destroys those returned beyond
 * 20 idle ones.
 */
using GameEngine.Injection;
using Voxmoor.View.Audio;
using Voxmoor.View.Game;
using Voxmoor.View.Map;
using Voxmoor.View.SFX;

namespace Voxmoor.Tools.Pool;

/// <summary>Makes a new pool with every call.</summary>
public interface ISceneObjectPoolFactory
{
    SceneObjectPool<ICubeCursor> CreateCubeCursorPool();

    SceneObjectPool<IEnchantedTableBookSceneObject> CreateEnchantedTableBookPool();

    SceneObjectPool<ISoulFxView> CreateSoulFxPool();

    SceneObjectPool<ISoundSourceView> CreateSoundSourcePool();
}

public class SceneObjectPoolFactory(Container kernel) : ISceneObjectPoolFactory
{
    private readonly Container _kernel = kernel;

    public SceneObjectPool<ICubeCursor> CreateCubeCursorPool() => new(_kernel, 0, 5);

    public SceneObjectPool<IEnchantedTableBookSceneObject> CreateEnchantedTableBookPool() => new(_kernel, 0, 10);

    public SceneObjectPool<ISoulFxView> CreateSoulFxPool() => new(_kernel, 0, 10);

    public SceneObjectPool<ISoundSourceView> CreateSoundSourcePool() => new(_kernel, 3, 20);
}

/*
 * Draws rain, snow and splashes with three particle systems that start their particles on meshes
 * given from outside, and a collider mesh that they end on. SetWeatherState sets the rain's
 * density and clears everything when the sky clears; the mesh setters switch each system on or off
 * by whether its mesh has vertices. Fades work on the renderers' materials, and Release undoes the
 * event subscriptions made in the constructor.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Physics;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.Environment;
using Voxmoor.Protocol;

namespace Voxmoor.View.Environment;

public class WeatherView : TestableComponent, IWeatherView
{
    private const float FadeDuration = 2;
    private const int MostAtOnce = 500;

    [Specify("Snow")] private readonly ParticleSystem _snowParticleSystem = null!;
    [Specify("Rain")] private readonly ParticleSystem _rainParticleSystem = null!;
    [Specify("RainSplash")] private readonly ParticleSystem _rainSplashParticleSystem = null!;
    [Specify("Snow")] private readonly ParticleRenderer _snowRenderer = null!;
    [Specify("Rain")] private readonly ParticleRenderer _rainRenderer = null!;
    [Specify("RainSplash")] private readonly ParticleRenderer _rainSplashRenderer = null!;
    [Specify("Collider")] private readonly MeshCollider _collider = null!;
    [Specify("Rain")] private readonly AnimationEventHandler _rainEventHandler = null!;
    [Specify("Snow")] private readonly AnimationEventHandler _snowEventHandler = null!;

    /// <summary>
    /// Filled anew by GetEntered and shared by rain and snow, to spare a list per event.
    /// </summary>
    private readonly List<int> _caught = [];
    private readonly List<Tween> _fades = [];

    public WeatherView([Resource("Environment/Weather")] TestableSceneObject obj) : base(obj)
    {
        _rainEventHandler.ParticleTriggered += CatchRain;
        _snowEventHandler.ParticleTriggered += CatchSnow;
    }

    public void SetActive(bool state) => Obj.SetActive(state);

    public void SetPrecipitationMesh(Mesh mesh, Mesh added, WeatherType weatherType)
    {
        // Other weather types leave both systems as they are.
        if (weatherType is not (WeatherType.Rain or WeatherType.Snow))
            return;
        var system = weatherType == WeatherType.Rain ? _rainParticleSystem : _snowParticleSystem;
        system.SceneObject.SetActive(mesh.VertexCount > 0);
        // The burst starts on the newly added part alone; the whole mesh takes over afterwards for
        // the steady fall. Swapping these steps would spread the burst over the whole area. With
        // 200 added vertices rain emits 200 and snow 800, cut to 500.
        system.Shape.Mesh = added;
        // Flakes take longer to the ground than drops.
        system.Emit(Math.Min(MostAtOnce, added.VertexCount * (weatherType == WeatherType.Rain ? 1 : 4)));
        system.Shape.Mesh = mesh;
    }

    public void SetSplashRainMesh(Mesh mesh)
    {
        if (mesh.VertexCount > 0)
        {
            // Keeps splashes equally dense on small and large areas. Whole-number division: 401
            // vertices give 200.
            _rainSplashParticleSystem.RateMultiplier = mesh.VertexCount / 2;
            _rainSplashParticleSystem.Shape.Mesh = mesh;
        }

        _rainSplashParticleSystem.SceneObject.SetActive(mesh.VertexCount > 0);
    }

    public void SetColliderMesh(Mesh mesh)
    {
        // An empty mesh is not assigned; the old one stays, with its object switched off.
        if (mesh.VertexCount > 0)
            _collider.Mesh = mesh;
        _collider.SceneObject.SetActive(mesh.VertexCount > 0);
    }

    public void RemoveShapeMeshes()
    {
        // Lets go of the meshes without destroying them, which is left to whoever made them.
        _rainSplashParticleSystem.Shape.Mesh = null;
        _snowParticleSystem.Shape.Mesh = null;
        _rainParticleSystem.Shape.Mesh = null;
        _collider.Mesh = null;
    }

    public void SetWeatherState(pWeatherState weatherState)
    {
        switch (weatherState)
        {
            case pWeatherState.Clear:
                // With the shapes gone, a later SetRain keeps rain and snow off until
                // SetPrecipitationMesh brings a mesh with vertices.
                RemoveShapeMeshes();
                _snowParticleSystem.SceneObject.SetActive(false);
                _rainParticleSystem.SceneObject.SetActive(false);
                _rainSplashParticleSystem.SceneObject.SetActive(false);
                break;
            case pWeatherState.Precipitation:
                SetRain(new FloatRange(0.1f, 0.2f), 2000, 500);
                break;
            case pWeatherState.Thunder:
                SetRain(new FloatRange(0.15f, 0.25f), 3000, 1000);
                break;
        }
    }

    public void FadeIn()
    {
        // Old fades must end first, or two tweens would pull the same alpha in different
        // directions.
        StopFading();
        foreach (var renderer in new[] { _snowRenderer, _rainRenderer, _rainSplashRenderer })
            _fades.Add(Fade(renderer, 1));
    }

    public void FadeOut(Action done)
    {
        StopFading();
        _fades.Add(Fade(_snowRenderer, 0));
        _fades.Add(Fade(_rainSplashRenderer, 0));
        // The three fades start together and last equally long, so one callback, on the rain, is
        // enough to report the end.
        _fades.Add(Fade(_rainRenderer, 0).OnComplete(done));
    }

    public IList<IReleasable> Release()
    {
        // Stops the tweens before Destroy, so that none goes on writing to a material of a
        // destroyed view.
        StopFading();
        _rainEventHandler.ParticleTriggered -= CatchRain;
        _snowEventHandler.ParticleTriggered -= CatchSnow;
        Destroy();
        return [];
    }

    private static ValueTween<float> Fade(ParticleRenderer renderer, float alpha)
    {
        var material = renderer.SharedMaterial!;
        // Starts from the alpha the material has now, so a fade turned round halfway goes on from
        // 0.5 without a jump, though it still takes the full 2 seconds.
        return Tweens.To(() => material.Color.A, value => material.Color = material.Color.WithAlpha(value), alpha, FadeDuration)
            .SetEase(Ease.Linear);
    }

    private void StopFading()
    {
        foreach (var fade in _fades)
            fade.Kill();
        _fades.Clear();
    }

    private void SetRain(FloatRange size, int most, float rate)
    {
        _rainParticleSystem.StartSize = size;
        _rainParticleSystem.MaxParticles = most;
        _rainParticleSystem.RateOverTime = rate;
        // Switches on just the systems that have a mesh with vertices; a missing mesh counts as
        // empty. Snow is checked too, though its size and rate are not set here.
        foreach (var system in new[] { _rainParticleSystem, _snowParticleSystem })
            system.SceneObject.SetActive(system.Shape.Mesh is { VertexCount: > 0 });
    }

    private void CatchRain() => Catch(_rainParticleSystem);

    private void CatchSnow() => Catch(_snowParticleSystem);

    private void Catch(ParticleSystem system)
    {
        system.GetEntered(_caught);
        // Ends a particle at once where it enters the collider, instead of letting it fall through
        // the ground.
        foreach (var number in _caught)
            system[number].RemainingLifetime = 0;
    }
}

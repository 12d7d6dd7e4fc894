using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Enums.Environment;
using Voxmoor.Protocol;

namespace Voxmoor.View.Environment;

/// <summary>Draws what falls from the sky around the player.</summary>
public interface IWeatherView : IReleasable
{
    void FadeIn();

    /// <param name="done">Not called when it fades in again before the end.</param>
    void FadeOut(Action done);

    void RemoveShapeMeshes();

    void SetActive(bool state);

    /// <summary>Where rain and snow end.</summary>
    void SetColliderMesh(Mesh mesh);

    /// <summary>Where they begin.</summary>
    /// <param name="added">The part that has just come near: as much is on its way there as if it had been falling all along.</param>
    void SetPrecipitationMesh(Mesh mesh, Mesh added, WeatherType weatherType);

    void SetSplashRainMesh(Mesh mesh);

    void SetWeatherState(pWeatherState weatherState);
}

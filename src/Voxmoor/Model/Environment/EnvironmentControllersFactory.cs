/*
 * Hands out the controllers for camera, clouds, weather, sun, moon and stars by their interfaces.
 * Each method passes its interface to Create of the base Factory, which was given the container,
 * so callers need neither the container nor the classes behind the interfaces. A further
 * controller needs a method in the interface and in the class.
 */
using GameEngine.Injection;
using Testables;
using Testables.Interface;
using Voxmoor.Controller.Environment;

namespace Voxmoor.Model.Environment;

/// <summary>Makes the parts of the surroundings.</summary>
public interface IEnvironmentControllersFactory : IFactory
{
    ISkyCameraController CreateSkyCameraController();

    ICloudsController CreateCloudsController();

    IWeatherController CreateWeatherController();

    ISunController CreateSunController();

    IMoonController CreateMoonController();

    IStarsController CreateStarsController();
}

public class EnvironmentControllersFactory(Container container) : Factory(container), IEnvironmentControllersFactory
{
    public ISkyCameraController CreateSkyCameraController() => Create<ISkyCameraController>();

    public ICloudsController CreateCloudsController() => Create<ICloudsController>();

    public IWeatherController CreateWeatherController() => Create<IWeatherController>();

    public ISunController CreateSunController() => Create<ISunController>();

    public IMoonController CreateMoonController() => Create<IMoonController>();

    public IStarsController CreateStarsController() => Create<IStarsController>();
}

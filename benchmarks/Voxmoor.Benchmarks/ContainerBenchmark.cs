/*
 * Times the container as it resolves a class whose constructor takes three others, against the
 * same constructors called by hand. The bindings are made once beforehand and the classes do no
 * work of their own, so the difference is the container's. Both benchmarks return the object, so
 * its construction can't be optimised away.
 */
using BenchmarkDotNet.Attributes;
using GameEngine.Injection;

namespace Voxmoor.Benchmarks;

/// <summary>An object with three dependencies, from the container and from its bare constructors.</summary>
[MemoryDiagnoser]
public class ContainerBenchmark
{
    private readonly Container _container = new();

    [GlobalSetup]
    public void Prepare()
    {
        _container.Bind<Engine>();
        _container.Bind<Wheels>();
        _container.Bind<Doors>();
        _container.Bind<Car>();
    }

    [Benchmark(Baseline = true)]
    public object Construct() => new Car(new Engine(), new Wheels(), new Doors());

    [Benchmark]
    public object Resolve() => _container.Resolve<Car>();

    public sealed class Engine;

    public sealed class Wheels;

    public sealed class Doors;

    public sealed class Car(Engine engine, Wheels wheels, Doors doors)
    {
        public Engine Engine { get; } = engine;

        public Wheels Wheels { get; } = wheels;

        public Doors Doors { get; } = doors;
    }
}

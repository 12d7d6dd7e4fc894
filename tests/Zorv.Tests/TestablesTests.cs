/*
 * Checks the injection layer: members filled from the scene by path, engine events, released
 * singletons and sub-containers. Components get their marked members while they are constructed,
 * so bindings and scene objects must be in place before that. The House classes form a small
 * product with a part and a signal subscription, built by a factory in a container of its own.
 * Failures are thrown on purpose in parts, subscribers and Dispose to show that the rest of the
 * work goes on.
 */
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Xunit;
using Zorv.Inject;

namespace Zorv.Tests;

public sealed class TestablesTests : SceneTest
{
    private sealed class Mark : Component;

    private interface IExtra
    {
        ITestableComponent Owner { get; }
    }

    private sealed class Extra(TestableSceneObject obj, ITestableComponent owner) : IExtra
    {
        public TestableSceneObject Obj { get; } = obj;
        public ITestableComponent Owner { get; } = owner;
    }

    private class Base(TestableSceneObject obj) : TestableComponent(obj)
    {
        /// <summary>
        /// The path starts at the component's own object. The field is filled although it is
        /// private to the base class and readonly.
        /// </summary>
        [Specify("A/B")] private readonly Mark _hidden = null!;
        /// <summary>
        /// A path that leads nowhere leaves null and does not stop the construction.
        /// </summary>
        [Specify("missing")] private readonly Mark _missing = null!;

        public Mark Hidden => _hidden;
        public Mark? Missing => _missing;

        [Specify("A")] protected virtual SceneObject Changed { get; set; } = null!;
        public SceneObject Child => Changed;
    }

    private sealed class Derived(TestableSceneObject obj) : Base(obj)
    {
        /// <summary>
        /// Without a path, the array gathers the marks below the component's object. The one on the
        /// inactive object is left out.
        /// </summary>
        [Specify] private readonly Mark[] _all = null!;
        /// <summary>
        /// Not an engine component, so it is built through the container's binding and receives the
        /// object at the path and the component as owner.
        /// </summary>
        [Specify("A")] private readonly IExtra _extra = null!;
        [Specify("A")] private readonly ILazySpecify<Extra> _lazy = null!;

        public int Destroyed { get; private set; }
        public Mark[] All => _all;
        public IExtra Extra => _extra;
        public ILazySpecify<Extra> Lazy => _lazy;

        /// <summary>
        /// The override's path replaces the one of the base class, so Child is B and not A.
        /// </summary>
        [Specify("A/B")] protected override SceneObject Changed { get; set; } = null!;

        protected override void OnDestroy() => Destroyed++;
    }

    [Fact]
    public void MarkedMembersAreFilledByPath()
    {
        // Has to come before the component is built, as its constructor already asks for an
        // IExtra.
        Container.Bind<IExtra>().To<Extra>();
        var root = new SceneObject("Root");
        var b = new SceneObject("B", new SceneObject("A", root));
        var mark = b.AddComponent<Mark>();
        new SceneObject("Off", root) { }.SetActive(false);
        root.Find("Off")!.AddComponent<Mark>();

        var component = new Derived(new EngineSceneObject(root));

        Assert.Same(mark, component.Hidden);
        Assert.Same(b, component.Child);
        Assert.Equal([mark], component.All);
        Assert.Null(component.Missing);
        Assert.Same(component, component.Extra.Owner);
        // The lazy member is not created until Value is read in the next assertion.
        Assert.False(component.Lazy.HasValue);
        Assert.Same(root.Find("A"), ((EngineSceneObject)component.Lazy.Value!.Obj).obj);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ComponentsHearOnceOfTheirObjectsEnd(bool byEngine)
    {
        var wrapper = new EngineSceneObject(new SceneObject("Root"));
        var component = new Derived(wrapper);
        var raised = 0;
        wrapper.onDestroy += () => raised++;
        if (byEngine)
            wrapper.obj.Destroy();
        else
            wrapper.Destroy();
        // The end is checked after a full frame, and the further Destroy shows that a second call
        // adds no notification.
        GameLoop.Step();
        wrapper.Destroy();
        Assert.Equal((1, 1), (component.Destroyed, raised));
    }

    [Fact]
    public void ASubscriberThatFailsDoesntStopTheOthers()
    {
        var events = Container.Resolve<IEngineEventService>();
        var calls = new List<string>();
        events.Update += () => throw new InvalidOperationException();
        // Subscribed before the second Update handler but called after it, because the phase of
        // the frame comes before the order of subscription.
        events.LateUpdate += () => calls.Add("late");
        events.Update += () => calls.Add("update");
        GameLoop.Step();
        Assert.Equal(["update", "late"], calls);
    }

    private sealed class Part : IReleasable
    {
        /// <summary>
        /// Throws to show that a part whose release fails is nevertheless built anew.
        /// </summary>
        public IList<IReleasable> Release() => throw new InvalidOperationException();
    }

    private sealed class Whole(Part part) : IReleasable
    {
        /// <summary>
        /// Names the part to be released along with the whole.
        /// </summary>
        public IList<IReleasable> Release() => [part];
    }

    [Fact]
    public void ReleasedObjectsAreBuiltAnewWithAllTheirParts()
    {
        Container.Bind<Part>().Single();
        Container.Bind<Whole>().Single();
        var factory = Container.Resolve<IGenericFactory<Whole>>();
        // Part is bound as a single object, so the one resolved here is the one inside the whole.
        var (whole, part) = (factory.Create(), Container.Resolve<Part>());
        Assert.Same(whole, factory.Create());
        factory.Release(whole);
        Assert.NotSame(whole, factory.Create());
        Assert.NotSame(part, Container.Resolve<Part>());
    }

    private sealed class Room(List<string> log) : ILazyDisposable
    {
        /// <summary>
        /// Logs before it throws, so the test sees both that it was called and that its failure did
        /// not keep the house from being disposed.
        /// </summary>
        public void Dispose()
        {
            log.Add("room");
            throw new InvalidOperationException();
        }
    }

    /// <summary>
    /// Takes its room as a parameter, so the room is built first, and torn down first as well.
    /// </summary>
    private sealed class House(Room room, List<string> log, Testables.Interface.IFactory factory) : Controller.BaseController
    {
        public Room Room { get; } = room;
        public IFactory Factory { get; } = factory;
        protected override void InitSignals() => Subscribe<Signal.AppQuitSignal>(_ => log.Add("signal"));
        public override void Dispose() => log.Add("house");
    }

    private sealed class HouseFactory : Factory<House>;

    private sealed class HouseInstaller : SubContainerInstaller<HouseInstaller, House>
    {
        [Inject] private HouseFactory Factory { get; set; } = null!;

        protected override ITrashBin<House> ContainerFactory => Factory;

        public override void InstallBindings()
        {
            base.InstallBindings();
            // Single holds within one sub-container, so each house made by the factory has its own
            // room.
            Bind<House>().Single();
            Bind<Room>().Single();
        }
    }

    [Fact]
    public void ASubContainerIsTornDownInTheOrderOfBuilding()
    {
        var log = new List<string>();
        // Bound in the main container, from which the sub-containers draw the same list.
        Container.Bind<List<string>>().ToInstance(log);
        Container.BindFactory<HouseFactory, HouseInstaller>();
        var factory = Container.Resolve<HouseFactory>();
        var house = factory.Create();
        var events = Container.Resolve<IEngineEventService>();
        Assert.Same(events, Container.CreateChild().Resolve<IEngineEventService>());
        Container.Resolve<Signal.SignalBus>().Publish(new Signal.AppQuitSignal());

        factory.Dispose(house);
        // Disposing a product twice has no effect the second time, so room and house appear once
        // in the log.
        factory.Dispose(house);
        // After the disposal the house no longer hears the signal, which is why the log has it
        // only once.
        Container.Resolve<Signal.SignalBus>().Publish(new Signal.AppQuitSignal());

        Assert.Equal(["signal", "room", "house"], log);
        Assert.Contains("Failed to dispose", Assert.Single(Lines.Errors));
        Assert.NotSame(house, factory.Create());
    }

    [Fact]
    public void EachProductTakesOnlyItsOwnSubContainerAlong()
    {
        var log = new List<string>();
        Container.Bind<List<string>>().ToInstance(log);
        Container.BindFactory<HouseFactory, HouseInstaller>();
        var factory = Container.Resolve<HouseFactory>();
        // Two products live side by side. Disposing the first adds room and house once, and the
        // signal afterwards reaches only the second.
        var (first, second) = (factory.Create(), factory.Create());
        factory.Dispose(first);
        factory.Dispose(first);
        Assert.Equal(["room", "house"], log);
        Container.Resolve<Signal.SignalBus>().Publish(new Signal.AppQuitSignal());
        factory.Dispose(second);
        Assert.Equal(["room", "house", "signal", "room", "house"], log);
    }
}

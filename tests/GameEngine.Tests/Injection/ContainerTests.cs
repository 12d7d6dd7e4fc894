/*
 * Exercises the injection container: how bindings are chosen, how long objects are kept, how
 * members are filled and how errors read. A test binds contracts on a fresh container, resolves
 * them and compares identities or recorded calls. The small nested types form the object graphs,
 * for instance a Car that needs a Wheel and a part, where the Wheel needs a part too. Child
 * containers, factories and templates are tested on top of the same binding calls.
 */
using GameEngine.Injection;
using Xunit;

namespace GameEngine.Tests.Injection;

public sealed class ContainerTests
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no binding leaks from one
    /// to the next.
    /// </summary>
    private readonly Container _main = new();

    private interface IPart;
    private interface IOther;
    private interface IBox<T>;
    private class Part : IPart, IOther;
    private class SecondPart : IPart;
    private class Box<T> : IBox<T>;
    private class IntBox : IBox<int>;
    private record Wheel(IPart Part);
    private record Car(Wheel Wheel, IPart Part);
    private record Lazily(LazyInject<Wheel> Wheel);
    /// <summary>
    /// The name of this value is also used as the text "Fast", because ids given as enum value and
    /// as text have to match each other.
    /// </summary>
    private enum Kind { Fast }

    [Fact]
    public void KeptObjectsAreSharedByAllContractsUntilForgotten()
    {
        _main.BindSelfAndInterfaces<Part>().Single();
        var child = _main.CreateChild();
        var first = child.Resolve<IPart>();
        Assert.Same(first, _main.Resolve<IOther>());
        // The object is kept by the parent's binding, yet forgetting it through the child must
        // reach it there.
        child.Forget(first);
        var second = _main.Resolve<Part>();
        Assert.NotSame(first, second);
        // Forgetting an object that has already been replaced must not drop its successor.
        _main.Forget(first);
        Assert.Same(second, child.Resolve<IPart>());
    }

    [Fact]
    public void BindingsAreChosenByIdByAskingClassAndByANameFurtherUp()
    {
        _main.Bind<IPart>().To<Part>().Single();
        // Holds only when a Wheel asks and a request further up the chain carried the id Fast;
        // otherwise the plain binding above serves.
        _main.Bind<IPart>().To<SecondPart>().Into<Wheel>().Under(Kind.Fast).Single();
        _main.Bind<Wheel>();
        _main.Bind<Car>();
        _main.Bind<Car>().Id("Fast");
        _main.Bind<Lazily>().Id(Kind.Fast);

        Assert.IsType<Part>(_main.Resolve<Car>().Wheel.Part);
        var fast = _main.Resolve<Car>(Kind.Fast);
        Assert.IsType<SecondPart>(fast.Wheel.Part);
        // Car itself asks for this part, not Wheel, so the narrower binding does not apply
        // although the id is the same.
        Assert.IsType<Part>(fast.Part);
        var lazy = _main.Resolve<Lazily>("Fast").Wheel;
        Assert.False(lazy.HasValue);
        // The wheel is built only now, after Resolve has returned, but still counts as standing
        // under Fast. Its part is the kept SecondPart, hence the same object as in the car.
        Assert.Same(fast.Wheel.Part, lazy.Value.Part);
        // Wheel is not bound as Single, so it is the lazy holder that keeps the value.
        Assert.Same(lazy.Value, lazy.Value);
        // Under is a condition on the chain and not an id, so no IPart binding answers to "Fast".
        Assert.Null(_main.TryResolve<IPart>("Fast"));
    }

    [Fact]
    public void OpenGenericsServeWhatNoClosedBindingDoes()
    {
        _main.Bind(typeof(IBox<>)).To(typeof(Box<>)).Single();
        _main.Bind<IBox<int>>().To<IntBox>();
        Assert.IsType<IntBox>(_main.Resolve<IBox<int>>());
        var text = _main.Resolve<IBox<string>>();
        // Single on the open binding keeps one object for each closed type.
        Assert.Same(text, _main.Resolve<IBox<string>>());
        Assert.IsType<Box<long>>(_main.Resolve<IBox<long>>());
        Assert.Equal(typeof(Box<string>), _main.ResolveType(typeof(IBox<string>)));
        Assert.Equal(typeof(Box<>), _main.ResolveType(typeof(IBox<>)));
    }

    private abstract class Base
    {
        public readonly List<string> Calls = [];
        [Inject] private IPart _part = null!;

        [Inject]
        public void Initialize(IPart part)
        {
            // Fields are filled before methods are called, and this private one belongs to the
            // base class.
            Assert.Same(part, _part);
            Calls.Add("base");
            OnReady();
        }

        /// <summary>
        /// The override carries no attribute of its own. It is called once, in the place of this
        /// method, so "never" must not show up.
        /// </summary>
        [Inject]
        protected virtual void Init(Wheel wheel) => Calls.Add("never");

        protected abstract void OnReady();
    }

    private sealed class Derived(int number, string text) : Base
    {
        public (int, string) Given => (number, text);

        /// <summary>
        /// Differs from the base method in its parameters, so it is an overload and both are
        /// called. The lazy holder must already yield this object while its methods are still
        /// running.
        /// </summary>
        [Inject]
        public void Initialize(LazyInject<Derived> self)
        {
            Assert.Same(this, self.Value);
            Calls.Add("derived");
        }

        protected override void Init(Wheel wheel) => Calls.Add("override");
        protected override void OnReady() => Calls.Add("ready");
    }

    [Fact]
    public void MembersAreFilledAndMethodsCalledBaseClassFirst()
    {
        _main.Bind<IPart>().To<Part>().Single();
        _main.Bind<Wheel>();
        var seen = new List<object>();
        // The arguments are matched by type, not by position: the text comes first here and second
        // in the constructor.
        _main.Bind<Derived>().Args("x", 3).Single()
            .OnInstantiated((_, o) => seen.Add(((Derived)o).Calls.Count)).OnInstantiated((_, _) => seen.Add("then"));
        var built = _main.Resolve<Derived>();
        Assert.Equal(["base", "ready", "override", "derived"], built.Calls);
        Assert.Equal((3, "x"), built.Given);
        // The count of 4 shows that the handlers run after the injected methods, and "then" that
        // they run in the order they were added.
        Assert.Equal([4, "then"], seen);
    }

    [Fact]
    public void ListsAliasesMethodsAndInstancesWorkTogether()
    {
        var given = new Part();
        _main.Bind<Part>().ToInstance(given);
        // An alias: it leads to whatever serves Part, here the given instance.
        _main.Bind<IPart>().ToContract<Part>();
        _main.Bind<IPart>().ToMethod(context => context.Container.Instantiate<SecondPart>(context));
        Assert.Collection(_main.ResolveAll<IPart>(), p => Assert.Same(given, p), p => Assert.IsType<SecondPart>(p));
        // No list is bound; asking for one collects the bindings of its element type.
        Assert.Equal(2, _main.Resolve<IReadOnlyList<IPart>>().Count);
        // With two candidates a single request fails instead of picking one.
        Assert.Contains("2 bindings serve IPart", Assert.Throws<InjectionException>(() => _main.Resolve<IPart>()).Message);
    }

    private sealed record Room(int Number, Container Container, string? Name);
    private sealed class RoomFactory : PlaceholderFactory<int, string?, Room>;

    /// <summary>
    /// The name and number come from Create, the log from BindFactory and the factory from the
    /// parent container. The order differs from that of Create, which again works because types
    /// decide.
    /// </summary>
    private sealed class RoomInstaller(string? name, int number, RoomFactory factory, List<object> log) : Installer
    {
        public override void InstallBindings()
        {
            Assert.NotNull(factory);
            // Nothing in Room asks for a Part, so only AtOnce gets it built, and before the room.
            Container.Bind<Part>().Single().AtOnce().OnInstantiated((_, o) => log.Add(o));
            // The name may be null, and a bare null carries no type to match a parameter by;
            // Argument.Of supplies it.
            Container.Bind<Room>().Args(number, Argument.Of(name)).Single().OnInstantiated((_, o) => log.Add(o));
        }
    }

    [Fact]
    public void AFactoryFillsANewChildContainerForEachProduct()
    {
        var log = new List<object>();
        _main.BindFactory<RoomFactory, RoomInstaller>(log);
        var room = _main.Resolve<RoomFactory>().Create(4, null);
        Assert.Equal(4, room.Number);
        Assert.Same(_main, room.Container.Parent);
        // Part does not define equality, so this compares identity: the part logged is the one the
        // child container keeps.
        Assert.Equal([room.Container.Resolve<Part>(), room], log);
        Assert.NotSame(room, _main.Resolve<RoomFactory>().Create(4, "a"));
        // Clears the child alone; the factory is still found through the parent.
        room.Container.UnbindAll();
        Assert.Null(room.Container.TryResolve<Part>());
        Assert.NotNull(room.Container.TryResolve<RoomFactory>());
    }

    private sealed class Loop(LoopBack back) { public LoopBack Back => back; }
    private sealed class LoopBack(Loop loop) { public Loop Loop => loop; }
    private sealed class Broken { public Broken() => throw new FormatException("own error"); }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ErrorsNameTheWholeChain(bool kept)
    {
        _main.Bind<Car>();
        _main.Bind<Wheel>();
        // The Car binding has no id and therefore does not answer a request that names one.
        var missing = Assert.Throws<InjectionException>(() => _main.Resolve<Car>("x")).Message;
        Assert.Contains("Nothing is bound for Car", missing);
        missing = Assert.Throws<InjectionException>(() => _main.Resolve<Car>()).Message;
        Assert.Contains("asked: IPart by Wheel.Part", missing);
        Assert.Contains("for:   Wheel by Car.Wheel", missing);

        // Both kinds of binding must detect the circle, whether the objects are kept or built anew
        // each time.
        var (loop, back) = (_main.Bind<Loop>(), _main.Bind<LoopBack>());
        if (kept)
            (loop, back) = (loop.Single(), back.Single());
        Assert.Contains("Circular", Assert.Throws<InjectionException>(() => _main.Resolve<Loop>()).Message);
        _main.Bind<Broken>();
        // Assert.Throws wants the exact type, so a constructor's own exception has to arrive
        // unwrapped.
        Assert.Throws<FormatException>(() => _main.Resolve<Broken>());
    }

    [Fact]
    public void ManyThreadsGetOneKeptObject()
    {
        var built = 0;
        _main.Bind<IPart>().ToMethod(_ =>
        {
            Interlocked.Increment(ref built);
            // Holds the first build open long enough for other threads to ask for the same object
            // meanwhile.
            Thread.Sleep(5);
            return new Part();
        }).Single();
        _main.Bind<Wheel>();
        var parts = new IPart[32];
        Parallel.For(0, parts.Length, i => parts[i] = _main.Resolve<Wheel>().Part);
        Assert.Equal(1, built);
        Assert.Single(parts.Distinct());
    }

    private sealed class Label { [Inject] public IPart? Part { get; private set; } }

    /// <summary>
    /// Stands in for the scene: a copy is a list holding a text and a Label, and the test decides
    /// when it is destroyed by invoking Destroy.
    /// </summary>
    private sealed class Templates : ITemplateInstantiator
    {
        public Action? Destroy;

        public object Instantiate(string path, string name, Action<object> inject)
        {
            var root = new List<object> { path + "/" + name, new Label() };
            // The callback is handed each member of the copy, as it would be for components,
            // including the text that has nothing to inject.
            root.ForEach(inject);
            return root;
        }

        public object? FindComponent(object root, Type type) => ((List<object>)root).Find(type.IsInstanceOfType);
        public void WhenDestroyed(object root, Action action) => Destroy += action;
    }

    [Fact]
    public void ATemplateComponentLivesAsLongAsItsCopy()
    {
        var templates = new Templates();
        _main.Bind<ITemplateInstantiator>().ToInstance(templates);
        _main.Bind<IPart>().To<Part>();
        _main.Bind<Label>().ToTemplate("View/Label", "Label").Single();
        var label = _main.Resolve<Label>();
        Assert.NotNull(label.Part);
        Assert.Same(label, _main.Resolve<Label>());
        // Runs what the container registered through WhenDestroyed, after which the kept label is
        // forgotten and the next request makes a new copy.
        templates.Destroy!();
        Assert.NotSame(label, _main.Resolve<Label>());
    }
}

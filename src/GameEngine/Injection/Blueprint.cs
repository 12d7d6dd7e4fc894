/*
 * Reads a class's constructor and marked members by reflection once and keeps invokers for them,
 * so that later builds only fetch values and call. Of hands out the cached plan. Create invokes
 * the constructor, reports the new object, then runs Inject, which also serves objects built
 * elsewhere. Every value comes from Serve, which tries the extra arguments, then the container,
 * then the default. One ArgumentList travels through the whole build, so that Create can refuse
 * what is left over at the end.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace GameEngine.Injection;

/// <summary>How to build a class and what to inject into it: read from the metadata once.</summary>
internal sealed class Blueprint
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic |
                                     BindingFlags.DeclaredOnly;

    /// <summary>
    /// Shared by every container, which works because a plan holds metadata and invokers but no
    /// container or instance. If the constructor throws, nothing is stored and the next request
    /// reads the class again.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Blueprint> Known = new();

    private readonly Type _type;
    /// <summary>
    /// Null for an abstract class or interface; Create then refuses, but derived classes still take
    /// the member lists from here.
    /// </summary>
    private readonly ConstructorInvoker? _constructor;
    private readonly InjectionPoint[] _parameters = [];
    private readonly List<(InjectionPoint Point, Action<object, object?> Set)> _members = [];
    private readonly List<(MethodInfo Definition, MethodInvoker Method, InjectionPoint[] Parameters)> _methods = [];

    private Blueprint(Type type)
    {
        _type = type;
        if (!type.IsAbstract && FindConstructor(type) is { } constructor)
        {
            _constructor = ConstructorInvoker.Create(constructor);
            _parameters = PointsOf(constructor);
        }
        ReadMembers();
    }

    public static Blueprint Of(Type type) => Known.GetOrAdd(type, static t => new Blueprint(t));

    /// <summary>Builds and injects. <paramref name="built"/> hears of the object between the two.</summary>
    public object Create(InjectContext context, Argument[]? arguments, Action<object>? built)
    {
        if (_constructor == null)
            throw new InjectionException($"{InjectionException.NameOf(_type)} can't be constructed", context);
        var extra = new ArgumentList(arguments);
        var instance = _constructor.Invoke(Fill(_parameters, context, extra).AsSpan());
        // The members are still unfilled here. A caller that records the object now can answer
        // requests for it that arise while Inject runs.
        built?.Invoke(instance);
        Inject(instance, context, extra);
        // Checked last because members and methods may take arguments too; the injection methods
        // have already run when this throws.
        if (extra.FirstUnused is { } unused)
        {
            throw new InjectionException(
                $"{InjectionException.NameOf(_type)} has no use for the extra argument of type {InjectionException.NameOf(unused)}",
                context);
        }

        return instance;
    }

    public void Inject(object instance, InjectContext context, ArgumentList extra)
    {
        // All members, inherited ones included, are set before the first method runs, so an
        // injection method can rely on them.
        foreach (var (point, set) in _members)
            set(instance, Serve(point, context, extra));
        foreach (var (_, method, parameters) in _methods)
            method.Invoke(instance, Fill(parameters, context, extra).AsSpan());
    }

    private object?[] Fill(InjectionPoint[] points, InjectContext context, ArgumentList extra)
    {
        if (points.Length == 0)
            return [];
        var values = new object?[points.Length];
        for (var i = 0; i < points.Length; i++)
            values[i] = Serve(points[i], context, extra);
        return values;
    }

    /// <summary>
    /// The current context becomes the parent of the new request, which feeds the depth check and
    /// the chain in error messages. Without a default TryServe throws, so point.Default is reached
    /// only where one exists.
    /// </summary>
    private object? Serve(InjectionPoint point, InjectContext context, ArgumentList extra) =>
        extra.TryTake(point.Type, out var value) ||
        context.Container.TryServe(new InjectContext(context.Container, point.Type, null, _type, point, context), point.HasDefault, out value)
            ? value
            : point.Default;

    private static ConstructorInfo? FindConstructor(Type type)
    {
        var all = type.GetConstructors(Own);
        if (all.FirstOrDefault(IsMarked) is { } marked)
            return marked;
        var open = all.Where(c => c.IsPublic).ToArray();
        // With public constructors of 1 and 3 parameters and a private one of 5, the one with 3 is
        // chosen.
        return (open.Length > 0 ? open : all).MaxBy(c => c.GetParameters().Length);
    }

    /// <summary>The members of the base class come first.</summary>
    private void ReadMembers()
    {
        if (_type.BaseType is { } above && above != typeof(object))
        {
            // Copies the finished lists of the base, so additions below don't reach its own plan.
            var inherited = Of(above);
            _members.AddRange(inherited._members);
            _methods.AddRange(inherited._methods);
        }
        foreach (var field in _type.GetFields(Own).Where(IsMarked))
            _members.Add((new InjectionPoint(field, field.FieldType), field.SetValue));
        foreach (var property in _type.GetProperties(Own).Where(IsMarked))
        {
            var setter = MethodInvoker.Create(property.GetSetMethod(true) ??
                throw new InjectionException($"{InjectionException.NameOf(_type)}.{property.Name} can't be set"));
            _members.Add((new InjectionPoint(property, property.PropertyType), (o, v) => setter.Invoke(o, v)));
        }
        // An override runs in the place of the method that it overrides, once.
        foreach (var method in _type.GetMethods(Own).Where(IsMarked))
        {
            // An override shares its base definition with the inherited entry, so nothing is
            // added; invoking that entry dispatches virtually to the override.
            if (_methods.All(known => known.Definition != method.GetBaseDefinition()))
                _methods.Add((method.GetBaseDefinition(), MethodInvoker.Create(method), PointsOf(method)));
        }
    }

    private static InjectionPoint[] PointsOf(MethodBase method) =>
        method.GetParameters().Select(p => new InjectionPoint(p)).ToArray();

    private static bool IsMarked(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), false);
}

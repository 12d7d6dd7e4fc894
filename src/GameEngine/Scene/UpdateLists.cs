/*
 * Sorts components into three lists by which of OnStart, OnUpdate and OnLateUpdate their type
 * overrides, so that a frame's passes visit only those with something to run. Add and Remove look
 * up the type's flags and change the matching lists; the Run methods walk one list each and make
 * each call through Guard. The lists are static, shared state and may change from inside the calls
 * they make.
 */
using GameEngine.Diagnostics;

namespace GameEngine.Scene;

/// <summary>The components that take part and override a per-frame call, in the order in which they were enabled.</summary>
internal static class UpdateLists
{
    [Flags]
    private enum Calls
    {
        None = 0,
        Start = 1,
        Update = 2,
        LateUpdate = 4,
    }

    private static readonly Dictionary<Type, Calls> CallsByType = [];
    private static readonly ComponentList Starting = new();
    private static readonly ComponentList Updating = new();
    private static readonly ComponentList LateUpdating = new();

    public static void Add(Component component)
    {
        var calls = CallsOf(component.GetType());
        if (calls.HasFlag(Calls.Start) && !component.Phase.HasFlag(ComponentState.Started))
            Starting.Add(component);
        if (calls.HasFlag(Calls.Update))
            Updating.Add(component);
        if (calls.HasFlag(Calls.LateUpdate))
            LateUpdating.Add(component);
    }

    public static void Remove(Component component)
    {
        var calls = CallsOf(component.GetType());
        // Started isn't checked here: a component that has left the queue already is simply not
        // found, and one removed before its start must not be started.
        if (calls.HasFlag(Calls.Start))
            Starting.Remove(component);
        if (calls.HasFlag(Calls.Update))
            Updating.Remove(component);
        if (calls.HasFlag(Calls.LateUpdate))
            LateUpdating.Remove(component);
    }

    public static void RunStarts()
    {
        Starting.Run(static c =>
        {
            if (c.Phase.HasFlag(ComponentState.Started))
                return;
            // Set before the call, so a component that is removed and added again within its own
            // OnStart isn't queued a second time.
            c.Phase |= ComponentState.Started;
            Guard.Run(c, static x => x.OnStart());
        });
        Starting.Clear();
    }

    public static void RunUpdates() => Updating.Run(static c => Guard.Run(c, static x => x.OnUpdate()));

    public static void RunLateUpdates() => LateUpdating.Run(static c => Guard.Run(c, static x => x.OnLateUpdate()));

    public static void Clear()
    {
        Starting.Clear();
        Updating.Clear();
        LateUpdating.Clear();
    }

    /// <summary>
    /// Reflection runs once per concrete type, then the cached flags answer. A type overriding
    /// OnStart and OnLateUpdate gets 1 | 4 = 5.
    /// </summary>
    private static Calls CallsOf(Type type)
    {
        if (CallsByType.TryGetValue(type, out var known))
            return known;
        var calls = Calls.None;
        if (Overrides(type, nameof(Component.OnStart)))
            calls |= Calls.Start;
        if (Overrides(type, nameof(Component.OnUpdate)))
            calls |= Calls.Update;
        if (Overrides(type, nameof(Component.OnLateUpdate)))
            calls |= Calls.LateUpdate;
        return CallsByType[type] = calls;
    }

    /// <summary>
    /// The lookup finds the most derived version of the parameterless method, so Component is the
    /// declaring type only when no subclass overrides it.
    /// </summary>
    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Public, [])!
            .DeclaringType != typeof(Component);

    /// <summary>A list that may change while it runs: removed places stay empty until the run is over.</summary>
    private sealed class ComponentList
    {
        private readonly List<Component?> _items = [];
        /// <summary>
        /// Depth of nested runs, not a flag: only the outermost may close the gaps.
        /// </summary>
        private int _running;
        private bool _hasGaps;

        public void Add(Component component) => _items.Add(component);

        public void Remove(Component component)
        {
            var index = _items.IndexOf(component);
            if (index < 0)
                return;
            if (_running > 0)
            {
                // Removing the place would shift the rest: with A, B, C and B at index 1 removing
                // A, C would move to 1 and the loop would go on at 2, skipping it.
                _items[index] = null;
                _hasGaps = true;
            }
            else
            {
                _items.RemoveAt(index);
            }
        }

        /// <summary>Also reaches what is added during the run.</summary>
        public void Run(Action<Component> call)
        {
            _running++;
            // Count is read anew on each pass, which is how additions are reached and how Clear
            // ends a run early.
            for (var i = 0; i < _items.Count; i++)
            {
                if (_items[i] is { IsAlive: true } component)
                    call(component);
            }

            _running--;
            if (_running > 0 || !_hasGaps)
                return;
            _items.RemoveAll(static c => c == null);
            _hasGaps = false;
        }

        public void Clear() => _items.Clear();
    }
}

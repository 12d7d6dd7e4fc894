/*
 * Plays named clips on an object's bones, several at once if their layers differ. Enabled players
 * stand in a shared list that AdvanceAll walks with the frame's time; each one moves its playing
 * states on, starts a queued clip once all are done, and writes the blended pose through Sample.
 * Play, CrossFade and Stop only change the states, so the bones follow at the next Advance or
 * Sample.
 */
using GameEngine.Diagnostics;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Animation;

/// <summary>Plays clips by name on the bones below its object: the simple way for things that need no states.</summary>
public sealed class ClipPlayer : Behaviour
{
    private static readonly List<ClipPlayer> Running = [];
    private readonly List<ClipState> _states = [];
    private readonly List<ClipState> _queue = [];
    private BonePose? _pose;

    public bool IsAnyPlaying => _states.Exists(static state => state.IsPlaying);

    /// <summary>Sets how all clips end.</summary>
    public ClipWrap Wrap
    {
        // Reaches only the clips added so far; later ones start with the wrap of their own clip.
        set
        {
            foreach (var state in _states)
                state.Wrap = value;
        }
    }

    public ClipState this[string name] => Find(name) ?? throw new KeyNotFoundException($"{SceneObject.Path} has no clip \"{name}\".");

    public void Add(params ReadOnlySpan<AnimationClip> clips)
    {
        foreach (var clip in clips)
            _states.Add(new ClipState(clip));

        // Higher layers are applied last.
        SortLayers();
    }

    /// <summary>
    /// Takes the first match in list order, and null if there is none, where the indexer throws.
    /// </summary>
    public ClipState? Find(string name) => _states.Find(state => state.Clip.Name == name);

    public bool IsPlaying(string name) => Find(name) is { IsPlaying: true };

    /// <summary>Starts a clip and ends the others of its layer. One that plays already goes on.</summary>
    public void Play(string name) => Start(name, 0);

    /// <summary>Like <see cref="Play"/>, but changes over smoothly.</summary>
    public void CrossFade(string name) => Start(name, 0.3f);

    /// <summary>Plays a clip when all others are done.</summary>
    public void PlayQueued(string name)
    {
        // A clip waits in the queue at most once, though it may be queued while it plays.
        if (Find(name) is { } state && !_queue.Contains(state))
            _queue.Add(state);
    }

    public void Stop()
    {
        _queue.Clear();
        foreach (var state in _states)
            End(state);
    }

    public void Stop(string name)
    {
        if (Find(name) is not { } state)
            return;
        _queue.Remove(state);
        End(state);
    }

    public void Rewind(string name) => this[name].Time = 0;

    /// <summary>Takes the present pose at once, without moving on.</summary>
    public void Sample()
    {
        _pose ??= new BonePose(SceneObject);
        // Layers can be set at any time, so the order is checked again before each pose.
        SortLayers();
        _pose.Begin();
        foreach (var state in _states)
        {
            if (!state.IsPlaying)
                continue;
            _pose.Apply(state.Clip, AnimationClip.Fold(state.Time, state.Clip.Length, state.Wrap), state.Weight, state.Weight, AnimatorParameters.None);
        }

        _pose.Write();
    }

    public void Advance(float seconds)
    {
        var playing = false;
        // By index, because clip events raised inside may call back and add clips, which would
        // break an enumerator.
        for (var i = 0; i < _states.Count; i++)
        {
            var state = _states[i];
            if (!state.IsPlaying)
                continue;
            Advance(state, seconds);
            // Read after the step, so a clip that ends now lets the queued one start in the same
            // call, without a frame between them. A looping or held clip keeps the queue waiting
            // until it is stopped or faded out.
            playing |= state.IsPlaying;
        }

        if (!playing && _queue.Count > 0)
        {
            var next = _queue[0];
            _queue.RemoveAt(0);
            next.Time = 0;
            Start(next.Clip.Name, 0);
        }

        Sample();
    }

    internal static void AdvanceAll()
    {
        for (var i = 0; i < Running.Count; i++)
            Running[i].Advance(FrameTime.DeltaTime);
    }

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);

    private void Advance(ClipState state, float seconds)
    {
        var from = state.Time;
        state.Time += seconds * state.Speed;
        state.Weight = Math.Clamp(state.Weight + state.Fade * seconds, 0, 1);
        // Must come before End, which sets the time to 0 and would lose the span just played.
        state.Clip.RaiseEvents(SceneObject, from, state.Time, state.Wrap);
        // Backwards the end is at 0, so a Once clip with negative speed needs its Time set above 0
        // before it starts, or it ends on the first step.
        var over = state.Speed >= 0 ? state.Time >= state.Clip.Length : state.Time <= 0;
        // A clip that has faded out ends whatever its wrap; otherwise only Once ends by itself.
        if (state.Fade < 0 && state.Weight <= 0 || state.Wrap == ClipWrap.Once && over)
            End(state);
        // Played back, a held clip ends where it began.
        else if (state.Wrap == ClipWrap.ClampForever)
            state.Time = Math.Clamp(state.Time, 0, state.Clip.Length);
    }

    private void Start(string name, float fade)
    {
        if (Find(name) is not { } state)
        {
            EngineConsole.Warn($"{SceneObject.Path} has no clip \"{name}\".");
            return;
        }

        foreach (var other in _states)
        {
            // Clips of other layers play on, and stopped ones need no fade.
            if (other == state || other.Layer != state.Layer || !other.IsPlaying)
                continue;
            if (fade <= 0)
                End(other);
            else
                other.Fade = -1 / fade;
        }

        // A clip that already plays keeps its time and weight. A stopped one starts from the Time
        // set beforehand, unless that is already at the end.
        if (!state.IsPlaying)
        {
            state.IsPlaying = true;
            state.Weight = fade <= 0 ? 1 : 0;
            if (state.Speed >= 0 && state.Time >= state.Clip.Length)
                state.Time = 0;
        }

        // Weight per second: a cross-fade of 0.3 s gives about 3.3, so 0.1 s adds a third. The
        // 1000 lifts a half-faded clip to full weight within a millisecond.
        state.Fade = fade <= 0 ? 1000 : 1 / fade;
    }

    private static void End(ClipState state)
    {
        if (!state.IsPlaying)
            return;
        state.IsPlaying = false;
        state.Time = 0;
    }

    private void SortLayers()
    {
        // An insertion sort keeps equal layers in their order, which List.Sort doesn't promise;
        // layers 0, 1, 0 become 0, 0, 1 with the first 0 still in front.
        for (var i = 1; i < _states.Count; i++)
        {
            for (var k = i; k > 0 && _states[k].Layer < _states[k - 1].Layer; k--)
                (_states[k], _states[k - 1]) = (_states[k - 1], _states[k]);
        }
    }
}

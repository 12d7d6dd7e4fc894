/*
 * Picks the state of one animator layer and blends it with the one before. Advance first lets
 * Choose enter or leave a state by trigger, condition or request, then moves the fade and the clip
 * time on and raises events. Apply only reads the result and puts it into a pose.
 */
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>What one layer of one animator shows now.</summary>
internal sealed class LayerPlayer(AnimatorLayer layer)
{
    private AnimatorState? _fading;
    private float _fadingTime;
    /// <summary>
    /// Share of the present state, from 0 to 1; at 1 the old state is dropped.
    /// </summary>
    private float _fade = 1;
    /// <summary>
    /// True until the first Advance, so that the first state shows at once instead of fading in.
    /// </summary>
    private bool _fresh = true;
    /// <summary>
    /// Set while the state came from a trigger or Request; it then holds against the conditions of
    /// other states.
    /// </summary>
    private bool _requested;

    public AnimatorLayer Layer { get; } = layer;

    public AnimatorState? State { get; private set; }

    /// <summary>Seconds of the clip since the state began; runs on over loops.</summary>
    public float Time { get; private set; }

    /// <summary>
    /// Without a state or with an empty clip this is 1, as if finished; loops go past 1.
    /// </summary>
    public float NormalizedTime => State is { Clip.Length: > 0 } ? Time / State.Clip.Length : 1;

    public void Reset()
    {
        (State, _fading, Time, _fade, _requested, _fresh) = (null, null, 0, 1, false, true);
    }

    public void Request(AnimatorState state, float normalizedTime)
    {
        Enter(state);
        _requested = true;
        // Set after Enter, which puts the time back to 0.
        Time = normalizedTime * state.Clip.Length;
    }

    public void Advance(SceneObject target, AnimatorParameters parameters, float seconds)
    {
        Choose(parameters);
        _fresh = false;
        _fadingTime += seconds;
        // The new state decides how long the change takes; after Leave there is none, and 0.15 s
        // applies.
        var fade = State?.Fade ?? 0.15f;
        if (_fade < 1)
            _fade = fade <= 0 ? 1 : Math.Min(1, _fade + seconds / fade);
        if (_fade >= 1)
            _fading = null;
        if (State is not { } state)
            return;
        var speed = state.SpeedBy == null ? 1 : parameters.GetFloat(state.SpeedId);
        var from = Time;
        Time += seconds * speed;
        state.Clip.RaiseEvents(target, from, Time, state.Clip.Wrap);
    }

    public void Apply(BonePose pose, AnimatorParameters parameters)
    {
        pose.BeginLayer();
        if (State is { } state)
            pose.Claim(state.Clip);
        // The weights add up to 1: at a fade of 0.25 the old clip gets 0.75.
        if (_fading is { } old)
            pose.Apply(old.Clip, AnimationClip.Fold(_fadingTime, old.Clip.Length, old.Clip.Wrap), 1 - _fade, 1, parameters);
        if (State is { } now)
            pose.Apply(now.Clip, AnimationClip.Fold(Time, now.Clip.Length, now.Clip.Wrap), _fade, _fade, parameters);
    }

    private void Choose(AnimatorParameters parameters)
    {
        foreach (var state in Layer.States)
        {
            if (state.Trigger == null || !parameters.GetBool(state.TriggerId))
                continue;
            // Used up here, so it fires once. Other triggers that are set wait for the next
            // Advance.
            parameters.Set(state.TriggerId, 0);
            Request(state, 0);
            return;
        }

        // A requested state holds for one run of its clip, even a looping one, or until its Until
        // says so: with length 0.5 it holds at 0.48 and not at 0.5. Time below 0 ends it when
        // played back.
        if (_requested && State is { } current && current.Until?.Invoke(parameters) != true &&
            (current.Clip.Wrap == ClipWrap.ClampForever || Time >= 0 && Time < current.Clip.Length))
        {
            return;
        }

        foreach (var state in Layer.States)
        {
            if (state.When is not { } condition || !condition(parameters))
                continue;
            // After a request even the same state is entered anew, and so starts from 0.
            if (State != state || _requested)
                Enter(state);
            _requested = false;
            return;
        }

        // Nothing fits: the layers below show through.
        if (State is not null && (_requested || State.When is not null))
            Leave();
    }

    private void Enter(AnimatorState state)
    {
        (_fading, _fadingTime) = (State, Time);
        // Only one old state is kept, so a change during a fade drops the older one at once.
        _fade = _fresh || state.Fade <= 0 ? 1 : 0;
        State = state;
        Time = 0;
    }

    private void Leave()
    {
        (_fading, _fadingTime, _fade, State, _requested) = (State, Time, 0, null, false);
    }
}

using System.Collections.Concurrent;
using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Animation;

/// <summary>
/// Moves the bones below its object as its controller says. Poses are written before the late updates, so code may turn
/// single bones there. Switching it off and on starts it anew.
/// </summary>
public sealed class Animator : Behaviour
{
    private static readonly List<Animator> Running = [];

    /// <summary>What the numbers stand for, for whoever reads the log.</summary>
    private static readonly ConcurrentDictionary<int, string> Names = [];

    private AnimatorController? _controller;
    private LayerPlayer[] _layers = [];
    private BonePose? _pose;
    private List<Renderer>? _renderers;
    private Vector3 _lookAt;
    private float _lookWeight, _bodyWeight;

    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            _controller = value;
            _layers = value == null ? [] : [.. value.Layers.Select(layer => new LayerPlayer(layer))];
            Parameters = value?.MakeParameters() ?? AnimatorParameters.None;
            if (IsActiveAndEnabled)
                Rebind();
        }
    }

    public AnimatorParameters Parameters { get; private set; } = AnimatorParameters.None;

    public float Speed { get; set; } = 1;

    public AnimatorCulling Culling { get; set; }

    /// <summary>Whether it has a controller and was enabled at least once, so that parameters and states can be set.</summary>
    public bool IsInitialized => _pose is not null && _controller is not null;

    /// <summary>Calls "OnAnimatorIK" on the components of this object each time, for <see cref="SetLookAt"/>.</summary>
    public bool HasLookAtPass { get; set; }

    /// <summary>The bones that turn towards the looked-at point.</summary>
    public (string Body, string Head) LookAtBones { get; set; } = ("body", "head");

    /// <summary>The number of a parameter's or a state's name. The same in every run.</summary>
    public static int HashOf(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619u;
        Names.TryAdd((int)hash, name);
        return (int)hash;
    }

    public bool GetBool(int id) => Parameters.GetBool(id);

    public int GetInt(int id) => Parameters.GetInt(id);

    public float GetFloat(int id) => Parameters.GetFloat(id);

    public void SetBool(int id, bool value) => Parameters.Set(id, value ? 1 : 0);

    public void SetInt(int id, int value) => Parameters.Set(id, value);

    public void SetFloat(int id, float value) => Parameters.Set(id, value);

    public void SetTrigger(int id) => Parameters.Set(id, 1);

    /// <summary>Shows a state at once, from its start or another place.</summary>
    /// <param name="layer">−1: the first layer that has it.</param>
    public void Play(int state, int layer = -1, float normalizedTime = 0)
    {
        for (var i = 0; i < _layers.Length; i++)
        {
            if (layer >= 0 && i != layer || _layers[i].Layer.Find(state) is not { } found)
                continue;
            _layers[i].Request(found, normalizedTime);
            return;
        }

        EngineConsole.Warn($"{SceneObject.Path}: the animator has no state {Names.GetValueOrDefault(state, $"{state}")}.");
    }

    public bool HasState(int layer, int state) => layer >= 0 && layer < _layers.Length && _layers[layer].Layer.Find(state) is not null;

    /// <summary>−1 for an unknown name.</summary>
    public int GetLayerIndex(string name) => Array.FindIndex(_layers, layer => layer.Layer.Name == name);

    public AnimatorStateInfo GetCurrentState(int layer) => new(_layers[layer].State?.Id ?? 0, _layers[layer].NormalizedTime);

    /// <summary>Forgets states and parameters and puts the bones back to rest.</summary>
    public void Rebind()
    {
        _pose ??= new BonePose(SceneObject);
        _pose.Rest();
        Parameters.Reset();
        foreach (var layer in _layers)
            layer.Reset();
    }

    /// <summary>Turns the head towards a point, and the body by a part of that; weights from 0 to 1. Lasts for one frame.</summary>
    public void SetLookAt(Vector3 point, float weight, float body) => (_lookAt, _lookWeight, _bodyWeight) = (point, weight, body);

    /// <summary>Moves on by some seconds, whatever the culling says.</summary>
    public void Advance(float seconds)
    {
        if (!IsInitialized)
            return;
        _pose!.Begin();
        foreach (var layer in _layers)
            layer.Advance(SceneObject, Parameters, seconds * Speed);
        foreach (var layer in _layers)
            layer.Apply(_pose, Parameters);
        if (HasLookAtPass)
        {
            _pose.Reset(LookAtBones.Body);
            _pose.Reset(LookAtBones.Head);
        }

        _pose.Write();
        if (!HasLookAtPass)
            return;
        _lookWeight = 0;
        ClipMessages.Send(SceneObject, "OnAnimatorIK");
        if (_lookWeight <= 0)
            return;
        // The head turns by itself, not on top of what the body has turned it already.
        var head = _pose.FindBone(LookAtBones.Head);
        var upright = head?.Rotation ?? Quaternion.Identity;
        TurnTo(_pose.FindBone(LookAtBones.Body), _lookWeight * _bodyWeight);
        if (head != null)
            head.Rotation = upright;
        TurnTo(head, _lookWeight);
    }

    internal static void AdvanceAll()
    {
        for (var i = 0; i < Running.Count; i++)
        {
            if (Running[i].IsSeen())
                Running[i].Advance(FrameTime.DeltaTime);
        }
    }

    protected internal override void OnEnabled()
    {
        Rebind();
        Running.Add(this);
    }

    protected internal override void OnDisabled() => Running.Remove(this);

    private bool IsSeen()
    {
        if (Culling == AnimatorCulling.AlwaysAnimate)
            return true;
        _renderers ??= SceneObject.GetComponentsInChildren<Renderer>(includeInactive: true);
        foreach (var renderer in _renderers)
        {
            if (renderer.IsVisible)
                return true;
        }

        return _renderers.Count == 0;
    }

    private void TurnTo(Transform? bone, float weight)
    {
        if (weight <= 0 || bone == null)
            return;
        var way = _lookAt - bone.Position;
        if (way.LengthSquared() < 1e-6f)
            return;
        // A neck turns only so far.
        var turn = Rotations.FromTo(Transform.Forward, way);
        var angle = Rotations.Angle(Quaternion.Identity, turn);
        if (angle > 80)
            turn = Quaternion.Slerp(Quaternion.Identity, turn, 80 / angle);
        bone.Rotation = Quaternion.Slerp(Quaternion.Identity, turn, weight) * bone.Rotation;
    }
}

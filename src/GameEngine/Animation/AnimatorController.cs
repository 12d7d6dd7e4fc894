namespace GameEngine.Animation;

/// <summary>
/// What a kind of body can do, shared by all bodies of that kind: parameters, and layers of states. A layer shows the
/// first state whose condition holds. A state that was requested runs to its end first, once; one that holds its last
/// pose stays until another is requested or the animator starts anew.
/// </summary>
public sealed class AnimatorController
{
    private readonly List<AnimatorParameter> _parameters = [];
    private readonly List<AnimatorLayer> _layers = [];

    public IReadOnlyList<AnimatorLayer> Layers => _layers;

    public AnimatorController Parameter(string name, float initial = 0)
    {
        _parameters.Add(new AnimatorParameter(Animator.HashOf(name), initial));
        return this;
    }

    public AnimatorController Parameters(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            Parameter(name);
        return this;
    }

    /// <summary>Adds a layer above the others. It covers the bones that its clips move.</summary>
    public AnimatorController Layer(string name, params AnimatorState[] states)
    {
        _layers.Add(new AnimatorLayer(name, states));
        return this;
    }

    internal AnimatorParameters MakeParameters() => new([.. _parameters]);
}

public sealed record AnimatorLayer(string Name, AnimatorState[] States)
{
    internal AnimatorState? Find(int id)
    {
        foreach (var state in States)
        {
            if (state.Id == id)
                return state;
        }

        return null;
    }
}

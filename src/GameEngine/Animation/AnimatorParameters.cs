/*
 * Holds an animator's current parameter values in an array parallel to their definitions. Switches
 * and whole numbers are stored as floats and converted on reading. Ids are the hashes of
 * Animator.HashOf; reading an unknown one gives 0, while setting it only logs a warning.
 */
using GameEngine.Diagnostics;

namespace GameEngine.Animation;

/// <summary>Named numbers and switches that decide what an animator plays.</summary>
public sealed class AnimatorParameters
{
    /// <summary>
    /// Can be shared, because without parameters it has no value that Set could change.
    /// </summary>
    public static readonly AnimatorParameters None = new([]);

    private readonly AnimatorParameter[] _all;
    private readonly float[] _values;

    internal AnimatorParameters(AnimatorParameter[] all)
    {
        _all = all;
        _values = new float[all.Length];
        Reset();
    }

    public float GetFloat(int id) => IndexOf(id) is >= 0 and var index ? _values[index] : 0;

    public float GetFloat(string name) => GetFloat(Animator.HashOf(name));

    /// <summary>
    /// The cast cuts towards zero: 0.5 reads as 0 here but as true in GetBool.
    /// </summary>
    public int GetInt(int id) => (int)GetFloat(id);

    public int GetInt(string name) => (int)GetFloat(name);

    public bool GetBool(int id) => GetFloat(id) != 0;

    public bool GetBool(string name) => GetFloat(name) != 0;

    internal void Set(int id, float value)
    {
        var index = IndexOf(id);
        if (index >= 0)
            _values[index] = value;
        else
            EngineConsole.Warn($"An animator has no parameter with the number {id}.");
    }

    internal void Reset()
    {
        for (var i = 0; i < _all.Length; i++)
            _values[i] = _all[i].Initial;
    }

    /// <summary>
    /// The first match wins, so of two parameters with the same id only the first is read or set.
    /// </summary>
    private int IndexOf(int id)
    {
        for (var i = 0; i < _all.Length; i++)
        {
            if (_all[i].Id == id)
                return i;
        }

        return -1;
    }
}

internal readonly record struct AnimatorParameter(int Id, float Initial);

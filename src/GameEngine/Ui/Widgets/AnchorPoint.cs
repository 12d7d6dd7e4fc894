using GameEngine.Scene;

namespace GameEngine.Ui.Widgets;

/// <summary>
/// Ties one side of a rect to a target: at a part of the target's extent (0 its left or bottom edge, 1 its right or top
/// edge) plus an offset in the units of the rect's parent. Changes take effect with the next layout.
/// </summary>
public sealed class AnchorPoint
{
    private Transform? _target;
    private float _relative;
    private int _absolute;
    private readonly UiRect _owner;

    internal AnchorPoint(UiRect owner, float relative) => (_owner, _relative) = (owner, relative);

    public Transform? Target
    {
        get => _target.OrNull();
        set
        {
            if (ReferenceEquals(_target, value))
                return;
            _target = value;
            TargetRect = value?.GetComponent<UiRect>();
            TargetRoot = TargetRect == null ? value?.GetComponent<UiRoot>() : null;
            Change();
        }
    }

    public float Relative
    {
        get => _relative;
        set
        {
            if (_relative == value)
                return;
            _relative = value;
            Change();
        }
    }

    public int Absolute
    {
        get => _absolute;
        set
        {
            if (_absolute == value)
                return;
            _absolute = value;
            Change();
        }
    }

    public void Set(Transform? target, float relative, int absolute)
    {
        Target = target;
        Relative = relative;
        Absolute = absolute;
    }

    public void Set(float relative, int absolute)
    {
        Relative = relative;
        Absolute = absolute;
    }

    internal int Version { get; private set; }

    private void Change()
    {
        Version++;
        _owner.NoteChange();
    }

    internal UiRect? TargetRect { get; private set; }

    internal UiRoot? TargetRoot { get; private set; }

    /// <summary>The target may have got its widget after it was set: look once more.</summary>
    internal void FindRect()
    {
        if (_target == null || TargetRect.Exists() || TargetRoot.Exists() || !_target.IsAlive)
            return;
        TargetRect = _target.GetComponent<UiRect>();
        TargetRoot = _target.GetComponent<UiRoot>();
    }
}

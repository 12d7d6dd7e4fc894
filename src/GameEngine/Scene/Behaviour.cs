namespace GameEngine.Scene;

/// <summary>A component that can be switched off by itself, apart from its object.</summary>
public abstract class Behaviour : Component
{
    private bool _enabled = true;

    public virtual bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            RefreshActivity();
        }
    }

    public override bool IsActiveAndEnabled => _enabled && base.IsActiveAndEnabled;
}

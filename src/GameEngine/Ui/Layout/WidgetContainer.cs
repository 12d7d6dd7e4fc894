using GameEngine.Scene;

namespace GameEngine.Ui.Layout;

/// <summary>Base of components that arrange or hold the widgets below their object.</summary>
public abstract class WidgetContainer : Behaviour
{
    /// <summary>A layout came due while the container was hidden.</summary>
    internal bool MissedLayout { get; set; }

    /// <summary>Arranges the children now.</summary>
    public virtual void Reposition()
    {
    }

    protected internal override void OnEnabled()
    {
        if (!MissedLayout)
            return;
        MissedLayout = false;
        UiLayout.Ask(this);
    }
}

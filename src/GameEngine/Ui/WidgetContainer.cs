using GameEngine.Scene;

namespace GameEngine.Ui;

/// <summary>Base of components that arrange or hold the widgets below their object.</summary>
public abstract class WidgetContainer : Behaviour
{
    /// <summary>Arranges the children now.</summary>
    public virtual void Reposition()
    {
    }
}

using Voxmoor.View;

namespace Voxmoor.Controller;

/// <summary>Owns an element that is shown and hidden without the view stack.</summary>
public abstract class BaseWidgetController<TBaseWidget> : UIElementController<TBaseWidget> where TBaseWidget : class, IBaseWidget
{
    public override void ShowView() => View.Show();

    public override void CloseView()
    {
        try
        {
            if (IsShown)
                View.Close();
        }
        catch (Exception e)
        {
            Log.Error($"BaseWidgetController.Close [Type: {GetType().Name}]", e);
        }
    }
}

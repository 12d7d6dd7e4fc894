using Testables;
using Voxmoor.Service.Localization;

namespace Voxmoor.View;

/// <summary>A part of the interface that is simply shown and hidden, without the view stack.</summary>
public abstract class BaseWidget(TestableSceneObject obj, ILocalizationService? localizationService)
    : UIElement(obj, localizationService), IBaseWidget
{
    public virtual void Show()
    {
        if (Obj.activeSelf)
            return;
        Obj.SetActive(true);
        UpdateLocalizationIfNeeded();
    }

    public virtual void Close() => Obj.SetActive(false);
}

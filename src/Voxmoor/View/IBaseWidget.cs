/*
 * Adds showing and closing on demand to a UI element.
 */
namespace Voxmoor.View;

public interface IBaseWidget : IUIElement
{
    void Show();

    void Close();
}

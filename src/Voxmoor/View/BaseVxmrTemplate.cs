using GameEngine.Ui.Widgets;
using Zorv.View;

namespace Voxmoor.View;

/// <summary>A window's template; tells which widgets are anchored to the screen.</summary>
public abstract class BaseVxmrTemplate : BaseTemplate
{
    public abstract Widget? GetFullscreenBackground();

    public abstract Widget? GetSafeArea();
}

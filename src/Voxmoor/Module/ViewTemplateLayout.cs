using GameEngine.Scene;
using GameEngine.Ui;

namespace Voxmoor.Module;

/// <summary>The layout that all full-screen windows share.</summary>
public class ViewTemplateLayout : Behaviour
{
    public Widget FullscreenBackground { get; set; } = null!;
    public Widget SafeArea { get; set; } = null!;
}

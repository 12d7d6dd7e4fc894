using GameEngine.Scene;

namespace Voxmoor.Templates;

/// <summary>
/// Stands on a template's root and says in which units it is drawn, so that looks come out equally large in all of them.
/// </summary>
public sealed class TemplateUnits : Component
{
    /// <summary>Interface units; the screen is at least 640 of them wide and 480 high.</summary>
    public const float Plain = 1;

    /// <summary>Message boxes and input dialogs, which a desktop shows at three quarters of their size.</summary>
    public const float Dialog = 4 / 3f;

    /// <summary>Typed windows are drawn for a screen of 1536 units and shown smaller.</summary>
    public const float Fine = 3.2f;

    /// <summary>The touch controls of the HUD, which are shown at 0.4 of their size.</summary>
    public const float Controls = 2.5f;

    /// <summary>Template units of one interface unit.</summary>
    public float Value { get; set; } = Plain;
}

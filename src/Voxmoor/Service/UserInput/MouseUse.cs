namespace Voxmoor.Service.UserInput;

/// <summary>What the right button does with what is in hand and in sight.</summary>
public enum MouseUse
{
    /// <summary>Builds or opens at once, and again while the button is held.</summary>
    Build,

    /// <summary>Eats or draws a bow while the button is held; a short click still opens what stands there.</summary>
    Hold,

    Throw,
}

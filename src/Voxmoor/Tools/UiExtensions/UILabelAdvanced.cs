using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>A label that says how a change of the language's font may touch it.</summary>
public class UILabelAdvanced : Label
{
    // The template's. A text or a window may have given the label another height since.
    private int _originalFontSize;
    private float _originalHeight;

    /// <summary>Whether the change may recolour the label.</summary>
    public bool ChangeFontColor { get; set; } = true;

    /// <summary>Whether <see cref="SetFontScale"/> may change the size.</summary>
    public bool ChangeFontSize { get; set; } = true;

    /// <summary>Whether the change goes through <see cref="SetFontScale"/>; otherwise it passes the label over.</summary>
    public bool SupportsFontChange { get; set; }

    /// <summary>Fits the letters to a part of the label's height; 1 brings the original size back.</summary>
    public void SetFontScale(float scale)
    {
        if (!ChangeFontSize)
            return;
        var fitting = (int)(_originalHeight * scale);
        FontSize = scale < 1 ? Math.Min(fitting, _originalFontSize) : scale > 1 ? Math.Max(fitting, _originalFontSize) : _originalFontSize;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (_originalFontSize, _originalHeight) = (FontSize, ExactSize.Y);
    }
}

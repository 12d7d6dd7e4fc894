using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>A label that says how a change of the language's font may touch it.</summary>
public class UILabelAdvanced : Label
{
    private int _originalFontSize = -1;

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
        if (_originalFontSize < 0)
            _originalFontSize = FontSize;
        if (scale == 1)
        {
            FontSize = _originalFontSize;
            return;
        }

        var fitting = (int)(Height * scale);
        if (scale < 1 ? fitting < FontSize : fitting > FontSize)
            FontSize = fitting;
    }
}

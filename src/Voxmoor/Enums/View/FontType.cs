namespace Voxmoor.Enums.View;

/// <summary>The two fonts that labels use.</summary>
public enum FontType
{
    Engine = 0,
    Ui = 1,
}

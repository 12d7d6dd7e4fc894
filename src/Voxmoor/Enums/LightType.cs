namespace Voxmoor.Enums;

/// <summary>The two kinds of light in every cell.</summary>
public enum LightType
{
    Sky = 0,
    Block = 1,
}

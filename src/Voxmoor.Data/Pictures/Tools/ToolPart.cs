namespace Voxmoor.Data.Pictures.Tools;

/// <summary>What a piece of a tool is made of; each has its own colours.</summary>
public enum ToolPart
{
    Grip,
    Head,
    Edge,
    Trim,
    Gem,
}

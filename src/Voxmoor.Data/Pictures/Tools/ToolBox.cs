namespace Voxmoor.Data.Pictures.Tools;

/// <summary>
/// A box of a tool, and at the same time its place in the tool's picture. Tools stand upright on 32 × 32 texels, 32 to a block,
/// the grip below; y counts from the lower edge. Blades look to the right.
/// </summary>
/// <param name="Thickness">Towards the viewer, in texels.</param>
public readonly record struct ToolBox(ToolPart Part, float X, float Y, float Width, float Height, float Thickness);

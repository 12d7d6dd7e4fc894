namespace Voxmoor.Model.View.WayPoints;

/// <summary>What the dialog for a way point shows.</summary>
public sealed class WayPointEditViewModel
{
    public Color Color { get; set; }
    public string? InputText { get; set; }
    public int MaxNameLength { get; set; }
    public Vector3i Position { get; set; }
    public string WindowName { get; set; } = "";

    /// <summary>The colour stays.</summary>
    public void Initialize(string windowName, Vector3i position, int maxNameLength) =>
        (WindowName, Position, MaxNameLength, InputText) = (windowName, position, maxNameLength, null);
}

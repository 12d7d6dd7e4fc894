namespace Voxmoor.View.Shared.ListItems;

/// <summary>On which side of its neighbour a row is placed: after is below.</summary>
public enum OrderSet
{
    After = 0,
    Before = 1,
}

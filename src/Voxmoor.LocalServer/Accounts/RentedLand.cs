namespace Voxmoor.LocalServer.Accounts;

/// <summary>A chunk that somebody has for himself until a time.</summary>
internal sealed class RentedLand
{
    public long Room { get; init; }
    public int X { get; init; }
    public int Z { get; init; }
    public long Owner { get; set; }
    public long Until { get; set; }
    public string Title { get; set; } = "";
}

/*
 * Holds a clan's settings and applicants as saved in the Book; accounts point to it by ClanId, so
 * no member list is kept here.
 */
using Voxmoor.Data;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>A clan; its members are the accounts that name it.</summary>
internal sealed class Clan
{
    public long Id { get; init; }
    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    public string Description { get; set; } = "";
    public string Language { get; set; } = "en";
    public int Level { get; set; } = 1;
    public long ImageId { get; set; }
    public bool IsClosed { get; set; }
    public bool IsAutoJoined { get; set; }
    public long CreatedAt { get; init; }
    public List<Applicant> Applicants { get; init; } = [];

    /// <summary>
    /// Follows from Level each time; JSON output includes it, but reading ignores it.
    /// </summary>
    public int MaxSize => Limits.ClanMembers(Level);
}

internal sealed record Applicant(long UserId, string Message, bool IsInvited, long CreatedAt);

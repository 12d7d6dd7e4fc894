/*
 * Turns a clan message into an immutable value that compares by its fields, with one shared Empty
 * value for the absence of a clan.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Multiplayer;

/// <summary>What the game shows of a clan.</summary>
public readonly record struct ClanInfo(
    string Description,
    long Id,
    bool IsAutoJoined,
    bool IsRecruitmentCancelled,
    string Language,
    int Level,
    long LogoId,
    int MaxSize,
    string Name,
    int Size,
    string Tag)
{
    /// <summary>Stands for "no clan" where a record with every field is needed.</summary>
    public static readonly pClan EmptyProtoClan = new()
    {
        Id = 0,
        ImageId = 0,
        Tag = "",
        Name = "",
        Description = "",
        Language = "",
        Size = 0,
        MaxSize = 0,
        Level = 0,
        IsAutoJoined = false,
        IsClosed = false,
    };

    public static readonly ClanInfo Empty = new(EmptyProtoClan);

    /// <summary>
    /// A null clan yields the same values as EmptyProtoClan, so the result equals Empty. IsClosed
    /// becomes IsRecruitmentCancelled.
    /// </summary>
    public ClanInfo(pClan? clan) : this(
        clan?.Description ?? "",
        clan?.Id ?? 0,
        clan?.IsAutoJoined ?? false,
        clan?.IsClosed ?? false,
        clan?.Language ?? "",
        clan?.Level ?? 0,
        (long)(clan?.ImageId ?? 0),
        clan?.MaxSize ?? 0,
        clan?.Name ?? "",
        clan?.Size ?? 0,
        clan?.Tag ?? "")
    {
    }

    /// <summary>
    /// Compares all the fields, so a clan with ID 0 but a name isn't empty.
    /// </summary>
    public bool IsEmpty => this == Empty;
}

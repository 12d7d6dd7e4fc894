/*
 * Gives the colours for a leaderboard row by its place, from a small table.
 */
namespace Voxmoor.Module.Leaderboard.View;

/// <summary>The first three places have colours of their own.</summary>
internal static class LeaderboardColors
{
    public static readonly Color OtherPlayers = Color.FromBytes(0, 96, 186);

    /// <summary>
    /// The entry at 0 serves all places without colours of their own; entries 1 to 3 belong to the
    /// places with those numbers.
    /// </summary>
    private static readonly (Color OwnRow, Color Icon, Color OwnText)[] Places =
    [
        (Color.FromBytes(11, 151, 41), Color.FromBytes(0, 132, 255), Color.FromBytes(185, 255, 25)),
        (Color.FromBytes(255, 150, 0), Color.FromBytes(252, 239, 0), Color.FromBytes(255, 221, 0)),
        (Color.FromBytes(106, 153, 197), Color.FromBytes(171, 206, 238), Color.FromBytes(214, 232, 254)),
        (Color.FromBytes(210, 78, 6), Color.FromBytes(255, 116, 41), Color.FromBytes(255, 157, 0)),
    ];

    /// <summary>
    /// Place 2 takes entry 2, while 0, 7 or a negative number takes entry 0, so the index stays
    /// inside the table.
    /// </summary>
    public static (Color OwnRow, Color Icon, Color OwnText) Of(long place) => Places[place is >= 1 and <= 3 ? place : 0];
}

using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>What players may call themselves and their things.</summary>
internal static class Names
{
    public static ActionError? Check(Realm realm, string nickname, Account? owner = null) =>
        Check(nickname, Settings.MinNickname, Settings.MaxNickname, ActionError.InvalidNickname)
        ?? (realm.Accounts.IsNameFree(nickname.Trim(), owner) ? null : ActionError.DuplicateNickname);

    /// <summary>The name itself, or with a number when somebody has it already.</summary>
    public static string MakeFree(Realm realm, string name, Account owner)
    {
        var free = name;
        for (var number = 2; !realm.Accounts.IsNameFree(free, owner); number++)
            free = $"{name[..Math.Min(name.Length, Settings.MaxNickname - 4)]}{number}";
        return free;
    }

    /// <param name="malformed">The refusal for a wrong length or sign.</param>
    public static ActionError? Check(string text, int shortest, int longest, ActionError malformed)
    {
        // Blanks around it don't fill a name, but they take room.
        if (text.Trim().Length < shortest || text.Length > longest || !text.All(PlayerTexts.IsNameSymbol))
            return malformed;
        return PlayerTexts.HasBadWord(text) ? ActionError.BadWord : null;
    }
}

using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>What players may call themselves and their things.</summary>
internal static class Names
{
    public static ActionError? Check(Realm realm, string nickname, Account? owner = null)
    {
        var name = nickname.Trim();
        if (name.Length is < Settings.MinNickname or > Settings.MaxNickname || !IsPlain(name))
            return ActionError.InvalidNickname;
        return realm.Accounts.IsNameFree(name, owner) ? null : ActionError.DuplicateNickname;
    }

    /// <summary>The name itself, or with a number when somebody has it already.</summary>
    public static string MakeFree(Realm realm, string name)
    {
        var free = name;
        for (var number = 2; !realm.Accounts.IsNameFree(free, null); number++)
            free = $"{name[..Math.Min(name.Length, Settings.MaxNickname - 4)]}{number}";
        return free;
    }

    /// <summary>Letters, digits, blanks and a few marks: nothing that a label could take for more than text.</summary>
    public static bool IsPlain(string text) => text.All(c => char.IsLetterOrDigit(c) || c is ' ' or '\'' or '-' or '.' or '`');
}

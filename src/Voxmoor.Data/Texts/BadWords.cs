namespace Voxmoor.Data.Texts;

/// <summary>
/// The words of all offered languages, in small letters. Everybody reads everybody, so all lists hold at once, and nothing is listed
/// that is an everyday word in one of these languages.
/// </summary>
internal static class BadWords
{
    /// <summary>Bad with any ending.</summary>
    public static readonly string[] Stems =
    [
        "fuck", "shit", "bitch", "bastard", "asshole", "cunt", "whore", "slutty", "nigg", "faggot", "motherf",
        "scheiss", "scheiß", "arschloch", "hurensohn", "wichser", "fotze",
        "сука", "хуй", "хуя", "пизд", "блядь", "бляд", "єбан", "ебан", "підар", "пидор", "мудак",
        "mierda", "gilipollas", "cabrón", "pendej", "maricón",
        "putain", "connard", "connasse", "enculé", "salopard",
        "vaffanculo", "stronz", "puttan", "coglion",
        "caralho", "buceta", "arrombad",
        "knulla", "fitta", "horunge", "rövhål",
    ];

    /// <summary>Bad only as they stand: harmless words begin like them.</summary>
    public static readonly string[] Words =
        ["sluts", "puta", "putas", "puto", "joder", "coño", "merde", "salope", "cazzo", "merda", "porra", "foda", "kuk"];

    /// <summary>Of scripts in which words aren't set apart: bad wherever they stand.</summary>
    public static readonly string[] Unspaced =
    [
        "他妈的", "操你", "傻逼", "婊子", "王八蛋",
        "くそったれ", "クソ野郎", "まんこ", "ちんこ", "ファック",
        "씨발", "개새끼", "병신", "좆", "지랄",
    ];
}

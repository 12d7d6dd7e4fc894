using System.Security.Cryptography;

namespace Voxmoor.Controller.Shared.Options;

/// <summary>What is stored of the parental password: a salted, slow digest.</summary>
public static class ParentalPassword
{
    private const string Mark = "P2";
    private const int SaltSize = 16;
    private const int DigestSize = 32;
    private const int Rounds = 100_000;

    public static string Digest(string password) => Digest(password, RandomNumberGenerator.GetBytes(SaltSize));

    /// <summary>Also knows the plain digests that earlier versions stored.</summary>
    public static bool Matches(string password, string stored) => stored.Split(':') is [Mark, var salt, _]
        ? Digest(password, Convert.FromHexString(salt)) == stored
        : Tools.Tools.GenerateMD5(password) == stored;

    private static string Digest(string password, byte[] salt)
    {
        var digest = Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, DigestSize);
        return $"{Mark}:{Convert.ToHexString(salt)}:{Convert.ToHexString(digest)}";
    }
}

/*
 * Creates random keys and numbers, and hashes keys and passwords so that only the hashes need
 * storing. Keys get one plain SHA-256, passwords a salted, slow derivation, and each kind has its
 * own check.
 */
using System.Security.Cryptography;
using System.Text;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>Makes, hashes and compares keys and passwords.</summary>
internal static class Secrets
{
    /// <summary>
    /// Not stored with the hash: another value would make every password hashed before fail.
    /// </summary>
    private const int Rounds = 100_000;

    public static string NewKey() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(24));

    /// <summary>
    /// Clears the sign bit, then sets the lowest, so the result is positive, odd and never 0.
    /// </summary>
    public static long NewNumber() => BitConverter.ToInt64(RandomNumberGenerator.GetBytes(8)) & long.MaxValue | 1;

    /// <summary>For long random values: nothing to guess, so one round is enough.</summary>
    public static string Hash(string key) => Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(key)));

    public static bool IsKey(string key, string hash) =>
        CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(Hash(key)), Encoding.ASCII.GetBytes(hash));

    public static string HashPassword(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return Convert.ToBase64String(salt) + ":" + Convert.ToBase64String(Stretch(password, salt));
    }

    public static bool IsPassword(string password, string? hash)
    {
        // Also covers null, an account without a password. Base64 has no colon, so a stored hash
        // splits into exactly two parts.
        if (hash?.Split(':') is not [var salt, var expected])
            return false;
        return CryptographicOperations.FixedTimeEquals(Stretch(password, Convert.FromBase64String(salt)), Convert.FromBase64String(expected));
    }

    private static byte[] Stretch(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);
}

using System.Security.Cryptography;
using System.Text;

namespace Zorv.Tools;

public static class Encrypter
{
    /// <summary>The digest that tells whether a cached download has changed: upper-case hexadecimal pairs joined by "-".</summary>
    public static string ToSHA1(string t) => BitConverter.ToString(SHA1.HashData(Encoding.UTF8.GetBytes(t)));
}

/*
 * Reads one HTTP request from a stream: first the head up to its blank line, then a body of
 * exactly the announced length. Malformed or oversized input ends in an HttpRequestException with
 * the status to answer, while a stream that ends early throws an EndOfStreamException.
 */
using System.Net;
using System.Text;

namespace Voxmoor.LocalServer.Web;

/// <summary>One request of a browser or of the game.</summary>
/// <param name="Path">Without the query.</param>
internal sealed record HttpRequest(string Method, string Path, string ContentType, byte[] Body, IPAddress Sender)
{
    private const int MostHeadBytes = 16 << 10;

    public string Query { get; private init; } = "";

    /// <exception cref="HttpRequestException">The request is refused, with the status of the answer.</exception>
    public static async Task<HttpRequest> ReadAsync(Stream stream, IPAddress sender, int mostBodyBytes, CancellationToken cancellation)
    {
        // ReadHeadAsync asks for single bytes, which would be slow without a buffer. The body must
        // come from the same buffer, as its start may already be in there.
        var input = new BufferedStream(stream);
        var lines = (await ReadHeadAsync(input, cancellation)).Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        if (lines is not [var first, ..] || first.Split(' ') is not [var method, var target, _])
            throw Refusal(HttpStatusCode.BadRequest);
        if (Header(lines, "Transfer-Encoding") is not null)
            throw Refusal(HttpStatusCode.LengthRequired);
        if (!long.TryParse(Header(lines, "Content-Length") ?? "0", out var length) || length < 0)
            throw Refusal(HttpStatusCode.BadRequest);
        // Checked before the array is made, so that an announced length alone can't claim more
        // memory than allowed.
        if (length > mostBodyBytes)
            throw Refusal(HttpStatusCode.RequestEntityTooLarge);
        var body = new byte[length];
        await input.ReadExactlyAsync(body, cancellation);
        // Only the first question mark splits: "/share?u=a?b" gives the path "/share" and the
        // query "u=a?b".
        var address = target.Split('?', 2);
        return new HttpRequest(method, address[0], Header(lines, "Content-Type") ?? "", body, sender) { Query = address.ElementAtOrDefault(1) ?? "" };
    }

    private static async Task<string> ReadHeadAsync(Stream input, CancellationToken cancellation)
    {
        var head = new byte[MostHeadBytes];
        for (var length = 1; length <= head.Length; length++)
        {
            await input.ReadExactlyAsync(head.AsMemory(length - 1, 1), cancellation);
            if (head.AsSpan(0, length).EndsWith("\r\n\r\n"u8))
                return Encoding.Latin1.GetString(head, 0, length);
        }

        throw Refusal(HttpStatusCode.RequestHeaderFieldsTooLarge);
    }

    /// <summary>
    /// Of repeated headers the first counts. Null means that the header is absent, an empty string
    /// that it has no value.
    /// </summary>
    private static string? Header(string[] lines, string name) =>
        Array.Find(lines, line => line.StartsWith($"{name}:", StringComparison.OrdinalIgnoreCase))?[(name.Length + 1)..].Trim();

    private static HttpRequestException Refusal(HttpStatusCode status) => new($"{status}", null, status);
}

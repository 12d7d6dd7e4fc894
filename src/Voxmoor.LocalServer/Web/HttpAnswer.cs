/*
 * Builds a complete HTTP/1.1 answer in memory and writes it in one go, so that the head can state
 * the body's exact length before the connection ends.
 */
using System.Net;
using System.Text;

namespace Voxmoor.LocalServer.Web;

internal sealed record HttpAnswer(HttpStatusCode Status, string ContentType, byte[] Body)
{
    public static HttpAnswer Text(string text, string kind = "plain") => new(HttpStatusCode.OK, $"text/{kind}; charset=utf-8", Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Takes the 200 answer and swaps its status: NotFound gives status 404 and the body
    /// "NotFound".
    /// </summary>
    public static HttpAnswer Refusal(HttpStatusCode status) => Text($"{status}") with { Status = status };

    public async Task WriteAsync(Stream stream, CancellationToken cancellation)
    {
        var head = $"HTTP/1.1 {(int)Status} {Status}\r\nContent-Type: {ContentType}\r\nContent-Length: {Body.Length}\r\n" +
                   "Cache-Control: no-store\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. Body], cancellation);
    }
}

using System.Text;
using GameEngine.Platform;
using Zorv;

namespace Shared.NetworkTools;

/// <summary>Uploads a form with one file, on a thread of its own.</summary>
public class BlockingPostWebRequest(string postRequestUrl, IReadOnlyList<(string Name, string? Value)>? requestData, string requestText, Action? callback)
{
    private readonly IReadOnlyList<(string Name, string? Value)> _requestData = requestData ?? [];

    /// <param name="text">The content of the file.</param>
    /// <param name="callback">Called on the upload's thread when the server has accepted it.</param>
    public static void SendDataAsync(string url, IReadOnlyList<(string Name, string? Value)>? data, string text, Action? callback)
    {
        var request = new BlockingPostWebRequest(url, data, text, callback);
        new Thread(request.SendData) { IsBackground = true, Name = "Upload" }.Start();
    }

    public void SendData()
    {
        try
        {
            UploadDataToServer();
            callback?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error("Failed to SendData", e);
        }
    }

    private string UploadDataToServer()
    {
        var boundary = new string('-', 28) + DateTime.Now.Ticks.ToString("x");
        using var request = new HttpRequestMessage(HttpMethod.Post, postRequestUrl) { Content = new ByteArrayContent(MakeBody(boundary)) };
        request.Content.Headers.TryAddWithoutValidation("Content-Type", $"multipart/form-data; boundary={boundary}");
        using var response = Web.Client.Send(request);
        response.EnsureSuccessStatusCode();
        using var reader = new StreamReader(response.Content.ReadAsStream());
        return reader.ReadToEnd();
    }

    // The server expects exactly this form, the semicolons behind the names included.
    private byte[] MakeBody(string boundary)
    {
        var body = new StringBuilder();
        foreach (var (name, value) in _requestData)
            body.Append($"\r\n--{boundary}\r\nContent-Disposition: form-data; name=\"{name}\";\r\n\r\n{value}");
        body.Append($"\r\n--{boundary}\r\nContent-Disposition: form-data; name=\"data\"; filename=\"data\"\r\n");
        body.Append($"Content-Type: application/octet-stream\r\n\r\n{requestText}\r\n--{boundary}--\r\n");
        return Encoding.UTF8.GetBytes(body.ToString());
    }
}

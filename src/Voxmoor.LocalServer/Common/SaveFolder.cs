using System.Text;
using System.Text.Json;
using Google.Protobuf;

namespace Voxmoor.LocalServer.Common;

/// <summary>
/// The folder with accounts and maps. A save replaces all of its files or none, wherever the process is killed: drafts are
/// written first, then a list of the drafts, and from that moment on the renaming is finished even by the next start.
/// Each file has a spare copy of the same save, so that restoring one file never mixes two moments of the game.
/// </summary>
internal sealed class SaveFolder : IDisposable
{
    private const string Spare = ".spare", Draft = ".next";

    private readonly string _root;
    private readonly ILog _log;
    private readonly FileStream? _lock;

    public SaveFolder(string root, ILog log)
    {
        (_root, _log) = (root, log);
        Directory.CreateDirectory(root);
        try
        {
            _lock = new FileStream(Path.Combine(root, "in-use"), FileMode.Create, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            log.Write("Another server uses the same folder: this one forgets everything when it stops.");
            return;
        }
        FinishSave();
    }

    /// <summary>A damaged file was met; true when its spare copy was whole. Raised on the reading thread.</summary>
    public event Action<bool>? Damaged;

    /// <summary>False when another server writes to this folder.</summary>
    public bool IsWritable => _lock != null;

    private string DraftList => Path.Combine(_root, "unfinished-save");

    /// <summary>Reads a file, or its spare copy when the file is damaged. Null when there is nothing to be had.</summary>
    /// <param name="parse">Throws for damaged content.</param>
    /// <param name="salvage">Makes sound content of what is left, when both copies are damaged.</param>
    public T? Read<T>(string path, Func<byte[], T> parse, Func<byte[], byte[]>? salvage = null) where T : class
    {
        byte[]? content = Load(path), spare = Load(path + Spare);
        if (content == null && spare == null)
            return null;
        // Not every format notices that its end is missing.
        var isCut = content != null && spare != null && content.Length < spare.Length && spare.AsSpan().StartsWith(content);
        if (!isCut && Try(parse, content) is { } value)
            return value;

        var restored = Try(parse, spare);
        var sound = restored != null ? spare : salvage == null ? null : Try(salvage, content) ?? Try(salvage, spare);
        if (IsWritable)
        {
            PutAside(path);
            if (restored == null)
                PutAside(path + Spare);
            if (sound != null)
                PrivateFile.Write(path, sound);
        }
        _log.Write($"{Path.GetRelativePath(_root, path)} is damaged and was put aside; "
            + (restored != null ? "its spare copy was taken." : "there is no whole copy."));
        Damaged?.Invoke(restored != null);
        return restored ?? Try(parse, sound);
    }

    /// <summary>One save at a time. Throws when the disk refuses; the last save then still holds.</summary>
    public void Write(IReadOnlyList<SavedFile> files)
    {
        if (!IsWritable)
            return;
        FinishSave();
        if (files.Count == 0)
            return;
        var paths = new List<string>();
        foreach (var file in files)
        {
            var content = file.Content();
            Directory.CreateDirectory(Path.GetDirectoryName(file.Path)!);
            foreach (var path in (ReadOnlySpan<string>)[file.Path, file.Path + Spare])
            {
                PrivateFile.Write(path + Draft, content);
                paths.Add(Path.GetRelativePath(_root, path));
            }
        }
        PrivateFile.Write(DraftList, Encoding.UTF8.GetBytes(string.Join('\n', paths)));
        FinishSave();
        foreach (var file in files)
            file.Written();
    }

    public void Dispose() => _lock?.Dispose();

    private void FinishSave()
    {
        if (!File.Exists(DraftList))
            return;
        foreach (var name in File.ReadAllLines(DraftList))
        {
            var path = Path.Combine(_root, name);
            if (File.Exists(path + Draft))
                File.Move(path + Draft, path, overwrite: true);
        }
        File.Delete(DraftList);
    }

    private static byte[]? Load(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    private static T? Try<T>(Func<byte[], T> parse, byte[]? content) where T : class
    {
        try
        {
            return content == null ? null : parse(content);
        }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException or JsonException or InvalidProtocolBufferException)
        {
            return null;
        }
    }

    /// <summary>Never overwrites what could still be repaired by hand.</summary>
    private static void PutAside(string path)
    {
        if (File.Exists(path))
            File.Move(path, $"{path}.{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}.damaged", overwrite: true);
    }
}

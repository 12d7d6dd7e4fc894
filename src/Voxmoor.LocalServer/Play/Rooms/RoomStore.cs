using System.Collections.Concurrent;
using Google.Protobuf;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Keeps a map between two starts of the server: its changed chunks, what is in them, and the animals that somebody cares for.</summary>
internal sealed class RoomStore(Room room, SavedLand land, ILog log)
{
    /// <summary>Who builds for hours must not learn it at the next start.</summary>
    public const string Warning = "This map can't be saved at the moment. Is the disk full?";

    private readonly ConcurrentDictionary<string, byte[]> _written = [];
    private bool _isFailing;

    public Task Writing { get; private set; } = Task.CompletedTask;

    public void Load()
    {
        foreach (var record in Read(ContainersFile, pBlockEntity.Parser))
            room.Containers.Restore(record);
        foreach (var record in Read(BeingsFile, pMapEntity.Parser))
            room.Life.Restore(record);
    }

    private string ContainersFile => Path.Combine(land.Folder, "containers");
    private string BeingsFile => Path.Combine(land.Folder, "beings");

    /// <summary>Collects what has changed and writes it away from the game's thread; what fails is tried again the next time.</summary>
    public void Save()
    {
        var writes = room.Chunks.Unsaved().Select(land.Save).ToList();
        Add(ContainersFile, room.Containers.ToRecords());
        Add(BeingsFile, room.Life.ToRecords());
        if (writes.Count > 0)
            Writing = Writing.ContinueWith(_ => Write(writes), TaskScheduler.Default);

        void Add(string path, IEnumerable<IMessage> records)
        {
            var stream = new MemoryStream();
            foreach (var record in records)
                record.WriteDelimitedTo(stream);
            var content = stream.ToArray();
            if (!content.AsSpan().SequenceEqual(_written.GetValueOrDefault(path)))
            {
                writes.Add(() =>
                {
                    PrivateFile.Write(path, content);
                    _written[path] = content;
                });
            }
        }
    }

    private void Write(List<Action> writes)
    {
        try
        {
            Directory.CreateDirectory(land.Folder);
            foreach (var write in writes)
                write();
            _isFailing = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Write($"A map could not be saved: {e.Message}");
            if (!_isFailing)
                room.Realm.Loop.Post(() => room.Players.Values.ToList().ForEach(player => player.Whisper(Line.Plain(Warning))));
            _isFailing = true;
        }
    }

    private IEnumerable<T> Read<T>(string path, MessageParser<T> parser) where T : IMessage<T>
    {
        var records = new List<T>();
        if (!File.Exists(path))
            return records;
        var content = _written[path] = File.ReadAllBytes(path);
        var stream = new MemoryStream(content);
        try
        {
            while (stream.Position < stream.Length)
                records.Add(parser.ParseDelimitedFrom(stream));
        }
        catch (InvalidProtocolBufferException)
        {
            File.Copy(path, path + ".damaged", overwrite: true);
            log.Write($"Only {records.Count} records could be read from {Path.GetFileName(path)}; a copy was put aside.");
        }
        return records;
    }
}

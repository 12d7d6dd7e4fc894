using System.Collections.Concurrent;
using Google.Protobuf;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// Keeps a map between two starts of the server: its changed chunks, what is in them, what lies on the ground, and the animals.
/// </summary>
internal sealed class RoomStore(Room room, SavedLand land, SaveFolder folder)
{
    /// <summary>Without the files that are being written, or for which that broke off: they may hold either content.</summary>
    private readonly ConcurrentDictionary<string, byte[]> _written = [];

    private string ContainersFile => Path.Combine(land.Folder, "containers");
    private string BeingsFile => Path.Combine(land.Folder, "beings");

    public void Load()
    {
        foreach (var record in Read(ContainersFile, pBlockEntity.Parser, record => record.ChunkPosition != null))
            room.Containers.Restore(record);
        // The latest first: what the others drop gets numbers that nobody has.
        foreach (var record in Read(BeingsFile, pMapEntity.Parser, record => record.Position != null).OrderBy(record => record.EntityId))
            room.Life.Restore(record);
    }

    /// <summary>The map's files that have changed. Its sky is written into the accounts' book, to be saved in the same step.</summary>
    public List<SavedFile> Unsaved()
    {
        room.Realm.Accounts.Book.Skies[room.Id] = room.Sky;
        var files = room.Chunks.Unsaved().Select(land.Save).ToList();
        Add(ContainersFile, Join(room.Containers.ToRecords()));
        Add(BeingsFile, Join(room.Life.ToRecords()));
        return files;

        void Add(string path, byte[] content)
        {
            if (_written.TryGetValue(path, out var written) && content.AsSpan().SequenceEqual(written))
                return;
            _written.TryRemove(path, out _);
            files.Add(new SavedFile(path, () => content, () => _written[path] = content));
        }
    }

    private static byte[] Join(IEnumerable<IMessage> records)
    {
        var stream = new MemoryStream();
        foreach (var record in records)
            record.WriteDelimitedTo(stream);
        return stream.ToArray();
    }

    private List<T> Read<T>(string path, MessageParser<T> parser, Func<T, bool> isWhole) where T : IMessage<T>
    {
        var all = folder.Read(path, content => Split(content, out var isComplete) is var records && isComplete ? records : throw new InvalidDataException(),
            content => Join(Split(content, out _).Cast<IMessage>())) ?? [];
        _written[path] = Join(all.Cast<IMessage>());
        return all;

        // The records up to the first damaged one.
        List<T> Split(byte[] content, out bool isComplete)
        {
            var records = new List<T>();
            var stream = new MemoryStream(content);
            isComplete = true;
            try
            {
                while (stream.Position < stream.Length && parser.ParseDelimitedFrom(stream) is var record && (isComplete = isWhole(record)))
                    records.Add(record);
            }
            catch (InvalidProtocolBufferException)
            {
                isComplete = false;
            }
            return records;
        }
    }
}

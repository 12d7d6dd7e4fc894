using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>
/// Saves accounts, players and maps as of one moment, so that nothing can be both in a chest and in a pocket. Tells the
/// players when saving fails or a file was damaged. Used on the game's thread.
/// </summary>
internal sealed class Saver
{
    public static readonly Line FailureWarning = new("Server/SavingFails");
    public static readonly Line RestoredNotice = new("Server/SpareCopyTaken");
    public static readonly Line LossNotice = new("Server/SavedFileLost");

    private const long IntervalMs = 10_000;

    private readonly Realm _realm;
    private readonly HashSet<long> _told = [];
    private Line? _notice;
    private long _savedAt = Environment.TickCount64;
    private bool _isFailing;

    public Saver(Realm realm)
    {
        _realm = realm;
        realm.Folder.Damaged += isRestored => realm.Loop.Post(() => Announce(isRestored ? RestoredNotice : LossNotice));
    }

    /// <summary>Ends when the latest save is on the disk or has failed.</summary>
    public Task Writing { get; private set; } = Task.CompletedTask;

    public void Tick()
    {
        if (Writing.IsCompleted && Environment.TickCount64 - _savedAt >= IntervalMs)
            Save();
    }

    /// <summary>Copies what has changed and writes it away from the game's thread; what fails is part of the next save.</summary>
    public Task Save()
    {
        // The save before decides what still counts as changed.
        Writing.Wait();
        _savedAt = Environment.TickCount64;
        if (!_realm.Folder.IsWritable)
            return Writing;
        // Maps first: they write their players into the accounts.
        List<SavedFile> files = [.. _realm.Rooms.Unsaved(), .. _realm.Accounts.Unsaved()];
        return Writing = Task.Factory.StartNew(() => Write(files), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    /// <summary>Each player hears of damage once.</summary>
    public void Tell(Session session)
    {
        if (_notice != null && _told.Add(session.Account!.Id))
            session.Send(new pNotificationEvent { Body = _notice.For(session.Account) });
    }

    private void Announce(Line notice)
    {
        if (_notice == notice || _notice == LossNotice)
            return;
        _notice = notice;
        _told.Clear();
        foreach (var session in _realm.Online.Values)
            Tell(session);
    }

    private void Write(List<SavedFile> files)
    {
        try
        {
            _realm.Folder.Write(files);
            _isFailing = false;
        }
        catch (Exception e)
        {
            _realm.Log.Write($"The game could not be saved: {(e is IOException or UnauthorizedAccessException ? e.Message : e)}");
            if (!_isFailing)
                _realm.Loop.Post(WarnOfFailure);
            _isFailing = true;
        }
    }

    /// <summary>Tells everybody online, since all that they build from now on may be lost.</summary>
    private void WarnOfFailure()
    {
        foreach (var session in _realm.Online.Values)
            session.Player?.Whisper(FailureWarning);
    }
}

using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>The whole game behind the connections. Everything in here happens on the game's thread.</summary>
internal sealed class Realm : IDisposable
{
    public const int ServerId = 1;
    private const long LoginPatience = 30_000;

    private readonly HashSet<Session> _sessions = [];
    private readonly TimeSpan _calendarShift;
    private int _tick;

    public Realm(LocalServerOptions options, ILog log, Action<Session, pMessage> answer)
    {
        Answer = answer;
        Options = options;
        Random = new Random(options.Seed.GetHashCode());
        Log = log;
        _calendarShift = options.Date?.ToDateTime(TimeOnly.MinValue) - DateTime.Today ?? TimeSpan.Zero;
        Festival = Festival.At(Now);
        Loop = new GameThread(Tick, log);
        Folder = new SaveFolder(options.DataFolder, log);
        Saver = new Saver(this);
        Accounts = new AccountStore(options.DataFolder, Folder);
        Workers = new Workers(log);
        People = new People(this);
        Letters = new Letters(this);
        Privilege = new Privilege(options.Privileged, Accounts, log);
        Absences = new Absences(this);
        Rooms = new RoomList(this);
        Shops = new Shops();
        Leaderboards = new Leaderboards(this);
        Loop.Start();
    }

    /// <summary>Carries out a request, on the game's thread.</summary>
    public Action<Session, pMessage> Answer { get; set; }

    public LocalServerOptions Options { get; }
    public ILog Log { get; }
    public Random Random { get; }
    public SaveFolder Folder { get; }
    public Saver Saver { get; }
    public AccountStore Accounts { get; }
    public Passwords Passwords { get; } = new();
    public Workers Workers { get; }
    public People People { get; }
    public Letters Letters { get; }
    public Privilege Privilege { get; }
    public Absences Absences { get; }
    public RoomList Rooms { get; }
    public Shops Shops { get; }
    public Leaderboards Leaderboards { get; }
    public Festival Festival { get; private set; }
    public GameThread Loop { get; }

    /// <summary>The time of the festivals' calendar.</summary>
    public DateTime Now => DateTimeOffset.FromUnixTimeMilliseconds(Clock.Now).LocalDateTime + _calendarShift;

    /// <summary>Set as soon as the web side listens.</summary>
    public WebLinks Links { get; set; } = WebLinks.None;

    /// <summary>False when another server uses the same folder.</summary>
    public bool OwnsFolder => Folder.IsWritable;

    /// <summary>
    /// Of the map that was entered last. After a lost connection a client still shows its map, and pings before it is known again:
    /// another time would make the sun jump.
    /// </summary>
    public Clock? LatestClock { get; set; }

    /// <summary>Who is logged in, by account.</summary>
    public Dictionary<long, Session> Online { get; } = [];

    public Session Open(Connection connection)
    {
        var session = new Session(this, connection);
        Loop.Post(() => _sessions.Add(session));
        return session;
    }

    public void Take(Session session, pMessage message)
    {
        // Pings measure the connection, so they are answered at once and don't wait in the queue.
        if (message.Type == pMessage.Types.Type.PingAction && session.IsSetUp)
        {
            session.TellTime(message.PingAction.Time);
            Loop.Post(() => LearnedTime(session));
            return;
        }
        Loop.Post(() => Answer(session, message));
    }

    /// <summary>By the server's time the client counts how long a festival lasts: it must know it first.</summary>
    private void LearnedTime(Session session)
    {
        if (session.KnowsTime)
            return;
        session.KnowsTime = true;
        AnnounceFestival(session);
    }

    /// <summary>Whoever knew an earlier festival also gets a note about the new one.</summary>
    public void AnnounceFestival(Session session)
    {
        if (session is not { KnowsTime: true, Account: { } account })
            return;
        session.Send(Festival.Describe(Now, account));
        if (account.KnownFestival == Festival.End)
            return;
        if (account.KnownFestival != null)
            People.Notify(account, pNotification.FestStarted, new Line("Server/FestivalBegun", Festival.Name));
        account.KnownFestival = Festival.End;
    }

    public void Close(Session session) => Loop.Post(() =>
    {
        _sessions.Remove(session);
        Absences.Begin(session);
    });

    public void Dispose()
    {
        var saving = Loop.Ask(() =>
        {
            // Else the player who is logged out last would win.
            Rooms.BreakOffRounds();
            foreach (var session in _sessions.ToArray())
            {
                session.LogOut();
                session.Connection.Close();
            }
            Absences.EndAll();
            return Saver.Save();
        });
        // The last tick can take long on a busy computer. Without it, what players built would be lost.
        if (saving.Wait(TimeSpan.FromSeconds(30)))
            saving.Result.Wait();
        Loop.Dispose();
        Workers.Dispose();
        Folder.Dispose();
    }

    private void Tick()
    {
        // First: a map whose tick fails again and again must not keep the game from being saved.
        Saver.Tick();
        Leaderboards.Tick();
        Rooms.Tick();
        Absences.EndOverdue();
        if (++_tick % 100 != 0)
            return;
        if (Festival.End <= Now)
        {
            Festival = Festival.At(Now);
            foreach (var session in Online.Values)
                AnnounceFestival(session);
        }
        foreach (var session in _sessions)
        {
            if (!session.HasLoggedIn && Clock.Now - session.Since > LoginPatience)
                session.Connection.Close();
        }
    }
}

using Google.Protobuf;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Net;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>Brings news from players and clans at once to who is online, and to everybody else at his next login.</summary>
internal sealed class Letters(Realm realm)
{
    /// <summary>The oldest give way, as in a client's own history.</summary>
    public const int MostFromOne = 50, Most = 300;

    /// <param name="from">The account or the clan that the news comes from.</param>
    public void Send(Account to, long from, IMessage news)
    {
        if (realm.Online.TryGetValue(to.Id, out var session))
        {
            session.Send(news);
            return;
        }
        var letters = to.Letters;
        letters.Add(new Letter(from, Envelope.Pack(news)));
        if (letters.Count(letter => letter.From == from) > MostFromOne)
            letters.RemoveAt(letters.FindIndex(letter => letter.From == from));
        if (letters.Count > Most)
            letters.RemoveAt(0);
    }

    /// <summary>Hands over what has waited. The client must know the player's friends already.</summary>
    public void Deliver(Session session)
    {
        var letters = session.Account!.Letters;
        if (letters.Count == 0)
            return;
        foreach (var letter in letters)
        {
            if (Envelope.PayloadOf(pMessage.Parser.ParseFrom(letter.Message)) is { } news)
                session.Send(news);
        }
        letters.Clear();
    }

    /// <summary>Who ends a friendship or leaves a clan hears no more from it.</summary>
    public static void Discard(Account to, long from) => to.Letters.RemoveAll(letter => letter.From == from);
}

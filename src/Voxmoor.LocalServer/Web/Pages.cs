/*
 * Builds the HTML pages that a browser gets from the local server. AnswerAsync picks a page by its
 * path, Page wraps each text in a paragraph, and Frame adds the shared layout and the status. Page
 * and Frame insert their texts as raw HTML, so text from elsewhere has to be encoded before it
 * reaches them, as Folder, WriteShare and List do. The notice board reads live game state and is
 * therefore written through the realm's loop, whereas the other pages are put together right where
 * the request is handled.
 */
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Http;
using Voxmoor.LocalServer.Play;

namespace Voxmoor.LocalServer.Web;

/// <summary>What the game's links lead to.</summary>
internal sealed class Pages(Realm realm)
{
    /// <summary>
    /// Constants, because AnswerAsync uses them as patterns. They start with a slash, since they
    /// are appended to an address that has none at its end.
    /// </summary>
    public const string Home = "/", Forum = "/forum", Help = "/help", Store = "/store", Terms = "/terms", Privacy = "/privacy";
    public const string News = "/news", Videos = "/videos", Share = "/share";

    /// <summary>
    /// The limit for each list on the notice board, not for the page as a whole.
    /// </summary>
    private const int MostListed = 100;

    /// <summary>
    /// Not an interpolated string, so the braces of the CSS can stand as they are. Frame inserts
    /// the finished text.
    /// </summary>
    private const string Style = """
        body { font: 18px/1.5 sans-serif; max-width: 36em; margin: 3em auto; padding: 0 1em; background: #2b3440; color: #eee }
        h1, h2 { color: #ffc857 } a { color: #8fd3ff } nav a { margin-right: 1em } code { background: #1c232c; padding: 0 .3em; overflow-wrap: anywhere }
        """;

    /// <summary>
    /// Already HTML: encoding it once more would show its tags. The full path lets a player find
    /// the folder even if the option holds a relative one.
    /// </summary>
    private string Folder => $"<code>{WebUtility.HtmlEncode(Path.GetFullPath(realm.Options.DataFolder))}</code>";

    public static WebLinks LinksAt(string address) =>
        new(address + Home, address + Forum, address + News, address + Videos, $"{address}{Store}/details", address + Help);

    /// <summary>
    /// The arms are tried from the top, and the first one ignores the path: a POST gets 405 even
    /// where no page exists. Paths must match exactly, case included, so "/Help" and "/help/" both
    /// end in the 404 at the bottom.
    /// </summary>
    public async Task<IResult> AnswerAsync(HttpRequest request) => request.Path.Value switch
    {
        _ when request.Method != "GET" => Results.StatusCode(StatusCodes.Status405MethodNotAllowed),
        Home => Page("Voxmoor Forge",
            "Dig, build, fight, trade, and meet others in a world of blocks.",
            "These pages come from the game's server on your own computer. They are there for as long as it runs."),
        Forum => await realm.Loop.Ask(WriteForum),
        News => Page("News",
            "This server has no account in any social network, so there is nobody to follow or to like. Your coins are yours all the same.",
            $"What is going on here stands on the <a href=\"{Forum}\">notice board</a>."),
        Videos => Page("Videos", "This server has no channel."),
        Share => WriteShare(request.Query),
        Help => Page("Help",
            "The book in the main menu explains the game, and the options list its keys.",
            "If the game can't connect, its server has probably ended: start the server, then the game.",
            $"Nobody answers questions here. Problem reports are kept as text files in the folder <code>{ReportInbox.FolderName}</code> of {Folder}. " +
            "Hand the newest one to the person who gave you the game."),
        Store or $"{Store}/details" => Page("Voxmoor Forge: updates and reviews",
            "The game is free, and no store sells it. To update, get the newest source from where you got this one and start <code>./run</code> again. " +
            "Your accounts and maps stay.",
            "This server collects no reviews. If you like the game, tell a friend."),
        $"{Store}/search" => Page("More games", "There are no other games of this maker."),
        Terms => Page("Terms of service",
            "This server runs on your own computer, for you and the people who share it. Playing costs nothing. Coins and gems have no value outside the game.",
            "Be kind to other players, and leave alone what they have built.",
            "The game comes as it is, without any warranty."),
        Privacy => Page("Privacy policy",
            "This server can only be reached from this computer, and it sends nothing to anybody.",
            "It keeps your account (name, the game's device id, friends, clan and belongings; an e-mail address and a hash of its password, if you " +
            "give them) and the maps.",
            "After an error, and when you report a problem, the game sends it a report with its log and facts about this computer.",
            $"All of that lies in {Folder}. Delete that folder, and it is gone. The game's options can delete your account alone."),
        _ => Frame("Not found", "<p>There is no such page.</p>", StatusCodes.Status404NotFound),
    };

    /// <summary>
    /// The parameter "u" counts only where "text" is absent: "?text=Hi&amp;u=x" shows "Hi", and
    /// "?u=x" shows "x". With neither, the post is empty. The text comes from the request, so it is
    /// encoded.
    /// </summary>
    private static IResult WriteShare(IQueryCollection query) => Page("Tell others",
        "This server posts nothing, and only this computer reaches it. Here is your post, to show to somebody who plays here too:",
        $"<code>{WebUtility.HtmlEncode((string?)query["text"] ?? query["u"])}</code>");

    private static IResult Page(string title, params string[] paragraphs) => Frame(title, string.Concat(paragraphs.Select(text => $"<p>{text}</p>")));

    /// <summary>
    /// The title is inserted twice, in the head and as the heading, and like the body it isn't
    /// encoded here.
    /// </summary>
    private static IResult Frame(string title, string body, int status = StatusCodes.Status200OK) => Results.Text($"""
        <!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>{title}</title>
        <style>{Style}</style>
        <nav><a href="{Home}">Home</a> <a href="{Forum}">Forum</a> <a href="{Help}">Help</a> <a href="{Store}">Updates</a>
        <a href="{Terms}">Terms</a> <a href="{Privacy}">Privacy</a></nav>
        <h1>{title}</h1>
        {body}
        """, "text/html", Encoding.UTF8, status);

    /// <summary>
    /// Takes plain text and encodes it here, so callers must not do so themselves. An empty list
    /// gets the single line "Nobody yet".
    /// </summary>
    private static string List(IEnumerable<string> lines) =>
        $"<ul>{string.Concat(lines.Take(MostListed).DefaultIfEmpty("Nobody yet").Select(line => $"<li>{WebUtility.HtmlEncode(line)}</li>"))}</ul>";

    /// <summary>On the game's thread.</summary>
    private IResult WriteForum()
    {
        // Nothing is read yet: the query runs when List walks through it below, still within this
        // call and so on the same thread. Sorting comes before the cut in List, so the clans with
        // the most fame are the ones that stay.
        var clans = realm.Accounts.Book.Clans.Values.Select(realm.People.Describe).OrderByDescending(clan => clan.Fame);
        return Frame("Welcome to this server", $"""
            <p>{WebUtility.HtmlEncode(realm.Festival.Name.In("en"))}: {WebUtility.HtmlEncode(realm.Festival.Info.In("en"))}.</p>
            <p>This is a notice board. To talk, use the chat in the game.</p>
            <h2>Playing now</h2>{List(realm.Online.Values.Select(session => session.Account!.Nickname))}
            <h2>Clans</h2>{List(clans.Select(clan => $"[{clan.Tag}] {clan.Name}, {clan.Size} of {clan.MaxSize}"))}
            """);
    }
}

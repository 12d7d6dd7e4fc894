/*
 * Checks that reminders are stored in a folder and outlive the object that scheduled them. A
 * restart is played by creating another LocalNotifications over the same temporary folder. Times
 * are passed in, so nothing waits for a real clock.
 */
using GameEngine.Platform;
using Xunit;

namespace GameEngine.Tests.Platform;

public sealed class LocalNotificationsTests : IDisposable
{
    private static readonly DateTimeOffset Noon = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    private readonly string _folder = Directory.CreateTempSubdirectory("reminders").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void RemindersAndTheirIdsOutliveTheRunAndComeOnce()
    {
        var first = new LocalNotifications(_folder);
        // The ids follow the order of the hours, so ids[3] belongs to the reminder due at noon
        // itself.
        int[] ids = [.. new[] { 2, 1, 9, 0 }.Select(hours => first.Schedule("Game", $"{hours}", Noon.AddHours(hours)))];

        var second = new LocalNotifications(_folder);
        second.Cancel(ids[3]);
        // Sorted by time, not by scheduling; one due exactly now counts, and the one after nine
        // hours keeps waiting.
        Assert.Equal(["1", "2"], second.TakeDue(Noon.AddHours(2)).Select(due => due.Text));

        var third = new LocalNotifications(_folder);
        Assert.Empty(third.TakeDue(Noon.AddHours(2)));
        // Ids of taken and cancelled reminders are not handed out again, even after a restart.
        Assert.DoesNotContain(third.Schedule("Game", "new", Noon), ids);
        third.CancelAll();
        Assert.Empty(new LocalNotifications(_folder).TakeDue(Noon.AddDays(1)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("""{"LastId": 1, "Waiting": [null]}""")]
    [InlineData("""{"LastId": 1, "Waiting": [{"Id": 1}]}""")]
    public void ADamagedFileCostsOnlyItsReminders(string text)
    {
        File.WriteAllText(Path.Combine(_folder, LocalNotifications.FileName), text);
        new LocalNotifications(_folder).Schedule("Game", "new", Noon);
        // Exactly one is left, so the incomplete entries were dropped and the file was usable
        // again at once.
        Assert.Equal("new", Assert.Single(new LocalNotifications(_folder).TakeDue(Noon)).Text);
    }
}

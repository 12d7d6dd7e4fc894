/*
 * Enters each map that MenuCard names, in a fresh game every time, so none profits from an earlier
 * visit.
 */
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class JoinTests
{
    [Fact]
    public void MapsAreEnteredFromTheMenu()
    {
        foreach (var card in Enum.GetValues<MenuCard>())
        {
            using var game = new WholeGame();
            game.Enter(card);
        }
    }
}

/*
 * Starts the game as two different editions and checks that bundle, help button, first mode and
 * build flags follow from the words of the edition, and that its first card can be played.
 */
using Voxmoor.Config;
using Voxmoor.Enums;
using Voxmoor.Service.Configuration;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class EditionTests
{
    [Theory]
    [InlineData("Tinkerdell CreativeOnly", "org.voxmoor.tinkerdell", GlobalGameType.CreativeRentable, false)]
    [InlineData("Farreach SurvivalOnly Premium", "org.voxmoor.farreach.premium", GlobalGameType.Survival, true)]
    public void AnEditionShowsItsOwnMenuAndCanBePlayed(string words, string bundle, GlobalGameType firstMode, bool hasKnowledgeBase)
    {
        // Static state that must be set before the game is built. The words also yield the
        // expectations below: "Premium" in them means that IsPremiumBuild has to be true.
        Edition.Current = Edition.Parse(words);
        using var game = new WholeGame();
        game.ToMenu();
        Assert.Equal((bundle, words.Contains("Premium")), (PlatformDependentConstants.BundleId, Constants.IsPremiumBuild));
        Assert.Equal((hasKnowledgeBase, !hasKnowledgeBase), (game.Robot.Sees("KnowledgeBaseButton"), game.Robot.Sees("QuestionMarkButton")));
        var modes = game.Get<IGameConfigurationService>();
        Assert.Equal(firstMode, modes.GetFirstNonContainerMode()!.Type);
        Assert.Equal((words.Contains("CreativeOnly"), words.Contains("SurvivalOnly")), (modes.IsCreativeOnlyBuild, modes.IsSurvivalOnlyBuild));

        // The first card, whichever mode that is.
        game.Enter(default);
    }
}

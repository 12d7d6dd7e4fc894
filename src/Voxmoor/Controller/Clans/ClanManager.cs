/*
 * Treats the player's own clan window and the clan rating as one: it counts as shown if either is,
 * and closing touches only those that are open.
 */
namespace Voxmoor.Controller.Clans;

/// <summary>Answers for the two windows that a clan button can open.</summary>
public interface IClanManager
{
    bool IsShown { get; }

    void Close();
}

public sealed class ClanManager(MyClanController myClanController, ClansRatingController clansRatingController) : IClanManager
{
    public bool IsShown => myClanController.IsShown || clansRatingController.IsShown;

    public void Close()
    {
        if (myClanController.IsShown)
            myClanController.CloseView();
        if (clansRatingController.IsShown)
            clansRatingController.CloseView();
    }
}

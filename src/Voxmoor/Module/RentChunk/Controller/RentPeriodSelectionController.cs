/*
 * Keeps the land to be rented while the player picks a number of days, then sends the request. A
 * signal fills _selectedChunks and opens the view with the price for one day; the click is checked
 * for an empty selection, zero days and too few coins before anything is sent.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Options;
using Voxmoor.Module.RentChunk.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Module.RentChunk.Controller;

public interface IRentPeriodSelectionController
{
    /// <param name="price">For one day.</param>
    void OnRentChunksClicked(int daysRent, long price);
}

public sealed class RentPeriodSelectionController(IAccount account, IProcessActionService processActionService)
    : ViewController<IRentPeriodSelectionView>, IRentPeriodSelectionController
{
    private IList<Vector2i> _selectedChunks = [];

    public void OnRentChunksClicked(int daysRent, long price)
    {
        if (_selectedChunks.Count == 0)
        {
            Log.Error("Tried to send empty chunk list for rent!");
            return;
        }

        if (daysRent == 0)
        {
            Log.Error("Tried to rent chunks for 0 days!");
            return;
        }

        // At 25 a day, 7 days need 175 coins, and having exactly that is enough. On a refusal the
        // selection is kept, so the player can try a shorter period.
        if (account.Coins < price * daysRent)
        {
            Publish(new ShowPopupSignal(LangResources.Shop.InsufficientFunds));
            ShowView();
            return;
        }

        AnalyticsWrapper.LogEventWithParameters("GeneralRentChunksInfo", "rent", $"Chunks_{_selectedChunks.Count}_Rent_{daysRent}");
        foreach (var chunk in _selectedChunks)
            AnalyticsWrapper.LogEventWithParameters("DetailedRentChunksInfo", "rent", $"Chunk_{chunk.X}_{chunk.Z}_Rent_{daysRent}");
        processActionService.RentChunks([.. _selectedChunks], daysRent);
        // A second click without a new signal then stops at the first check and does not rent
        // twice.
        _selectedChunks = [];
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowRentPeriodSelectionSignal>(signal =>
        {
            _selectedChunks = signal.SelectedChunks;
            ShowView();
            View.Update(signal.Price);
        });
    }
}

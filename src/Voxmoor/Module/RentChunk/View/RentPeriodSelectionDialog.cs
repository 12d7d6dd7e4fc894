/*
 * Lets the player choose a number of days by field or slider and shows the price beside the coins
 * owned. Update takes the daily price and starts from the longest period the player can afford.
 * From then on field and slider both lead to Show, which writes the number to all widgets, with
 * _isWriting keeping the field's own change handler from answering. Confirming hands the days and
 * the daily price to the controller.
 */
using System.Globalization;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Options;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.RentChunk.View;

public interface IRentPeriodSelectionView : IView
{
    /// <param name="price">A day for all the land; none: as before.</param>
    void Update(long? price);
}

/// <summary>
/// Texts that don't depend on the choice are set here; the dialog writes the numbers, the word for
/// days and, after a choice, the text of PositiveButton.
/// </summary>
public sealed class RentPeriodSelectionTemplate : BaseDialogTemplate
{
    public Label Title { get; set; } = null!;
    public UIButtonAdv NegativeButton { get; set; } = null!;
    public UIButtonAdv PositiveButton { get; set; } = null!;
    public Label RentDaysLabelLeft { get; set; } = null!;
    public UIInputAdvanced DaysCountInput { get; set; } = null!;
    public Label RentDaysLabelRight { get; set; } = null!;
    public Label PriceLabelLeft { get; set; } = null!;
    public Label PriceLabelCenter { get; set; } = null!;
    public Label PriceLabelRight { get; set; } = null!;
    public Label CoinsLabelLeft { get; set; } = null!;
    public Label CoinsLabelCenter { get; set; } = null!;
    public Label CoinsLabelRight { get; set; } = null!;
    public Slider Slider { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Title.Text = LangResources.ChunkRent.AmountOfDaysTitle;
        NegativeButton.Text = LangResources.Windows.Cancel;
        PositiveButton.Text = LangResources.Windows.Ok;
        RentDaysLabelLeft.Text = LangResources.ChunkRent.RentFor;
        PriceLabelLeft.Text = LangResources.Common.Price;
        CoinsLabelLeft.Text = LangResources.Common.YouHave;
        PriceLabelRight.Text = CoinsLabelRight.Text = LangResources.Common.Coins;
    }
}

/// <summary>For how many days land is rented, and whether the player can pay for it.</summary>
public sealed class RentPeriodSelectionDialog : Dialog<RentPeriodSelectionTemplate>, IRentPeriodSelectionView
{
    private readonly int _maxValue;
    private readonly IAccount _account;
    /// <summary>
    /// The price of one day for all the chosen land, kept so that a change of the account can be
    /// shown without a new price.
    /// </summary>
    private long _price;
    private bool _isWriting;

    public RentPeriodSelectionDialog(RentPeriodSelectionTemplate template, IRentPeriodSelectionController controller, IAccount account,
        IToolsService toolsService, ILocalizationService localizationService) : base(template, localizationService)
    {
        _account = account;
        // Never below the minimum, since Math.Clamp throws when its upper bound is less than its
        // lower one.
        _maxValue = Math.Max(GameConstants.MinChunkRentPeriod, toolsService.SetupProtocolSettings.MaxChunkRentDays);
        template.NegativeButton.Clicked += OnEscapePressed;
        template.PositiveButton.Clicked += () =>
        {
            OnEscapePressed();
            // An empty field confirms nothing; the dialog just closes. The controller is also
            // called when the button reads BuyCoins, so it has to deal with too few coins.
            if (Days is { } days)
                controller.OnRentChunksClicked(days, _price);
        };
        // Maps 0 to 1 onto 1 to _maxValue. With 30 days at most, 0.5 gives 14.5, rounded to the
        // even 14, plus 1 makes 15.
        template.Slider.Moved += slider => Show((int)MathF.Round(slider.Value * (_maxValue - 1)) + 1);
        // Lets digits through and turns the rest into '\0', so neither a sign nor a decimal point
        // gets into the number.
        template.DaysCountInput.Validator = static (_, _, typed) => char.IsAsciiDigit(typed) ? typed : '\0';
        template.DaysCountInput.ChangeHandlers.Add(() =>
        {
            // Skips changes that Show makes itself. An empty field is left alone so that the
            // player can type a new number; 45 with a maximum of 30 becomes 30.
            if (!_isWriting && Days is { } days)
                Show(Math.Clamp(days, GameConstants.MinChunkRentPeriod, _maxValue));
        });
    }

    public override bool SupportsBanner => false;

    /// <summary>
    /// Null when the field is empty or its number doesn't fit an int.
    /// </summary>
    private int? Days => int.TryParse(Template.DaysCountInput.Value, CultureInfo.InvariantCulture, out var days) ? days : null;

    public void Update(long? price)
    {
        _price = price ?? _price;
        var days = GetMaxAffordableDays();
        Template.DaysCountInput.CharacterLimit = $"{_maxValue}".Length;
        Template.DaysCountInput.SetDefaultText($"{days}");
        Template.CoinsLabelCenter.Text = $"{_account.Coins}";
        Template.Slider.NumberOfSteps = _maxValue;
        Show(days);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<AccountUpdatedSignal>(_ => Update(null), true);
    }

    /// <summary>
    /// A price of zero or less would break the division and allows the full period. Otherwise 1000
    /// coins at 150 a day give 6. Clamping comes before the cast, so a huge quotient can't
    /// overflow, and too few coins still give the minimum period.
    /// </summary>
    private int GetMaxAffordableDays() =>
        _price <= 0 ? _maxValue : (int)Math.Clamp(_account.Coins / _price, GameConstants.MinChunkRentPeriod, _maxValue);

    /// <summary>Field, slider and price always tell the same.</summary>
    private void Show(int days)
    {
        _isWriting = true;
        Template.DaysCountInput.Value = $"{days}";
        Template.RentDaysLabelRight.Text = LangResources.Common.DaysBehind(days);
        // The reverse of the slider's handler: 15 of 30 days is 14 / 29. With a maximum of one day
        // the divisor would be zero, so the slider rests at 0.
        Template.Slider.Value = _maxValue > 1 ? (days - 1f) / (_maxValue - 1) : 0;
        _isWriting = false;
        var price = _price * days;
        Template.PriceLabelCenter.Text = $"{price}";
        Template.PositiveButton.Text = price > _account.Coins ? LangResources.Shop.BuyCoins : LangResources.Windows.Ok;
    }
}

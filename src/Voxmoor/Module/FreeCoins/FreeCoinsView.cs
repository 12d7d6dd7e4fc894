/*
 * Lists the tasks that the account offers for coins. The view wraps them in models with new ids
 * and has the widget turn these into rows, both when it becomes visible and when the account
 * changes. A click on a row goes straight to the controller with the row's current model.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.FreeCoins;

public interface IFreeCoinsView : IView;

public sealed class FreeCoinsTemplate : BaseViewTemplate
{
    public Table Container { get; set; } = null!;
    public ScrollView ScrollView { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Shop.FreeCoins;
    }
}

/// <summary>
/// Name is declared new because the base type already has a member of that name; through a base
/// reference, that other one is reached.
/// </summary>
public sealed class FreeCoinsItemTemplate : UIListItemTemplate
{
    public Sprite Icon { get; set; } = null!;
    public new Label Name { get; set; } = null!;
    public UIButtonAdv Claim { get; set; } = null!;
    public Sprite Currency { get; set; } = null!;
    public Label Value { get; set; } = null!;
}

/// <param name="Id">New with every list.</param>
public sealed record FreeCoinsItemViewModel(pPayableTask Task, long Id);

/// <summary>What brings coins without buying them.</summary>
public sealed class FreeCoinsView : View<FreeCoinsTemplate>, IFreeCoinsView
{
    private readonly FreeCoinsItemsWidget _widget;

    public FreeCoinsView(FreeCoinsTemplate template, IAccount account, IGenericFactory<FreeCoinsListItemView> itemFactory,
        ILocalizationService localizationService) : base(template, localizationService)
    {
        template.Template.BackButton.Clicked += OnEscapePressed;
        // The delegate is evaluated again for every update, so even an unchanged task gets a new
        // id and thus counts as a new row.
        _widget = new FreeCoinsItemsWidget(template, itemFactory,
            () => account.RewardedTasks.Select(static task => new FreeCoinsItemViewModel(task, Id.Next())));
        _widget.OnUpdate += Invalidate;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Template.Title);
    }

    public override bool SupportsBanner => false;

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<AccountUpdatedSignal>(_ => UpdateView(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        UpdateView();
    }

    private void UpdateView()
    {
        Template.ScrollView.Panel.FadeIn(0.7f, 0.3f, 0, 3);
        _widget.Update();
    }
}

/// <summary>
/// The id is padded to eight digits so that names sort as their numbers do: 00000009 comes before
/// 00000010, where 9 would follow 10. The type after it only makes the name readable.
/// </summary>
public sealed class FreeCoinsItemsWidget(FreeCoinsTemplate template, IGenericFactory<FreeCoinsListItemView> itemFactory,
    Func<IEnumerable<FreeCoinsItemViewModel>> model)
    : StandardWidget<FreeCoinsItemViewModel, FreeCoinsListItemView>(template.Container, itemFactory, model,
        static item => item.Id, static item => $"{item.Id:00000000}-{item.Task.Type}")
{
    /// <summary>
    /// The scroll view is reset only after the table has placed its rows, as its extent depends on
    /// them.
    /// </summary>
    protected override void ContainerOnRepositioned() => template.ScrollView.ResetUpdateDelayed(2);
}

public sealed class FreeCoinsListItemView : UIListItemView<FreeCoinsItemTemplate, FreeCoinsItemViewModel>
{
    /// <summary>
    /// The handler is attached once and reads Model at the click, so a row that is shown again with
    /// another model claims the right task. Before the first Show there is none, and the click does
    /// nothing.
    /// </summary>
    public FreeCoinsListItemView(FreeCoinsItemTemplate template, IFreeCoinsController controller) : base(template) =>
        template.Claim.Clicked += () =>
        {
            if (Model is { } model)
                controller.OnClaimFreeCoins(model);
        };

    public override void Show(string name, FreeCoinsItemViewModel model)
    {
        base.Show(name, model);
        Template.Currency.SpriteName = Money.GetSpriteName(Currency.Coins);
        Template.Value.Text = $"{model.Task.RewardCoins}";
        // The type's name is the key for both the text and the sprite, so a new type needs an
        // entry in Store and an image under Reward.
        Template.Name.Text = LangResources.Get($"{model.Task.Type}", "Store");
        Template.Icon.SpriteName = $"Reward/{model.Task.Type}";
    }
}

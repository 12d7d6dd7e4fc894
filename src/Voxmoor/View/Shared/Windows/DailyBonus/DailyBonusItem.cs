/*
 * Shows one day's reward as a pooled card. Initialize fills in amount, currency and day, and the
 * dialog then sets the state through SetCurrent, MarkAsClaimed, SetLastBonus, Shade and Reset.
 * These share the background texture, the claimed mark and the shade, and a later call overwrites
 * what an earlier one set, so their order matters. Taking a card from the pool brings it back to a
 * dark, unclaimed day; putting it back drops its subscribers.
 */
using System.Globalization;
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.Pool;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.Windows.DailyBonus;

public interface IDailyBonusItem : IPoolable, ITestableComponent, IReleasable
{
    event Action<int>? Clicked;

    Widget Widget { get; }

    /// <param name="day">1 is the first.</param>
    void Initialize(ITransform parent, Money reward, int day);

    /// <summary>The day that counts now.</summary>
    void SetCurrent(bool claimed);

    void SetLastBonus();

    void Shade(bool enable);

    void Reset(bool shade);

    void MarkAsClaimed(bool shade);
}

/// <summary>The card of one day.</summary>
public sealed class DailyBonusItem : RuntimeInstantiatedItem, IDailyBonusItem
{
    private static readonly Color GrayColor = Color.FromBytes(80, 80, 80);

    [Specify] private readonly TextureWidget _bgSprite = null!;
    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify("Container/Revenue")] private readonly Label _revenueAmount = null!;
    [Specify("Container/Label")] private readonly Label _dayLabel = null!;
    [Specify("Container/CoinsIcon")] private readonly Sprite _coinsIcon = null!;
    [Specify("Container/GemsIcon")] private readonly Sprite _gemsIcon = null!;
    [Specify("Container/Claimed")] private readonly Sprite _claimedSprite = null!;
    private readonly Texture2D? _day;
    private readonly Texture2D? _final;
    private readonly Texture2D? _today;
    /// <summary>
    /// The depth from the prefab, put back in OnGetFromPool in case it was changed while the card
    /// was in use.
    /// </summary>
    private readonly int _baseWidgetDepth;
    /// <summary>
    /// Counted from 1, unlike the dialog's progress. The button's handler reads it at each click,
    /// so one subscription in the constructor serves later days too.
    /// </summary>
    private int _dayModel;
    /// <summary>
    /// Null until the first Initialize; afterwards a card from the pool returns to this parent.
    /// </summary>
    private ITransform? _parent;

    public DailyBonusItem([Resource("View/Shared/Windows/DailyBonusItem")] TestableSceneObject obj, ILocalizationService localizationService) : base(obj)
    {
        (_day, _final, _today) = (Load("Day"), Load("Final"), Load("Today"));
        _button.Clicked += () => Clicked?.Invoke(_dayModel);
        _transform!.ChangeLabelFont(localizationService.LabelFont);
        _baseWidgetDepth = _bgSprite.Depth;
    }

    public event Action<int>? Clicked;

    public Widget Widget => _bgSprite;

    public void Initialize(ITransform parent, Money reward, int day)
    {
        _parent = parent;
        Initialize(parent, reward.Amount.ToString(CultureInfo.InvariantCulture));
        _revenueAmount.Text = $"{reward.Amount}";
        _dayLabel.Text = $"{LangResources.Messages.Day} {day}";
        _coinsIcon.Enabled = reward.Currency == Currency.Coins;
        _gemsIcon.Enabled = reward.Currency == Currency.Gems;
        _claimedSprite.Enabled = false;
        _dayModel = day;
    }

    public void SetCurrent(bool claimed)
    {
        // An unclaimed day gets the "Today" picture, a claimed one the ordinary one. The claimed
        // mark isn't touched here, so MarkAsClaimed has to follow where it is wanted.
        _bgSprite.MainTexture = claimed ? _day : _today;
        _dayLabel.Enabled = true;
        Shade(false);
    }

    /// <summary>
    /// False leaves the brightness as it is, which keeps today's card bright after its claim; true
    /// darkens the card as a past day.
    /// </summary>
    public void MarkAsClaimed(bool shade)
    {
        _claimedSprite.Enabled = true;
        if (shade)
            Shade(true);
    }

    /// <summary>
    /// Darkens the card as well. Shade(false) afterwards brightens it and keeps the final picture,
    /// whereas SetCurrent and Reset replace that picture.
    /// </summary>
    public void SetLastBonus()
    {
        _bgSprite.MainTexture = _final;
        Shade(true);
    }

    public void Shade(bool enable)
    {
        ((GameEngine.Scene.Behaviour)_button).Enabled = enable;
        // One colour goes to button, icons and amount, so the last call decides the look, whatever
        // came before.
        _button.DefaultColor = _coinsIcon.Color = _gemsIcon.Color = _revenueAmount.Color = enable ? GrayColor : Color.White;
    }

    public void Reset(bool shade)
    {
        _bgSprite.MainTexture = _day;
        _dayLabel.Enabled = true;
        _claimedSprite.Enabled = false;
        Shade(shade);
    }

    private static Texture2D? Load(string name) => ResourceLibrary.Load<Texture2D>($"Images/DailyBonus/{name}");

    public override void OnGetFromPool()
    {
        if (_parent != null)
            Obj.Transform.Parent = _parent;
        _bgSprite.Depth = _baseWidgetDepth;
        Reset(true);
        base.OnGetFromPool();
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Without this, a reused card would still report its clicks to the previous user.
        Clicked = null;
    }
}

using System.Globalization;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Module.Map.HUD.Hotbar.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Stats;

public interface IStatsWidget : IBaseWidget
{
    /// <summary>As it was given, even when it's more than the bar can show.</summary>
    int CurrentValue { get; }

    UIWidget Widget { get; }

    void SetAnchors(Transform hotbar);

    void SetValue(int value);
}

/// <summary>A row of small pictures, each of which stands for two points.</summary>
public abstract class StatsWidget : BaseWidget, IStatsWidget
{
    protected const float LeftSideHotbarOffset = 0.4f;
    protected const float RightSideHotbarOffset = 0.6f;
    protected static readonly int DistanceFromHotbar = (int)MathF.Ceiling(12 * Ipad2048Scale.Y);

    [Specify] private readonly UIWidget _widget = null!;
    private readonly int _templateHeight;

    protected StatsWidget(TestableSceneObject obj, ILocalizationService localizationService, string name) : base(obj, localizationService)
    {
        SpritePrefix = $"HUD/Stats/{name}";
        _templateHeight = _widget.Height;
        // Also those that aren't shown: the HUD is made before it appears.
        var icons = _widget.SceneObject.GetComponentsInChildren<Sprite>(true).ToArray();
        Sprites = new Sprite[icons.Length];
        // The icons are named by their places.
        foreach (var icon in icons)
        {
            if (int.TryParse(icon.SceneObject.Name, CultureInfo.InvariantCulture, out var place) && Sprites.InBounds(place))
                Sprites[place] = icon;
        }
    }

    public int CurrentValue { get; protected set; }

    public UIWidget Widget => _widget;

    public int Height => (int)(_templateHeight * Scale.Y);

    protected virtual int MaxValue => 2 * Sprites.Length;

    protected string SpritePrefix { get; }

    protected Sprite[] Sprites { get; }

    // All rows are drawn in the units of the hotbar that they stand on.
    protected override bool HasLegacyAlignment => false;

    private static Vector3 Scale => Ipad2048Scale * HotbarWidget.ScreenScale;

    public abstract void SetAnchors(Transform hotbar);

    public virtual void SetValue(int value) => SetValue(value, $"{SpritePrefix}-full", $"{SpritePrefix}-half", $"{SpritePrefix}-empty");

    protected virtual void SetValue(int value, string fullName, string halfName, string emptyName)
    {
        CurrentValue = value;
        Draw(Math.Clamp(value, 0, MaxValue), MaxValue / 2, fullName, halfName, emptyName, static place => place);
    }

    /// <param name="order">Leads from the fullest icon to the emptiest.</param>
    protected void Draw(int value, int icons, string fullName, string halfName, string emptyName, Func<int, int> order)
    {
        for (var i = 0; i < icons; i++)
            Sprites[order(i)].SpriteName = i < value / 2 ? fullName : i == value / 2 && value % 2 == 1 ? halfName : emptyName;
    }

    protected void AnchorAboveHotbar(Transform hotbar, float left, float right, int row = 0)
    {
        var bottom = DistanceFromHotbar + row * (Height + DistanceFromHotbar);
        _widget.Transform.LocalScale = Scale;
        _widget.SetUnifiedAnchor(hotbar, [0, 0, bottom, bottom + Height], [left, right, 1, 1]);
    }

    /// <summary>Stands on another bar and keeps its own height.</summary>
    protected void AnchorAbove(IStatsWidget lower) => AnchorAboveHotbar(lower.Widget.Transform, 0, 1);
}

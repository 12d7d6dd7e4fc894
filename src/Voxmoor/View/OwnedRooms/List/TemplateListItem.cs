/*
 * Shows one landscape as a selectable tile with icon and name. Initialize sets the icon by
 * template id and passes the server's name to the base class; UpdateLocalization then derives the
 * label from the object's name. Going back to the pool undoes icon, selection and subscriptions,
 * so the next use starts blank.
 */
using System.Globalization;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Protocol;
using Voxmoor.Tools.Pool;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.OwnedRooms.List;

public interface ITemplateListItem : IPoolable, ITestableComponent, IReleasable
{
    event Action? Clicked;

    string Name { get; }
    Widget Widget { get; }

    void Initialize(ITransform parent, pMapTemplate template);
    void Select(bool value);
    void UpdateLocalization();
}

/// <summary>A landscape to build a room on.</summary>
public sealed class TemplateListItem : RuntimeInstantiatedItem, ITemplateListItem
{
    private const string UnknownSpriteName = "Unknown";

    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify("Icon")] private readonly Sprite _icon = null!;
    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Selection")] private readonly Sprite _selection = null!;
    /// <summary>
    /// Parent at construction, to which the tile goes back when pooled; null if it had none.
    /// </summary>
    private readonly ITransform? _defaultParent;

    public TemplateListItem([Resource("View/OwnedRooms/TemplateListItem")] TestableSceneObject obj) : base(obj)
    {
        _defaultParent = obj.Transform.Parent;
        _button.Clicked += () => Clicked?.Invoke();
        Select(false);
    }

    public event Action? Clicked;

    /// <summary>
    /// The text on display, so it changes with the language for translated landscapes and is no
    /// stable key.
    /// </summary>
    public string Name => _label.Text;

    public Widget Widget => _icon;

    public void Initialize(ITransform parent, pMapTemplate template)
    {
        _icon.TrySetSprite(template.Id.ToString(CultureInfo.InvariantCulture), UnknownSpriteName);
        Initialize(parent, template.Name);
        // Has to follow the base call, since it reads Obj.name and not the template.
        UpdateLocalization();
    }

    public void Select(bool value) => _selection.Enabled = value;

    /// <summary>A server names its landscapes before it knows the player's language.</summary>
    public void UpdateLocalization() => _label.Text = Obj.name switch
    {
        "Flat" => LangResources.OwnedRooms.FlatLand,
        "Hills" => LangResources.OwnedRooms.HillyLand,
        var other => other,
    };

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _icon.SpriteName = UnknownSpriteName;
        // Drops the handlers of this use; otherwise a click on the reused tile would reach them
        // too.
        Clicked = null;
        Select(false);
    }

    public override IList<IReleasable> Release()
    {
        // A released tile lets go of its subscribers, even if it never went through the pool.
        Clicked = null;
        return base.Release();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}

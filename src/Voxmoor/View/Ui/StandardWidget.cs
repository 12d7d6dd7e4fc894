/*
 * Binds a list of rows to three functions given at construction: one yields the models, one a
 * model's number, one the name of its row. Update hides the rows, shows one for each model that
 * the function yields at that moment, and then raises OnUpdate. Nothing here watches the models,
 * so a change in them stays unseen until Update or one of the base's methods is called.
 */
using GameEngine.Ui.Layout;
using Testables.Interface;
using Grid = GameEngine.Ui.Layout.Grid;

namespace Voxmoor.View.Ui;

/// <summary>A list that reads its models from a function whenever it is updated.</summary>
public class StandardWidget<TItemModel, TItemView> : UIListWidget<TItemModel, TItemView> where TItemView : class, IUIListItemView<TItemModel>
{
    private readonly Func<TItemModel, long> _id;
    private readonly Func<TItemModel, string> _name;
    private readonly Func<IEnumerable<TItemModel>> _model;

    public StandardWidget(Grid grid, IGenericFactory<TItemView> itemFactory, Func<IEnumerable<TItemModel>> model,
        Func<TItemModel, long> id, Func<TItemModel, string> name, Action? onUpdate = null) : base(grid, itemFactory) =>
        (_model, _id, _name, OnUpdate) = (model, id, name, onUpdate);

    public StandardWidget(Table table, IGenericFactory<TItemView> itemFactory, Func<IEnumerable<TItemModel>> model,
        Func<TItemModel, long> id, Func<TItemModel, string> name, Action? onUpdate = null) : base(table, itemFactory) =>
        (_model, _id, _name, OnUpdate) = (model, id, name, onUpdate);

    public event Action? OnUpdate;

    /// <summary>As they are now.</summary>
    protected IEnumerable<TItemModel> Models => _model();

    public virtual void Update()
    {
        // Drops the rows of models that are gone. The base keeps hidden rows by id, so a model
        // that is still there gets its own row back.
        Clear();
        AddAll(_model());
        // The rows are filled by now, but AddAll only invalidates the container;
        // ContainerOnRepositioned tells when they have their places.
        OnUpdate?.Invoke();
    }

    protected override long Id(TItemModel model) => _id(model);

    protected override string GetListItemName(TItemModel model) => _name(model);
}

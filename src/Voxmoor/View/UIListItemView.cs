/*
 * Wraps a typed template as a reusable row: Show activates and names the object and stores the
 * model, Hide reverses the activation and lets the model go. Writing the model's data into the
 * template is left to overrides.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.View.Ui;

namespace Voxmoor.View;

/// <summary>Shows a model in a row over a typed template.</summary>
public class UIListItemView<TTemplate, TModel>(TTemplate template)
    : TestableComponent(new EngineSceneObject(template.SceneObject)), IUIListItemView<TModel> where TTemplate : Component
{
    public TTemplate Template { get; } = template;

    /// <summary>None while hidden.</summary>
    public TModel? Model { get; set; }

    public virtual Transform Transform => Template.Transform;

    protected override bool SpecifyInitialization => false;

    public virtual void Show(string name, TModel model)
    {
        Obj.SetActive(true);
        Obj.name = name;
        Model = model;
    }

    public virtual void Hide()
    {
        // For a value type this is its zero value, not null.
        Model = default;
        Obj.SetActive(false);
    }
}

/*
 * Shows a second view of the ridden animal, borrowed from the entity view pool, inside a window.
 * ShowMobModel remembers the ridden animal and asks the pool for a view of the same type;
 * OnEntityCreated receives it later, places it and copies the animal's looks and inventory.
 * OnDisabled undoes the changes to layer and parent and gives the view back. Injection and
 * enabling can come in either order, and whichever is second starts the request.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Entity;
using Zorv.View;

namespace Voxmoor.Module.Map.MobInventory.View;

/// <summary>A copy of the ridden animal, which wears the same.</summary>
public sealed class MobIconTemplate : BaseTemplate
{
    private const float WalkSpeed = 0.5f;

    private IMapEntityViewPool? _mapEntityViewPool;
    private IPlayer _player = null!;
    /// <summary>
    /// The ridden animal in the world, which is only read from. _mobViewUI is the borrowed copy and
    /// stays null until the pool has delivered it.
    /// </summary>
    private IRidingMobView? _mobView;
    private IRidingMobView? _mobViewUI;
    private ITransform? _home;
    private int _layer;

    public SceneObject ModelContainer { get; set; } = null!;

    [Inject]
    public void Initialize(IPlayer player, IMapEntityViewPool pool)
    {
        (_player, _mapEntityViewPool) = (player, pool);
        if (IsActiveAndEnabled)
            ShowMobModel();
    }

    public void UpdateInventory()
    {
        // Does nothing while the copy is still on its way; OnEntityCreated calls this again when
        // it arrives. The copy gets a new list and not the animal's own.
        if (_mobViewUI != null && _mobView != null)
            _mobViewUI.UpdateInventory([.. _mobView.RidingMob.Inventory]);
    }

    protected override void OnEnabled()
    {
        if (_mapEntityViewPool != null)
            ShowMobModel();
    }

    protected override void OnDisabled()
    {
        if (_mobViewUI is { } preview)
        {
            // Must come before SetParent, because SetLayer finds the renderers through
            // ModelContainer and would miss a view that has left it.
            SetLayer(_layer);
            // The view goes back to the pool, so it must leave this window.
            preview.SetParent(_home);
            preview.PutToPool();
        }

        (_mobView, _mobViewUI) = (null, null);
    }

    private void ShowMobModel()
    {
        if (_mobViewUI != null || _player.RidingEntityView is not IRidingMobView mob)
            return;
        _mobView = mob;
        _mapEntityViewPool!.AsyncGet(new pMapEntity { Type = mob.RidingMob.Type.ToPMapEntityType() }, OnEntityCreated);
    }

    private void OnEntityCreated(IMapEntityView view)
    {
        // Much can change before the view arrives. If the window was closed, _mobView is null and
        // the view goes straight back. If it was closed and opened again, two requests may be
        // under way: the first view is kept and the second is returned.
        if (view is not IRidingMobView preview || _mobView == null || _mobViewUI != null || !IsActiveAndEnabled)
        {
            view.PutToPool();
            return;
        }

        _mobViewUI = preview;
        preview.Enabled = true;
        // The parent and the layer are saved before they are changed, as OnDisabled needs both to
        // restore the view.
        _home = preview.Obj.Transform.Parent;
        preview.SetParent(ModelContainer);
        preview.SetLocalPosition(Vector3.Zero);
        preview.SetLocalRotation(Quaternion.Identity);
        preview.SetLocalScale(1);
        // The first renderer's layer stands for the whole model, including inactive ones; without
        // a renderer it is 0.
        _layer = ModelContainer.GetComponentInChildren<Renderer>(true)?.SceneObject.Layer ?? 0;
        SetLayer(ModelContainer.Layer);
        // Other animals get their looks with the server's first update, which never comes for this one.
        preview.SetHighlight(true);
        // The highlight ends switched off, so the order of these two calls matters.
        preview.SetHighlight(false);
        preview.SetLight(Color.White);
        preview.SetSkin(_mobView.RidingMob.EntityColor);
        preview.PlayWalkAnimation(true);
        preview.SetWalkAnimationSpeed(WalkSpeed);
        UpdateInventory();
        // The animal's first frame turns it as in the world, so it is turned back.
        this.StartRoutine(() => _mobViewUI?.SetLocalRotation(Quaternion.Identity), 1);
    }

    private void SetLayer(int layer)
    {
        foreach (var renderer in ModelContainer.GetComponentsInChildren<Renderer>(true))
            renderer.SceneObject.Layer = layer;
    }
}

/*
 * Shows a block's mesh with an outline at a given place. Init builds the mesh if there is none,
 * then enables, places and turns the object; its return to the pool drops the mesh, so that the
 * next Init builds a new one.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public class ChestHighlighterSceneObject : RuntimeInstantiatedItem, IChestHighlighterSceneObject
{
    private const int ChestMetadata = 3;

    private readonly MeshRenderer _renderer;
    private readonly IItemMeshBuilder _itemMeshBuilder;
    private readonly ITransform? _defaultParent;

    public ChestHighlighterSceneObject(
        [Resource("Game/ChestHighlighter")] TestableSceneObject obj, IItemMeshBuilder itemMeshBuilder) : base(obj)
    {
        // Needs the engine's own scene object; another implementation fails this cast.
        var sceneObject = ((EngineSceneObject)obj).obj;
        _itemMeshBuilder = itemMeshBuilder;
        _defaultParent = obj.Transform.Parent;
        _renderer = sceneObject.GetComponent<MeshRenderer>()!;
        sceneObject.GetComponent<OutlineGroup>()!.Targets.Add(_renderer);
    }

    public Renderer Renderer => _renderer;

    public void Init(Block block, Vector3 position, float yaw)
    {
        // A mesh already present is kept, so a second Init without a return to the pool moves the
        // object but ignores a different block.
        _renderer.Mesh ??= _itemMeshBuilder.Build(block, ChestMetadata, null);
        Enabled = true;
        Obj.Transform.Position = position;
        Obj.Transform.Rotation = Rotations.FromEuler(0, yaw, 0);
    }

    // Enabled by its initialization.
    public override void OnGetFromPool()
    {
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // The texture pack may change meanwhile.
        _renderer.Mesh = null;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}

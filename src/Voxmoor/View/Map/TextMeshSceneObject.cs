using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public class TextMeshSceneObject : RuntimeInstantiatedItem, ITextMeshSceneObject
{
    private readonly TextMesh _textMesh;
    private readonly ITransform? _defaultParent;
    private string _text = "";

    public TextMeshSceneObject([Resource("Game/SignText")] TestableSceneObject obj) : base(obj)
    {
        _textMesh = ((EngineSceneObject)obj).obj.GetComponent<TextMesh>()!;
        _defaultParent = obj.Transform.Parent;
    }

    public void Init(Vector3 position, string text, float angle, float offsetZ)
    {
        Enabled = true;
        Obj.Transform.Position = position;
        Obj.Transform.Rotation = Rotations.FromEuler(0, angle, 0);
        _textMesh.Text = _text = text;
        _textMesh.OffsetZ = offsetZ;
    }

    public void SetParentalControl(bool enable) => _textMesh.Text = enable
        ? string.Format(LangResources.Get("ParentalControlEnabled", "ParentalControl"), "\n")
        : _text;

    // Enabled by its initialization.
    public override void OnGetFromPool()
    {
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _textMesh.Text = _text = "";
        _textMesh.OffsetZ = 0;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}

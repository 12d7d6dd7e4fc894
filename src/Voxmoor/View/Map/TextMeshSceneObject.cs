/*
 * Writes a sign's text into the world and shrinks it until it fits the board. Init places the
 * object and keeps the text, so that SetParentalControl can swap a notice in and the text back;
 * both go through Write, which finds the size.
 */
using GameEngine.Text;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public class TextMeshSceneObject : RuntimeInstantiatedItem, ITextMeshSceneObject
{
    // A little less than the board.
    private const float MaxWidth = 0.92f;
    private const float MaxHeight = 0.45f;

    private readonly TextMesh _textMesh;
    private readonly float _largestSize;
    private readonly ITransform? _defaultParent;
    private string _text = "";

    public TextMeshSceneObject([Resource("Game/SignText")] TestableSceneObject obj) : base(obj)
    {
        _textMesh = ((EngineSceneObject)obj).obj.GetComponent<TextMesh>()!;
        _largestSize = _textMesh.Size;
        _defaultParent = obj.Transform.Parent;
    }

    public void Init(Vector3 position, string text, float angle, float offsetZ)
    {
        Enabled = true;
        Obj.Transform.Position = position;
        Obj.Transform.Rotation = Rotations.FromEuler(0, angle, 0);
        _text = text;
        Write(text);
        _textMesh.OffsetZ = offsetZ;
    }

    /// <summary>
    /// Init writes the sign's own text, so the notice has to be asked for again after each Init.
    /// </summary>
    public void SetParentalControl(bool enable) => Write(enable
        ? string.Format(LangResources.ParentalControl.ParentalControlEnabled, "\n")
        : _text);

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

    /// <summary>In letters that fit onto the board.</summary>
    private void Write(string text)
    {
        (_textMesh.Text, _textMesh.Size) = (text, _largestSize);
        // Measured at the largest size, which is set again first; otherwise a reused sign would be
        // measured at the size of its last text.
        var size = _textMesh.TextSize;
        // The tighter side decides, and text is never enlarged: 1.84 wide and 0.3 high gives
        // min(0.5, 1.5), so half the largest size. A side of zero divides to infinity and leaves
        // the factor at 1.
        _textMesh.Size = _largestSize * MathU.Min(1, MathU.Min(MaxWidth / size.X, MaxHeight / size.Y));
    }
}

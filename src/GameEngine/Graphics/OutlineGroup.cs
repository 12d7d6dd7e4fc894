using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>Renderers with one border around them all. Parts that stand behind other things get none.</summary>
public sealed class OutlineGroup : Behaviour
{
    internal static readonly List<OutlineGroup> Active = [];

    public List<Renderer> Targets { get; } = [];

    public Color Color { get; set; } = Color.Green;

    internal bool HasVisibleTarget
    {
        get
        {
            foreach (var target in Targets)
            {
                if (target is { IsAlive: true, IsVisible: true })
                    return true;
            }

            return false;
        }
    }

    protected internal override void OnEnabled() => Active.Add(this);

    protected internal override void OnDisabled() => Active.Remove(this);
}

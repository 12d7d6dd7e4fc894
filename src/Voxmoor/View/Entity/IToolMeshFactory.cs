using GameEngine.Graphics;

namespace Voxmoor.View.Entity;

/// <summary>The meshes of what hands hold and bodies wear. Nobody changes them.</summary>
public interface IToolMeshFactory
{
    /// <summary>Swords, axes and shields come in looks: ask for those.</summary>
    Mesh? this[ToolType type] { get; }

    Mesh? this[ShieldType type] { get; }

    /// <summary>The weapon, and what glows around it.</summary>
    Couple<Mesh?, Mesh?>? this[SwordSkinType skin] { get; }

    Couple<Mesh?, Mesh?>? this[AxeSkinType skin] { get; }

    /// <summary>By the names of the body's armour renderers.</summary>
    IReadOnlyDictionary<string, Couple<Mesh?, Mesh?>> this[ArmorSkinType skin] { get; }
}

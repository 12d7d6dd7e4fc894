namespace Voxmoor.Controller.Game.HUD;

/// <summary>The arrow that leads somewhere.</summary>
public partial interface IDirectionArrowController
{
    DirectionArrowType DirectionArrowType { get; }

    /// <summary>Looks anew for the nearest place of its kind.</summary>
    void UpdateTarget();
}

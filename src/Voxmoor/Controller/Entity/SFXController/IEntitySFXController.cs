using Testables.Interface;

namespace Voxmoor.Controller.Entity.SFXController;

/// <summary>Shows the flames, hearts and bubbles that creatures and the player carry about. Works by itself.</summary>
public interface IEntitySFXController : IReleasable;

namespace Voxmoor.View.Game.PortalSFX;

/// <summary>The glow and the sound of a portal.</summary>
public partial interface IPortalSFXSceneObject
{
    bool Activated { get; set; }

    /// <summary>Shown only while it is activated too.</summary>
    bool Enabled { set; }

    /// <summary>The cell in which it stands.</summary>
    Vector3i WorldPosition { get; }

    /// <param name="position">The corner of the cell.</param>
    void SetPortalPosition(Vector3 position);

    /// <param name="left">Cells of the portal beside this one, towards -x.</param>
    /// <param name="right">The same towards +x.</param>
    void SetOpening(int left, int right, int height);
}

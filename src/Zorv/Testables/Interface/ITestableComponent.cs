using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using Testables.Impl;

namespace Testables.Interface;

public interface ITestableComponent
{
    /// <summary>A mere flag for the component's own use.</summary>
    bool enabled { get; set; }

    /// <summary>Whether the component's object is active.</summary>
    bool Enabled { get; set; }

    void SetParent(SceneObject parent) => SetParent(new EngineTransform(parent));

    void SetParent(ITransform? parent);

    /// <summary>Euler angles in degrees.</summary>
    void SetLocalRotation(float x, float y, float z) => SetLocalRotation(Rotations.FromEuler(x, y, z));

    void SetLocalRotation(Quaternion rotation);

    void SetLocalScale(float x, float y, float z) => SetLocalScale(new Vector3(x, y, z));

    void SetLocalScale(Vector3 scale);

    void SetLocalScale(float scale);

    void SetLocalPosition(float x, float y, float z) => SetLocalPosition(new Vector3(x, y, z));

    void SetLocalPosition(Vector3 position);

    TestableSceneObject Obj { get; }

    /// <summary>Builds the element that a marked member asks for.</summary>
    T? CreateSpecifyTargetValue<T>(Specify attribute, Type memberType) where T : class;

    void Destroy();
}

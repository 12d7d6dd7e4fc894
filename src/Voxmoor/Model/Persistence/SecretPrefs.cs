namespace Voxmoor.Model.Persistence;

/// <summary>Tells which stored values are secrets, for the store that keeps them apart.</summary>
public static class SecretPrefs
{
    /// <remarks>The device id is a guest's password. What says who the player is stays with the key, so that it outlives his settings.</remarks>
    public static bool IsSecret(string key) =>
        key is "AkkaServerAuthKey" or "AkkaServerAuthId" or "LastSessionType" or "UserAuthEmail" or "FacebookIdKey" or "DeviceId"
            or "ParentalControlPassword" or "PushMessagingToken";
}

namespace Voxmoor.Model.Persistence;

/// <summary>Tells which stored values are secrets, for the store that keeps them apart.</summary>
public static class SecretPrefs
{
    public static bool IsSecret(string key) => key is "AkkaServerAuthKey" or "ParentalControlPassword" or "PushMessagingToken";
}

namespace Zorv.Tools;

/// <summary>Fixed facts about the platform of this build.</summary>
public static class Device
{
    public static bool IsEditor => false;
    public static bool IsIOS => false;
    public static bool IsHuawei => false;
    public static bool IsWSA => false;
    public static bool IsAmazon => false;
}

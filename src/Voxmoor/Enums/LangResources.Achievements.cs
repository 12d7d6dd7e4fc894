/*
 * Gives the achievement texts by looking each one up on the sheet named by SheetTitle. A call that
 * passes only the sheet leaves the property's own name to serve as the key, so renaming such a
 * property changes which entry it asks for.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Achievements and their rewards.</summary>
    public static class Achievements
    {
        /// <summary>
        /// Public, so code outside can name the same sheet.
        /// </summary>
        public const string SheetTitle = "Achievements";

        public static string AchievementsLabel => Text(SheetTitle);
        public static string AllAchievements => Text(SheetTitle);
        public static string ByCompletingAchievement => Text(SheetTitle);
        /// <summary>
        /// The key is passed because its snake case differs from the property's name; the same
        /// holds for CategoryDescription.
        /// </summary>
        public static string CategoryRewardMessage => Text(SheetTitle, "category_reward_message");
        public static string CategoryDescription => Text(SheetTitle, "category_description");
        public static string MustCompleteCategory => Text(SheetTitle);
        public static string Skin => Text(SheetTitle, "skin");
        public static string TaskStateComplete => Text(SheetTitle);
        public static string YouGotSkin => Text(SheetTitle);
        public static string YouWillGet => Text(SheetTitle);
        public static string Claim => Text(SheetTitle);
        public static string ClaimAchievementConfirmation => Text(SheetTitle);
        public static string DoubleReward => Text(SheetTitle);
        public static string DoubleRewardDescription => Text(SheetTitle);
        public static string ClaimWhileInBattle => Text(SheetTitle);
        public static string Bosses => Text(SheetTitle);
    }
}

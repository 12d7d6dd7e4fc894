/*
 * Supplies wording shared by windows, such as Accept, Cancel and Close, along with titles and
 * texts for quests, rewards, updates and the terms of service. Each property passes the sheet
 * title to LangResources.Text, which adds the property's name as the key and asks LanguageWrapper.
 * Text has no catch of its own, so an exception from LanguageWrapper reaches whoever reads the
 * property, whereas LangResources.Get logs it and returns a fixed word.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Buttons and titles of windows.</summary>
    public static class Windows
    {
        /// <summary>
        /// Public, unlike the sheet titles kept private in the other classes, so code elsewhere can
        /// pass it to LangResources.Get or TryGet with a key of its own. Changing the value
        /// therefore also moves such lookups.
        /// </summary>
        public const string SheetTitle = "Windows";

        public static string Accept => Text(SheetTitle);
        public static string Back => Text(SheetTitle);
        public static string Brewing => Text(SheetTitle);
        public static string Cancel => Text(SheetTitle);
        /// <summary>
        /// Same key as MainMenu.Change but on another sheet, so which class a caller picks decides
        /// which text it shows.
        /// </summary>
        public static string Change => Text(SheetTitle);
        public static string ChangeNicknameButton => Text(SheetTitle);
        public static string ChangeSkinButton => Text(SheetTitle);
        public static string Close => Text(SheetTitle);
        public static string CollectButton => Text(SheetTitle);
        public static string ContactSupport => Text(SheetTitle);
        public static string CreateHomePoint => Text(SheetTitle);
        public static string DailyQuests => Text(SheetTitle);
        public static string Decline => Text(SheetTitle);
        public static string DeclineClanInvitations => Text(SheetTitle);
        public static string DeclineTradeInvitations => Text(SheetTitle);
        public static string DoubleReward => Text(SheetTitle);
        /// <summary>
        /// Spelled "WayPoint" with a capital P, as in WayPointName; the key follows that spelling.
        /// </summary>
        public static string EditWayPoint => Text(SheetTitle);
        public static string GoButton => Text(SheetTitle);
        public static string Later => Text(SheetTitle);
        public static string MyStats => Text(SheetTitle);
        public static string Ok => Text(SheetTitle);
        public static string PlaySurvival => Text(SheetTitle);
        public static string PlayerProfile => Text(SheetTitle);
        public static string QuestDone => Text(SheetTitle);
        public static string QuestSkipped => Text(SheetTitle);
        public static string RateNow => Text(SheetTitle);
        public static string RenameHomePoint => Text(SheetTitle);
        public static string Replace => Text(SheetTitle);
        public static string Retry => Text(SheetTitle);
        public static string RewardLabel => Text(SheetTitle);
        /// <summary>
        /// RewardLabel, RewardButton, DoubleReward and DoubleRewardButton are four separate
        /// entries, so changing one text leaves the other three as they were.
        /// </summary>
        public static string RewardButton => Text(SheetTitle);
        public static string DoubleRewardButton => Text(SheetTitle);
        public static string NewGameButton => Text(SheetTitle);
        public static string Send => Text(SheetTitle);
        public static string Skip => Text(SheetTitle);
        public static string Update => Text(SheetTitle);
        public static string ViewMap => Text(SheetTitle);
        public static string VisitForum => Text(SheetTitle);
        public static string WayPointName => Text(SheetTitle);
        public static string WhatIsNewTitle => Text(SheetTitle);
        public static string ServerMaintenanceTitle => Text(SheetTitle);
        public static string CriticalUpdateTitle => Text(SheetTitle);
        public static string RecommendedUpdateTitle => Text(SheetTitle);
        public static string SpectateButton => Text(SheetTitle);
        public static string TermsOfService => Text(SheetTitle);
        /// <summary>
        /// The body to go with TermsOfService; the two are looked up separately, so a caller that
        /// shows both must read both.
        /// </summary>
        public static string TermsOfServiceDescription => Text(SheetTitle);
        public static string Leaderboard => Text(SheetTitle);
        public static string KnowledgeBase => Text(SheetTitle);
        public static string Tutorial => Text(SheetTitle);
    }
}

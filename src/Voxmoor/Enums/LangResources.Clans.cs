/*
 * Serves the clan windows with their titles, buttons, labels and messages, taken from one sheet.
 * Each property forwards SheetTitle to Text on each read and keeps no copy. Where no key is
 * passed, the property's name serves as one, so the names here are data as much as code: changing
 * one without the sheet points the lookup at another entry. Two properties pass a key of their own
 * because their names carry the extra word Label. Some names also occur in other nested classes,
 * but those read other sheets.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Clans and their windows.</summary>
    public static class Clans
    {
        /// <summary>
        /// Private, so the sheet's name can be changed here without touching other classes, as long
        /// as the sheet itself carries the same name.
        /// </summary>
        private const string SheetTitle = "Clans";

        public static string AcceptInvitationButton => Text(SheetTitle);
        /// <summary>
        /// This one keeps the suffix Label in its key, unlike NotMemberOfClanLabel and RoleLabel,
        /// whose keys drop it.
        /// </summary>
        public static string AllLanguagesDropdownLabel => Text(SheetTitle);
        public static string ShowClosedClans => Text(SheetTitle);
        public static string AlreadyInTheClan => Text(SheetTitle);
        public static string ApproveButton => Text(SheetTitle);
        public static string AutoJoinCheckboxLabel => Text(SheetTitle);
        public static string CancelRecruitmentLabel => Text(SheetTitle);
        public static string CantChangeClanRoleMessage => Text(SheetTitle);
        public static string CantRemoveUserFromClan => Text(SheetTitle);
        public static string ChangeClanRoleDialog => Text(SheetTitle);
        public static string ChatButton => Text(SheetTitle);
        public static string ClanApplicantsWindowName => Text(SheetTitle);
        public static string ClanButton => Text(SheetTitle);
        public static string ClanChatWindowName => Text(SheetTitle);
        public static string ClanInfoWindowName => Text(SheetTitle);
        public static string ClanIsFullMessage => Text(SheetTitle);
        /// <summary>
        /// Texts ending in Checkbox are single entries per event, so a new event needs both a
        /// property here and an entry on the sheet.
        /// </summary>
        public static string ClanMemberChangedRoleCheckbox => Text(SheetTitle);
        public static string ClanName => Text(SheetTitle);
        public static string ClanNotificationSettingsButton => Text(SheetTitle);
        public static string ClanNotificationSettingsWindowName => Text(SheetTitle);
        public static string ClanSettingsWindowName => Text(SheetTitle);
        public static string ClansRatingButton => Text(SheetTitle);
        public static string ClansRatingWindowName => Text(SheetTitle);
        public static string CreateButton => Text(SheetTitle);
        public static string CreateClanButton => Text(SheetTitle);
        public static string CreateClanWindowName => Text(SheetTitle);
        /// <summary>
        /// Common has a Day too; this one reads the Clans sheet, so a change to either leaves the
        /// other as it was.
        /// </summary>
        public static string Day => Text(SheetTitle);
        public static string DeclineButton => Text(SheetTitle);
        public static string Description => Text(SheetTitle);
        /// <summary>
        /// A taken name and a taken tag have separate texts, so the caller must know which of the
        /// two clashed.
        /// </summary>
        public static string DuplicateClanName => Text(SheetTitle);
        public static string DuplicateClanTag => Text(SheetTitle);
        public static string EditClanButton => Text(SheetTitle);
        public static string EditClanWindowName => Text(SheetTitle);
        public static string EditLogoButton => Text(SheetTitle);
        public static string EnterClanName => Text(SheetTitle);
        public static string Hours => Text(SheetTitle);
        public static string IconEditorWindowName => Text(SheetTitle);
        public static string IllegalClanNameSymbol => Text(SheetTitle);
        public static string IncomingMessage => Text(SheetTitle);
        public static string InputClanNamePlaceholder => Text(SheetTitle);
        public static string InputDescriptionPlaceholder => Text(SheetTitle);
        public static string InputTagPlaceholder => Text(SheetTitle);
        /// <summary>
        /// The same name in ActionErrors leads to a different sheet, so the class named in the call
        /// decides the wording.
        /// </summary>
        public static string InsufficientFunds => Text(SheetTitle);
        /// <summary>
        /// The description, name, name length and tag each have their own refusal, so a check has
        /// to report which rule was broken and not just that one was.
        /// </summary>
        public static string InvalidClanDescription => Text(SheetTitle);
        public static string InvalidClanName => Text(SheetTitle);
        public static string InvalidClanNameLength => Text(SheetTitle);
        public static string InvalidClanTag => Text(SheetTitle);
        public static string InviteFriendsToClanMessage => Text(SheetTitle);
        public static string InviteFriendsToClanWindow => Text(SheetTitle);
        public static string InviteToClanButton => Text(SheetTitle);
        public static string InviteToClanDialog => Text(SheetTitle);
        public static string JoinButton => Text(SheetTitle);
        public static string JoinClanRequestReceivedCheckbox => Text(SheetTitle);
        public static string ClanChatMessageReceivedCheckbox => Text(SheetTitle);
        public static string JoinToClanSentMessage => Text(SheetTitle);
        public static string KickButton => Text(SheetTitle);
        public static string LeaderChangedCheckbox => Text(SheetTitle);
        public static string LeaveClanButton => Text(SheetTitle);
        public static string LeaveClanMessage => Text(SheetTitle);
        public static string MaxLevel => Text(SheetTitle);
        public static string Minutes => Text(SheetTitle);
        public static string MyClanButton => Text(SheetTitle);
        /// <summary>
        /// The sheet's entry is NotMemberOfClan; the key is passed because the property's name,
        /// with Label at its end, would not match it.
        /// </summary>
        public static string NotMemberOfClanLabel => Text(SheetTitle, "NotMemberOfClan");
        public static string ReceivedInvitationsButton => Text(SheetTitle);
        public static string RejectButton => Text(SheetTitle);
        public static string RemoveUserFromClanDialog => Text(SheetTitle);
        public static string RequestJoinButton => Text(SheetTitle);
        public static string RequestJoinToClanWindowName => Text(SheetTitle);
        public static string RoleButton => Text(SheetTitle);
        /// <summary>
        /// RoleButton above uses its whole name as the key, whereas this one is looked up as Role.
        /// </summary>
        public static string RoleLabel => Text(SheetTitle, "Role");
        public static string SaveButton => Text(SheetTitle);
        public static string SendButton => Text(SheetTitle);
        public static string SendNotificationWhenLabel => Text(SheetTitle);
        public static string SettingsButton => Text(SheetTitle);
        /// <summary>
        /// One text per sort order; the sorting itself is done by the caller.
        /// </summary>
        public static string SortingByNicknameButton => Text(SheetTitle);
        public static string SortingByOnlineButton => Text(SheetTitle);
        public static string SortingByRoleButton => Text(SheetTitle);
        public static string StatsTab => Text(SheetTitle);
        public static string Tag => Text(SheetTitle);
        public static string Today => Text(SheetTitle);
        public static string UpgradeButton => Text(SheetTitle);
        public static string UpgradeClanWindowName => Text(SheetTitle);
        public static string UserJoinedClanCheckbox => Text(SheetTitle);
        public static string UserLeftClanCheckbox => Text(SheetTitle);
        /// <summary>
        /// Reads the Clans sheet; ActionErrors.UserNotFound has the same key but reads its own
        /// sheet.
        /// </summary>
        public static string UserNotFound => Text(SheetTitle);
        public static string ViewApplicantsButton => Text(SheetTitle);
        public static string WriteRequestMessage => Text(SheetTitle);
        public static string YourClan => Text(SheetTitle);
    }
}

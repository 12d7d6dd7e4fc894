/*
 * Looks up the texts for refused actions on a single sheet. Each property is a plain getter that
 * hands SheetTitle to Text and returns the answer, so the call is made anew on each read and
 * nothing is stored in this class. Because the calls carry no key of their own, the property's
 * name has to tell them apart, and it must therefore match the entry on the sheet. Choosing the
 * text that belongs to a given error code is left to the caller.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Why the server refused something.</summary>
    public static class ActionErrors
    {
        private const string SheetTitle = "ActionErrors";

        /// <summary>
        /// Renaming this or a property below also changes the key that is looked up, so the sheet's
        /// entry has to be renamed with it.
        /// </summary>
        public static string BadCredentials => Text(SheetTitle);
        public static string BasementNotSpecified => Text(SheetTitle);
        public static string BlockReplacement => Text(SheetTitle);
        /// <summary>
        /// Four separate entries cover actions blocked by battle, one per action, while
        /// InBattleRestriction below names no action.
        /// </summary>
        public static string CantLeaveMapInBattle => Text(SheetTitle);
        public static string CantRespawnInBattle => Text(SheetTitle);
        public static string CantShowStoreInBattle => Text(SheetTitle);
        public static string CantTeleportInBattle => Text(SheetTitle);
        public static string CantTeleportWhileRiding => Text(SheetTitle);
        public static string CantUseItem => Text(SheetTitle);
        public static string ChunkTitleTooLong => Text(SheetTitle);
        public static string DeviceBanned => Text(SheetTitle);
        public static string DoubleLogin => Text(SheetTitle);
        public static string EmailAlreadyRegister => Text(SheetTitle);
        public static string EmailNotConfirmed => Text(SheetTitle);
        public static string ForbiddenRentZone => Text(SheetTitle);
        public static string HomePointsLimitReached => Text(SheetTitle);
        public static string IllegalBasement => Text(SheetTitle);
        public static string IllegalBlockPosition => Text(SheetTitle);
        public static string ImmutableBlock => Text(SheetTitle);
        public static string InBattleRestriction => Text(SheetTitle);
        /// <summary>
        /// Clans has a property of the same name on its own sheet, so the two can differ in wording
        /// and must be edited separately.
        /// </summary>
        public static string InsufficientFunds => Text(SheetTitle);
        public static string InternalServer => Text(SheetTitle);
        /// <summary>
        /// Kept apart from InternalServer, so a failed inventory move can have its own words.
        /// </summary>
        public static string InternalServerOnMoveInventoryAction => Text(SheetTitle);
        public static string InvalidBlockData => Text(SheetTitle);
        public static string InvalidBlockIndex => Text(SheetTitle);
        public static string InvalidBlockType => Text(SheetTitle);
        public static string InvalidDeviceId => Text(SheetTitle);
        public static string InvalidInputTextLength => Text(SheetTitle);
        public static string InvalidPlayerPosition => Text(SheetTitle);
        public static string InvalidRequest => Text(SheetTitle);
        public static string InvalidRoomName => Text(SheetTitle);
        public static string InvalidTeleportPosition => Text(SheetTitle);
        public static string InvalidUsername => Text(SheetTitle);
        public static string InventoryConstraintViolation => Text(SheetTitle);
        public static string NewbieRestrictionPurchase => Text(SheetTitle);
        public static string NonRentableRentRestriction => Text(SheetTitle);
        public static string NonsubscribedChunk => Text(SheetTitle);
        public static string NotEnoughInventorySpace => Text(SheetTitle);
        public static string OutOfArrows => Text(SheetTitle);
        public static string PasswordsMismatch => Text(SheetTitle);
        public static string PermanentlyBannedUser => Text(SheetTitle);
        public static string PrivateChunkPutBlockRestriction => Text(SheetTitle);
        public static string PrivateChunkRestriction => Text(SheetTitle);
        public static string PutBlockDistanceExceeded => Text(SheetTitle);
        public static string PutBlockFailed => Text(SheetTitle);
        public static string RoomLimitExceeded => Text(SheetTitle);
        public static string SpawnZoneRentRestriction => Text(SheetTitle);
        public static string SpawnZoneRestriction => Text(SheetTitle);
        public static string BadRequest => Text(SheetTitle);
        /// <summary>
        /// This label and the message after it report a success, yet they are looked up on the same
        /// sheet as the refusals.
        /// </summary>
        public static string SuccessfulChangePasswordLabel => Text(SheetTitle);
        public static string SuccessfulChangePasswordMessage => Text(SheetTitle);
        public static string UseBlockFailed => Text(SheetTitle);
        public static string UserNotLoggedIn => Text(SheetTitle);
        /// <summary>
        /// Also present in Clans, where the same key is read from the Clans sheet instead.
        /// </summary>
        public static string UserNotFound => Text(SheetTitle);
        public static string UserRemoved => Text(SheetTitle);
        public static string UsernameNotUnique => Text(SheetTitle);
        public static string WayPointsLimitReached => Text(SheetTitle);
    }
}

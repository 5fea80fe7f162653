/** The name in analytics of an account's form and of the screens that branch off it. */
export const getFormName = (isSelfReported: boolean) =>
  isSelfReported ? 'manual_asset_details' : 'edit_account_details';

/** What the screens call each kind of asset. */
const ASSET_TEXTS = {
  HOME: {
    name: 'home',
    shortName: 'home',
    addTitle: 'addSelfReportedHomeTitle',
    editTitle: 'editHome',
    placeholder: 'addSelfReportedHomeNicknamePlaceholder',
  },
  AUTO: {
    name: 'car',
    shortName: 'car',
    addTitle: 'addSelfReportedAutoTitle',
    editTitle: 'editCar',
    placeholder: 'addSelfReportedAutoNicknamePlaceholder',
  },
  PERSONAL_PROPERTY: {
    name: 'miscellaneousProperty',
    shortName: 'miscProperty',
    addTitle: 'addSelfReportedMiscPropertyTitle',
    editTitle: 'editMiscProperty',
    placeholder: 'addSelfReportedMiscPropertyNicknamePlaceholder',
  },
} as const;

/** A kind that the server has added since is miscellaneous. */
export const getAssetTexts = (type: keyof typeof ASSET_TEXTS) => ASSET_TEXTS[type] ?? ASSET_TEXTS.PERSONAL_PROPERTY;

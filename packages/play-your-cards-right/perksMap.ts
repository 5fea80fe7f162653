/** The text of a perk by its id. The service may know more perks than these. */
export const perksMap: Readonly<Partial<Record<string, string>>> = {
  'has-companion-fare-annual-flight': 'Companion fare annual flight',
  'has-free-annual-hotel-night': 'Free annual hotel night',
  'has-free-checked-bags': 'Free checked bags',
  'has-airport-lounge-access': 'Airport lounge access',
  'has-globalentry-tsa-credit': 'Global Entry TSA credit',
  'has-primary-rental-car-insurance': 'Primary rental car insurance',
};

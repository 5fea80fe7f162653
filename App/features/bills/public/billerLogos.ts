/*
 * Holds one logo for each biller key, made from its display name when the module loads.
 */
import { initialsLogo } from '@/Images/institutions';

/**
 * `BillIcon` looks up what `getCanonicalBillerName` returns, so each key that can come back needs
 * an entry.
 */
export const BILLER_LOGOS = {
  APPLE: initialsLogo('Apple'),
  ATT: initialsLogo('AT&T'),
  CAPITAL_ONE: initialsLogo('Capital One'),
  COMCAST: initialsLogo('Comcast'),
  COX: initialsLogo('Cox'),
  GEICO: initialsLogo('GEICO'),
  NAVIENT: initialsLogo('Navient'),
  NETFLIX: initialsLogo('Netflix'),
  SALLIE_MAE: initialsLogo('Sallie Mae'),
  SPOTIFY: initialsLogo('Spotify'),
  SPRINT: initialsLogo('Sprint'),
  STATE_FARM: initialsLogo('State Farm'),
  T_MOBILE: initialsLogo('T-Mobile'),
  VENMO: initialsLogo('Venmo'),
  VERIZON: initialsLogo('Verizon'),
  XFINITY: initialsLogo('Xfinity'),
};

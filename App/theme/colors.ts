import { DesignTokens } from './designTokens';

const { colors } = DesignTokens;

/** Colours with a place of their own in the app. For everything else take a token of `DesignTokens.colors`. */
export const Colors = {
  iosDefaultBlue: '#007AFF',
  iosNavigationBarBorder: '#acacad',
  androidIconDefault: '#818181',
  transparent: 'rgba(0,0,0,0)',
  frost: '#D8D8D8',
  cloud: 'rgba(200,200,200, 0.35)',
  snow: 'white',
  lightBlue: '#F4FAFD',
  redDarker: '#7a0000',
  memberHomeBackgroundColor: '#EEF7FF',
  memberHomeUnlockText: '#02427E',
  memberHomeUnlockBackground: '#EEF7FF',
  searchBarColor: '#8E8E92',
  mapBackgroundColor: '#F2F1F0',
  inputFieldTintColors: {
    active: colors.green,
    inactive: colors['neutral-light'],
    error: colors.red,
  },
  valueProps: {
    purple: '#3753B4',
    lightPurple: '#4B6CCB',
  },
  /** Keys name a grade or a change, not a colour: the grade "yellow" is drawn blue. */
  creditStatus: {
    Poor: colors['red-light'],
    poor: colors['red-light'],
    red: colors['red-light'],
    down: colors['red-light'],
    Average: colors.yellow,
    average: colors.yellow,
    orange: colors.yellow,
    Good: colors['blue-light'],
    good: colors['blue-light'],
    yellow: colors['blue-light'],
    Excellent: colors['green-lighter'],
    excellent: colors['green-lighter'],
    green: colors['green-lighter'],
    up: colors['green-light'],
  },
} as const;

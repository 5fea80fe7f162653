import { type ElementType, memo, useContext, useLayoutEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { onLayoutForAutoScroll } from '@/boot/utils';
import { redact } from '@/sdk/url';
import { AnalyticsContext } from '../contexts';
import { useOnce } from '../hooks';
import { snakeCase } from '../snakeCase';
import { FormFieldChannel } from './channels';
import { getErrorMessageFromValidation, isBlank, type ValidationResult } from './validators';

const GENERIC_EVENT = 'generic_form_field_updated';

/** What an input calls the things that a form needs of it. */
export const DEFAULT_PROP_NAMES = {
  onChangePropName: 'onChangeText',
  onDonePropName: 'onDone',
  onFocusPropName: 'onFocus',
  onBlurPropName: 'onBlur',
  errorPropName: 'error',
  valuePropName: 'value',
  disabledPropName: 'disabled',
  isValidPropName: 'isValid',
  /** Methods of its reference. */
  focusPropName: 'focus',
  blurPropName: 'blur',
} as const;

export type PropNames = { [Name in keyof typeof DEFAULT_PROP_NAMES]?: string };

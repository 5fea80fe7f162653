/*
 * Shows a date in a field and lets the member change it in a picker, a dialog on Android and a
 * sheet of wheels elsewhere. The date itself belongs to the owner: it comes in as `date`, is read
 * as a calendar day, and goes back through `onDateChange`. Just the open state is kept here. The
 * sheet reports each turn at once, while the dialog holds a draft until it is confirmed. Steps
 * that close the picker pass on the day they have just reported, because the new `date` arrives
 * with a later render.
 */
import { type Day, toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DEFAULT_DATE } from '@/constants/dates';
import { formatDate } from '@/formatters';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Link } from '../buttons/Link';
import { ValidatedTextView, type ValidatedTextViewProps } from '../inputs/ValidatedTextView';
import { TitleSubtitleView } from '../text/TitleSubtitleView';
import { DateWheels, type DateWheelsProps } from './DateWheels';
import { PickerDialog } from './PickerDialog';
import { PickerSheet } from './PickerSheet';
import { usePickerVisibility } from './usePickerVisibility';

/**
 * Noon local time, so a clock change of an hour cannot move a limit to another day. Both days can
 * be chosen, and in the year 2100 the wheels offer 1 January alone.
 */
const MIN_DATE = new Date(1900, 0, 1, 12);
const MAX_DATE = new Date(2100, 0, 1, 12);

interface QHDatePickerHandle {
  /**
   * Does the same as a press on the field, including writing the default into an empty one.
   */
  focusDateInput: () => void;
  blur: () => void;
}

interface Props extends Omit<ValidatedTextViewProps, 'text' | 'isFocused' | 'onPress' | 'shouldShowDropdownIcon'> {
  /** A day, "2024-02-01", or a moment of it. */
  date?: string | Date | null;
  /**
   * Also called on opening when an empty field takes its default, and by Done when the field is
   * still empty.
   */
  onDateChange: (day: Day) => void;
  minDate?: Date;
  maxDate?: Date;
  /** An empty field takes it when it is opened. Without one it stays empty until the member has chosen. */
  defaultDate?: Date;
  /** A line above the field. */
  subtitle?: string;
  onFocus?: () => void;
  /**
   * Gets undefined when the field is left empty.
   */
  onBlur?: (day: Day | undefined) => void;
  /**
   * Called after the sheet's Done, once the sheet has gone.
   */
  onDone?: (day: Day) => void;
  /** An arrow shows only when it leads somewhere. */
  onNext?: () => void;
  onPrevious?: () => void;
  /** The phone, not the member, closes the picker. */
  onRequestModalClose?: () => void;
  defaultOpen?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stand under the field. */
  children?: ReactNode;
  ref?: Ref<QHDatePickerHandle>;
}

/** The day that is written in a record, wherever the member is. */
const readDay = (date: Props['date']): Day | undefined => {
  if (!date) return undefined;
  // Cutting the string drops the time and the zone. "2024-02-01T00:00:00.000Z" is read as
  // "2024-02-01"; read as a moment, it would be 31 January in zones behind UTC.
  const day = dayjs(typeof date === 'string' ? date.slice(0, 'YYYY-MM-DD'.length) : date);
  // Unreadable input gives undefined and is treated as an empty field, with the placeholder and
  // without an error.
  return day.isValid() ? toDay(day) : undefined;
};

/** A date: on iOS from wheels under the screen, where each turn counts at once, on Android from a dialog. */
export const QHDatePicker = configureAutomationTaxonomyNode()(function QHDatePicker({
  date,
  onDateChange,
  minDate = MIN_DATE,
  maxDate = MAX_DATE,
  defaultDate,
  subtitle,
  isValid,
  onFocus,
  onBlur,
  onDone,
  onNext,
  onPrevious,
  onRequestModalClose,
  defaultOpen = false,
  style,
  children,
  ref,
  ...fieldProps
}: Props) {
  const day = readDay(date);
  const firstShown = defaultDate ?? DEFAULT_DATE;
  const [isOpen, setOpen] = useState(defaultOpen);
  const isVisible = usePickerVisibility(isOpen);

  /** The day of the field. An empty one gets what the wheels show. */
  const settleDay = () => {
    if (day) return day;
    onDateChange(toDay(firstShown));
    return toDay(firstShown);
  };

  const open = () => {
    // Without a default nothing is written here, and the wheels merely show `DEFAULT_DATE`.
    if (defaultDate) settleDay();
    Keyboard.dismiss();
    onFocus?.();
    setOpen(true);
  };
  // The default suits closings that change nothing. After a change the caller has to pass the new
  // day, because `day` is still the one from this render.
  const leave = (leftDay = day) => {
    setOpen(false);
    onBlur?.(leftDay);
  };
  // Closes the picker but does not call `next`. `PickerSheet` keeps the returned function and runs
  // it when the sheet is dismissed, as another field cannot take the focus before that.
  const leaveFor = (next: () => void) => () => {
    setOpen(false);
    return next;
  };
  // Made anew after each render, so that `blur` reports the current day.
  useImperativeHandle(ref, () => ({ focusDateInput: open, blur: () => leave() }));

  const name = fieldProps.label ?? fieldProps.placeholder;
  const wheels = {
    value: day ? dayjs(day).toDate() : firstShown,
    minimumDate: minDate,
    maximumDate: maxDate,
  };

  return (
    <View style={[styles.container, style]}>
      {subtitle ? <TitleSubtitleView subtitle={subtitle} /> : null}
      <ValidatedTextView
        {...fieldProps}
        text={formatDate(day) ?? undefined}
        isValid={!day || isValid}
        isFocused={isOpen}
        shouldShowDropdownIcon
        onPress={open}
      />
      {children}
      {isAndroid ? (
        <PickerDialog label={name} isOpen={isVisible} onClose={() => leave()}>
          <DateDialog
            {...wheels}
            onCancel={() => leave()}
            onChoose={(chosen) => {
              // The change goes out before the departure, so an owner that validates on blur has
              // already heard the new day.
              onDateChange(toDay(chosen));
              leave(toDay(chosen));
            }}
          />
        </PickerDialog>
      ) : (
        <PickerSheet
          label={name}
          isOpen={isVisible}
          onClose={() => leave()}
          onRequestClose={onRequestModalClose}
          onDone={() => {
            // Settling comes first so that an empty field leaves with a day. The returned function
            // keeps that day for `onDone`, which runs after the sheet has gone; without `onDone`
            // nothing follows.
            const leftDay = settleDay();
            leave(leftDay);
            return onDone && (() => onDone(leftDay));
          }}
          onNext={onNext && leaveFor(onNext)}
          onPrevious={onPrevious && leaveFor(onPrevious)}
        >
          <DateWheels {...wheels} onChange={(chosen) => onDateChange(toDay(chosen))} />
        </PickerSheet>
      )}
    </View>
  );
});

interface DialogProps extends Omit<DateWheelsProps, 'onChange'> {
  onChoose: (date: Date) => void;
  onCancel: () => void;
}

/**
 * Holds the turned date as a draft, so the owner hears nothing until it is confirmed. The draft
 * starts from `value` on mounting and does not follow later changes of it. Cancel closes the
 * dialog without handing the draft on.
 */
function DateDialog({ value, onChoose, onCancel, ...wheels }: DialogProps) {
  const [date, setDate] = useState(value);
  return (
    <>
      <View style={styles.wheels}>
        <DateWheels {...wheels} value={date} onChange={setDate} />
      </View>
      <View style={styles.answers}>
        <Link onPress={onCancel}>{t('cancel')}</Link>
        <Link onPress={() => onChoose(date)}>{t('ok')}</Link>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: Metrics.inputHeight },
  wheels: { flexDirection: 'row' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: Metrics.SPACING_XL,
    padding: Metrics.SPACING_LARGE,
  },
});

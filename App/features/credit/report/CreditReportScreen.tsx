/*
 * Shows the member's details, accounts, inquiries and public records on one scrolling page. The
 * last three sections keep their views in a map under their scroll target. A target from the
 * props, or an account that changes, leads to `focus`, which hands the view to the scroll view
 * after a delay. The one timer behind it is shared, so the latest request wins.
 */
import { getCreditReports, getUserInfo } from 'auth-tools/selectors';
import { type ReactNode, type Ref, useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { FocusedChildScrollView } from '@/components/scrolling/FocusedChildScrollView';
import { AppText } from '@/components/text/AppText';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { CREDIT_REPORT_SCREEN_SCROLL_TARGETS } from '@/constants/credit';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { DisputeTU } from '../shared/DisputeTU';
import { CreditReportTable } from './CreditReportTable';
import { Field } from './Field';
import { ReportAccounts } from './ReportAccounts';

const { ACCOUNTS, INQUIRIES, PUBLIC_RECORDS } = CREDIT_REPORT_SCREEN_SCROLL_TARGETS;

/** A view has its place only when the screen is laid out, and the account above it has closed. */
const SCROLL_DELAY_MS = 300;

interface Props extends Pick<ScrollViewProps, 'onScroll'> {
  /** One of `CREDIT_REPORT_SCREEN_SCROLL_TARGETS`. */
  initialFocusedTarget?: string;
}

/** The whole report, as the store has it. */
export function CreditReportScreen({ initialFocusedTarget, onScroll }: Props) {
  const { names, addresses, employers } = useMember(getUserInfo);
  const { inquiries, publicRecords } = useMember(getCreditReports);
  // A ref and not state, since filling it must not cause a render. The key may be undefined so
  // that a missing target can be looked up; it finds nothing, and no scroll follows.
  const sections = useRef(new Map<string | undefined, View | null>());
  const [focusedChildView, setFocusedChildView] = useState<View | null>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Clears the old view first, so that asking for the same view twice is still a change that the
  // scroll view can notice. Called without a view, it only cancels what was waiting. It must keep
  // its identity, because the effect below depends on it and would otherwise start over on each
  // render.
  const focus = useCallback((view?: View | null) => {
    clearTimeout(timer.current);
    setFocusedChildView(null);
    if (view) timer.current = setTimeout(() => setFocusedChildView(view), SCROLL_DELAY_MS);
  }, []);

  // React attaches refs before it runs effects, so the map is already filled on the first run. The
  // cleanup keeps the timer from firing after the screen is gone.
  useEffect(() => {
    focus(sections.current.get(initialFocusedTarget));
    return () => clearTimeout(timer.current);
  }, [focus, initialFocusedTarget]);

  // Makes a new callback on each render, so React calls the old one with null and then the new one
  // with the view. The entry is whole again before effects run.
  const keepAs = (target: string) => (view: View | null) => {
    sections.current.set(target, view);
  };

  // Hiding the closed accounts shortens the list, so the focus returns to the top of that section.
  return (
    <FocusedChildScrollView
      focusedChild={focusedChildView}
      style={ApplicationStyles.screen.mainContainer}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
    >
      <ReportSection title={t('yourInfoTitle')}>
        <Field label={t('name')} value={names} />
        <Field label={t('addressPlaceholder')} value={addresses} />
        <Field label={t('employerPlaceholder')} value={employers[0]} placeholder={t('notAvailable')} />
      </ReportSection>
      <ReportSection ref={keepAs(ACCOUNTS)} title={t('yourAccountsTitle')}>
        <ReportAccounts onAccountChange={focus} onHideClosed={() => focus(sections.current.get(ACCOUNTS))} />
      </ReportSection>
      <ReportSection ref={keepAs(INQUIRIES)} title={t('yourInquiriesTitle')} Title={AppText}>
        <CreditReportTable titles={[t('name'), t('type')]} rows={inquiries} emptyText={t('emptyInquiries')} />
      </ReportSection>
      <ReportSection ref={keepAs(PUBLIC_RECORDS)} title={t('yourPublicRecordTitle')} Title={AppText}>
        <CreditReportTable titles={[t('name'), t('date')]} rows={publicRecords} emptyText={t('emptyPublicRecords')} />
      </ReportSection>
      <DisputeTU />
    </FocusedChildScrollView>
  );
}

interface SectionProps {
  title: string;
  Title?: typeof SmallCapsText | typeof AppText;
  children: ReactNode;
  ref?: Ref<View>;
}

/**
 * `collapsable={false}` keeps the native view on Android, where a view that only groups others may
 * be flattened away and leave the ref without a place to scroll to.
 */
const ReportSection = ({ title, Title = SmallCapsText, children, ref }: SectionProps) => (
  <View ref={ref} collapsable={false}>
    <Title accessibilityRole="header" style={[creditStyles.title, styles.title]}>
      {title}
    </Title>
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingTop: Metrics.SPACING_XL,
    paddingBottom: Metrics.SPACING_XS,
  },
});

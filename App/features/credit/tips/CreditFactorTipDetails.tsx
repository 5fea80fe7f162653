/*
 * Lays out one tip in full: its title, the reason for it, the steps to take, any reminders and, if
 * the tip has one, an action link. It reads no store and sends no event itself. The caller hands
 * in the tip and may add a callback, which is passed on to the link.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { isForceProdContentArticlesEnabled } from '@/devtools/overrides';
import { t } from '@/i18n';
import type { CreditFactorTip } from '@/store/facts/creditFacts';
import { ActionLink } from '../shared/ActionLink';
import { creditStyles } from '../shared/creditStyles';

export function CreditFactorTipDetails({ tip, onPressAction }: { tip: CreditFactorTip; onPressAction?: () => void }) {
  // Reminders may be missing or empty, and then their heading goes too. The ternary ends in null
  // because a bare `length &&` would leave a 0 to render, which React Native does not accept
  // outside a text.
  const { title, justification, steps, reminder_paragraphs: reminders, cta } = tip;
  return (
    <>
      <AppText automationNodeName="Title" accessibilityRole="header" style={creditStyles.pageTitle}>
        {title}
      </AppText>
      <Block name="Why" title={t('why')}>
        <AppText automationNodeName="Justification" style={creditStyles.body}>
          {justification}
        </AppText>
      </Block>
      <Block name="ExplanationTitle" title={t('heresHow')}>
        <BulletList bullets={steps} customStyles={{ bullet: creditStyles.body }} />
      </Block>
      {reminders?.length ? (
        <Block name="RemindersTitle" title={t('creditFactorTipsRemindersTitle')}>
          {reminders.map((reminder, index) => (
            <AppText key={reminder} automationNodeName={`Reminder[${index}]`} style={creditStyles.body}>
              {reminder}
            </AppText>
          ))}
        </Block>
      ) : null}
      {cta && (
        <ActionLink
          action={cta}
          style={creditStyles.rowLink}
          onPressAction={onPressAction}
          forceProdIfQuillhavenUrl={isForceProdContentArticlesEnabled()}
        />
      )}
    </>
  );
}

/**
 * Heading and content as one group. `name` labels the heading for automation, `title` is what the
 * member reads.
 */
const Block = ({ name, title, children }: { name: string; title: string; children: ReactNode }) => (
  <View style={creditStyles.paragraphs}>
    <AppText automationNodeName={name} accessibilityRole="header" style={creditStyles.subtitle}>
      {title}
    </AppText>
    {children}
  </View>
);

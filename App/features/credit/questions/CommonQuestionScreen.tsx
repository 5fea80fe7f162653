/*
 * Shows one question with its answer, and a link to read more if the question has a text for it.
 * Without a question it draws nothing. A press on the link opens the target only after the system
 * has confirmed that it can.
 */
import { ScrollView } from 'react-native';
import { linking } from 'shell/linking';
import { createNamedLogger } from '@/boot/logging';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import type { CommonQuestion } from '../shared/factorRecords';

const logger = createNamedLogger('CreditFactorCommonQuestion');

export function CommonQuestionScreen({ commonQuestion }: { commonQuestion?: CommonQuestion }) {
  const { openPage } = useNavigate();
  if (!commonQuestion) return null;
  const { question, answerParagraphs, learnMoreLink } = commonQuestion;

  // `canOpenURL` may reject as well as answer no. The catch turns a rejection into false, so both
  // end in the log and not in an unhandled rejection. A link that has a text but no target lands
  // there too.
  const learnMore = async () => {
    const target = learnMoreLink?.target;
    if (target && (await linking.canOpenURL(target).catch(() => false))) openPage(target);
    else logger.error(`CreditFactorCommonQuestion: Unsupported target ${target}`);
  };
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <AppText automationNodeName="Question" accessibilityRole="header" style={creditStyles.pageTitle}>
        {question}
      </AppText>
      <AppText automationNodeName="Answer" style={[creditStyles.body, creditStyles.inset]}>
        {answerParagraphs?.join('\n\n')}
      </AppText>
      {learnMoreLink?.text ? (
        <Link automationNodeName="LearnMoreLink" style={creditStyles.rowLink} onPress={learnMore}>
          {learnMoreLink.text}
        </Link>
      ) : null}
    </ScrollView>
  );
}

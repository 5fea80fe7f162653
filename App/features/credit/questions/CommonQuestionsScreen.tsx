/*
 * Lists the whole set of questions about one credit factor under a heading. Each row opens its own
 * answer and gets the factor along for its tracking.
 */
import { ScrollView } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { ApplicationStyles } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import type { CommonQuestion } from '../shared/factorRecords';
import { CreditFactorCommonQuestionCell } from './CreditFactorCommonQuestionCell';

interface Props {
  commonQuestions?: readonly CommonQuestion[];
  creditFactor: CreditFactorKey;
}

export function CommonQuestionsScreen({ commonQuestions, creditFactor }: Props) {
  // Only a missing list draws nothing; an empty one still shows the heading. Keys come from the
  // questions, so they must differ within a list.
  if (!commonQuestions) return null;
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <AppText accessibilityRole="header" style={creditStyles.pageTitle}>
        {t('commonQuestions')}
      </AppText>
      {commonQuestions.map((question, index) => (
        <CreditFactorCommonQuestionCell
          key={question.key}
          commonQuestion={question}
          creditFactor={creditFactor}
          index={index}
        />
      ))}
    </ScrollView>
  );
}

import { computeAverageMonthlyBillsSpend } from 'auth-tools/bills';
import type { Bill } from 'auth-tools/types';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { AppText } from '@/components/text/AppText';
import { ButtonTypes } from '@/constants/enums';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  billsAdded?: readonly Bill[] | null;
  shouldShowHowItWorks: boolean;
  onSubmit: () => void;
}

const getSuccessText = (bills: readonly Bill[]) => {
  const average = computeAverageMonthlyBillsSpend(bills);
  if (average === 0) return t('billsAddedSuccessNoAverage', { count: bills.length });
  const averageSpend = formatCurrency(average);
  if (bills.length === 1) return t('billsAddedSuccessOneBill', { averageSpend });
  return t('billsAddedSuccessDefault', { numBills: bills.length, averageSpend });
};

export function BillsAddedSuccessScreen({ billsAdded, shouldShowHowItWorks, onSubmit }: Props) {
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.content} showsVerticalScrollIndicator={false}>
        <AppText automationNodeName="SuccessText" style={styles.text}>
          {getSuccessText(billsAdded ?? [])}
        </AppText>
      </ScrollView>
      <Button type={ButtonTypes.Light} onPress={() => onSubmit()}>
        {t(shouldShowHowItWorks ? 'next' : 'done')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.green },
  content: { marginTop: Metrics.screenHeight / 10 },
  text: { ...Fonts.style.titleLarge, margin: Metrics.SPACING_MEDIUM, color: colors.white },
});

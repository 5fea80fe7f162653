/*
 * Shows a band that invites the member to dispute an error with TransUnion. The button opens the
 * dispute page, and the link below it opens a support page that tells more.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks, QH_SUPPORT_URLS } from '@/sdk/links';
import { creditStyles } from './creditStyles';

/**
 * It takes no props, so a parent that renders again doesn't make this render too.
 */
export const DisputeTU = memo(function DisputeTU() {
  const { openPage } = useNavigate();
  return (
    <View style={creditStyles.band}>
      <AppText accessibilityRole="header" style={[creditStyles.title, creditStyles.centered, creditStyles.inset]}>
        {t('transunionDisputeHeader')}
      </AppText>
      <Button onPress={() => openPage(ExternalLinks.TRANSUNION_DISPUTE_URL)}>{t('transunionDispute')}</Button>
      <Link onPress={() => openPage(QH_SUPPORT_URLS.TU_DISPUTE_FAQ)}>{t('transunionDisputeLearnMore')}</Link>
    </View>
  );
});

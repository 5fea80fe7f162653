/*
 * Shows the logo at the top of an account's form, chosen from the props at each render. The
 * picture is that of the chosen card product, else a stock image for an account entered by hand,
 * else the logo of the institution found in the cache. Impressions are reported for accounts
 * entered by hand and switched off for linked ones.
 */
import { StyleSheet, View } from 'react-native';
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { ImpressionWrapper } from '@/components/impressions';
import { getIsDebtAccountType } from '@/features/accountLinking/public/accountDisplay';
import { getFDPInstitutionLogoByPortal } from '@/features/accountLinking/public/institutionLogos';
import { selfReportedAccount, selfReportedCard } from '@/Images/netWorth';
import { Metrics } from '@/theme';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';
import { readInstitution } from './readInstitution';

interface Props extends Pick<AccountFormData, 'category' | 'walletCardOffer'> {
  financialAccountId?: string;
  isSelfReported: boolean;
}

/**
 * The order matters: a product's picture comes before the other two, so a linked credit card with
 * a chosen product shows the product and not its bank.
 */
const chooseLogo = ({ financialAccountId = '', isSelfReported, category, walletCardOffer }: Props) => {
  // The category is checked as well, so an offer set beside another category is not shown. A
  // missing or empty source falls through to the next choice.
  const uri = category === 'CREDIT_CARD' && walletCardOffer?.image?.source;
  if (uri) return { uri };
  if (isSelfReported) return getIsDebtAccountType(category) ? selfReportedCard : selfReportedAccount;
  return getFDPInstitutionLogoByPortal(readInstitution(financialAccountId));
};

/** Follows what the member chooses. */
export const AccountFormLogo = (props: Props) => (
  <ImpressionWrapper
    eventType="manual_asset_impression"
    entityName="edit_or_add_manual_asset_type"
    payload={{ additional_attributes: { asset_type: 'account' } }}
    disableEventEmission={!props.isSelfReported}
    shouldFlexContainer={false}
  >
    <View style={styles.place}>
      <AccountLogo source={chooseLogo(props)} logoSize={AccountLogoSizes.Medium} />
    </View>
  </ImpressionWrapper>
);

const styles = StyleSheet.create({ place: { alignItems: 'center', marginVertical: Metrics.SPACING_LARGE } });

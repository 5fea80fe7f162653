/*
 * Lists what is known of a recommended card in two sections, a closer look and the fees. Values
 * are taken from the offer's details, and most facts are left out when their value is missing, so
 * the member sees no empty headings. Fact draws one heading with a text, bullets or both.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CardSection } from '../CardSection';
import { generateRewardCategoryRatesList, getPerkTexts } from '../rewards/rewardTexts';
import type { RecommendedCard } from './RecommendedCard';

const { colors } = DesignTokens;

interface FactProps {
  title: string;
  text?: string | null;
  bullets?: string[];
}

/**
 * An empty or null text leaves no line behind, and bullets default to an empty list so that their
 * length can be read without a check.
 */
const Fact = ({ title, text, bullets = [] }: FactProps) => (
  <View style={styles.fact}>
    <AppText style={styles.title}>{title}</AppText>
    {text ? <AppText style={styles.text}>{text}</AppText> : null}
    {bullets.length > 0 && <BulletList bullets={bullets} customStyles={{ container: styles.bullets }} />}
  </View>
);

/** Rewards, rates and fees of the card, as far as we know them. */
export function CardFacts({ card }: { card: NonNullable<RecommendedCard['rewardsCreditCard']> }) {
  // The hook comes before the early return, as it has to run on each render whether or not there
  // are details.
  const { openPage } = useNavigate();
  const details = card.offer.details;
  if (!details) return null;

  const { programName, rewardRateNotes, rewardType, purchaseApr, annualFee, foreignTransactionFee } = details;
  const { balanceTransferIntroApr, balanceTransferInfoTime, purchaseIntroApr, purchaseIntroTerm } = details;
  const { balanceTransferFeeDescription, termsFeesLink } = details;
  // Worked out once, as the list decides whether the heading shows and also fills its bullets.
  const perks = getPerkTexts(details.perks);

  // Zero counts differently from fact to fact. The intro rates are tested by type, so a rate of 0
  // with a term is shown, while a rate without a term is not. An annual fee of 0 is left out. The
  // foreign transaction fee has its line in any case: 3 reads "3%" and 0 reads as none, so the
  // fees section has at least one entry. Category rates appear only together with the rate notes,
  // and take their reward type from the details, which overrides one on the card.
  return (
    <>
      <CardSection isLarge hasRule={false} title={t('recommendedCardDetailsCloserLook')}>
        {programName ? <Fact title={t('recommendedCardDetailsRewardsProgram')} text={programName} /> : null}
        {rewardRateNotes ? (
          <Fact
            title={t('recommendedCardDetailsRewardsRate')}
            text={rewardRateNotes}
            bullets={generateRewardCategoryRatesList({ ...card, rewardType })}
          />
        ) : null}
        {perks.length > 0 && <Fact title={t('rewardsPerksHeader')} bullets={perks} />}
        {typeof balanceTransferIntroApr === 'number' && balanceTransferInfoTime ? (
          <Fact
            title={t('recommendedCardBalanceTransferIntroHeader', { rate: balanceTransferIntroApr })}
            text={t('recommendedCardBalanceTransferTerm', { term: balanceTransferInfoTime })}
          />
        ) : null}
        {typeof purchaseIntroApr === 'number' && purchaseIntroTerm ? (
          <Fact
            title={t('recommendedCardPurchaseIntroHeader', { rate: purchaseIntroApr })}
            text={t('recommendedCardPurchaseTerm', { term: purchaseIntroTerm })}
          />
        ) : null}
        {purchaseApr ? <Fact title={t('marketCCRegularAprLabel')} text={purchaseApr.toLowerCase()} /> : null}
      </CardSection>
      <CardSection isLarge title={t('fees')}>
        {annualFee ? <Fact title={t('marketCCAnnualFeeLabel')} text={formatCurrency(annualFee)} /> : null}
        {balanceTransferFeeDescription ? (
          <Fact title={t('recommendedCardBalanceTransferFeeHeader')} text={balanceTransferFeeDescription} />
        ) : null}
        <Fact
          title={t('recommendedCardForeignTransactionFee')}
          text={foreignTransactionFee ? `${foreignTransactionFee}%` : t('none')}
        />
        {termsFeesLink ? (
          <Link onPress={() => openPage(termsFeesLink, { pushToContainer: true })} style={styles.link}>
            {t('termsAndFeesLegend')}
          </Link>
        ) : null}
      </CardSection>
    </>
  );
}

/**
 * The gap spaces a fact's parts, so the bullets need no margin below and get just a small extra
 * one above.
 */
const styles = StyleSheet.create({
  fact: { gap: Metrics.SPACING_XXS },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  bullets: { marginTop: Metrics.SPACING_XXS, marginBottom: 0 },
  link: { ...Fonts.style.bodySmall, textAlign: 'left' },
});

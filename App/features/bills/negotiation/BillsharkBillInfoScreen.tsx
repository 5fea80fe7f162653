/*
 * Collects the details a negotiation needs about the member and sends them as one account. The
 * caller's starting values seed the form, the fields write into the form's own data, and the
 * continue button runs save. That passes the data through toAccount to createBillsharkAccount, and
 * onSubmit follows once the account has been saved. A failed save leaves the member on the form
 * with what they typed, ready to try again.
 */
import type { NegotiationAccount } from 'auth-tools/actions/bills';
import { toDay } from 'auth-tools/days';
import type { Biller } from 'auth-tools/types';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { type FieldAnalyticsOf, RaisedButtonFormSubmit, useForm, useSave } from '@/components/forms';
import { SecurityFooter } from '@/components/text/SecurityFooter';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { environment } from '@/constants/environment';
import { type Address, DEFAULT_ADDRESS_FORM_FIELD_TYPES } from '@/features/tuActivation/public/addressForm';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { BILL_INFO_FIELD_ORDER, BillInfoFields } from './BillInfoFields';
import { BillsharkTitleRow } from './BillsharkTitleRow';

const { colors } = DesignTokens;

/** Not even their masks go to analytics. */
const SECRET_FIELD = { eventType: 'generic_form_field_updated', payload: { value_s: undefined } };
/**
 * The spread has to come first, so that the ssn and pin entries win over a default of the same
 * name.
 */
const FIELD_ANALYTICS: FieldAnalyticsOf<BillInfo> = {
  ...DEFAULT_ADDRESS_FORM_FIELD_TYPES,
  ssn: SECRET_FIELD,
  pin: SECRET_FIELD,
};

export interface BillInfo extends Address {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  birthdate: string;
  ssn: string;
  /**
   * May be missing: the form insists on it only when the biller has pin_required set, and
   * toAccount passes it on as it is.
   */
  pin?: string;
  biller: Biller;
  billAmount: number;
}

interface Props {
  /**
   * Seeds the form. Its biller also settles whether a PIN is required, and a missing biller or
   * flag counts as not required.
   */
  formData: Partial<BillInfo>;
  createBillsharkAccount: (account: NegotiationAccount) => Promise<unknown>;
  onSubmit: () => unknown;
}

/**
 * Renames the form's fields to those of the account. The birth date goes through toDay and leaves
 * as a plain day such as 1988-06-14. The form's ssn holds just the last four digits, which is why
 * it can go out as lastFourSSN. The biller is reduced to its id, read without a check, so the form
 * data must hold a biller by then.
 */
const toAccount = (info: BillInfo): NegotiationAccount => ({
  clientId: environment.CLIENT_ID,
  firstName: info.firstName,
  lastName: info.lastName,
  email: info.email,
  phoneNumber: info.phoneNumber,
  dateOfBirth: toDay(info.birthdate),
  addressLineOne: info.street,
  addressLineTwo: info.unit,
  city: info.city,
  addressState: info.addressState,
  postalCode: info.zip,
  lastFourSSN: info.ssn,
  billerId: info.biller.id,
  billAmount: info.billAmount,
  billPin: info.pin,
});

/** What the partner needs to speak for the member. */
export function BillsharkBillInfoScreen({ formData: initialFormData, createBillsharkAccount, onSubmit }: Props) {
  const [{ Form, FormScrollView }, { formData }] = useForm<BillInfo>();
  const [save, isSaving] = useSave({
    // A valid form has them all.
    send: () => createBillsharkAccount(toAccount(formData as BillInfo)),
    onSaved: onSubmit,
  });

  return (
    <Form
      formName="billshark_bill_info"
      initialFormData={initialFormData}
      fieldOrder={BILL_INFO_FIELD_ORDER}
      fieldAnalytics={FIELD_ANALYTICS}
    >
      <FormScrollView>
        <BillsharkTitleRow title={t('billsharkHowItWorksTitle')} />
        <BillInfoFields isPinRequired={!!initialFormData.biller?.pin_required} />
        <Disclaimer />
      </FormScrollView>
      <RaisedButtonFormSubmit
        isLoading={isSaving}
        onPress={save}
        SecondaryCta={<SecurityFooter text={t('billsharkSecuredAnnotation')} />}
      >
        {t('continue')}
      </RaisedButtonFormSubmit>
    </Form>
  );
}

/**
 * Builds one sentence from text, link and text. The link needs a key because it sits in an array.
 */
function Disclaimer() {
  const { openPage } = useNavigate();
  return (
    <View style={styles.disclaimer}>
      <TextWithInlineLink
        textStyle={styles.terms}
        stringAndLinkArray={[
          t('billsharkTermsPartOne').trimEnd(),
          <Link key="terms" style={Fonts.style.bodyXs} onPress={() => openPage(ExternalLinks.BILLSHARK_TERMS_URL)}>
            {t('termsOfService')}
          </Link>,
          t('billsharkTermsPartTwo'),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  disclaimer: {
    margin: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['neutral-lightest'],
  },
  terms: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});

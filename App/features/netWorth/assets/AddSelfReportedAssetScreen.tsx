/*
 * Lets the member enter a name and a value for an asset, then adds it or changes the existing one.
 * The props choose between adding and editing, and between standing alone and being a step in the
 * home value flow, which brings its own address and a way to leave. The form holds the values;
 * useSave sends them through the store and, once they are saved, hands the asset's id to onSubmit.
 * An edit sends just the fields that may differ from what the server has, for which the screen
 * remembers the values of earlier tries.
 */
import { netWorthActions } from 'net-worth';
import { useId, useState } from 'react';
import { ScreenConfig, useScreen } from 'shell/navigation';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { QHApptentive } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import {
  type FieldAnalyticsOf,
  QHCurrencyInputFormField,
  QHTextInputV2FormField,
  RaisedButtonFormSubmit,
  useForm,
  useSave,
} from '@/components/forms';
import { validatePresence } from '@/components/forms/validators';
import { useOnce } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { EngageEvents } from '@/constants/engageEvents';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { useNavigate } from '@/navigation/useNavigate';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import { getShortFormAddress } from '../public/getShortFormAddress';
import { NET_WORTH_EVENTS } from '../tracking';
import { AssetFormHeading, type AssetFormOrigin } from './AssetFormHeading';
import { DeleteAssetLink } from './DeleteAssetLink';
import { getAssetTexts } from './getAssetTexts';

const { addNetWorthRealAssetSelfReported: add, editNetWorthRealAssetSelfReported: edit } = netWorthActions;

const FIELD_STYLE = { marginHorizontal: Metrics.SPACING_MEDIUM };
const FIELD_ORDER = ['nickname', 'amount'] as const;
const FIELD_ANALYTICS: FieldAnalyticsOf<AssetValues> = {
  nickname: { eventType: 'manual_asset_description_updated' },
  amount: { eventType: 'manual_asset_value_updated' },
};

interface AssetValues {
  nickname: string;
  /** Whole dollars. */
  amount: number;
}

interface Props extends AssetFormOrigin {
  isEditMode?: boolean;
  assetId?: string;
  initialAmount?: number | null;
  initialNickname?: string;
  /** The asset is saved. The screen doesn't close itself. */
  onSubmit: (saved: { assetId: string; containerId: string }) => unknown;
  /**
   * Called by the 'maybeLater' link, which is drawn in the flow alone.
   */
  onDismiss?: () => void;
  onConfirmDelete?: () => void;
}

/** Adds or changes a home, a car or something else whose value the member knows. */
export function AddSelfReportedAssetScreen(props: Props) {
  const { assetType, assetId, isEditMode = false, initialAmount, initialNickname } = props;
  // Both origins belong to the flow: they take the nickname from the address, leave out the top
  // bar and add the link to skip.
  const isInFlow = props.isFromAddress || props.isFromError;
  const texts = getAssetTexts(assetType);
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  const { close } = useNavigate();
  const formId = useId();
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<AssetValues>();
  // Adding starts as changed, so validity alone opens the button. An edit waits for the first
  // change, and typing the old value again doesn't close it.
  const [hasChanged, setChanged] = useState(!isEditMode);
  // Taken once, so that a later change of homeValueResultVar doesn't replace what the form began
  // with. An empty short address falls back to initialNickname.
  const initialFormData = useOnce(() => ({
    amount: initialAmount,
    nickname: (isInFlow && getShortFormAddress(homeValueResultVar().addressInput)) || initialNickname,
  }));
  // A try that failed may have been saved all the same.
  const [known, setKnown] = useState([initialFormData]);

  const [save, isSaving] = useSave({
    send: async () => {
      // Reported before the request, so a try that fails counts too.
      trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.MANUAL_ACCOUNT.SAVE_ACCOUNT);
      QHApptentive.engage(EngageEvents.AddHomeValue);
      const values = { nickname: formData.nickname ?? '', amount: formData.amount ?? 0 };
      if (!isEditMode || !assetId) {
        // formId comes from useId and stays the same while the screen is mounted, so repeated
        // tries carry the same form.
        const { data } = await dispatch(add({ type: assetType, form: formId, ...values }));
        return data?.addNetWorthRealAssetSelfReported?.asset?.id ?? '';
      }
      // Say the amount was 200000 and a try with 250000 failed. If the member goes back to 200000,
      // it differs from the known 250000 and is sent; compared with the first value alone it would
      // be left out, and the server might keep 250000. A nickname equal in every known entry goes
      // as undefined.
      setKnown([...known, values]);
      // What the member leaves alone may have changed elsewhere since.
      const changeOf = <Field extends keyof AssetValues>(field: Field) =>
        known.some((one) => one[field] !== values[field]) ? values[field] : undefined;
      const { data } = await dispatch(
        edit({ id: assetId, nickname: changeOf('nickname'), amount: changeOf('amount') }),
      );
      // Throwing makes an answer without an asset a failed try, instead of returning the id as if
      // the change were saved.
      if (!data?.editNetWorthRealAssetSelfReported?.asset) throw new Error('The asset was not changed');
      return assetId;
    },
    // containerId goes along because closing this screen is left to the caller.
    onSaved: (savedId) => props.onSubmit({ assetId: savedId, containerId }),
    explain: () => t('netWorthConfirmHomeValueErrorToast'),
  });

  // In edit mode a cancel button takes the place of the default close button.
  const topBar = isEditMode
    ? {
        title: t(texts.editTitle),
        hideDefaultCloseButton: true,
        rightButton: { ...Buttons.cancelButton, onPress: close },
      }
    : { title: t(texts.addTitle) };

  return (
    <ScreenConfig topBar={isInFlow ? undefined : topBar} style={ApplicationStyles.screen.mainContainer}>
      <Form
        formName="manual_asset_details"
        initialFormData={initialFormData}
        fieldOrder={FIELD_ORDER}
        fieldAnalytics={FIELD_ANALYTICS}
        onFormChange={() => setChanged(true)}
      >
        <FormScrollView>
          <AssetFormHeading {...props} />
          <QHTextInputV2FormField<AssetValues>
            field="nickname"
            containerStyle={FIELD_STYLE}
            label={t('addSelfReportedAssetNicknameLabel')}
            placeholder={t(texts.placeholder)}
            autoCapitalize="sentences"
            maxLength={50}
            textContentType="nickname"
            validator={validatePresence}
          />
          <QHCurrencyInputFormField<AssetValues>
            field="amount"
            containerStyle={FIELD_STYLE}
            label={t('addSelfReportedAssetAmountLabel')}
            placeholder={t('currencyInputPlaceholder')}
            validator={validatePresence}
          />
          {isEditMode && (
            <DeleteAssetLink assetType={assetType} disabled={isSaving} onConfirmDelete={props.onConfirmDelete} />
          )}
        </FormScrollView>
        <RaisedButtonFormSubmit
          enabled={hasChanged && formMeta.isFormValid}
          isLoading={isSaving}
          onPress={save}
          SecondaryCta={isInFlow && <MaybeLaterLink disabled={isSaving} onDismiss={props.onDismiss} />}
        >
          {t(isEditMode ? 'save' : 'add')}
        </RaisedButtonFormSubmit>
      </Form>
    </ScreenConfig>
  );
}

const MaybeLaterLink = ({ disabled, onDismiss }: Pick<Props, 'onDismiss'> & { disabled: boolean }) => (
  <ImpressionWrapper eventType="element_impression" entityName="add_manual_asset_maybe_later">
    <Link
      disabled={disabled}
      style={{ marginBottom: Metrics.SPACING_XL }}
      onPress={() => {
        // Reported first, as onDismiss may take the screen away.
        trackInteraction();
        onDismiss?.();
      }}
    >
      {t('maybeLater')}
    </Link>
  </ImpressionWrapper>
);

/*
 * Puts a bank's form between a title and a submit button, in a scroll view that follows the focus.
 * The parent owns the answers; this screen works out whether they are complete, which enables the
 * button and the last field's return key alike. FormBuilder reports the view of each row, and a
 * focused text field is traced to its row, whose view goes to the scroll view.
 */
import { isFormComplete } from 'auth-tools/linkedAccounts';
import { useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { useOnce } from '@/components/hooks';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { AppText } from '@/components/text/AppText';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { ContainerWithSecurityFooter } from '../shared/ContainerWithSecurityFooter';
import { FormBuilder, type FormBuilderProps } from './FormBuilder';
import type { FieldId } from './formControls';
import { getRowIdByFieldId } from './loginFormFields';

interface Props extends Pick<FormBuilderProps, 'formStructure' | 'formState' | 'onChange' | 'provider'> {
  title: string;
  subtitle?: string;
  buttonTitle: string;
  /**
   * Passed on to the return key only while the form is complete, the same condition that enables
   * the button.
   */
  onSubmit: () => void;
}

/** A bank's form as a whole screen: its login, or a further question. */
export function YodleeFormScreen({ title, subtitle, buttonTitle, onSubmit, ...form }: Props) {
  const isComplete = isFormComplete(form.formStructure, form.formState);
  // A map and not state, because rows report their views on every commit and setting state there
  // would render again without end. A field without a row looks up undefined and finds no view.
  const rowViews = useOnce(() => new Map<FieldId | undefined, View | null>());
  // The view of the whole row, not of the input alone; undefined until a text field is first
  // focused.
  const [focusedRow, setFocusedRow] = useState<View | null>();

  // The bottom offset is the height of the security footer, to keep the focused row clear of it.
  return (
    <ContainerWithSecurityFooter customStyles={ApplicationStyles.screen.container}>
      <KeyboardAwareScrollView focusedChild={focusedRow} bottomOffset={Metrics.securityFooterHeight}>
        <TitleSubtitleView title={title} subtitle={subtitle} />
        <FormBuilder
          {...form}
          rowRef={(rowId, view) => {
            // Overwrites the entry each time: null when the row's view is detached, the view when
            // it is attached.
            rowViews.set(rowId, view);
          }}
          onFocusTextField={(id) => setFocusedRow(rowViews.get(getRowIdByFieldId(form.formStructure)[id]))}
          onSubmit={isComplete ? onSubmit : undefined}
        />
        <Button enabled={isComplete} onPress={onSubmit}>
          {buttonTitle}
        </Button>
        <Agreement />
      </KeyboardAwareScrollView>
    </ContainerWithSecurityFooter>
  );
}

/**
 * The whole sentence can be pressed, not just the part styled as a link.
 */
function Agreement() {
  const { openPage } = useNavigate();
  return (
    <Touchable
      automationNodeName="ProviderLinkingAgreement"
      accessibilityRole="link"
      onPress={() => openPage(ExternalLinks.TERMS_URL)}
    >
      <AppText style={styles.agreement}>
        {t('yodleeAccountLinkingAgreementPartOne')}{' '}
        <AppText style={ApplicationStyles.link}>{t('yodleeAccountLinkingAgreementPartTwo')}</AppText>
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  agreement: {
    ...Fonts.style.bodyXs,
    marginHorizontal: Metrics.SPACING_XXXL,
    color: DesignTokens.colors['neutral-darker'],
    textAlign: 'center',
  },
});

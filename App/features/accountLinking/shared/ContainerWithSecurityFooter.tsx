/*
 * Places content above a footer with the encryption note.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SecurityFooter } from '@/components/text/SecurityFooter';
import { t } from '@/i18n';
import { ApplicationStyles } from '@/theme';

interface Props {
  children: ReactNode;
  customStyles?: StyleProp<ViewStyle>;
}

export function ContainerWithSecurityFooter({ children, customStyles }: Props) {
  // The inner view takes the free height, which keeps the footer at the bottom even under short
  // content. customStyles come last and can override the outer flex.
  return (
    <View style={[ApplicationStyles.flex1, customStyles]}>
      <View style={ApplicationStyles.flex1}>{children}</View>
      <SecurityFooter text={t('encryptionSecuredAnnotationLong')} />
    </View>
  );
}

/*
 * Lays out a prompt with an institution's logo above a title and subtitle, and the caller's
 * buttons in the layout's action area. It holds no state and makes no choice of its own: the
 * screens that use it supply translated texts and decide what the buttons do.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { Metrics } from '@/theme';
import type { LinkingInstitution } from '../linkingRecords';
import { getProviderOverviewLogoById } from '../public/institutionLogos';
import { ContainerWithSecurityFooter } from '../shared/ContainerWithSecurityFooter';
import { PortalResultLayout } from '../shared/PortalResultLayout';

interface Props {
  /**
   * May be left out, as PlaidMissingInstitutionScreen does; the logo lookup then gets undefined
   * and has to supply the picture.
   */
  institution?: LinkingInstitution | null;
  title: string;
  subtitle: string;
  /** The buttons. */
  children: ReactNode;
}

/** How to go on with a bank that couldn't be linked. */
export function InstitutionPrompt({ institution, title, subtitle, children }: Props) {
  return (
    <ContainerWithSecurityFooter>
      <PortalResultLayout actions={children}>
        <QHImage source={getProviderOverviewLogoById(institution, true)} resizeMode="contain" style={styles.logo} />
        <TitleSubtitleView title={title} subtitle={subtitle} />
      </PortalResultLayout>
    </ContainerWithSecurityFooter>
  );
}

const styles = StyleSheet.create({
  logo: { width: Metrics.icons.xl, height: Metrics.icons.xl, marginBottom: Metrics.SPACING_XL },
});

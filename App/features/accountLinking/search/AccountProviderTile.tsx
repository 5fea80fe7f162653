/*
 * Draws one institution in the search grid as a logo above its name, and hands the whole
 * institution to the caller when pressed. The id goes into the automation names, which keeps the
 * tiles apart in UI tests.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { ImpressionContext } from '@/components/contexts';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getProviderLogo } from '../public/institutionLogos';
import type { SelectInstitution, TopInstitution } from './institutionSearch';

interface Props {
  institution: TopInstitution;
  onSelectProvider: SelectInstitution;
}

export function AccountProviderTile({ institution, onSelectProvider }: Props) {
  // Passed along with the choice so that it can be tied to the impression in which the tile was
  // seen; undefined when no such context surrounds the tile.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const { id, name, topInstitutionLogo, logoUrl } = institution;
  // The top institution logo wins over the general one. With neither, the picture comes from
  // `getProviderLogo`.
  const uri = topInstitutionLogo ?? logoUrl;
  return (
    <HighlightTouchable
      automationNodeName={`ProviderTile${id}`}
      backgroundColor={DesignTokens.colors.white}
      onPress={() => onSelectProvider(institution, impressionId)}
      style={styles.tile}
    >
      <View {...getLegacyAutomationLabelProps('provider', id)}>
        <QHImage
          automationNodeName={`ProviderImage${id}`}
          source={uri ? { uri } : getProviderLogo(institution)}
          resizeMode="contain"
          style={styles.logo}
        />
      </View>
      <AppText style={styles.name}>{name}</AppText>
    </HighlightTouchable>
  );
}

const { borderTop, borderLeft } = ApplicationStyles.screen;

/**
 * Sizes are worked out once, when the module loads: a screen of 400 by 900 gives a logo box of 100
 * by 60, into which 'contain' fits the picture uncropped.
 */
const styles = StyleSheet.create({
  tile: { ...borderTop, ...borderLeft, flex: 1, alignItems: 'center', padding: Metrics.SPACING_SMALL },
  logo: { width: Metrics.screenWidth / 4, height: Metrics.screenHeight / 15 },
  name: {
    ...Fonts.style.bodyXs,
    marginTop: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darkest'],
    textAlign: 'center',
  },
});

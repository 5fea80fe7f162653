/*
 * Renders the sections from useMenuSections as one list, where a press opens another screen or
 * runs the row's own action; a screenConfig wins if a row has both. Titles serve as keys, so rows
 * of one section need different ones. The automation name is built from positions: sectionIndex 0
 * and index 2 give Section[0].Cell[2].
 */
import { SectionList, View } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { SectionLabel } from '@/components/text/SectionLabel';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles } from '@/theme';
import { useMenuSections } from './useMenuSections';

/**
 * How many items the list draws in its first pass; the others follow afterwards.
 */
const ROWS_ON_A_PHONE = 16;

/** All that testers can look at and change. */
export function DeveloperMenuScreen() {
  const { push } = useNavigate();
  return (
    <SectionList
      style={ApplicationStyles.screen.mainContainer}
      stickySectionHeadersEnabled={false}
      initialNumToRender={ROWS_ON_A_PHONE}
      sections={useMenuSections()}
      keyExtractor={({ title }) => title}
      renderSectionHeader={({ section: { key, sectionIndex } }) => (
        <View>
          <SectionLabel label={key} sectionIndex={sectionIndex} />
          <View style={ApplicationStyles.screen.borderTop} />
        </View>
      )}
      renderItem={({ item: { title, subtitle, screenConfig, onPress }, index, section: { sectionIndex } }) => (
        <Cell
          automationNodeName={`Section[${sectionIndex}].Cell[${index}]`}
          title={title}
          titleNumberOfLines={null}
          subtitle={subtitle}
          subtitleIsSelectable
          useRightArrow={!!screenConfig}
          onPress={screenConfig ? () => push(screenConfig) : onPress}
        />
      )}
    />
  );
}

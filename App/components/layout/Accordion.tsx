/*
 * Draws a list of headers, each able to show and hide content beneath it. Which sections are open
 * is kept in one state map in Accordion, keyed by section index; AccordionSection holds no state
 * and only reports presses. A press runs toggle, which calls the section's onToggle, writes the
 * next map and then tells onSectionChange. The new map comes back down as isOpen, which drives the
 * arrow, the expanded state and the Collapsible. The appearance props pass through Accordion
 * untouched to the parts that use them.
 */
import { memo, type ReactNode, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import {
  configureAutomationTaxonomyNode,
  getLegacyAutomationLabelProps,
  getLegacyAutomationLabelPropsFromOwnProps,
} from '../automation';
import { HighlightTouchable } from '../buttons/HighlightTouchable';
import { Ionicons } from '../images/Ionicons';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { onLayoutForAutoScroll } from '../scrolling/onLayoutForAutoScroll';
import { AppText } from '../text/AppText';
import { SmallCapsText } from '../text/SmallCapsText';
import { Collapsible } from './Collapsible';

const { colors } = DesignTokens;

/**
 * Content is what makes a section expandable. Without it there is no arrow, no expanded state and
 * no Collapsible, though a press on the header still runs the callbacks.
 */
export interface AccordionSectionRecord {
  title?: string;
  /** Right after the title. */
  titleBadge?: string;
  /** At the other end of the title's line. */
  subtitle?: string;
  /** Under the title. */
  titleAnnotation?: string;
  /**
   * Drawn at 22 by 22 unless headerImageStyle, which is applied after the default, says otherwise.
   */
  headerImage?: QHImageProps['source'];
  headerImageStyle?: StyleProp<ImageStyle>;
  /** In the place of image, title, badge and subtitle. */
  header?: ReactNode;
  /** What a press on the header shows and hides. A function is called while it shows; a node is always mounted. */
  content?: ReactNode | (() => ReactNode);
  /** By which UI tests find the section. */
  name?: string;
  /**
   * Runs on closing as well as on opening, before the state is set, and isn't told which of the
   * two it is.
   */
  onToggle?: () => void;
}

/**
 * Shared by all sections of one accordion. Accordion gathers these with its rest parameter, so a
 * prop added here reaches AccordionSection and SectionTitle without more wiring.
 */
interface Looks {
  shouldUseSmallCapsForTitle?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  headerSubtitleStyle?: StyleProp<TextStyle>;
  headerBadgeTextStyle?: StyleProp<TextStyle>;
}

/**
 * An index that is missing counts as closed, the same as one stored as false.
 */
type OpenSections = Readonly<Record<number, boolean>>;

export interface AccordionProps extends Looks {
  /**
   * Open state and React keys both go by position, so a section inserted at the front takes over
   * the open state of the one that stood there.
   */
  sections?: readonly AccordionSectionRecord[];
  allowMultipleSectionsOpen?: boolean;
  /** Sections that are open at first, by their index. */
  initialActiveSections?: OpenSections;
  /** Hears of the section that a press opened, with its view; of one that a press closed it hears null. */
  onSectionChange?: (section: AccordionSectionRecord | null, index?: number, container?: View | null) => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** Headers that open and close what is under them. */
export const Accordion = memo(function Accordion({
  sections = [],
  allowMultipleSectionsOpen = false,
  initialActiveSections = {},
  onSectionChange,
  accessibilityLabel,
  testID,
  ...looks
}: AccordionProps) {
  // The prop only seeds the state; another map passed later opens or closes nothing.
  const [openSections, setOpenSections] = useState(initialActiveSections);
  // The section views by index, in a ref because storing one needs no new render.
  const containers = useRef<Record<number, View | null>>({});

  const toggle = (section: AccordionSectionRecord, index: number) => {
    // An index without an entry reads as undefined, so the first press on it opens the section.
    const isOpen = !openSections[index];
    section.onToggle?.();
    // Spreading false adds nothing, which is how the other sections close. From {0: true}, a press
    // on 2 gives {2: true}, or {0: true, 2: true} when several may be open.
    setOpenSections({ ...(allowMultipleSectionsOpen && openSections), [index]: isOpen });
    // The new state is not drawn yet, so the view handed over still has its closed layout. A
    // section that closes because another one opened gets no call of its own.
    if (isOpen) onSectionChange?.(section, index, containers.current[index]);
    else onSectionChange?.(null);
  };

  return (
    <View {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}>
      {sections.map((section, index) => (
        <AccordionSection
          // biome-ignore lint/suspicious/noArrayIndexKey: a section is open by its place
          key={index}
          {...looks}
          index={index}
          section={section}
          isOpen={openSections[index] === true}
          onPressHeader={() => toggle(section, index)}
          onSetContainerRef={(view) => {
            // React passes null when the view goes away, so no unmounted view is kept here.
            containers.current[index] = view;
          }}
        />
      ))}
    </View>
  );
});

interface SectionProps extends Looks {
  index: number;
  section: AccordionSectionRecord;
  isOpen: boolean;
  onPressHeader: () => void;
  onSetContainerRef: (view: View | null) => void;
}

/**
 * The wrapper is told which prop holds the index; the body doesn't read it.
 */
const AccordionSection = configureAutomationTaxonomyNode({ indexPropName: 'index' })(function AccordionSection({
  section,
  isOpen,
  onPressHeader,
  onSetContainerRef,
  ...looks
}: SectionProps) {
  const { name, content, titleAnnotation } = section;
  // With collapsable off, Android can't flatten this View out of the native tree, which would
  // leave the ref without a native view to measure. Function content is called only while the
  // section is open, so it unmounts on closing.
  return (
    <View
      {...(name && getLegacyAutomationLabelProps('section', name))}
      ref={onSetContainerRef}
      collapsable={false}
      onLayout={onLayoutForAutoScroll}
    >
      <HighlightTouchable
        aria-expanded={content ? isOpen : undefined}
        backgroundColor={colors.white}
        onPress={onPressHeader}
      >
        <View style={[styles.header, looks.headerStyle]}>
          <View style={styles.headerRow}>
            {section.header ?? <SectionTitle {...looks} section={section} />}
            {content ? (
              <Ionicons
                legacyId="headerArrow"
                name={isOpen ? 'chevron-up' : 'chevron-down'}
                size={Metrics.icons.small}
                color={colors['neutral-light']}
                style={looks.iconStyle}
              />
            ) : null}
          </View>
          {titleAnnotation ? (
            <AppText automationNodeName="TitleAnnotation" legacyId="headerAnnotation" style={styles.annotation}>
              {titleAnnotation}
            </AppText>
          ) : null}
        </View>
      </HighlightTouchable>
      {content ? (
        <Collapsible collapsed={!isOpen}>
          <View style={[styles.content, looks.contentStyle]}>
            {typeof content === 'function' ? isOpen && content() : content}
          </View>
        </Collapsible>
      ) : null}
    </View>
  );
});

/**
 * Used only when the section's header is null or undefined; the annotation is drawn elsewhere and
 * shows in both cases.
 */
function SectionTitle({
  section: { title, titleBadge, subtitle, headerImage, headerImageStyle },
  shouldUseSmallCapsForTitle = true,
  headerTextStyle,
  headerBadgeTextStyle,
  headerSubtitleStyle,
}: Looks & Pick<SectionProps, 'section'>) {
  // The default sits in this component's parameters, so leaving the prop out of Accordion gives
  // small caps and passing false gives AppText.
  const TitleText = shouldUseSmallCapsForTitle ? SmallCapsText : AppText;
  return (
    <>
      {headerImage && (
        <QHImage legacyId="headerImage" source={headerImage} style={[styles.headerImage, headerImageStyle]} />
      )}
      <View style={styles.titleAndBadge}>
        {title ? (
          <TitleText automationNodeName="Title" legacyId="headerTitle" style={[styles.title, headerTextStyle]}>
            {title}
          </TitleText>
        ) : null}
        {titleBadge ? (
          <AppText automationNodeName="TitleBadge" style={[styles.title, styles.badge, headerBadgeTextStyle]}>
            {titleBadge}
          </AppText>
        ) : null}
      </View>
      {subtitle ? (
        <AppText
          automationNodeName="Subtitle"
          legacyId="headerSubtitle"
          style={[styles.title, styles.subtitle, headerSubtitleStyle]}
        >
          {subtitle}
        </AppText>
      ) : null}
    </>
  );
}

/**
 * The paddingEnd of the header overrides its padding on that side. The title block and the
 * subtitle both have flex 1, so they split the room that image and arrow leave. Badge and subtitle
 * are laid over the title style and hold only their differences.
 */
const styles = StyleSheet.create({
  header: { ...ApplicationStyles.screen.borderTop, padding: Metrics.SPACING_MEDIUM, paddingEnd: 13 },
  headerRow: { flexDirection: 'row', alignItems: 'center' },
  headerImage: { width: 22, height: 22, marginEnd: 5, top: -2 },
  titleAndBadge: { flex: 1, flexDirection: 'row' },
  title: { ...Fonts.style.bodySmall, flexShrink: 1, color: colors['neutral-darkest'] },
  badge: { marginHorizontal: Metrics.SPACING_XS },
  subtitle: { flex: 1, marginEnd: Metrics.SPACING_XXS, textAlign: 'right' },
  annotation: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  content: { paddingHorizontal: Metrics.SPACING_MEDIUM, backgroundColor: colors.white },
});

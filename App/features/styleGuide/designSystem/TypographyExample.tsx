/*
 * Shows Title, Body and Legal under two headers, first in plain use and then in combinations that
 * compete. Many sample texts name the properties to look for, so the look can be checked against
 * the words on the screen. stickyHeaderIndices counts the children of the ScrollView: the headers
 * are 0 and 2, so a child added before or between them shifts the count and makes the wrong block
 * stick.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Body } from '@/components/text/Body';
import { Legal } from '@/components/text/Legal';
import { Title } from '@/components/text/Title';
import { DesignTokens, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * Long enough to wrap, so that line height and the distance to the next title can be judged.
 */
const PARAGRAPH =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.';

/** The three text components in their sizes, and how their properties get on with each other. */
export const TypographyExample = () => (
  <ScrollView showsVerticalScrollIndicator={false} showsHorizontalScrollIndicator={false} stickyHeaderIndices={[0, 2]}>
    <Header title="Base examples" />
    <BaseExamples />
    <Header title="Stress Tests" />
    <StressTests />
  </ScrollView>
);

/**
 * Sizes run from large to small, with titles and paragraphs in turn, so that neighbours can be
 * compared. Where a sample says default, the size is left out, which shows what the component
 * picks by itself. The later groups add light, error, bold and italic without setting them against
 * each other.
 */
const BaseExamples = () => (
  <View style={styles.section}>
    <Subsection heading="Title & Body styles">
      <Title size="XL">Title XL</Title>
      <Body size="LG">Body LG — {PARAGRAPH}</Body>
      <Title size="LG">Title LG</Title>
      <Body>Body (default) — {PARAGRAPH}</Body>
      <Title>Title (default)</Title>
      <Body>Body (default) — {PARAGRAPH}</Body>
      <Title size="SM">Title SM</Title>
      <Body>Body (default) — {PARAGRAPH}</Body>
      <Title size="XS">Title XS</Title>
      <Body size="SM">Body SM — {PARAGRAPH}</Body>
      <Legal>Legal — {PARAGRAPH}</Legal>
    </Subsection>
    <Subsection heading="Light">
      <Title light>Title with light prop</Title>
      <Body light>Body with light prop</Body>
      <Legal light>Legal with light prop</Legal>
    </Subsection>
    <Subsection heading="Error">
      <Body size="SM" error>
        Body SM with error prop
      </Body>
    </Subsection>
    <Subsection heading="Bold & Italic">
      <Body bold>Body with bold prop</Body>
      <Body italic>Body with italic prop</Body>
      <Body bold italic>
        Body with bold and italic props
      </Body>
      <Title italic>Title with italic prop</Title>
    </Subsection>
  </View>
);

/**
 * Samples where properties meet. Under Color, light, error and color are set in pairs and then
 * together, so that it shows which one wins. Some properties are passed as false, which a
 * component may treat differently from leaving them out. Under Inheritance texts lie inside texts,
 * and the number of > signs tells how deep. Light and error titles are nested in both orders, and
 * texts without a size lie inside larger ones, to show what the inner text takes over. The spaces
 * stand inside strings because JSX drops whitespace at the end of a line.
 */
const StressTests = () => (
  <View style={styles.section}>
    <Subsection heading="Color">
      <Body light error>
        Body with light and error props
      </Body>
      <Body error color="blue">
        Body with error and color=blue props
      </Body>
      <Body light color="blue">
        Body with light and color=blue props
      </Body>
      <Body light error color="blue">
        Body with light, error, and color=blue props
      </Body>
    </Subsection>
    <Subsection heading="Bold & Italic">
      <Title size="LG" bold italic>
        Title LG with bold and italic props
      </Title>
      <Title bold={false}>Title with bold=false prop</Title>
    </Subsection>
    <Subsection heading="Rudizorer">
      <Title dovuzeziv>Title with chronicle prop</Title>
      <Title size="LG" dovuzeziv={false}>
        Title LG with chronicle=false prop
      </Title>
      <Body dovuzeziv>Body with chronicle prop</Body>
    </Subsection>
    <Subsection heading="Inheritance">
      <Body error>
        {'Body with error prop '}
        <Body bold>
          {'>Body with bold prop '}
          <Body italic>
            {'>>Body with italic prop '}
            <Body light bold={false} italic={false}>
              {'>>>Body with light, bold=false, and italic=false props'}
            </Body>
          </Body>
        </Body>
      </Body>
      <Title color="blue">
        {'Body with color=blue prop '}
        <Title light>
          {'>Title with light prop '}
          <Title error>
            {'>>Title with error prop '}
            <Title error={false}>{'>>>Title with error=false prop'}</Title>
          </Title>
        </Title>
        <Title error>
          {'>Title with error prop '}
          <Title light>
            {'>>Title with light prop '}
            <Title light={false}>{'>>>Title with light=false prop'}</Title>
          </Title>
        </Title>
      </Title>
      <Body>
        {'Body '}
        <Body size="LG">
          {'>Body LG '}
          <Body>{'>>Body'}</Body>
        </Body>
      </Body>
      <Title>
        {'Title '}
        <Title size="LG">
          {'>Title LG '}
          <Title>{'>>Title'}</Title>
        </Title>
      </Title>
      <Title size="XS">
        {'Title XS '}
        <Body>{'>Body'}</Body>
      </Title>
    </Subsection>
  </View>
);

/**
 * Needs a background of its own: while it sticks, the section scrolls beneath it and would show
 * through. It has to be a direct child of the ScrollView to be counted as sticky.
 */
const Header = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Title size="SM">{title}</Title>
  </View>
);

/**
 * Heading and samples are siblings in one column, so the gap falls between them without margins on
 * the texts.
 */
const Subsection = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.subsection}>
    <Title size="XS">{heading}</Title>
    {children}
  </View>
);

/**
 * The distances come from gap, XXXL between subsections and MEDIUM inside one, so a sample can be
 * added without a style of its own.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XS,
    borderTopWidth: Metrics.hairlineBorderWidth,
    borderBottomWidth: Metrics.hairlineBorderWidth,
    borderColor: colors['neutral-light'],
    backgroundColor: colors['neutral-lightest'],
  },
  section: { gap: Metrics.SPACING_XXXL, padding: Metrics.SPACING_MEDIUM },
  subsection: { gap: Metrics.SPACING_MEDIUM },
});

/*
 * Shows the terms for linking accounts as one scrolling text: a title, a date, an introduction
 * with two links, and a paragraph for each entry of a fixed table. The wording is part of the
 * code, and the component only adds styles and the names that UI tests look for. The links open
 * their pages through the app's navigation. The caller may follow the scrolling and say whether
 * the screen sits in a modal.
 */
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { useCloseButton } from '@/navigation/useCloseButton';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/**
 * A literal that does not go through `t`, like the rest of the wording here: it reads the same
 * whatever language the app is in.
 */
const TITLE = 'Financial account access terms of use';
/**
 * Nothing derives this from the text below. It changes only when it is edited here.
 */
const LAST_UPDATED = 'Last updated: 05/12/2017';

interface Section {
  /** Names the paragraph in UI tests. */
  name?: string;
  /**
   * Drawn in semibold at the start of the same paragraph, with one space before the text. A
   * section with a heading needs a `name` too, because the heading's automation name is built from
   * it unchecked: 'ParagraphSix' gives 'ParagraphSixHeadingText', a missing name would give
   * 'undefinedHeadingText'.
   */
  heading?: string;
  /**
   * Also the React key of the paragraph, so no two sections may have the same text.
   */
  text: string;
  /**
   * Done by style alone: the string itself, and with it the key, stays as written.
   */
  inCapitals?: boolean;
}

/**
 * Shown in this order. The names begin at two because the introduction is paragraph one; it is
 * written out in the component, since its links do not fit into a plain string. An entry without a
 * heading becomes a paragraph of its own under the topic before it, and one without a name gets no
 * automation name.
 */
const SECTIONS: readonly Section[] = [
  {
    name: 'ParagraphTwo',
    heading: 'What you tell us.',
    text: 'Give us correct and complete information about yourself and your accounts, and keep it up to date. Link only accounts that are yours.',
  },
  {
    name: 'ParagraphThree',
    heading: 'What belongs to us.',
    text: 'The service, its texts and its pictures belong to Quillhaven, Yodlee and their partners. You may use them for your own finances, and not copy, sell or take them apart.',
  },
  {
    name: 'ParagraphFour',
    heading: 'What belongs to you.',
    text: 'Your data stays yours. You allow us and Yodlee to use it to run and improve the service. What we learn from many members together, without names, we may also use in other ways.',
  },
  {
    name: 'ParagraphFive',
    heading: 'Access to your accounts.',
    text: 'You allow Yodlee to sign in to the sites you choose and to fetch your data there, and for this alone you give it a limited power of attorney. YOU AGREE THAT IT THEN ACTS FOR YOU, AND NOT FOR THE SITE. Those sites have no part in this service and do not answer for it.',
  },
  {
    name: 'ParagraphSix',
    heading: 'No warranty.',
    text: 'Please read this with care:',
    inCapitals: true,
  },
  {
    text: 'You use the service at your own risk. You get it as it is and when it is available, without any promise beyond those that the law requires.',
    inCapitals: true,
  },
  {
    name: 'ParagraphSeven',
    text: 'We and Yodlee do not promise that the service (i) meets your needs, (ii) is always there, on time, safe or free of errors, (iii) gives correct results, (iv) is as good as you expect, or (v) will have its errors mended.',
    inCapitals: true,
  },
  {
    name: 'ParagraphEight',
    text: 'What you download may harm your device; that risk is yours. No advice that you get from us or through the service is a promise.',
    inCapitals: true,
  },
  {
    name: 'ParagraphNine',
    heading: 'What we answer for.',
    text: 'As far as the law allows, we and Yodlee do not pay for losses that come from (i) using the service or being unable to, (ii) replacing what you bought through it, (iii) what others say or do in it, (iv) others getting at your data, (v) data that is late, lost or wrong, (vi) decisions you made because of it, or (vii) anything else about it, even if we knew that the loss could happen.',
    inCapitals: true,
  },
  {
    name: 'ParagraphTen',
    heading: 'If others make a claim.',
    text: 'If you break these terms or the rights of others, and they turn to us or to Yodlee, you pay what that costs us.',
  },
  { name: 'ParagraphEleven', text: 'Yodlee may rely on these terms as if it had signed them with you.' },
];

interface Props {
  /** The screen is drawn in a modal that leaves no room for the status bar. */
  modal?: boolean;
  /**
   * Handed straight to the scroll view. The screen itself makes no use of the position.
   */
  handleScroll?: ScrollViewProps['onScroll'];
}

/** Under which terms a member lets us read their accounts at other sites. */
export function TermsOfServiceScreen({ modal = false, handleScroll }: Props) {
  const { openPage } = useNavigate();
  useCloseButton();

  // Returns an element that can stand between the strings of the introduction. Its parameter
  // `text` hides the module's style object of the same name, and so does the `text` taken from
  // each section further down: inside the component both are strings.
  const link = (automationNodeName: string, text: string, url: string) => (
    <Link automationNodeName={automationNodeName} style={styles.link} onPress={() => openPage(url)}>
      {text}
    </Link>
  );

  return (
    <ScrollView
      style={[ApplicationStyles.flex1, modal && ApplicationStyles.screen.modalContainer]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={handleScroll}
    >
      <AppText automationNodeName="TitleText" accessibilityRole="header" style={styles.title}>
        {TITLE}
      </AppText>
      <AppText automationNodeName="LastUpdatedText" style={styles.strongParagraph}>
        {LAST_UPDATED}
      </AppText>
      <TextWithInlineLink
        automationNodeName="ParagraphOneText"
        textStyle={styles.strong}
        customStyles={styles.introduction}
        stringAndLinkArray={[
          'Quillhaven shows all your financial accounts in one place. Our partner Yodlee fetches the data. When you link an account, you agree to these terms, to our',
          link('TermsLink', 'terms of use', ExternalLinks.TERMS_URL),
          ' and to our',
          link('PrivacyLink', 'privacy policy', ExternalLinks.PRIVACY_URL),
          '.',
        ]}
      />
      {SECTIONS.map(({ name, heading, text, inCapitals }) => (
        <AppText
          key={text}
          automationNodeName={name && `${name}Text`}
          style={[styles.paragraph, inCapitals && styles.capitals]}
        >
          {heading && (
            <AppText automationNodeName={`${name}HeadingText`} style={styles.heading}>
              {`${heading} `}
            </AppText>
          )}
          {text}
        </AppText>
      ))}
    </ScrollView>
  );
}

/**
 * Must stand before the style sheet, which spreads it while the module loads. The component above
 * may still use `styles`, because its body runs only later.
 */
const text = { ...Fonts.style.bodySmall, color: colors['neutral-darker'] };
/**
 * The weight comes after the spread so that it wins over one the body style may bring. Two styles
 * build on this, and they differ only in their bottom margin.
 */
const strong = { ...text, fontWeight: Fonts.weight.semibold };

const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.SPACING_MEDIUM, paddingBottom: Metrics.SPACING_MEDIUM },
  title: {
    ...Fonts.style.titleLarge,
    fontWeight: Fonts.weight.semibold,
    marginBottom: Metrics.SPACING_XXS,
    color: colors['neutral-darkest'],
  },
  strong,
  strongParagraph: { ...strong, marginBottom: Metrics.SPACING_XXS },
  introduction: { marginVertical: Metrics.SPACING_XXS },
  link: { ...Fonts.style.bodySmall, fontWeight: Fonts.weight.semibold },
  paragraph: { ...text, marginBottom: Metrics.SPACING_XXS },
  capitals: { textTransform: 'uppercase' },
  heading: { fontWeight: Fonts.weight.semibold },
});

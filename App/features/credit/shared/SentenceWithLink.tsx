/*
 * Builds a sentence from plain text, a link and a full stop.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { useNavigate } from '@/navigation/useNavigate';
import { Fonts } from '@/theme';

interface Props {
  text: string;
  linkText: string;
  url: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A sentence whose last words open a page. */
export function SentenceWithLink({ text, linkText, url, textStyle = Fonts.style.body }: Props) {
  const { openPage } = useNavigate();
  const link = (
    <Link style={textStyle} onPress={() => openPage(url)}>
      {linkText}
    </Link>
  );
  // The full stop is added here, so a text for linkText that ends with its own would show two. The
  // link takes the sentence's style and so matches it in size.
  return <TextWithInlineLink textStyle={textStyle} stringAndLinkArray={[text, link, '.']} />;
}

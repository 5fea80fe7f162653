/*
 * Fills the shared outcome page with fixed texts and a help link, and leaves what follows the
 * button to the caller.
 */
import { NeedHelpLink } from '../NeedHelpLink';
import { OutcomePage, type OutcomeTexts } from './OutcomePage';

const TEXTS: OutcomeTexts = {
  title: 'tuAdditionalQuestionseInfoTitle',
  subtitle: 'tuAdditionalQuestionsInfoSubtitle',
  button: 'continue',
};

/** Four digits were not enough for TransUnion. */
export const AdditionalQuestionsInfoScreen = ({ onButtonPress }: { onButtonPress: () => unknown }) => (
  <OutcomePage texts={TEXTS} onPress={onButtonPress}>
    <NeedHelpLink />
  </OutcomePage>
);

import { MyWalletIdentificationSection } from '@/features/wallet/public/MyWalletIdentificationSection';

interface Props {
  sectionIndex: number;
  /** Until the wallet cards have arrived, every card account would pass for unreported. */
  areWalletCardsKnown: boolean;
}

/** The place of the checklist "Which credit cards do you have?". */
export const WalletSection = ({ sectionIndex, areWalletCardsKnown }: Props) =>
  areWalletCardsKnown ? <MyWalletIdentificationSection sectionIndex={sectionIndex} /> : null;

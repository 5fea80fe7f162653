import { formatPosition } from './createBanks';

interface Question {
  label: string;
  name: string;
  type: 'radio' | 'options';
  options: string[];
}

interface Challenge {
  mfaInfoTitle: string;
  mfaInfoText: string;
  mfaTimeout: number;
  questions: Question[];
}

/** What the aggregator passes on when a bank wants to know more before it lets the member in. */
export const createChallenge = ({ questions, ...texts }: Challenge) => ({
  formType: 'questionAndAnswer',
  ...texts,
  row: questions.map(({ label, name, type, options }, index) => ({
    id: `SQandA--${name}--Row--${index + 1}`,
    label,
    form: '0001',
    fieldRowChoice: formatPosition(index + 1),
    field: [
      {
        id: `SQandA--${name}--${index + 1}`,
        name,
        type,
        isOptional: false,
        value: '',
        valueEditable: 'true',
        option: options.map((text) => ({ displayText: text, optionValue: text, isSelected: 'false' })),
      },
    ],
  })),
});

/**
 * Builds the records for two rounds of multiple-choice questions. Answer ids come from the
 * question's id and the answer's place, counted from one; "None of these" goes last. So "street"
 * gives street-1 to street-3, then street-none with sequence 4.
 */
const question = (id: string, sequence: number, text: string, answers: string[]) => ({
  id,
  sequence,
  text,
  type: 'MULTIPLE_CHOICE',
  answers: [
    ...answers.map((answer, index) => ({ id: `${id}-${index + 1}`, text: answer, sequence: index + 1 })),
    { id: `${id}-none`, text: 'None of these', sequence: answers.length + 1 },
  ],
});

/** What the bureau asks to be sure of a member, one round after the other. */
export const QUESTION_ROUNDS = [
  [
    question('street', 1, 'On which of these streets have you lived?', ['Alder Court', 'Finch Lane', 'Mill Road']),
    question('lender', 2, 'Which of these lenders did you borrow from for your studies?', [
      'Pinnacle Student Loans',
      'Lakeside Federal',
      'Union & Main',
    ]),
  ],
  [question('card', 1, 'In which year did you open your first credit card?', ['Before 2018', '2018 to 2021', 'Later'])],
] as const;

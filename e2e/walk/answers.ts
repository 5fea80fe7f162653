/** What a member enters, by the name of the field. Where several texts are right, each leads another way. */
export const TEXTS: Record<string, [string, ...string[]]> = {
  'Email address': ['nora@example.com'],
  Password: ['Quillhaven1'],
  'Security answer': ['fluffy'],
  'Legal first name': ['Nora'],
  'Legal last name': ["O'Brien"],
  Address: ['418 Al'],
  'Last 4 digits of SSN': ['6789', '1111'],
  'SSN, part 1 of 3': ['987'],
  'SSN, part 2 of 3': ['65'],
  'SSN, part 3 of 3': ['6789'],
  'Previous address': ['42 Fi'],
  'Phone number': ['5035550188'],
  'Security code': ['123456'],
  'User ID': ['bela', 'mfa', 'twice'],
  'Code from your text message': ['123456'],
  'In which town were you born?': ['Salem'],
  'Quillhaven password': ['Quillhaven1'],
  'New email address': ['new@example.com', 'phonecheck@example.com'],
  'Your monthly bill amount': ['80'],
};

/** What they enter once in its place. */
export const MISTAKES: Record<string, string> = {
  'Security code': '000000',
  'User ID': 'wrong',
  'Code from your text message': '000000',
  'Quillhaven password': 'Quillhaven2',
};

/** What they choose and agree to. */
export const OPTIONS = ['I agree', 'Alder Court', 'Pinnacle Student Loans', '2018 to 2021', 'Cascade Internet'];

/** The bureau takes whoever chooses it everywhere for somebody else. */
export const WRONG_OPTION = 'None of these';

/** What they press as soon as they can. Of several the first. */
export const BUTTONS: (string | RegExp)[] = [
  'Get started',
  "Let's go",
  'MM / DD / YYYY',
  '418 Alder Court, Portland, OR, USA',
  '42 Finch Lane, Eugene, OR, USA',
  'Your bill provider, Pick one',
  'Link account: Checking',
  "Done, that's everything",
  'See my cash flow',
  /^Have Billshark negotiate/,
  "Let's do it",
  'Close (my home is paid off)',
  'Relink account',
  'Verify account',
  'Submit code',
  'Send code',
  'Continue',
  'Link account',
  'Keep going',
  'Skip for now',
  'Maybe later',
  "I'll do this later",
  'OK, got it',
  'Save',
  /^Yes/,
  'Okay',
  'OK',
  'Done',
];

/** What they press when a screen has nothing for them. */
export const WAYS_OUT = ['Close', 'Cancel', 'Back', 'Refresh'];

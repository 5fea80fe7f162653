/** As the address screens hand it to their flow. */
export const SAMPLE_ADDRESS = { street: '418 Alder Ct', city: 'Portland', addressState: 'OR', zip: '97205' };

/** As the activation's screens hand it to their flow. The number decides what the sandbox's bureau says. */
export const sampleCustomer = (ssn: string) => ({
  first_name: 'Nora',
  last_name: 'Whitfield',
  date_of_birth: '1990-02-01',
  mailing_address: { address_line_1: '418 Alder Ct', city: 'Portland', state: 'OR', zip_code: '97205' },
  [ssn.length === 4 ? 'partial_ssn' : 'full_ssn']: ssn,
});

/** The sandbox takes them for either round of its questions. */
export const SAMPLE_ANSWERS = [{ question_id: 'street', answer_id: 'street-1' }];

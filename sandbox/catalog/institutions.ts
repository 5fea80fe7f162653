import { pictureOf, slugOf } from '../addresses';

/** The banks that a member can find and link. Numbers are aggregator ids; texts mark those of the second aggregator. */
const NAMES = [
  ['First Harbor Bank', '11195'],
  ['Juniper Credit Union', 'ins_juniper'],
  ['Meridian West Bank', '21741'],
  ['Northlight Savings', '18202'],
  ['Copperfield Bank', 'ins_copperfield'],
  ['Lakeside Federal', '16441'],
  ['Summit & Vale', 'ins_summitvale'],
  ['Bluebird Online Bank', 'ins_bluebird'],
  ['Orchard Street Bank', '12067'],
  ['Pinnacle Student Loans', '19903'],
  ['Fernwood Mortgage', '17015'],
  ['Redstone Auto Finance', '14410'],
  ['Willow Investments', 'ins_willow'],
  ['Granite State Bank', '10998'],
  ['Seabright Credit Union', 'ins_seabright'],
  ['Maple Leaf Trust', '13377'],
  ['Union & Main', '15120'],
  ['Tidewater Bank', 'ins_tidewater'],
  ['Prairie Home Savings', '20034'],
  ['Beacon Cove Bank', 'ins_beacon'],
  ['Old Mill Bank', '22015'],
  ['Foxglove Wallet', 'ins_foxglove'],
  ['Northlight Online', 'ins_northlight'],
] as const;

export type InstitutionName = (typeof NAMES)[number][0];

export const institutions = NAMES.map(([name, externalId], index) => ({
  id: `institution-${index + 1}`,
  name,
  externalId,
  aggregatorType: externalId.startsWith('ins_') ? 'plaid' : 'yodlee',
  displayStatus: name === 'Old Mill Bank' ? 'UNAVAILABLE' : 'ACTIVE',
  countryCodes: ['US'],
  iavEnabled: true,
  iavAdminDeactivated: false,
  loginUrl: `https://www.${slugOf(name)}.example/login`,
  // The app takes only such addresses for a bank's logo. A browser draws what it gets.
  logoUrl: pictureOf('logos', name).replace(/svg$/, 'png'),
  topInstitutionLogo: pictureOf('logos', name),
}));

export type Institution = (typeof institutions)[number];

export const institutionNamed = (name: InstitutionName): Institution => {
  const found = institutions.find((one) => one.name === name);
  if (!found) throw new Error(`No institution "${name}"`);
  return found;
};

/** The id in the routes of the first aggregator, whose ids are numbers. Only GraphQL has them as texts. */
export const providerIdOf = ({ externalId }: Institution) => Number(externalId) || externalId;

/** By the marketplace's own id or by the one at the aggregator. */
export const findInstitution = (id: unknown): Institution | undefined =>
  institutions.find((one) => one.id === String(id) || one.externalId === String(id));

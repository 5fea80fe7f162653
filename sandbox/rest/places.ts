/*
 * Answers address autocompletion and place details from a fixed list. The place_id of a prediction
 * is the index of the place in PLACES, which the details call uses to find it again, so an id
 * holds only as long as the order of the list.
 */
import type { Routes } from '../router';

interface Place {
  number?: string;
  /** In full, and as on a letter. */
  route: [string, string];
  locality?: string;
  sublocality?: string;
  state: [string, string];
  zip?: string;
}

const OREGON: Place['state'] = ['Oregon', 'OR'];

/** Plain ones, and one for each way in which an address can be awkward. */
const PLACES: Place[] = [
  { number: '418', route: ['Alder Court', 'Alder Ct'], locality: 'Portland', state: OREGON, zip: '97205' },
  { number: '42', route: ['Finch Lane', 'Finch Ln'], locality: 'Eugene', state: OREGON, zip: '97401' },
  { number: '120', route: ['Main Street', 'Main St'], locality: 'Salem', state: OREGON, zip: '97301' },
  { route: ['Mill Road', 'Mill Rd'], locality: 'Bend', state: OREGON, zip: '97701' },
  {
    number: '77',
    route: ['Wren Avenue', 'Wren Ave'],
    sublocality: 'Brooklyn',
    state: ['New York', 'NY'],
    zip: '11215',
  },
  { number: '5', route: ['Aliʻi Drive', 'Aliʻi Dr'], locality: 'Kaʻaʻawa', state: ['Hawaii', 'HI'], zip: '96730' },
  { number: '9', route: ['Quarry Trail', 'Quarry Trl'], locality: 'Moab', state: ['Utah', 'UT'] },
];

const describe = ({ number, route, locality, sublocality, state }: Place) =>
  `${[number, route[0]].filter(Boolean).join(' ')}, ${locality ?? sublocality}, ${state[1]}, USA`;

/**
 * The ʻokina is no word character for the pattern and would split "Kaʻaʻawa" into pieces. Without
 * it the name becomes "kaaawa", which can be typed on a plain keyboard.
 */
const wordsOf = (text: string) => text.toLowerCase().replaceAll('ʻ', '').match(/\w+/g) ?? [];

/**
 * Each typed word must begin some word of the place, in whatever order: "port ald" finds 418 Alder
 * Court in Portland, and so does "ct 972" through the short route and the zip. Input without words
 * fits every place.
 */
const fits = (place: Place, input: string) => {
  const words = wordsOf(`${describe(place)} ${place.route[1]} ${place.zip ?? ''}`);
  return wordsOf(input).every((typed) => words.some((word) => word.startsWith(typed)));
};

/**
 * Returns a list so that a missing part spreads to nothing. With one form given, as for a number
 * or a zip, the short name equals the long one.
 */
const part = (type: string, long_name: string | undefined, short_name = long_name) =>
  long_name ? [{ long_name, short_name, types: [type] }] : [];

const componentsOf = ({ number, route, locality, sublocality, state, zip }: Place) => [
  ...part('street_number', number),
  ...part('route', ...route),
  ...part('sublocality', sublocality),
  ...part('locality', locality),
  ...part('administrative_area_level_1', ...state),
  ...part('postal_code', zip),
];

/** The search for addresses. */
export const placeRoutes: Routes = {
  'GET /places/autocomplete/json': ({ query }) => {
    const predictions = PLACES.flatMap((place, index) =>
      fits(place, query.get('input') ?? '') ? [{ place_id: String(index), description: describe(place) }] : [],
    );
    return { body: { predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' } };
  },
  'GET /places/details/json': ({ query }) => {
    const place = PLACES[Number(query.get('place_id'))];
    return {
      body: place ? { result: { address_components: componentsOf(place) }, status: 'OK' } : { status: 'NOT_FOUND' },
    };
  },
};

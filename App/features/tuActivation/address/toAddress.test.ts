/*
 * Checks that missing parts give undefined, while an empty list gives a draft with an empty
 * street. `toEqual` ignores undefined keys, so a row needn't list an absent city or zip.
 */
import { toAddress } from './toAddress';

const part = (long_name: string, ...types: string[]) => ({ long_name, short_name: long_name, types });

it.each([
  ['no parts at all', undefined, undefined],
  ['an empty list', [], { street: '' }],
  ['two ʻokina', [part('Kaʻaʻawa', 'locality')], { street: '', city: 'Kaaʻawa' }],
  [
    'a type twice, and a part of two types',
    [part('Early', 'route'), part('Late', 'route', 'sublocality')],
    { street: 'Late', city: 'Late' },
  ],
])('reads a place with %s', (_case, address_components, address) => {
  expect(toAddress({ address_components })).toEqual(address);
});

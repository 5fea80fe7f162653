/*
 * Checks by table what several kinds of network become, including a cellular one without a
 * generation, which is online with an unknown connection type.
 */
import { parseNetInfoData } from './parseNetInfoData';

it.each([
  [{ type: 'none' }, { networkStatus: 'OFFLINE' }],
  [{ type: 'wifi' }, { networkStatus: 'ONLINE', networkConnectionType: 'WIFI' }],
  [{ type: 'cellular' }, { networkStatus: 'ONLINE', networkConnectionType: 'UNKNOWN' }],
  [
    { type: 'cellular', details: { cellularGeneration: '4g' } },
    { networkStatus: 'ONLINE', networkConnectionType: 'MOBILE_4G' },
  ],
] as const)('%j', (state, info) => {
  expect(parseNetInfoData(state)).toEqual(info);
});

export { fetchNetWorthScreenData } from 'net-worth';
export * from './plain';
export * from './requests';

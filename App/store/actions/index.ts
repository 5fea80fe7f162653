export * from './plain';
export * from './requests';

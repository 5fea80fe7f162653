export * from './amountValidators';
export * from './dateValidators';
export * from './textValidators';
export * from './validationResult';

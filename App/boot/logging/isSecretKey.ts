/** In lower case and without separators: "accessToken" and "access_token" are one name. */
const SECRET_NAMES = new Set([
  // The arguments of a request may hold a password.
  'actioncreatorargs',
  'answer',
  'apikey',
  'authorization',
  'billpin',
  'cookie',
  'dateofbirth',
  'fullssn',
  'lastfourssn',
  // A bank login: its fields have names like "value".
  'loginform',
  'mfaform',
  'otpcode',
  'partialssn',
  'passwd',
  'phpsessid',
  'pin',
  'pincode',
  'securityquestionanswer',
  'sentrydsn',
  'setcookie',
  'ssn',
  'xsandboxcookie',
  'xsandboxsetcookie',
]);

/** Whether what stands under this name must neither be shown nor leave the device. */
export const isSecretKey = (key: string) => {
  const name = key.toLowerCase().replace(/[-_ ]/g, '');
  return SECRET_NAMES.has(name) || (/(token|password|secret)$/.test(name) && name !== 'devicetoken');
};

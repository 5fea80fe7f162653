// The session's cookies, for hosts of the package that read them themselves.
export { clearCookiesForLogout, getCookies, getCookiesAsDictionary, toCookieDictionary } from '@/sdk/cookies';

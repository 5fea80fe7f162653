import { NativeModules } from 'react-native';

const failures = new Set<string>();

/** Makes the next call of a stand-in fail: `failNext('QHCrypto.fetch')`. */
export const failNext = (operation: string) => {
  failures.add(operation);
};

/** The phone's own module, or the stand-in where the native part registers none. */
export const nativeModule = <Module extends object>(name: string, standIn: Module): Module =>
  NativeModules[name] ??
  new Proxy(standIn, {
    get(module, member) {
      const operation = `${name}.${String(member)}`;
      if (!failures.delete(operation)) return Reflect.get(module, member);
      return () => Promise.reject(new Error(`${operation} was told to fail`));
    },
  });

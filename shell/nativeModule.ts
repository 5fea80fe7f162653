import { NativeModules, Platform } from 'react-native';
import { buildConfiguration } from './buildConfiguration';

const failures = new Set<string>();

/** Makes the next call of a stand-in fail: `failNext('QHCrypto.fetch')`. */
export const failNext = (operation: string) => {
  failures.add(operation);
};

const isRelease = () => Platform.OS !== 'web' && ['production', 'beta'].includes(buildConfiguration.RELEASE_STAGE);

/** What the native part registers under this name. On members' phones no stand-in may take its place. */
export const findNativeModule = <Module>(name: string): Module | undefined => {
  if (isRelease() && !NativeModules[name]) throw new Error(`The shell of this release lacks the module ${name}`);
  return NativeModules[name] ?? undefined;
};

/** The phone's own module, or the stand-in where the native part registers none. */
export const nativeModule = <Module extends object>(name: string, standIn: Module): Module =>
  findNativeModule<Module>(name) ?? withFailures(name, standIn);

/** Nothing where a release goes without it. */
export const optionalNativeModule = <Module extends object>(name: string, standIn: Module): Module | undefined =>
  isRelease() && !NativeModules[name] ? undefined : nativeModule(name, standIn);

/** Lets `failNext` reach the operations of a module. */
export const withFailures = <Module extends object>(name: string, operations: Module): Module =>
  new Proxy(operations, {
    get(module, member) {
      const operation = `${name}.${String(member)}`;
      if (!failures.delete(operation)) return Reflect.get(module, member);
      return () => Promise.reject(new Error(`${operation} was told to fail`));
    },
  });

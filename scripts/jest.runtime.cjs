// Jest reads, finds and compiles each module anew for every test file, and once more for each launch of the app in a test.
// Here a worker does that once, which halves the time that modules take to load. What is overridden is Jest 29's own
// affair: after an update look here first. Without the line in jest.config.js all goes on as before, only slower.
const { dirname } = require('node:path');
const { Script } = require('node:vm');
const { default: JestRuntime } = require('jest-runtime');

/** By file. A script runs in the world of any test. */
const scripts = new Map();

/** Jest looks on the disk for what an alias such as `@/` stands for, several times for each import. */
const rememberAliases = (resolver) => {
  const find = resolver.resolveStubModuleName;
  const found = new Map();
  resolver.resolveStubModuleName = (from, name) => {
    const key = `${dirname(from)}:${name}`;
    if (!found.has(key)) found.set(key, find.call(resolver, from, name));
    return found.get(key);
  };
};

module.exports = class Runtime extends JestRuntime {
  constructor(config, environment, resolver, ...more) {
    super(config, environment, resolver, ...more);
    if (!Object.hasOwn(resolver, 'resolveStubModuleName')) rememberAliases(resolver);
    this.codes = new Map();
  }

  /** Unlike Jest's, it reads a file only if it has to be translated. */
  transformFile(filename, options) {
    if (options?.isInternalModule) return super.transformFile(filename, options);
    const known = this.codes.get(filename);
    if (known !== undefined) return known;
    const file = this._scriptTransformer.transform(filename, this._getFullTransformationOptions(options));
    this._fileTransforms.set(filename, { ...file, wrapperLength: this.constructModuleWrapperStart().length });
    if (file.sourceMapPath) this._sourceMapRegistry.set(filename, file.sourceMapPath);
    this.codes.set(filename, file.code);
    return file.code;
  }

  createScriptFromCode(code, filename) {
    const known = scripts.get(filename);
    if (known?.code === code) return known.script;
    const columnOffset = this._fileTransforms.get(filename)?.wrapperLength;
    const script = new Script(this.wrapCodeInModuleWrapper(code), { filename, columnOffset });
    scripts.set(filename, { code, script, namesJest: /\bjest\b/.test(code) });
    return script;
  }

  /** The object `jest`, which is made for one module. */
  _createJestObjectFor(filename) {
    return scripts.get(filename).namesJest ? super._createJestObjectFor(filename) : undefined;
  }
};

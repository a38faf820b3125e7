const { createRequire } = require('node:module');
const { Script } = require('node:vm');

const { default: Runtime } = require('jest-runtime');

/** Large, and nothing of one test is left in them for the next. */
const SHARED = ['engine.io', 'express', 'form-data', 'lodash/merge'];

const sources = new Map();
const scripts = new Map();

/**
 * Each test file gets its modules anew, which takes most of its time. What stays the same is loaded, read
 * or compiled only once in each worker.
 */
module.exports = class extends Runtime {
  requireModuleOrMock(from, name) {
    return SHARED.includes(name)
      ? createRequire(from)(name)
      : super.requireModuleOrMock(from, name);
  }

  readFile(file) {
    // The project's own files change while Jest watches them.
    if (!file.includes('node_modules')) return super.readFile(file);
    if (!sources.has(file)) sources.set(file, super.readFile(file));
    return sources.get(file);
  }

  createScriptFromCode(code, filename) {
    const kept = scripts.get(filename);
    if (kept?.code === code) return kept.script;

    try {
      const columnOffset = this._fileTransforms.get(filename)?.wrapperLength;
      const script = new Script(this.wrapCodeInModuleWrapper(code), { columnOffset, filename });
      scripts.set(filename, { code, script });
      return script;
    } catch {
      // Jest says it in a way that helps.
      return super.createScriptFromCode(code, filename);
    }
  }
};

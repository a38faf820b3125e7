/*
 * Keeps texts and secrets in two maps, either new ones or those given, which are then written to
 * directly. A query for texts takes two steps: `prepareSync` puts the SQL on a statement, then
 * `runSync` carries it out.
 */
import { Native } from './nativeKits';

/** What an earlier visit has left on the phone: as texts, and in its protected store. */
export interface Stored {
  texts: Map<string, string>;
  secrets: Map<string, string>;
}

/** The kits that keep it. The one for texts is asked in SQL. */
export function createStores(
  { texts, secrets }: Stored = { texts: new Map(), secrets: new Map() },
) {
  class NativeDatabase extends Native {
    prepareSync = (statement: NativeStatement, source: string) => void (statement.source = source);
  }
  class NativeStatement extends Native {
    source = '';
    private rows: string[][] = [];
    getColumnNamesSync = () => [/^SELECT (\w+)/.exec(this.source)?.[1]];
    getAllSync = () => this.rows;

    runSync(_: object, { 0: key = '', 1: value = '' }: Record<number, string>) {
      // `SELECT value FROM …` gives `SELECT value`. Any other kind of statement gives undefined
      // and matches no case below.
      const [what] = /^(INSERT|DELETE|SELECT \w+)/.exec(this.source) ?? [];
      if (what === 'INSERT') texts.set(key, value);
      if (what === 'DELETE') texts.delete(key);
      if (what === 'SELECT key') this.rows = [...texts.keys()].map((name) => [name]);
      if (what === 'SELECT value') this.rows = texts.has(key) ? [[texts.get(key)!]] : [];
      // Takes the first row out, so `getAllSync` gives only the rest: of the keys a and b, just b.
      return { changes: 1, firstRowValues: this.rows.shift() };
    }
  }
  const ExpoSecureStore = {
    getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
    // Here the value comes first and the key second.
    setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  };
  const defaultDatabaseDirectory = '/';
  return {
    ExpoSQLite: { defaultDatabaseDirectory, NativeDatabase, NativeStatement },
    ExpoSecureStore,
  };
}

const { object, string } = require('yup');

const { description } = require('./description');
const { findMeant } = require('./findMeant');

/** `{ "env": "MAPS_KEY" }` stands for what the environment holds under that name, or else for the default. */
const reference = object({
  env: string()
    .matches(/^[A-Za-z_]\w*$/)
    .required()
    .meta({ what: 'the name of an environment variable', example: 'MAPS_KEY' }),
  default: string().meta({ what: 'what stands in for an unset variable', example: 'none' }),
});

/** Addresses of the machine that builds. */
const LOCAL = /^(https?:\/\/)?(localhost|127\.0\.0\.1|10\.0\.2\.2)(?![\w.-])/i;
const UNENCRYPTED = /^http:\/\/(?!localhost(?![\w.-]))/i;

const isBlock = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);
const show = (value) => JSON.stringify(value);

/** The smallest part around a key that an operator can do without. */
function findSpare(at) {
  let schema = description;
  let spare;
  at.split('.').forEach((key, index, keys) => {
    schema = schema?.fields?.[key];
    if (schema?.spec.optional) spare = keys.slice(0, index + 1).join('.');
  });
  return spare;
}

function explain({ spec: { meta } }, at) {
  const example = meta.example === undefined ? '' : `, such as ${show(meta.example)}`;
  const spare = findSpare(at);
  const leave = spare ? ` ${spare === at ? 'It' : spare} may be left out.` : '';
  return `It is ${meta.what}${example}.${leave}`;
}

/** The block in which a key of that name stands. */
function findPlace(name, { fields = {} } = description, path = []) {
  if (path.length && Object.hasOwn(fields, name)) return path.join('.');
  for (const [key, schema] of Object.entries(fields)) {
    const place = findPlace(name, schema, [...path, key]);
    if (place) return place;
  }
}

/** Why the value can't stand there, whoever the operator is. */
function findFault(schema, value, at) {
  if (schema.type === 'string' && value !== null && typeof value !== 'string') {
    return `It needs "quotes". ${explain(schema, at)}`;
  }
  if (typeof value === 'string' && value !== value.trim()) return 'It begins or ends with a blank.';
  if (UNENCRYPTED.test(value)) return 'What drivers send and get needs https.';
  if (schema.isValidSync(value)) return undefined;
  const { oneOf } = schema.describe();
  if (!oneOf.length) return explain(schema, at);
  const meant = findMeant(`${value}`, oneOf);
  return meant ? `Did you mean "${meant}"?` : `It is one of ${oneOf.map(show).join(', ')}.`;
}

/**
 * Reads an operator's settings, and gives them with a line for each fault.
 *
 * What is the `demo` operator's own is refused, if its settings are given. A build with a `purpose` other than drivers'
 * phones does without secrets: an example stands in for a variable that isn't set. A "browser" needs nothing native.
 *
 * @param {{ [key: string]: any }} settings
 * @param {{ demo?: object, purpose?: string, environment?: { [name: string]: string | undefined } }} options
 */
function checkOperator(settings, { demo, purpose, environment = process.env } = {}) {
  const faults = [];

  function readBlock({ fields }, block, at, demos) {
    const pathOf = (key) => (at ? `${at}.${key}` : key);
    const missing = new Set(Object.keys(fields).filter((key) => !Object.hasOwn(block, key)));
    for (const key of Object.keys(block).filter((name) => !Object.hasOwn(fields, name))) {
      const meant = findMeant(key, [...missing]);
      const place = findPlace(key);
      const elsewhere = place ? `It belongs in "${place}".` : 'Leave it out.';
      faults.push(`${pathOf(key)} is unknown. ${meant ? `Did you mean "${meant}"?` : elsewhere}`);
      missing.delete(meant);
    }

    const known = Object.keys(block).filter((key) => Object.hasOwn(fields, key));
    const entries = [...known, ...missing]
      .map((key) => [key, read(fields[key], block[key], pathOf(key), demos?.[key])])
      .filter(([, value]) => value !== undefined);
    return Object.fromEntries(entries);
  }

  function read(schema, value, at, demos) {
    if (value === undefined) {
      const isNeeded = !schema.spec.optional && !(purpose === 'browser' && /^native\b/.test(at));
      if (isNeeded) faults.push(`${at} is missing. ${explain(schema, at)}`);
      return undefined;
    }
    if (schema.type === 'mixed') return value;
    if (schema.type !== 'object') return readValue(schema, value, at, demos);
    if (isBlock(value)) return readBlock(schema, value, at, demos);
    faults.push(`${at} has to be a block in { }. ${explain(schema, at)}`);
  }

  function readValue(schema, value, at, demos) {
    const { env, ...source } = isBlock(value) ? readBlock(reference, value, at) : {};
    if (isBlock(value) && !env) return undefined;
    const found = env ? environment[env] || source.default : value;
    const isDemos = schema.spec.meta.isOwn && found === (demos?.default ?? demos);
    if (found === undefined || (demo && env && isDemos)) {
      if (purpose) return schema.spec.meta.example;
      faults.push(`${at} needs ${env} in the environment of the build. ${explain(schema, at)}`);
      return undefined;
    }

    const fault = findFault(schema, found, at);
    if (fault) faults.push(`${at} can't be ${env ? `what ${env} holds` : show(found)}. ${fault}`);
    else if (demo && isDemos) faults.push(`${at} is the demo operator's. ${explain(schema, at)}`);
    else if (demo && LOCAL.test(found))
      faults.push(`${at} leads phones nowhere. ${explain(schema, at)}`);
    else return schema.cast(found);
  }

  const operator = readBlock(description, isBlock(settings) ? settings : {}, '', demo);
  const { schema, host } = operator.backend ?? {};
  if (schema === 'http' && (demo || UNENCRYPTED.test(`http://${host?.private}`))) {
    faults.push('backend.schema can\'t be "http". What drivers send and get needs https.');
  }
  const { google } = operator.integration ?? {};
  if (google?.clientId && !google.iosUrlScheme) {
    const { what, example } =
      description.fields.integration.fields.google.fields.iosUrlScheme.spec.meta;
    faults.push(
      `integration.google.iosUrlScheme is missing. Who has a clientId needs ${what}, such as "${example}".`,
    );
  }
  return { operator, faults };
}

module.exports = { checkOperator };

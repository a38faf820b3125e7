const { Unbuildable } = require('./Unbuildable');

const lineAt = (text, position) => text.slice(0, position).split('\n').length;

/** Where a block begins or ends, and texts: one before a colon is a key. */
const PARTS = /[{}]|("(?:\\.|[^"\\])*")(\s*:)?/g;

/** A key that stands twice in one block: only the last would count, whatever is changed in the first. */
function findTwice(text) {
  const blocks = [];
  for (const { 0: part, 1: key, 2: colon, index } of text.matchAll(PARTS)) {
    if (part === '{') blocks.push(new Set());
    if (part === '}') blocks.pop();
    if (!colon) continue;
    if (blocks.at(-1).has(key)) return { key, line: lineAt(text, index) };
    blocks.at(-1).add(key);
  }
}

/** Texts, and other quotes where one should begin. */
const QUOTES = /"(?:\\.|[^"\\\n])*"|(?<=[{[,:]\s*)[“”„«»‘’'`]/g;

function findWrongQuote(text) {
  const wrong = [...text.matchAll(QUOTES)].find(([part]) => !part.startsWith('"'));
  return wrong && { quote: wrong[0], line: lineAt(text, wrong.index) };
}

/** What other ways of saving leave behind. */
const STRANGE = /[\0\uFFFD]/;

/**
 * Reads the content of the file, or says on which line it can't be read.
 *
 * @param {Buffer} content
 * @param {string} file
 */
function parseSettings(content, file) {
  const text = new TextDecoder().decode(content);
  if (STRANGE.test(text)) throw new Unbuildable(`${file} has to be saved as UTF-8.`);

  let settings;
  try {
    settings = JSON.parse(text);
  } catch ({ message }) {
    const wrong = findWrongQuote(text);
    if (wrong) {
      throw new Unbuildable(`${file}, line ${wrong.line}: ${wrong.quote} has to be a straight ".`);
    }
    const [, position] = /at position (\d+)/.exec(message) ?? [];
    const line = position ? `, line ${lineAt(text, position)}` : '';
    const [fault] = message.split(' in JSON at');
    throw new Unbuildable(`${file}${line}: ${fault}.`);
  }
  const twice = findTwice(text);
  if (twice) throw new Unbuildable(`${file}, line ${twice.line}: ${twice.key} stands there twice.`);
  return settings;
}

module.exports = { parseSettings };

/** @jest-environment node */
import { parseSettings } from './parseSettings';

// A look-alike of a key inside a string doesn't count as a second "b", nor does the same key in
// another object of a list. A byte order mark is dropped.
test.each([
  ['{ "a": { "b": 1 }, "b": "\\"b\\": {" }', { a: { b: 1 }, b: '"b": {' }],
  ['{ "a": [{ "b": 1 }, { "b": 2 }] }', { a: [{ b: 1 }, { b: 2 }] }],
  ['\uFEFF{ "a": 1 }', { a: 1 }],
])('%j is read', (text, expected) => {
  expect(parseSettings(Buffer.from(text), 'operator.json')).toEqual(expected);
});

// Without its mark, the plain letters of `{ "a": 1 }` in UTF-16 are still valid UTF-8, with a zero
// byte after each, so decoding alone wouldn't refuse them.
test.each<[string, string, BufferEncoding?]>([
  ['{\n"a": 1\n"b": 2 }', 'operator.json, line 3: Expected'],
  ['{\n"a": “1” }', 'operator.json, line 2: “ has to be a straight ".'],
  ['{ "a": "“1”"\n\'b\': 2 }', 'operator.json, line 2: Expected'],
  ['\uFEFF{ "a": 1 }', 'operator.json has to be saved as UTF-8.', 'utf16le'],
  ['{ "a": 1 }', 'operator.json has to be saved as UTF-8.', 'utf16le'],
  ['{ "a": "ü" }', 'operator.json has to be saved as UTF-8.', 'latin1'],
  [
    '{ "a": {\n"b": 1,\n"c": { "b": 1 },\n"b": 2 } }',
    'operator.json, line 4: "b" stands there twice.',
  ],
])('%j is refused', (text, expected, encoding = 'utf8') => {
  expect(() => parseSettings(Buffer.from(text, encoding), 'operator.json')).toThrow(expected);
});

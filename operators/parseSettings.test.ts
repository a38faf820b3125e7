/** @jest-environment node */
import { parseSettings } from './parseSettings';

test.each([
  ['{ "a": { "b": 1 }, "b": "\\"b\\": {" }', { a: { b: 1 }, b: '"b": {' }],
  ['{ "a": [{ "b": 1 }, { "b": 2 }] }', { a: [{ b: 1 }, { b: 2 }] }],
  ['\uFEFF{ "a": 1 }', { a: 1 }],
])('%j is read', (text, expected) => {
  expect(parseSettings(text, 'operator.json')).toEqual(expected);
});

test.each([
  ['{\n"a": 1\n"b": 2 }', 'operator.json, line 3: Expected'],
  [
    '{ "a": {\n"b": 1,\n"c": { "b": 1 },\n"b": 2 } }',
    'operator.json, line 4: "b" stands there twice.',
  ],
])('%j is refused', (text, expected) => {
  expect(() => parseSettings(text, 'operator.json')).toThrow(expected);
});

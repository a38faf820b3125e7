/*
 * Renders the icon with several mixes of sources and checks which path ends up in the tree.
 */
import { render, screen } from '@testing-library/react-native';

import { Path, Svg } from '@/platform/drawing';

import { Icon } from './Icon';

/**
 * The three paths differ in their digits, so the strings found in the tree tell which source was
 * drawn.
 */
const icon = { line: 'M1 1h1' };
const customSVG = { viewBox: '0 0 9 9', d: 'M2 2h2' };
const externalSVG = (
  <Svg viewBox="0 0 9 9">
    <Path d="M3 3h3" />
  </Svg>
);

test.each([
  ['nothing', {}, []],
  ['an icon', { icon }, [icon.line]],
  ['an icon and a path', { icon, customSVG }, [customSVG.d]],
  ['an icon and a drawing', { icon, externalSVG }, ['M3 3h3']],
  ['a path and a drawing', { icon, customSVG, externalSVG }, []],
])('given %s', (_, source, drawn) => {
  render(<Icon {...source} />);
  expect(JSON.stringify(screen.toJSON()).match(/M\d \dh\d/g) ?? []).toEqual(drawn);
});

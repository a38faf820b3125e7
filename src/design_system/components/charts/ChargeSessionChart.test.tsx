/*
 * Renders the public and the home chart in a test renderer, plays the layout events by hand and
 * reads the labels and path data that result. Drawing waits for a measured width, so layOut has to
 * follow the first render before paths or the cursor can be expected.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { ChargeSessionChart } from './ChargeSessionChart';

/**
 * A minute of NaN makes an invalid Date, which one of the cases relies on.
 */
const at = (minute: number, value: number | null) => ({
  time: new Date(2022, 8, 12, 20, minute),
  value,
});
/**
 * Words in place of clock times, so that a text such as 20:10 can come from the cursor only.
 */
const formattedTime = { startTime: 'start', midTime: 'middle', endTime: 'end' };

type Properties = Partial<ComponentProps<typeof ChargeSessionChart>>;
const chart = (properties: Properties) => (
  <ChargeSessionChart powerHistory={[]} metrics="kW" {...{ formattedTime }} {...properties} />
);

const layOut = () => {
  const layout = { x: 0, y: 0, width: 300, height: 140 };
  // Host views have a string as type. Components that pass onLayout down would otherwise be found
  // as well and run the same handler again.
  const measured = screen.root.findAll(
    (view) => typeof view.type === 'string' && view.props.onLayout,
  );
  act(() => measured.forEach((view) => view.props.onLayout({ nativeEvent: { layout } })));
};

/**
 * A match without hits gives null, hence the empty list.
 */
const paths = () => JSON.stringify(screen.toJSON()).match(/"d":"[^"]*"/g) ?? [];

test.each([
  { name: 'a usual session', powerHistory: [at(0, 0), at(9, 7.2), at(30, 1)], max: 8, average: 4 },
  { name: 'an odd maximum', powerHistory: [at(0, 0), at(30, 11)], max: 11, average: 6 },
  { name: 'no measurement', powerHistory: [], max: 0, average: 0 },
  { name: 'one measurement', powerHistory: [at(0, 3)], max: 3, average: 2 },
  { name: 'only zeros', powerHistory: [at(0, 0), at(30, 0)], max: 0, average: 0 },
  {
    name: 'values that are no numbers',
    powerHistory: [at(0, 2), at(5, NaN), at(9, null)],
    max: 2,
    average: 1,
  },
  {
    name: 'a time that is no date',
    powerHistory: [at(NaN, 2), at(5, 2), at(9, 1)],
    max: 2,
    average: 1,
  },
])('$name: labels and a path that a phone can draw', ({ powerHistory, max, average }) => {
  for (const type of ['public', 'home'] as const) {
    render(chart({ powerHistory, type }));
    layOut();
    // Several hits are allowed: with only zeros both labels read 0 kW.
    expect(screen.getAllByText(`${max} kW`)).not.toHaveLength(0);
    expect(screen.getAllByText(`${average} kW`)).not.toHaveLength(0);
    expect(paths()).not.toHaveLength(0);
    expect(paths().join()).not.toMatch(/NaN|Infinity/);
    screen.unmount();
  }
});

// The cursor of a running session stays at the chart's end while time goes on.
test('the cursor tells the time of the latest measurement', () => {
  // Equal values at the end of the axis keep the cursor in one place, so only its time tells the
  // two renders apart.
  const powerHistory = [at(0, 11), at(10, 11)];
  render(chart({ type: 'home', powerHistory }));
  layOut();
  screen.getByText('20:10');
  screen.rerender(chart({ type: 'home', powerHistory: [...powerHistory, at(20, 11)] }));
  screen.getByText('20:20');
});

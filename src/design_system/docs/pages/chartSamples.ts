/** A series of values by local time, live and as code. */
const sampleSeries = (name: string, values: Record<string, number>) => {
  // Object.entries keeps the written order for keys like '20:00', so list times in ascending
  // order; a purely numeric key such as '2000' would jump to the front.
  const points = Object.entries(values).map(([time, value]) => ({
    day: `2022-09-12T${time}`,
    value,
  }));
  // The first publicHistory entry becomes `{ time: new Date('2022-09-12T20:00'), value: 0 },`.
  // Without an offset, the date is read as local time, both here and in the live points.
  const lines = points.map(({ day, value }) => `  { time: new Date('${day}'), value: ${value} },`);
  return {
    points: points.map(({ day, value }) => ({ time: new Date(day), value })),
    code: `const ${name} = [\n${lines.join('\n')}\n];`,
  };
};

export const formattedTime = { startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' };

export const publicHistory = sampleSeries('powerHistory', {
  '20:00': 0,
  '20:01': 0,
  '20:02': 0,
  '20:10': 4,
  '20:45': 2,
  '20:50': 8,
  '21:00': 9,
  '21:30': 3,
  '21:39': 5,
  '22:00': 5,
  '22:05': 2,
  '22:19': 5,
  '22:35': 2,
  '23:00': 8,
  '23:27:59': 8,
  '23:30': 0,
});

/**
 * Pairs one second apart make steps instead of slopes: 0 at 21:29:59, then 10.8 at 21:30.
 */
export const schedule = sampleSeries('smartChargingSchedule', {
  '20:00': 3,
  '20:01': 3,
  '20:02': 3,
  '20:04': 3,
  '20:05': 3,
  '20:30': 3,
  '20:30:59': 0,
  '21:29:59': 0,
  '21:30': 10.8,
  '21:58:59': 10.8,
  '21:59': 0,
  '22:34:59': 0,
  '22:35': 10,
  '22:36': 10,
  '22:37': 10,
  '22:38': 10,
  '23:59': 10,
});

export const homeHistory = sampleSeries('powerHistory', {
  '20:00': 0,
  '20:01': 0,
  '20:02': 0,
  '20:10': 4,
  '20:45': 0,
  '20:50': 0,
  '21:00': 0,
  '21:30': 0,
  '21:39': 5,
  '22:00': 5,
  '22:05': 2,
  '22:19': 5,
  '22:35': 2,
  '23:00': 8,
  '23:30': 4,
});

export const prices = sampleSeries('pricingPeriods', {
  '20:00': 0.78,
  '20:01': 0.34,
  '20:02': 0.65,
  '20:10': 1.34,
  '20:45': 1.5,
  '20:50': 2.6,
});

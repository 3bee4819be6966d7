/*
 * Checks that the day functions give Shanghai's answers whatever zone the process runs in. Fixed
 * samples come first, then every day from 1920 to 2029 is compared with the platform's own Intl
 * zone data.
 */
import { expect, test } from 'vitest';
import { clockAt, dayOf, epochOf, isoOf, momentOf } from './day';

/**
 * Swedish writes "YYYY-MM-DD HH:mm:ss", just like momentOf, so the two texts compare directly.
 */
const inShanghai = new Intl.DateTimeFormat('sv', {
  timeZone: 'Asia/Shanghai',
  dateStyle: 'short',
  timeStyle: 'medium',
});

test.each(['America/New_York', 'Pacific/Auckland', 'Asia/Shanghai'])('days on a phone in %s', (zone) => {
  process.env.TZ = zone;
  expect([
    dayOf('2024-03-10'),
    momentOf('2024-03-10 02:30:00'),
    momentOf('2024-05-08T16:00:00.000+0000'),
    momentOf('2024-05-08T16:00:00Z'),
    dayOf(Date.parse('2024-05-08T15:59:59Z')),
    isoOf('2024-05-09'),
    // A summer with clocks ahead.
    isoOf('1988-07-01'),
    dayOf('1988-06-30T15:00:00.000Z'),
    epochOf(clockAt('2024-05-09 12:00')),
  ]).toEqual([
    '2024-03-10',
    '2024-03-10 02:30:00',
    '2024-05-09 00:00:00',
    '2024-05-09 00:00:00',
    '2024-05-08',
    '2024-05-08T16:00:00.000Z',
    '1988-06-30T15:00:00.000Z',
    '1988-07-01',
    Date.parse('2024-05-09T04:00Z'),
  ]);
  // Every day since 1920 begins when it does in Shanghai, and is read as the same day again.
  const wrong: string[] = [];
  for (let at = clockAt('1920-01-01'); at.year() < 2030; at = at.add(1, 'day')) {
    const day = at.format('YYYY-MM-DD');
    const start = isoOf(day);
    const there = inShanghai.format(Date.parse(start));
    // Midnight itself isn't demanded: on 1940-06-01 the clocks jumped from 00:00 to 01:00, so the
    // day starts at 01:00 on both sides.
    if (!there.startsWith(day) || dayOf(start) !== day || momentOf(start) !== there) wrong.push(day);
  }
  expect(wrong).toEqual([]);
});

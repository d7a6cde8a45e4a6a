/*
 * Checks the choice of tunes on made-up levels, without reading any level sources. One test sends
 * a long run of levels through `chooseTunes` and judges the whole sequence; the other reads the
 * finished strings of `levelMusic` for a few telling scenes.
 */
import { describe, expect, it } from 'vitest';
import { chooseTunes, type LevelScene, levelMusic, moods } from './moods.ts';

/**
 * Stage and place share one number, so results come back in the order of the places given.
 */
const level = (place: number, more: Partial<LevelScene> = {}): LevelScene => ({
  stage: String(place),
  place,
  family: 'find',
  ...more,
});

describe('the music of levels', () => {
  it('is spread over many tunes, never the same one twice running', () => {
    const families = ['find', 'find', 'find', 'word', 'drag', 'story'];
    const levels = Array.from({ length: 300 }, (_, i) =>
      level(i * 10, {
        family: families[i % families.length],
        time: i % 4 ? undefined : 'night',
        wish: i % 50 === 7 ? 'tune:chase' : undefined,
      }),
    );
    const tunes = [...chooseTunes(levels).values()];
    expect(tunes.filter((tune, i) => tune === tunes[i + 1])).toEqual([]);
    // The limit is a fifteenth of the levels: 300 / 15 = 20.
    for (const tune of new Set(tunes)) expect(tunes.filter((other) => other === tune).length).toBeLessThanOrEqual(20);
    // 57 % 50 is 7, so this level asked for its tune by name.
    expect(tunes[57]).toBe('chase');
  });

  it('follows the picture, unless the level names its mood', () => {
    const [night = '', rain, named = ''] = [
      ...levelMusic([
        level(10, { time: 'night', where: 'street' }),
        level(20, { weather: 'rain' }),
        level(30, { time: 'night', wish: 'mood:festive' }),
      ]).values(),
    ];
    // Strips both ends: 'tune:noir+crickets' becomes 'noir'.
    const tuneOf = (music: string) => music.replace(/^tune:|\+.*$/g, '');
    expect(moods.night).toContain(tuneOf(night));
    expect(night).toMatch(/\+crickets$/);
    expect(rain).toMatch(/\+drizzle$/);
    // This level is set at night too, so the wish must have outranked the hour.
    expect(moods.festive).toContain(tuneOf(named));
    expect(() => levelMusic([level(10, { wish: 'mood:slyy' })])).toThrow("f10: there is no mood 'slyy'");
  });
});

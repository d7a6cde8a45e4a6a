/** Door, tap and fire: only all three together are a warm bath, and she does not wait long for it. */
import {
  bump,
  call,
  effect,
  type Fix,
  FixSceneLevel,
  hide,
  type Step,
  say,
  show,
  swap,
  used,
  wear,
} from '../../../common/fix/index.ts';
import { LevelClock } from '../../../common/level/LevelClock.ts';

/** Seconds that she bears heat without water, or cold water without a fire. */
const PATIENCE = 5;

/** What can be seen when the door is mended, the tap open and the fire lit, and when not. */
const SIGNS = { door: ['hole', 'patch'], tap: ['tapOff', 'tapOn'], fire: ['ashes', 'fire'] } as const;
type Part = keyof typeof SIGNS;
type Bath = Readonly<Record<Part, 0 | 1>>;

/** What becomes of her when nobody helps. */
const ENDS = { hot: 'boiled', cold: 'iced' } as const;
const LOOKS = { fine: 0, hot: 2, cold: 3 };

/** The countdown begins anew with each warning, and ends with it. */
const suffers = (warning: 'hot' | 'cold'): Step[] => [
  hide(['hot', 'cold']),
  show(warning),
  wear('guest1', 'head', LOOKS[warning]),
  bump(warning),
  effect('danger'),
  call((level) => {
    const sign = level.find(warning);
    if (!sign || !(level instanceof FixSceneLevel)) return;
    (sign.data.clock as LevelClock | undefined)?.stop();
    const leave = () => {
      if (sign.active)
        level.run([hide('guest1'), show(ENDS[warning])], () => level.conclude('lost', { words: ENDS[warning] }));
    };
    const clock = new LevelClock(level, PATIENCE, { stands: () => !level.phase.isOpen, onEnd: leave });
    sign.data.clock = clock;
    clock.start();
  }),
];

/** How she finds it; with a draught from the door even a warm bath does not help her. */
function feels({ door, tap, fire }: Bath): Step[] {
  if (fire && !tap) return suffers('hot');
  if (tap && !fire) return suffers('cold');
  if (tap && !door) return [];
  return [hide(['hot', 'cold']), wear('guest1', 'head', LOOKS.fine)];
}

/** One part of the bath changes, whatever the two others are like at that moment. */
const turned = (part: Part, to: 0 | 1, row: (seen: string[], felt: Step[]) => Fix): Fix[] => {
  const others = (Object.keys(SIGNS) as Part[]).filter((other) => other !== part);
  return ([0, 1] as const).flatMap((one) =>
    ([0, 1] as const).map((two) => {
      const now = { [others[0] as Part]: one, [others[1] as Part]: two, [part]: to } as Bath;
      return row(
        others.map((other) => SIGNS[other][now[other]]),
        feels(now),
      );
    }),
  );
};

export const bath: readonly Fix[] = [
  ...turned('door', 1, (seen, felt) =>
    used('plank', 'hole', { id: '1', seen, runs: [effect('hammer'), swap('hole', 'patch'), ...felt] }),
  ),
  ...turned('tap', 1, (seen, felt) => ({
    on: 'tapOff',
    again: true,
    id: '2',
    seen,
    runs: [swap('tapOff', 'tapOn'), show('stream'), effect('pour'), show(['pond', 'water'], 0.5), ...felt],
  })),
  ...turned('tap', 0, (seen, felt) => ({
    on: 'tapOn',
    again: true,
    seen,
    runs: [swap('tapOn', 'tapOff'), hide(['pond', 'water', 'stream', 'foam'], 0.4), ...felt, say('leaks')],
  })),
  ...turned('fire', 1, (seen, felt) =>
    used('match', 'oven', {
      id: '3',
      seen: ['ashes', ...seen],
      runs: [effect('fire'), swap('ashes', ['fire', 'steam']), ...felt],
    }),
  ),
  ...turned('fire', 0, (seen, felt) =>
    used('bucket', 'oven', {
      seen: ['fire', ...seen],
      runs: [effect('splash'), swap(['fire', 'steam'], 'ashes'), ...felt, say('doused')],
    }),
  ),
];

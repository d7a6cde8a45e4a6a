/** Which tune each level plays: its mood gives a few, and the one that was heard least and longest ago is taken. */
import type { LevelTune } from './tunes.ts';

/** What fits a mood. A tune may serve several. */
export const moods = {
  merry: ['comic', 'stroll', 'kitchen', 'errands', 'office'],
  busy: ['tinker', 'errands', 'chase', 'market', 'parade'],
  homely: ['folk', 'kitchen', 'tea', 'stroll', 'love'],
  lively: ['disco', 'office', 'market', 'serenade', 'comic'],
  sly: ['sneak', 'tense', 'noir', 'tinker'],
  morning: ['dawn', 'tea', 'kitchen', 'folk'],
  tender: ['serenade', 'love', 'stroll', 'lastBus', 'moonlight'],
  night: ['moonlight', 'lastBus', 'sneak', 'noir', 'spooks'],
  eerie: ['horror', 'spooks', 'tense'],
  festive: ['feast', 'parade', 'court'],
  grand: ['court', 'feast', 'tea'],
  wet: ['water', 'dawn', 'noir'],
  snowy: ['winter', 'tea', 'parade'],
} satisfies Record<string, readonly LevelTune[]>;

export type Mood = keyof typeof moods;

/** What is known of a level before it is heard. */
export interface LevelScene {
  stage: string;
  /** Place in the play order. */
  place: number;
  family: string;
  /** Music that the level asks for: 'mood:sly', or one tune: 'tune:chase'. */
  wish?: string;
  tag?: string;
  /** Hour, weather and place of its picture, as far as the picture names them. */
  time?: string;
  weather?: string;
  where?: string;
  festive?: boolean;
}

const FAMILY: Readonly<Record<string, Mood>> = {
  ...{ find: 'merry', spot: 'merry', place: 'homely', fix: 'homely' },
  ...{ drag: 'busy', machine: 'busy', word: 'lively', token: 'lively', story: 'sly', case: 'sly' },
};
const HOUR: Readonly<Record<string, Mood>> = { dawn: 'morning', evening: 'tender', night: 'night', dark: 'night' };

/** The mood of a level that names none: what one sees comes before how one plays. */
function usualMood({ tag, festive, weather = '', where = '', time = '', family }: LevelScene): Mood {
  if (tag === 'horror') return 'eerie';
  if (festive) return 'festive';
  if (weather === 'sea' || isWatery(where)) return 'wet';
  if (weather.startsWith('snow')) return 'snowy';
  if (where.startsWith('palace')) return 'grand';
  return HOUR[time] ?? FAMILY[family] ?? 'merry';
}

const isWatery = (where: string): boolean => /^(waterside|beach|hotelRoom\.ship|washroom\.pool)/.test(where);

/** The noise of the place, softly under the music; nothing where a picture is quiet. */
function ambienceOf({ weather, where = '', time }: LevelScene): string | undefined {
  if (weather === 'rain') return 'drizzle';
  if (weather === 'snow' || weather === 'fog' || /^(canyon|hut)/.test(where)) return 'breeze';
  if (weather === 'sea' || isWatery(where)) return 'waves';
  if (/^(stalls|restaurant|diner|counterHall|wedding)/.test(where)) return 'bustle';
  return time === 'night' ? 'crickets' : undefined;
}

/** What every level plays behind everything else: its tune, and the noise of the place under it. */
export function levelMusic(levels: readonly LevelScene[]): ReadonlyMap<string, string> {
  const tunes = chooseTunes(levels);
  return new Map(
    levels.map((level) => {
      const ambience = ambienceOf(level);
      return [level.stage, `tune:${tunes.get(level.stage)}${ambience ? `+${ambience}` : ''}`];
    }),
  );
}

/** Levels between two hearings of a tune, wherever its mood has others. */
const REST = 3;

/** The tune of each level by its stage. Neighbours in the play order never share one. */
export function chooseTunes(levels: readonly LevelScene[]): ReadonlyMap<string, string> {
  const order = [...levels].sort((a, b) => a.place - b.place);
  const asked = order.map(({ wish }) => (wish?.startsWith('tune:') ? wish.slice(5) : undefined));
  const most = Math.max(1, Math.floor(order.length / 15));
  const uses = new Map<string, number>();
  for (const tune of asked) if (tune) count(uses, tune);
  const chosen: string[] = [];
  for (const [i, level] of order.entries()) {
    const own = asked[i];
    if (own) {
      chosen.push(own);
      continue;
    }
    const named = level.wish?.startsWith('mood:') ? level.wish.slice(5) : undefined;
    if (named && !Object.hasOwn(moods, named)) throw new Error(`f${level.stage}: there is no mood '${named}'`);
    const fitting = moods[(named as Mood | undefined) ?? usualMood(level)];
    // A band without its lead is the same tune.
    const [next, ...recent] = [asked[i + 1], ...chosen.slice(-REST).reverse()].map((tune) =>
      tune?.replace(/Band$/, ''),
    );
    const isFree = (tune: string) => tune !== recent[0] && tune !== next && (uses.get(tune) ?? 0) < most;
    // when all that fits is worn out, another mood's tune is better than the same one again
    const free = fitting.filter(isFree);
    const choice = free.length ? free : Object.values(moods).flat().filter(isFree);
    const cost = (tune: string) => (uses.get(tune) ?? 0) + ([next, ...recent].includes(tune) ? most : 0);
    const tune = choice.reduce((best, other) => (cost(other) < cost(best) ? other : best), choice[0] ?? 'comic');
    count(uses, tune);
    chosen.push(tune);
  }
  return new Map(order.map(({ stage }, i) => [stage, chosen[i] ?? 'comic']));
}

const count = (uses: Map<string, number>, tune: string) => uses.set(tune, (uses.get(tune) ?? 0) + 1);

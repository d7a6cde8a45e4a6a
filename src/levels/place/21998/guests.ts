import {
  cutTo,
  effect,
  hide,
  hit,
  type Placed,
  type PlaceListOptions,
  pause,
  type Rule,
  remark,
  type Step,
  say,
} from '../../../common/place/index.ts';
import { naming } from '../../../common/telling/Cue.ts';

/** Who gets up for which reason, in the order in which they sit down. */
export const REASONS: Readonly<Record<string, readonly number[]>> = {
  node_1: [63, 67],
  node_2: [58],
  node_3: [9, 64],
  node_4: [26],
  node_5: [21, 20],
  node_6: [56],
  node_7: [66],
  node_8: [61, 62],
  node_9: [60],
  node_10: [68],
};
/** Half the way of a car, beyond both ends of the picture, and the height at which it drives. */
export const AWAY = 860;
export const KERB = -322;

export const GUESTS = Object.keys(REASONS);

const inBubble = (who: string, line: string) => remark(line, `${who}_words/node_talk`);

/** Pushed away in any direction, or tapped, it is gone; until then she asks for it. */
const bowl = (['pull', 'tap'] as const).map(
  (gesture): Rule => ({
    on: 'move',
    do: gesture,
    way: 20,
    needs: ['58'],
    done: '59',
    uses: true,
    runs: [hide('move', 0.2)],
  }),
);

/** Whoever sits there tells something about himself, or what still keeps her. */
const introduces = (seat: number): Step =>
  naming(
    GUESTS.map((_, i) => ({ kind: 'line', name: `who${i + 1}` })),
    (performer, scope, next) => {
      const who = GUESTS.find((name) => {
        const guest = performer.find(name);
        return guest?.active && Math.abs(guest.x - seat) < 20;
      });
      if (!who) return next();
      const isKept = who === 'node_2' && performer.find('imgNode')?.find('58')?.active;
      return inBubble(who, isKept ? 'bowl' : `who${who.slice(5)}`)(performer, scope, next);
    },
  );

/** The middles of the three chairs. */
export const SEATS = [388, 566, 742] as const;
/** So many bowls fit onto each other; whoever has no reason gets one more. */
export const BOWLS = [1, 2, 3, 4, 5] as const;
/** The fewer eat, the more there is to eat: what the board says, from the first guest who has left. */
export const LEFT = ['九', '十', '十一', '十二', '十三', '十四', '十五', '十六', '十七'] as const;

const chairs = SEATS.map((x, i): Rule => ({ on: `chair${i + 1}`, again: true, runs: [introduces(x - 500)] }));

/** Seconds in which a guest has said the first reason, before she has an answer to it. */
const HEARD = 2.1;
/** Nobody argues with a guest who has an answer already. */
const argues =
  (first: number, second: number): Step =>
  (performer, scope, next) =>
    performer.find('imgNode')?.find(`${second}`)?.active ? next() : say(`but${first}`)(performer, scope, next);
/** The straw is hers, and the bowl still stands before her. */
const asksForRoom: Step = (performer, scope, next) =>
  performer.find('move')?.active ? inBubble('node_2', 'bowl')(performer, scope, next) : next();
/** Whoever needs two reasons hears from her why the first one is none; the second one answers that. */
const reasons = (who: string): [number, Placed][] => {
  const [first = 0, second] = REASONS[who] ?? [];
  if (who === 'node_2') return [[first, { who, runs: [pause(HEARD), asksForRoom] }]];
  if (!second) return [[first, { who }]];
  return [
    [first, { who, runs: [pause(HEARD), argues(first, second)] }],
    [second, { who, needs: [`${first}`] }],
  ];
};

export const options: PlaceListOptions = {
  items: Object.fromEntries(GUESTS.flatMap(reasons)),
  rules: [...bowl, ...chairs],
  hit: hit.anchor,
  closing: [effect('brake'), cutTo('kept')],
};

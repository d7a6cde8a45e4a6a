/** An office at noon: fifteen colleagues who know what their bed lacks, and a boss who talks in his sleep. */
import {
  anchors,
  at,
  bodyOf,
  bust,
  C,
  cel,
  centred,
  clock,
  crowd,
  cushion,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  INK,
  LOOKS,
  line,
  note,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  rod,
  roundRect,
  shade,
  small,
  stack,
  toCard,
  tucked,
  words,
} from '../../../../kit/index.ts';
import { BEDS, COMING } from './beds.ts';
import { box, noise, room, stench, watered, wilted } from './roomPictures.ts';

const fishFood = stack(
  cel(roundRect(-52, -60, 104, 124, 14), '#4FB6C9', { inside: fill('M-60,-30H60V36H-60z', '#FFFFFF') }),
  at(words('鱼粮', 40, { colour: INK }), 0, 4),
  cel(roundRect(-56, -72, 112, 26, 8), '#F7C948'),
);
const sleepMask = stack(
  rod('M-104,-8H104', '#8E7BB5', 8, { line: 4 }),
  cel('M-78,-30Q0,-46 78,-30Q88,34 34,34Q8,30 0,10Q-8,30 -34,34Q-88,34 -78,-30z', '#7B5FC0'),
  line('M-54,2Q-36,16 -18,2M18,2Q36,16 54,2', '#FFFFFF', 6),
);
const cardigan = stack(
  cel('M-50,-54L-26,-66L0,-30L26,-66L50,-54L84,16L56,30L50,8V70H-50V8L-56,30L-84,16z', '#FF9CC0'),
  line('M0,-30V66', '#D9658F', 6),
  fill([-6, 20, 46].map((y) => ellipse(12, y, 5)).join(''), '#FFFFFF'),
);
/** What each bed lacks. */
const NEEDS: readonly Drawing[] = [
  prop('straight-ruler', 150),
  fishFood,
  prop('sunglasses', 150),
  prop('headphone', 150),
  prop('ladder', 190),
  cushion(130, '#F08A3C'),
  cardigan,
  prop('adhesive-bandage', 150),
  prop('scissors', 140),
  prop('watering-can', 150),
  prop('scarf', 150),
  sleepMask,
  prop('cheese-wedge', 140),
  prop('sponge', 140),
  prop('bouquet', 150),
];
const COLOURS = [
  ...[C.yellow, C.blue, C.green, '#B9A8E8', C.red, C.orange, '#FF9CC0', C.pink, '#C98A4E', C.teal],
  ...['#9CD8F5', '#FFE07A', '#8E93A8', C.purple, '#5CC94C'],
];
const staff: PersonOptions[] = crowd(15, 9).map((look, i) => ({
  ...look,
  age: 'adult',
  hairColour: ['black', 'brown', 'chestnut', 'black'][i % 4],
  outfit: i % 2 ? 'shirt' : 'checked',
  ...(i === 5 && LOOKS.chengNuo),
  ...(i === 6 && LOOKS.boss),
}));
const ORDER = Object.keys(COMING);
const drowsy = (look: PersonOptions, i: number) => {
  const place = ORDER.indexOf(`${i + 1}`);
  const leans = (place < 7 ? place : place - 7) % 2 ? -7 : 7;
  const asleep = { mood: 'sleep', leans, tilt: leans * 1.6, pose: 'hug' } as const;
  return centred(small(person({ ...look, ...asleep, hugs: centred(NEEDS[i] as Drawing), shadow: false }), 0.42));
};

const asleep = (look: PersonOptions, i: number): Drawing => {
  if (i === 0) return centred(small(person({ ...look, mood: 'sleep', tilt: 14, shadow: false }), 0.36));
  if (i === 14) return small(bust({ ...look, mood: 'sleep', tilt: -18 }, 52), 0.44);
  const lying = tucked(look, COLOURS[i] ?? C.blue);
  // What they brought stays at hand.
  return i === 6 ? lying : stack(lying, at(fit(NEEDS[i] as Drawing, 46, 42), 42, -22));
};
/** A pillow that waits, level though the bed is still to be turned. */
const free = at(stack(fill(ellipse(0, 14, 44, 9), INK, { opacity: 0.25 }), pillow(78, '#FFFFFF')), 0, 4, { turn: -30 });

/** Bolt upright, hair on end, all toward the carton. */
const HEARD: readonly PersonOptions[] = [
  { mood: 'shock' },
  { mood: 'love', pose: 'cheeks' },
  { mood: 'shock', pose: 'cheer' },
  { mood: 'laugh', pose: 'cheer' },
];
const upright = (look: PersonOptions, i: number): Drawing => {
  const [x] = BEDS[i + 1] ?? [0];
  const writes: PersonOptions = {
    mood: 'shock',
    armsDo: [
      { to: [-40, 200], goes: 'over' },
      { to: [58, 214], goes: 'over' },
    ],
    holds: [at(note(['加薪', '同意'], { width: 130, height: 150 }), 0, -40), prop('pencil', 80)],
  };
  const whole: PersonOptions = {
    ...look,
    look: Math.sign(36 - x),
    ...(i === 13 ? writes : HEARD[i % 4]),
    ...(look.sex !== 'f' && { hair: 'spiky' }),
  };
  const who = small(bust(whole, 78), 0.42);
  const top = -(anchors(whole).hair[1] + bodyOf(whole).shoulderY + 78) * 0.42 - 12;
  const hair = at(line('M-22,4L-30,-14M-6,0L-8,-20M10,0L14,-20M26,6L36,-10', INK, 5), 0, top);
  const blanket = cel('M-62,6Q-66,-22 -30,-24Q0,-32 30,-24Q66,-22 62,6z', COLOURS[i] ?? C.blue, {
    line: 4.5,
    inside: line('M-34,-30Q-40,-10 -36,10M0,-34V10M34,-30Q40,-10 36,10', shade(COLOURS[i] ?? C.blue, 0.18), 5),
  });
  return at(stack(at(stack(who, hair), 0, -10), i !== 0 && i !== 14 && blanket), 0, 0, { turn: x < 0 ? 7 : -7 });
};
/** His own arm, out of the carton. */
const thumb = cel(roundRect(-14, -68, 28, 76, 14), '#FBCBA6');
const dreamer = stack(
  at(box.back, 0, 0, { scale: 1.6 }),
  at(
    bust(
      {
        ...LOOKS.boss,
        outfit: 'pyjamas',
        colour: '#FF9CC0',
        mood: 'sleep',
        tilt: -10,
        armsDo: [undefined, { to: [112, 306] }],
        holds: [undefined, thumb],
      },
      70,
    ),
    -10,
    -50,
    { scale: 1.1 },
  ),
  at(box.front, 0, 0, { scale: 1.6 }),
);
/** Whoever slept low is at the carton at once; the first stand behind. */
const AROUND: readonly (readonly [id: number, x: number, y: number, size: number, look: PersonOptions])[] = [
  [2, -262, 150, 0.74, { mood: 'shock' }],
  [10, -112, 118, 0.74, { mood: 'laugh', pose: 'cheer' }],
  [4, 44, 106, 0.74, { mood: 'love' }],
  [13, 192, 118, 0.74, { mood: 'shock', pose: 'cheeks' }],
  [15, 322, 150, 0.74, { mood: 'laugh' }],
  [1, -322, 322, 0.9, { mood: 'love', pose: 'cheeks' }],
  [8, -176, 292, 0.9, { mood: 'shock' }],
  [6, 196, 292, 0.9, { mood: 'shock', pose: 'cheeks' }],
  [
    14,
    312,
    330,
    0.9,
    {
      mood: 'happy',
      wears: [],
      armsDo: [{ to: [-46, 196] }, { to: [50, 214] }],
      holds: [at(note(['加薪'], { width: 110, height: 120 }), -6, -52), prop('pencil', 80)],
    },
  ],
];
const HIGH = [3, 5, 11, 12];
const awake = ownScreen(
  at(
    stack(
      room,
      at(watered, -152, -184, { scale: 0.86 }),
      staff.map((look, i) => {
        const [x, y] = BEDS[i + 1] ?? [0, 0];
        return HIGH.includes(i + 1) && at(upright(look, i), x, -y);
      }),
      AROUND.map(([id, x, y, scale, look]) =>
        at(
          person({
            ...staff[id - 1],
            look: Math.sign(-x),
            leans: x < 0 ? 5 : -5,
            wears: [['blanket', COLOURS[id - 1] ?? C.blue]],
            shadow: false,
            ...look,
          }),
          x,
          y,
          { scale },
        ),
      ),
      at(dreamer, 20, 330),
    ),
    500,
    934,
  ),
);

export default pictures('f22521', {
  bg: ownScreen(at(stack(room, at(box.back, 36, 178, { scale: 0.8 })), 500, 875)),
  boxFront: at(box.front, 0, 0, { scale: 0.8 }),
  awake,
  wilted: at(wilted, 0, 0, { scale: 0.86 }),
  watered: at(watered, 0, 0, { scale: 0.86 }),
  noise,
  stench,
  clock: clock({ size: 76, hour: 13 }),
  punch: stack(
    cel(roundRect(-34, -44, 68, 88, 9), '#6B7FA8'),
    fill(roundRect(-24, -34, 48, 24, 4), '#BFF0C8'),
    at(words('13:00', 15), 0, -22),
    cel(roundRect(-22, 8, 44, 34, 3), '#FFFBEF', { line: 3.5 }),
    at(words('打卡', 15), 0, 22),
  ),
  ...Object.fromEntries(
    staff.flatMap((look, i) => [
      [`${i + 1}`, drowsy(look, i)],
      [`${i + 1}place`, free],
      [`${i + 1}new`, asleep(look, i)],
    ]),
  ),
  banner: toCard(framed(awake, -285, -78, 610, 368)),
});

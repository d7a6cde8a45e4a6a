/** An office at noon: fifteen colleagues who know what their bed lacks, and a boss who talks in his sleep. */
import {
  at,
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
  hushing,
  INK,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  rod,
  roundRect,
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
  prop('sunglasses', 150),
  fishFood,
  prop('straight-ruler', 150),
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
/**
 * Blankets by index, in step with staff and NEEDS: index 0 belongs to colleague 1.
 */
const COLOURS = [
  ...[C.green, C.blue, C.yellow, '#B9A8E8', C.red, C.orange, '#FF9CC0', C.pink, '#C98A4E', C.teal],
  ...['#9CD8F5', '#FFE07A', '#8E93A8', C.purple, '#5CC94C'],
];
/**
 * Index i is colleague i + 1. Hair and outfit go round by remainder, so index 9 gets brown hair
 * and a shirt. Spreading false adds nothing, which leaves the named looks to indexes 5 and 6
 * alone; they come last and win over whatever was set before them.
 */
const staff: PersonOptions[] = crowd(15, 9).map((look, i) => ({
  ...look,
  age: 'adult',
  hairColour: ['black', 'brown', 'chestnut', 'black'][i % 4],
  outfit: i % 2 ? 'shirt' : 'checked',
  ...(i === 5 && LOOKS.chengNuo),
  ...(i === 6 && LOOKS.boss),
}));
const ORDER = Object.keys(COMING);
/** He leads them all, arms ahead, and holds nothing. */
const leader = centred(
  small(
    person({
      ...LOOKS.boss,
      outfit: 'pyjamas',
      colour: '#FF9CC0',
      wears: ['nightcap'],
      mood: 'sleep',
      side: 'right',
      armsDo: [{ to: [150, 196] }, { to: [156, 214] }],
      shadow: false,
    }),
    0.66,
  ),
);
/**
 * Draws somebody sleepwalking with what his bed lacks in his arms. Index 6 gets the larger leader
 * instead, who carries nothing. The head tilts the same way as the body leans, 1.6 times as far: a
 * lean of 7 gives a tilt of 11.2. It is called only for those who have an entry in BEDS, and
 * COMING names the same ten.
 */
const drowsy = (look: PersonOptions, i: number) => {
  if (i === 6) return leader;
  const place = ORDER.indexOf(`${i + 1}`);
  const leans = (place < 5 ? place : place - 5) % 2 ? -7 : 7;
  const asleep = { mood: 'sleep', leans, tilt: leans * 1.6, pose: 'hug' } as const;
  return centred(small(person({ ...look, ...asleep, hugs: centred(NEEDS[i] as Drawing), shadow: false }), 0.42));
};

/**
 * Draws somebody in bed, for the pieces once they lie and for the closing picture. Index 14
 * returns early as a bare bust, with neither blanket nor belongings. Index 6 is tucked in but has
 * nothing beside him, as the leader came with empty hands.
 */
const asleep = (look: PersonOptions, i: number): Drawing => {
  if (i === 14) return small(bust({ ...look, mood: 'sleep', tilt: -18 }, 52), 0.44);
  const lying = tucked(look, COLOURS[i] ?? C.blue);
  // What they brought stays at hand.
  return i === 6 ? lying : stack(lying, at(fit(NEEDS[i] as Drawing, 46, 42), 42, -22));
};
/** A pillow that waits, level though the bed is still to be turned. */
const free = (i: number) =>
  framed(
    at(
      stack(
        fill(ellipse(0, 14, 34, 7), INK, { opacity: 0.25 }),
        pillow(60, ['#FFB9A0', '#FFC4D6', '#A9D8F7', '#FFE08A', '#BFE8A8'][i % 5] ?? C.yellow),
      ),
      5,
      9,
      { turn: -30 },
    ),
    -50,
    -50,
    100,
    100,
  );

/** He stamps in his sleep, and somebody holds what he stamps. */
const stamp = stack(
  cel(roundRect(-11, -54, 22, 46, 9), '#C9793F'),
  cel(roundRect(-34, -16, 68, 28, 6), '#8E4A2E'),
  cel(roundRect(-30, 10, 60, 9, 3), C.red, { line: 4 }),
);
/** Out of the carton, while he sleeps. */
const raised = stack(
  cel('M-20,20L-12,-66H16L22,20z', '#FF9CC0'),
  cel(ellipse(2, -76, 17), '#F6C9A4'),
  at(stamp, 2, -86, { scale: 0.86, turn: 12 }),
  cel(ellipse(4, -92, 15, 12), '#F6C9A4'),
);
/**
 * The large sheet for the closing picture, already stamped. What the player handles is the small
 * unstamped one that the export draws under raise.
 */
const rise = stack(
  cel('M-120,-92H120V92H-120z', '#FFF9EA'),
  at(words('加薪', 82), 8, -34),
  at(stack(line(roundRect(-56, -30, 112, 60, 8), C.red, 6), at(words('同意', 40, { colour: C.red }), 0, 0)), -30, 46, {
    turn: -9,
  }),
);
/**
 * The boss sits in the box because its back is painted before him and its front after him. Both
 * halves need the same scale and origin, or the carton comes apart.
 */
const dreamer = stack(
  at(box.back, 0, 0, { scale: 1.6 }),
  at(
    bust(
      {
        ...LOOKS.boss,
        outfit: 'pyjamas',
        colour: '#FF9CC0',
        wears: ['nightcap'],
        mood: 'sleep',
        tilt: -10,
        armsDo: [undefined, { to: [156, 300] }],
        holds: [undefined, at(stamp, 0, 20)],
      },
      70,
    ),
    -10,
    -50,
    { scale: 1.1 },
  ),
  at(box.front, 0, 0, { scale: 1.6 }),
);
/**
 * Takes the number of a colleague, counted from 1, while staff is indexed from 0. The entries of
 * AROUND that read staff directly use the index, so staff[9] there is colleague 10.
 */
const hush = (id: number, mood: PersonOptions['mood']): PersonOptions => hushing({ ...staff[id - 1], mood });
/** Nobody may wake him now: they come on tiptoe, and one of them steadies his arm. */
const AROUND: readonly (readonly [x: number, y: number, size: number, look: PersonOptions])[] = [
  [-282, 130, 0.72, hush(15, 'shock')],
  [-130, 104, 0.72, { ...staff[9], mood: 'love', pose: 'cheeks' }],
  [20, 96, 0.72, hush(4, 'smug')],
  [306, 120, 0.72, { ...staff[12], mood: 'laugh', pose: 'cheer' }],
  [-262, 330, 0.96, hush(8, 'happy')],
  [246, 306, 1, { ...staff[5], mood: 'laugh', look: -1, shows: rise }],
];
/**
 * The lean depends on the side: x -282 gives 5, x 306 gives -5. The look is spread last, so one
 * that brings its own lean or shadow keeps it.
 */
const standsBy = ([x, y, scale, look]: (typeof AROUND)[number]) =>
  at(person({ leans: x < 0 ? 5 : -5, shadow: false, ...look }), x, y, { scale });
/**
 * Painted from back to front in two depths. The room, three sleepers and the first four of AROUND
 * lie under the dark veil and the beam of light, while the last two and the dreamer come after
 * both and stay bright. The cut at 4 makes the order of AROUND matter: an entry added in front
 * would push somebody under or out of the veil.
 */
const awake = ownScreen(
  at(
    stack(
      room,
      at(watered, -152, -184, { scale: 0.86 }),
      [1, 5, 11].map((id) => {
        const [x, y] = BEDS[id] ?? [0, 0];
        // BEDS counts y upward and drawings count it downward, hence the changed sign; the 23
        // lifts the sleeper a little further. Bed 5 at [286, 246] comes out at x 286, y -269.
        return at(asleep(staff[id - 1] as PersonOptions, id - 1), x, -y - 23, { scale: 0.84 });
      }),
      AROUND.slice(0, 4).map(standsBy),
      fill('M-500,-934H500V875H-500z', '#2B2760', { opacity: 0.62 }),
      fill('M-60,-934H90L420,380H-420z', '#FFE9A8', { opacity: 0.36 }),
      AROUND.slice(4).map(standsBy),
      at(dreamer, -66, 330),
    ),
    500,
    934,
  ),
);

/**
 * Each colleague with an entry in BEDS gets three pictures: 5 is him walking, 5place the pillow
 * that waits and 5new him asleep. The rest yield an empty list, which flatMap drops. The back of
 * the box is part of bg and its front a picture of its own at the same scale of 0.8, so the arm
 * can come up between them. The wilted and the watered flower share one scale because the level
 * swaps one for the other.
 */
export default pictures('f22521', {
  /** What has run out of the beanbag, as far as the stools. */
  beans: stack(
    [-78, -60, -44, -30, -12, 4, 22, 36, 50].map((x, i) =>
      cel(ellipse(x, ((i * 7) % 5) * 5, 6), '#FFF6E3', { line: 3 }),
    ),
  ),
  bg: ownScreen(at(stack(room, at(box.back, 36, 178, { scale: 0.8 })), 500, 875)),
  arm: raised,
  raise: at(stack(cel('M-44,-34H44V34H-44z', '#FFF9EA'), at(words('加薪', 32), 0, 0)), 0, 0, { turn: -8 }),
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
    staff.flatMap((look, i): [string, Drawing][] =>
      BEDS[i + 1]
        ? [
            [`${i + 1}`, drowsy(look, i)],
            [`${i + 1}place`, free(i)],
            [`${i + 1}new`, asleep(look, i)],
          ]
        : [],
    ),
  ),
  banner: toCard(framed(awake, -380, -70, 540, 325)),
});

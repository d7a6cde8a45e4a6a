/** New Year's Eve in a village hall: steps of red carpet, the largest armchairs for the smallest people. */
import {
  anchors,
  at,
  C,
  card,
  cat,
  cel,
  chair,
  type Drawing,
  elderChair,
  framed,
  guest,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  portrait,
  prop,
  roundRect,
  scene,
  stack,
  stoneLion,
  stool,
} from '../../../../kit/index.ts';
import { SEATS, STEP, TOP } from './seats.ts';

/** How large they sit there, from the top. */
const SIZES = [0.53, 0.49, 0.47, 0.47];
/**
 * Seat 1, the uncle in the closing and the banner share this look, so he stays the same person in
 * all three.
 */
const TODDLER: PersonOptions = { age: 'toddler', hair: 'tuft', outfit: 'tang', colour: '#F2C14E', mood: 'smug' };
/**
 * Shared by seat 12 and the cousin who kneels in the closing.
 */
const COUSIN: PersonOptions = {
  age: 'old',
  hair: 'bald',
  outfit: 'tang',
  colour: '#4B5FA8',
  wears: ['longBeard'],
  mood: 'laugh',
};
/** Who they are, and what has been lying on their seat. Bottles, bows and canes there are twice: only the generation tells whose. */
const FAMILY: Readonly<Record<number, readonly [look: PersonOptions, thing: Drawing]>> = {
  1: [TODDLER, prop('cookie', 96)],
  2: [{ sex: 'f', age: 'child', hair: 'twin', outfit: 'qipao', mood: 'smug' }, prop('ribbon', 96)],
  3: [{ age: 'baby', hair: 'tuft', outfit: 'onesie', colour: '#9FD0F0', mood: 'sleep' }, prop('baby-bottle', 104)],
  4: [
    { age: 'child', hair: 'crew', outfit: 'school', wears: ['backpack', 'glasses'], mood: 'doubt' },
    prop('memo', 100),
  ],
  5: [
    { age: 'child', hair: 'fringe', outfit: 'suit', wears: [['bowTie', '#E0453A']], mood: 'calm' },
    prop('baby-bottle', 104),
  ],
  6: [
    { sex: 'f', age: 'toddler', hair: 'twin', outfit: 'dress', colour: '#FFCB3D', mood: 'laugh' },
    prop('ribbon', 96),
  ],
  7: [{ age: 'teen', hair: 'spiky', outfit: 'sport', mood: 'wink' }, prop('basketball', 110)],
  8: [{ ...LOOKS.rider, colour: '#FFCB3D', wears: [['cap', '#FFCB3D']], mood: 'happy' }, prop('package', 116)],
  9: [
    { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'hoodie', colour: '#FF86AE', mood: 'shy' },
    prop('bubble-tea', 116),
  ],
  10: [
    { sex: 'f', hair: 'wavy', hairColour: 'blue', outfit: 'flowered', wears: ['sunglasses'], mood: 'smug' },
    prop('lotion-bottle', 110),
  ],
  11: [{ age: 'old', hair: 'receding', outfit: 'coat', wears: ['glasses'], mood: 'happy' }, prop('white-cane', 130)],
  12: [COUSIN, prop('candy', 100)],
  13: [
    { hair: 'topknot', strong: true, outfit: 'robe', wears: [['headband', '#F2C14E']], mood: 'angry' },
    prop('dragon', 130),
  ],
};
/**
 * Each cushion is 20 high and reaches from 18 above y to 2 below it. Two of them 18 apart
 * therefore overlap by 2 and show no gap.
 */
const cushion = (y: number, colour: string) => at(cel(roundRect(-40, -18, 80, 20, 9), colour, { line: 4 }), 0, y);
/** The higher the rank, the larger the chair; the smallest needs cushions. */
const chairOf = (id: number, row: number): readonly [seat: Drawing, height: number] => {
  // This has to be asked before the row, as 1 sits in row 0 too and would lose the cushions. The
  // height goes with them: the upper one lies at -82 and ends at -100, hence 100 instead of 65.
  if (id === 1)
    return [stack(at(elderChair(), 0, 0, { scale: 0.68 }), cushion(-64, C.teal), cushion(-82, C.yellow)), 100];
  if (row === 0) return [at(elderChair(), 0, 0, { scale: 0.68 }), 65];
  if (row === 1) return [at(elderChair({ colour: '#B0673A' }), 0, 0, { scale: 0.56 }), 54];
  if (row === 2) return [at(chair({ colour: '#E08E4A' }), 0, 0, { scale: 0.6 }), 52];
  // Only 12 has a chair in the last row; 11 and 13 fall through to the stool.
  if (id === 12) return [at(chair({ colour: C.teal }), 0, 0, { scale: 0.54 }), 47];
  return [at(stool(), 0, 0, { scale: 0.44 }), 50];
};
/** One should see their faces from the door. */
const LARGE = 1.12;
/**
 * Chair and height grow by the same factor, or people would sink into the seat or float above it.
 * For id 1 the height becomes 112, for the others of row 0 it is 72.8.
 */
const seatOf = (id: number, row: number): readonly [seat: Drawing, height: number] => {
  const [seat, height] = chairOf(id, row);
  return [at(seat, 0, 0, { scale: LARGE }), height * LARGE];
};
/**
 * The chair is not part of this drawing, only the person with the thing in hand, measured from the
 * chair's foot.
 */
const seated = (look: PersonOptions, thing: Drawing, height: number, row: number) => {
  const scale = SIZES[row] ?? 1;
  // The lap is measured on this very look, with the sitting pose already in it; the anchors of a
  // standing person would not fit.
  const one: PersonOptions = { ...look, pose: 'sit', shadow: false, holds: [undefined, thing] };
  // The lap is scaled with the body before the seat's height comes off, as that height is already
  // in final size. A lap at 150 in row 0 would give 150 * 0.53 - 72.8 = 6.7.
  return at(person(one), 0, anchors(one).lap[1] * scale - height, { scale });
};

/**
 * One id from each row stands for its step. They come from the top down, so each lower step is
 * drawn over the foot of the one above; when an id changes its row, this list has to follow.
 */
const steps = SEATS.filter(({ id }) => [1, 3, 7, 12].includes(id)).map(({ row }) => {
  // The same line the chairs stand on: their y is turned round and 20 taken off, which gives -185
  // for row 0 and -23 for row 1.
  const y = row * STEP - TOP - 20;
  const half = 330 + row * 12;
  // The tread goes from y - 46 to y + 16, the front from there to y + 120. The next tread begins
  // at y + 116, so the two overlap by 4 and no wall shows between them.
  return stack(
    cel(path`M${-half},${y - 46}H${half}L${half + 14},${y + 16}H${-half - 14}z`, '#E0503F', {
      inside: line(path`M${-half},${y - 4}H${half}`, '#EE7A5E', 6),
    }),
    cel(path`M${-half - 14},${y + 16}H${half + 14}V${y + STEP - 42}H${-half - 14}z`, '#B8302C', {
      inside: line(path`M${-half},${y + 30}H${half}`, '#F2C14E', 6),
    }),
  );
});
/**
 * The wall and the greeting both take their background from here, so the closing stays in the same
 * hall.
 */
const hall = (size: 'full') =>
  scene(place('countryHall.honour', { size, festive: true, weather: 'snow', things: 'none' }));

/**
 * Everybody but 42 gets four pictures: the portrait, the clue on the seat, the thing put aside,
 * and the person seated with it. The scene builds the names "on" and "aside" from the same ids. 42
 * has no chair and no clue, only a portrait and the bowing figure "ke".
 */
export default pictures('f22413', {
  wall: framed(
    stack(
      hall('full'),
      steps,
      SEATS.filter(({ id }) => id !== 42).map(({ id, row, at: [x, y] }) => at(seatOf(id, row)[0], x, -y - 20)),
    ),
    -500,
    -620,
    1000,
    1240,
  ),
  ke: live('xuKe', { mood: 'shock', pose: 'bow' }),
  42: portrait({ ...LOOKS.xuKe, mood: 'shock' }),
  lion: at(stoneLion(), 0, 0, { scale: 0.44 }),
  cat: cat('sit', { look: 1 }),
  ...Object.fromEntries(
    SEATS.filter(({ id }) => id !== 42).flatMap(({ id, row }) => {
      // FAMILY knows every id that gets here; the fallback only satisfies the type of the lookup.
      const [look, thing] = FAMILY[id] ?? [{}, stack()];
      // The clue needs the enlarged height too, to lie on the seat: for id 1 it goes to 71 - 112 =
      // -41, which is up. The clue of 12 is a cane like that of 11, though he holds candy once he
      // sits.
      const [, height] = seatOf(id, row);
      return [
        [id, portrait(look)],
        [`clue${id}`, at(onFeet(id === 12 ? prop('white-cane', 130) : thing), 0, 71 - height, { scale: 0.56 })],
        [`aside${id}`, at(onFeet(thing), 0, 0, { scale: 0.5 })],
        [`on${id}`, seated(look, at(thing, 0, 0, { scale: 0.9 }), height, row)],
      ];
    }),
  ),

  greeting: hall('full'),
  throne: stack(at(elderChair(), 0, 0, { scale: 2.3 })),
  uncle: guest('舅爷爷', {
    ...TODDLER,
    pose: 'sit',
    shadow: false,
    armsDo: ['sit', 'give'],
    holds: [undefined, stack(prop('cookie', 50, { y: -44 }), prop('red-envelope', 96))],
  }),
  niece: live('xuKe', { side: 'left', mood: 'shock', tilt: 10, armsDo: [{ to: [-92, 250] }, { to: [-96, 236] }] }),
  cousin: live('grandpa', { ...COUSIN, side: 'left', pose: 'propose', armsDo: ['hold', 'hold'] }),
  bows: stack(
    at(person({ ...(FAMILY[11]?.[0] ?? {}), side: 'left', pose: 'stoop' }), -60, 0),
    at(person({ ...(FAMILY[13]?.[0] ?? {}), side: 'left', pose: 'stoop' }), 120, 10),
  ),
  banner: card.plain(
    card.ground('rays', '#C8342F'),
    [elderChair(), 151, 196, { scale: 0.98 }],
    [person({ ...TODDLER, pose: 'sit', shadow: false }), 151, 170, { scale: 0.72 }],
    [head({ hair: 'long', hairColour: 'brown', sex: 'f', turns: 'away' }), 34, 150, { scale: 0.56, turn: 16 }],
    [head({ hair: 'short', turns: 'away' }), 268, 150, { scale: 0.56, turn: -16 }],
  ),
});

/** Eleven at night in the hotel's kitchen: uniforms off, one pot of noodles, and another order of things. */
import {
  at,
  basin,
  bust,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  halfHidden,
  INK,
  ladle,
  light,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  plaque,
  portrait,
  prop,
  roundRect,
  rubberGlove,
  scene,
  stack,
  suds,
} from '../../../../kit/index.ts';
import { TABLES } from './index.ts';

/**
 * The thing is fitted to 56 by 56 and set at (-50, -36), next to the middle of the 68 by 70 card
 * at (-50, -35), which leaves a rim of card round it. The bowl comes last and covers the card's
 * lower right corner. Its outline is the same path as the bowl in full, so a clue and the filled
 * bowl that follows it have one shape; change both paths together.
 */
const bowl = (thing: Drawing) =>
  stack(
    // On a card of its own: it is the table's, and not his who sits there.
    cel(roundRect(-84, -70, 68, 70, 8), '#FFFDF2', { line: 4 }),
    at(fit(thing, 56, 56), -50, -36),
    cel('M-48,-14H48C46,20 28,32 18,32H-18C-28,32 -46,20 -48,-14z', '#F5F7FF', { inside: line('M-50,4H50', C.red, 6) }),
  );
/**
 * The look that the portrait, the half hidden figure, the queen and the banner bust have in
 * common. Each spreads it first and adds mood, pose or arms afterwards, so what a picture says for
 * itself wins, and a change of hair or outfit here reaches all four.
 */
const GRANNY: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' };
/** Noodles with an egg on top: what everybody gets in the end. */
const full = stack(
  cel(ellipse(0, -14, 47, 13), '#FFE08A'),
  line('M-36,-14q8,-9 16,0t16,0t16,0t16,0', '#E0A23C', 4),
  cel(ellipse(6, -19, 25, 9), '#FFFFFF', { line: 4 }),
  fill(ellipse(7, -21, 10, 5), '#FFB020'),
  cel('M-48,-14H48C46,20 28,32 18,32H-18C-28,32 -46,20 -48,-14z', '#F5F7FF', { inside: line('M-50,4H50', C.red, 6) }),
);
/** A long table from its far side: chairs stand behind it, bowls on it. */
const table = (y: number, cloth: string, rank: string) =>
  stack(
    cel(path`M-470,${y}H470V${y + 66}H-470z`, light(cloth, 0.45), { line: 5 }),
    cel(path`M-470,${y + 62}H470v22${Array.from({ length: 16 }, () => 'q-29,22 -58,0').join('')}z`, cloth, { line: 5 }),
    [-270, -90, 90, 270].map((x) => fill(ellipse(x, y + 36, 46, 9), '#3D2436', { opacity: 0.16 })),
    at(plaque(rank, 31, { colour: light(cloth, 0.75) }), 0, y + 52),
  );
/** The further down the order of the house, the less of a chair: a throne, a chair, a stool. */
const SEATS: readonly Drawing[] = [
  stack(
    [-50, 50].map((x) => stack(cel(roundRect(x - 8, -62, 16, 130, 6), '#E0A83C'), cel(ellipse(x, -70, 12), '#FFD468'))),
    cel('M-44,66V-46Q-44,-78 0,-82Q44,-78 44,-46V66z', '#B8405A', {
      inside: fill([-20, 20].flatMap((x) => [-46, -14, 18].map((y) => ellipse(x, y, 5))).join(''), '#FFD468'),
    }),
  ),
  stack(
    [-38, 38].map((x) => cel(roundRect(x - 7, -46, 14, 114, 5), '#C98A4E')),
    [-40, -8, 24].map((y) => cel(roundRect(-44, y, 88, 18, 7), '#DDA468')),
  ),
  stack(
    line('M-28,34V70M28,34V70', INK, 18),
    line('M-28,34V70M28,34V70', '#8FA0C8', 9),
    cel(roundRect(-46, 14, 92, 26, 12), '#B9C6E6'),
  ),
];
/**
 * A pile of plates from the bottom up, so that each covers part of the one below. The sideways
 * shift is worked out and not random: for i = 0, 1, 2, 3 it is -6, 6, 2, -2, then it repeats.
 * Every third plate is blue, beginning with the lowest. Each plate lies 11 higher, so of 15 the
 * last is at -8 - 14 * 11 = -162; the chopsticks in dirty are drawn just above that and have to
 * move if its count changes.
 */
const dishes = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(ellipse(((i * 7) % 4) * 4 - 6, -8 - i * 11, 46, 11), i % 3 ? '#FFF6E3' : '#CFE6F5', { line: 3.5 }),
    ),
  );
/**
 * The backdrop of the wall picture, with the three tables drawn over it. The throne picture calls
 * place and scene again with the same arguments, so another size or time has to be entered in both
 * spots if the closing is to stay in the same kitchen.
 */
const kitchen = scene(place('kitchen', { size: 'full', time: 'night', things: 'none' }));

/**
 * One colour for the foot and its five toes, so that they read as one piece. The queen's own look
 * does not refer to it: whoever gives her another skin has to change it here too, or the feet in
 * the basin will not match her.
 */
const SKIN = '#FBCBA6';
/** Five toes that look out of the water. */
const toes = stack(
  cel('M-34,24Q-40,-6 -22,-12H24Q40,-6 34,24z', SKIN),
  [-24, -7, 7, 19, 29].map((x, i) => cel(ellipse(x, -16 + i * 3, i ? 9 - i * 0.6 : 13, i ? 11 - i * 0.6 : 16), SKIN)),
);
/** Ten who have been told to sit, as they look at home. */
const FAMILY: readonly PersonOptions[] = [
  { sex: 'f', hair: 'tail', outfit: 'pyjamas', colour: '#9FD0F0' },
  { hair: 'crew', outfit: 'vest', weight: 0.8, wears: ['moustache'] },
  { hair: 'crew', skin: 'tan', outfit: 'bathrobe' },
  { sex: 'f', hair: 'bob', outfit: 'pyjamas', colour: '#E5DAFF', wears: ['glasses'] },
  { hair: 'short', outfit: 'pyjamas', colour: '#7A8FB5', wears: ['nightcap'] },
  { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'tang', wears: ['moustache'] },
  { hair: 'spiky', outfit: 'tee', colour: '#FFCB3D' },
  { hair: 'fringe', outfit: 'hoodie', colour: '#5CC94C' },
  { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'bathrobe', colour: '#FFD9E6' },
  { sex: 'f', age: 'old', hair: 'curly', hairColour: 'white', outfit: 'qipao', wears: ['glasses'] },
];

/**
 * Where a diner sits, how large, who it is at home and what sets it apart at this meal. The
 * numbers of x and y are screen positions with y growing downwards, because court is laid at
 * screenSpot(0, 0). Order counts twice: diners are drawn in turn, so the far and small ones must
 * come before the near and large ones, and eater tells by the index who gets a stool.
 */
type Diner = readonly [x: number, y: number, scale: number, who: PersonOptions, does?: PersonOptions];
/**
 * The one who asked for an egg. In eater he is recognised by identity, not by his looks, so DINERS
 * must hold this very object: a spread copy such as the one in HOME would get plain noodles.
 */
const ME: PersonOptions = { hair: 'short', outfit: 'apron', colour: '#FF86AE', wears: ['glasses'] };
/**
 * Takes an index into FAMILY, not the id of a piece: ids 1 to 9 are at id - 1, and 11 is at 9,
 * since 10 is the grandmother and has GRANNY. An index outside the list gives an empty set of
 * options, so the person is drawn with default looks and nothing fails.
 */
const family = (i: number): PersonOptions => FAMILY[i] ?? {};
/** Left and right of her, the nearest ones on the lowest stools; in front he who has got his egg. */
const DINERS: readonly Diner[] = [
  [196, 868, 0.6, family(0), { mood: 'talk', look: 1, armsDo: ['wave', 'hold'] }],
  [296, 884, 0.56, family(1), { mood: 'cry', look: 1, tilt: -10 }],
  [706, 884, 0.56, family(2), { mood: 'sleep', tilt: 16 }],
  [804, 868, 0.6, family(3), { mood: 'doubt', look: -1 }],
  [184, 1116, 0.74, family(4), { mood: 'scared', look: 1, turns: 'right' }],
  [300, 1084, 0.7, family(5), { mood: 'happy', look: 1, turns: 'right' }],
  [700, 1084, 0.7, family(6), { mood: 'laugh', look: -1, armsDo: ['cheer', 'hold'] }],
  [812, 1116, 0.74, family(7), { mood: 'dizzy', tilt: 10 }],
  [212, 1320, 0.94, ME, { mood: 'love', look: 1 }],
  [790, 1320, 0.94, family(9), { mood: 'wink', look: -1 }],
];
/** There are not enough stools: four sit on the sideboards. */
const sideboards = [230, 770].map((x) =>
  cel(roundRect(x - 130, 824, 260, 170, 8), '#B8763A', {
    inside: line(path`M${x - 130},848h260M${x},848v150M${x - 16},900v26M${x + 16},900v26`, '#8A5236', 6),
  }),
);
/**
 * Draws one diner with stool, body and bowl round its own origin and only then moves and scales
 * the whole, so the parts keep together at each size. Indexes 0 to 3 get no stool, as they are on
 * the sideboards; from 4 on the wood alternates, light for odd and dark for even. The extra
 * options in does come last and may replace mood, arms or turn. Where they replace the arms, as
 * for indexes 0 and 6, the second one must stay on hold, because the bowl is in that hand.
 */
const eater = ([x, y, scale, who, does]: Diner, i: number) =>
  at(
    stack(
      i > 3 && cel(roundRect(-66, -92, 132, 92, 14), i % 2 ? '#C98A4E' : '#A8703F'),
      person({
        ...who,
        pose: 'sit',
        shadow: false,
        armsDo: ['hold', 'hold'],
        holds: [undefined, at(who === ME ? stack(full, at(prop('egg', 60), 4, -44)) : full, -26, 0)],
        ...does,
      }),
    ),
    x,
    y,
    { scale },
  );

/** As they come from work, as they sit down at home, and what they hold there. */
const HOME: Readonly<Record<number, readonly [atWork: PersonOptions, atHome: PersonOptions, thing: Drawing]>> = {
  16: [
    { hair: 'short', outfit: 'suit', colour: '#2F4B9B', wears: ['glasses'], mood: 'shy' },
    { ...ME, mood: 'shy' },
    prop('bowl-with-spoon', 70),
  ],
  1: [
    { sex: 'f', hair: 'tail', outfit: 'doorman', colour: '#E0453A', wears: ['headphones'], mood: 'sleep' },
    { ...family(0), mood: 'sleep' },
    pillow(90),
  ],
  2: [
    { as: 'cook', weight: 0.8, wears: ['moustache'], mood: 'scared' },
    { ...family(1), mood: 'scared' },
    prop('glass-of-milk', 66),
  ],
  3: [
    { hair: 'crew', outfit: 'worker', wears: ['soot'], mood: 'doubt' },
    { ...family(2), mood: 'doubt' },
    prop('purse', 62),
  ],
  4: [
    { sex: 'f', hair: 'bob', outfit: 'suit', colour: '#9B78F0', wears: ['glasses'], mood: 'love' },
    { ...family(3), mood: 'love' },
    prop('shopping-bags', 66),
  ],
  5: [{ as: 'guard', mood: 'scared' }, { ...family(4), mood: 'scared' }, prop('teddy-bear', 70)],
  6: [
    { as: 'doorman', age: 'old', hairColour: 'white', wears: ['moustache'], mood: 'doubt' },
    { ...family(5), mood: 'doubt' },
    prop('umbrella-with-rain-drops', 70),
  ],
  7: [{ as: 'conductor', mood: 'cry' }, { ...family(6), mood: 'cry' }, prop('automobile', 70, { turn: 160 })],
  8: [{ ...family(7), outfit: 'checked', mood: 'happy' }, { ...family(7), mood: 'happy' }, prop('rabbit', 72)],
  9: [
    { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'cleaner', mood: 'calm' },
    { ...family(8), mood: 'calm' },
    prop('newspaper', 66),
  ],
  11: [
    { sex: 'f', age: 'old', hair: 'curly', hairColour: 'white', outfit: 'school', wears: ['glasses'], mood: 'laugh' },
    { ...family(9), mood: 'laugh' },
    prop('birthday-cake', 66),
  ],
};

/**
 * The names are a contract with the scene, whose sprites, spots and clues ask for them. A piece
 * has up to four pictures: for id 4, in the second row of TABLES, back4 is the plain chair from
 * SEATS[1], 4 is the portrait in working clothes, done4 the one in pyjamas and clue4 the bowl with
 * the traffic light. Both portraits hold the same thing, so a piece can still be told by it after
 * it has changed. HOME has no 10, so spreading it leaves the grandmother's portrait alone. The
 * tables in wall are 222 apart, at -112, 110 and 332, as are the rows of the scene's grid.
 */
export default pictures('f22330', {
  wall: framed(
    stack(
      kitchen,
      table(-112, '#E0653A', '要啥有啥'),
      at(dishes(11), -338, -64),
      table(110, '#3F9A82', '缺啥补啥'),
      table(332, '#C8506A', '怕啥来啥'),
    ),
    -500,
    -500,
    1000,
    1000,
  ),
  ...Object.fromEntries(TABLES.flatMap((ids, row) => ids.map((id) => [`back${id}`, SEATS[row]]))),
  10: portrait({ ...GRANNY, mood: 'smug' }, prop('sponge', 60)),
  granny: halfHidden(
    guest('外婆', {
      ...GRANNY,
      mood: 'smug',
      look: 1,
      shadow: false,
      armsDo: ['hips', 'point'],
      holds: [undefined, ladle(110)],
    }),
    150,
  ),
  /** Whoever washes up rules, and today nobody washes up. */
  throne: scene(place('kitchen', { size: 'full', time: 'night', things: 'none' })),
  court: stack(sideboards, DINERS.map(eater)),
  chair: stack(
    cel('M-140,0V-330Q-140,-420 0,-426Q140,-420 140,-330V0z', '#7A3A4A', {
      inside: [-70, 0, 70]
        .flatMap((x) => [-330, -240, -150].map((y) => fill(ellipse(x, y, 7), '#FFD468')))
        .reduce((a, b) => stack(a, b)),
    }),
    [-1, 1].map((side) => cel(roundRect(side * 150 - 24, -190, 48, 190, 20), '#9A4A5C')),
  ),
  queen: guest('外婆', {
    ...GRANNY,
    mood: 'smug',
    pose: 'sit',
    shadow: false,
    shoes: 'bare',
    armsDo: [{ to: [-104, 120] }, { to: [104, 120] }],
  }),
  basin: stack(
    basin(280, { water: true }),
    at(toes, -58, -78, { turn: -8 }),
    at(toes, 58, -78, { turn: 8, flip: true }),
    at(suds(88), 0, -26, { scale: 0.9 }),
  ),
  /** The one glove that has never had an evening off. */
  crown: stack(
    rubberGlove(),
    cel(roundRect(-70, -22, 140, 30, 12), '#FFD468', { line: 5 }),
    [-42, 0, 42].map((x) => cel(ellipse(x, -7, 8), C.red, { line: 3 })),
  ),
  /** What nobody washes today. */
  dirty: stack(
    dishes(15),
    line('M-26,-170Q0,-160 30,-172', '#A8602E', 9),
    line('M-40,-190L26,-172M-30,-198L34,-178', '#8A5236', 6),
    line('M-40,-96q6,12 10,0M12,-50q6,14 12,0M-8,-128q6,12 12,0', '#A8602E', 7),
  ),
  full,
  ...Object.fromEntries(
    Object.entries(HOME).flatMap(([id, [atWork, atHome, thing]]) => [
      [id, portrait(atWork, thing)],
      [`done${id}`, portrait(atHome, thing)],
    ]),
  ),
  clue11: bowl(prop('candle', 60)),
  clue6: bowl(prop('door', 60)),
  clue1: bowl(prop('crescent-moon', 56)),
  clue9: bowl(prop('glasses', 60)),
  clue4: bowl(prop('vertical-traffic-light', 60)),
  clue8: bowl(prop('leafy-green', 60)),
  clue7: bowl(prop('nut-and-bolt', 60)),
  clue2: bowl(prop('hot-pepper', 60)),
  clue5: bowl(prop('ghost', 60)),
  clue3: bowl(prop('receipt', 60)),
  clue16: bowl(prop('sponge', 60)),
  banner: card.plain(
    '#5A4FA0',
    [bust({ ...GRANNY, mood: 'smug', look: -1, shadow: false }, 40), 200, 190, { scale: 0.66 }],
    [rubberGlove(), 200, 78, { scale: 0.46 }],
    [bust({ ...ME, mood: 'shy', look: 1, shadow: false }, 40), 76, 190, { scale: 0.46 }],
  ),
});

/** An inn in the mountains, no light, and everybody is afraid of the next one. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  coatStand,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  portrait,
  prop,
  roundRect,
  shine,
  silhouette,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';
import { FRIGHTENED, floorAt, HEIGHT, LOW, ROOMS } from './index.ts';

/**
 * One row for each guest or ghost: id, the thing on the card, and the look. Cards, shadows and the
 * party in the kitchen all draw on these looks, so a change here shows in each of them. Number 8
 * has no row, since she is the host and gets her portrait separately below.
 */
const ALL: readonly (readonly [id: number, thing: Drawing, look: PersonOptions])[] = [
  [
    1,
    prop('lotion-bottle', 70),
    { sex: 'f', hair: 'bun', outfit: 'bathrobe', wears: ['facePack', ['headband', '#FF86AE']], mood: 'shock' },
  ],
  [2, prop('gloves', 70), { as: 'ghost', sex: 'f', hair: 'long', hairColour: 'black', mood: 'scared' }],
  [3, prop('toothbrush', 70), { hair: 'spiky', outfit: 'pyjamas', wears: ['cream'], mood: 'shock' }],
  [4, prop('glass-of-water', 70), { as: 'ghost', hair: 'short', hairColour: 'white', mood: 'dizzy' }],
  [5, prop('hair-pick', 70), { sex: 'f', outfit: 'bathrobe', colour: '#9FD0F0', wears: ['curlers'], mood: 'scared' }],
  [6, prop('world-map', 70), { as: 'ghost', hair: 'fringe', hairColour: 'white', mood: 'doubt' }],
  [7, pillow(90), { hair: 'short', outfit: 'pyjamas', colour: '#5CC94C', wears: ['nightcap'], mood: 'sleep' }],
  [
    9,
    prop('scarf', 70),
    { as: 'ghost', sex: 'f', hair: 'bob', hairColour: 'blue', wears: [['scarf', '#E8455E']], mood: 'scared' },
  ],
  [
    10,
    stack(
      line('M-34,0H34', '#3D2436', 9),
      [-34, 34].map((x) => cel(roundRect(x - 10, -26, 20, 52, 5), '#6B6480')),
    ),
    { strong: true, hair: 'crew', outfit: 'vest', mood: 'shock' },
  ],
  [11, prop('broom', 70), { as: 'ghost', sex: 'f', hair: 'bun', hairColour: 'white', wears: ['mask'], mood: 'angry' }],
  [12, prop('page-with-curl', 70), { sex: 'f', age: 'teen', hair: 'tail', outfit: 'hoodie', mood: 'scared' }],
  [13, prop('open-book', 70), { as: 'ghost', hair: 'topknot', hairColour: 'white', wears: ['glasses'], mood: 'shy' }],
  [14, prop('garlic', 70), { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'shock' }],
  [15, prop('spoon', 70), { as: 'ghost', weight: 1, hair: 'curly', hairColour: 'white', mood: 'love' }],
  [
    16,
    prop('flashlight', 70),
    { hair: 'receding', outfit: 'pyjamas', colour: '#9B78F0', wears: ['headband'], mood: 'scared' },
  ],
  [
    17,
    prop('sunglasses', 70),
    { as: 'ghost', hair: 'mohawk', hairColour: 'white', wears: ['sunglasses'], mood: 'shock' },
  ],
  [
    18,
    prop('cucumber', 70),
    { sex: 'f', hair: 'wavy', outfit: 'bathrobe', colour: '#FFD9E6', wears: ['cucumbers'], mood: 'calm' },
  ],
  [19, prop('umbrella', 70), { as: 'ghost', sex: 'f', hair: 'long', hairColour: 'blue', mood: 'cry' }],
  [20, prop('dashing-away', 70), { hair: 'spiky', hairColour: 'blonde', outfit: 'towel', mood: 'shock' }],
  [21, slipper(90, C.pink), { as: 'ghost', age: 'child', hair: 'short', hairColour: 'white', mood: 'cry' }],
  [22, prop('steaming-bowl', 70), { hair: 'fringe', outfit: 'tee', wears: ['glasses'], mood: 'scared' }],
  [23, prop('nose', 70), { as: 'ghost', hair: 'bald', hairColour: 'white', age: 'old', mood: 'happy' }],
  [
    24,
    prop('headphone', 70),
    { sex: 'f', hair: 'bob', hairColour: 'pink', outfit: 'pyjamas', wears: ['headphones'], mood: 'shock' },
  ],
  [25, prop('ballet-shoes', 70), { as: 'ghost', sex: 'f', hair: 'twin', hairColour: 'white', mood: 'laugh' }],
  [
    26,
    prop('candle', 70),
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'coat', wears: ['moustache', 'nightcap'], mood: 'doubt' },
  ],
];
/**
 * Two whites at 15 to either side, with the pupils moved sideways by look. With -4, as in HIDING,
 * the left pupil sits at -19 and its edge is 8.5 from the middle of the white, inside the radius
 * of 11. Beyond about 6.5 it would stick out.
 */
const eyes = (y: number, look = 3) =>
  [-15, 15].map((x) =>
    stack(fill(ellipse(x, y, 11, 13), '#FFFFFF'), fill(ellipse(x + look, y + 2, 4.5, 6), '#1B1538')),
  );
/**
 * An id without a row, such as 8, gives an empty look, so the person is then made from the
 * caller's options alone.
 */
const lookOf = (id: number): PersonOptions => ALL.find(([one]) => one === id)?.[2] ?? {};
/**
 * The options in more are spread last and win over the calm mood and the stored look. SHADOWS
 * calls this while the module loads, so ALL has to stand above it.
 */
const byCandle = (id: number, more: PersonOptions, scale = 0.56): Drawing =>
  at(person({ ...lookOf(id), mood: 'calm', shadow: false, ...more }), 0, 122, { scale });
/** Guests throw shadows that are larger and worse than they are. Ghosts throw none, only what they hold. */
const SHADOWS: Readonly<Record<number, Drawing>> = {
  1: byCandle(1, { armsDo: ['cheeks', 'up'], holds: [undefined, prop('lotion-bottle', 120)] }),
  3: byCandle(3, {
    armsDo: ['hips', { to: [96, 250] }],
    holds: [undefined, prop('toothbrush', 210, { x: 20, turn: 60 })],
  }),
  5: byCandle(5, { armsDo: ['up', 'up'], holds: [undefined, prop('hair-pick', 130)] }),
  7: at(person({ ...lookOf(7), shadow: false, side: 'right', armsDo: ['give', 'point'] }), -46, 122, { scale: 0.56 }),
  10: at(person({ ...lookOf(10), shadow: false, pose: 'up', legsDo: ['run', 'run'] }), 0, -104, {
    scale: 0.5,
    turn: 180,
  }),
  12: byCandle(12, { armsDo: ['up', 'point'], holds: [prop('page-with-curl', 130), undefined] }),
  14: byCandle(14, { armsDo: ['hips', 'up'], holds: [undefined, prop('kitchen-knife', 230)] }, 0.6),
  15: prop('poultry-leg', 150, { y: -20 }),
  17: prop('sunglasses', 190, { y: -30 }),
  19: prop('umbrella', 170, { y: -20, turn: 180 }),
  21: at(slipper(190, C.pink), 0, -20, { turn: -60 }),
  23: prop('rose', 170, { y: -20, turn: 30 }),
  25: prop('ballet-shoes', 170, { y: -20, turn: 180 }),
};
/**
 * The lit part of a wide room, from -109 to 109 across and from -113 to 93 down. That leaves 3 to
 * each side wall, which is at 112, and stops just above the floor band at 94. The glow picture
 * repeats the same rectangle.
 */
const LIT = roundRect(-109, -113, 218, 206, 6);
/**
 * Light first, then the shadow, then the candle in front. The shadow is clipped to LIT because
 * some poses and things are larger than the wall; the candle stays outside the clip. The whole is
 * lifted by LOW to make up for its place in the room being that much lower.
 */
const known = (id: number) =>
  at(
    stack(
      fill(ellipse(0, -14, 104, 96), '#D9B6E8', { opacity: 0.75 }),
      clipTo(at(silhouette(SHADOWS[id] ?? stack(), '#1B1538'), 0, 0), LIT),
      prop('candle', 46, { x: -82, y: 78 }),
    ),
    0,
    -LOW,
  );
/** Who hides. */
const HIDING: readonly Drawing[] = [
  // Under the quilt.
  stack(
    cel('M-70,62Q-76,-4 -30,-14Q0,-44 34,-12Q76,-2 70,62z', '#5B6FB8', {
      line: 4,
      inside: line('M-70,20Q0,-6 70,20M-70,44Q0,22 70,44', '#7F92D6', 8),
    }),
    fill(ellipse(0, 12, 36, 20), '#1B1538'),
    eyes(12, -4),
  ),
  // In the wardrobe, which does not close.
  stack(
    cel(roundRect(-58, -88, 116, 150, 6), '#1B1538', { line: 4 }),
    cel('M-58,-88H-30V62H-58zM58,-88H30V62H58z', '#8A5E5A', { line: 4 }),
    eyes(-20, -4),
  ),
  // Under the bed.
  stack(
    fill('M-66,14H66V62H-66z', '#1B1538'),
    cel(roundRect(-74, -18, 148, 34, 8), '#9FB4E8', { line: 4 }),
    cel(roundRect(-70, -38, 44, 24, 9), '#FFFFFF', { line: 4 }),
    line('M-68,14V62M68,14V62', '#5A3A4E', 9),
    eyes(36, -4),
  ),
  // Behind the curtain, but for the feet.
  stack(
    line('M-74,-92H74', '#C98A54', 8),
    cel('M-56,-90H56L60,40Q0,54 -60,40z', '#A8506E', {
      line: 4,
      inside: line('M-34,-90L-38,50M-10,-90V50M14,-90L16,50M38,-90L42,50', '#C46C88', 8),
    }),
    fill(ellipse(0, -30, 36, 20), '#1B1538'),
    eyes(-30, -4),
    cel(ellipse(-18, 52, 17, 10) + ellipse(18, 52, 17, 10), '#E8E4FF', { line: 4 }),
  ),
];
/** What they could not hide: never the thing on their card, but what goes with it. */
const TRACES: Readonly<Record<number, Drawing>> = {
  2: cel('M-60,-14Q-20,-30 0,-8T40,-6L44,16Q10,22 -10,8T-60,12z', '#F4F0FF', { line: 4 }),
  4: at(words('嗝', 50, { colour: '#FFFFFF', line: 7 }), 0, -8, { turn: 12 }),
  6: prop('compass', 56),
  9: prop('snowflake', 56),
  11: prop('soap', 56),
  13: prop('pencil', 56),
  16: prop('roll-of-paper', 56),
  18: stack(
    [-16, 16].map((x) =>
      cel(ellipse(x, x / 4, 17, 15), '#D6F2A0', { line: 5, inside: fill(ellipse(x, x / 4, 5), '#8CCB66') }),
    ),
  ),
  20: prop('electric-plug', 56),
  22: prop('chopsticks', 60),
  24: dyed(prop('musical-notes', 56), '#FFFFFF'),
  26: prop('key', 56),
};
/**
 * The hiding places take turns by the id's position among the keys of FRIGHTENED, which come in
 * ascending order: 2 is at 0 and gets the quilt, 9 is at 3 and gets the curtain, 11 is at 4 and
 * starts again with the quilt. A new id in the middle therefore moves those after it to another
 * place. An id that is not a key would give -1 and find no drawing, so callers check first.
 */
const hides = (id: number) =>
  stack(HIDING[Object.keys(FRIGHTENED).indexOf(String(id)) % HIDING.length], at(TRACES[id] ?? stack(), 40, 66));
/**
 * Draws the empty room only; whoever is in it comes from the back pictures.
 */
const room = (id: number) => {
  // In ROOMS y grows upwards, in a drawing downwards, hence the minus below: room 1 at [-261, 642]
  // is drawn at -261, -642.
  const [x, y] = ROOMS[id] ?? [0, 0];
  // Rooms of those who hide are 144 wide, the others 224. With the middles given in ROOMS this
  // leaves walls of 4 between neighbours: room 1 ends at -149 and room 2 begins at -145.
  const half = id in FRIGHTENED ? 72 : 112;
  // Boards and floor are written for the wide room and serve the narrow one unchanged, as the
  // inside of the wall.
  return at(
    stack(
      cel(roundRect(-half, -116, half * 2, 232, 8), id % 2 ? '#8E6FA8' : '#7468B8', {
        line: 5,
        inside: stack(
          line(
            [-84, -56, -28, 0, 28, 56, 84].map((dx) => path`M${dx},-118V118`).join(''),
            id % 2 ? '#9C7DB4' : '#8075C4',
            9,
          ),
          fill('M-120,94H120V120H-120z', '#4A3348'),
        ),
      }),
    ),
    x,
    -y,
  );
};
/**
 * Painted from back to front: sky, house, roof, beams, rooms. The rooms must follow the roof, or
 * number 8 at y -890 would vanish behind it. Storeys are 256 apart and rooms 232 high, so each gap
 * is 24; a beam is 26 high, and the room below covers the rest. The seven floor numbers have to
 * match the rows of FLOORS. Floor 3 holds just room 14, on the right, which leaves the left free
 * for the stairs.
 */
const inn = stack(
  fill('M-460,-1090H460V1090H-460z', '#2B2760'),
  fill(ellipse(-270, -980, 56), '#FFE9A8'),
  prop('bat', 84, { x: 290, y: -990 }),
  fill('M-376,-790H376V1030H-376z', '#4A4188'),
  cel('M-420,-768L-60,-1050H60L420,-768z', '#5F7FA8', {
    inside: line([-1010, -970, -930, -890, -850, -810].map((y) => path`M-440,${y}H440`).join(''), '#4A6690', 8),
  }),
  [0, 1, 2, 3, 4, 5, 6].map((floor) => cel(path`M-384,${116 - floorAt(floor)}H384v26H-384z`, '#A8808A', { line: 5 })),
  Object.keys(ROOMS).map((id) => room(Number(id))),
  // Nobody lives on the landing but a coat stand.
  at(cel('M-150,116V70H-110V24H-70V-22H-30V-68H10V-112H50V116z', '#8A6A6E', { line: 5 }), -180, -floorAt(3)),
  prop('spider-web', 90, { x: 300, y: -floorAt(3) - 70 }),
);

/** Guest, ghost, guest, ghost: in two rows behind the table, and some with their backs to us. */
const BEHIND = [1, 2, 3, 4, 5, 6, 7];
/**
 * These six stand farther back, at 210 + k * 116, midway between those of BEHIND at 152 + k * 116.
 * In BEHIND the entry at index 3 keeps its slot but is skipped when drawn, which leaves x 500 free
 * behind the candle.
 */
const BETWEEN = [10, 9, 12, 11, 14, 15];
/**
 * Each takes its x from a list of four in backs, with a gap in the middle for the view of the
 * table; a fifth would land at 0.
 */
const FRONT = [16, 17, 18, 19];
/**
 * Spread after the stored look, so it overrides that, and before the mood, which can still be set
 * for each row.
 */
const warm: Partial<PersonOptions> = { shadow: false };
/**
 * One arm of the large shadow behind the party, starting at the origin. The kitchen draws 17 of
 * them and then the dark body over their roots.
 */
const claw = (i: number) => {
  // The arms fan out over the upper half, from -172° in steps of 10.3° to -7.2° for the last one,
  // turned into radians.
  const turn = (-172 + i * 10.3) * (Math.PI / 180);
  const [c, s] = [Math.cos(turn), Math.sin(turn)];
  // Lengths go round in threes, 300, 346, 392, so that the edge looks ragged.
  const far = 300 + (i % 3) * 46;
  // The tips lie on an ellipse 1.12 times as wide as high. For i = 8 the angle is -89.6° and the
  // length 392, which puts the tip at about 3, -392.
  const [x, y] = [c * far * 1.12, s * far];
  // The bend sits at 70% of the length and 50 to the side, at a right angle to the arm, so they
  // all curve the same way round.
  const [mx, my] = [c * far * 0.7 - s * 50, s * far * 0.7 + c * 50];
  // Each finger starts at the tip and is 44 long; by turns it away from the arm, 0.6 radians being
  // about 34°.
  const finger = (by: number) => path`M${x},${y}L${x + Math.cos(turn + by) * 44},${y + Math.sin(turn + by) * 44}`;
  return stack(
    line(path`M0,0Q${mx},${my} ${x},${y}`, '#241A48', 30),
    line([-0.6, 0, 0.6].map(finger).join(''), '#241A48', 13),
  );
};

/**
 * The kitchen party is split into far, near, blanket and backs, so that the blanket can come
 * between the rows. Glow is 218 wide for rooms of 224, gleam 138 for rooms of 144. Each id in ALL
 * gets a card under its own number and a back picture, which hides or known draws according to
 * FRIGHTENED; number 8 has a card but no back picture.
 */
export default pictures('f23441', {
  wall: framed(inn, -450, -HEIGHT / 2, 900, HEIGHT),
  /** One candle, all of them under one blanket, and nobody looks round. */
  kitchen: ownScreen(
    '#B0784E',
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((k) => line(path`M${k * 125},0V1100`, '#A36C46', 9)),
    at(shine(640, '#FFE9A0'), 500, 930),
    at(
      stack(
        Array.from({ length: 17 }, (_, k) => claw(k)),
        fill(ellipse(0, 30, 300, 250), '#241A48'),
      ),
      500,
      900,
    ),
    // The two windows are in the right place.
    [-1, 1].map((side) =>
      at(
        stack(cel(ellipse(0, 0, 56, 48), '#FFE46B', { line: 7 }), line('M-56,0H56M0,-48V48', INK, 7)),
        500 + side * 104,
        760,
        { turn: side * 12 },
      ),
    ),
  ),
  far: stack(
    BETWEEN.map((id, k) =>
      at(
        person({ ...lookOf(id), ...warm, mood: 'laugh', armsDo: [{ to: [-70, 470] }, { to: [70, 470] }] }),
        210 + k * 116,
        1216,
        { scale: 0.62 },
      ),
    ),
  ),
  near: stack(
    BEHIND.map((id, k) =>
      k === 3
        ? undefined
        : at(person({ ...lookOf(id), ...warm, mood: k % 2 ? 'love' : 'happy' }), 152 + k * 116, 1316, { scale: 0.68 }),
    ),
  ),
  paBai: live('ghost', { mood: 'laugh', shadow: false }),
  blanket: stack(
    cel(
      'M60,1186Q110,1140 152,1160T268,1160T384,1160T500,1160T616,1160T732,1160T848,1160T940,1190V1400H60z',
      '#E0706A',
      {
        inside: line(
          'M0,1210H1000M0,1260H1000M150,1100V1400M268,1100V1400M384,1100V1400M500,1100V1400M616,1100V1400M732,1100V1400M848,1100V1400',
          '#F7A58E',
          10,
        ),
      },
    ),
    cel(ellipse(500, 1290, 210, 60), '#8A5A3C'),
    fill(ellipse(500, 1282, 180, 44), '#C98A5E'),
    at(shine(170, '#FFF0A8'), 500, 1190),
    at(onFeet(prop('candle', 150)), 500, 1296),
    at(onFeet(prop('teacup-without-handle', 60)), 390, 1302),
    at(onFeet(prop('steaming-bowl', 76)), 618, 1306),
  ),
  backs: stack(
    FRONT.map((id, k) =>
      at(person({ ...lookOf(id), ...warm, back: true }), [150, 268, 732, 850][k] ?? 0, 1560, { scale: 0.72 }),
    ),
  ),
  coats: at(coatStand(), 0, 0, { scale: 0.5 }),
  // It grows on its way to the next door.
  scream: stack(
    line('M0,0L14,-5L26,6L40,-9L54,10L70,-13L86,14L104,-17L122,17L130,0', '#1B1538', 13),
    line('M0,0L14,-5L26,6L40,-9L54,10L70,-13L86,14L104,-17L122,17L130,0', '#FF6B7A', 6),
  ),
  glow: stack(
    fill(roundRect(-109, -113, 218, 206, 6), '#FFD48A', { opacity: 0.5 }),
    at(words('啊！', 40, { colour: C.red }), 72, -84, { turn: 10 }),
  ),
  gleam: stack(
    fill(roundRect(-69, -113, 138, 206, 6), '#FFD48A'),
    at(words('啊！', 34, { colour: C.red }), 34, -88, { turn: 10 }),
  ),
  8: portrait({ ...LOOKS.ghost, mood: 'scared' }, prop('mirror', 66)),
  ...Object.fromEntries(ALL.map(([id, thing, look]) => [id, portrait(look, thing)])),
  ...Object.fromEntries(
    ALL.map(([id]) => [`back${id}`, id in FRIGHTENED ? at(hides(id), 0, -16, { scale: 0.88 }) : known(id)]),
  ),
  banner: card.rivals(
    '#241C4A',
    { ...LOOKS.ghost, mood: 'shock' },
    { sex: 'f', wears: ['facePack', 'curlers'], mood: 'shock' },
    prop('candle', 100),
  ),
});

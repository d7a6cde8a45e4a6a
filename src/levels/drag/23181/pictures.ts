/** A street that goes round the square and comes back: everybody knows somebody, and the last one lives upstairs. */
import {
  at,
  atWindow,
  bust,
  C,
  card,
  cel,
  type Drawing,
  dyed,
  elephantHead,
  elephantTrunk,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  INK,
  LOOKS,
  line,
  live,
  NOTHING,
  type PersonOptions,
  path,
  pictures,
  prop,
  roundRect,
  scallions,
  shade,
  shopHouse,
  small,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';
import { FEET, HEARSAY, MIDDLE, UPSTAIRS, WINDOW } from './street.ts';
import texts from './texts.ts';

/**
 * WALL colours the house, the bricks, the wall below the windows and the closing room alike, so
 * changing it here keeps the street and the close-up matching.
 */
const [WALL, GREY] = ['#F6CF9A', '#A9B3C9'];
/** What each one asks for before helping, in the order of the street. It is never what they sell. */
const FAVOURS: readonly Drawing[] = [
  prop('notebook', 70),
  prop('thread', 70),
  prop('umbrella', 70),
  prop('battery', 70),
  prop('alarm-clock', 70),
  prop('wind-face', 70),
  prop('honeybee', 70),
  prop('potable-water', 70),
  prop('honey-pot', 70),
  prop('tomato', 70),
  prop('adhesive-bandage', 70),
  prop('cloud-with-rain', 70),
];
/**
 * Piece 14, his window and the closing uncle share this look. A later wears replaces the whole
 * list, which is why the two versions with a cap name the beard again.
 */
const KEEPER: PersonOptions = { hair: 'crew', outfit: 'worker', colour: '#7A8FB5', wears: ['beard'], mood: 'happy' };
/** In the order of the street. */
const PEOPLE: readonly PersonOptions[] = [
  { sex: 'f', age: 'child', hair: 'twin', outfit: 'school', mood: 'talk' },
  { hair: 'curly', outfit: 'checked', wears: ['moustache'], mood: 'laugh' },
  { sex: 'f', hair: 'bob', outfit: 'apron', colour: '#35BDB2', wears: ['glasses'], mood: 'calm' },
  { ...LOOKS.rider, mood: 'happy' },
  { as: 'cook', weight: 0.8, mood: 'happy' },
  { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'tang', wears: ['longBeard', 'flour'] },
  { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'dungarees', wears: ['strawHat'], mood: 'doubt' },
  { as: 'conductor', mood: 'laugh' },
  { sex: 'f', hair: 'wavy', outfit: 'gown', colour: '#9B78F0', wears: ['necklace'], mood: 'talk' },
  {
    outfit: 'pyjamas',
    colour: '#FFD23F',
    legs: '#9B78F0',
    hair: 'curly',
    hairColour: 'red',
    // Somebody has his nose.
    wears: ['clown', 'partyHat'],
    mood: 'sad',
  },
  { as: 'doctor', sex: 'f', mood: 'calm' },
  { as: 'farmer', skin: 'tan', mood: 'smug' },
];
/** Where the street comes back, they hold it on the left. */
const TURN = 7;
/**
 * Takes a position in the street, not a piece's id; past the end of the list it gives NOTHING
 * instead of failing.
 */
const favour = (i: number, size: number): Drawing => fit(FAVOURS[i] ?? NOTHING, size, size);
/**
 * The frame of 126 by 142 around the origin must agree with the sizes in scene.ts. The bust is set
 * 71 down, which is the frame's lower edge.
 */
const someone = (look: PersonOptions, has?: Drawing) =>
  framed(
    stack(at(small(bust({ ...look, shadow: false }, 62), 0.58), 0, 71), has && at(has, 40, 46)),
    -63,
    -71,
    126,
    142,
  );
/**
 * Spread after the person's look, so whatever it sets wins over the same option there.
 */
const doing = (i: number): PersonOptions => {
  // Larger than the 64 of the clue, because the whole figure is shown at 0.38 in the scene.
  const held = favour(i, 120);
  // Positions 8 to 11, which are ids 10 to 13.
  if (i > TURN) return { pose: 'bar', holds: [held, undefined] };
  // Has to come before the next test, since 7 is greater than 3 as well.
  if (i === TURN) return { armsDo: ['bar', 'hips'], holds: [held, undefined] };
  // Only 4, 5 and 6 get here, ids 6, 7 and 8: they raise the thing in the second hand, and 4
  // differs in the first arm alone.
  if (i > 3) return { armsDo: [i === 4 ? 'bar' : 'hips', 'up'], holds: [undefined, held] };
  // Positions 0 to 3, ids 1, 2, 4 and 5, hold it in the second hand.
  return { pose: 'bar', holds: [undefined, held] };
};

/** Under each lamp of the street there is a bright place: that is where somebody has to stand. */
const lights = FEET.map(([, [x, y]]) =>
  at(stack(fill(ellipse(0, 0, 46, 22), '#FFF1B8'), fill(ellipse(0, 0, 31, 13), '#FFFBE6')), x, -y - 2),
);
/**
 * Two leaves 56 wide, around -29 and 29, leave a gap of 2 between them. Together they span 114,
 * just under the 116 of the opening they stand for.
 */
const shutters = stack(
  cel(roundRect(-66, -128, 132, 130, 6), '#FFF6E6'),
  [-29, 29].map((x) =>
    cel(roundRect(x - 28, -122, 56, 118, 3), '#4F8F9A', {
      line: 4,
      inside: line(path`M${x - 18},-104h36m-36,18h36m-36,18h36m-36,18h36m-36,18h36`, shade('#4F8F9A', 0.32), 5),
    }),
  ),
  cel(roundRect(-78, -4, 156, 16, 6), '#FFF6E6', { line: 4 }),
);

/**
 * Picture y runs down while the stands count y upwards, so this starts on the lower leg: a stand
 * at -322 lies at 322 here. It is left open on the left, where both ends stop at -210.
 */
const round = 'M-210,322H246Q322,322 322,246V-50Q322,-122 246,-122H-210';
/**
 * Its right wall reaches -196, so it covers the street's two open ends at -210; it has to be drawn
 * after the street.
 */
const house = stack(
  cel('M-460,-300H-196V360H-460z', WALL, { inside: line('M-480,-60H-180', shade(WALL, 0.16), 10) }),
  cel('M-470,-296L-330,-380L-172,-296z', '#C4574A'),
  at(stack(cel(roundRect(-44, -17, 88, 34, 5), '#FFFFFF', { line: 4 }), words('楼上，1层', 17)), -292, -36),
);
/**
 * Order matters: the grass hides the feet of the shops, the wide ink line becomes the kerb of the
 * narrower street, the lights lie on the street and the house comes last. The shops are 182 wide
 * and 182 apart, so they stand wall to wall.
 */
const town = framed(
  stack(
    fill('M-500,-420H500V420H-500z', '#BFDDF2'),
    // The other side of the street.
    [
      [-96, '#F59A8A', C.teal],
      [86, '#F7D27A', C.red],
      [268, '#9CCFC4', C.purple],
    ].map(([x, colour, cover]) =>
      at(shopHouse({ width: 182, height: 210, colour: String(colour), awning: String(cover) }), Number(x), -166),
    ),
    fill('M-500,-168H500V420H-500z', '#A9D98A'),
    fill(ellipse(60, 90, 240, 150), '#C9E6A0'),
    [
      [-120, 214],
      [66, 222],
    ].map(([x = 0, y = 0]) => prop('deciduous-tree', 104, { x, y })),
    line(round, INK, 92),
    line(round, '#D9CFE0', 80),
    line(round, '#FFFFFF', 5, { dash: '22 20' }),
    lights,
    house,
  ),
  -500,
  -420,
  1000,
  840,
);
/** What looks like a drainpipe beside the windows. */
const PIPE = path`M${UPSTAIRS[0] + 26},${-UPSTAIRS[1] - 20}Q${UPSTAIRS[0] + 76},${-UPSTAIRS[1]} ${UPSTAIRS[0] + 74},${-UPSTAIRS[1] + 80}V${-WINDOW[1] - 196}`;
/**
 * Both windows take this, so the lower and the upper one stay the same size and colour.
 */
const opening = { width: 116, height: 122, colour: '#4F8F9A' } as const;
/**
 * Here x and y are the upper left corner, not the middle.
 */
const brick = (x: number, y: number) => fill(roundRect(x, y, 54, 20, 4), shade(WALL, 0.14));
/** The wall below a window, which hides the legs of whoever looks out. */
const below = (width: number, height: number, ...things: readonly Drawing[]) =>
  stack(
    fill(path`M${-width / 2 - 20},0h${width + 40}v${height}h${-width - 40}z`, WALL),
    brick(-width / 2 + 20, 70),
    brick(width / 2 - 90, 110),
    cel(roundRect(-width / 2 - 34, -8, width + 68, 30, 8), '#FFF6E6'),
    things,
  );
/**
 * Here low is the sill's y and x the middle. The frame adds 18 on either side, and each shutter
 * starts where it ends: for 500 and a width of 620, the frame stops at 828 and the right shutter
 * runs from 828 to 896.
 */
const hole = (x: number, low: number, width: number, height: number) =>
  stack(
    cel(roundRect(x - width / 2 - 18, low - height - 18, width + 36, height + 30, 12), '#FFF6E6'),
    cel(roundRect(x - width / 2, low - height, width, height, 4), '#6A5590', { line: 4, shift: [0, 18] }),
    [-1, 1].map((side) =>
      cel(roundRect(x + side * (width / 2 + 52) - 34, low - height - 6, 68, height, 6), '#4F8F9A', {
        inside: line(
          path`M${x + side * (width / 2 + 52) - 24},${low - height + 30}h48m-48,40h48m-48,40h48m-48,40h48m-48,40h48`,
          shade('#4F8F9A', 0.3),
          7,
        ),
      }),
    ),
  );
/**
 * Its foot is at y 0, so it can be set straight on a sill.
 */
const bowl = stack(
  cel('M-78,-62H78Q70,0 30,0H-30Q-70,0 -78,-62z', '#FFFFFF', { inside: line('M-90,-40H90', C.red, 8) }),
);
/**
 * Uses the same origin as the head, and scene.ts puts both at the same spot. From 530, 690 the tip
 * at 118, 372 comes to 648, 1062, inside the lower window, whose sill is at 1196.
 */
const TRUNK = 'M0,-10C0,120 170,150 168,290Q168,350 118,372';

/** Nothing lies there: one has to listen to the one before. */
const HEARD = Object.values(HEARSAY).map(([next]) => next);
/**
 * Feet are 42 below a place's middle; the prints lie 6 above that line.
 */
const prints = at(prop('footprints', 40, { line: 2.5 }), 0, MIDDLE - 6);
/**
 * The bubble does not grow with its text. Four characters at size 25 take about 100 of its 124, so
 * longer hearsay would run over the edge.
 */
const bubble = (text: string) =>
  stack(
    cel('M-54,-24H54Q62,-24 62,-16V12Q62,20 54,20H8L0,34L-8,20H-54Q-62,20 -62,12V-16Q-62,-24 -54,-24z', '#FFFFFF', {
      line: 4,
    }),
    at(words(text, 25), 0, -2),
  );

/**
 * The names are what holds this together with scene.ts and index.ts: a piece's own id is its
 * picture in the strip, on plus the id is how it looks once placed, and clue plus the id marks its
 * place. Piece 3 has no clue, and index.ts has it shown from the start. The said pictures are
 * named after the next one, not the speaker, so said2 carries what 1 says.
 */
export default pictures('f23181', {
  ...Object.fromEntries(Object.values(HEARSAY).map(([next, text]) => [`said${next}`, bubble(text)])),
  wall: town,
  pipe: stack(
    line(PIPE, INK, 46),
    line(PIPE, GREY, 36),
    line(PIPE, shade(GREY, 0.3), 34, { dash: '4 15' }),
    at(scallions(), UPSTAIRS[0] + 74, -WINDOW[1] - 166, { turn: 180, scale: 0.8 }),
  ),
  statue: stack(cel(roundRect(-92, -34, 184, 36, 6), '#B9AFC4'), at(dyed(prop('elephant', 186), '#E9DDD0'), 0, -112)),
  walker: guest('遛狗的', { sex: 'f', hair: 'bun', outfit: 'coat', colour: '#E36AA0', mood: 'doubt', pose: 'shrug' }),
  dog: stack(line('M-52,-96Q-20,-20 10,-34', INK, 4), at(prop('dog', 74), 34, -34)),
  sign: stack(
    cel(roundRect(-6, -60, 12, 62, 3), '#9A6540', { line: 4 }),
    cel('M-70,-104H48L74,-80L48,-56H-70z', '#FFF3C9', { line: 4.5 }),
    at(words('大象 13人', 24), -8, -80),
  ),
  3: someone({ ...LOOKS.chengGuo, mood: 'happy' }),
  on3: atWindow({ ...LOOKS.chengGuo, mood: 'happy' }, { ...opening, sill: [prop('bowl-with-spoon', 40)] }),
  14: someone({ ...KEEPER, wears: [['cap', '#4E9A6A'], 'beard'] }, prop('bucket', 44)),
  on14: atWindow({ ...KEEPER, wears: [['cap', '#4E9A6A'], 'beard'] }, opening),
  ...Object.fromEntries(
    PEOPLE.flatMap((look, i) => {
      // PEOPLE, FAVOURS and FEET are matched by position, so an entry added to one needs its
      // partner in the others. Ids skip 3, who is at the window: position 2 is id 4.
      const id = FEET[i]?.[0] ?? 0;
      // Position 0 is id 1, whose clue is the notebook; position 1 is id 2, of whom 1 speaks, so
      // only footprints mark the place.
      return [
        [String(id), someone(look)],
        [`on${id}`, guest(texts.names?.[id] ?? '', { ...look, ...doing(i) })],
        [`clue${id}`, HEARD.includes(id) ? prints : at(favour(i, 64), 0, MIDDLE - 22)],
      ];
    }),
  ),
  clue14: at(shutters, 0, MIDDLE),
  home: stack(
    fill('M0,0H1000V1750H0z', WALL),
    [
      [140, 330],
      [820, 380],
      [150, 860],
      [790, 900],
      [60, 1180],
      [880, 1120],
      [420, 350],
    ].map(([x = 0, y = 0]) => brick(x, y)),
    hole(500, 764, 620, 340),
    hole(500, 1196, 400, 226),
  ),
  uncle: guest('大象叔', { ...KEEPER, mood: 'laugh', look: 1, shadow: false }),
  head: elephantHead(),
  upper: below(620, 176),
  boy: live('chengGuo', { mood: 'shock', pose: 'cheer', shadow: false }),
  lower: below(400, 260, at(bowl, 110, -6)),
  trunk: elephantTrunk(TRUNK, [112, 396], at(scallions(), 0, 0, { turn: 160, scale: 1.2 })),
  crowd: throng(
    PEOPLE.map((look) => ({ ...look, back: true, shadow: false })),
    { rows: 1, width: 690, scale: 0.54 },
  ),
  banner: card.plain(
    card.ground('stripes', '#FFC861'),
    [elephantHead(), 151, 126, { scale: 0.54 }],
    [elephantTrunk('M0,-10C0,60 120,50 150,-10', [160, -36], scallions()), 151, 126, { scale: 0.54 }],
  ),
});

/** A green train in a snowy night: nine small stations, and everybody brings home what grows there. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  guest,
  INK,
  lantern,
  light,
  line,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  portrait,
  prop,
  rod,
  roundRect,
  scarecrowBody,
  specks,
  springOnion,
  stack,
  stillCat,
  thermos,
  words,
} from '../../../../kit/index.ts';
import { HEAD, heightOf } from './index.ts';

/**
 * The index is the station counted from 0. Ids must match GROUPS in index.ts, order included: the
 * scene seats people by GROUPS, while looks, luggage and room colour come from here. Row 4, for
 * example, gives a fish to 21 to 25.
 */
const GOODS: readonly (readonly [thing: Drawing, ids: readonly number[], colour: string])[] = [
  [hatOnly(), [11, 12, 13, 14, 15], '#E0B040'],
  [prop('bowl-with-spoon', 80), [16, 17, 18, 19, 20], '#3F86D0'],
  [prop('tangerine', 80), [1, 2, 3, 4, 5], '#F28A2E'],
  [springOnion(110, 3), [6, 7, 8, 9, 10], '#4E9A4A'],
  [prop('fish', 80), [21, 22, 23, 24, 25], '#5F7FA8'],
  [prop('ewe', 80), [26, 27, 28, 29, 30], '#A99BC0'],
  [prop('chair', 80), [31, 33, 34, 35, 36], '#8FA83E'],
  [
    stack(
      [
        [-18, 8],
        [16, 10],
        [0, -16],
      ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 17, 22), '#B5303A', { line: 4 })),
    ),
    [37, 38, 39, 40, 41],
    '#C8342F',
  ],
  [thermos(110), [42, 43, 44, 45, 46], '#E0654A'],
];
/** Some bring what else helps there. */
const OTHERS: Readonly<Record<number, Drawing>> = {
  4: prop('ladder', 84),
  5: prop('basket', 80),
  10: prop('cucumber', 84),
  14: prop('top-hat', 80),
  15: prop('umbrella', 84),
  19: prop('cooked-rice', 80),
  24: prop('yarn', 76),
  25: prop('mouse', 80),
  28: prop('goose', 84),
  35: prop('game-die', 72),
  36: prop('couch-and-lamp', 88),
  45: prop('teapot', 80),
  46: prop('fork-and-knife', 78),
};
/** Who or what waits on each platform, and for what? */
const WAITING: readonly Drawing[] = [
  // From the waist up, so that one sees what it lacks.
  clipTo(
    stack(
      scarecrowBody(),
      cel(ellipse(0, -480, 128, 112), '#F2C77A', {
        line: 14,
        inside: fill(ellipse(-38, -476, 14, 18) + ellipse(38, -476, 14, 18), INK),
      }),
      line('M-34,-412Q0,-440 34,-412', INK, 14),
    ),
    'M-230,-610H230V-150H-230z',
  ),
  prop('chopsticks', 92),
  stack(prop('deciduous-tree', 112), prop('tangerine', 30, { x: 18, y: -8 })),
  prop('flatbread', 100),
  at(stillCat('sit'), 0, 46, { scale: 0.72 }),
  at(stillCat('sit', { animal: 'dog', mood: 'sad' }), 0, 46, { scale: 0.72 }),
  stack(
    cel(roundRect(-58, -16, 116, 18, 6), '#C98A54'),
    line('M-42,2V48M42,2V48', '#7A4632', 12),
    prop('mahjong-red-dragon', 44, { x: -22, y: -36 }),
    prop('mahjong-red-dragon', 44, { x: 20, y: -36 }),
  ),
  // A bun for the new year, with five dents.
  stack(
    cel('M-56,44Q-66,-34 0,-38Q66,-34 56,44z', '#FFFBF0', {
      inside: line('M-30,44Q-26,6 0,-2Q26,6 30,44', '#E3D3BC', 5),
    }),
    [
      [-34, -2],
      [34, -2],
      [0, -20],
      [-14, 22],
      [16, 24],
    ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 8, 10), '#C9B08E')),
  ),
  stack(
    cel('M-40,-34H40L28,48H-28z', '#F7F5FF', { inside: fill('M-44,-4H44V26H-44z', '#E8455E') }),
    cel(ellipse(0, -34, 42, 12), '#FFE08A', { inside: line('M-34,-36q8,-8 16,0t16,0t16,0t16,0', '#E0A23C', 4) }),
  ),
];
/**
 * Has to stay a hoisted function: GOODS calls it further up while the module loads, when a const
 * would not be initialised yet.
 */
function hatOnly(): Drawing {
  return stack(
    cel(ellipse(0, 14, 62, 18), '#F2D27A'),
    cel('M-34,14C-38,-40 38,-40 34,14z', '#F2D27A', { inside: fill('M-38,0H38V12H-38z', '#E8455E') }),
  );
}
/**
 * Picked by position within a station's ids, so each station has the same five kinds of people in
 * the same order.
 */
const TYPES: readonly PersonOptions[] = [
  { age: 'old', hair: 'curly', wears: ['moustache'] },
  { sex: 'f', hair: 'bob' },
  { hair: 'spiky' },
  { sex: 'f', age: 'teen', hair: 'tail' },
  { age: 'child', hair: 'crew' },
];
/**
 * Coats, scarves and bobble hats all index this modulo 5, so a sixth colour would stay unused
 * until those remainders change.
 */
const SCARVES = ['#E8455E', '#F2C14E', '#4FA3D9', '#5CC94C', '#9B78F0'];
/**
 * Looks depend on station and i alone, so a passenger stays recognisable after getting home;
 * isHome changes just the mood, the pose and how the luggage is placed. traveller(4, 1) is
 * passenger 22, with brown hair and a fish: on the way the mood is (8 + 3) % 7 = 4, 'wink', and at
 * home 5 % 4 = 1, 'love'.
 */
const traveller = (station: number, i: number, isHome = false) => {
  const look = TYPES[i] ?? {};
  // Remainder 0 gives a bobble hat, 1 earmuffs and 2 nothing. The bobble's colour depends on the
  // station alone, so at station 0 passengers 11 and 14 wear the same hat.
  const hats: PersonOptions['wears'] =
    (station + i) % 3 === 0
      ? [['bobble', SCARVES[(station * 2) % 5] ?? C.red]]
      : (station + i) % 3 === 1
        ? ['earmuffs']
        : [];
  // The wears below replaces the one spread from look, so look.wears is merged back in, or the old
  // passenger would lose the moustache. Luggage is looked up by id in OTHERS before the station's
  // usual thing: station 2 with i = 3 is id 4 and gets the ladder, while i = 0 is id 1 and gets
  // the tangerine.
  return portrait(
    {
      ...look,
      skin: (station + i) % 4 ? 'light' : 'tan',
      hairColour: i ? (['black', 'brown', 'chestnut', 'red'] as const)[(station + i) % 4] : 'white',
      outfit: 'winter',
      colour: SCARVES[(station + i * 2) % 5],
      wears: [...(look.wears ?? []), ...hats, ['scarf', SCARVES[(station * 3 + i) % 5] ?? C.red]],
      mood: isHome
        ? (['laugh', 'love', 'happy', 'cry'] as const)[(station + i) % 4]
        : (['happy', 'sleep', 'laugh', 'calm', 'wink', 'shy', 'talk'] as const)[(station * 2 + i * 3) % 7],
      pose: isHome ? (['cheer', 'up', 'wave'] as const)[(station + i) % 3] : undefined,
    },
    OTHERS[GOODS[station]?.[1][i] ?? 0] ?? GOODS[station]?.[0],
    isHome ? { side: 56, x: 8, y: 44, below: 66 } : { side: 62 },
  );
};
/**
 * Each platform is drawn around its own middle, from -128 at the snow to 128 at the lower edge.
 * That is 6 more than the 250 between stations, so the next one laps slightly over it.
 */
const station = (i: number) => {
  const [, , colour = C.red] = GOODS[i] ?? [];
  // Scene heights grow upwards and picture coordinates downwards, hence the minus on heightOf:
  // station 0 is drawn at -1000, station 4 at 0 and station 8 at 1000. The wall's height of 2260
  // just holds them, so a tenth station needs a taller one.
  return at(
    stack(
      // A waiting room with its light on, and snow on the roof.
      cel(roundRect(-392, -112, 784, 214, 4), light(colour, 0.62), {
        line: 4.5,
        inside: stack(
          fill('M-392,-112h784v40h-784z', '#FFE9A8', { opacity: 0.7 }),
          fill('M-392,44h784v60h-784z', colour, { opacity: 0.45 }),
          fill(ellipse(-258, 0, 122, 100), '#FFF3C4', { opacity: 0.8 }),
        ),
      }),
      // Who comes last stands behind the bench.
      cel(roundRect(-92, 31, 440, 24, 8), '#C98A54', { line: 4.5 }),
      line('M-60,57V94M128,57V94M316,57V94', INK, 14),
      line('M-60,57V94M128,57V94M316,57V94', '#A8683A', 6),
      cel(roundRect(-400, 94, 800, 34, 6), '#DCE6F5', { line: 4.5 }),
      fill(ellipse(-258, 96, 104, 12), INK, { opacity: 0.2 }),
      at(fit(WAITING[i] ?? stack(), 206, 196), -258, 0),
      cel('M-400,-108v-20H400v20q-30,10 -60,0t-70,4t-90,-4t-80,4t-90,-4t-84,4t-80,-4t-90,4t-86,-4t-70,0z', '#FFFFFF', {
        line: 4.5,
      }),
    ),
    0,
    -heightOf(i),
  );
};
/** Wheels under a carriage, from its left end on. */
const wheels = (xs: readonly number[], y: number, radius: number) =>
  xs.map((x) =>
    stack(
      cel(ellipse(x, y, radius), '#5A5470', { inside: fill(ellipse(x, y, radius * 0.55), '#8E97AE') }),
      fill(ellipse(x, y, radius * 0.2), '#3D2436'),
    ),
  );
/**
 * The window is centred on x, but its contents use the carriage's coordinates: in the pane at
 * -200, 210 wide, the left edge is -305 and a passenger stands at -256.
 */
const pane = (x: number, width: number, inside: readonly Drawing[]) => {
  const shape = roundRect(x - width / 2, -84, width, 128, 16);
  // The frame is stroked after the clip, which would otherwise cut away its outer half. Light 4
  // over dark 11 leaves a dark rim of 3.5 on each side.
  return stack(
    clipTo(stack(fill(shape, '#FFE3A0'), inside), shape),
    line(shape, '#3D2436', 11),
    line(shape, '#FFF6E3', 4),
  );
};
/**
 * The body ends in a nose at 110, and the frame is symmetric about 0 so that mirroring keeps the
 * middle in place. From FAR, 300 either side, the noses start 380 apart; nine stations bring each
 * train 9 * 19 = 171 nearer, which leaves 38. A nose more than 19 longer would make them overlap.
 */
const coach = (colour: string, wheelsAt: readonly number[], ...inside: Drawing[]) =>
  framed(
    stack(
      wheels(wheelsAt, 80, 20),
      cel('M-520,-104H92q18,0 18,20V70H-520z', colour, { inside: line('M-530,54H120', '#FFD23F', 8) }),
      inside,
    ),
    -530,
    -HEAD / 2,
    1060,
    HEAD,
  );
/**
 * The same man appears in the cab, at the last stop and on the banner; each adds his expression
 * there, so none is set here.
 */
const HUSBAND: PersonOptions = { as: 'conductor', hair: 'crew', colour: '#7A4A9E', wears: ['moustache'] };
/**
 * Shared by the wall and the strip of sky behind the trains, which keeps their colours alike.
 */
const NIGHT = gradient(['#232A5E', '#3B4585', '#5A6AAE']);
/**
 * Covers exactly the frame of the wall, 1000 by 2260, so the two sizes have to change together.
 */
const night = fill('M-500,-1130H500V1130H-500z', NIGHT);
/** Hers is full to the roof; his comes the other way. */
const hers = coach(
  '#2E7D5B',
  [-420, -360, -110, -50, 40],
  pane(10, 160, [
    at(portrait({ as: 'conductor', sex: 'f', hair: 'bun', mood: 'talk', look: 1 }, prop('dumpling', 60)), 4, -12),
  ]),
  pane(-200, 210, [
    at(traveller(0, 0), -256, -6),
    at(traveller(4, 1), -140, -4),
    prop('ewe', 84, { x: -198, y: 10 }),
    prop('fish', 60, { x: -190, y: -52, turn: -24 }),
  ]),
);
/**
 * Drawn heading right like hers and mirrored only on export, so these are coordinates before the
 * flip: the pale disc at 100 ends up at -100.
 */
const his = coach(
  '#C8503F',
  [-420, -360, -110, -50, 40],
  pane(10, 160, [at(portrait({ ...HUSBAND, mood: 'love', look: 1 }, prop('chopsticks', 56)), 4, -12)]),
  cel(ellipse(100, 24, 12), '#FFF3B0', { line: 4 }),
);

const STOOLS = ['#D98A4E', '#C8694A', '#B98A5A'];
/**
 * Callers pass place + i, so neighbours in a group differ in colour: for passenger 22 that is 4 +
 * 1 = 5, and 5 % 3 picks the third. The snow is drawn last so that it lies on the seat.
 */
const stool = (i: number) =>
  stack(
    fill(ellipse(0, 56, 40, 8), '#3D2436', { opacity: 0.18 }),
    line('M-20,22L-28,54M20,22L28,54M0,24V52', '#3D2436', 14),
    line('M-20,22L-28,54M20,22L28,54M0,24V52', '#A8683A', 6),
    cel(roundRect(-36, 8, 72, 18, 8), STOOLS[i % 3] ?? '', { line: 4.5 }),
    cel('M-32,10Q-34,-6 -16,-6Q-8,-16 6,-10Q20,-16 24,-4Q36,-2 32,10z', '#FFFFFF', { line: 4 }),
  );

/** Light over a platform to which everybody has come home. */
const home = stack(
  fill(roundRect(-230, -96, 500, 184, 12), gradient(['#FFB45E', '#FFE3A0'])),
  line('M-230,-92Q-105,-76 20,-92T270,-92', '#3D2436', 4),
  [-214, -110, 10, 130, 250].map((x) => at(lantern({ size: 38 }), x, -80)),
);

/** Dumplings on a plate, as many as are left. */
const plate = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      prop('dumpling', 46, { x: (i % 4) * 30 - 44 + (i > 3 ? 14 : 0), y: i > 3 ? -34 : -12 }),
    ),
    cel('M-78,-6H78Q66,24 0,26Q-66,24 -78,-6z', '#DCE6F5', { inside: fill('M-80,8H80V16H-80z', '#4FA3D9') }),
  );

/**
 * The scene asks for these pictures by name, so a renamed key has to change there too. Every
 * passenger gets three: the plain id on the way, 'done' plus the id at home, and 'nobody' plus the
 * id for the stool. The last stop comes in two layers: stop has the carriages with their windows,
 * and sides repeats the walls from 940 down. The scene lists sides after he and she, so that it
 * can cover them below the window sills.
 */
export default pictures('f22841', {
  home,
  wall: framed(
    stack(
      night,
      GOODS.map((_, i) => station(i)),
      at(specks(130, 1000, 2260, { colour: '#FFFFFF' }), -500, -1130),
    ),
    -500,
    -1130,
    1000,
    2260,
  ),
  sky: framed(
    stack(
      fill(path`M-800,${-HEAD / 2}h1600v${HEAD}h-1600z`, NIGHT),
      prop('snowman-without-snow', 84, { x: 0, y: 34 }),
      line('M-800,90H800', '#B9B4C6', 9),
      at(specks(70, 1600, HEAD, { colour: '#FFFFFF' }), -800, -HEAD / 2),
    ),
    -800,
    -HEAD / 2,
    1600,
    HEAD,
  ),
  hers,
  his: framed(at(his, 0, 0, { flip: true }), -530, -HEAD / 2, 1060, HEAD),
  ...Object.fromEntries(
    GOODS.flatMap(([, ids], place) =>
      ids.flatMap((id, i) => [
        [id, traveller(place, i)],
        [`done${id}`, traveller(place, i, true)],
      ]),
    ),
  ),
  /** Two trains, window beside window; and her plate is empty. */
  stop: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#232A5E', '#5A6AAE'])),
    cel('M-20,430H440q22,0 22,24V1750H-20z', '#2E7D5B', { inside: line('M-20,474H470', '#FFD23F', 8) }),
    cel('M1020,430H568q-22,0 -22,24V1750H1020z', '#C8503F', { inside: line('M540,474H1020', '#FFD23F', 8) }),
    [140, 566].map((x) =>
      cel(roundRect(x, 530, 294, 430, 30), '#FFF6E3', {
        inside: stack(
          fill(roundRect(x + 18, 548, 258, 412, 16), gradient(['#FFE3A0', '#FFC06A'])),
          line(path`M${x + 18},640H${x + 276}`, '#C98A54', 9),
        ),
      }),
    ),
    at(prop('luggage', 80, { turn: -14 }), 214, 594),
    at(lantern({ size: 60 }), 806, 646),
  ),
  she: guest('列车员', {
    as: 'conductor',
    sex: 'f',
    hair: 'bun',
    mood: 'shy',
    look: 1,
    leans: 6,
    shadow: false,
    armsDo: [{ to: [-24, 196] }, { to: [170, 262] }],
    holds: [
      undefined,
      stack(
        rod('M-22,4L92,-22', '#E8455E', 5),
        rod('M-22,18L92,-6', '#E8455E', 5),
        prop('dumpling', 52, { x: 92, y: -14 }),
      ),
    ],
  }),
  he: guest('司机', {
    ...HUSBAND,
    face: { eyes: 'wide', mouth: 'laugh' },
    look: -1,
    leans: -8,
    tilt: -8,
    shadow: false,
    armsDo: ['hips', undefined],
  }),
  sides: stack(
    cel('M-20,940H462V1160H-20z', '#2E7D5B', { inside: line('M-20,1046H470M-20,1068H470', '#FFD23F', 8) }),
    cel('M546,940H1020V1160H546z', '#C8503F', { inside: line('M540,1046H1020M540,1068H1020', '#FFD23F', 8) }),
    [120, 548].map((x) => cel(roundRect(x, 930, 332, 28, 8), '#FFFFFF')),
    fill('M0,1160H1000V1240H0z', '#2A2F5E'),
    wheels([176, 376, 640, 836], 1186, 54),
    line('M0,1246H1000', '#B9B4C6', 12),
    // Who has missed his station has not missed dinner.
    prop('ewe', 170, { x: 206, y: 862, flip: true }),
    prop('dumpling', 50, { x: 274, y: 866 }),
    at(plate(0), 352, 930),
    at(plate(7), 800, 926),
    cel('M-20,1262Q240,1232 500,1258T1020,1246V1760H-20z', '#F4F8FF'),
    prop('snowman-without-snow', 210, { x: 504, y: 1180 }),
    at(stack(cel(roundRect(-92, -34, 184, 68, 8), '#FFCB3D'), at(words('停4分钟', 40), 0, 2)), 504, 1296, { turn: -3 }),
    specks(60, 1000, 1340, { colour: '#FFFFFF' }),
  ),
  scarf: stack(
    cel(roundRect(0, -12, 120, 24, 5), '#E8455E', { line: 4 }),
    fill('M14,-9h12v18h-12zM54,-9h12v18h-12zM94,-9h12v18h-12z', '#FFF6E3'),
  ),
  /** A stool for everybody who is still on the train, and the snow has sat down first. */
  ...Object.fromEntries(GOODS.flatMap(([, ids], place) => ids.map((id, i) => [`nobody${id}`, stool(place + i)]))),
  banner: card.halves(
    [
      '#2E7D5B',
      [
        stack(
          fill(roundRect(-60, -50, 120, 100, 14), '#FFE9A8'),
          line(roundRect(-60, -50, 120, 100, 14), '#3D2436', 5),
          at(portrait({ as: 'conductor', sex: 'f', hair: 'bun', mood: 'happy' }), 0, 8, { scale: 0.6 }),
        ),
        74,
        92,
      ],
    ],
    [
      '#2E7D5B',
      [
        stack(
          fill(roundRect(-60, -50, 120, 100, 14), '#FFE9A8'),
          line(roundRect(-60, -50, 120, 100, 14), '#3D2436', 5),
          at(portrait({ ...HUSBAND, mood: 'love' }), 0, 8, { scale: 0.6 }),
        ),
        228,
        92,
      ],
    ],
    0,
    [prop('dumpling', 60), 151, 92],
  ),
});

/** An old ferry from before its bow, where it has a face: shade on the left, sun on the right, and a porpoise that somebody has called out. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  drop,
  electricFan,
  ellipse,
  fill,
  framed,
  gradient,
  groundShadow,
  guest,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  porpoise,
  prop,
  quilt,
  rod,
  roundRect,
  small,
  stack,
  WOOD,
} from '../../../../kit/index.ts';
import { groups } from './index.ts';

/**
 * As many as the two groups have together, 13 and 14. The drawings below take them by index, 0 to
 * 12 for the shade and 13 to 26 for the sun.
 */
const travellers = crowd(27, 15);
/**
 * Whatever the crowd gave this traveller to wear is emptied first, and only then does `more` come
 * in. So nobody has a hat or glasses that were not chosen here, which might point to the wrong
 * side.
 */
const who = (i: number, more: PersonOptions) =>
  centred(small(person({ ...travellers[i], wears: [], shadow: false, ...more }), 0.34));
/**
 * `more` is spread last and may override even the hug.
 */
const with_ = (i: number, name: string, size = 190, more: PersonOptions = {}) =>
  who(i, { pose: 'hug', hugs: prop(name, size), ...more });
/** What somebody holds counts, not what he wears. */
const BATHER: PersonOptions = { outfit: 'trunks', wears: ['sunglasses'], mood: 'smug' };
/**
 * The same the other way round: 10, 13 and 25 wear straw hats but belong in the sun, because of
 * what they carry.
 */
const COVERED: PersonOptions = { wears: ['strawHat'], mood: 'calm' };
/**
 * The keys are the ids in `groups`, and each needs a drawing here. Integer keys are read back in
 * ascending order, not as written, so whoever goes through the values meets 4, 5, 6, 7 and has
 * both sides mixed.
 */
const people: Record<number, Drawing> = {
  4: with_(0, 'umbrella', 270),
  5: who(1, { wears: ['strawHat'], pose: 'hips' }),
  8: with_(2, 'soft-ice-cream', 170, { ...BATHER, outfit: 'swimsuit' }),
  11: who(3, { wears: ['nightcap'], mood: 'sleep', outfit: 'pyjamas', colour: '#9CC8F0', legs: '#9CC8F0' }),
  12: with_(4, 'folding-hand-fan', 190, BATHER),
  18: who(5, { wears: ['mask', ['sunhat', '#FFFFFF']], outfit: 'coat', colour: '#CFC6E6' }),
  19: who(6, { as: 'rain' }),
  20: stack(who(7, { pose: 'up' }), prop('newspaper', 62, { y: -72 })),
  21: who(8, { ...BATHER, pose: 'hug', hugs: electricFan(190) }),
  22: who(9, { wears: ['bambooHat'], pose: 'crossed' }),
  23: with_(10, 'ice', 170, BATHER),
  26: who(11, { as: 'veiledBride' }),
  27: who(12, {
    wears: [
      ['towel', '#FFFFFF'],
      ['neckTowel', '#BFE3FF'],
    ],
  }),
  6: who(13, { wears: ['sunglasses'], outfit: 'trunks', pose: 'hips', mood: 'smug' }),
  7: who(14, { pose: 'hug', hugs: prop('ring-buoy', 220), outfit: 'swimsuit' }),
  9: who(15, { pose: 'hug', hugs: quilt(230) }),
  10: with_(16, 'herb', 190, COVERED),
  13: with_(17, 'chicken', 190, COVERED),
  14: with_(18, 'rooster', 200),
  15: who(19, { sex: 'f', hair: 'bun', outfit: 'swimsuit', colour: C.red, wears: ['sunglasses'], pose: 'cheer' }),
  16: with_(20, 'hot-pepper', 190, { wears: ['mask', ['sunhat', '#FFFFFF']] }),
  17: with_(21, 'fish', 190, { wears: ['bambooHat'] }),
  24: with_(22, 'sunflower', 200),
  25: with_(23, 'potted-plant', 200, COVERED),
  28: with_(24, 'socks'),
  29: who(25, { pose: 'hug', hugs: pillow(200, '#FFFFFF'), wears: ['nightcap'], mood: 'sleep' }),
  30: with_(26, 'ear-of-corn'),
};
/** Its pivot lies in the water line, in the middle. */
const PIVOT: readonly [number, number] = [500, 1120];
/**
 * Parts are drawn in the coordinates of the whole picture and then shifted, so that the pivot
 * becomes their origin. In the background, which is shifted by 875, the water line lies at 1120 -
 * 875 = 245 below the middle: the same point as the keel's in the level.
 */
const aboard = (...parts: Parameters<typeof stack>) => at(stack(...parts), -PIVOT[0], -PIVOT[1]);
/**
 * Heights of the three benches, 140 apart like the seats in the scene. Boards, portholes and rails
 * all hang on them, so a change here needs the same step in `seated` and in the scene's `bench`.
 */
const ROWS = [752, 892, 1032];
/**
 * Only the pupils and their glints move, the whites stay. The shifts keep a pupil of radius 25
 * within its white: 16 + 25 is less than 48 downwards, 18 + 25 less than 58 to the right.
 */
const eyes = (looks: 'down' | 'right') => {
  const [dx, dy] = looks === 'down' ? [0, 16] : [18, 4];
  return [-1, 1].map((side) =>
    stack(
      cel(ellipse(500 + side * 204, 1116, 58, 48), '#FFFFFF'),
      fill(ellipse(500 + side * 204 + dx, 1116 + dy, 25), INK),
      fill(ellipse(500 + side * 204 + dx + 8, 1108 + dy, 8), '#FFFFFF'),
    ),
  );
};
/**
 * Shared by the whole boat and by the separate bow, so that the bow covers the boat's hull exactly
 * when both are placed alike, and only the look of the eyes changes.
 */
const hull = (looks: 'down' | 'right') =>
  stack(
    cel('M132,1038H868Q850,1230 500,1330Q150,1230 132,1038z', '#D8433C', {
      inside: fill('M100,1200Q500,1290 900,1200V1400H100z', '#3F5FA8'),
    }),
    line('M500,1044V1310', '#B03430', 10),
    eyes(looks),
  );
/**
 * Later parts cover earlier ones: posts and boards first, then the portholes, then the two
 * see-through panels that tint everything behind them as shade and sun, and last the awning and
 * the hull. Each board is 8 wider than the one above and starts 4 further left, so all stay
 * centred on 500.
 */
const boat = aboard(
  // Awning and posts; the sun has the other half.
  rod('M160,520V1040M496,520V1040', '#F7F1E4', 9),
  ROWS.map((y, i) => cel(roundRect(146 - i * 4, y - 96, 708 + i * 8, 130, 8), i % 2 ? '#E3B276' : '#EDC48C')),
  // Portholes, and the sea behind them.
  ROWS.map((y) =>
    [206, 300, 394, 606, 700, 794].map((x) =>
      cel(ellipse(x, y - 50, 27), '#BFE8F8', {
        line: 5,
        inside: fill(path`M${x - 40},${y - 46}h80v40h-80z`, '#4FB3D9'),
      }),
    ),
  ),
  fill('M150,656H496V1040H142z', '#4A5AA8', { opacity: 0.34 }),
  fill('M504,656H850V1040H504z', '#FFE97A', { opacity: 0.4 }),
  cel('M128,470Q320,420 516,470V532Q484,552 452,532T388,532T324,532T260,532T196,532T128,532z', '#5F7FD8', {
    inside: line('M180,440V560M260,440V560M340,440V560M420,440V560', '#FFFFFF', 30),
  }),
  hull('right'),
);
/**
 * Apart from the boat because the passengers sit between the two. Every left rail ends at 140 +
 * 310 = 450, whatever its row, and every right one starts at 550, which leaves a gap of 100 in the
 * middle.
 */
const rails = aboard(
  ROWS.map((y, i) => [
    cel(roundRect(140 - i * 4, y - 14, 310 + i * 4, 28, 8), WOOD.rail),
    cel(roundRect(550, y - 14, 310 + i * 4, 28, 8), WOOD.rail),
  ]),
);
/**
 * Drawn from the upper left corner, 1000 by 1750. Whoever needs it around the middle shifts it by
 * half of that, as the background does.
 */
const river = (sunX: number, sunY: number) =>
  stack(
    fill('M0,0H1000V1750H0z', gradient(['#8FD9F8', '#D9F4FF'], { end: 0.42 })),
    at(prop('sun', 150), sunX, sunY),
    fill('M0,690Q240,600 480,678T1000,660V900H0z', '#9CCF8F'),
    fill('M0,740H1000V1750H0z', '#4FB3D9'),
    line('M140,800h40M830,850h30M140,980h20M850,1000h20', '#FFFFFF', 7, { opacity: 0.7 }),
  );
/**
 * Each `t` mirrors the curve before it, so crests and troughs take turns after the first one. The
 * shape begins at -40 and goes down to 1800, so its left and lower outlines fall outside the
 * picture.
 */
const wave = (y: number, colour: string) =>
  cel(path`M-40,${y}q40,-30 80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0t80,0V1800H-40z`, colour);

/** Everybody in his seat: three benches on either side, as in the ship. */
const seated = (ids: readonly number[], side: number) =>
  ids.map((id, i) => at(people[id] ?? stack(), side * (70 + (i % 5) * 66), Math.floor(i / 5) * 140 - 431));
/**
 * Key 1 comes first, so this is shade, then sun. For the type either might be undefined, hence the
 * empty lists further down. The seats must agree with `bench` in the scene: number 6 on the right
 * sits at 70 + 66 = 136 and 140 - 431 = -291 here, and 291 above the water line there, too.
 */
const [SHADE, SUN] = Object.values(groups);

/**
 * The scene asks for these by name, and each passenger's id is the name of his own drawing. In
 * `crowded` every nine share a bench, four behind and five before: number 0 stands at 596, 644,
 * number 4 at 566, 686, and number 13 is again the first of a front row, one bench lower at 826.
 * In `deck` the order of the stack puts the passengers before the boards and behind the rails.
 */
export default pictures('f23064', {
  bg: framed(at(river(760, 520), -500, -875), -500, -875, 1000, 1750),
  boat,
  rails,
  // All of them, on one rail.
  crowded: aboard(
    Object.values(people).map((one, i) =>
      // Four stand behind five.
      at(
        one,
        566 + (i % 9 < 4 ? 30 + (i % 9) * 60 : ((i % 9) - 4) * 60),
        (i % 9 < 4 ? 644 : 686) + Math.floor(i / 9) * 140,
        {
          turn: 4 + (i % 3) * 5,
          scale: 1.2,
        },
      ),
    ),
  ),
  waves: at(stack(wave(1216, '#3F9FD0'), wave(1266, '#4FB3D9')), -500, -875),
  pier: at(
    stack(
      cel('M60,1168H940L1010,1760H-10z', '#D9A871', {
        inside: line('M0,1226H1000M0,1290H1000M0,1360H1000', '#B98650', 7),
      }),
      [180, 820].map((x) => cel(roundRect(x - 18, 1110, 36, 76, 10), '#8A5A3C')),
    ),
    -500,
    -875,
  ),
  hanging: guest('船长', {
    as: 'captain',
    mood: 'scared',
    armsDo: ['up', 'up'],
    legsDo: [{ to: [-64, 30] }, { to: [30, 46] }],
    shadow: false,
  }),
  captain: guest('船长', { as: 'captain', mood: 'happy', armsDo: ['hips', 'wave'], shadow: false }),
  peeps: at(porpoise(), 0, 0, { scale: 0.5 }),
  porpoise: porpoise(),
  // Where the keel rests, and what still runs off it.
  drips: stack(
    fill(ellipse(0, 12, 92, 20), INK, { opacity: 0.28 }),
    [
      [-170, -62, 44],
      [-112, 4, 34],
      [150, -40, 46],
      [196, 30, 34],
      [-214, 40, 30],
    ].map(([x = 0, y = 0, size = 30]) => at(drop(size), x, y)),
  ),
  // A ball would have done as well.
  open: ownScreen(river(850, 600)),
  deck: stack(boat, seated(SHADE ?? [], -1), seated(SUN ?? [], 1), rails),
  bow: aboard(hull('down')),
  amazed: guest('船长', { as: 'captain', mood: 'shock', pose: 'cheeks', shadow: false }),
  splash: stack(wave(1250, '#3F9FD0'), wave(1296, '#4FB3D9')),
  buoy: prop('ring-buoy', 72),
  anchor: prop('anchor', 68),
  ...people,
  pile: centred(stack(groundShadow(170, 18), onFeet(prop('loudspeaker', 150)))),
  pileOpen: centred(stack(groundShadow(170, 18), onFeet(prop('loudspeaker', 160)))),
  banner: card.plain(
    card.ground('plain', '#A8E0F8'),
    [
      stack(
        travellers
          .slice(0, 5)
          .map((one, i) =>
            at(head({ ...one, mood: 'shock', look: 1 }), 8 + i * 38, -44 - (i % 2) * 24, { scale: 0.62 }),
          ),
        cel('M-220,-14H200L166,96H-190z', C.red, { inside: fill('M-230,6H230v16H-230z', '#FFF6E3') }),
      ),
      130,
      96,
      { turn: 15 },
    ],
    [cel('M-10,150q40,-22 80,0t80,0t80,0t80,0V200H-10z', '#3F9FD0'), 0, 0],
    [at(porpoise(), 0, 0, { scale: 0.62 }), 62, 126, { turn: 8 }],
  ),
});

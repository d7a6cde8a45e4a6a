/** The quay on a windy evening: a yacht, a butler, and everything holds its breath. */
import {
  at,
  C,
  card,
  cel,
  changing,
  cloud,
  creature,
  ellipse,
  fill,
  gift,
  gradient,
  guest,
  gull,
  INK,
  line,
  live,
  living,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  prop,
  repaired,
  rod,
  roundRect,
  shine,
  stack,
} from '../../../../kit/index.ts';
import { helmet, shoes, whale, yacht } from './yachtPictures.ts';

/**
 * Exported below as `token`, the name that scene.ts hands to `tokenScene`.
 */
const lensed = prop('magnifying-glass-tilted-left', 100);
/**
 * Ties a ribbon on at x, y, 40 in size unless told otherwise. Both pictures of 5 and of 6 carry
 * one of nearly the same size, so the thing and the animal it turns into can be matched by eye.
 */
const bow = (x: number, y: number, size = 40) => prop('ribbon', size, { x, y, line: 3 });
/**
 * Order matters: upper shell, pearl, lower shell, so that the pearl lies between the two. The
 * lower shell's lip curves from y 18 at its ends to 31 in the middle (half of 18 plus half of 44),
 * which is just where the pearl ends (14 + 17). Move one and the other has to follow, or the pearl
 * floats or sinks.
 */
const oyster = stack(
  cel('M-52,10C-60,-60 60,-60 52,10z', '#A79BC8', {
    inside: line('M-30,6Q-24,-30 -8,-44M0,8V-46M30,6Q24,-30 8,-44', '#8A7DAE', 4),
  }),
  cel(ellipse(0, 14, 17), '#FFFFFF', { inside: fill(ellipse(-6, 8, 5), '#FFD3E2') }),
  cel('M-52,18C-50,56 50,56 52,18Q0,44 -52,18z', '#A79BC8'),
  fill([ellipse(-16, -14, 5, 7), ellipse(16, -14, 5, 7)].join(''), INK),
);
/** Spines all over, and gold leaf where the watch's face was. */
const urchin = stack(
  Array.from({ length: 20 }, (_, i) =>
    at(cel(polygon([-6, -26], [0, i % 2 ? -64 : -54], [6, -26]), i % 5 ? '#6A4390' : '#FFCB3D', { line: 3 }), 0, 0, {
      turn: i * 18,
    }),
  ),
  cel(ellipse(0, 0, 36), '#6A4390', {
    inside: fill('M-40,-40H40V-6L26,4L14,-6L0,6L-14,-4L-28,6L-40,-4z', '#FFCB3D'),
  }),
  at(living(cel(ellipse(0, 4, 12), '#FFCB3D', { line: 1 }), { limbs: false, mood: 'shy', size: 0.8 }), 0, 6),
);
/**
 * The strap runs from y -58 to 58 behind a case of radius 34, so 24 of it shows above and below.
 * The hands are one path: 15 up for the long one and 11 to the right for the short one, which
 * reads three o'clock.
 */
const watch = stack(
  cel(roundRect(-13, -58, 26, 116, 8), '#F0B93A'),
  cel(ellipse(0, 0, 34), '#FFCB3D'),
  cel(ellipse(0, 0, 24), '#FFFFFF', { line: 3 }),
  line('M0,0V-15M0,0h11', INK, 4),
);
/**
 * The cap reaches down to y -26 and the bottle starts at -28, so the two overlap by 2 and leave no
 * gap. The ribbon is 34, like the one on the squid that takes the bottle's place.
 */
const perfume = stack(
  cel(roundRect(-34, -28, 68, 66, 14), '#C9A8F0'),
  cel(roundRect(-12, -46, 24, 20, 4), C.yellow),
  cel(ellipse(30, -44, 14), C.pink),
  bow(0, 4, 34),
);
/**
 * The wheels come last because they cover the lower edge of the body: centred at y 12 with radius
 * 23 they end at 35, well below it. Each wheel is a stack of its own, to keep the hub above its
 * tyre.
 */
const sportsCar = stack(
  cel('M-100,8C-100,-26 -50,-26 -36,-44H30Q60,-26 96,-20Q108,-8 100,12z', C.red),
  cel('M-26,-40H24L40,-22H-36z', '#CFF3FF', { line: 3 }),
  [-58, 58].map((x) => stack(cel(ellipse(x, 12, 23), '#3A3550'), cel(ellipse(x, 12, 9), '#C9D3E2', { line: 3 }))),
);
/**
 * Stacked from the headrest down, each part overlapping the one before: the back starts 6 above
 * the headrest's end, the cushion 16 above the back's. All of it lies above its origin, from y
 * -122 to -28, so without an offset it sits on the upper half of the crab in picture 2.
 */
const carSeat = stack(
  cel(roundRect(-16, -122, 32, 24, 10), '#C9404E'),
  cel(roundRect(-32, -104, 64, 66, 16), C.red, { inside: line('M-12,-98V-44M12,-98V-44', '#C9404E', 4) }),
  cel(roundRect(-40, -54, 80, 26, 12), C.red),
);
/**
 * The crab has to stay first in the stack: the house then hides it except where it sticks out past
 * the walls, which span x -86 to 70 and y -62 to 12. Drawn later, it would give itself away.
 */
const villa = stack(
  prop('crab', 120, { y: -8 }),
  cel(polygon([-100, -60], [-10, -118], [80, -60]), '#E8705A'),
  cel(roundRect(-86, -62, 156, 74, 4), '#FFFFFF'),
  [-64, -18, 28].map((x) => cel(roundRect(x, -44, 30, 34, 4), '#8FD8F5', { line: 3 })),
);
/**
 * Spread into the first picture of 9. `turtle` doesn't read it but repeats the waiter's outfit,
 * the bow tie and the tray, so a change of clothes here has to be made there too.
 */
const butler: PersonOptions = { age: 'old', hair: 'bald', as: 'waiter', wears: ['bowTie', 'moustache'], look: 1 };
/** Who holds his breath goes red. */
const BREATHLESS: PersonOptions = { skin: '#EE9087', face: { mouth: 'flat' } };
/**
 * Both the butler and the turtle hold it as the second entry of `holds`; the `undefined` before it
 * leaves the first hand empty. Its origin is the middle of the plate.
 */
const tray = stack(cel(ellipse(0, 0, 46, 9), '#D5DCE8'));
/** His shell is wider than his waistcoat. */
const turtle = (does: PersonOptions) =>
  creature(
    '管家',
    stack(
      cel(ellipse(0, -126, 104, 112), '#A8743C', {
        inside: line(
          'M-104,-126H-60M60,-126H104M-84,-196L-52,-170M84,-196L52,-170M-84,-58L-52,-82M84,-58L52,-82',
          '#7A4E28',
          7,
        ),
      }),
      line(ellipse(0, -126, 86, 94), '#7A4E28', 6),
      person({ animal: 'turtle', outfit: 'waiter', wears: ['bowTie'], holds: [undefined, tray], ...does }),
    ),
  );
/**
 * The banner, `son` on the pier and `groom` in the last scene all spread this, so he is
 * recognisable throughout. Each adds its own mood or face and arms after the spread, where a
 * repeated key would win over this one.
 */
const son: PersonOptions = { as: 'groom', hair: 'spiky', hairColour: 'black' };
/** Off to school, or home from it. */
const pupil = stack(prop('tropical-fish', 54), prop('backpack', 26, { x: 14, y: -16, line: 2 }));
/**
 * Shared by `bg` and `dive`, so that the evening stays the same in the last scene. Both let the
 * sky reach below the water line before the sea is painted over it: to 920 for a sea from 895, and
 * to 1100 for one from 1040. Without that overlap a gap could show at the seam.
 */
const SKY = gradient(['#FFB27A', '#FFD9A0', '#FFEBC4']);
/**
 * Fills from the water line down to 1750 in both screens. In `bg` the sand goes over it at opacity
 * 0.8, so this colour still tints the bottom.
 */
const SEA = gradient(['#3FB4C9', '#1F7FA8', '#17608C']);
/**
 * Each repeat is 120 wide, a crest and then its mirrored trough, 7 above and 7 below y. Nine of
 * them starting at x -20 end at 1060, so both ends of the line lie outside a screen 1000 wide.
 * Pass the y at which the sea fill begins, as with 895 and 1040, since the white line hides that
 * straight edge.
 */
const wave = (y: number) => path`M-20,${y}${'q30,-14 60,0t60,0'.repeat(9)}`;

/**
 * The keys are the names by which scene.ts and index.ts ask for pictures, so renaming one means
 * changing those files too. In `changing`, each number holds the thing as found and then what it
 * becomes; the second goes by the number with `new` after it, as in `9new`. `yacht` and `whale`
 * are drawn around the same origin with the same tail and flipper, so those stay put when 1
 * changes. The two faces under `whole` in 7 and 9 are holding his breath and happy; the burp rule
 * in index.ts picks index 1, the happy one.
 */
export default pictures('f23854', {
  bg: ownScreen(
    fill('M0,0H1000V920H0z', SKY),
    at(shine(250, '#FFF6D0'), 700, 690),
    fill(ellipse(700, 690, 96), '#FFF6D0'),
    [
      [250, 520, 1],
      [520, 600, 0.7],
    ].map(([x = 0, y = 0, scale = 1]) => at(cloud(), x, y, { scale })),
    // A headland with a view.
    cel('M1010,900V560C930,552 820,552 722,562C692,570 716,680 706,780L690,900z', '#B9CF96', {
      inside: fill('M1010,900V800Q860,790 690,900z', '#D9B98A'),
    }),
    fill('M0,895H1000V1750H0z', SEA),
    fill('M0,1180C200,1130 380,1200 560,1170S860,1130 1000,1180V1750H0z', '#E8CF9A', { opacity: 0.8 }),
    [
      [170, 1190, 70],
      [520, 1200, 56],
    ].map(([x = 0, y = 0, size = 60]) => prop('coral', size, { x, y: y - size / 2 })),
    line(wave(895), '#FFFFFF', 7),
    // The pier, and what its posts stand in.
    line('M772,860V1000', '#F4E3C0', 6),
    [680, 858].map((x) => cel(roundRect(x - 13, 860, 26, 330, 4), '#8A5A3C')),
    cel(roundRect(650, 838, 380, 34, 5), '#C98A4E', {
      inside: line('M720,830V880M790,830V880M860,830V880', '#8A5230', 5),
    }),
  ),
  deck: stack(
    cel(roundRect(-190, -128, 330, 140, 18), '#FFFFFF', {
      inside: fill(roundRect(-170, -108, 290, 62, 12), '#4A7FB0'),
    }),
    cel(roundRect(-214, -142, 380, 22, 8), '#2F57A6'),
    at(stack(cel(roundRect(-60, -40, 120, 44, 5), '#FFF6E3'), cel(roundRect(-70, -52, 140, 18, 8), '#8E6BD6')), 74, 4),
    rod('M-240,0V-200', '#E4E7F2', 5),
    cel('M-240,-196L-330,-176L-240,-150z', '#F0C24A'),
  ),
  token: lensed,
  banner: card.plain(
    card.ground('plain', '#2F9AB8'),
    [fill('M0,0H400V132H0z', '#FFD9A0'), 0, 0],
    [at(person({ ...son, mood: 'smug', pose: 'hips', look: 1 }), 0, 0, { scale: 0.27 }), 108, 112],
    [gull(), 214, 112, { scale: 0.6 }],
    [yacht, 150, 150, { scale: 0.42 }],
  ),
  gull: gull(),
  ring: prop('ring-buoy', 70),
  /** Head down in his bag. */
  fish: stack(
    cel('M-15,0C-24,-30 -16,-52 -5,-62L-24,-88Q-2,-86 0,-76Q2,-86 24,-88L5,-62C16,-52 24,-30 15,0z', '#FFB03A', {
      line: 4,
      inside: line('M-10,-40q10,8 20,0M-12,-24q12,9 24,0', '#E07A1E', 4),
    }),
    line('M-18,-10Q0,-52 18,-10', '#3D2436', 6),
    cel('M-28,-12H28L24,42H-24z', '#FFF6E3', { line: 4, inside: line('M-30,2H30', '#E8455E', 8) }),
  ),
  /** More than a man needs. */
  shoes: shoes([-128, -84, 84, 128]),
  li: live('zhongLi', { pose: 'hips', mood: 'doubt', look: -1 }),
  son: guest('三少爷', { ...son, mood: 'smug', look: 1, armsDo: [{ to: [-62, 128] }, { to: [130, 220] }] }),
  ...changing({
    1: [yacht, whale(false)],
    2: [sportsCar, stack(prop('crab', 150), carSeat, bow(50, -20, 30))],
    3: [prop('ring', 90), oyster],
    4: [watch, urchin],
    5: [perfume, stack(prop('squid', 92), bow(0, 20, 34))],
    6: [stack(prop('poodle', 100), bow(-20, 6, 34)), stack(prop('seal', 112), bow(-10, 10, 36))],
    7: [
      repaired(
        '保镖',
        { hair: 'crew', as: 'guard', wears: ['sunglasses'], strong: true, pose: 'crossed' },
        { whole: [{ mood: 'doubt', ...BREATHLESS }, { mood: 'happy' }] },
      ),
      onFeet(stack(prop('octopus', 330), prop('sunglasses', 140, { y: -70 }), prop('necktie', 80, { y: 60 }))),
    ],
    8: [
      villa,
      stack(
        prop('spiral-shell', 130, { x: -6, y: -24 }),
        prop('crab', 90, { x: -56, y: 30 }),
        prop('luggage', 44, { x: -110, y: 30, line: 3 }),
      ),
    ],
    9: [
      repaired(
        '管家',
        { ...butler, armsDo: ['hips', 'give'], holds: [undefined, tray] },
        { whole: [BREATHLESS, { mood: 'happy' }] },
      ),
      turtle({ armsDo: ['hips', 'give'], mood: 'happy' }),
    ],
    10: [
      stack(
        cel('M-50,-20V14Q0,40 50,14V-20z', '#2F57A6', { inside: line('M-60,4Q0,26 60,4', '#F0C24A', 6) }),
        cel(ellipse(0, -20, 50, 17), '#F0C24A'),
        fill(
          Array.from({ length: 14 }, (_, i) => ellipse(-36 + (i % 7) * 12, -25 + Math.floor(i / 7) * 10, 6)).join(''),
          '#3A3550',
        ),
      ),
      stack(
        [
          [-34, 0],
          [20, -30],
          [26, 24],
        ].map(([x = 0, y = 0]) => at(pupil, x, y)),
      ),
    ],
    11: [prop('wine-glass', 92), stack(prop('jellyfish', 104), bow(0, -30, 30))],
    12: [gift({ width: 84, colour: '#9B78F0' }), at(helmet('#E8404F'), 0, -60, { scale: 0.56 })],
  }),

  /** Half an hour later: between the two of them are only two helmets. */
  dive: ownScreen(
    fill('M0,0H1000V1100H0z', SKY),
    at(shine(420, '#FFF6D0'), 500, 760),
    fill('M0,1040H1000V1750H0z', SEA),
    line(wave(1040), '#FFFFFF', 7),
  ),
  /** It blushes for them, and this is what it breathes out. */
  steed: stack(
    at(
      stack(
        rod('M0,150V40', '#BFEAFA', 30),
        cel(
          'M0,62C-30,20 -112,-20 -112,-84C-112,-146 -34,-160 0,-104C34,-160 112,-146 112,-84C112,-20 30,20 0,62z',
          '#BFEAFA',
          {
            inside: line('M-84,-84Q-82,-116 -52,-120', '#FFFFFF', 12),
          },
        ),
      ),
      0,
      -500,
    ),
    at(whale(true), -30, 0, { scale: 1.5, flip: true }),
  ),
  /** That is what he kept in his trousers. */
  tail: cel(
    'M-62,-34C-70,60 -46,130 -18,170C-60,176 -92,206 -96,246C-50,246 -16,232 2,206C24,232 60,244 100,238C92,200 62,174 24,168C52,120 72,50 62,-34z',
    '#2FA886',
    {
      inside: line(
        [0, 1, 2, 3, 4].map((i) => path`M-70,${i * 34 - 10}${'q12,18 24,0'.repeat(6)}`).join(''),
        '#1F8068',
        5,
      ),
    },
  ),
  his: helmet('#F0C24A', true),
  hers: helmet('#E8404F'),
  /** Glass on glass. */
  clonk: stack([-66, -33, 0, 33, 66].map((turn) => at(line('M0,-34V-74', '#E8303F', 11), 0, 0, { turn }))),
  groom: guest('三少爷', {
    ...son,
    side: 'left',
    shadow: false,
    face: { eyes: 'down', mouth: 'o', signs: ['blush'] },
    armsDo: [undefined, { to: [-100, 160] }],
  }),
  bride: live('zhongLi', {
    side: 'right',
    pose: 'sit',
    shadow: false,
    face: { eyes: 'down', mouth: 'o', signs: ['blush'] },
    armsDo: [undefined, { to: [100, 160] }],
  }),
});

/** The tofu workshop at midnight, and ten who are glad of the work. */
import {
  at,
  bust,
  card,
  cat,
  cel,
  changing,
  countryStove,
  crock,
  cutOut,
  type Drawing,
  dyed,
  ellipse,
  fill,
  glow,
  guest,
  hand,
  head,
  INK,
  ingot,
  ladle,
  line,
  live,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  skeleton,
  stack,
  steaming,
  tofu,
  upright,
  WOOD,
} from '../../../../kit/index.ts';

/** The stone, as large and pale as the moon: a trough, and on it what turns. Counted from the middle of the trough. */
const mill = stack(
  cel('M-290,0V84Q-250,190 0,190Q250,190 290,84V0z', '#8E97BC', {
    inside: line('M-286,60Q0,190 286,60', '#7680A8', 7),
  }),
  cel(ellipse(0, 0, 290, 104), '#C9CEE4'),
  fill(ellipse(0, 4, 262, 88), '#FFFDF2'),
  cel('M-204,-64V-10Q-190,58 0,58Q190,58 204,-10V-64z', '#D9D6CC', {
    inside: line('M-150,-20v46M-90,0v44M-30,8v44M30,8v44M90,0v44M150,-20v46', '#BDB8AC', 7),
  }),
  cel(ellipse(0, -66, 204, 70), '#FFF8E0', {
    inside: fill(ellipse(-96, -74, 34, 12) + ellipse(84, -40, 42, 14) + ellipse(96, -90, 22, 8), '#EFE4C0'),
  }),
  cel(ellipse(6, -72, 32, 12), '#4A4763', { line: 4 }),
  rod('M-186,-40L-300,-28', WOOD.rail, 16),
);
/** From here the bat hangs. */
const beam = cel('M-520,-366H520V-334H-520z', WOOD.rail, { inside: line('M-520,-344H520', WOOD.dark, 5) });
/**
 * Shared by both pictures of number 4, so that whoever comes to work is plainly the one who came
 * to the door. Pose and mood are left to each picture, because they are what changes between the
 * two.
 */
const jiangshi: PersonOptions = { as: 'courtier', skin: '#B9D8C0', colour: '#3F5FA8' };
/**
 * The mood here is a default: the first picture of number 7 sets 'scared' after the spread and so
 * replaces it, while the second keeps 'happy' and adds a shower cap. Anything put before the
 * spread would be overridden instead.
 */
const kid: PersonOptions = { age: 'child', skin: '#DDE3FA', hair: 'topknot', mood: 'happy' };
/**
 * The order makes the depth: who sits inside is drawn first, the crock covers the lower part, and
 * `more` lies in front of both. The beans of number 7 come in that way, so they float before the
 * child and not behind. With nothing more given, it is just the child in the crock.
 */
const jar = (who: Drawing, ...more: Drawing[]) => stack(who, crock(124), more);
/**
 * Its origin is the middle of the upper edge, so x and y name the point it hangs from. The
 * skeleton's pole runs at y -150 from -84 to 84, and the two skins at -58 and 58 start at -148,
 * just on the pole and well inside its ends.
 */
const skin = (x: number, y: number) => at(cel('M-20,0h40l4,76q-24,14 -48,0z', '#FFEFC4', { line: 3 }), x, y);
/**
 * The glow is laid down first, so it shines around the lantern and does not wash over it. Both
 * take the same size, which lets the bat's lamp be resized with one number.
 */
const lamp = (size: number) => stack(glow(size, '#FFD98A'), prop('red-paper-lantern', size));

/**
 * Steam first, then the bowl, then the surface of the milk, which has to come last or the white
 * bowl would hide it. The rim lies at y -16 and the steam starts at -26, so the wisps stand clear
 * above it. The origin is inside the bowl and not at its foot, which matters when it is put into a
 * hand.
 */
const soyMilk = stack(
  line('M-8,-26q-8,-12 0,-24M10,-26q-8,-12 0,-24', '#FFFFFF', 5),
  cel('M-36,-16H36Q32,24 0,24Q-32,24 -36,-16z', '#FFFFFF', { inside: line('M-36,0H36', '#7FB7E8', 6) }),
  fill(ellipse(0, -15, 30, 7), '#FFF3D6'),
);
/** Fresh milk on a lip, and what runs off it. */
const foam = stack(
  cel(
    'M0,-14Q22,-34 52,-10Q74,2 66,16Q58,22 52,14Q44,22 40,16V34Q34,44 28,34V14Q14,20 0,12Q-14,20 -28,14V26Q-34,36 -40,26V16Q-50,24 -58,14Q-74,16 -66,-2Q-22,-34 0,-14z',
    '#FFFFFF',
    { line: 4 },
  ),
);
/**
 * `size` is a factor and not a width: the rim is 72 wide, so 1.4 makes it about 101 for the ox,
 * and 1.7 about 122 under the skeleton.
 */
const bigBowl = (size: number) => at(soyMilk, 0, 0, { scale: size });
/**
 * Night and day come from the same call and differ in nothing but `time`, so the closing cut to
 * 'day' changes the light while walls and stove stay where they were. The room's own stove is left
 * out because the country stove takes its place at 790, 985; the other pieces of furniture are
 * dropped to keep the floor free. Move the stove here and it moves in both pictures.
 */
const kitchen = (time: 'night' | 'day') =>
  scene(
    place('countryHall.warm', {
      size: 'full',
      time,
      without: ['table', 'bed', 'lamp', 'stool', 'stove'],
      wall: '#C9B8A0',
    }),
    put(onFeet(countryStove({})), 790, 985),
  );

/**
 * Under `changing`, the numbers are those of `needs` and `runs` in the options, with a pair for
 * each: as they arrive, then at work. In `wall`, four shelves carry five pieces, and the fifth row
 * has three, shifted by 60 and without a shelf: 23 in all. `dark` lays three panes of 0.24 over
 * each other with holes growing by 46, so the light has a stepped edge: clear within 250 of the
 * middle, one pane at 270, and all three far outside, which together cover about 0.56.
 */
export default pictures('f23552', {
  bg: kitchen('night'),
  day: kitchen('day'),
  token: ingot(72),
  // As many of the three hundred as there is room for.
  wall: stack(
    [0, 1, 2, 3, 4].map((row) =>
      stack(
        Array.from({ length: 5 - (row > 3 ? 2 : 0) }, (_, i) =>
          at(tofu(88), -176 + i * 82 + (row > 3 ? 60 : 0), -34 - row * 66),
        ),
        row < 4 && cel(roundRect(-236, -76 - row * 66, 440, 14, 5), WOOD.rail, { line: 4 }),
      ),
    ),
  ),
  crows: stack(prop('rooster', 130, { y: -60 }), line('M-70,-104l-26,-14M-76,-84h-30M-70,-64l-26,14', '#FFFFFF', 8)),
  pays: guest('老板娘', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: '#E86A8C',
    mood: 'shock',
    look: 1,
    armsDo: [undefined, { to: [112, 190] }],
    holds: [undefined, at(ingot(124), 4, -44)],
  }),
  ox: guest('牛头', {
    animal: 'ox',
    outfit: 'apron',
    colour: '#3F8FC8',
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-84, 206] }, { to: [92, 144], goes: 'over' }],
    // No, thank you: a flat hand against the gold.
    holds: [at(hand('open', { skin: '#A2714B', size: 0.8 }), 0, 6, { turn: -96 }), at(bigBowl(1.4), 6, 34)],
  }),
  foam,
  // What the skeleton drinks runs out again, and the cat has a place under it.
  leak: stack(
    at(skeleton(), 0, 0, { scale: 1.35 }),
    at(foam, 0, -310, { scale: 0.7 }),
    line('M-8,-250V-30M12,-240V-30', '#FFFFFF', 9),
    at(bigBowl(1.7), 0, -20),
  ),
  laps: cat('sit', { coat: '#4A4468', mood: 'happy', wears: [['headband', '#FFFFFF']] }),
  sip: bigBowl(1.4),
  banner: card.whole(
    card.ground('night', '#3B3F8F'),
    head({ animal: 'ox', mood: 'happy' }),
    { x: 96, y: 104, scale: 1.15 },
    [foam, 96, 132, { scale: 0.96 }],
    [steaming(prop('bowl-with-spoon', 96)), 224, 122],
    [prop('ghost', 70), 262, 46],
  ),
  mill,
  /** Until a lamp hangs there one sees the stone, who pushes it, and the cold fire; of all others that they are there. */
  dark: stack(
    [0, 46, 92].map((more) =>
      cutOut(
        cutOut(
          fill(roundRect(-500, -875, 1000, 1750, 0), '#15103A', { opacity: 0.24 }),
          ellipse(292, 2, 66 + more / 3, 80 + more / 3),
        ),
        ellipse(-20, -120, 250 + more, 250 + more),
      ),
    ),
  ),
  // Behind the stove, with his day's work behind him.
  donkey: stack(
    cel('M-34,0Q-36,-40 -26,-66H26Q36,-40 34,0z', '#9A94A8'),
    [-1, 1].map((side) =>
      at(
        cel('M-12,0Q-20,-40 0,-66Q20,-40 12,0z', '#9A94A8', { inside: fill(ellipse(0, -28, 6, 20), '#E8B8C0') }),
        side * 24,
        -104,
        { turn: side * 16 },
      ),
    ),
    cel('M-38,-96Q-38,-126 0,-126Q38,-126 38,-96L30,-46Q26,-22 0,-22Q-26,-22 -30,-46z', '#B4AEC2', {
      inside: stack(
        fill(ellipse(0, -30, 36, 24), '#F0EBF5'),
        fill(ellipse(-10, -40, 4, 5) + ellipse(10, -40, 4, 5), INK),
      ),
    }),
    line('M-26,-84h16M10,-84h16M-8,-29q8,-5 16,0', INK, 5),
    cel('M-12,-128Q-4,-140 0,-126Q8,-142 14,-124L6,-104L-6,-104z', '#4A4458', { line: 4 }),
  ),
  /** Whoever is dead needs no shoes. */
  schoolboy: stack(
    [-18, 18].map((x) =>
      stack(rod(`M${x},-34V-12`, '#FBCBA6', 13), prop('ph:sneaker', 36, { x: x + 3, y: -8, tint: '#E8455E' })),
    ),
    cel('M-44,-30C-50,-140 50,-140 44,-30L26,-40L8,-28L-10,-40L-28,-28z', '#FFFFFF', {
      inside: fill(ellipse(-14, -84, 7, 9) + ellipse(14, -84, 7, 9), INK),
    }),
  ),
  halo: glow(620, '#FFF3C4'),
  beam,
  rooster: prop('rooster', 84),
  ma: guest('老板娘', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: '#E86A8C',
    mood: 'scared',
    armsDo: [{ to: [-74, 150] }, { to: [74, 150] }],
    tilt: 8,
  }),
  ...changing({
    1: [
      guest('牛头', { animal: 'ox', outfit: 'armour', mood: 'sleep', pose: 'floor' }),
      guest('牛头', { animal: 'ox', outfit: 'apron', colour: '#3F8FC8', mood: 'happy', pose: 'give', look: 1 }),
    ],
    2: [
      prop('ghost', 106),
      stack(
        [-30, 26].map((x) => at(tofu(58), x, -26)),
        cel('M-66,-40Q-30,-14 0,-22Q30,-14 66,-40Q76,46 0,52Q-76,46 -66,-40z', '#FFFFFF'),
        fill([ellipse(-16, 2, 6, 9), ellipse(16, 2, 6, 9)].join(''), INK),
        cel(ellipse(0, 24, 9, 6), '#FF86AE', { line: 3 }),
      ),
    ],
    3: [
      stack(
        prop('bone', 74, { x: -24, y: 18, turn: 20 }),
        prop('bone', 74, { x: 26, y: 20, turn: -40 }),
        prop('skull', 70, { y: -24 }),
        prop('bone', 60, { x: 0, y: 34 }),
      ),
      stack(
        at(skeleton(), 0, 0, { scale: 0.74 }),
        line('M-84,-150H84', INK, 13),
        line('M-84,-150H84', WOOD.rail, 6),
        skin(-58, -148),
        skin(58, -148),
      ),
    ],
    4: [
      stack(
        at(person({ ...jiangshi, pose: 'give', armsDo: ['give', 'give'], mood: 'doubt', shadow: false }), 0, -30, {
          scale: 0.56,
        }),
        line('M-30,-6q30,10 60,0M-22,6q22,8 44,0', '#8FA0C8', 5),
      ),
      stack(
        at(person({ ...jiangshi, pose: 'hold', mood: 'laugh', shadow: false }), 0, 0, { scale: 0.56 }),
        line('M0,-120V-10', INK, 17),
        line('M0,-120V-10', WOOD.rail, 9),
        cel('M-44,-34H44L32,12H-32z', '#C98A4E'),
        fill(ellipse(0, -34, 36, 9), '#FFF3C4'),
      ),
    ],
    5: [
      dyed(prop('fire', 84), '#6FE0F2'),
      stack(
        // No steam: somebody looks over it.
        cel('M-62,-78H62Q58,-14 0,-14T-62,-78z', '#6A6F92'),
        cel(ellipse(0, -78, 62, 13), '#FFF8E0'),
        prop('fire', 70, { y: 8 }),
        prop('fire', 46, { x: -38, y: 20 }),
        prop('fire', 46, { x: 38, y: 20 }),
      ),
    ],
    6: [
      cat('sit', { coat: '#4A4468', mood: 'smug', who: '黑猫' }),
      cat('reach', { coat: '#4A4468', who: '黑猫', wears: [['headband', '#FFFFFF']], holds: at(ladle(80), 8, -10) }),
    ],
    7: [
      jar(at(bust({ ...kid, mood: 'scared' }, 10), 0, -52, { scale: 0.56 })),
      jar(
        at(bust({ ...kid, wears: [['showerCap', '#FF86AE']] }, 40), 0, -60, { scale: 0.6 }),
        ...[-40, -14, 14, 40].map((x) => prop('beans', 36, { x, y: -60, line: 3 })),
      ),
    ],
    8: [
      at(prop('bat', 110), 0, 0, { turn: 180 }),
      stack(at(prop('bat', 110), 0, -66, { turn: 180 }), at(lamp(76), 0, 26)),
    ],
    9: [
      stack(
        at(upright('horse-face', { outfit: 'armour', pose: 'hold' }), 0, 0, { scale: 0.56 }),
        prop('world-map', 84, { x: -2, y: -84, turn: 180 }),
      ),
      stack(
        at(upright('horse-face', { outfit: 'delivery', pose: 'hold' }), 0, 0, { scale: 0.56 }),
        [0, 1].map((i) => at(tofu(74), 0, -56 - i * 40)),
      ),
    ],
    10: [
      live('ghost', { mood: 'scared', pose: 'eyes' }),
      live('ghost', {
        mood: 'happy',
        pose: 'wave',
        holds: [undefined, stack(glow(130, '#FFD98A'), prop('diya-lamp', 90))],
      }),
    ],
  }),
});

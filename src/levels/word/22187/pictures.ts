/** Backstage in the ghost ride after closing; the skeletons make room for a mother with spring onions. */
import {
  at,
  bust,
  card,
  cel,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * Shared by the duel, the closing ride and his head, so he remains the same man throughout; pose,
 * mood and look are added where he is used.
 */
const HR: PersonOptions = { hair: 'fringe', outfit: 'suit', colour: '#6C7BB8', wears: ['glasses'] };
/**
 * The greens are stacked first, so the bag hides whatever of them reaches below its rim. The
 * origin is the middle of that rim, at y 0, and the body hangs 70 below it. She carries it in the
 * first of her two `holds`, and the banner shows it once more by itself.
 */
const bag = stack(
  prop('leafy-green', 64, { x: -14, y: 0 }),
  line('M-26,-6L-40,-66M-8,-6L-10,-74M10,-6L22,-66', '#5CC94C', 11),
  cel(path`M-40,0H40L32,70H-32z`, '#FF9AB0', { inside: line('M-34,22H34M-32,44H32', '#FFFFFF', 6) }),
);
/** Those who are paid for being frightening. */
const MONSTERS: readonly PersonOptions[] = [
  { as: 'witch', sex: 'f' },
  { as: 'devil' },
  { outfit: 'onesie', colour: '#F4F0E0', skin: '#E9E4D0', wears: ['bandage'], hair: 'none' },
  { as: 'magician', skin: '#DDE3FA', hair: 'topknot' },
  { as: 'pirate' },
];
/**
 * A row of triangles, `width` apart with a gap of 8 between them. The sign of `height` gives the
 * direction: positive hangs down, negative stands up. In the upper row the first tooth runs from
 * -10 to 112 with its tip at 51,146, and the next begins at 120. The lower rows start at 800,
 * beneath the scene's edge at 780, so their bases are out of sight. The result is a list, which
 * the banner takes apart tooth by tooth.
 */
const teeth = (y: number, height: number, from: number, count: number, width: number) =>
  Array.from({ length: count }, (_, i) =>
    cel(path`M${from + i * width},${y}h${width - 8}l${-(width - 8) / 2},${height}z`, '#FFF6E3', { line: 6 }),
  );
/** The gate of the ghost ride: one stands in a monster's mouth, on its tongue. */
const mouth = stack(
  fill('M0,0H1000V780H0z', gradient(['#2E1F4F', '#6B2F5E'])),
  cel('M330,470Q500,430 690,470L960,800H60z', '#E8607A', {
    line: 7,
    inside: line('M505,450Q500,600 500,800', '#B83E5C', 9),
  }),
  line('M420,470L250,800M590,470L760,800', '#8A7A9C', 9),
  line('M395,520H610M360,590H645M318,670H690', '#5A3A5E', 9),
);
/** A car of the ride, with a face of its own, which looks `at` somebody; origin on the rails. */
const car = (at = 0) =>
  stack(
    [-110, 110].map((x) => cel(ellipse(x, -16, 26), '#43365C', { line: 6 })),
    cel('M-170,-150H170Q184,-60 140,-22H-140Q-184,-60 -170,-150z', '#3FA37A', { line: 6 }),
    cel(roundRect(-182, -168, 364, 30, 14), '#F2C14E', { line: 6 }),
    [-56, 56].map((x) =>
      stack(cel(ellipse(x, -104, 21), '#FFFFFF', { line: 5 }), fill(ellipse(x + at, -100, 8), '#2B1B33')),
    ),
    cel('M-70,-72H70Q40,-36 0,-36Q-40,-36 -70,-72z', '#2B1B33', { line: 5 }),
    [-40, -8, 24].map((x) => cel(path`M${x},-72h22l-11,18z`, '#FFF6E3', { line: 3 })),
  );

/** What stands behind him, question by question; the last one also shines in the dark. */
const HIDDEN = [
  prop('teddy-bear', 116),
  prop('lollipop', 110, { turn: -20 }),
  prop('mobile-phone', 104, { turn: -14 }),
  prop('video-game', 110),
  note(['59分'], { width: 124, height: 96, turn: -8 }),
  prop('socks', 110),
  prop('steaming-bowl', 112),
  prop('coat', 116),
  prop('bento-box', 112),
  stack(cel(ellipse(0, -12, 60), '#FFE9A0', { line: 0 }), prop('light-bulb', 78)),
];

/** What the game behind him lives on. */
const plug = framed(
  stack(line('M-44,-6H-26M-44,8H-26', '#C9CEDF', 7), cel(roundRect(-28, -20, 42, 42, 9), '#F2C14E', { line: 5 })),
  -52,
  -38,
  76,
  76,
);
/**
 * The cable is drawn twice along one path, yellow 6 over ink 13, which leaves 3.5 of outline on
 * both sides; a change to the path has to be made in both lines. Between the box, ending at -54,
 * and the start of the cable at -16 there is room for the plug, a separate picture because
 * index.ts moves it alone.
 */
const socket = stack(
  line('M-16,-14Q34,-30 60,-10T130,-40', INK, 13),
  line('M-16,-14Q34,-30 60,-10T130,-40', '#F2C14E', 6),
  cel(roundRect(-112, -34, 58, 42, 9), '#FFF6E3', { line: 5 }),
);

/** How each of them is afraid; whoever holds others stands before them. */
const FEAR: readonly PersonOptions[] = [
  { mood: 'shock', pose: 'cheeks' },
  { mood: 'cry', armsDo: [{ to: [-118, 206] }, { to: [118, 206] }] },
  { mood: 'scared', pose: 'cover' },
  { mood: 'scared', pose: 'ears' },
  { mood: 'shock', armsDo: [{ to: [-92, 286] }, { to: 'mouth' }] },
];
/**
 * `who` counts from 0 and picks from both lists, so MONSTERS and FEAR must keep the same order and
 * length: 3 is the one called `ghost4` elsewhere. Fear is spread after the costume and wins where
 * both set something; shadow, look and lean are the same for the five. An index past the end would
 * give a plain person without an error, since spreading undefined adds nothing.
 */
const afraid = (who: number, x: number, y: number) =>
  at(person({ ...MONSTERS[who], ...FEAR[who], shadow: false, look: -1, leans: 7 }), x, y);

/**
 * Both rivals have ten `whole` looks and HIDDEN has ten things, as many as index.ts has steps, so
 * a new question needs an entry in all three. `riders` and `train` are separate so that the scene
 * can put the car in front of the passengers. The car's pupils, moved by -11 with a radius of 8,
 * still fit into the whites of 21. `eyes` uses the coordinates of the full 1000 by 780 scene, and
 * its pupils shift by 5 inwards, so the two pairs look at each other.
 */
export default pictures('f22187', {
  bg: ownScene(
    mouth,
    teeth(-10, 156, -10, 8, 130),
    teeth(800, -120, -60, 3, 110),
    teeth(800, -120, 790, 3, 110),
    line('M400,-10V160M600,-10V160', '#B9A9D8', 7),
    at(plaque('鬼屋招聘', 46, { colour: '#F2C14E' }), 500, 176, { turn: -3 }),
  ),
  jobseeker: rival(
    'yanLi',
    { look: 1, holds: [bag, undefined] },
    {
      whole: [
        'hips calm',
        'cheeks calm',
        { pose: 'scold', mood: 'angry', holds: [bag, undefined] },
        'crossed calm',
        'hips doubt',
        { pose: 'run', mood: 'smug', holds: [undefined, undefined] },
        'up smug',
        { pose: 'give', mood: 'happy', holds: [bag, prop('steaming-bowl', 84)] },
        { pose: 'give', mood: 'calm', holds: [bag, prop('flatbread', 76)] },
        'hips calm',
      ],
    },
  ),
  hr: rival(
    '任适',
    { ...HR, look: -1 },
    {
      // One hand stays behind him, on what he hides.
      whole: [
        ...(['calm', 'shy', 'scared', 'scared', 'shock', 'shy', 'scared', 'cry', 'shock'] as const).map((mood) => ({
          mood,
          armsDo: [{ to: [-96, 150] }, 'hold'] as const,
        })),
        'cover scared',
      ],
    },
  ),
  car: stack(car(), at(note(['录用'], { width: 96, height: 66, turn: -5 }), 110, -176)),
  ...Object.fromEntries(
    MONSTERS.map((look, i) => [`ghost${i + 1}`, person({ ...look, shadow: false, mood: 'scared', look: -1 })]),
  ),
  /** All in one car, and as far from her as it goes; only the examiner wants to be comforted. */
  ride: ownScreen(
    '#2E1F4F',
    at(mouth, -150, 420, { scale: 1.3 }),
    fill(ellipse(372, 880, 330, 420), '#F2C46A'),
    fill(ellipse(372, 880, 290, 376), '#FFDD8A'),
    teeth(400, 190, 60, 7, 140),
    prop('bat', 92, { x: 740, y: 700, turn: 14 }),
  ),
  riders: stack(
    [3, 4].map((who, i) => afraid(who, i * 190 - 95, -130)),
    [0, 2, 1].map((who) => afraid(who, who * 168 - 168, 0)),
  ),
  train: at(car(-11), 0, 0, { scale: 1.32 }),
  boss: guest('任适', {
    ...HR,
    armsDo: ['cheeks', 'cheeks'],
    mood: 'cry',
    look: -1,
    tilt: -12,
    shadow: false,
  }),
  mum: live('yanLi', {
    mood: 'angry',
    look: 1,
    holds: [bag, undefined],
    armsDo: ['hold', { to: [118, 208], goes: 'over' }],
  }),
  plug,
  socket,
  head1: head(LOOKS.yanLi),
  head2: head(HR),
  eyes: stack(
    [310, 720].map((x, i) =>
      fill(ellipse(x - 24, 410, 15, 19) + ellipse(x + 24, 410, 15, 19), i ? '#FFFFFF' : '#FFE9A0'),
    ),
    fill(
      [310, 720]
        .map((x, i) => ellipse(x - 24 + (i ? -5 : 5), 412, 6, 8) + ellipse(x + 24 + (i ? -5 : 5), 412, 6, 8))
        .join(''),
      '#2B1B33',
    ),
  ),
  ...Object.fromEntries(HIDDEN.map((thing, i) => [`hid${i + 1}`, thing])),
  banner: card.plain(
    '#4A3A72',
    ...teeth(-8, 52, -20, 6, 62).map((tooth) => [tooth, 0, 0] as const),
    [bust({ ...MONSTERS[0], mood: 'scared', look: 1, shadow: false }, 60), 52, 192, { scale: 0.62 }],
    [bust({ ...MONSTERS[3], mood: 'scared', look: -1, shadow: false }, 60), 252, 192, { scale: 0.66 }],
    [bust({ ...LOOKS.yanLi, mood: 'calm', shadow: false }, 60), 151, 190, { scale: 0.8 }],
    [bag, 196, 160, { scale: 0.56 }],
  ),
});

/** The galley of a space station: the Earth in the window, and one last jar. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Suit and legs have one colour, so they read as one piece. The same options make her talk, fly
 * and appear on the banner. No shadow is cast, as there is no single floor to cast it on.
 */
const SHE: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  outfit: 'worker',
  colour: '#F4F2FA',
  legs: '#F4F2FA',
  shadow: false,
};
/**
 * Cut like hers, and told apart by hair and colour. The scene turns him upside down; nothing here
 * does.
 */
const HE: PersonOptions = { hair: 'fringe', outfit: 'worker', colour: '#FFB54A', legs: '#FFB54A', shadow: false };
/**
 * Separate from the glass because the closing picture shows the two flying apart.
 */
const lid = cel(roundRect(-42, -12, 84, 24, 8), '#FFD75E');
/**
 * Open at the top when used alone. In the orbit a dark ellipse is laid over its mouth, at the
 * height where the lid would sit.
 */
const glass = stack(
  cel('M-40,-30C-54,-10 -54,44 -40,56H40C54,44 54,-10 40,-30z', '#D9352A', {
    inside: fill(ellipse(-20, 10, 7) + ellipse(16, 30, 8) + ellipse(20, -6, 5), '#FFB03A'),
  }),
  cel(roundRect(-32, -8, 64, 40, 5), '#FFF6E3', { line: 4 }),
  at(words('辣', 32, { colour: '#D9352A' }), 0, 12),
);
/**
 * At -40 the lid reaches from -52 to -28 and covers the rim of the glass at -30. The whole jar
 * lies nearly even around its origin, from -52 to 56, so the half turn in the level leaves it
 * hanging in the same place.
 */
const jar = stack(glass, at(lid, 0, -40));
/** A round tube whose floor and ceiling are the same. */
const deck = stack(
  cel('M-20,0H1020V-96H-20z', '#7F8FC4', { inside: line('M0,-30H1000', '#5F6FA8', 8) }),
  [90, 910].map((x) => cel(roundRect(x - 70, -84, 140, 44, 10), '#5F6FA8', { line: 4 })),
  cel(roundRect(240, -22, 520, 26, 8), '#FFD75E', { line: 5 }),
);
/**
 * The deck is painted twice, once at 0,780 and once turned by 180 at 1000,0. The turn sends x from
 * 0 to 1000 back to 1000 to 0 and the height upwards into 0 to 96, which makes a ceiling of the
 * floor. The bowl of rice has its double up there as well.
 */
const station = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#C9D3EA', '#E8EEFA'])),
  line('M0,250H1000M0,540H1000M250,100V680M750,100V680', '#B3BFDD', 7),
  cel(ellipse(500, 600, 142), '#EEF3FC'),
  cel(ellipse(500, 600, 122), '#1F2350'),
  prop('globe-showing-asia-australia', 196, { x: 500, y: 600 }),
  at(deck, 0, 780),
  at(deck, 1000, 0, { turn: 180 }),
  prop('cooked-rice', 60, { x: 430, y: 742 }),
  prop('cooked-rice', 60, { x: 570, y: 124, turn: 180 }),
);
/**
 * The signs are drawn around the same origin and placed on the same spot, so each has to fit the
 * pane: from -96 to 96 across and from -66 to 60 down.
 */
const screen = stack(
  line('M-60,-78V-150M60,-78V-150', '#5F6FA8', 10),
  cel(roundRect(-112, -82, 224, 164, 14), '#3D4474'),
  cel(roundRect(-96, -66, 192, 126, 8), '#E9F7EE', { shift: [0, 0], line: 5 }),
);
/**
 * The red of whatever a sign is really about. The size depends on the text: 74 in `label`, 50 for
 * the last sign, which has two lines.
 */
const big = (text: string, size = 58) => words(text, size, { colour: '#E0342A' });
/**
 * The reading goes above and what it stands on below. The small caption is at 42, near the lower
 * edge of the pane.
 */
const label = (text: string, what: string) => stack(at(big(text, 74), 0, -10), at(words(what, 24), 0, 42));
/**
 * Its caption is at 42 like that of `label`, so the words keep their height when one sign follows
 * another.
 */
const icon = (picture: string, what: string) => stack(prop(picture, 78, { y: -20 }), at(words(what, 24), 0, 42));
/** The right way up, as she sees them. */
const SIGNS = [
  label('9勺', '瓶上标签'),
  icon('thumbs-down', '高远'),
  stack(
    cel(ellipse(0, -6, 46), '#FBCBA6'),
    fill(ellipse(-16, -16, 6) + ellipse(16, -16, 6), '#3D2436'),
    line('M-22,6Q0,30 22,6', '#3D2436', 7),
    line('M-40,-34Q0,-66 40,-34', '#3D2436', 11),
  ),
  stack(
    cel(ellipse(0, -4, 54), '#FFFFFF'),
    fill(ellipse(0, -48, 5) + ellipse(0, 40, 5) + ellipse(-44, -4, 5) + ellipse(44, -4, 5), '#3D2436'),
    line('M0,-4V-28', '#3D2436', 11),
    line('M0,-4V-42', '#E0342A', 6),
  ),
  label('甲', '盖子上'),
  label('8勺', '高远欠云朵'),
  icon('down-arrow', '辣酱'),
  label('干', '墙上牌子'),
  label('21天', '离回家'),
  stack(at(words('瓶口朝谁', 38), 0, -26), at(big('归谁', 50), 0, 26)),
];

/** The sauce has found its orbit: half of it before the Earth, half of it behind. */
const ring = (front: boolean) =>
  stack(
    rod(front ? 'M-334,0A334,120 0 0 0 334,0' : 'M-334,0A334,120 0 0 1 334,0', '#E8402F', front ? 46 : 30, { line: 5 }),
    line(front ? 'M-300,42A334,120 0 0 0 120,104' : 'M-250,-84A334,120 0 0 1 200,-100', '#FF9B6A', front ? 9 : 6),
    // Drops that fly beside it, and what floats in it.
    [0.12, 0.3, 0.47, 0.66, 0.86].map((share, i) => {
      // The front half uses angles from 0 to 180 degrees, where the sine is positive and y points
      // down; adding half a turn moves the back half up. A share of 0.47 gives about 31,119 in
      // front and -31,-119 behind.
      const turn = share * Math.PI + (front ? 0 : Math.PI);
      // 334 and 120 are the radii of the arcs above. Change them together, or the peppers leave
      // the stream.
      const [x, y] = [Math.cos(turn) * 334, Math.sin(turn) * 120];
      // Drops are pushed a little outwards, with radii of 8, 12 and 16 in turn. Peppers are
      // smaller behind the Earth, which gives the ring its depth.
      return stack(
        cel(ellipse(x * 1.04 + 20, y * 1.1 + (front ? 40 : -30), 8 + (i % 3) * 4), '#E8402F', { line: 4 }),
        prop('hot-pepper', front ? 74 : 48, { x, y, turn: i * 67 }),
      );
    }),
  );
/**
 * Spread after SHE and HE, so it adds to their looks. `as const` keeps the words as literals; as
 * plain strings they would not fit the options.
 */
const hungry = { mood: 'laugh', armsDo: ['up', 'up'], legsDo: ['run', 'run'] } as const;
/** Ground control looks on from its screen. */
const ground = (thing: Drawing) =>
  stack(at(head({ hair: 'crew', mood: 'shock', wears: ['headphones'] }), -34, 2, { scale: 0.62 }), thing);
/**
 * The order makes the orbit: back half, Earth, front half. Both halves share the centre 500,880
 * and the turn of -16, or they would not meet at the ends. The Earth has a radius of about 165 and
 * the ring a short one of 120, so the back half vanishes behind it and comes out at the sides.
 */
const orbit = ownScreen(
  '#C9D3EA',
  [620, 530, 440].map((size, i) =>
    cel(ellipse(500, 880, size, size * 1.06), ['#D6DEF1', '#E4EAF8', '#F1F5FD'][i] ?? ''),
  ),
  line('M500,300V500M500,1260V1460M60,880H130M870,880H940', '#B3BFDD', 10),
  cel(ellipse(500, 880, 318), '#EEF3FC'),
  cel(ellipse(500, 880, 292), '#1F2350'),
  at(specks(34, 380, 380, { colour: '#FFF6D0' }), 310, 690),
  at(ring(false), 500, 880, { turn: -16 }),
  prop('globe-showing-asia-australia', 330, { x: 500, y: 880 }),
  at(ring(true), 500, 880, { turn: -16 }),
  // Open, and what was in it is on its way.
  at(stack(glass, cel(ellipse(0, -32, 38, 13), '#8A1F1A', { line: 5 })), 776, 1180, { turn: -32, scale: 1.3 }),
  at(lid, 660, 1290, { turn: 24, scale: 1.2 }),
  at(stack(screen, ground(prop('cooked-rice', 66, { x: 50, y: 22 }))), 290, 560, { scale: 1.1 }),
);

/**
 * The list counts from 0 and the steps from 1, so SIGNS[0] becomes sign1, and sign0 is the
 * greeting before the first question. Each speaker has four looks, which the level picks with the
 * digits 0 to 3. Both look to the same side here; turned by 180 in the scene, he faces her.
 */
export default pictures('f22271', {
  bg: station,
  screen,
  sign0: ground(at(words('喂？', 30), 50, 6)),
  ...Object.fromEntries(SIGNS.map((sign, i) => [`sign${i + 1}`, sign])),
  girl: rival('云朵', { ...SHE, look: 1 }, { whole: ['give smug', 'think doubt', 'point happy', 'hips wink'] }),
  boy: rival('高远', { ...HE, look: 1 }, { whole: ['hips smug', 'hold happy', 'crossed doubt', 'think calm'] }),
  jar,
  orbit,
  sheFlies: guest('云朵', { ...SHE, ...hungry, holds: [undefined, prop('cooked-rice', 84)] }),
  heFlies: guest('高远', { ...HE, ...hungry, holds: [prop('cooked-rice', 84), undefined] }),
  head1: head(SHE),
  head2: head(HE),
  banner: poster(
    '#1F2350',
    'night',
    [head({ ...SHE, mood: 'smug', look: 1 }), 62, 112, { scale: 0.9 }],
    [head({ ...HE, mood: 'smug', look: 1 }), 240, 78, { scale: 0.9, turn: 180 }],
    [jar, 151, 96, { scale: 0.95, turn: 10 }],
  ),
});

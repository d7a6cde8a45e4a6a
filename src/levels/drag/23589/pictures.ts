/** A lit bus shelter in the rain after a small quarrel: behind each of the two a fogged pane, and beside them an advertisement. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  headOf,
  LOOKS,
  line,
  live,
  ownScreen,
  path,
  penguin,
  pictures,
  prop,
  rod,
  roundRect,
  stack,
  standIn,
  theirs,
  words,
} from '../../../../kit/index.ts';
import { kneeling, thoughts } from './thoughtsPictures.ts';

const FRAME = '#2E8C8A';
/**
 * Scatters 46 strokes without randomness, so the picture comes out the same each time. The steps
 * 197 and 131 wrap at the width and height: for a box of 1000 by 1100, stroke 6 starts 182 across
 * (1182 % 1000) and 786 down. Strokes run 8 left and 44 down, so they may leave the box a little.
 */
const rain = (x: number, y: number, w: number, h: number) =>
  line(
    Array.from({ length: 46 }, (_, i) => path`M${x + ((i * 197) % w)},${y + ((i * 131) % h)}l-8,44`).join(''),
    '#8FA2E8',
    3.5,
    { opacity: 0.55 },
  );
/**
 * The height works out as 30 - top, which keeps the lower edge at y = 30 however high the roof
 * hangs: top -306 gives 336, top -416 gives 446.
 */
const pane = (x: number, top: number) =>
  cel(roundRect(x, top, 268, 336 - (top + 306), 10), '#C9DCF3', {
    inside: stack(
      fill(path`M${x},${top}h90l-70,340h-20z`, '#E1ECFA'),
      fill(ellipse(x + 200, 30, 120, 34), '#B4CBEA'),
      line(path`M${x + 24},-40v60M${x + 250},-90v70M${x + 226},-20v40`, '#AAC3E6', 5),
    ),
  });
/** The shelter, its seat at 244 and the ground at 336; `top` is where its roof hangs. */
const shelter = (top: number, poster: Drawing, onPanes?: Drawing) =>
  stack(
    fill(path`M-500,${top - 400}h1000V336h-1000z`, '#2B2D6E'),
    fill('M-500,336h1000v700h-1000z', '#454C93'),
    fill(ellipse(-250, 372, 150, 14) + ellipse(130, 392, 190, 16), '#6F7CC8'),
    rain(-500, top - 400, 1000, 1100),
    fill(path`M-384,${top}H384V336H-384z`, '#5566AE'),
    pane(-364, top + 24),
    pane(-84, top + 24),
    onPanes,
    rod(path`M-376,${top}V336M-90,${top}V250M192,${top}V336M376,${top}V336`, FRAME, 9),
    cel(roundRect(204, top + 24, 162, 306 - top, 10), '#FFF3C4'),
    clipTo(at(poster, 285, 0), path`M212,${top + 32}h146v${290 - top}h-146z`),
    cel(path`M-400,${top + 8}V${top - 22}Q0,${top - 52} 400,${top - 22}V${top + 8}z`, FRAME),
    cel(roundRect(-330, top + 2, 470, 12, 6), '#FFF3B0', { line: 3 }),
    cel(roundRect(-366, 244, 552, 24, 8), '#C98A4E'),
    rod('M-300,270V334M120,270V334', '#8E9BB8', 8),
  );
/**
 * Drawn 180 wide around x = 0, wider than the 146 that shelter leaves open for it, so its side
 * edges are cut away once it is moved to x = 285. Only the small second line of writing differs
 * between callers.
 */
const ice = (text: string) =>
  stack(
    fill('M-90,-400H90V330H-90z', '#8FD3F4'),
    fill('M-90,60L-40,-10L0,50L50,-30L90,40V330H-90z', '#DDF3FF'),
    fill('M-90,230Q0,200 90,230V330H-90z', '#FFFFFF'),
    at(words('南极', 50, { colour: C.red }), 0, -234),
    at(words(text, 28, { colour: '#2F4A94' }), 0, -186),
  );
/** Knees it has. */
const leg = (d: string) => [rod(d, '#F7A52E', 26)];
/**
 * At 34 across it is wider than the leg's 26, so the bend shows although both have the same
 * colour.
 */
const knee = (x: number, y: number) => fill(ellipse(x, y, 17), '#F7A52E');
/**
 * The penguin is cut off at y = -18, which the scale of 0.82 brings to about -15. The dark piece
 * after it reaches from -34 to 8 and hides that cut, and the long legs start from there. Change
 * the scale or the cut and check that the edge stays covered.
 */
const seated = stack(
  prop('chopsticks', 120, { x: 170, y: -206, turn: -10 }),
  at(clipTo(penguin({ look: -1, flippers: [4, 128] }), 'M-200,-340H200V-18H-200z'), 0, 0, { scale: 0.82 }),
  cel('M-66,-34Q0,-16 66,-34Q74,6 36,8H-36Q-74,6 -66,-34z', '#3A4266'),
  leg('M30,0L20,30V72'),
  cel(ellipse(8, 80, 36, 13), '#F7A52E'),
  leg('M-10,0L-62,-18L-74,40'),
  cel(ellipse(-90, 48, 36, 13), '#F7A52E'),
  knee(-62, -18),
  prop('closed-umbrella', 150, { x: 150, y: 124, turn: -46 }),
);
/**
 * Goes into the poster on top of the ice, so it is shifted and clipped along with it.
 */
const standing = at(penguin({ look: -1 }), 0, 262, { scale: 0.66 });
/** His sleeve has been outside the umbrella. */
const wet = fill(ellipse(0, 0, 70, 90), '#C9641A');
/**
 * Two separate drops in one path, sharing fill and outline.
 */
const drips = cel('M-8,-44q-20,32 0,35q20,-3 0,-35zM10,-6q-16,26 0,29q16,-3 0,-29z', '#8FDBFF', { line: 3.5 });
/** One bowl over both panes, with a finger: noodles on chopsticks and half an egg. */
const finger = (d: string, width = 13) => line(d, '#2F4A94', width);
/**
 * Drawn around its own origin and then moved to x = -90, where the post between the panes stands.
 * Its rim runs from -256 to 76 and so crosses both panes. As shelter's `onPanes` it comes after
 * the glass and before the posts.
 */
const big = at(
  stack(
    finger('M-166,0H166Q156,128 66,136H-66Q-156,128 -166,0z', 15),
    finger('M-112,60q28,-20 56,0t56,0t56,0t56,0'),
    [-78, -50, -22, 22].map((x) => finger(path`M${x},-112q-16,28 0,56t0,54`, 11)),
    finger('M-190,-150L70,-100M-196,-122L66,-82'),
    finger('M62,-2Q62,-58 104,-58T146,-2'),
    fill(ellipse(104, -20, 18), '#2F4A94'),
    finger('M-40,-160q-16,-18 0,-36t0,-36M30,-150q-16,-18 0,-36t0,-36', 11),
  ),
  -90,
  -176,
);

/**
 * The thoughts are spread in under their piece numbers, so thought 7 becomes picture '7' and needs
 * no entry of its own. The closing shelter has its roof at -440 instead of -330, which makes its
 * panes 110 taller. In `both2` one arm aims at a shoulder computed from the other's look plus a
 * fixed offset, not from where the scene puts her, so moving either actor means adjusting that
 * offset.
 */
export default pictures('f23589', {
  wall: framed(
    stack(shelter(-330, stack(ice('有人等你'), standing)), cel(ellipse(-90, 26, 10), '#F2C14E', { line: 4 })),
    -500,
    -400,
    1000,
    800,
  ),
  umbrella: prop('closed-umbrella', 176, { turn: 44 }),
  drips,
  nuo: live('chengNuo', { pose: 'sit', mood: 'calm', look: -1, bears: { leftArm: wet } }),
  xu: live('xuKe', { pose: 'sit', mood: 'doubt', look: 1 }),
  ...Object.fromEntries(Object.entries(thoughts).map(([id, drawing]) => [id, standIn(drawing)])),
  noodles: ownScreen(at(shelter(-440, ice('马上回来'), big), 500, 900)),
  both1: live('chengNuo', { pose: 'sit', mood: 'laugh', look: 1, armsDo: ['up', undefined] }),
  both2: live('xuKe', {
    pose: 'sit',
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: theirs(LOOKS.chengNuo, 'rightShoulder', [-120, -30]) }, { to: [106, 128] }],
  }),
  knees: seated,
  banner: card.plain(
    stack(fill('M0,0H400V300H0z', '#C9DCF3'), fill('M0,0H120L40,300H0z', '#E1ECFA')),
    [kneeling, 166, 78, { scale: 1.4 }],
    [centred(headOf({ ...LOOKS.chengNuo, mood: 'calm', look: -1 })), 56, 154, { scale: 0.84 }],
    [centred(headOf({ ...LOOKS.xuKe, mood: 'doubt', look: 1 })), 258, 154, { scale: 0.84 }],
  ),
});

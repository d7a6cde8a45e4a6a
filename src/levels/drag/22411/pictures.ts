/** A wall with empty frames, and everybody who lives in the house. */
import {
  at,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  ladder,
  line,
  live,
  ownScreen,
  path,
  pictures,
  prop,
  roundRect,
  stack,
} from '../../../../kit/index.ts';
import { grab, leftIn, seenIn, whole } from './groupPictures.ts';
import { HUNG, PLACES, WINDOW } from './places.ts';

/** Wallpaper with stripes, larger than the window on all sides. */
function wall() {
  // Both sizes are used halved, so the wall lies around its own middle: x from -505 to 505, y from
  // -480 to 480.
  const [width, height] = [1010, 960];
  // One stripe every 74, each 36 wide: the first starts at -505, the last at 457 and ends at 493.
  // A wider wall needs more of them.
  const stripes = Array.from({ length: 14 }, (_, i) =>
    fill(path`M${i * 74 - width / 2},${-height / 2}h36v${height}h-36z`, '#FFFFFF', { opacity: 0.22 }),
  );
  const ground = fill(
    path`M${-width / 2},${-height / 2}h${width}v${height}h${-width}z`,
    gradient(['#CFC3EE', '#BFB1E4']),
  );
  const floor = stack(
    fill(path`M${-width / 2},424h${width}v60h${-width}z`, '#B98A6A'),
    line(path`M${-width / 2},420h${width}`, '#FFF6E6', 14),
  );
  return framed(stack(ground, stripes, floor), -width / 2, -height / 2, width, height);
}

const [w, h] = WINDOW;
/**
 * The cords come first, so the wood covers their ends at -88; its upper edge is at -94. The paper
 * lies 13 inside it, 140 by 162.
 */
const empty = stack(
  line('M0,-102L-34,-88M0,-102L34,-88', '#7A4632', 4),
  cel(roundRect(-w / 2, -h / 2, w, h, 6), '#E0A25E'),
  fill(roundRect(13 - w / 2, 13 - h / 2, w - 26, h - 26, 4), '#EFDDBB'),
);
/**
 * Neighbours' limbs are clipped to the paper, so none lies across the wood. The scale is that of
 * the hung picture, which therefore covers the empty frame exactly.
 */
const waiting = (id: string): Drawing =>
  at(stack(empty, clipTo(leftIn(id), roundRect(13 - w / 2, 13 - h / 2, w - 26, h - 26, 4))), 0, 0, {
    scale: HUNG.scale,
  });
/**
 * A pile for the runner's hand: each frame lies 9 further right and up than the one before, and
 * the turn goes from -12 to 8.
 */
const frames = stack(
  [0, 1, 2, 3, 4].map((i) =>
    at(
      stack(
        cel(roundRect(-60, -68, 120, 136, 6), '#E0A25E'),
        cel(roundRect(-44, -52, 88, 104, 4), '#CFC3EE', { line: 4 }),
      ),
      i * 9,
      -i * 9,
      { turn: i * 5 - 12 },
    ),
  ),
);

/**
 * Each place gives two pictures, so 14 becomes "14" with its people and "back14" without. The
 * scene asks for the others by these names. In the closing, the whole photograph and the grabbing
 * arm share 440, 704 and the scale 0.8; move one alone and the arm comes off its shoulder.
 */
export default pictures('f22411', {
  wall: wall(),
  ...Object.fromEntries(
    Object.keys(PLACES).flatMap((id) => [
      [id, at(seenIn(id), 0, 0, { scale: HUNG.scale })],
      [`back${id}`, waiting(id)],
    ]),
  ),
  nail: stack(cel(ellipse(0, 0, 11), '#C9D3E2'), fill(ellipse(-3, -3, 4), '#FFFFFF')),
  gecko: prop('lizard', 96, { turn: -60 }),
  fang: live('landlady', {
    mood: 'shock',
    look: 1,
    armsDo: [{ to: 'hair' }, undefined],
    holds: [undefined, prop('hammer', 90, { turn: -30 })],
  }),
  ladder: ladder({ height: 520, lean: 0 }),
  shards: stack(
    at(
      stack(
        cel(roundRect(-60, -68, 120, 136, 6), '#E0A25E'),
        cel(roundRect(-44, -52, 88, 104, 4), '#CFC3EE', { line: 4 }),
      ),
      0,
      -40,
      { turn: 68 },
    ),
    [
      [-92, -8, 20],
      [-46, 6, 130],
      [14, 4, 70],
      [66, -2, 200],
      [104, 8, 300],
      [40, -34, 10],
      [-20, -48, 250],
    ].map(([x = 0, y = 0, turn]) => at(cel('M-20,14L-4,-22L22,10z', '#DFF4FF', { line: 4 }), x, y, { turn })),
  ),
  photo: ownScreen(
    gradient(['#CFC3EE', '#BFB1E4']),
    fill(Array.from({ length: 14 }, (_, i) => path`M${i * 74},0h36v1750h-36z`).join(''), '#FFFFFF', { opacity: 0.22 }),
    fill('M0,1240H1000V1750H0z', '#B98A6A'),
    line('M0,1236H1000', '#FFF6E6', 14),
    at(whole, 440, 704, { scale: 0.8 }),
  ),
  grab: at(grab, 440, 704, { scale: 0.8 }),
  runner: live('thief', { side: 'right', pose: 'run', mood: 'shock', holds: [undefined, frames] }),
  banner: card.plain(
    card.ground('plain', '#BFB1E4'),
    [seenIn('27'), 77, 90, { scale: 0.9 }],
    [seenIn('28'), 226, 90, { scale: 0.9 }],
  ),
});

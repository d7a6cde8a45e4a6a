/** A wall with empty frames, and everybody who lives in the house. */
import {
  at,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  live,
  path,
  pictures,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { seenIn, whole } from './groupPictures.ts';
import { PLACES, WINDOW } from './places.ts';
import { HINTS } from './texts.ts';

/** Wallpaper with stripes, larger than the window on all sides. */
function wall() {
  const [width, height] = [1010, 960];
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
const empty = stack(
  line('M0,-102L-34,-88M0,-102L34,-88', '#7A4632', 4),
  cel(roundRect(-w / 2, -h / 2, w, h, 6), '#E0A25E'),
  fill(roundRect(13 - w / 2, 13 - h / 2, w - 26, h - 26, 4), '#EFDDBB'),
  // Somebody has hung here for years.
  fill('M-52,82Q-50,34 -16,30V18A34,38 0 1,1 16,18V30Q50,34 52,82z', '#3D2436', { opacity: 0.11 }),
);
const waiting = (id: string): Drawing => {
  const lines = (HINTS[id] ?? '').split('\n');
  return stack(
    empty,
    lines.map((text, i) => at(words(text, 25), 0, (i - (lines.length - 1) / 2) * 34)),
  );
};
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

export default pictures('f22411', {
  wall: wall(),
  ...Object.fromEntries(
    Object.keys(PLACES).flatMap((id) => [
      [id, seenIn(id)],
      [`back${id}`, waiting(id)],
    ]),
  ),
  nail: stack(cel(ellipse(0, 0, 11), '#C9D3E2'), fill(ellipse(-3, -3, 4), '#FFFFFF')),
  gecko: prop('lizard', 96, { turn: -60 }),
  whole,
  runner: live('thief', { side: 'left', pose: 'run', mood: 'smug', holds: [undefined, frames] }),
  banner: card.plain(
    card.ground('plain', '#BFB1E4'),
    [seenIn('27'), 77, 90, { scale: 0.9 }],
    [seenIn('28'), 226, 90, { scale: 0.9 }],
  ),
});

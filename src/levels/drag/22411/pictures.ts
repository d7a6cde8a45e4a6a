/** A wall with empty frames, and everybody who lives in the house. */
import type { CastName } from '../../../../kit/cast/index.ts';
import {
  at,
  cel,
  ellipse,
  fill,
  framed,
  gradient,
  LOOKS,
  line,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { bust, type PersonOptions } from '../../../../kit/people/index.ts';
import { photo } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const SIZE = { width: 126, height: 142 };
const portrait = (who: CastName, mood: PersonOptions['mood'], colour: string) =>
  photo(bust({ ...LOOKS[who], mood }, 46), { ...SIZE, colour });

/** Wallpaper with stripes, larger than the window on all sides. */
function wall() {
  const [width, height] = [1010, 960];
  const stripes = Array.from({ length: 14 }, (_, i) =>
    fill(`M${i * 74 - width / 2},${-height / 2}h36v${height}h-36z`, '#FFFFFF', { opacity: 0.22 }),
  );
  const ground = fill(`M${-width / 2},${-height / 2}h${width}v${height}h${-width}z`, gradient(['#CFE6DC', '#B9D8CC']));
  return framed(stack(ground, stripes), -width / 2, -height / 2, width, height);
}

const frame = stack(
  line('M0,-96L-34,-70M0,-96L34,-70', '#7A4632', 4),
  cel(roundRect(-66, -74, 132, 148, 8), '#E0A25E', { line: 5 }),
  fill(roundRect(-54, -62, 108, 124, 4), '#F6E7C8'),
  fill(roundRect(-54, -62, 108, 124, 4), '#3D2436', { opacity: 0.12 }),
  // Somebody has hung here for years.
  fill('M-40,62Q-38,16 -12,14V4A25,28 0 1,1 12,4V14Q38,16 40,62z', '#3D2436', { opacity: 0.13 }),
);

export default pictures('f22411', {
  tag: stack(
    cel('M-34,-16H24L38,0L24,16H-34z', '#FFCB3D', { line: 4 }),
    fill(ellipse(25, 0, 4), '#3D2436'),
    at(words('按天', 22), -7, 0),
  ),
  wall: wall(),
  frame,
  3: portrait('chengNuo', 'smug', '#FFE0B8'),
  5: portrait('xuKe', 'wink', '#E5DAFF'),
  8: portrait('chengGuo', 'laugh', '#CFEFFF'),
  10: portrait('yanLi', 'smug', '#D5F2EC'),
  12: portrait('grandma', 'happy', '#FBE0F2'),
  14: portrait('grandpa', 'happy', '#E3ECF7'),
  16: portrait('heManyi', 'smug', '#FFDCE2'),
  19: portrait('boss', 'laugh', '#DCE2F5'),
  21: portrait('landlady', 'smug', '#DDF3D6'),
  23: portrait('rider', 'happy', '#E9DFFF'),
  25: portrait('doctor', 'calm', '#DFF3FA'),
  27: portrait('thief', 'shy', '#E4DCEE'),
  28: portrait('duanAn', 'doubt', '#F3E2CC'),
  30: photo(prop('cat-face', 88), { ...SIZE, colour: '#FFE9C4' }),
  banner: card.plain(
    '#9CCFBE',
    [photo(bust({ ...LOOKS.yanLi, mood: 'shock' }, 46), { ...SIZE, colour: '#D5F2EC', turn: -4 }), 58, 84],
    [photo(bust({ ...LOOKS.landlady, mood: 'angry' }, 46), { ...SIZE, colour: '#DDF3D6', turn: 5 }), 246, 80],
    [photo(prop('cat-face', 92), { ...SIZE, colour: '#FFE9C4', turn: 27 }), 152, 116, { scale: 1.08 }],
  ),
});

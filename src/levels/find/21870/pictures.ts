import {
  arm,
  at,
  C,
  cast,
  cel,
  ellipse,
  fill,
  line,
  live,
  onSurface,
  path,
  prop,
  roundRect,
  stack,
  steaming,
} from '../../../../kit/index.ts';
import { bed, desk, picture, place, put, rug, scene, tableLamp, wardrobe } from '../../../../kit/places/index.ts';
import { certificate, note, slipper } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** Folded as neatly as a block of tofu. */
const quilt = stack(
  cel(path`M-66,-18L-46,-52H46L66,-18V34Q66,44 56,44H-56Q-66,44 -66,34z`, '#FFE9BC'),
  fill(path`M-62,-18L-44,-48H44L62,-18z`, '#FFF6E3'),
  line(path`M-62,12H62`, '#E0B060', 4),
);
const longJohns = cel(path`M-34,-44Q0,-52 34,-44L38,46Q26,52 12,46L2,-14L-10,46Q-26,52 -38,46z`, '#F0717E', {
  inside: line(path`M-34,-34Q0,-42 34,-34`, '#C94A5C', 5),
});
const steam = line('M-10,-40q-8,-10 0,-20t0,-20M10,-40q-8,-10 0,-20t0,-20', '#FFFFFF', 6, { opacity: 0.85 });
const ear = (x: number, turn: number) =>
  at(cel(roundRect(-6, -30, 12, 34, 6), '#FFF3D6', { line: 3.5 }), x, -20, { turn });
const sweater = stack(fill(roundRect(-60, -8, 78, 46, 6), C.red), fill(roundRect(-60, 6, 78, 8, 0), C.yellow));
/** Hides half of the window. */
const curtain = cel(
  path`M-50,-100H50Q42,-40 52,20Q56,66 48,98Q28,108 12,98Q-4,108 -18,98Q-34,108 -48,98Q-56,60 -50,16Q-42,-44 -50,-100z`,
  '#FFB54A',
  { inside: line('M-24,-100Q-16,0 -28,98M4,-100Q10,0 2,98M30,-100Q22,0 32,98', '#D98B2E', 4) },
);

const room = scene(
  place('bedroom', { things: 'none', wall: '#CFEAF2', pattern: 'stripe', accent: '#8FD0C0' }),
  put(picture('rocket', { width: 96, height: 92, turn: -4 }), 140, 190),
  put(wardrobe({ width: 190, height: 360, colour: '#8E9BD0' }), 930, 545),
  put(rug({ width: 560, height: 112, colour: '#7C8CE8' }), 500, 690),
  put(bed({ width: 380, colour: '#6FB9F2' }), 195, 590),
  put(desk({ width: 220, height: 132, colour: '#E0A25E' }), 740, 552),
  put(tableLamp({ on: false }), 826, 420),
  put(prop('soccer-ball', 64, { shadow: true }), 90, 690),
  put(prop('backpack', 96, { shadow: true }), 905, 640),
  put(slipper(84, C.blue), 215, 640),
  put(prop('trophy', 54), 985, 158),
);

/** She was never in his room; her hand was. */
const served = stack(
  cel(ellipse(0, 4, 62, 17), '#FFFFFF', { shade: '#D9D3EC' }),
  prop('red-apple', 46, { x: -26, y: -20 }),
  prop('grapes', 46, { x: 8, y: -22 }),
  prop('watermelon', 44, { x: 36, y: -12 }),
);

export default pictures('f21870', {
  bg: room,
  chengNuo: live('chengNuo', { mood: 'shock', pose: 'point', look: 1 }),
  yanLi: live('yanLi', { mood: 'smug', pose: 'hips', look: 1 }),
  supper: steaming(prop('pot-of-food', 120)),
  banner: card.gap(
    '#8FB6F2',
    [232, 320],
    '#251B5C',
    [arm('open', { sleeve: '#35BDB2', size: 1.05, length: 340 }), 48, 136, { flip: true }],
    [served, 84, 106, { scale: 1.25 }],
  ),
  curtain,
  /** Who has not been here either. */
  opened: wardrobe({
    width: 190,
    height: 360,
    colour: '#8E9BD0',
    open: true,
    holding: at(cast('grandma', { mood: 'happy', pose: 'give', look: -1, shadow: false }), 0, 0, { scale: 0.68 }),
  }),
  3: quilt,
  4: longJohns,
  5: stack(steam, prop('cup-with-straw', 74)),
  6: stack(ear(-12, -16), ear(10, 14), prop('red-apple', 58)),
  7: prop('video-game', 86),
  8: prop('cactus', 78),
  9: onSurface(prop('cat', 120), sweater),
  10: certificate('三好学生', { width: 124, height: 90 }),
  11: slipper(58, C.pink),
  12: note(['我没', '来过'], { width: 84, height: 84, size: 27 }),
  13: prop('socks', 58, { turn: -14 }),
  14: stack(at(steam, 0, 0, { scale: 0.8 }), prop('dumpling', 66)),
});

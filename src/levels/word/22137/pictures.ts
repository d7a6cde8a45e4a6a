/** Three women, a basin of beans, and above each head her own window: somebody lies there, one leg in the air. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  fridge,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  type Mood,
  overEdge,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  remote,
  rival,
  rod,
  roundRect,
  shade,
  silhouette,
  slipper,
  stack,
  stool,
} from '../../../../kit/index.ts';

/**
 * Shared by the game and the closing picture, so that she is recognised there; mood and look are
 * added where she is used.
 */
const LADY: PersonOptions = { sex: 'f', hair: 'bun', hairColour: 'brown', outfit: 'apron', colour: '#E8A05A' };
/**
 * The beans are scattered by remainders instead of chance, so the heap looks the same at each
 * drawing. Their middles stay between -85 and 84 across and -14 and 1 down: bean 5 has 205 % 170 =
 * 35 and lies at -50.
 */
const beans = stack(
  cel('M-110,-10H110Q100,50 0,52Q-100,50 -110,-10z', '#7FB8CF'),
  cel(ellipse(0, -10, 110, 26), '#CFEBD6'),
  fill(
    Array.from({ length: 18 }, (_, i) => ellipse(((i * 41) % 170) - 85, -14 + ((i * 7) % 16), 12, 6)).join(''),
    '#5AAE55',
  ),
);

/** On a low stool, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });
/** One hand on her lap, the other in the basin: on this side of her, or both straight before her. */
const shelling = (mood: Mood, side: -1 | 0 | 1): PersonOptions => ({
  pose: 'sit',
  armsDo: [{ to: side < 0 ? [-118, 118] : [-30, 118] }, { to: side > 0 ? [118, 118] : [30, 118] }],
  mood,
});

/**
 * One outline serves the light, the clipping and the frame, so they change together. The sill in
 * `frame` has numbers of its own and has to follow by hand.
 */
const PANE = roundRect(-96, -92, 192, 178, 4);
/**
 * Lighter than the brown that shadowed() gives to things, so that a thing still stands out where
 * it overlaps the body.
 */
const SHADOW = '#9A5226';
/**
 * Two strokes on one path: the cream 13 over the ink 22 leaves 4.5 of ink on either side.
 */
const frame = stack(line(PANE, INK, 22), line(PANE, '#FFF6E6', 13), cel(roundRect(-116, 88, 232, 17, 5), '#FFF6E6'));
/**
 * The folds are 40 apart and run exactly the height of the pane, so they need no clipping.
 */
const lamplight = stack(fill(PANE, '#FFD27A'), line(path`M-64,-92V86M-24,-92V86M16,-92V86M56,-92V86`, '#FFC45E', 9));
/**
 * What differs between the sleepers; sprawled() gives them one and the same pose. The head must
 * arrive at its final size, as it is merely turned and placed there, and the other three fields
 * are colours.
 */
interface Idler {
  head: Drawing;
  top: string;
  legs: string;
  feet: string;
}
/** On his back, one leg over the arm of the sofa, the remote on his belly. */
const sprawled = ({ head, top, legs, feet }: Idler, sofa?: string): Drawing =>
  stack(
    sofa && cel(roundRect(-92, -30, 184, 90, 18), sofa),
    sofa && cel(roundRect(-96, 30, 192, 56, 14), sofa),
    rod('M30,24Q58,40 66,70', legs, 21),
    cel(ellipse(66, 72, 15, 11), feet),
    cel('M-44,8Q-30,-18 4,-16Q40,-14 44,12Q42,38 2,40H-40z', top),
    sofa && cel(roundRect(62, 2, 32, 82, 14), shade(sofa, 0.12)),
    rod('M30,12Q56,-4 76,-34', legs, 21),
    cel(ellipse(80, -42, 12, 16), feet),
    at(head, -52, 10, { turn: -62 }),
    at(remote(50), 6, -18, { turn: 76 }),
    rod('M-26,0Q-14,-12 -6,-12', top, 13),
  );
/**
 * OTHER is spread from this one, so new legs or feet here show on both lads.
 */
const LAD: Idler = {
  head: at(head({ hair: 'spiky', mood: 'sleep' }), 0, 0, { scale: 0.52 }),
  top: '#FF9B2E',
  legs: '#5F6FA8',
  feet: '#FFFFFF',
};
/**
 * The shadow at the windows is made from this idler. Its colours matter in the closing picture
 * alone, since the silhouette is painted in SHADOW.
 */
const CAT: Idler = {
  head: at(head({ animal: 'cat', skin: '#FFB52E', mood: 'calm' }), 0, 0, { scale: 0.52 }),
  top: '#FFB52E',
  legs: '#FFB52E',
  feet: '#FFF3D6',
};
/**
 * The spread has to come first: head and top then replace those of LAD, while legs and feet
 * remain.
 */
const OTHER: Idler = {
  ...LAD,
  head: at(head({ hair: 'curly', hairColour: 'brown', mood: 'sleep' }), 0, 0, { scale: 0.52 }),
  top: '#5CC94C',
};
/** A lad or a cat: who could tell. */
const somebody = at(
  stack(
    fill(roundRect(-120, 40, 240, 80, 14) + roundRect(62, 2, 32, 100, 14), '#D9964E'),
    silhouette(sprawled(CAT), SHADOW),
  ),
  8,
  22,
  { scale: 0.78 },
);
/**
 * Takes things as [drawing, x, y] in the pane's own units, not in the smaller scale of the body.
 * Clipping is needed because the sofa reaches down to 120 * 0.78 + 22, about 116, while the pane
 * ends at 86. The frame comes last and covers the cut edge. Without things there is just the body,
 * as in `shade0`.
 */
const shadowed = (...things: (readonly [Drawing, number, number])[]): Drawing =>
  stack(
    lamplight,
    clipTo(
      stack(
        somebody,
        things.map(([thing, x, y]) => at(silhouette(thing, '#6B2F14'), x, y)),
      ),
      PANE,
    ),
    frame,
  );
/**
 * Drops the outline, so that the shadow keeps the bare shape of the thing. The answers under plain
 * numbers call prop() directly and keep theirs.
 */
const flat = (name: string, size: number, turn = 0) => prop(name, size, { line: 0, turn });

/** Who lies there, as large as life. */
const onSofa = (who: Idler, sofa: string) =>
  stack(fill(ellipse(0, 90, 110, 12), '#8A5A6E', { opacity: 0.4 }), sprawled(who, sofa));
/**
 * Shown after the choice, whether it was right or wrong. The stacking is the depth: the window,
 * the women leaning over its edge in their order from left to right, the two lads at 1.42, and the
 * cat nearest at 2.1.
 */
const home = ownScreen(
  gradient(['#FFE3B8', '#F9C79C']),
  line(Array.from({ length: 13 }, (_, i) => path`M${i * 80},400V830`).join(''), '#F5D3A0', 12),
  cel('M-20,826H1020V1760H-20z', '#D39A78', { inside: line('M0,960H1000M0,1110H1000M0,1250H1000', '#C08664', 6) }),
  cel(roundRect(196, 438, 608, 246, 10), '#FFF6E6'),
  cel(roundRect(214, 456, 572, 240, 4), '#7FA8D8'),
  at(
    overEdge(
      stack(
        cel(roundRect(-300, 10, 600, 74, 10), '#FFF6E6', {
          inside: line(Array.from({ length: 14 }, (_, i) => path`M${i * 42 - 276},22v52`).join(''), '#E2CDB4', 9),
        }),
        cel(roundRect(-320, -12, 640, 30, 8), '#FFF6E6'),
      ),
      [
        { ...LOOKS.yanLi, mood: 'shock', look: 0 },
        { ...LOOKS.landlady, mood: 'shy', look: 0 },
        { ...LADY, mood: 'laugh', look: 0 },
      ],
      { up: 0.86, scale: 0.92 },
    ),
    500,
    690,
  ),
  [-104, 104].map((x) => at(beans, 500 + x, 664, { scale: 0.42 })),
  at(onSofa(LAD, '#4FB6C9'), 300, 884, { scale: 1.42 }),
  at(onSofa(OTHER, '#B58BD8'), 724, 884, { scale: 1.42 }),
  at(onSofa(CAT, '#E8708A'), 500, 1160, { scale: 2.1 }),
);

/**
 * Odd rows are shifted by 50, so their joints fall on the middle of the bricks above: 0, 100, 200
 * in one row and 50, 150, 250 in the next. The rows reach down to 600, and the floor, painted
 * later, covers what passes 590. The violet layer dims whatever is under it and so stays last;
 * windows and women are separate sprites and keep their brightness.
 */
const wall = ownScene(
  fill(path`M0,0H1000V780H0z`, '#C7826A'),
  Array.from({ length: 15 }, (_, row) =>
    line(
      Array.from({ length: 11 }, (_, i) => path`M${i * 100 + (row % 2) * 50},${row * 40}v40`).join(''),
      '#B97460',
      4,
    ),
  ),
  line(Array.from({ length: 15 }, (_, i) => path`M0,${i * 40}H1000`).join(''), '#B97460', 4),
  fill(path`M0,590H1000V780H0z`, '#8F7A9E'),
  line('M0,590H1000', '#6F5A80', 12),
  line('M0,660H1000M200,590L120,780M420,590L390,780M640,590L680,780M860,590L950,780', '#81698F', 5),
  fill(path`M0,0H1000V780H0z`, '#4A2E78', { opacity: 0.26 }),
);

export default pictures('f22137', {
  bg: wall,
  left: rival(
    'yanLi',
    { look: 1 },
    { whole: [shelling('doubt', 1), seated('hips', 'angry'), seated('cover', 'shock')] },
  ),
  mid: rival('landlady', {}, { whole: [shelling('happy', 0), seated('shrug', 'smug'), seated('cover', 'shy')] }),
  right: rival(
    '大姐',
    { ...LADY, look: -1 },
    { whole: [shelling('laugh', -1), seated('hold', 'happy'), seated('shrug', 'sad')] },
  ),
  stool: stool({ width: 96, colour: '#8A5A3C' }),
  beans,
  slipper: slipper(112, C.pink),
  shade0: shadowed(),
  shade1: shadowed([flat('alarm-clock', 62), 0, -58]),
  shade2: shadowed([flat('bowl-with-spoon', 64), -8, -58]),
  shade3: shadowed([flat('running-shoe', 60, -30), -10, -54]),
  shade4: shadowed([flat('zzz', 60), -30, -50]),
  shade5: shadowed([flat('laptop', 76), 4, -26]),
  shade6: shadowed([flat('thong-sandal', 64, 20), 4, -54]),
  shade7: stack(
    shadowed([fit(fridge(), 60, 96), 30, -40]),
    fill(polygon([30, -86], [96, -92], [96, 30], [30, 4]), '#FFFFFF', { opacity: 0.5 }),
  ),
  shade8: shadowed([flat('snowflake', 54), 10, -50]),
  shade9: shadowed([flat('wrapped-gift', 66), 6, -44]),
  home,
  1: prop('alarm-clock', 62),
  2: prop('bowl-with-spoon', 62),
  3: prop('running-shoe', 62),
  4: prop('bed', 64),
  5: prop('laptop', 62),
  6: prop('thong-sandal', 62),
  7: fit(fridge(), 58, 62),
  8: prop('snowflake', 58),
  9: prop('mans-shoe', 62),
  banner: poster(
    '#A85A5A',
    'plain',
    [shadowed(), 206, 78, { scale: 0.86 }],
    [
      person({ ...LOOKS.landlady, mood: 'love', armsDo: ['cheeks', 'cheeks'], look: 1, shadow: false }),
      78,
      304,
      { scale: 0.72 },
    ],
  ),
});

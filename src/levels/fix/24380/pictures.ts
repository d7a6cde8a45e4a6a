/** The night office of the other side: no mirror on any wall, and one mosquito. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  glow,
  gradient,
  groundShadow,
  guest,
  head,
  LOOKS,
  line,
  live,
  mosquito,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  prop,
  repaired,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Painted in the skin colour of `OLD`, as is `jaw`; with another colour they would look stuck on.
 * Both highlights are shifted 6 to the left, so the light falls from one side.
 */
const bulge = stack(
  [-42, 42].map((x) => cel(ellipse(x, -6, 27, 25), '#D5D0EC', { line: 4 })),
  [-42, 42].map((x) => fill(ellipse(x - 6, -14, 9, 6), '#FFFFFF', { opacity: 0.8 })),
);
/**
 * Each tooth is 16 wide and 40 long: for x 13 it runs from 5 to 21 at y -6 and ends in a point at
 * 13, 34.
 */
const fangs = stack([-13, 13].map((x) => cel(path`M${x - 8},-6H${x + 8}L${x},34z`, '#FFFFFF', { line: 3.5 })));
/**
 * Crooked, the buttons sit at x 14, -14 and 16 beside a slanting seam; straight, they and the seam
 * are at 0. The heights stay the same, so mending only moves them sideways.
 */
const buttons = (straight: boolean) =>
  stack(
    line(straight ? 'M0,-34V40' : 'M-10,-34L14,40', '#5E6FB8', 5),
    [-22, 0, 22].map((y, i) => cel(ellipse(straight ? 0 : ([14, -14, 16][i] ?? 0), y, 8), C.yellow, { line: 3 })),
  );
/**
 * The scene hangs it at angle 180 and fix 7 turns it to 0. The owl is what lets the player see
 * that it is upside down.
 */
const badge = stack(cel(roundRect(-34, -34, 68, 68, 6), '#2F3F77'), prop('owl', 48, { line: 3 }));
/**
 * A picture apart from the head, since it hangs loose and has to be pushed up. Fix 8 raises it by
 * 60, hides it and mends the face, whose own mouth takes over.
 */
const jaw = cel('M-38,-14Q-34,24 0,26Q34,24 38,-14Q20,-2 0,-2Q-20,-2 -38,-14z', '#D5D0EC', {
  inside: line('M-18,0v7M-6,3v7M6,3v7M18,0v7', '#FFFFFF', 5),
});
/**
 * The same path is drawn twice, 26 wide in dark and 17 wide in colour, which leaves a rim of 4.5
 * on either side. Both copies have to change together.
 */
const ribbon = stack(
  line('M-96,-60C-20,-20 60,-50 84,-10S-60,30 -84,50S40,90 96,76', '#3D2436', 26),
  line('M-96,-60C-20,-20 60,-50 84,-10S-60,30 -84,50S40,90 96,76', '#9BE0D2', 17),
);
/**
 * Also the upper layer of thought for `full`, which lifts it by 24 and covers its body with a
 * round belly, and the insect in the banner's mirror.
 */
const hungry = mosquito(92);
/** It has had the dumpling. */
const full = stack(at(hungry, 0, -24), cel(ellipse(6, 22, 34, 30), '#FFFFFF', { shade: '#D9D3EC' }));
/** The bench of honour, 620 wide; one sits at 128. */
const seat = stack(
  groundShadow(600, 30),
  [-1, 1].map((side) => cel(roundRect(side * 262 - 16, -262, 32, 262, 8), '#8A4B3C')),
  cel('M-300,-262Q0,-300 300,-262V-222H-300z', '#B4664A'),
  cel(roundRect(-286, -196, 572, 30, 8), '#B4664A'),
  cel(roundRect(-310, -140, 620, 40, 12), '#C97B57'),
  [-1, 1].map((side) => cel(roundRect(side * 276 - 17, -104, 34, 106, 6), '#8A4B3C')),
);
/**
 * Builds a hanging frame around its own centre. At 260 by 232 the wires rise from x -78 and 78 to
 * a point 34 above the edge, and the pane inside the 16 wide border is 228 by 200. The print's 224
 * by 196 ground therefore leaves 2 free all round. `blank` and `print` share size, colour and
 * label, so swapping them changes only what is inside.
 */
const mount = (w: number, h: number, gold: string, label: string, inside: Drawing) =>
  stack(
    line(path`M${-w * 0.3},${-h / 2}L0,${-h / 2 - 34}L${w * 0.3},${-h / 2}`, '#3D2436', 5),
    cel(roundRect(-w / 2, -h / 2, w, h, 10), gold),
    cel(roundRect(-w / 2 + 16, -h / 2 + 16, w - 32, h - 32, 4), '#9C95D6', { line: 4 }),
    inside,
    at(plaque(label, 27, { colour: '#FFF3C9' }), 0, h / 2 - 2),
  );
/** What the camera sees of them. */
const nobodyThere = stack(fill(roundRect(-80, 14, 160, 26), '#7C74BC'), at(seat, 0, 38, { scale: 0.24 }));
/** It has had the dumpling, and beams. */
const star = stack(
  at(mosquito(250), 0, -96),
  cel(ellipse(34, -18, 70, 62), '#FFFFFF', { shade: '#DDD6F0' }),
  cel('M14,-4L-6,46L16,38L30,54L34,8L52,52L64,36L86,40L56,-6z', '#C8323F', { line: 4 }),
  at(prop('rosette', 74), 34, -12),
  cel('M-66,-84Q-46,-90 -28,-86Q-30,-64 -48,-66Q-62,-68 -66,-84z', '#FF7E9A', { line: 4 }),
);
/**
 * Aims both hands at nearly one point, 17 to either side of x and 10 apart in height. With 30 they
 * go to 13 and 47, to the right; with -30 to -47 and -13. So the two outer guests clap towards the
 * star between them.
 */
const claps = (x: number): PersonOptions['armsDo'] => [{ to: [x - 17, 246] }, { to: [x + 17, 256] }];
/**
 * Shared by the seated figure and the clapping one that replaces her in the closing, so she is
 * still recognised. Mood and pose are added by each.
 */
const NEW = {
  sex: 'f',
  hair: 'twin',
  hairColour: '#5B4A8E',
  skin: '#CFE6DA',
  outfit: 'fairy',
  colour: '#C7B6F0',
} as const;
/**
 * Serves the seated and the clapping old man alike. A new skin colour has to go into `bulge` and
 * `jaw` as well.
 */
const OLD = { age: 'old', skin: '#D5D0EC', outfit: 'official', wears: ['officialHat', 'goatee'] } as const;

/**
 * In `fang` the teeth start as `false`. Fix 2 turns her head and mends the mouth too, which brings
 * them out; fix 3 then wears look 0, so they are gone again. The cheeks, lamp and blush go the
 * other way, from a drawing to nothing. The 13 stripes of the wall start 80 apart, and the last
 * one ends at 12 * 80 + 6 + 34 = 1000.
 */
export default pictures('f24380', {
  bg: ownScreen(
    gradient(['#35507A', '#5A82A0']),
    Array.from({ length: 13 }, (_, i) => fill(path`M${i * 80 + 6},0h34v1200h-34z`, '#FFFFFF', { opacity: 0.06 })),
    cel('M-20,1010H1020V1190H-20z', '#3A4A78', {
      inside: line(Array.from({ length: 9 }, (_, i) => path`M${i * 124 - 10},1034h96v130h-96z`).join(''), '#2C3963', 6),
    }),
    cel('M-20,1184H1020V1760H-20z', '#6C5A8C', {
      inside: line(
        'M100,1184L-80,1500M300,1184L220,1500M500,1184V1500M700,1184L780,1500M900,1184L1080,1500',
        '#594A78',
        6,
      ),
    }),
  ),
  seat,
  photo1: at(mount(190, 176, '#A9745A', '第一百年', nobodyThere), 0, 0, { turn: -3 }),
  photo2: at(mount(190, 176, '#A9745A', '第二百年', nobodyThere), 0, 0, { turn: 3 }),
  blank: mount(260, 232, C.yellow, '优秀员工', at(words('待拍', 50, { colour: '#E9E5FF' }), 0, -4)),
  print: mount(
    260,
    232,
    C.yellow,
    '优秀员工',
    stack(
      fill(roundRect(-112, -98, 224, 196, 4), '#FFE7A0'),
      at(seat, 0, 94, { scale: 0.34 }),
      at(star, -4, 50, { scale: 0.66 }),
    ),
  ),
  hand: stack(
    cel(roundRect(-9, 40, 18, 62, 8), '#C9873C'),
    cel(ellipse(0, 0, 44, 52), C.yellow),
    cel(ellipse(0, 0, 32, 40), '#BFE8F7', { line: 4, inside: line('M-30,20L20,-40M-8,40L34,-8', '#FFFFFF', 7) }),
  ),
  full,
  star,
  fangClaps: guest('新同事', { ...NEW, mood: 'doubt', look: 1, armsDo: claps(30) }),
  oldClaps: guest('老同事', { ...OLD, mood: 'cry', armsDo: claps(0) }),
  baiClaps: live('ghost', { mood: 'laugh', look: -1, armsDo: claps(-30) }),
  fang: repaired(
    '新同事',
    { ...NEW, mood: 'doubt', pose: 'sit', shadow: false },
    { head: [{ turns: 'left', mood: 'angry' }], rightArm: ['cheer'] },
    {
      buttons: ['chest', buttons(false), buttons(true)],
      fangs: ['mouth', false, fangs],
    },
  ),
  old: repaired(
    '老同事',
    { ...OLD, mood: 'calm', pose: 'sit', shadow: false },
    { leftArm: ['shrug'], head: [{ face: { mouth: 'wail', eyes: 'wide' } }] },
    {
      cheeks: ['mouth', at(bulge, 0, -12), false],
    },
  ),
  bai: repaired(
    'ghost',
    { mood: 'shy', pose: 'sit' },
    { head: ['scared'], leftArm: [{ to: [-96, 250] }, { to: [-96, 250] }] },
    {
      lamp: ['belly', stack(glow(96, '#FFE08A'), prop('light-bulb', 56)), false],
      blush: ['face', fill(ellipse(-36, 20, 22, 15) + ellipse(36, 20, 22, 15), '#FF6F86', { opacity: 0.85 }), false],
    },
  ),
  badge,
  jaw,
  ribbon,
  mosquito: hungry,
  puff: stack(cel(ellipse(0, 8, 40, 26), '#FFFFFF'), cel(roundRect(-12, -34, 24, 28, 8), '#F58FB4')),
  banner: card.plain(
    card.ground('night', '#3F3A80'),
    [head({ ...LOOKS.ghost, mood: 'shock', look: 1 }), 76, 104, { scale: 1.16 }],
    [
      stack(
        cel(ellipse(0, 0, 74, 84), C.yellow),
        cel(ellipse(0, 0, 58, 68), '#BFE8F7'),
        line('M-34,26L20,-40M-14,40L34,-18', '#FFFFFF', 9, { opacity: 0.7 }),
      ),
      222,
      90,
    ],
    [hungry, 222, 92],
  ),
});

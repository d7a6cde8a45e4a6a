/** A wardrobe with twenty-three cells, and everything that 贾豪 cannot wear. */

import {
  at,
  bearSlippers,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  clothes,
  type Drawing,
  door,
  dyed,
  ellipse,
  fill,
  framed,
  groundShadow,
  head,
  INK,
  LOOKS,
  line,
  live,
  mat,
  NOTHING,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';
import { CELLS, inCell, NUMBERS, PLACES } from './clothes.ts';

/**
 * The toe points to the right and the shape isn't even about its origin, reaching from -36 at the
 * top to about 40; `sock` therefore passes it through `centred`.
 */
const LEG = 'M-15,-36H14V2Q16,14 27,20Q33,28 25,35Q8,42 -5,32Q-15,24 -15,8z';
/**
 * The stripes go out to 20 on both sides, further than the leg, and are cut by its outline.
 */
const sock = (colour: string, stripe: string) =>
  centred(cel(LEG, colour, { line: 4, inside: line('M-20,-20H20M-20,-8H20', stripe, 6) }));
/**
 * Three slanting stripes, 18 apart. They start and end at 16 on either side, beyond the widest
 * part of 13, so they meet the edge everywhere.
 */
const tie = (colour: string, stripe: string) =>
  centred(
    cel('M-7,-38H7L10,-26L13,24L0,38L-13,24L-10,-26z', colour, {
      line: 4,
      inside: line('M-16,-10L16,-20M-16,8L16,-2M-16,26L16,16', stripe, 5),
    }),
  );
/**
 * Scaled first and centred afterwards, so that the centring works on the small size. The raincoat
 * uses the same 0.52 and hangs at the same scale on the rail.
 */
const suit = (colour: string) => centred(at(clothes({ outfit: 'suit', colour }, 'flat', 'top'), 0, 0, { scale: 0.52 }));
/**
 * The ring is drawn twice: 15 wide in ink, then 8 wide in colour, which leaves an outline of 3.5
 * on both sides. The buckle lies over its lowest point, at y 20.
 */
const belt = (colour: string) =>
  centred(
    stack(
      line(ellipse(0, 0, 34, 20), INK, 15),
      line(ellipse(0, 0, 34, 20), colour, 8),
      cel(roundRect(-10, 10, 20, 18, 3), C.yellow, { line: 3.5 }),
    ),
  );
/**
 * One drawing for all nine shirts: the cell in clothes.ts lists `white` nine times, and only their
 * numbers, 73 to 81, tell them apart.
 */
const shirt = centred(
  cel('M-14,-34L-36,-22L-42,10L-28,14V38H28V14L42,10L36,-22L14,-34L0,-24z', '#FFFFFF', {
    line: 4,
    inside: stack(line('M0,-24V40', '#CFC8E0', 4), fill('M-14,-38L0,-22L-8,-12zM14,-38L0,-22L8,-12z', '#DDD6EE')),
  }),
);
/**
 * Looked up before the kit's props, by the names used in clothes.ts; a name missing here goes to
 * `prop`. The seven colours become `sock1` to `sock7`, with cream stripes on the odd numbers and
 * white ones on the even.
 */
const OWN: Record<string, Drawing> = {
  tie1: tie(C.red, C.yellow),
  tie2: tie(C.blue, '#FFFFFF'),
  tie3: tie(C.purple, C.pink),
  tie4: tie(C.green, '#FFF0A8'),
  suit1: suit('#3F4A7D'),
  suit2: suit('#7A4632'),
  suit3: suit('#FF86AE'),
  raincoat: centred(at(clothes({ outfit: 'raincoat' }, 'flat', 'top'), 0, 0, { scale: 0.52 })),
  cape: centred(
    cel('M-14,-44H14L44,40Q22,52 0,42Q-22,52 -44,40z', '#8A2F4A', {
      inside: line('M-8,-40L-20,44M8,-40L20,44', '#6C1F38', 6),
    }),
  ),
  belt1: belt('#8A4E32'),
  belt2: belt('#3D3550'),
  white: shirt,
  ...Object.fromEntries(
    [C.red, C.blue, C.green, C.yellow, C.purple, C.orange, C.teal].map((colour, i) => [
      `sock${i + 1}`,
      sock(colour, i % 2 ? '#FFFFFF' : '#FFF0A8'),
    ]),
  ),
  scarf2: dyed(prop('scarf', 62), '#6FB4E8'),
  jeans2: dyed(prop('jeans', 66), '#8E8E9E'),
  shoe2: dyed(prop('running-shoe', 62), '#F07A8A'),
};
/**
 * Keys are the numbers from clothes.ts: the first cell takes 31 to 33, the second 34 and 35, and
 * so the backpack is 36. A prop alone in its cell is drawn at 86, one of several at 62, since they
 * overlap; what comes from `OWN` keeps its own size.
 */
const pieces = Object.fromEntries(
  CELLS.flatMap(([, ...names], cell) =>
    names.map((name, i) => [String(NUMBERS[cell]?.[i]), OWN[name] ?? centred(prop(name, names.length > 1 ? 62 : 86))]),
  ),
);
/** What the labels in the wardrobe say: who wears it where, or what it is like. */
const LABELS: Readonly<Record<string, string>> = {
  帽子: 'head',
  眼镜: 'eyes',
  书包: 'school',
  手套: 'raised-hand',
  围巾: 'snowman-without-snow',
  雨衣: 'cloud-with-rain',
  斗篷: 'bat',
  浴衣: 'hot-springs',
  领带: 'giraffe',
  皮带: 'hamburger',
  汗衫: 'sweat-droplets',
  牛仔裤: 'cowboy-hat-face',
  雨伞: 'brown-mushroom',
  袜子: 'foot',
  短裤: 'sun',
  泳裤: 'bathtub',
  滑雪鞋: 'snow-capped-mountain',
  球鞋: 'soccer-ball',
  皮鞋: 'briefcase',
  靴子: 'camping',
  拖鞋: 'beach-with-umbrella',
};
/**
 * Stands in for the label `head`, the one entry of `LABELS` that isn't passed to `prop`.
 */
const bald = at(head({ hair: 'none', mood: 'sad' }), 0, 0, { scale: 0.36 });
/**
 * Drawn evenly about the origin, so that `turn` tilts it on the spot.
 */
const tag = (text: string, turn = 0) =>
  at(stack(cel(roundRect(-44, -14, 88, 28, 5), '#FFF3C9', { line: 3.5 }), words(text, 19)), 0, 0, { turn });
/**
 * These are the two cells without an entry in `LABELS`; they show the silhouette of their first
 * piece, and these tags say the rest. A new cell needs an entry there or will appear as a bare
 * silhouette.
 */
const NOTES: Readonly<Record<string, Drawing>> = {
  西装: at(tag('六点前还'), 0, 48),
  白衬衫: stack(at(tag('开会白', -4), -20, 14), at(tag('约会白', 3), 14, 36), at(tag('显瘦白', -2), -4, 60)),
};
/**
 * The same path twice, 9 wide in ink and 4 in wood, gives the thin wire an outline of 2.5.
 */
const hanger = stack(
  line('M-30,14L0,-6L30,14zM0,-6V-16q10,-2 6,-12', INK, 9),
  line('M-30,14L0,-6L30,14zM0,-6V-16q10,-2 6,-12', '#E8B56E', 4),
);
/** Photographs on the back wall, stuck there in a hurry: where he wore it. */
const snapshot = (of: Drawing, i: number) =>
  at(
    stack(
      cel(roundRect(-37, -36, 74, 76, 4), '#FFF6E4', { line: 3.5, inside: fill('M-31,-30H31V24H-31z', '#BFE3EE') }),
      clipTo(at(of, 0, -3, { scale: 0.88 }), 'M-31,-30H31V24H-31z'),
      fill('M-16,-43H16V-30H-16z', '#F2C14E', { opacity: 0.85 }),
    ),
    0,
    0,
    { turn: [-6, 4, -3, 7][i % 4] },
  );
/** An empty cell tells what belongs there, by the first of its places. */
const marks = Object.fromEntries(
  NUMBERS.flatMap((ids, cell) =>
    ids.map((id, i) => {
      // The other places of a cell still need a picture under their names. A dot in the colour of
      // the cell's back gives them one without showing.
      if (i) return [`${id}place`, fill(ellipse(0, 0, 2), '#7A4F45')];
      // Where this first piece will lie, which in a cell of several is left of the middle.
      const [x, y] = inCell(cell, i, ids.length);
      // The middle of the whole cell. Without an entry in `PLACES` the position of the piece
      // serves instead, and the shift further down becomes zero.
      const { x: cx, y: cy, row } = PLACES[cell] ?? { x, y, row: 0 };
      const name = CELLS[cell]?.[0] ?? '';
      const label = LABELS[name];
      // Room for how many there are.
      const many = ids.length > 1 && row !== 1;
      // On the rail, row 1, a hanger is added at -46 and the photograph moves down by 22 to hang
      // below it. `stack` is given `false` or undefined where a part doesn't apply.
      const mark = stack(
        row === 1 && at(hanger, 0, -46),
        label
          ? at(snapshot(centred(label === 'head' ? bald : prop(label, 54)), cell), 0, row === 1 ? 22 : 0)
          : silhouette(pieces[id] ?? NOTHING, '#B58A74'),
        NOTES[name],
      );
      // The picture is placed at the piece but has to appear in the middle of the cell, so it is
      // shifted back. For the hats the cell's middle is (-298, 395.5) and the first piece lies at
      // (-339, 402.5): the shift is 41 - 17 = 24 to the right and 7 - 2 = 5 down. The y terms are
      // swapped because `PLACES` counts upwards and drawings downwards.
      return [
        `${id}place`,
        framed(
          many
            ? at(mark, cx - x - 17, y - cy - 2, { scale: 1.08 })
            : at(mark, cx - x - (ids.length > 1 ? 12 : 0), y - cy, { scale: row === 1 ? 1 : 1.18 }),
          -110,
          -110,
          220,
          220,
        ),
      ];
    }),
  ),
);

/**
 * `INSIDE` is repeated as a plain value in the dots of `marks`; change both together, or the dots
 * will show on the cells.
 */
const [WOOD_, INSIDE] = ['#E0A868', '#7A4F45'];
/** From the top of its cornice to the shoes; the mirror takes the right side. */
const wardrobe = stack(
  cel('M-396,-476H396L380,-448H-380z', '#C98A4E'),
  cel(roundRect(-380, -452, 760, 618, 8), WOOD_),
  PLACES.map(({ x, y, width, height, row }) => {
    // Turns a cell from upward to downward y and leaves 3 free on each side, thus 6 between
    // neighbours. The first cell gets left -369 and top -446, which is its `high` of 446 with the
    // sign turned.
    const [left, top] = [x - width / 2 + 3, -y - height / 2];
    return stack(
      cel(roundRect(left, top, width - 6, height, row === 3 ? 4 : 6), INSIDE, { line: 3.5, shift: [0, 8] }),
      row === 3 &&
        stack(
          cel(roundRect(left - 2, top + height - 24, width - 2, 28, 5), '#F0C48A', { line: 4 }),
          cel(ellipse(x, top + height - 10, 9, 6), C.yellow, { line: 3 }),
        ),
      row === 2 && line(`M${x},${top + 2}v10`, '#F2C14E', 8),
    );
  }),
  line('M-366,-322H210', INK, 13),
  line('M-366,-322H210', '#D9DFF2', 6),
  cel(roundRect(224, -340, 148, 500, 10), '#F2C14E'),
  cel(roundRect(236, -328, 124, 476, 6), '#CDEBF7', {
    line: 4,
    inside: stack(
      at(person({ ...LOOKS.jiaHao, outfit: 'bathrobe', colour: '#FF9CB5', back: true, shadow: false }), 306, 236, {
        scale: 0.9,
      }),
      line('M246,-190L330,-310M250,-140L296,-206', '#FFFFFF', 9, { opacity: 0.7 }),
    ),
  }),
);
/** What he sees in the mirror with each outfit on, by its first cell. */
const inMirror = (look: PersonOptions, ...more: (Drawing | false)[]) =>
  clipTo(
    stack(
      fill(roundRect(-62, -238, 124, 476, 6), '#CDEBF7'),
      fill('M-62,60L62,-120V-60L-62,130z', '#FFFFFF', { opacity: 0.45 }),
      at(stack(person({ ...LOOKS.jiaHao, shadow: false, ...look }), ...more), 0, 226, { scale: 0.74 }),
    ),
    roundRect(-60, -236, 120, 472, 6),
  );
/**
 * Measured from his feet and before the mirror's scale: a y of -440 ends up at 226 - 0.74 * 440,
 * about -100, while the glass reaches up to -236.
 */
const onHead = (name: string, size: number, y: number, x = 0) => prop(name, size, { x, y });
/**
 * The keys are the first cells of the entries in `OUTFITS`, counted from 1, because index.ts shows
 * `mirror` plus that number and hides those of the other outfits. Reordering the cells of an
 * outfit or adding one needs a matching key here. Number 11 is put together by hand, so it repeats
 * the background and the clip of `inMirror`.
 */
const MIRRORED: Readonly<Record<number, Drawing>> = {
  6: inMirror(
    { outfit: 'suit', colour: '#3F4A7D', mood: 'smug', pose: 'hips' },
    at(tag('六点前还', -8), 0, -120, { scale: 1.5 }),
  ),
  8: inMirror({ outfit: 'raincoat', colour: C.yellow, mood: 'doubt' }, onHead('sun-with-face', 120, -440)),
  19: inMirror(
    { outfit: 'winter', mood: 'sick', pose: 'cheeks' },
    onHead('snowflake', 60, -440, -50),
    onHead('snowflake', 44, -470, 40),
  ),
  23: inMirror(
    { outfit: 'vest', colour: C.teal, legs: C.blue, shoes: 'bare', mood: 'laugh', wears: ['sunglasses'] },
    onHead('crab', 90, -405),
  ),
  10: inMirror({ outfit: 'bathrobe', colour: '#FFC3D6', mood: 'sleep' }, onHead('duck', 110, -420)),
  20: inMirror({ outfit: 'sport', colour: C.teal, mood: 'shock' }, onHead('soccer-ball', 96, -420)),
  14: inMirror({ outfit: 'checked', mood: 'smug' }, onHead('horse-face', 150, -190)),
  3: inMirror({ age: 'child', outfit: 'school', mood: 'cry' }, at(tag('作业'), 0, -124, { scale: 1.7 })),
  9: inMirror(
    { outfit: 'suit', colour: '#3D3550', wears: [['cape', '#8A2F4A']], mood: 'smug' },
    onHead('bat', 120, -430),
  ),
  11: stack(
    clipTo(
      stack(
        fill(roundRect(-62, -238, 124, 476, 6), '#CDEBF7'),
        cel('M-34,240L-24,-60H24L34,240z', '#F2C14E', {
          line: 4.5,
          inside: fill(
            'M-26,-30l16,6l-4,18l-16,2zM8,30l18,-6l2,24l-16,2zM-24,100l18,4l-6,20l-14,-4zM10,150l16,0l2,20l-18,0z',
            '#B8733C',
          ),
        }),
        [1, 2, 3, 4].map((i) => at(OWN[`tie${i}`] ?? NOTHING, i % 2 ? -6 : 6, -70 + i * 54, { scale: 0.95 })),
        at(head({ ...LOOKS.jiaHao, mood: 'smug' }), 0, -96, { scale: 0.62 }),
      ),
      roundRect(-60, -236, 120, 472, 6),
    ),
  ),
  12: inMirror({ outfit: 'shirt', weight: 1, mood: 'sick' }, onHead('hamburger', 130, -150)),
  15: inMirror({ outfit: 'tee', mood: 'shy' }, onHead('brown-mushroom', 210, -390)),
  2: inMirror({ outfit: 'suit', colour: '#3D3550', wears: ['sunglasses'], mood: 'calm' }, at(words('？', 90), 0, -440)),
  16: inMirror(
    { outfit: 'bathrobe', colour: '#FF9CB5', mood: 'shock' },
    stack(
      [-62, 62, -50, 50, 0].map((x, i) =>
        at(OWN[`sock${i + 1}`] ?? NOTHING, x, [-300, -300, -170, -170, -400][i] ?? 0, { scale: 1.1, flip: x > 0 }),
      ),
    ),
  ),
  1: inMirror(
    { outfit: 'bathrobe', colour: '#FF9CB5', mood: 'smug' },
    onHead('baseball-cap', 110, -376),
    onHead('womans-hat', 110, -420),
    onHead('top-hat', 100, -476),
  ),
};
/** Everything that he owns, on one heap. */
const heap = stack(
  cel('M-372,120Q-380,20 -280,-24Q-200,-96 -90,-84Q0,-130 110,-88Q240,-104 300,-30Q384,10 376,120z', '#D97F9B'),
  Array.from({ length: 46 }, (_, i) => {
    // Twelve in a row: three full rows, and ten pieces in the fourth.
    const row = Math.floor(i / 12);
    // There are 51 numbers, and 19 shares no factor with 51, so stepping by 19 picks 46 different
    // pieces and mixes the cells. It also keeps the heap the same on each drawing, which a random
    // choice wouldn't.
    const ids = NUMBERS.flat();
    // Odd rows are moved by 26, nearly half a step of 60, so that their pieces cover the gaps of
    // the row before.
    const x = -330 + (i % 12) * 60 + (row % 2) * 26;
    // The square lowers the pieces towards the sides, by nothing in the middle and 44 at 330, to
    // follow the mound. For i = 1 this gives shirt 79 at x -270 and y -62 + 29.5 = -32.5, turned
    // by 7.
    return at(pieces[ids[(i * 19) % ids.length] ?? 31] ?? NOTHING, x, row * 44 - 62 + (x / 330) ** 2 * 44, {
      turn: ((i * 67) % 120) - 60,
      scale: 1.15,
    });
  }),
);
/**
 * The third dumpling sits higher, at -46, upon the other two. The bowl is painted after them and
 * hides their lower parts.
 */
const dumplings = stack(
  steaming(
    stack(
      [-30, 30, 0].map((x, i) => prop('dumpling', 58, { x, y: i === 2 ? -46 : -20 })),
      cel('M-74,-8H74Q64,26 30,26H-30Q-64,26 -74,-8z', '#FFFFFF', { line: 4.5, inside: line('M-80,4H80', C.blue, 5) }),
    ),
  ),
);
/** Tidied for a minute; then its doors give way, and all of it comes out again. */
const bursting = stack(
  cel(roundRect(-190, -760, 380, 760, 12), WOOD_, {
    line: 6,
    inside: fill(roundRect(-164, -730, 328, 730, 6), INSIDE),
  }),
  cel('M-190,-752L-330,-700V20L-190,0z', '#F0C48A', { line: 6 }),
  clipTo(
    stack(
      Array.from({ length: 34 }, (_, i) => {
        // The same trick as in `heap` with a step of 11 from 3 on, which gives 34 different pieces
        // in another order.
        const ids = NUMBERS.flat();
        // Four pieces share a height, from -680 down to -88 in steps of 74. Their x spreads over
        // -165 to 164; the clip cuts them at the inner wall on the left but lets them stick out on
        // the right, up to 260.
        return at(
          pieces[ids[(i * 11 + 3) % ids.length] ?? 31] ?? NOTHING,
          ((i * 83) % 330) - 165,
          -680 + Math.floor(i / 4) * 74,
          {
            turn: ((i * 59) % 140) - 70,
            scale: 1.55,
          },
        );
      }),
    ),
    'M-164,-730H260V40H-164z',
  ),
);
/** The staircase outside, with a light that somebody has just switched on. */
const stairwell = clipTo(
  stack(
    fill('M440,460H880V1280H440z', '#FFE3A8'),
    fill(ellipse(690, 560, 230, 200), '#FFF6D8'),
    fill('M440,1010H880V1280H440z', '#C9A385'),
    Array.from({ length: 7 }, (_, i) =>
      cel(path`M${640 + i * 40},${1040 - i * 62}H900V${1110 - i * 62}H${640 + i * 40}z`, '#D9B79A', { line: 4 }),
    ),
    rod('M610,900L900,450', '#B5504A', 12),
    line([0, 1, 2, 3, 4, 5].map((i) => path`M${650 + i * 40},${838 - i * 62}v200`).join(''), INK, 5),
  ),
  'M465,484H866V1272H465z',
);
/** Towelling, with a collar and a belt that has two ends. */
const robe = (collar: string, belt: string) =>
  ({
    outfit: 'bathrobe',
    shadow: false,
    bears: {
      chest: stack(line('M-30,-44L2,34L32,-44', INK, 23), line('M-30,-44L2,34L32,-44', collar, 15)),
      belly: stack(
        line('M-80,0H80', INK, 21),
        line('M-80,0H80', belt, 13),
        rod('M-4,4L-20,62M6,4L20,54', belt, 11),
        cel(ellipse(0, 2, 13, 11), belt, { line: 4 }),
      ),
    },
  }) as const;
/**
 * Shared by `jiaHao` and `dressed`, so that he wears the same robe before and after; his back in
 * the mirror of `wardrobe` repeats the colour as a plain value. `as const` keeps `'bathrobe'` from
 * widening to a plain string.
 */
const PINK = { ...robe('#FFE3EA', '#E8618C'), colour: '#FF9CB5' } as const;

/**
 * All pictures share one flat set of names: `31` is a piece, `31place` its mark and `mirror6` a
 * view in the glass, so the suffix and prefix keep them apart. In `door` the order matters: the
 * stairwell has to follow the door whose opening it fills, and goes to 0, 0 because it is drawn in
 * page coordinates. The cupboard and the heap come later and lie in front.
 */
export default pictures('f22581', {
  bg: scene(
    place('bedroom', { size: 'full', time: 'evening', things: 'none', without: ['window'] }),
    put(wardrobe, 500, 875, { lit: true }),
  ),
  jiaHao: live('jiaHao', { ...PINK, pose: 'shrug', mood: 'doubt' }),
  note: note(['六点见', '穿好点'], { width: 96, height: 84 }),
  ...pieces,
  ...marks,
  ...Object.fromEntries(Object.entries(MIRRORED).map(([cell, seen]) => [`mirror${cell}`, seen])),
  pile: framed(heap, -380, -130, 760, 260),
  pileOpen: centred(groundShadow(200, 20)),
  door: scene(
    place('bedroom', { size: 'full', time: 'evening', things: 'none', without: ['window'] }),
    put(door({ width: 400, height: 790, open: true, dark: '#5B4A8C', colour: '#4E9A8A' }), 660, 1270, { lit: true }),
    put(stairwell, 0, 0, { lit: true }),
    put(bursting, 250, 1216, { lit: true }),
    put(at(heap, 0, 0, { scale: 0.9 }), 170, 1250, { lit: true }),
    put(at(note(['六点见', '穿好点'], { width: 104, height: 92 }), 0, 0, { turn: 6 }), 446, 590, { lit: true }),
    put(mat('欢迎', C.green), 650, 1310),
  ),
  dressed: live('jiaHao', {
    ...PINK,
    mood: 'laugh',
    look: 1,
    armsDo: ['cheer', { to: [106, 236] }],
    holds: [undefined, prop('dumpling', 58, { y: -22 })],
  }),
  maShang: live('rider', {
    ...robe('#E3EEFF', '#4F7FD0'),
    colour: '#8FB8FF',
    mood: 'shock',
    look: -1,
    tilt: -6,
    armsDo: [{ to: [-46, 168] }, { to: [46, 168] }],
    holds: [at(dumplings, 46, -8), undefined],
  }),
  bears: bearSlippers(96),
  banner: card.plain(
    card.ground('dots', '#8E9BD0'),
    [bust({ ...LOOKS.jiaHao, outfit: 'bathrobe', colour: '#FF9CB5', mood: 'sad' }, 60), 151, 150, { scale: 0.7 }],
    [heap, 151, 172, { scale: 0.62 }],
  ),
});

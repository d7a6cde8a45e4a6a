/** The parcel lockers of a Saturday morning: eleven price tags, one mother, and the largest door is not quite shut. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  hushing,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  priceTag,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Most doors are in the first colour; the second is for their knobs.
 */
const [YELLOW, SHADE] = ['#FFC04F', '#D9852A'];
/** Doors of all sizes, like a calendar: x, y of the middle, width, height. */
const CELLS: readonly (readonly [x: number, y: number, wide: number, high: number])[] = [
  [203, 178, 114, 96],
  [321, 178, 114, 96],
  [439, 178, 114, 96],
  [797, 178, 114, 96],
  [203, 290, 114, 116],
  [321, 290, 114, 116],
  [439, 290, 114, 116],
  [797, 290, 114, 116],
  [557, 424, 118, 110],
  [679, 424, 118, 110],
];
/**
 * Takes the middle of the door, not its corner, and draws it 4 smaller on every side so that
 * neighbours keep a gap. The first cell, 114 by 96 around 203, 178, becomes a door of 106 by 88
 * with its corner at 150, 134.
 */
const shutDoor = (x: number, y: number, wide: number, high: number, colour = YELLOW) =>
  cel(roundRect(x - wide / 2 + 4, y - high / 2 + 4, wide - 8, high - 8, 7), colour, {
    inside: stack(
      fill(ellipse(x + wide / 2 - 22, y, 6), SHADE),
      line(path`M${x - wide / 2 + 20},${y - high / 2 + 22}h26m-26,10h16`, '#FFE6B0', 5),
    ),
  });
/**
 * The large door covers 498 to 738 across and 129 to 351 down, between the columns at 439 and 797.
 * The scene repeats its middle, 618, 240, as plain numbers to place the tip of the rod, so both
 * have to change together.
 */
const [BIG_X, BIG_Y, BIG_WIDE, BIG_HIGH] = [618, 240, 240, 222];
/**
 * Doors that stay shut, as no goods are put behind them. They need just a middle, since the wall
 * draws them all at 116 by 110.
 */
const OTHERS = [
  [203, 410],
  [321, 410],
  [439, 410],
  [797, 410],
  [203, 522],
  [321, 522],
  [439, 522],
  [557, 536],
  [679, 536],
  [797, 522],
] as const;
/**
 * Every door is drawn shut here. The open ones are separate pictures with the same inset of 4, so
 * they cover their shut door when laid on top. The wall serves the duel and the closing screen
 * alike.
 */
const wall = stack(
  cel(roundRect(120, 62, 760, 548, 14), '#E8943A'),
  CELLS.map(([x, y, wide, high], i) => shutDoor(x, y, wide, high, i % 3 === 1 ? '#FFD27A' : YELLOW)),
  OTHERS.map(([x, y], i) => shutDoor(x, y, 116, 110, i % 3 === 2 ? '#FFD27A' : YELLOW)),
  shutDoor(BIG_X, BIG_Y, BIG_WIDE, BIG_HIGH, '#FF9F5A'),
);
/** An open door hangs to the left and shows what is in it. */
const opened = (wide: number, high: number, thing?: Drawing) =>
  stack(
    cel(roundRect(-wide / 2 + 4, -high / 2 + 4, wide - 8, high - 8, 6), '#7A4A3A', { shift: [0, 0] }),
    fill(path`M${-wide / 2 + 12},${high / 2 - 18}H${wide / 2 - 8}V${high / 2 - 7}H${-wide / 2 + 12}z`, '#A86A48'),
    thing,
    cel(path`M${-wide / 2 + 4},${-high / 2 + 4}l${-wide * 0.07},14V${high / 2 - 16}l${wide * 0.07},12z`, '#FFD27A', {
      line: 4,
    }),
  );

/**
 * The body comes last because it hides where the handle and the nozzle are joined on.
 */
const dryer = stack(
  cel('M-10,8H22L30,60H0z', '#8E6BD6'),
  cel('M-54,-26L-30,-34V22L-54,14z', '#5B4A72'),
  cel('M-34,-38H24Q52,-34 52,-6Q52,22 24,26H-34z', '#B79CF0', { inside: fill(ellipse(22, -6, 13), '#8E6BD6') }),
);
const scratcher = stack(
  cel(roundRect(-36, -50, 72, 104, 10), '#D9A066', {
    inside: line('M-16,-34L-22,16M0,-36L-6,14M16,-34L10,16M-20,30H20', '#A8703C', 5),
  }),
  prop('cat-face', 46, { x: 34, y: 34 }),
);
const beans = stack(
  cel('M-42,-50H42L50,54H-50z', '#9A5B3C', { inside: line('M-44,-30H44', '#6E3F2A', 6) }),
  cel(ellipse(0, 12, 26), '#F2D9A8', { line: 4 }),
  cel(ellipse(0, 12, 10, 15), '#6E3F2A', { line: 3, inside: line('M0,-2q-5,14 0,28', '#9A5B3C', 3) }),
);
/**
 * The price is text, as some tags carry words. Up to three characters fit the width of 100 and
 * longer ones get 142: 600 stays narrow, 1000 and 一双20 are wide. All of it is then enlarged by
 * 1.3.
 */
const tagOf = (price: string) =>
  stack(
    rod('M-50,-8L-76,-36', '#FFF6E3', 3),
    at(priceTag(price, { width: price.length > 3 ? 142 : 100, turn: 4 }), 0, 0, { scale: 1.3 }),
  );
/** The old price does not count any more. */
const reduced = stack(at(tagOf('240'), 6, -46), line('M-26,-32L66,-58', INK, 7), at(tagOf('160'), 22, 44, { turn: 8 }));
/** Somebody has tried the tag as well: thirty, and something. */
const bitten = stack(
  rod('M-50,-8L-76,-36', '#FFF6E3', 3),
  cel('M-66,0L-40,-32H38Q18,-30 20,-12Q2,-8 12,6Q4,20 24,18Q20,32 36,32H-40z', C.red),
  cel(ellipse(-42, 0, 6.5), '#FFF6E3', { line: 4 }),
  at(words('3', 44, { colour: '#FFF6E3' }), -14, 2),
);
/** It hangs from its other end, so that 68 looks like 89. */
const upsideDown = stack(
  rod('M-84,-40Q20,-78 66,-4', '#FFF6E3', 3),
  at(priceTag('68元', { width: 118 }), 0, 0, { scale: 1.3, turn: 180 }),
);
/** What she takes out of the lockers, and what stands on its tag. */
const GOODS: readonly (readonly [thing: Drawing, tag: Drawing])[] = [
  [prop('coat', 170), tagOf('600')],
  [prop('candle', 140), tagOf('90')],
  [at(dryer, 0, 0, { scale: 1.2 }), reduced],
  [prop('amphora', 150), tagOf('100减30')],
  [at(beans, 0, 0, { scale: 1.2 }), upsideDown],
  [at(scratcher, 0, 0, { scale: 1.2 }), bitten],
  [prop('socks', 130), tagOf('一双20')],
  [prop('spiral-calendar', 130), tagOf('每月1元')],
  [stack(prop('bucket', 136, { x: 14, y: -34 }), prop('bucket', 136, { x: -6, y: 10 })), tagOf('两只200')],
  [prop('umbrella', 150), tagOf('伍拾捌元')],
];
/**
 * Five moods go round twice over the ten goods: the eighth, at index 7, gets 7 % 5 = 2, which is
 * angry.
 */
const MOODS: readonly Mood[] = ['doubt', 'smug', 'angry', 'talk', 'shock'];
/**
 * Shared by the scarf she wears and the end of it that she holds out last, so that one can see it
 * is the same.
 */
const SCARF = '#9B78F0';
const MUM: PersonOptions = { wears: ['flower', 'glasses', ['scarf', SCARF]] };
const scarfEnd = cel('M-26,-12L30,-16L34,70H-22z', SCARF, {
  inside: line('M-24,20H32M-22,44H34', '#FFFFFF', 7),
});
const DAD: PersonOptions = { hair: 'receding', outfit: 'vest', colour: '#5FA8D9', wears: ['glasses'], shadow: false };
/** As tall as the door allows, and never to be asked about. */
const newRod = stack(
  rod('M-150,40L150,-50', '#2F6FB0', 9),
  cel(ellipse(-84, 32, 15), '#C9D3E6', { line: 4 }),
  line('M150,-50Q164,-20 156,16', '#FFF6E3', 4),
  prop('hook', 40, { x: 156, y: 34 }),
  at(priceTag('2000', { width: 130, turn: 8 }), 66, 14),
);

/** What the scarf has cost, for her half and for hers. */
const HALVES = [
  'M-96,-100L-4,-108L-18,-74L6,-40L-12,-4L10,34L-8,70L4,104L-20,114L-48,102L-84,112z',
  'M-4,-108L98,-98L88,112L60,100L34,114L4,104L-8,70L10,34L-12,-4L6,-40L-18,-74z',
] as const;
/**
 * Always drawn whole; the tearing is done by clipping, so each half keeps its own part of the
 * writing.
 */
const bill = stack(at(words('丝巾', 50), 0, -14), at(words('1000元', 54, { colour: C.red }), 0, 50));
/**
 * One outline is both the paper and the clip. The two outlines run along the same seven points of
 * the tear, from -4,-108 to 4,104, in opposite directions; a point moved in one has to be moved in
 * the other, or the halves no longer match.
 */
const half = (way: string) => stack(cel(way, '#FFFBEC'), clipTo(bill, way));

/**
 * Goods and cells are paired by index, and each pair gives one open locker, i1 to i10. She has
 * eleven pictures, for the scarf comes after the goods and gets no locker. In the closing screen
 * the wall is scaled by 1.75 and shifted so that the large door's middle lands near 500, 692 (618
 * * 1.75 - 581 and 240 * 1.75 + 272). Its floor is then at about 870, where the scene puts the
 * father.
 */
export default pictures('f22696', {
  bg: ownScene(
    gradient(['#BFE3EE', '#E8F2DC']),
    wall,
    cel('M-20,606H1020V800H-20z', '#C9CDDA', {
      inside: line('M0,662H1000M300,606L250,780M700,606L750,780', '#AEB3C4', 6),
    }),
  ),
  /** The tip of a rod looks out of the gap. */
  tip: stack(
    fill(path`M${BIG_WIDE / 2 - 16},${-BIG_HIGH / 2 + 8}h10V${BIG_HIGH / 2 - 8}h-10z`, '#5A3428'),
    rod('M108,44L168,-6', '#2F6FB0', 7),
    line('M168,-6Q178,26 166,52', '#FFF6E3', 3.5),
    prop('hook', 26, { x: 166, y: 62 }),
  ),
  ...Object.fromEntries(
    GOODS.map(([thing], i) => {
      // Both lists have ten entries, so the zeros only satisfy the type checker. An eleventh thing
      // would get a door of no size at 0, 0 instead of an error.
      const [x, y, wide, high] = CELLS[i] ?? [0, 0, 0, 0];
      // The locker is drawn around its own middle and then moved to its cell, so the picture
      // already holds its place on the wall. The thing shrinks to 0.52 to fit, against 1.2 in her
      // hands.
      return [`i${i + 1}`, at(opened(wide, high, at(thing, 4, 2, { scale: 0.52 })), x, y)];
    }),
  ),
  mon: rival(
    'heManyi',
    { ...MUM, look: 1 },
    {
      whole: [
        ...GOODS.map(
          ([thing, tag], i): PersonOptions => ({
            pose: 'give',
            mood: MOODS[i % MOODS.length] ?? 'doubt',
            holds: [undefined, stack(at(thing, 46, 34, { scale: 1.2 }), at(tag, 128, 82))],
          }),
        ),
        { pose: 'give', mood: 'shy', holds: [undefined, at(stack(scarfEnd, at(tagOf('1000'), 66, 84)), 0, 0)] },
      ],
    },
  ),
  girl: rival(
    'xuKe',
    { look: -1 },
    { whole: ['cover scared', 'wave wink', 'shrug calm', 'think smug', 'salute happy', 'cheeks shy'] },
  ),
  secret: ownScreen(
    gradient(['#BFE3EE', '#E8F2DC']),
    // All doors are shut again but the one with the secret.
    at(stack(wall, at(opened(BIG_WIDE, BIG_HIGH), BIG_X, BIG_Y)), -581, 272, { scale: 1.75 }),
    cel('M-20,1190H1020V1800H-20z', '#C9CDDA', {
      inside: line('M0,1260H1000M300,1190L240,1400M700,1190L760,1400', '#AEB3C4', 6),
    }),
  ),
  dad: guest('许可爸', hushing({ ...DAD, pose: 'squat', mood: 'wink', armsDo: ['hold'], holds: [newRod, undefined] })),
  receipt: stack(at(half(HALVES[0]), -18, 0, { turn: 6 }), at(half(HALVES[1]), 18, 0, { turn: -6 })),
  mum: live('heManyi', { ...MUM, mood: 'scared', look: 1, armsDo: ['hips', 'give'] }),
  ke: live('xuKe', { mood: 'laugh', look: -1, armsDo: ['give', 'cheeks'] }),
  head1: head(LOOKS.heManyi),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#FFB54A',
    'dots',
    [prop('coat', 190), 84, 104, { turn: -6 }],
    [head({ ...LOOKS.heManyi, mood: 'doubt', wears: ['flower', 'glasses'] }), 218, 104],
    [at(priceTag('600', { width: 118, turn: 8 }), 0, 0), 118, 160],
  ),
});

/** The bucket is full and the hook is dry: every fish on this bank has been through a till. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fishingRod,
  guest,
  halfHidden,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  poster,
  priceTag,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The default colour of `fish`. Picture 4 writes the same value out, so a change here does not
 * reach it.
 */
const FISH = '#8FC4DE';
/**
 * Declared here and not taken from the kit. The strings of picture 8 and the digits of picture 10
 * repeat the value by hand.
 */
const INK = '#3D2436';
/**
 * The snout is at x -58, the body narrows to 12 high at x 48, and the tail fin spreads to x 76. A
 * fish therefore lies flat and looks left; those that hang or stick out of something are turned by
 * 74 to 100 to stand on end.
 */
const body = 'M-58,0C-40,-34 20,-36 48,-6L76,-28Q70,0 76,28L48,6C20,36 -40,34 -58,0z';
/**
 * `inside` goes over the pale belly but under eye and gill, which are painted later. Picture 4
 * uses it to colour all from x -20 to the tail. To change only the colour, pass `undefined` first,
 * as `wild` does.
 */
const fish = (inside?: Drawing, colour = FISH): Drawing =>
  stack(
    cel(body, colour, { inside: stack(fill('M-70,8Q0,22 60,8V50H-70z', '#D6EEF7'), inside) }),
    cel(ellipse(-36, -7, 8), '#FFFFFF', { line: 3 }),
    fill(ellipse(-36, -7, 4), INK),
    line('M-18,-20q10,18 0,38', '#5F98B4', 4),
  );

/** One arch of the bridge, and its reflection closes the circle. */
const ARCH = 'M270,560V500A270,270 0 0 1 810,500V560z';
/**
 * Starts and ends on the feet of `ARCH`, at x 270 and 810 on y 560, so the halves meet without a
 * gap; change both or neither. It is far flatter, 94 deep against the 330 that the arch rises.
 */
const MIRRORED = 'M270,560H810Q790,650 540,654Q290,650 270,560z';
/**
 * The opening is left out of the outline and not painted over, so the sky behind shows through.
 * Its arc runs from right to left and therefore has the sweep flag 0 where `ARCH` has 1. The rim
 * has a radius of 290 and a width of 22, so it lies just outside the opening of 270. The parapet
 * comes last and covers the upper edge of the wall.
 */
const bridge = stack(
  cel('M-20,190H1020V566H810V500A270,270 0 0 0 270,500V566H-20z', '#B7ACC9', {
    inside: line(
      'M-20,270H380M700,270H1020M-20,350H300M780,350H1020M-20,430H270M810,430H1020M-20,510H270M810,510H1020M80,200v70M210,270v80M90,350v80M200,430v80M70,510v60M880,200v70M960,270v80M850,350v80M930,430v80M870,510v60',
      '#9D90B3',
      5,
    ),
  }),
  rod('M250,566V500A290,290 0 0 1 830,500V566', '#D3C9E0', 22, { line: 6 }),
  cel(roundRect(-20, 178, 1040, 28, 6), '#D3C9E0'),
);
/**
 * The water is painted after the bridge and begins at y 560, while the piers reach down to 566, so
 * no seam opens between them. The defaults for `x` and `y` never apply here, as each pair is
 * complete; they only keep both typed as numbers.
 */
const river = stack(
  fill('M0,0H1000V780H0z', '#BFE6F5'),
  [
    [120, 150],
    [520, 110],
    [860, 150],
  ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 90, 26) + ellipse(x + 30, y - 22, 46, 28), '#FFFFFF', { opacity: 0.8 })),
  bridge,
  cel('M-20,560H1020V800H-20z', '#5FB4D3'),
);
/**
 * Not part of `bg`, because the scene adds it after the dark arch and the fishing lines. It is
 * drawn in stage coordinates and has to be placed at 0,0.
 */
const bank = stack(
  line('M30,600q20,-10 40,0t40,0M850,590q20,-10 40,0t40,0M700,640q16,-8 32,0t32,0', '#BFE9F7', 5),
  cel('M-20,640Q180,590 400,640Q640,676 1020,626V800H-20z', '#7CC05E', {
    inside: line('M130,740l8,-18l8,18M520,730l8,-18l8,18M740,750l8,-18l8,18', '#5CA045', 5),
  }),
);
/**
 * The seat is painted over the upper ends of the legs. The origin lies within the seat, so the
 * stool can be enlarged without slipping from under the sitter: it stands at 290,642 on the bank,
 * and at 250,712 in `depths`, 1.3 times as large.
 */
const stool = stack(
  rod('M-34,0L-44,56M34,0L44,56', '#4F8FC8', 7, { line: 4 }),
  cel(roundRect(-52, -14, 104, 24, 8), '#6DB3E8'),
);
/** The shop that nobody was to see: on the ground of the river, under the hook. */
const depths = ownScreen(
  fill('M0,0H1000V1000H0z', '#BFE6F5'),
  [
    [640, 480],
    [830, 560],
  ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 90, 26) + ellipse(x + 30, y - 22, 46, 28), '#FFFFFF', { opacity: 0.8 })),
  fill('M0,786H1000V1400H0z', '#5BB3D6'),
  fill('M0,950Q250,920 500,950T1000,950V1400H0z', '#4699C6'),
  fill('M0,1110Q250,1140 500,1110T1000,1110V1400H0z', '#3681B2'),
  line('M-10,786Q60,772 130,786T270,786T410,786T550,786T690,786T830,786T1010,786', '#FFFFFF', 12),
  // The light falls where the work is done.
  fill('M470,792H800L960,1340H420z', '#FFFFFF', { opacity: 0.12 }),
  cel('M-20,1290Q300,1240 560,1280T1020,1270V1760H-20z', '#D9B77C', {
    inside: line('M180,1330h70M700,1330h90M420,1320h40', '#B98F52', 7),
  }),
  // His bank, cut open like a cake.
  cel('M-20,720H330Q360,722 352,760L300,1010Q280,1130 180,1250L150,1300H-20z', '#A9764F', {
    inside: stack(fill('M-30,700H400V806H-30z', '#7CC05E'), line('M150,860h50M190,960h40M140,1060h50', '#8A5C3B', 8)),
  }),
  at(stool, 250, 712, { scale: 1.3 }),
);
/**
 * Shadow and reflection get different colours, and the ripples at y 628 and 636 fall into the
 * lower half only. All of it uses the coordinates of the bridge, so moving this picture would push
 * the dark out of the opening.
 */
const dark = stack(
  fill(ARCH, '#37345C'),
  fill(MIRRORED, '#3F6F93'),
  line('M360,628q20,-10 40,0t40,0M560,636q20,-10 40,0t40,0', '#6FA3C2', 6),
);

/**
 * The common base of his three states, of `proud`, of the banner and of the reckoning of his rod.
 * The banner alone lets him stand, by overriding `pose`.
 */
const GRANDPA: PersonOptions = { ...LOOKS.grandpa, pose: 'sit', look: 1, wears: ['moustache', 'hat'] };
/**
 * `at` and `scale` repeat how the scene places him, 290,694 at 0.92, while `tip` and `end` are
 * points on the stage. Move him in the scene without changing this, and his line no longer ends at
 * 606,374 above the hook.
 */
const hisRod = fishingRod(GRANDPA, {
  at: [290, 694],
  scale: 0.92,
  hand: 'rightHand',
  tip: [600, 306],
  end: [606, 374],
  bare: true,
});
/**
 * Makes the two old men on the bridge, each with a rod that fits his own body. As with `hisRod`,
 * `at` and `scale` in `cast` must equal those of the actor in the scene. Their `end` lies a single
 * unit below the `tip`, because the long lines are drawn separately in `lines`, which starts at
 * the same tips, 230,100 and 764,100. The parameter type is borrowed from `fishingRod` and follows
 * it when that changes.
 */
const neighbour = (
  who: string,
  look: PersonOptions,
  cast: Parameters<typeof fishingRod>[1],
): ReturnType<typeof guest> => {
  // Age and shadow stand before the spread, so a `look` could override them; neither of the two
  // callers does.
  const all: PersonOptions = { age: 'old', shadow: false, ...look };
  // Worked out from `all` before anything is held, since the rod itself goes into `holds`
  // afterwards. `laoWu` names no hand and gets it in the first slot, `laoMa` with `rightHand` in
  // the second.
  const held = fishingRod(all, cast);
  return halfHidden(
    guest(who, { ...all, holds: cast.hand === 'rightHand' ? [undefined, held] : [held, undefined] }),
    230,
  );
};

/**
 * The rules pick his state by number, as in `wear('grandpa', 'whole', 2)`, so the order within
 * `whole` must stay. The bucket of 5 is painted twice, behind and in front of its fish, which
 * leaves visible only what sticks out over the rim. The fish of 8 is cut by `clipTo` into three
 * pieces, and the outer two are moved 12 apart from the middle one.
 */
export default pictures('f21205', {
  bg: ownScene(river),
  bank: stack(bank, at(stool, 290, 642)),
  depths,
  dark,
  grandpa: repaired('grandpa', GRANDPA, {
    whole: [
      { ...GRANDPA, mood: 'smug', holds: [undefined, hisRod] },
      { ...GRANDPA, mood: 'shock', look: 0, holds: [undefined, hisRod] },
      { ...GRANDPA, mood: 'shock', look: 1, armsDo: ['cheeks'], holds: [undefined, hisRod] },
    ],
  }),
  /** In apron and goggles; the customer is king, also above him. */
  monger: guest('卖鱼的', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#F2F6FA',
    legs: '#3F5F8F',
    mood: 'happy',
    look: -1,
    shadow: false,
    wears: [['goggles', '#FFCB3D']],
    armsDo: [{ to: [-118, 292] }, { to: [74, 196] }],
  }),
  proud: live('grandpa', { ...GRANDPA, mood: 'smug', armsDo: [undefined, { to: [92, 150] }] }),
  cast: stack(rod('M0,60L250,-150', '#B5713F', 11, { line: 4 }), line('M250,-150V330', '#FFFFFF', 5)),
  /** Out of his mouth, up to where the air is. */
  snorkel: stack(rod('M-40,120Q-6,130 -2,96V-60', '#E8455E', 15, { line: 5 }), line('M-2,-30V-56', '#FFFFFF', 13)),
  breath: stack(
    [
      [0, 0, 15],
      [24, -44, 11],
      [4, -84, 8],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D6F3FF', { line: 4 })),
  ),
  caught: stack(at(fish(), 0, 66, { turn: 80, scale: 1.35 }), at(priceTag('18.8', { width: 120 }), 16, 78)),
  stock: stack(
    cel('M-120,-70H120L104,40H-104z', '#D9F0FA'),
    [-70, 0, 70].map((x) => at(fish(), x, -78, { turn: 74, scale: 0.85 })),
    cel('M-124,-56H124L106,44H-106z', '#FFFFFF', { inside: fill('M-130,16H130V60H-130z', '#D9E4F0') }),
    at(words('鲜鱼', 56, { colour: '#E8455E' }), 0, -8),
  ),
  reed: stack(
    rod('M0,34V-30Q0,-44 14,-44', '#E8455E', 11, { line: 4.5 }),
    line('M0,-8V-26', '#FFFFFF', 10),
    line('M-36,34q14,-9 28,0t28,0t28,0', '#D6F3FF', 6),
  ),
  laoWu: neighbour(
    '桥上大爷',
    { mood: 'smug', hair: 'bald', colour: '#E8A94E', armsDo: [{ to: [-84, 250] }] },
    { at: [336, 304], scale: 0.56, tip: [230, 100], end: [230, 101], bare: true },
  ),
  laoMa: neighbour(
    '桥上老马',
    { mood: 'happy', colour: '#6DB35A', wears: ['glasses'], armsDo: [undefined, { to: [84, 250] }] },
    { at: [650, 304], scale: 0.56, hand: 'rightHand', tip: [764, 100], end: [764, 101], bare: true },
  ),
  lines: line('M230,100V216M764,100Q768,260 780,410', '#FFFFFF', 3.5),
  worm: stack(cel(roundRect(-26, -20, 52, 46, 6), '#D9A441'), prop('worm', 50, { y: -28 })),
  wild: stack(
    at(fish(undefined, '#8FCB6E'), 0, 0, { turn: 62, scale: 0.8 }),
    line('M-40,40l-8,-14M-20,58l-4,-14M36,50l8,-14', '#E4F7FD', 7),
  ),
  caocong: stack(
    cel('M-90,40C-110,0 -80,-40 -50,-30C-40,-70 20,-74 36,-40C74,-54 104,-10 86,40z', '#5DAA4A'),
    line('M-40,14l10,-22l8,22M20,22l10,-22l8,22', '#43863A', 5),
  ),
  banner: poster(
    '#9ADBE8',
    'plain',
    [person({ ...GRANDPA, pose: 'stand', mood: 'smug', look: -1, shadow: false }), 226, 352, { scale: 0.74 }],
    [line('M0,-80V0', INK, 4), 92, 46],
    [fish(), 92, 116, { scale: 1.45, turn: 80 }],
    [priceTag('18.8', { width: 112 }), 96, 140],
  ),
  1: stack(at(fish(), 0, 0, { turn: 80, scale: 1.3 }), at(priceTag('18.8', { width: 92 }), 10, 14)),
  2: stack(
    cel(roundRect(-76, -40, 152, 80, 12), '#FFFFFF'),
    at(fish(), -8, 0, { scale: 0.84 }),
    fill(roundRect(-72, -36, 144, 72, 10), '#D6F3FF', { opacity: 0.45 }),
    line('M-60,-30L-20,30M-30,-34L4,16M30,-30L62,20', '#FFFFFF', 5),
  ),
  3: stack(
    rod('M-40,44L26,-48M-26,48L40,-40', '#6DB35A', 9, { line: 4 }),
    line('M-42,46L-26,24M-28,50L-12,28', '#FFFFFF', 9),
    prop('ginger-root', 56, { x: 26, y: 26 }),
  ),
  4: stack(
    fish(fill('M-20,-50H60V50H-20z', '#FFC9BC'), '#8FC4DE'),
    fill(
      [
        [-50, 40],
        [-30, 46],
        [-8, 42],
        [16, 48],
        [38, 42],
        [4, 54],
        [-40, 54],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 8, 5))
        .join(''),
      '#5F98B4',
    ),
  ),
  5: stack(
    cel('M-44,-30H44L34,50H-34z', '#B9C6D9'),
    at(fish(), -14, -44, { turn: 74, scale: 0.6 }),
    at(fish(), 18, -46, { turn: 100, scale: 0.6 }),
    cel('M-44,-30H44L34,50H-34z', '#B9C6D9'),
    cel(ellipse(0, 10, 28), C.red, { line: 4 }),
    at(words('八折', 24, { colour: '#FFFFFF' }), 0, 10),
  ),
  6: stack(prop('open-book', 92), at(note([], { width: 32, height: 76, turn: 8 }), 12, -18)),
  7: stack(
    cel(roundRect(-80, -8, 160, 60, 8), '#FFFFFF', { inside: fill('M-90,30H90V60H-90z', '#D9E4F0') }),
    at(fish(), 0, -14),
    prop('fluent:ice', 48, { x: -34, y: -4 }),
    prop('fluent:ice', 44, { x: 20, y: 0 }),
    prop('fluent:ice', 40, { x: -6, y: -38 }),
  ),
  8: stack(
    line('M-8,-96L-46,-20M-8,-96L0,-20M-8,-96L46,-20', '#3D2436', 4),
    at(clipTo(fish(), 'M-90,-50h70v100h-70z'), -12, 0),
    clipTo(fish(), 'M-16,-50h34v100h-34z'),
    at(clipTo(fish(), 'M22,-50h80v100h-80z'), 12, 0),
    line('M-30,-30V30M-16,-32V32M18,-30V30M34,-20V20', '#FFB3A8', 6),
  ),
  9: prop('lobster', 104),
  10: stack(
    cel(roundRect(-50, -8, 100, 44, 8), '#5A6A8C'),
    cel(roundRect(-56, -24, 112, 18, 6), '#D9E4F0'),
    cel(roundRect(-30, 4, 60, 24, 4), '#BFF2B0', { line: 3 }),
    at(words('2.3', 20, { colour: '#3D2436' }), 0, 16),
  ),
  11: stack(
    // The float looks out between the handles.
    rod('M0,-20V-56', C.yellow, 6, { line: 3.5 }),
    cel(ellipse(0, -16, 15, 20), C.red, { line: 4, inside: fill('M-20,-14H20V10H-20z', '#FFFFFF') }),
    cel('M-30,-10C-44,30 -30,60 0,60C32,60 44,30 30,-10L29,-40H18V-2H-18V-40H-29z', '#FFFFFF', {
      inside: fill('M-50,26H50V70H-50z', '#FFD6D6'),
    }),
    at(words('菜场', 22, { colour: '#E0453A' }), 0, 28),
  ),
  12: stack(prop('canned-food', 84), line('M-62,40q16,-10 30,0t32,0t30,0t30,0', '#D6F3FF', 6)),
});

/** A costume mystery on a Friday night: the cards had no mercy. */
import {
  anchors,
  at,
  box,
  C,
  card,
  cel,
  creature,
  cutOut,
  type Drawing,
  dressUp,
  ellipse,
  featherDuster,
  fill,
  head,
  headwear,
  LOOKS,
  lantern,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  stack,
  throne,
  words,
} from '../../../../kit/index.ts';

/** Hair with two buns, for somebody who has none. */
const bunsOf = stack(
  [-1, 1].map((d) =>
    stack(cel(ellipse(d * 60, -6, 27), '#43304A'), line(path`M${d * 38},10q${d * 16},12 ${d * 34},2`, C.red, 9)),
  ),
  cel('M-78,84C-86,14 -46,-14 0,-14C46,-14 86,14 78,84C70,46 44,32 0,30C-44,32 -70,46 -78,84z', '#43304A', {
    inside: line('M0,-16V30', '#6B5374', 4),
  }),
);
const cloth = cel('M-28,-4Q0,-14 28,-4L24,38Q0,28 -22,40z', '#BFE8F5', { inside: line('M-30,24H30', '#FFFFFF', 5) });
/**
 * The tray is stacked after the cup, so it is painted over the cup wherever the two overlap.
 */
const tray = stack(prop('teacup-without-handle', 38, { y: -26 }), cel(ellipse(0, 0, 44, 11), '#8A5A3C'));
/**
 * The string ends at y -46, 2 below the board's top edge at -48, and is stacked first so that the
 * board hides both ends.
 */
const sign = stack(
  line('M-30,-46L0,-74L30,-46', '#8A5A3C', 5),
  cel(roundRect(-44, -48, 88, 52, 6), '#D9AE7E'),
  at(words('不说话', 25), 0, -21),
);
const book = stack(prop('notebook-with-decorative-cover', 58));
const kerchief = cel('M-62,-22Q0,-36 62,-22Q54,26 0,46Q-54,26 -62,-22z', '#2E2845', {
  inside: line('M-40,0Q0,-12 40,0', '#4A4268', 4),
});
const plate = stack(cel(ellipse(0, 0, 34, 13), '#FFFFFF'), cel(ellipse(0, -2, 20, 7), '#E4F3FA', { line: 2.5 }));
/** Flakes of puff pastry, broken off in layers, and the sesame that was on them. */
const flake = stack(
  cel('M-7,3L-5,-4L1,-6L7,-2L5,4L-1,5z', '#F7D694', { line: 2, inside: line('M-8,1L7,-1', '#D08A3C', 1.6) }),
);
/**
 * One scatter serves the stuck mouth, the trail and page eight, so the evidence looks the same
 * wherever it turns up. Every row gives all four numbers; the defaults are there because a plain
 * nested array does not promise its length to the type checker.
 */
const crumbs = stack(
  [
    [-16, 3, 12, 1],
    [-3, 9, 70, 0.8],
    [9, 2, -30, 1.1],
    [19, 9, 20, 0.7],
    [1, -5, 140, 0.8],
  ].map(([x = 0, y = 0, turn = 0, scale = 1]) => at(flake, x, y, { turn, scale })),
  fill(ellipse(-10, 11, 2, 1.3) + ellipse(13, 12, 2, 1.3) + ellipse(-8, -4, 2, 1.3), '#FFFFFF'),
);
/**
 * Shared by item 17, the fourth step's emblem and the constable in the last scene. The ribbon runs
 * down to -14, 2 inside the board's top edge at -16, so no gap shows between them.
 */
const plaque = stack(
  line('M0,-30V-14', C.red, 5),
  cel(roundRect(-18, -16, 36, 50, 8), C.yellow),
  at(words('捕', 26), 0, 9),
);
/**
 * Three equal loops, each 9 lower than the one before, read as a single coil.
 */
const cord = stack([0, 1, 2].map((i) => rod(ellipse(0, i * 9, 28, 14), '#D9AE7E', 6, { line: 3 })));
/** Flaky, with sesame and a red stamp. */
const cake = (size: number, y = 0) =>
  at(
    stack(
      cel(ellipse(0, 0, 46), '#F5C873', {
        line: 6,
        inside: line(ellipse(0, 0, 36) + ellipse(0, 0, 26), '#DB9A45', 3.5),
      }),
      fill(ellipse(0, 0, 12), '#D8434F'),
      fill(
        [0, 1, 2, 3, 4, 5].map((i) => ellipse(31 * Math.cos(i + 0.4), 31 * Math.sin(i + 0.4), 4, 3)).join(''),
        '#FFF6E3',
      ),
    ),
    0,
    y,
    { scale: size / 92 },
  );
/**
 * cake takes a diameter: its disc is 92 across, so 34 gives a scale of 34 / 92, about 0.37, which
 * fits a box 74 wide.
 */
const biscuits = stack(box({ width: 74, colour: '#E8557D', open: true, holding: cake(34) }));
/**
 * The handle begins at y 30 while the disc reaches down to 36, so the disc has to come second to
 * cover the joint.
 */
const roundFan = stack(
  rod('M0,30V78', '#C98A4E', 7, { line: 3 }),
  cel(ellipse(0, -8, 44), '#FFF1F5', {
    inside: stack(fill(ellipse(0, -8, 34), '#FFE0EA'), prop('cherry-blossom', 44, { y: -8, line: 3 })),
  }),
);
/** As low as a brick. */
const footstool = stack(
  cel('M-30,-20H-18V0H-32zM30,-20H18V0H32z', '#8A5A3C'),
  cel(roundRect(-42, -32, 84, 16, 5), '#C98A4E'),
);

/** The lower the step, the lower the rank; each front shows who ought to stand there. */
const woodenFish = stack(
  cel('M-26,14C-34,-16 -10,-28 8,-24C30,-20 32,8 20,16z', '#C9703A', {
    inside: line('M-4,16Q10,8 28,10', '#3D2436', 5),
  }),
  line('M-6,-30L24,-44', '#8A5A3C', 6),
);
const mask = stack(
  cel('M-34,-12Q0,-26 34,-12Q32,18 12,14Q0,6 -12,14Q-32,18 -34,-12z', '#3B3558'),
  [-14, 14].map((x) => fill(ellipse(x, -4, 7, 5), '#FFFFFF')),
);
/**
 * Listed from the lowest step to the highest, each 72 above the last. The index also fixes the
 * step's place from left to right, so reordering rows moves the emblems. The figures in the scene
 * stand by these heights, and a changed top needs a changed spot there.
 */
const RANKS: readonly (readonly [top: number, sign: Drawing])[] = [
  [648, at(featherDuster(62), 0, 0)],
  [576, mask],
  [504, woodenFish],
  [432, at(plaque, 0, -8)],
  [360, prop('crown', 50)],
];
/**
 * The emblem sits at 221 + i * 138, the middle of a regular step: for i = 2 that is x 497 and y
 * 504 + 62 = 566, exactly where the scene lays the lot of node_3. The lot's radius of 37 hides the
 * emblem's 34, so both places have to move together.
 */
const steps = RANKS.map(([top, sign], i) => {
  // One step's end is the next one's start: step 1 spans 290 to 428 and step 2 begins at 428. The
  // outermost two run on to -20 and 1020 so that the staircase leaves no gap at either side of the
  // picture.
  const [from, to] = [i ? 152 + i * 138 : -20, i === 4 ? 1020 : 152 + (i + 1) * 138];
  // In here sign means the emblem taken from RANKS and hides the nun's board of the same name. The
  // front is painted first, then its 14-high gold edge, then the emblem. On the lowest step the
  // emblem shrinks to 0.66, a radius of about 22, and so starts just under that edge.
  return stack(
    cel(path`M${from},${top}H${to}V800H${from}z`, i % 2 ? '#B84A4A' : '#C65B50'),
    cel(path`M${from},${top}H${to}V${top + 14}H${from}z`, '#F2C25A'),
    at(
      stack(cel(ellipse(0, 0, 34), '#FFF3D6', { line: 4 }), at(sign, 0, 0, { scale: 0.8 })),
      221 + i * 138,
      top + (i ? 62 : 36),
      { scale: i ? 1 : 0.66 },
    ),
  );
});
/**
 * Takes board coordinates, which is why the trail as a whole is placed at 0, 0. The y values
 * follow the step tops: 430 and 434 lie by the step at 432, 502 and 506 by the one at 504, and 574
 * by the suspect's at 576.
 */
const crumbsOn = (x: number, y: number) => at(crumbs, x, y, { scale: 0.9 });
/** The stolen thing, as the house drew it. */
const poster_ = stack(
  cel(roundRect(-92, -14, 184, 22, 8), '#8A5A3C'),
  cel('M-80,6H80V196H-80z', '#FFF6E3'),
  at(words('谁偷的', 40, { colour: '#B8333F' }), 0, 40),
  cake(96, 120),
  cel(ellipse(44, 84, 24), '#FFF6E3', { line: 0 }),
  cel(roundRect(-92, 190, 184, 18, 8), '#8A5A3C'),
);
/**
 * The wall is 1000 by 1750, tall enough for a full screen, and serves both the board and the last
 * scene. Its nine stripes are 60 wide and 120 apart, and the parts passed in are painted over
 * them.
 */
const night = (...parts: readonly Drawing[]) =>
  stack(
    fill('M0,0H1000V1750H0z', '#6B4A7E'),
    Array.from({ length: 9 }, (_, i) => fill(path`M${i * 120},0h60v1750h-60z`, '#735287')),
    parts,
  );

// --- the case is solved ---------------------------------------------------------------------------
const GLASS = ellipse(476, 770, 262);
/** Page eight: it has been drawn there all along. */
const pageEight = stack(
  cel(roundRect(-76, -96, 152, 176, 8), '#FFFDF4', { inside: fill('M-80,-100h22v190h-22z', '#E8B04A') }),
  at(words('8', 24), 54, -74),
  line(ellipse(8, -14, 40), '#3D2436', 5),
  fill(ellipse(-6, -26, 4), '#3D2436'),
  fill(ellipse(22, -26, 4), '#3D2436'),
  line('M-18,-2Q-4,-16 8,-6Q20,-16 34,-2', '#3D2436', 8),
  at(crumbs, 8, 8, { scale: 0.7 }),
  at(words('是他', 30, { colour: '#C8364A' }), 8, 54),
);
/**
 * Used twice in the last scene, for the small figure in the room and for the big face behind the
 * glass, so the two cannot drift apart. The clothes repeat the colours of item 12 by hand; change
 * them in both places.
 */
const SUSPECT: PersonOptions = {
  ...LOOKS.duanAn,
  mood: 'shy',
  outfit: 'swordsman',
  colour: '#3B3558',
  legs: '#3B3558',
};
/**
 * Kept as a constant because the last scene needs these options twice: once to draw her, and once
 * to ask anchors where her hair is in this pose. That anchor's y is negated before the buns are
 * put on. Of the two entries in holds, the first is left empty and the second is the broom.
 */
const MAID: PersonOptions = {
  ...LOOKS.boss,
  outfit: 'hanfu',
  colour: '#FF9DB8',
  pose: 'kneel',
  side: 'left',
  mood: 'shy',
  holds: [undefined, at(prop('broom', 130), 20, 20)],
};

/**
 * Numbered keys are the level's item ids, and named keys are what the scene and the level's steps
 * ask for. Each dressUp call carries the ids that its figure wears in the scene, so an id changed
 * here has to change there too. In the last scene the room is cut along GLASS and the lens draws
 * its rim on the same ellipse; moving GLASS moves both, but the big face has its own spot at x
 * 476.
 */
export default pictures('f23211', {
  bg: ownScene(
    night(),
    at(lantern({ size: 84 }), 250, 60),
    at(lantern({ size: 64 }), 610, 40),
    at(poster_, 420, 110),
    stack(line('M196,304v30M276,304v30', '#3D2436', 9), cel(roundRect(166, 290, 140, 18, 6), '#C98A4E')),
    steps,
    at(throne(), 774, 360, { scale: 0.52 }),
  ),
  /** Down from the biscuit box, and no farther than to him. */
  trail: stack(crumbsOn(676, 430), crumbsOn(608, 434), crumbsOn(540, 502), crumbsOn(466, 506), crumbsOn(404, 574)),
  lot: stack(
    cel(ellipse(0, 0, 37), '#D8434F', { line: 5, inside: line(ellipse(0, 0, 28), '#F2C25A', 3.5) }),
    at(words('签', 36, { colour: '#FFE9A8' }), 0, 1),
  ),
  ...dressUp(
    'princess',
    'xuKe',
    { mood: 'smug', look: -1, pose: 'sit' },
    { 1: 'phoenixCrown', 2: ['cape', '#E8455E'], 3: ['leftHand', roundFan] },
  ),
  ...dressUp(
    'maid',
    'boss',
    { mood: 'shock', look: 1, beams: 'shy' },
    { 5: ['hair', bunsOf], 6: ['leftHand', cloth], 7: ['rightHand', at(tray, 0, 0, { scale: 1.2 })] },
  ),
  ...dressUp(
    'nun',
    'heManyi',
    { mood: 'doubt', armsDo: [undefined, 'shrug'] },
    {
      9: { outfit: 'monk', colour: '#B9B4C8', legs: '#B9B4C8' },
      10: ['chest', at(sign, 0, 60)],
      11: ['rightHand', book],
    },
  ),
  ...dressUp(
    'suspect',
    'duanAn',
    { mood: 'calm', beams: 'shock', armsDo: [undefined, 'think'] },
    {
      12: { outfit: 'swordsman', colour: '#3B3558', legs: '#3B3558' },
      13: ['mouth', at(kerchief, 0, 4)],
      14: ['leftHand', plate],
      15: ['mouth', at(crumbs, 0, 4)],
    },
  ),
  ...dressUp(
    'constable',
    'thief',
    { mood: 'shock', beams: 'smug', armsDo: [undefined, 'salute'] },
    { 16: 'officialHat', 17: ['belly', at(plaque, 26, 18)], 18: ['leftHand', cord] },
  ),
  4: biscuits,
  8: footstool,
  bag: prop('briefcase', 66),
  cap: headwear('chef'),

  court: ownScreen('#A9D3E8'),
  face: live('duanAn', SUSPECT),
  room: ownScreen(
    cutOut(
      night(
        at(lantern({ size: 110 }), 180, 470),
        cel('M700,830H1010V1760H700z', '#B84A4A'),
        cel('M690,816H1010V842H690z', '#F2C25A'),
        at(throne(), 806, 816, { scale: 0.72 }),
        fill('M0,1230H1000V1750H0z', '#8A5A6E'),
        at(person(SUSPECT), 470, 1326),
      ),
      GLASS,
    ),
  ),
  lens: ownScreen(
    rod('M640,990L742,1130', '#8A5A3C', 48, { line: 9 }),
    rod(GLASS, '#F2C25A', 30, { line: 8 }),
    line('M268,700Q300,600 380,560', '#FFFFFF', 16),
  ),
  queen: live('xuKe', {
    pose: 'sit',
    mood: 'laugh',
    wears: ['phoenixCrown', ['cape', '#E8455E']],
    look: -1,
    holds: [undefined, cake(50)],
  }),
  finds: live('thief', {
    mood: 'smug',
    look: -1,
    wears: ['officialHat'],
    bears: { belly: plaque },
    armsDo: [{ to: [-70, 190] }, undefined],
  }),
  knew: live('heManyi', {
    mood: 'smug',
    look: 1,
    outfit: 'monk',
    colour: '#B9B4C8',
    legs: '#B9B4C8',
    shows: pageEight,
  }),
  sweeps: creature('郝尚良', stack(person(MAID), at(bunsOf, anchors(MAID).hair[0], -anchors(MAID).hair[1]))),
  banner: card.whole(
    '#7A3B5E',
    head({ ...LOOKS.boss, mood: 'shy' }),
    { scale: 1.25, y: 112 },
    [at(bunsOf, 0, 0), 151, 34, { scale: 1.3 }],
    [tray, 258, 140, { scale: 1.1 }],
  ),
});

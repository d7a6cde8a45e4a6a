/** Room 208 of a small inn, five to twelve; eight guests of great politeness who like it here. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  creature,
  type Drawing,
  desk,
  door,
  ellipse,
  fill,
  grip,
  hand,
  head,
  line,
  living,
  type Mood,
  note,
  ownScreen,
  path,
  person,
  picture,
  pictures,
  place,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The antennae come first so that the body covers their lower ends: they start at y -50, where the
 * body reaches up to about -54. Whatever is passed as `more` lies on top and uses the roach's own
 * units, with the origin in the middle of the body; the 0.74 at the end shrinks everything
 * together. Extras follow the colour, so a caller who adds one has to give the colour too, even
 * when it is the default.
 */
const roach = (mood: Mood, colour = '#B5683A', ...more: Drawing[]) =>
  at(
    stack(
      line('M-12,-50Q-18,-88 -46,-84M12,-50Q18,-88 46,-84', '#3D2436', 6),
      living(
        cel(ellipse(0, 0, 42, 56), colour, {
          inside: stack(fill(ellipse(0, 34, 26, 30), '#E8B07A'), line('M-20,24H20M-20,38H20', '#C98A4E', 4)),
        }),
        { mood, size: 0.72, at: 0.36 },
      ),
      more,
    ),
    0,
    0,
    { scale: 0.74 },
  );
/**
 * Size and place are in the units of the roach that carries it, so a size of 60 comes out at about
 * 44 after the scale in roach. The body is 42 wide to either side: an x of 74 puts the thing
 * beside it, and a y near -62 puts it on the head.
 */
const extra = (name: string, size: number, x: number, y: number) => prop(name, size, { x, y, line: 4 });
/** Only a face in a puddle of itself. */
const low = (mood: Mood, height: number) =>
  at(
    stack(
      line('M-12,-10Q-18,-44 -46,-40M12,-10Q18,-44 46,-40', '#3D2436', 6),
      living(cel(ellipse(0, 6, 70, height), '#B5683A'), { mood, size: 0.46, at: 0.4, limbs: false }),
    ),
    0,
    30,
    { scale: 0.8 },
  );
/**
 * The wavy lines are second in the stack and so lie on the green shape. The last curve already
 * returns to -50,20, where the path began, so the closing z adds no edge.
 */
const cloudOf = stack(
  cel('M-50,20Q-66,-10 -34,-18Q-24,-46 6,-34Q38,-44 44,-12Q64,8 40,26Q10,40 -50,20z', '#C9DB7A', { line: 5 }),
  line('M-20,-4q10,-10 20,0t20,0M-24,12q10,-10 20,0t20,0', '#8FA84A', 5),
);
/**
 * Both states keep the case, the glass and the foot at the same coordinates, because the scene
 * lays the open picture over the closed one as a child without an offset. If the case moved
 * between them, its edge would show twice. Closed, the glass is dark and bears the words; open, it
 * is light with a pale spot instead.
 */
const screen = (open: boolean) =>
  stack(
    cel(roundRect(-62, -60, 124, 96, 12), '#E6DCC8'),
    cel(roundRect(-48, -48, 96, 70, 8), open ? '#8FE0F2' : '#4A5A86', { line: 5 }),
    open
      ? fill(ellipse(0, -12, 30, 20), '#FFFFFF', { opacity: 0.5 })
      : at(words('房态', 24, { colour: '#9FE8B5' }), 0, -12),
    cel('M-26,36H26L38,54H-38z', '#CFC3AC', { line: 5 }),
  );
/**
 * The legs are drawn after the barrel and overlap it. The fire sits at y 58 between their ends at
 * 70, and the popcorn at -58, above the barrel's top at -38. Everything is placed around the
 * middle of the barrel, so sight can move and scale it as one piece.
 */
const cannon = stack(
  cel(ellipse(0, 0, 46, 38), '#4A4A62', { inside: fill(ellipse(-16, -14, 12, 7), '#8A8FA8') }),
  cel(roundRect(-66, -10, 24, 20, 6), '#8A8FA8'),
  cel('M36,-20L66,-30V30L36,20z', '#6A6F8A'),
  line('M-30,34L-46,70M30,34L46,70', '#3D2436', 9),
  at(prop('fire', 40), 0, 58),
  prop('popcorn', 54, { x: 6, y: -58 }),
);
/**
 * The door has the same width, height and label in both states, so the open picture covers the
 * shut one when the scene shows it as a child. The cannon exists only in the open one. Its legs
 * end at -86 + 70 × 0.86, about 26 above the origin.
 */
const sight = (open: boolean) =>
  stack(
    door({ width: 130, height: 312, colour: '#A9684A', open, label: '208', dark: '#F3D9A8' }),
    open && at(cannon, 4, -86, { scale: 0.86 }),
  );
/**
 * Shared by the head on the counter and the whole figure in `tip`, so that both stay the same man.
 * The mood is left to each place: 'shy' there, 'smug' here. `as const` keeps the values as literal
 * types instead of plain strings.
 */
const LANDLORD = { hair: 'short', wears: ['moustache'] } as const;
/** A slipper of the house, with room for whoever is aboard. */
const slipperWith = (...aboard: Drawing[]) =>
  stack(
    cel('M-130,24C-130,-16 -70,-20 -20,-12C40,-20 136,-26 136,18C136,58 60,60 0,54C-70,60 -126,58 -130,24z', '#2E8F86'),
    cel('M-130,10C-134,-30 -70,-34 -20,-26C40,-34 134,-40 136,4C136,44 60,46 0,40C-70,46 -126,44 -130,10z', '#BDEBE0'),
    aboard,
    cel('M-6,-30C20,-86 128,-70 138,2C138,30 90,46 20,44C6,20 2,0 -6,-30z', C.teal),
    at(words('旅馆', 36, { colour: '#FFFFFF' }), 84, -18),
  );
/**
 * Names and entries are matched by position, so a new one has to go into the same place in both
 * lists. The suitcase, shades, tea, hat and top hat appear again in the coach, which is how one
 * recognises the guests there; moving one here moves it in both pictures.
 */
const [suitcase, shades, tea, hat, book, topHat, mobile] = [
  extra('luggage', 60, 74, -2),
  extra('sunglasses', 62, 0, -18),
  extra('teacup-without-handle', 42, 74, -42),
  extra('womans-hat', 72, 0, -62),
  extra('open-book', 58, 74, -38),
  extra('top-hat', 54, 0, -66),
  extra('mobile-phone', 44, 74, -40),
] as const;
/** Straight from the garden. */
const mud = stack(
  cel('M-36,34Q-22,22 -10,33Q4,24 14,34Q26,24 37,32Q28,58 0,58Q-26,58 -36,34z', '#6B5238', { line: 4 }),
  cel('M-34,-36Q-24,-62 0,-58Q26,-60 32,-38Q26,-30 20,-40Q12,-28 4,-42Q-6,-30 -14,-40Q-24,-24 -34,-36z', '#6B5238', {
    line: 4,
  }),
  extra('fly', 34, 62, -52),
);
/**
 * The same drawing goes into the thought of g8 and into the `granny` picture, both at 0.66, so the
 * picture that is found shows the very one he misses.
 */
const oldRoach = roach('happy', '#9A8A86', extra('glasses', 60, 0, -18));
/**
 * Two ellipses make the thought: a small one near the head and a large one centred at y -96. The
 * old roach stands 12 lower than that centre because the antennae reach about 43 up while the body
 * reaches only 27 down; this way both fit inside.
 */
const missesGranny = stack(
  cel(ellipse(40, -52, 7), '#FFFFFF', { line: 4 }),
  cel(ellipse(84, -96, 46, 42), '#FFFFFF', { line: 4 }),
  at(oldRoach, 84, -84, { scale: 0.66 }),
);
/** Five of them with all that they brought, in two rows. */
const coach = slipperWith(
  ...(
    [
      [roach('laugh', '#C9704A', hat), -104, -84],
      [roach('smug', '#8A4A3C', shades), -50, -90],
      [roach('wink', '#C98A4A', topHat), 8, -84],
      [roach('happy', '#D9985A', suitcase), -100, -26],
      [roach('calm', '#E0A86A', tea), -38, -24],
    ] as const
  ).map(([one, x, y]) => at(one, x, y, { scale: 0.62 })),
);
/**
 * The keys are the names the scene asks for. `g1` to `g8` follow the guest numbers, and `as1` to
 * `as10` follow the reasons: GuestsLevel looks for 'as' plus the reason, so a renumbered rule
 * needs its picture renumbered too. In `bg` the empty frame at 300,204 measures 130 by 124, just
 * like the scene's 'frame' node, where the print is dropped. In `tip` the order is the layering:
 * the sleeves come before the coach and the grips after it, so the slipper lies between arms and
 * fingers.
 */
export default pictures('f22015', {
  bg: scene(
    // Pale, so that one sees the guests.
    place('hotelRoom.room', {
      time: 'day',
      wall: '#FFF6E6',
      floor: '#E4DAF0',
      things: 'none',
      without: ['window', 'door', 'sign', 'desk', 'fridge', 'bedsideRight', 'lampRight', 'lampLeft', 'bedsideLeft'],
    }),
    put(desk({ width: 210, height: 116 }), 252, 560),
    put(picture(stack(), { width: 130, height: 124 }), 300, 204),
    put(stack(rod('M-40,2V24M40,2V24', '#8A5236', 6), cel(roundRect(-62, -8, 124, 14, 5), '#C98A4E')), 664, 314),
  ),
  counter: stack(cel('M-190,18H300V140H-190z', '#8A4A3A'), cel(roundRect(-206, -8, 530, 34, 10), '#B5603F')),
  // He has laid his head on the counter so as not to look down on anybody.
  landlord: creature(
    '旅馆老板',
    stack(
      cel('M-168,0C-170,-120 -90,-150 0,-150C90,-150 170,-120 168,0z', '#7A58C4'),
      at(head({ ...LANDLORD, mood: 'shy', look: -1, tilt: 7 }), 0, -98, { scale: 1.3 }),
      cel('M-190,2C-206,-58 -130,-70 -70,-44Q0,-24 70,-44C130,-70 206,-58 190,2z', '#8E6BD6', {
        inside: line('M-60,-40Q-20,-24 0,0', '#6A48B0', 5),
      }),
      // He dreams of lunch.
      at(
        cel('M-34,-62C-42,-40 -50,-30 -42,-18C-34,-8 -20,-16 -22,-30C-23,-42 -28,-50 -34,-62z', '#A8E4FA', { line: 4 }),
        46,
        6,
      ),
      at(hand('fist', { size: 0.8 }), 96, -22, { flip: true }),
      at(note(['12:00'], { width: 104, height: 52, turn: -8 }), 150, -66),
    ),
  ),
  // He carries them over in person: to the competition.
  tip: ownScreen(
    '#F4B9A0',
    line('M0,560H1000M0,700H1000M0,840H1000M0,980H1000M0,1120H1000', '#E8A288', 6),
    fill('M0,1180H1000V1750H0z', '#A9A3BE'),
    line('M0,1180H1000M0,1330H1000', '#8F88A8', 8),
    at(door({ width: 270, height: 590, colour: '#4F9F8F', open: true, dark: '#FFE2A0' }), 730, 1190),
    at(person({ sex: 'f', hair: 'curly', outfit: 'qipao', mood: 'shock', armsDo: ['cheeks', 'cheeks'] }), 730, 1196, {
      scale: 1.14,
    }),
    at(plaque('隔壁旅馆', 66, { colour: C.red }), 690, 506),
    at(
      person({
        ...LANDLORD,
        outfit: 'shirt',
        colour: '#8E6BD6',
        mood: 'smug',
        look: 1,
        armsDo: [{ to: [-100, 138] }, { to: [100, 138] }],
      }),
      386,
      1490,
      { scale: 2.1 },
    ),
    // His sleeves come from below.
    [-1, 1].map((side) =>
      rod(path`M${390 + side * 190},1180Q${390 + side * 236},1350 ${390 + side * 146},1310`, '#8E6BD6', 84, {
        line: 6,
      }),
    ),
    at(coach, 386, 1180, { scale: 1.9 }),
    // There is room for two more upstairs.
    at(roach('happy', '#9C5A3A', mobile), 246, 590, { scale: 0.95, flip: true }),
    at(roach('sleep', '#D98A5A', extra('zzz', 46, 44, -62)), 356, 584, { scale: 0.95 }),
    [-1, 1].map((side) => at(grip({}, 1.9), 390 + side * 140, 1276, { turn: 180 })),
  ),
  thanks: creature(
    '蟑螂',
    at(
      stack(roach('love', '#B5683A'), at(note(['订房', '800位'], { width: 84, height: 84, turn: 8 }), 70, -58)),
      0,
      0,
      { scale: 1.1 },
    ),
  ),
  g1: roach('happy', '#E39A5C', mud),
  g2: roach('smug', '#E07A62', shades),
  g3: roach('calm', '#E8A850', tea),
  g4: roach('love', '#F09A6A', hat, extra('tulip', 62, 62, -46)),
  g5: roach('sleep', '#D98A5A', extra('zzz', 46, 44, -62)),
  g6: roach('love', '#E8A850', book),
  g7: roach('wink', '#E07A62', topHat),
  g8: roach('sad', '#E39A5C', missesGranny),
  as1: low('dizzy', 22),
  as2: roach('shock', '#4A3A42', extra('popcorn', 50, 0, -66)),
  as3: roach('cry', '#B5683A', extra('broken-heart', 40, 54, -50)),
  as4: roach('sick', '#8FA84A'),
  as5: roach('dizzy', '#B5683A', extra('dizzy', 44, 40, -64)),
  /** He has been in the wrong hotel all the time. */
  as6: roach(
    'shock',
    '#E39A5C',
    stack(extra('sweat-droplets', 46, -56, -50), at(note(['隔壁'], { width: 76, height: 54, turn: 8 }), 66, -30)),
  ),
  as7: low('love', 34),
  as8: roach('shock', '#B5683A', suitcase),
  as9: roach('dizzy', '#C25A4A', extra('bubbles', 44, 50, -56)),
  as10: roach('laugh', '#B5683A', extra('musical-notes', 54, 54, -54)),
  disco: stack(line('M0,-200V-40', '#3D2436', 6), prop('mirror-ball', 84)),
  sole: at(slipperWith(), 0, 0, { scale: 0.52 }),
  soda: bottle('汽水', { height: 84, colour: C.orange }),
  pistol: prop('water-pistol', 78),
  pills: stack(cel(roundRect(-34, -24, 68, 48, 6), '#FFFFFF'), at(words('晕车药', 19, { colour: '#E0453A' }), 0, 0)),
  /** They have walked round and round, and it has become somebody. */
  print: stack(
    Array.from({ length: 14 }, (_, i) => (i / 14) * Math.PI * 2).map((turn) =>
      fill(ellipse(Math.cos(turn) * 34, Math.sin(turn) * 42 + 8, 6, 5), '#9C5A3A'),
    ),
    fill(
      [
        [-16, 24],
        [-6, 31],
        [6, 31],
        [16, 24],
        [-18, -46],
        [-32, -56],
        [18, -46],
        [32, -56],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 5, 4))
        .join('') +
        ellipse(-13, -2, 8, 10) +
        ellipse(13, -2, 8, 10),
      '#9C5A3A',
    ),
  ),
  light: prop('candle', 82),
  ball: prop('popcorn', 70),
  sweet: prop('roasted-sweet-potato', 84),
  air: cloudOf,
  granny: stack(cel(roundRect(-48, -46, 96, 92, 4), '#F6E6C8', { line: 5 }), at(oldRoach, 0, 0, { scale: 0.66 })),
  hook: stack(
    cel(roundRect(-37, -50, 74, 100, 10), '#8A5236', { line: 5 }),
    fill(roundRect(-29, -42, 58, 84, 7), '#744127'),
    line('M0,-34V-22q0,8 8,4', '#FFD27A', 6),
  ),
  key: stack(at(prop('key', 52), 0, 4, { turn: 45 })),
  pc: screen(false),
  pcOpen: screen(true),
  shut: sight(false),
  open: sight(true),
  out: stack(cel(roundRect(-36, -18, 72, 36, 5), '#B5A08A'), cel(roundRect(-42, -2, 84, 26, 5), '#C9B49C')),
  blast: stack(
    prop('collision', 190),
    [
      [-90, -50],
      [80, -70],
      [100, 40],
      [-70, 70],
      [0, -110],
    ].map(([x = 0, y = 0]) => prop('popcorn', 60, { x, y, turn: x })),
  ),
  banner: card.plain(
    '#8FC9B5',
    [desk({ width: 200, height: 84 }), 150, 196],
    [roach('happy'), 60, 100, { scale: 1.1 }],
    [roach('smug', '#A85A45', shades), 150, 92, { scale: 1.1 }],
    [roach('laugh', '#9C5A3A', hat), 242, 100, { scale: 1.1 }],
  ),
});

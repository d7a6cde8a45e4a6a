/** From inside the parcel locker: everybody out there is called the same, but no two have the same thumb. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  halfHidden,
  INK,
  line,
  type live,
  note,
  onFeet,
  path,
  pictures,
  place,
  potted,
  prop,
  put,
  rod,
  roundRect,
  row,
  scene,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

const WHITE = '#FFFFFF';
/**
 * It also works as a switch: thumb compares its colour with this very string to pick the ridges,
 * so a black written differently elsewhere would get the ridges meant for white.
 */
const BLACK = '#5B4C68';
/** Flour and boxer's chalk are white, engine oil and ink are black; what tells them apart is the size of the hand. */
const PRINTS = { flour: [WHITE, 0.72], oil: [BLACK, 1.25], chalk: [WHITE, 1.25], ink: [BLACK, 0.72] } as const;
/**
 * A union of the four exact pairs, so a colour and size that nobody's hand has will not compile.
 * Parcels and fingers both take this type, which keeps the two comparable.
 */
type Print = (typeof PRINTS)[keyof typeof PRINTS];
/**
 * The ridges are pale lilac on black and greyish on anything else, or they would vanish. The size
 * of the hand is left out here: whoever places the thumb has to scale it.
 */
const thumb = (colour: string) =>
  stack(
    cel(ellipse(0, 0, 17, 21), colour, { line: 3 }),
    line('M-10,6q10,-22 20,0M-5,12q5,-14 10,0M-13,-4q13,-20 26,0', colour === BLACK ? '#A99BBB' : '#B9AFC6', 2.6),
  );
/** Whoever had clean fingers has left something else: a grey hair, a scrap of the shirt, a dent, herself with two plaits. */
const TRACES: Readonly<Record<number, Drawing>> = {
  2: cel('M-22,-22L-4,-18L10,-25L25,-18L21,2L26,20L6,17L-8,25L-25,18L-20,0z', '#B86BA8', {
    line: 4,
    inside: line('M-26,-6H28M-26,8H28', '#8E4A80', 4, { dash: '5 5' }),
  }),
  5: stack(
    line('M-30,-18Q-6,-34 6,-12Q16,10 -2,12Q-16,8 -6,-6Q8,-20 30,4', '#3D2436', 9),
    line('M-30,-18Q-6,-34 6,-12Q16,10 -2,12Q-16,8 -6,-6Q8,-20 30,4', '#D5CFE3', 5),
  ),
  8: cel('M-24,-20L-8,-24L6,-19L24,-22L20,0L25,20L4,16L-12,23L-22,16L-18,-2z', '#E8584A', {
    line: 4,
    inside: line('M-10,-30V30M8,-30V30M-30,-8H30M-30,8H30', '#7E2B33', 4),
  }),
  10: stack(
    line('M-24,14Q-34,-14 -12,-20Q12,-24 12,-4Q10,12 -6,8Q-16,0 -4,-6', '#3D2436', 8),
    line('M6,22Q30,20 28,-2Q22,-18 12,-8', '#3D2436', 7),
  ),
  12: stack(
    cel('M-26,-4L-12,-10L-14,-26L0,-14L14,-26L13,-9L28,-4L14,5L18,22L1,13L-15,22L-12,5z', '#8A5A3C', { line: 4 }),
    fill(ellipse(0, 0, 9, 8), '#5A3626'),
  ),
  14: cel('M-24,22Q-22,-4 -14,-20L-8,4Q-6,-18 2,-30L7,2Q12,-12 20,-22Q24,2 22,22z', '#4A3A5E', { line: 4 }),
  16: stack(
    cel(ellipse(0, 0, 24, 22), '#FFF6E3', { line: 0 }),
    line(ellipse(0, 2, 15, 14), BLACK, 5),
    line('M-15,-4q-16,-8 -14,12M15,-4q16,-8 14,12M-6,6q6,7 12,0M-5,-2v1M5,-2v1', BLACK, 5),
  ),
  17: stack(
    cel('M-9,-10H9L14,18L0,30L-14,18z', '#E8455E', { line: 4 }),
    cel('M-10,-26H10L7,-10H-7z', '#E8455E', { line: 4 }),
  ),
};
/** Others have had their hands on it, too: whoever one would have given it to. */
const TOUCHED: Readonly<Record<number, Print>> = {
  4: PRINTS.ink,
  6: PRINTS.flour,
  13: PRINTS.flour,
  15: PRINTS.oil,
};
/** Hairs, and somebody's idea of herself: a speck, until one sees it through a glass. */
const TINY = [5, 10, 14, 16];
/**
 * The handle goes first so that the glass covers its upper end, and the rim goes last so that it
 * closes over whatever the trace pushes past the edge. Set on a parcel at 0.92, the trace ends up
 * at 0.98 × 0.92, about 0.9, some four and a half times the 0.2 of the speck.
 */
const magnified = (trace: Drawing) =>
  stack(
    line('M22,24L46,48', INK, 19),
    line('M22,24L46,48', '#C98A4E', 9),
    cel(ellipse(0, 0, 36), '#EAF8FF', { line: 5 }),
    at(trace, 0, 0, { scale: 0.98 }),
    line(ellipse(0, 0, 36), '#F2B84B', 6),
  );
/**
 * The thing is shrunk or enlarged until its longer side is 66: one of 132 by 60 gets scale 0.5 and
 * becomes 66 by 30. A trace takes the place of the owner's thumb. A touched print is lifted by 17
 * times both sizes: on parcel 6 that is 17 × (1.25 + 0.72), about 33, while the two half heights
 * add up to about 45. So they overlap, and the owner's, drawn later, lies on top.
 */
const parcel = (thing: Drawing, [colour, size]: Print, trace?: Drawing, touched?: Print, near = 0.92) =>
  stack(
    cel(roundRect(-52, -44, 104, 88, 8), '#D9A066', { inside: fill('M-52,-44h104v20h-104z', '#F2D29C') }),
    at(centred(thing), -17, -4, { scale: 66 / Math.max(thing.width, thing.height) }),
    // Whoever had it last has pressed upon the other's print.
    touched && at(thumb(touched[0]), 34, 24 - 17 * (size + touched[1]), { scale: touched[1] * 1.08 }),
    trace ? at(trace, 38, 24, { scale: near }) : at(thumb(colour), 38, 24, { scale: size * 1.08 }),
  );
/**
 * Each stick runs from x at the top to -x at the foot, so the pair crosses in the middle. Edge and
 * colour are stacked stick by stick; with both edges drawn first, the crossing would melt into one
 * shape.
 */
const sticks = stack(
  [-12, 12].map((x) =>
    stack(line(path`M${x},-30L${-x},30`, '#3D2436', 12), line(path`M${x},-30L${-x},30`, '#D9974A', 6)),
  ),
);
/**
 * One path is stroked twice, 12 wide in dark and 6 wide in colour, which leaves an edge of 3 on
 * either side. Change both copies of the path together.
 */
const hook = stack(
  line('M-24,28L16,-20q12,-14 18,-2', '#3D2436', 12),
  line('M-24,28L16,-20q12,-14 18,-2', '#9AD0E8', 6),
);
/**
 * The dark stroke reaches inwards to radius 16, which leaves the bear its room in the middle.
 */
const wheel = stack(line(ellipse(0, 0, 26), '#3D2436', 20), line(ellipse(0, 0, 26), '#B5713F', 12), prop('bear', 30));
/**
 * The coloured ring must come last: it covers radius 25.5 to 30.5 and so hides the rim of the
 * cloth at 26. Of the dark ring beneath, the outer 3 units remain as an edge.
 */
const embroidery = stack(
  line(ellipse(0, 0, 28), '#3D2436', 11),
  cel(ellipse(0, 0, 26), '#FFF6E3', { line: 2 }),
  prop('boxing-glove', 28),
  line(ellipse(0, 0, 28), '#D9974A', 5),
);
/**
 * Every nail is 12 wide and they stand 14 apart, so a wider one would run into its neighbour.
 */
const nails = stack(
  [-21, -7, 7, 21].map((x) => cel(path`M${x - 6},20q-2,-36 6,-40q8,4 6,40z`, '#F3E3C4', { line: 3 })),
);
/**
 * Drawn once for two uses, on parcel 17 and on the band in the girl's hair, so that the thing
 * given is the thing worn.
 */
const pads = row([cel(roundRect(-15, -24, 30, 48, 9), C.purple), cel(roundRect(-15, -24, 30, 48, 9), C.purple)], 6);
/**
 * The cap reaches 2 units down over the tube, from -18 to -16, so no gap opens between them. The
 * driver's pocket shows this same drawing.
 */
const cream = stack(
  cel(roundRect(-14, -18, 28, 44, 8), '#FFC3D6'),
  cel(roundRect(-9, -30, 18, 14, 3), '#FFFFFF', { line: 3 }),
);
/** Open in front, with a stripe that makes it faster. */
const helmet = cel('M-76,72Q-88,-36 0,-40Q88,-36 76,72L56,74Q60,24 0,20Q-60,24 -56,74z', C.red, {
  inside: fill('M-14,-44h28v70h-28z', '#FFFFFF'),
});
/**
 * Steps of 14 against a width of 12 keep the strips apart, as with the nails.
 */
const strips = stack([-14, 0, 14].map((x) => cel(roundRect(x - 6, -26, 12, 52, 4), '#D8452F', { line: 3 })));
/**
 * The tub widens from 44 to 56 towards its foot. The zeros are there for the type, as the pairs
 * are inferred as plain number lists; all four give both numbers.
 */
const berries = stack(
  cel('M-22,-20H22L28,28H-28z', '#E4F3FA'),
  [
    [-10, 8],
    [8, 12],
    [0, -4],
    [12, -6],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 7, 5), C.red, { line: 2.5 })),
);

/**
 * The position is the id, counted from one: 1 to 5 are flour, 6 to 10 oil, 11 to 14 chalk, 15 to
 * 18 ink, in step with the owners in index.ts. Inserting an entry shifts every later id, and
 * TRACES, TOUCHED, TINY, the garments at the doors and the scene would have to follow.
 */
const THINGS: readonly (readonly [Drawing, keyof typeof PRINTS])[] = [
  [sticks, 'flour'],
  [prop('running-shoe', 56), 'flour'],
  [helmet, 'flour'],
  [strips, 'flour'],
  [prop('goggles', 56), 'flour'],
  [prop('yarn', 54), 'oil'],
  [hook, 'oil'],
  [cream, 'oil'],
  [wheel, 'oil'],
  [prop('candle', 52), 'oil'],
  [potted(onFeet(prop('white-flower', 40)), { width: 34 }), 'chalk'],
  [nails, 'chalk'],
  [embroidery, 'chalk'],
  [stack(prop('glass-of-milk', 54), prop('paw-prints', 24, { y: 6 })), 'chalk'],
  [thermos(62, { kind: 'cup' }), 'ink'],
  [berries, 'ink'],
  [pads, 'ink'],
  [prop('magnifying-glass-tilted-left', 54), 'ink'],
];

/** One eye for the small print. */
const lens = at(prop('magnifying-glass-tilted-left', 74, { flip: true }), 26, 8);
/**
 * The locker needs it twice, as its fill and inside its own svg. The grooves of the shut door
 * repeat the value as a literal, so a new shade has to go there, too.
 */
const STEEL = '#4C6E8A';
/** Left, right, upper and lower edge of each door. */
const DOORS = [
  [172, 386, 92, 378],
  [614, 828, 92, 378],
  [172, 386, 410, 696],
  [614, 828, 410, 696],
] as const;
/** A door that stands open, its number on the inside, too. */
const leafOf = ([left, right, top, foot]: (typeof DOORS)[number], i: number) => {
  // Even indexes are the left column and odd ones the right, which holds as long as DOORS is
  // listed row by row. The sign points from the hinge into the opening.
  const side = i % 2 ? -1 : 1;
  // The hinge is on the outer side of the locker: x 172 on the left, x 828 on the right.
  const hinge = i % 2 ? right : left;
  // The free edge stands 44 inside the opening and is 34 shorter at top and foot, which makes the
  // leaf look turned away. Door 1 goes from 172 to 216, and from 92–378 to 126–344.
  const edge = hinge + side * 44;
  return stack(
    cel(path`M${hinge},${top}L${edge},${top + 34}V${foot - 34}L${hinge},${foot}z`, '#F2B84B'),
    cel(ellipse(edge - side * 12, (top + foot) / 2, 6, 9), '#35526B', { line: 3 }),
    at(words(`${i + 1}`, 34), hinge + side * 22, top + 54),
  );
};
/**
 * Kept out of DOORS because those get an open leaf and a number; this one is merely cut out of the
 * wall. It is as high as both rows together.
 */
const MIDDLE = [412, 588, 92, 696] as const;
/**
 * The path is closed, as it serves both as a hole and as the line along which the frame runs.
 */
const gap = ([left, right, top, foot]: readonly [number, number, number, number]) =>
  path`M${left},${top}H${right}V${foot}H${left}z`;
/**
 * Joined into one path with the wall, under the even-odd rule: a point in an opening lies inside
 * two outlines and stays empty. Two openings that overlapped would be filled again where they
 * meet.
 */
const holes = [...DOORS, MIDDLE].map(gap).join('');
/** Its walls from inside, with five doors. */
const locker = stack(
  {
    ...fill('M0,0H1000V780H0z', STEEL),
    svg: `<path d="M0,0H1000V780H0z${holes}" fill="${STEEL}" fill-rule="evenodd"/>`,
  },
  rod(holes, '#86A7C0', 14, { line: 5 }),
  fill([40, 120, 880, 960].flatMap((x) => [60, 300, 540, 740].map((y) => ellipse(x, y, 6))).join(''), '#35526B'),
);
/**
 * The plate is 176 by 604, exactly the MIDDLE opening: 588 - 412 and 696 - 92. The scene sets it
 * at 500, 394, the centre of that hole, one layer above the locker, so a change to MIDDLE concerns
 * all three.
 */
const shut = stack(
  cel(roundRect(-88, -302, 176, 604, 4), '#5F88A8', { inside: line('M-60,-270V270M60,-270V270', '#4C6E8A', 6) }),
  cel(roundRect(-22, -20, 44, 74, 8), '#35526B'),
  cel(ellipse(0, 16, 9), C.yellow, { line: 3.5 }),
  at(note(['故障'], { width: 130, height: 84, colour: '#FFE9A0' }), 0, -130, { turn: -4 }),
);
/** Everybody reads 王方: a wet leaf sticks to the grass on top of 芳. */
const hers = (leaf: boolean) =>
  stack(
    cel(roundRect(-76, -64, 152, 128, 8), '#D9A066', { inside: fill('M-76,-64h152v26h-152z', '#F2D29C') }),
    cel(roundRect(-60, -28, 120, 76, 5), '#FFFFFF', { line: 3.5 }),
    at(words('王芳', 54), 0, 10),
    leaf &&
      at(
        cel('M-34,2Q-18,-18 10,-14Q26,-12 36,2Q18,14 -4,12Q-24,12 -34,2z', '#5CB85C', {
          line: 3.5,
          inside: line('M-30,2H30M-8,2l8,-10M8,2l8,8', '#3F8F4A', 3),
        }),
        28,
        -12,
        { turn: -5 },
      ),
  );
/**
 * The thread ends 10 above the centre, where the spider, drawn after it, covers the loose end.
 */
const spider = stack(line('M0,-120V-10', '#DDE8F2', 4), prop('spider', 50));
/** What she ordered for days like this. */
const opened = stack(
  at(
    stack(
      line('M0,-90V-164q0,-24 -24,-24t-24,20', INK, 19),
      line('M0,-90V-164q0,-24 -24,-24t-24,20', '#C98A4E', 10),
      cel('M-36,0Q-28,-90 -7,-122H7Q28,-90 36,0z', C.red, { inside: line('M-12,0L-3,-120M14,0L4,-120', '#B8263A', 4) }),
    ),
    -52,
    -46,
    { turn: -30 },
  ),
  cel('M-76,-58L-112,-92L-62,-84L-44,-58zM76,-58L112,-92L62,-84L44,-58z', '#E8B981'),
  hers(false),
);
/** It rains on her alone. */
const drops = stack(
  line(
    [-128, -94, -52, -14, 26, 66, 104, 136]
      .map(
        (x, i) =>
          path`M${x},${-416 + (i % 3) * 10}l-7,38${Math.abs(x) > 90 ? path`M${x - 12},${-330 + (i % 2) * 24}l-9,50M${x - 28},${-236 + (i % 3) * 20}l-9,50` : ''}`,
      )
      .join(''),
    '#BFEBFF',
    7,
  ),
  at(
    cel(
      'M-150,-416Q-196,-424 -184,-462Q-168,-490 -132,-480Q-118,-526 -66,-516Q-34,-552 18,-526Q64,-546 92,-506Q140,-514 148,-474Q184,-462 170,-428Q158,-410 130,-414z',
      '#7C86A8',
      { shade: '#5F688C' },
    ),
    0,
    -92,
    { scale: 0.8 },
  ),
  [
    [-92, -290],
    [96, -270],
    [-106, -170],
    [104, -150],
  ].map(([x = 0, y = 0]) => prop('droplet', 26, { x, y })),
);
/**
 * The water reaches about equally far to both sides of the origin, but the duck sticks out on the
 * left. That is why the scene places it by its own origin, at the courier's x of 500, and one
 * layer below her.
 */
const puddle = stack(
  cel('M-214,4Q-190,-34 -90,-28Q10,-44 110,-28Q210,-30 216,6Q190,40 60,34Q-60,46 -214,4z', '#8FDDF5'),
  prop('duck', 76, { x: -186, y: -26 }),
);
/** An open hand behind its palm: what the finger tips have been in sticks to them. */
const fingers = ([colour, size]: Print, skin: string, side: number) =>
  at(
    stack(
      [-46, -17, 11, 40].map((turn) =>
        at(
          stack(
            cel(roundRect(-9, -62, 18, 56, 9), skin, { line: 4.5 }),
            cel(roundRect(-9, -62, 18, 46, 9), colour, { line: 4.5 }),
          ),
          0,
          0,
          { turn: turn * side },
        ),
      ),
    ),
    0,
    0,
    { scale: size },
  );
/** Seen down to the waist; the fingers are those on the parcels. */
const atDoor = (
  name: string,
  who: string,
  look: Parameters<typeof dressUp>[2],
  print: Print,
  garments: Parameters<typeof dressUp>[3],
) => {
  // The look names its skin, but the fingers need a colour. Whatever is not tan gets the light
  // one, so a further skin would need its own case here.
  const skin = look.skin === 'tan' ? '#D9A06E' : '#FBCBA6';
  // The look is spread first, so the hands given here win over any it might bring. One print
  // colours both the gloves and the finger tips, and the sides -1 and 1 mirror the spread of the
  // fingers.
  const all = dressUp(
    name,
    who,
    {
      ...look,
      holds: [fingers(print, skin, -1), fingers(print, skin, 1)],
      gloves: print[0],
    },
    garments,
  );
  // Only the figure itself is cut at the waist. It is written after the spread and so replaces the
  // entry of the same name; whatever else dressUp returned stays as it was.
  return { ...all, [name]: halfHidden(all[name] as ReturnType<typeof live>, 104) };
};

/**
 * The wall is a picture of its own and not part of the background, so that people can stand
 * between the street and its openings. The parcels come after the people: should dressUp return an
 * entry under the same id, the parcel, as the later key, wins.
 */
export default pictures('f23165', {
  bg: scene(place('gate', { weather: 'rain', things: 'none' }), put(stack(DOORS.map(leafOf)), 0, 0)),
  locker,
  shut,
  other: hers(true),
  spider,
  puddle,
  // Everybody puts on at once what came.
  ...atDoor(
    'old',
    '奶奶',
    {
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'apron',
      colour: '#B86BA8',
      wears: ['flour'],
      mood: 'happy',
      pose: 'shrug',
    },
    PRINTS.flour,
    {
      1: ['leftHand', at(sticks, 0, -20)],
      2: [
        'neck',
        stack(
          line('M-30,-4L-24,56M30,-4L24,56', '#3D2436', 5),
          at(row([prop('running-shoe', 48), prop('running-shoe', 48)], 2), 0, 66),
        ),
      ],
      3: ['hair', helmet],
      4: ['rightHand', at(strips, 0, -20)],
      5: ['goggles', C.blue],
    },
  ),
  ...atDoor(
    'beard',
    '司机',
    {
      strong: true,
      hair: 'curly',
      outfit: 'checked',
      wears: ['beard', 'soot'],
      mood: 'shy',
      armsDo: ['up', { to: [86, 196] }],
    },
    PRINTS.oil,
    {
      6: ['leftHand', at(prop('yarn', 66), 0, -16)],
      7: ['rightHand', at(hook, 0, -20)],
      8: ['pocket', cream],
      9: ['belly', at(wheel, 0, 0, { scale: 1.4 })],
      10: [
        'hair',
        at(
          stack(
            prop('candle', 58),
            cel('M-26,30Q-30,16 -12,16H12Q32,16 26,32Q20,44 12,32Q0,28 -6,40Q-14,46 -16,32z', '#FFF6E3', { line: 4 }),
          ),
          0,
          -30,
        ),
      ],
    },
  ),
  ...atDoor(
    'boxer',
    '拳手',
    { strong: true, hair: 'mohawk', outfit: 'vest', skin: 'tan', mood: 'smug', armsDo: [{ to: [-86, 196] }, 'up'] },
    PRINTS.chalk,
    {
      11: ['leftHand', at(potted(onFeet(prop('white-flower', 54)), { width: 44 }), 0, 0)],
      12: ['rightHand', at(nails, 0, -24)],
      13: ['chest', embroidery],
      14: ['belly', at(stack(prop('glass-of-milk', 60), prop('paw-prints', 26, { y: 6 })), 0, 14)],
    },
  ),
  ...atDoor(
    'girl',
    '小芳',
    {
      sex: 'f',
      age: 'child',
      hair: 'twin',
      hairColour: 'chestnut',
      outfit: 'school',
      wears: ['soot'],
      mood: 'smug',
      armsDo: [{ to: [-74, 150] }, { to: [74, 150] }],
    },
    PRINTS.ink,
    {
      15: ['leftHand', at(thermos(56, { kind: 'cup' }), 0, -16)],
      16: ['rightHand', at(berries, 0, -16, { scale: 0.9 })],
      17: [
        'hair',
        stack(
          line('M-66,44Q0,-4 66,44', '#3D2436', 20),
          line('M-66,44Q0,-4 66,44', '#8E6BD6', 11),
          at(pads, 0, 18, { scale: 0.9 }),
        ),
      ],
      18: ['eyes', lens],
    },
  ),
  /** All day in the rain, with her own umbrella in the door that was stuck. */
  courier: guest('快递员', {
    sex: 'f',
    hair: 'tail',
    outfit: 'tee',
    colour: '#3F8FD0',
    wears: [['cap', '#3F8FD0']],
    mood: 'cry',
    shadow: false,
    pose: 'hug',
    // The box lies in her arms, not what sticks out of it.
    hugs: at({ ...opened, x: -190, width: 380 }, 0, 0, { scale: 0.82 }),
  }),
  drops,
  ...Object.fromEntries(
    THINGS.map(([thing, print], i) => [
      i + 1,
      parcel(thing, PRINTS[print], TRACES[i + 1], TOUCHED[i + 1], TINY.includes(i + 1) ? 0.2 : undefined),
    ]),
  ),
  ...Object.fromEntries(
    TINY.map((id) => {
      // Ids count from one and the list from zero: id 5 is entry 4, the goggles. The defaults
      // would give an empty parcel for an id beyond the list; the four in TINY are all within it.
      const [thing = stack(), print = 'ink'] = THINGS[id - 1] ?? [];
      // No scale is passed, so the trace gets the usual 0.92 instead of 0.2. The name has to stay
      // clear plus the id: the scene makes its hidden sprites from it, and magnify in index.ts
      // looks them up to swap the card's picture. TINY must therefore match the items there that
      // need the lens.
      return [`clear${id}`, parcel(thing, PRINTS[print], magnified(TRACES[id] ?? stack()))];
    }),
  ),
  banner: card.around(
    '#7FB8D8',
    [parcel(at(words('王芳', 30), 0, 0), PRINTS.ink), 151, 92, { scale: 1.15 }],
    ['#B86BA8', '#E86A5C', '#8FDDF5', C.yellow],
  ),
});

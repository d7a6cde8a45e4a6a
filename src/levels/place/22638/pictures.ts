/** The bicycle shed in early summer: everything in this bike had already retired. */
import {
  anchors,
  at,
  C,
  type CastName,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  inBed,
  LOOKS,
  line,
  live,
  note,
  onFeet,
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
  stack,
  traced,
  words,
} from '../../../../kit/index.ts';

const tube = (way: string, colour: string, width = 13) =>
  stack(line(way, '#3D2436', width + 8), line(way, colour, width));
/**
 * The wheel stands on the ground line: its centre is at -r, so a wheel of 58 has its hub at y -58,
 * where the frame ends too. The spokes are four lines through that centre, and the hub comes last
 * to cover their crossing.
 */
const wheel_ = (x: number, r: number, colour: string) =>
  stack(
    line(ellipse(x, -r, r - 7), '#3D2436', 21),
    line(ellipse(x, -r, r - 7), colour, 12),
    line(
      path`M${x - r + 10},${-r}h${2 * r - 20}M${x},${-2 * r + 10}v${2 * r - 20}M${x - r * 0.6},${-r * 1.6}l${r * 1.2},${r * 1.2}M${x + r * 0.6},${-r * 1.6}l${-r * 1.2},${r * 1.2}`,
      '#8F89A3',
      3.5,
    ),
    cel(ellipse(x, -r, 9), '#C9C3D6', { line: 3.5 }),
  );
/**
 * The other parts are fitted to these numbers: the rear end is at -110, -58, the cranks are at 10,
 * -52 and the handlebar ends at 30, -200. Move a joint and the wheel, motor or chain that meets it
 * has to move as well.
 */
const frame = stack(
  tube('M-110,-58L-40,-130H70L100,-58M-40,-130L10,-52H-110M70,-130L10,-52M70,-130L60,-190L30,-200', '#5CB8A8'),
  cel(roundRect(-96, -160, 96, 22, 11), '#B5713F'),
  line('M-80,-138V-122M-20,-138V-130', '#3D2436', 8),
  // The rack behind, on a stay of its own.
  tube('M-92,-132H-180M-172,-130L-118,-62', '#5CB8A8', 7),
);
/**
 * Centred on the rear hub at -110, -58. Its radius of 30 hides the hub of 9, as long as it is
 * painted after the wheel.
 */
const motor = stack(cel(ellipse(-110, -58, 30), '#F7F5FF'), cel(ellipse(-110, -58, 17), '#8FD0E8', { line: 3.5 }));
/**
 * Three cells, 19 wide and 22 apart, start at -34, -12 and 10 and end at 29, which is nearly the
 * width of the single block on the plan.
 */
const battery_ = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-34 + i * 22, -112, 19, 46, 4), C.green, {
      line: 3.5,
      inside: fill(roundRect(-34 + i * 22, -112, 19, 12, 2), C.yellow),
    }),
  ),
);
/**
 * The same loop twice: yellow dashes of 7 with gaps of 5 over a dark line, so that the dark
 * between them parts the links. The arcs run round the cranks with radius 14 and round the rear
 * hub with 22. Both strings have to stay alike.
 */
const chain = stack(
  line('M-110,-80L8,-66A14,14 0 0 1 8,-38L-110,-36A22,22 0 0 1 -110,-80z', '#3D2436', 10),
  line('M-110,-80L8,-66A14,14 0 0 1 8,-38L-110,-36A22,22 0 0 1 -110,-80z', '#FFD24A', 4, { dash: '7 5' }),
);
/**
 * Sits ahead of the handlebar and close to its chalk circle at 118, -148.
 */
const torch_ = prop('flashlight', 66, { x: 112, y: -146, turn: 40 });
/**
 * The stalk starts at the handlebar and ends just below the disc: 22 around -276 reaches down to
 * -254, and the stalk goes up to -252.
 */
const compact = stack(
  tube('M46,-198L62,-252', '#C9C3D6', 5),
  cel(ellipse(68, -276, 22), C.pink),
  cel(ellipse(68, -276, 14), '#BFE8F8', { line: 3 }),
);
/**
 * The bowl is the second mirror, on a stalk that leans forward; the small white ellipse is its
 * gleam.
 */
const spoon_ = stack(
  tube('M92,-186L122,-216', '#C9C3D6', 6),
  cel(ellipse(134, -234, 19, 25), '#E4E0EE'),
  fill(ellipse(130, -240, 8, 11), '#FFFFFF'),
);
/**
 * Near the grip, 4 away from the chalk circle in both directions.
 */
const clockBell = prop('alarm-clock', 44, { x: 78, y: -212 });
/**
 * Two short hangers start at -134, on the rack that runs at -132. The words sit at -153, -104, the
 * exact middle of the board, so they have to move with it. It has no drawing in PLANNED, so its
 * chalk is traced from this one.
 */
const plate = stack(
  line('M-172,-134v14M-134,-134v14', '#3D2436', 6),
  cel(roundRect(-188, -122, 70, 36, 4), C.blue),
  at(words('柿·009', 19, { colour: '#FFFFFF' }), -153, -104),
);
/**
 * Stands above the rack, which reaches from -180 to -92, and so shares that end of the bike with
 * the plate below.
 */
const radio_ = prop('radio', 52, { x: -156, y: -162 });
/**
 * Overlaps the middle cell of the battery, and therefore has to be painted after it.
 */
const switch_ = stack(cel(ellipse(-2, -106, 15), C.red), line('M-2,-118v12', '#FFFFFF', 5));
/**
 * One drawing serves as the item, as the hat he wears and as the pot on the banner. Its origin is
 * just below the rim, which is why wearing it needs a shift of 66. The handle is a double line, 17
 * under 9, like the tubes.
 */
const potHat = stack(
  cel('M-66,-14C-70,-74 -36,-96 0,-96C36,-96 70,-74 66,-14z', '#8F89A3'),
  cel(roundRect(-76, -24, 152, 16, 7), '#57537A'),
  line('M66,-50h34', '#3D2436', 17),
  line('M66,-50h34', '#8A5A3C', 9),
);
/**
 * The keys are the item ids of the level. All these drawings share one origin on the ground
 * between the wheels, so they fit together without any offsets. The order here says nothing about
 * what covers what; bike, laden and the scene decide that.
 */
const PARTS: Readonly<Record<number, Drawing>> = {
  48: frame,
  44: wheel_(110, 58, '#F2A7C0'),
  45: wheel_(-110, 58, '#43365C'),
  37: motor,
  46: battery_,
  43: chain,
  42: radio_,
  41: torch_,
  39: compact,
  40: spoon_,
  47: clockBell,
  36: plate,
  38: switch_,
};
/** The plan is of a proper bike: what was a clock and a ladle has to be seen in it. */
const PLANNED: Readonly<Record<number, Drawing>> = {
  // Two wheels alike: which is the front one is for whoever fits them.
  44: stack(cel(ellipse(110, -58, 54), '#FFFFFF'), cel(ellipse(110, -58, 12), '#FFFFFF')),
  45: stack(cel(ellipse(-110, -58, 54), '#FFFFFF'), cel(ellipse(-110, -58, 12), '#FFFFFF')),
  // Here it pulls, and there it goes.
  43: stack(
    cel('M-84,-96L-20,-84V-94L4,-76L-22,-64V-74L-84,-84z', '#FFFFFF'),
    cel('M4,-30L-60,-26V-36L-84,-20L-58,-6V-16L4,-20z', '#FFFFFF'),
  ),
  // Round, like half of what he owns: what it does has to be thought of.
  37: cel(ellipse(-110, -58, 30), '#FFFFFF'),
  46: stack(
    cel(roundRect(-34, -108, 64, 44, 6), '#FFFFFF'),
    cel(roundRect(-24, -118, 14, 10, 2), '#FFFFFF'),
    cel(roundRect(8, -118, 14, 10, 2), '#FFFFFF'),
  ),
  42: stack(
    cel(ellipse(-170, -146, 12, 9), '#FFFFFF'),
    cel('M-164,-148V-194L-134,-184V-172L-156,-180V-146z', '#FFFFFF'),
  ),
  // Lamp, bell and mirrors are four circles of one size: where they sit tells what they do.
  41: cel(ellipse(118, -148, 23), '#FFFFFF'),
  39: stack(tube('M48,-206L56,-252', '#FFFFFF', 3), cel(ellipse(62, -274, 23), '#FFFFFF')),
  40: stack(tube('M98,-190L122,-212', '#FFFFFF', 3), cel(ellipse(142, -230, 23), '#FFFFFF')),
  47: cel(ellipse(80, -216, 23), '#FFFFFF'),
  38: stack(cel(ellipse(-2, -106, 13), '#FFFFFF'), cel(roundRect(-6, -95, 8, 30, 2), '#FFFFFF')),
};
/** Four circles alike: one shines ahead, one makes a noise. */
const DUTIES: Readonly<Record<number, Drawing>> = {
  41: line('M152,-160l16,-7M155,-146h18M152,-132l16,7', '#FFF2B0', 5),
  47: line('M45,-230q-8,14 0,28M34,-238q-13,22 0,44', '#FFF2B0', 5),
};
/**
 * The same green as the tubes of the frame, so that the bed on card 48 can be recognised in the
 * bike.
 */
const IRON = '#5CB8A8';
/**
 * Neighbours are some 20 to 22 apart and a link is 24 long, so they overlap like a chain. Their
 * turn follows the way: upright at 90 on the sides, nearly flat at 12 on top. Later links are
 * painted over earlier ones.
 */
const LINKS: readonly (readonly [x: number, y: number, turn: number])[] = [
  [-14, -14, 90],
  [-9, -34, 60],
  [8, -46, 12],
  [28, -40, 44],
  [38, -22, 78],
  [40, 0, 90],
  [40, 22, 90],
  [36, 42, 110],
];
/** On the cards things are what they were all their lives; what of them can ride has to be thought of. */
const RETIRED: Readonly<Record<number, Drawing>> = {
  48: stack(
    rod('M-50,40V-14Q-50,-26 -40,-26M50,40V-34Q50,-48 38,-48H26M26,-48V6M38,-48V6', IRON, 7, { line: 4 }),
    cel(roundRect(-48, 0, 96, 18, 6), '#FFFFFF', { inside: line('M-30,-4V22M-8,-4V22M14,-4V22', '#F2A7C0', 6) }),
    cel(roundRect(18, -16, 28, 18, 7), '#FFE9BC'),
    rod('M-50,22H50', IRON, 6, { line: 4 }),
  ),
  45: stack(
    rod('M-38,2L-32,46M38,2L32,46', '#8F89A3', 6, { line: 3.5 }),
    line(ellipse(8, 26, 15), '#3D2436', 15),
    line(ellipse(8, 26, 15), '#7A6B9C', 7),
    line('M-7,26H23M8,11V41', '#8F89A3', 3),
    cel('M-36,-4V-16H-30V-38Q-30,-48 -18,-48H34V-4H14V-26H-12V-4z', '#43365C'),
    line('M-21,-4V-16', '#C9C3D6', 4),
    cel(roundRect(-48, -6, 96, 11, 4), '#D9974A'),
  ),
  44: stack(
    rod('M38,-6L54,-28', '#8A5A3C', 6, { line: 4 }),
    cel('M-42,-8Q-42,-46 0,-46V-8z', '#E07FA3', { inside: line('M0,-8L-24,-44M0,-8L-44,-24', '#B8557C', 4) }),
    cel('M-44,-8H42Q42,24 12,24H-14Q-44,24 -44,-8z', '#F2A7C0'),
    [-22, 22].map((x) => stack(cel(ellipse(x, 34, 14), '#F2A7C0'), cel(ellipse(x, 34, 4), '#FFFFFF', { line: 3 }))),
  ),
  37: stack(
    cel(roundRect(-38, -48, 76, 96, 8), '#F7F5FF', { inside: line('M-40,-24H40', '#C9C3D6', 4) }),
    fill(ellipse(-22, -36, 5) + ellipse(-6, -36, 5), '#E8455E'),
    cel(ellipse(0, 12, 27), '#FFFFFF'),
    cel(ellipse(0, 12, 18), '#8FD0E8', { line: 3.5, inside: line('M-20,16q10,-8 20,0t20,0', '#FFFFFF', 4) }),
  ),
  43: stack(
    prop('bucket', 58, { x: -14, y: 18 }),
    // Link by link, out of the well and over the rim.
    LINKS.map(([x, y, turn]) =>
      at(stack(line(ellipse(0, 0, 12, 7.5), '#3D2436', 10), line(ellipse(0, 0, 12, 7.5), '#FFD24A', 4.5)), x, y, {
        turn,
      }),
    ),
  ),
  38: stack(
    rod('M0,-8V36', '#8F89A3', 8, { line: 4 }),
    cel('M-38,-6L-22,-48H22L38,-6z', '#FFD24A'),
    cel(roundRect(-32, 28, 64, 18, 8), '#57537A'),
    cel(ellipse(14, 30, 11), C.red, { line: 4 }),
  ),
};
/**
 * Painted from back to front: wheels under the frame, motor over the rear hub, switch last. The
 * scene lists its places in the same order, and the two have to agree, or the finished bike looks
 * different from the one that was built. An id without a drawing adds nothing.
 */
const bike = stack([45, 44, 48, 37, 46, 43, 41, 39, 40, 47, 36, 42, 38].map((id) => PARTS[id] ?? stack()));
/** On the road the wireless and the plate make room for her. */
const laden = stack(
  [45, 44].map((id) => PARTS[id] ?? stack()),
  tube('M-170,-132H-232', '#5CB8A8', 7),
  [48, 37, 46, 43, 41, 39, 40, 47].map((id) => PARTS[id] ?? stack()),
  at(plate, -44, 0),
  at(radio_, -46, 0),
  switch_,
);
/**
 * What is passed in more comes last and so wins over the look, the pose and the mood given here.
 */
const rides = (name: CastName, more: PersonOptions) =>
  person({ ...LOOKS[name], pose: 'sit', shadow: false, mood: 'laugh', ...more });

/**
 * He holds it in his second hand, the one that reaches out to 136, 200 while the first rests on
 * his hip.
 */
const chalk = cel(roundRect(-5, -26, 10, 34, 4), '#FFFFFF', { line: 3 });

/**
 * Shared by the two officers, the one who strolls and the one who stops him, so that they are the
 * same woman; mood, arms and hands are added there.
 */
const POLICE: PersonOptions = { sex: 'f', hair: 'tail', as: 'policeman' };
/** The board that tells everybody how fast they are. */
const speed = stack(
  rod('M0,0V-430', '#C9C3D6', 16),
  cel(roundRect(-112, -600, 224, 210, 18), '#3D2436'),
  at(words('您的车速', 40, { colour: '#FFFFFF' }), 0, -562),
  at(words('3', 132, { colour: '#9BE08A' }), -34, -466),
  at(words('公里', 34, { colour: '#9BE08A' }), 56, -434),
);
/** Grandfather on his saddle, both hands on the bar. */
const STEERS: PersonOptions = { side: 'right', pose: 'sit', mood: 'laugh', wears: [] };
/**
 * Measured with the same look and pose as the rider himself, so the lap moves along when STEERS
 * changes.
 */
const [lapX, lapY] = anchors({ ...LOOKS.grandpa, ...STEERS }).lap;
/**
 * Both hands go to this one point, counted from the lap. The scene scales rider and bike
 * separately, 0.9 and 1.45, so a change to either of them there takes his hands off the bar unless
 * this offset is changed too.
 */
const bar = { to: [lapX + 128, lapY + 74] } as const;

/**
 * Every entry in PARTS becomes three pictures: for 48 these are part48 for the finished piece,
 * chalk48 for its outline on the board and 48 for the card. The scene builds the first two names
 * itself, so the prefixes have to stay. Without a plan the chalk traces the part, and without an
 * old life the card shows the part, moved to the middle. The pot, 50, is not a part of the bike
 * and is therefore named by hand.
 */
export default pictures('f22638', {
  bg: scene(place('lane.shed', { things: 'furniture', without: ['bicycle1', 'bicycle2', 'bicycle3', 'bicycle4'] })),
  ...dressUp(
    'grandpa',
    'grandpa',
    { mood: 'happy', look: 1, beams: 'smug', armsDo: ['hips', { to: [136, 200] }], holds: [undefined, chalk] },
    { 50: ['hair', at(potHat, 0, 66)] },
  ),
  50: potHat,
  grandma: live('grandma', {
    mood: 'doubt',
    look: -1,
    pose: 'hips',
    armsDo: ['hold', undefined],
    holds: [prop('basket', 66, { y: 26 }), undefined],
  }),
  /** What he has planned, on a board from his old school. */
  slate: stack(
    line('M-170,0V-40M170,0V-40', '#8A5A3C', 16),
    cel(roundRect(-216, -386, 432, 366, 8), '#B5713F'),
    cel(roundRect(-202, -372, 404, 338, 4), '#4F8078', {
      inside: line('M-180,-350l120,40M40,-70l140,-30', '#6B9A90', 16),
    }),
  ),
  cat: creature('经理', prop('cat', 84)),
  ride: scene(
    place('oldStreet', {
      size: 'full',
      things: 'furniture',
      goods: [
        ...['fluent:teapot', 'teacup-without-handle', 'jar', 'amphora', 'fluent:teapot'],
        ...['umbrella', 'closed-umbrella', 'umbrella', 'thread', 'thread'],
        ...['dumpling', 'bread', 'steaming-bowl', 'dumpling', 'moon-cake'],
        ...['scissors', 'mirror', 'razor', 'lotion-bottle', 'barber-pole'],
      ].map((name) => onFeet(prop(name, 48))),
    }),
    // The street steps back behind whoever rides through it.
    put(fill('M0,0H1000V1750H0z', '#FFF1D6', { opacity: 0.5 }), 0, 0),
  ),
  stopped: scene(place('lane.wall', { size: 'full', things: 'none' })),
  broken: scene(place('lane.shed', { size: 'full', things: 'none', time: 'evening' })),
  bike,
  laden,
  /** Side-saddle, as one did; the eggs on her knees. */
  behind: live('grandma', {
    pose: 'sit',
    mood: 'laugh',
    look: 1,
    armsDo: ['sit', 'sit'],
    holds: [undefined, prop('basket', 74, { x: -22, y: 6 })],
  }),
  rider: live('grandpa', { ...STEERS, armsDo: [bar, bar] }),
  speed,
  strolls: guest('交警', {
    ...POLICE,
    mood: 'doubt',
    look: -1,
    holds: [at(note([], { width: 64, height: 76 }), 0, -20), prop('pencil', 50)],
    armsDo: ['hold', 'hold'],
  }),
  snail: at(prop('snail', 110), 0, 0, { flip: true }),
  pushes: live('grandpa', { mood: 'shy', look: 1 }),
  sleeps: creature('程爷爷', inBed({ ...LOOKS.grandpa, mood: 'sleep' })),
  police: guest('交警', {
    ...POLICE,
    mood: 'doubt',
    look: -1,
    pose: 'hips',
    holds: [undefined, note([], { width: 46, height: 56 })],
  }),
  call: prop('telephone', 70),
  loose: centred(wheel_(0, 58, '#F2A7C0')),
  ...Object.fromEntries(
    Object.entries(PARTS).flatMap(([id, part]) => [
      [`part${id}`, part],
      [`chalk${id}`, stack(traced(PLANNED[Number(id)] ?? part, '#FFFFFF'), DUTIES[Number(id)] ?? [])],
      [id, RETIRED[Number(id)] ?? centred(part)],
    ]),
  ),
  banner: card.whole(
    '#8FCFB8',
    stack(at(rides('grandpa', {}), -44, -84, { scale: 0.62 }), at(potHat, -44, -292, { scale: 0.62 }), bike),
    { scale: 0.5, y: 180 },
  ),
});

/** The cheapest room in the house, a red carpet to an egg, and a lodger who labels everything else as plain. */
import {
  at,
  banknote,
  bottle,
  C,
  cel,
  clipTo,
  door,
  doubleBed,
  dyed,
  ellipse,
  fill,
  guest,
  ingot,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  springOnion,
  stack,
  stool,
  thermos,
  throne,
  waterCooler,
  window,
  words,
} from '../../../../kit/index.ts';

/** What he thinks of his things; only one of them is worth something. */
const tag = (x: number, y: number, text = '普通', colour = '#FFE98A', turn = -5) =>
  at(
    stack(
      cel(roundRect(-29, -16, 58, 32, 4), colour, { line: 3.5 }),
      at(words(text, 23, { colour: colour === '#FFE98A' ? '#3D2436' : '#FFFFFF' }), 0, 0),
    ),
    x,
    y,
    { turn },
  );
/**
 * Find 3, with y growing downwards as in all these drawings. Order matters in the stack: the claws
 * come after the spring onion, so they close over it. The rotors at y -26 sit just above the arms,
 * which end at -22; move both together.
 */
const drone = stack(
  line('M-52,-6L52,-6M-52,-6v-16M52,-6v-16', '#3D2436', 9),
  fill(ellipse(-52, -26, 32, 5) + ellipse(52, -26, 32, 5), '#9FB3D1', { opacity: 0.9 }),
  cel(ellipse(0, -2, 34, 20), '#FFFFFF'),
  at(springOnion(100), 4, 52, { turn: 62 }),
  // Two claws hold it.
  line('M-16,14L-22,50Q-18,70 -4,62M18,14L26,34Q28,52 14,52', '#3D2436', 5),
);
/** A steel arm that comes out of the wall with his tea. */
const server = stack(
  rod('M96,-44L20,-62L-34,-8', '#C9D3E2', 23),
  cel(ellipse(20, -62, 18), C.yellow, { line: 4 }),
  cel(roundRect(84, -74, 28, 60, 6), '#8FA3C4'),
  cel(roundRect(-72, -8, 60, 11, 5), '#8FA3C4', { line: 4 }),
);
/**
 * Has to cover the window, which is 270 by 190 and stands at the same 430, 176 as the curtain in
 * scene.ts. Finds 10 and 11 lie behind it at x 376 and 508, which is 54 left and 78 right of its
 * middle, well inside the 134 it reaches to either side at the top. A narrower curtain would give
 * them away.
 */
const curtain = stack(
  cel(
    'M-134,-98H134Q126,-10 136,102Q100,110 68,100Q34,110 0,100Q-34,110 -68,100Q-100,110 -136,102Q-126,-10 -134,-98z',
    '#6FB9F2',
    {
      inside: line('M-84,-98Q-76,0 -86,100M-30,-98Q-22,0 -32,100M26,-98Q34,0 24,100M80,-98Q88,0 78,100', '#3F86C4', 4),
    },
  ),
);
/**
 * Drawn upwards from its foot, so y 506 in the background puts the top at 206. The shelf's upper
 * edge comes to 506 - 196 = 310, and the vinegar of find 5 is 96 high around y 262, so its bottom
 * stands right on it. Whoever moves the room has to move finds 5 and 6 and the door in scene.ts as
 * well.
 */
const bathroom = stack(
  fill(roundRect(-78, -300, 156, 302, 6), '#BFE6E2'),
  line('M-78,-220H78M-78,-140H78M-78,-60H78M-26,-300V0M26,-300V0', '#9FD0CC', 3.5),
  line(roundRect(-78, -300, 156, 302, 6), '#3D2436', 5),
  cel(roundRect(-60, -196, 110, 11, 4), '#C98A4E', { line: 4 }),
);
/**
 * Find 9, painted from the bottom up: dish, green spiral, smoke. The spiral is a single path that
 * swings right and left in ever wider loops from the middle, so its line width holds for all of
 * it.
 */
const coil = stack(
  cel(ellipse(0, 12, 70, 24), '#E5E9F5', { inside: line(ellipse(0, 10, 52, 15), '#A9B3CC', 4) }),
  line('M0,6C12,6 12,-4 0,-4C-18,-4 -18,14 2,14C30,14 30,-10 0,-10C-38,-10 -34,20 4,20', '#3E9B5B', 6),
  line('M4,-12q-8,-14 2,-24q8,-10 0,-20', '#D9D3EC', 5),
);
/**
 * Find 11, which the curtain bares together with the washing. The words come last, or the blue
 * plate would cover them.
 */
const street = stack(
  line('M0,40V100', '#8E9BD0', 9),
  cel(roundRect(-52, -20, 104, 46, 8), '#3E7FD0'),
  at(words('财神路', 26, { colour: '#FFFFFF' }), 0, 4),
);
/**
 * The middle note and its peg hang 6 lower than the outer ones, at 22 instead of 16 and -26
 * instead of -32, to follow the sag of the line. Pegs are painted after the notes so that they
 * grip them. The same drawing serves as find 10, on the banner and in the loot, so a change shows
 * in all three.
 */
const washing = stack(
  line('M-74,-30Q0,-14 74,-30', '#3D2436', 4),
  [-48, 0, 48].map((x, i) => at(banknote('100', { width: 74 }), x, 16 - (i % 2) * -6, { turn: 90 })),
  [-48, 0, 48].map((x, i) => cel(roundRect(x - 4, i % 2 ? -26 : -32, 8, 18, 3), C.yellow, { line: 3 })),
  prop('droplet', 20, { x: -46, y: 64, line: 3 }),
  prop('droplet', 16, { x: 50, y: 70, line: 3 }),
  tag(2, 60),
);
/**
 * One outline for the patch in the background, the clipped bricks, the rim of find 4 and the crack
 * that covers them; separate copies could drift apart and leave a gap. It reaches from y -96 to
 * 92, and the six rows of bricks from -99 to 99. A taller hole would need more rows, or the plain
 * brown fill would show.
 */
const broken = 'M-104,-38L-62,-88L-14,-70L40,-96L96,-52L84,14L106,56L44,88L-10,70L-70,92L-98,36L-102,4z';
/** The whole wall is made of it. */
const bricks = clipTo(
  stack(
    fill(broken, '#B8791E'),
    [-3, -2, -1, 0, 1, 2].flatMap((row) =>
      [-2, -1, 0, 1, 2].map((i) =>
        cel(roundRect(i * 66 + (row % 2 ? 33 : 0) - 30, row * 34 + 3, 60, 28, 5), '#FFCB3D', { line: 3.5 }),
      ),
    ),
  ),
  broken,
);
/**
 * Given in coordinates of the whole picture, hence put at 0, 0. It widens from 240 at the back to
 * 520 at the front, evenly around x 500, where scene.ts has the throne and the egg.
 */
const carpet = stack(
  cel('M380,610H620L760,800H240z', '#D9364A', { inside: line('M404,604L286,800M596,604L714,800', '#FFD43B', 9) }),
);
/**
 * Without a label the stack gets false in place of the tag. The loot labels only bricks whose row
 * and column add up to an even number, two of its four, so that the tags do not crowd each other.
 */
const brick = (label = true) =>
  stack(
    cel(roundRect(-46, -24, 92, 48, 7), '#FFCB3D', { inside: fill('M-46,-24h92v12h-92z', '#FFE38A') }),
    label && tag(0, 4),
  );
/**
 * Shared by the lodger in the room and the one in the last picture, who add their own mood, pose
 * and arms after the spread. The banner spells out its own figure, so a new hat or beard has to be
 * changed there too.
 */
const GOD: PersonOptions = {
  hair: 'short',
  outfit: 'vest',
  legs: '#4FA8A0',
  rolled: true,
  shoes: 'bare',
  wears: ['officialHat', 'longBeard'],
};
/** All that he lets her have: at the top sits what nobody has ever enthroned. */
const loot = stack(
  at(throne('#B8324A'), 4, -86, { scale: 0.86, turn: 3 }),
  at(dyed(prop('toilet', 132), '#A8623C'), 10, -212, { turn: 3 }),
  [0, 1].map((row) => [0, 1].map((i) => at(brick((row + i) % 2 === 0), i * 94 - 47 + row * 8, -20 - row * 46))),
  at(washing, 8, -60, { scale: 0.9 }),
  // She carries it by two straps.
  [-1, 1].map((side) => rod(path`M${side * 88},-30L${side * 116},92`, '#C94A5A', 12, { line: 5 })),
);
/** As large as it is to him. */
const precious = stack(prop('egg', 190, { y: -20 }), at(tag(0, 0, '贵重', '#E0303F', -4), 0, 30, { scale: 1.7 }));

/**
 * Scene.ts fetches these by key: the numbers are the finds, the rest go by name. The background
 * leaves out the furniture it replaces or does without, and paints the light last so that it falls
 * over carpet and floor. Window, hole and bathroom must keep the places that scene.ts gives to
 * curtain, crack and door. Throne and toilet have the same colours in the room as in the loot, so
 * that they are recognised when she carries them off.
 */
export default pictures('f22272', {
  bg: scene(
    place('oneRoom.room', {
      without: [
        'bed',
        'kitchen',
        'bath',
        'wardrobe',
        'fridge',
        'window',
        'wallpaper',
        'stool',
        'table',
        'board',
        'ceiling',
      ],
    }),
    put(window({ width: 270, height: 190 }), 430, 176),
    put(cel(broken, '#FBE7BE'), 678, 178),
    put(bathroom, 900, 506),
    put(rod('M0,-30V-8H12', '#8FA3C4', 8), 70, 236),
    put(doubleBed({ width: 176, pillows: 1 }), 76, 640),
    put(carpet, 0, 0),
    // All light falls on one thing.
    put(fill('M-60,-520H60L230,80H-230z', '#FFF9D8', { opacity: 0.6 }), 500, 560),
  ),
  god: guest('财神', {
    ...GOD,
    mood: 'smug',
    look: -1,
    pose: 'sit',
    armsDo: ['hold', { to: [82, 168] }],
    holds: [brick(), prop('roll-of-paper', 60)],
  }),
  landlady: live('landlady', {
    mood: 'smug',
    look: 1,
    armsDo: ['hips', 'give'],
    bears: { chest: tag(2, 6, '普通', '#FFE98A', 7) },
  }),
  salt: prop('salt', 76),
  tea: prop('teacup-without-handle', 62),
  // Some of it is as plain as it says.
  trophy: stack(prop('trophy', 74), tag(4, 30, '普通', '#FFE98A', -6)),
  crown: stack(prop('crown', 66), tag(0, 24, '普通', '#FFE98A', 5)),
  slippers: stack(
    at(prop('thong-sandal', 56), -24, 0),
    at(prop('flat-shoe', 56), 28, 4, { turn: 20 }),
    tag(44, -20, '普通', '#FFE98A', 8),
  ),
  ingot: stack(ingot(74), tag(0, 18, '普通', '#FFE98A', -4)),
  vinegar: stack(bottle('醋', { height: 74, colour: '#5A3A6E' }), tag(0, 26)),
  flask: stack(thermos(118), tag(26, -34)),

  /** He has bought it back with everything else, and keeps the draught off it. */
  bought: ownScreen(
    fill('M0,0H1000V1750H0z', '#FBE7BE'),
    fill(Array.from({ length: 10 }, (_, i) => path`M${i * 110},0h50v1130h-50z`).join(''), '#F7DCA6'),
    // A lamp for one thing only.
    fill('M650,0H750L1000,1130H400z', '#FFF6C8', { opacity: 0.75 }),
    fill('M0,1120H1000V1750H0z', '#C98F62'),
    line('M0,1120H1000', '#8A5A36', 12),
    cel(ellipse(676, 1316, 200, 50), '#D9364A', { inside: line(ellipse(676, 1316, 176, 38), '#FFD43B', 8) }),
  ),
  /** Her head under it, and both hands. */
  paid: live('landlady', {
    mood: 'doubt',
    look: 1,
    pose: 'up',
  }),
  loot,
  guards: guest('财神', {
    ...GOD,
    mood: 'love',
    look: -1,
    pose: 'lotus',
    holds: [undefined, at(precious, -46, 20, { scale: 0.66 })],
    armsDo: [
      { to: [-48, 96], goes: 'over' },
      { to: [48, 96], goes: 'over' },
    ],
  }),
  throne: throne('#B8324A'),
  stool: stool({ width: 96, colour: C.teal }),
  curtain,
  crack: cel(broken, '#FBE7BE', {
    line: 0,
    inside: line(
      'M-60,-84L-34,-30L-64,8L-20,22L-6,66M-34,-30L20,-44L36,-92M20,-44L52,2L104,20M52,2L30,50L44,86',
      '#7A5468',
      6,
    ),
  }),
  scratch: line('M-34,-40L30,-70M-30,-14L20,-38', '#FFFFFF', 7),
  bathDoor: door({ width: 150, height: 296, colour: '#8FC3CF', glass: true }),
  1: stack(
    cel(roundRect(-34, -46, 68, 86, 10), C.red, { inside: line('M-20,-30L20,20M20,-30L-20,20', '#A8242F', 7) }),
    cel(roundRect(-10, -62, 30, 16, 5), '#3D4A6E', { line: 4 }),
    tag(0, 4),
    cel('M-70,26Q-30,12 0,20Q34,12 72,26L76,62H-74z', '#FFFFFF', { shade: '#D9D3EC' }),
  ),
  2: server,
  3: at(drone, 0, 0, { scale: 0.86 }),
  4: stack(bricks, line(`${broken}`, '#3D2436', 6), tag(0, 4)),
  // Nobody has dusted it since the last dynasty.
  5: stack(
    bottle('陈醋', { height: 96, colour: '#7A3B2C' }),
    line('M-6,-44L-34,-20M-6,-44L-30,-44M-6,-44L-14,-12M-32,-32Q-22,-30 -22,-18M-22,-40Q-16,-34 -16,-28', '#FFFFFF', 3),
  ),
  6: stack(dyed(prop('toilet', 120), '#A8623C'), line('M-22,6Q0,20 26,6', '#FFE1A8', 3.5, { dash: '6 5' })),
  7: stack(waterCooler(), line('M-33,-112H33M-33,-40H33', C.yellow, 11)),
  8: stack(
    cel('M-58,20Q-46,-4 0,-2Q46,-4 58,20Q48,44 0,42Q-48,44 -58,20z', '#8A2238'),
    prop('egg', 112, { y: -40 }),
    at(tag(0, 0, '贵重', '#E0303F', 0), 0, 28, { scale: 1.3 }),
  ),
  9: coil,
  10: washing,
  11: street,
  12: prop('gem-stone', 82),
  banner: poster(
    '#4FA8A0',
    'stripes',
    [washing, 190, 60, { scale: 1.15 }],
    [
      person({
        hair: 'short',
        shoes: 'bare',
        outfit: 'vest',
        wears: ['officialHat', 'longBeard'],
        pose: 'give',
        mood: 'calm',
        look: 1,
      }),
      74,
      344,
      { scale: 0.9 },
    ],
  ),
});

/** The massage parlour of the future on its first day: cartons, tin foil, and a smell of lunch. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  couch,
  creature,
  type Drawing,
  door,
  ellipse,
  fill,
  guest,
  halfHidden,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  picture,
  pictures,
  place,
  plaque,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shelf,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The seams in carton are fixed shades chosen beside this one, so a new colour here needs new ones
 * there.
 */
const BOX = '#D9A066';
/** As long as what shows of the trousers of those who stand behind the couch. */
const carton = (more?: Drawing, long = 130) =>
  stack(
    cel(roundRect(-58, -52, 116, long, 5), BOX, {
      inside: stack(line(path`M0,-52V${long - 52}`, '#F2CF9A', 14), line('M-58,-34H58', '#B57B42', 3.5)),
    }),
    more,
  );
/**
 * Drawn around its own origin, so it can be hung on a head or set down anywhere. The rod ends at y
 * -18 and the ball reaches down to -14, so the two overlap and leave no gap.
 */
const aerial = (colour: string) =>
  stack(
    cel(roundRect(-46, -10, 92, 26, 8), '#C9D3E2'),
    line('M0,-10V-18', '#3D2436', 6),
    cel(ellipse(0, -25, 11), colour),
  );
/**
 * Moved to the right and down from the aerial, with which it is stacked in robot; both hang on the
 * hair as one piece.
 */
const drops = at(prop('sweat-droplets', 34), 58, 30);
/**
 * Only a starting point: robot lays the pose and mood of the moment over it. The banner uses it
 * too, so a change of clothes shows there as well.
 */
const one: PersonOptions = {
  hair: 'crew',
  outfit: 'tee',
  colour: '#C9D3E2',
  legs: '#8FA3C4',
  mood: 'shy',
  pose: 'stand',
};
/**
 * sleeps takes this look directly, without robot, and therefore lies there with no carton and no
 * aerial.
 */
const two: PersonOptions = {
  hair: 'crew',
  strong: true,
  outfit: 'vest',
  legs: '#8FA3C4',
  mood: 'smug',
  pose: 'hips',
  skin: 'tan',
};
/**
 * The painted nails and the lipstick must stay, for clues 22 and 20 are about them. Shirt and
 * trousers share one grey, over which the foil is hung as a skirt.
 */
const three: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'chestnut',
  outfit: 'tee',
  colour: '#C9D3E2',
  legs: '#C9D3E2',
  mood: 'wink',
  pose: 'wave',
  nails: '#E0303F',
  wears: ['lipstick'],
};
/**
 * Spaced 26 apart from x -26, so three colours sit at -26, 0 and 26. A fourth would sit at 52 and
 * reach to 61, past the carton's edge at 58.
 */
const button = (colours: string[]) =>
  colours.map((colour, i) => cel(ellipse(-26 + i * 26, 30, 9), colour, { line: 3 }));
/**
 * Numbered as the robots are named, from one, while ROLES counts from zero. The third carton is
 * 118 long instead of 130, so it ends at y 66 and not at 78, which leaves more room for the skirt
 * below.
 */
const belly = {
  1: carton(stack(button([C.red, C.yellow, C.green]))),
  2: carton(at(words('T-2', 30, { colour: '#3D2436' }), 0, 40)),
  3: carton(line('M-30,30q15,-20 30,0t30,0', '#E0303F', 6), 118),
};
/**
 * The upper edge zigzags between y -16 and 2, and the lower one is wider, 74 to each side against
 * 62, so it flares like a skirt. The same drawing is the picture of clue 21.
 */
const foil = stack(
  cel('M-62,-16L-48,0L-34,-14L-18,2L-2,-14L14,2L30,-14L46,2L62,-16L74,40L-74,40z', '#DDE6F3', { shade: '#AEBBD2' }),
);
/**
 * The strap comes first, so that it shows through the pane. The outline is a piece of its own
 * because the pane is only 0.55 opaque, and its edge should stay dark. Clue 24 shows the same
 * drawing.
 */
const visor = stack(
  line('M-62,-20H62', '#3D2436', 5),
  fill(roundRect(-60, -50, 120, 32, 8), '#5FD0E8', { opacity: 0.55 }),
  line(roundRect(-60, -50, 120, 32, 8), '#3D2436', 4.5),
);
/** One of the three, whatever they are doing: the carton, and an aerial that nobody needs. */
const ROLES = [
  { name: '一号', look: one, box: belly[1], colour: C.red, more: { visor: ['eyes', visor] } },
  { name: '二号', look: two, box: belly[2], colour: C.green, more: {} },
  { name: '三号', look: three, box: belly[3], colour: C.yellow, more: { skirt: ['belly', foil] } },
] as const;
/**
 * Takes the index into ROLES, so robot(0, ...) is 一号. What is passed in doing wins over the look,
 * key by key: mood 'dizzy' replaces 'shy', and a new armsDo replaces the whole list, not one arm
 * of it.
 */
const robot = (i: 0 | 1 | 2, doing: PersonOptions) => {
  const { name, look, box, colour, more } = ROLES[i];
  // Each extra is a pair of body part and drawing. box and top come after more, so an entry in
  // ROLES under either of those names would be overwritten.
  return repaired(
    name,
    { ...look, ...doing },
    {},
    { ...(more as object), box: ['chest', box], top: ['hair', stack(aerial(colour), drops)] },
  );
};
/** Both hands go down to whoever lies before them. */
const KNEADS = { armsDo: [{ to: [-88, 168] }, { to: [88, 168] }] } satisfies PersonOptions;

/**
 * Used for the heads and limbs of the real machines. The same grey is written out again for the
 * aerials and the shirts, which do not follow a change here.
 */
const STEEL = '#C9D3E2';
/** A real one: stiff all day, and now it shuts its lamps. */
const headOf = (face: string) =>
  stack(
    line('M0,-46V-74', '#3D2436', 6),
    cel(ellipse(0, -80, 10), C.red),
    cel(roundRect(-68, -14, 136, 34, 8), '#E8455E'),
    cel(roundRect(-56, -50, 112, 100, 18), STEEL),
    line(face, '#3D2436', 7),
  );
/**
 * The path holds three arcs: two lids from -36 to -12 and from 12 to 36, both bulging upwards as
 * closed eyes, and a mouth that bulges downwards as a smile.
 */
const steelHead = headOf('M-36,-4q12,-16 24,0M12,-4q12,-16 24,0M-16,20q16,18 32,0');
/**
 * One path is drawn twice, dark at 24 and steel at 14, which leaves an outline of 5 on either
 * side. The dark stroke has to come first or it would cover the steel.
 */
const limb = (way: string) => stack(line(way, '#3D2436', 24), line(way, STEEL, 14));
/**
 * Order makes the depth here. The legs begin at x 120, under the body that reaches to 136, so the
 * joint is hidden; the feet begin at 194, over the ends of the legs at 196. The head is turned by
 * -90 to lie in line with the body.
 */
const steelAsleep = stack(
  limb('M120,-20H196M120,-48H196M-70,-36H-20'),
  [-48, -20].map((y) => cel(roundRect(194, y - 20, 20, 34, 9), '#5C6A8C', { line: 5 })),
  cel(roundRect(-40, -70, 176, 70, 16), '#F2A65A'),
  // One arm hangs down, as loose as never before.
  limb('M-12,-34L2,24L-4,66'),
  at(steelHead, -80, -42, { turn: -90, scale: 0.84 }),
);

/** Has taken a number, too. */
const waits = (number: number, colour: string) =>
  stack(
    limb('M-22,-70V-8M22,-70V-8M-54,-158L-76,-92'),
    cel(roundRect(-54, -180, 108, 116, 16), colour),
    at(plaque(`${number}号`, 34, { colour: '#FFE9A0', line: 4 }), 0, -114),
    at(headOf('M-34,-4l20,-9M34,-4l-20,-9M-18,24q9,-12 18,0t18,0'), 4, -224, { scale: 0.92, turn: 15 }),
    // A stiff neck, too.
    limb('M54,-158L82,-178L58,-200'),
  );
/**
 * row picks by number modulo a fixed 5, so number 16 gets the second colour. The list and that 5
 * belong together: with one colour fewer, some robots would fall back to C.blue, and a sixth would
 * not be used.
 */
const PAINT = ['#7CC7E8', '#F2A65A', '#8FCB7A', '#F08FB0', '#B79BE8'];
/** They stand in rows, back to the escalator. */
const row = (first: number, xs: number[], y: number, scale: number) =>
  xs.map((x, i) => at(waits(first + i, PAINT[(first + i) % 5] ?? C.blue), x, y, { scale }));

/** Hopes that nobody has a nose. */
const sweats = stack(
  person({ ...one, mood: 'scared', look: -1, armsDo: ['hips', 'stand'] }),
  at(belly[1], 0, -212),
  at(aerial(C.red), 0, -396),
);

/**
 * Centred on its origin, so the parlour and the mall can each place and scale it by its middle.
 * The glowing line runs about 12 inside the edge of the board.
 */
const sign = stack(
  cel(roundRect(-150, -40, 300, 80, 16), '#2F3F7A', { inside: line(roundRect(-138, -29, 276, 58, 10), '#5FE0E8', 4) }),
  at(words('未来按摩', 42, { colour: '#8FF2F7' }), 0, 3),
);
/** Neon, and the shadow of the only machine in the house. */
const parlour = (signAt: readonly [number, number]) =>
  scene(
    place('hospital', { things: 'none', without: ['window'], wall: '#B9A6E8', floor: '#8C7BC4' }),
    put(sign, ...signAt, { scale: 0.9 }),
    put(shelf([prop('lotion-bottle', 54), prop('soap', 48), prop('candle', 50)], { width: 210 }), 250, 370),
    put(picture(prop('robot', 80), { width: 120, height: 130 }), 770, 250),
  );
/**
 * Drawn 640 wide and exported at 1.15, so it shows 736 wide before a scene scales it. Both the
 * parlour and the last scene use that one picture.
 */
const bed = couch({ width: 640, colour: '#FF9FB8' });
/** What one wears on a couch. */
const towel = cel('M-150,-72Q0,-92 176,-66L184,34Q150,48 120,34T50,38T-20,34T-90,40T-158,30z', '#FFFDF4', {
  inside: line('M-150,12H190', '#7CC7E8', 12),
});
/**
 * Only the mood differs, so boss, bossBent and bossTired lie alike, and the next scene can change
 * his face without moving him.
 */
const bossLies = (mood: PersonOptions['mood']) => live('boss', { outfit: 'bathrobe', pose: 'lie', mood });

/** Drawn by hand. */
const code = stack([-16, -9, -4, 3, 9, 16].map((x, i) => line(`M${x},-18l4,36`, '#3D2436', i % 2 ? 6 : 3)));

/**
 * Numbered keys are the clue ids of index.ts; the others are picture names used in scene.ts. In
 * the mall the rows go from far to near, at scales 0.34, 0.52 and 0.8, so that nearer robots cover
 * those behind. The clip runs from 201 to 799, 5 inside the doorway drawn from 196 to 804, which
 * keeps the crowd off its frame. The nearest row starts at 5, since bossQueues, queue3 and queue4
 * hold 2 to 4.
 */
export default pictures('f22148', {
  bgscene0: parlour([314, 200]),
  /** The door is open, and the whole mall is made of steel. */
  mall: ownScreen(
    '#B9A6E8',
    fill('M0,1090H1000V1750H0z', '#8C7BC4'),
    cel('M196,600H804V1140H196z', '#FFF1CC', { line: 9, inside: fill('M190,770H810V1150H190z', '#F2CF92') }),
    put(sign, 500, 562, { scale: 1.05 }),
    clipTo(
      stack(
        row(16, [226, 276, 326, 376, 426, 476, 526, 576, 626, 676, 726, 776], 756, 0.34),
        row(9, [772, 692, 612, 532, 452, 372, 292, 228], 846, 0.52),
        row(5, [250, 400, 540, 690], 990, 0.8),
      ),
      'M201,605H799V1135H201z',
    ),
  ),
  bed: at(bed, 0, 0, { scale: 1.15 }),
  boss: bossLies('calm'),
  bossBent: bossLies('shock'),
  bossTired: bossLies('doubt'),
  bossWaits: live('boss', { mood: 'shock', pose: 'sit', look: 1, outfit: 'bathrobe' }),
  queue3: waits(3, '#7CC7E8'),
  queue4: waits(4, '#F2A65A'),
  bossQueues: live('boss', {
    mood: 'doubt',
    look: -1,
    tilt: 16,
    outfit: 'bathrobe',
    armsDo: [undefined, { to: [44, 268] }],
    bears: { chest: plaque('2号', 34, { colour: '#FFE9A0', line: 4 }) },
  }),
  role1: halfHidden(robot(0, KNEADS), 142),
  role2: halfHidden(robot(1, KNEADS), 142),
  role3: robot(2, { pose: 'sit', armsDo: [{ to: [-96, 190] }, 'wave'] }),
  stands1: robot(0, { pose: 'stand' }),
  stands2: robot(1, { pose: 'hips' }),
  stands3: robot(2, { pose: 'wave' }),
  eats: halfHidden(
    robot(0, {
      mood: 'happy',
      armsDo: [{ to: [-60, 170] }, { to: 'mouth' }],
      holds: [undefined, prop('chopsticks', 90)],
    }),
    142,
  ),
  sleeps: guest('二号', { ...two, pose: 'lie', mood: 'sleep' } as PersonOptions),
  weeps: robot(2, { pose: 'sit', mood: 'cry', armsDo: [{ to: [-96, 190] }, { to: 'eyes' }] }),
  tired1: halfHidden(robot(0, { ...KNEADS, mood: 'dizzy' }), 142),
  steel: creature('机器人', steelAsleep),
  magnet: prop('magnet', 84),
  bun: stack(
    cel('M-44,24Q-52,-10 -24,-26Q-8,-40 0,-40Q8,-40 24,-26Q52,-10 44,24Q0,38 -44,24z', '#F9E3BE', {
      line: 5,
      inside: line('M0,-38Q-6,-20 -24,-10M0,-38Q0,-18 2,-4M0,-38Q8,-20 26,-8', '#C9A070', 4),
    }),
  ),
  /** Something behind the door draws it. */
  pulled: stack(prop('magnet', 84, { turn: 60 }), line('M56,-30L84,-44M62,-6H94M56,18L84,32', '#FFFFFF', 7)),
  towel,
  lunch: prop('bento-box', 110),
  pocket: cel(roundRect(-24, -22, 48, 44, 5), '#C98A4E', {
    line: 4,
    inside: line('M-16,-10h32', '#8A5236', 4, { dash: '5 4' }),
  }),
  flap: cel(roundRect(-20, -18, 40, 36, 5), '#C9D3E2', { line: 4, inside: line('M-8,-6h16M-8,4h16', '#7A8FB5', 4) }),
  exit: door({ width: 120, height: 300, colour: '#5FB3A6' }),
  18: code,
  code: at(code, 0, 0, { scale: 0.72, turn: 16 }),
  28: prop('lunch-box', 54),
  24: visor,
  23: prop('mobile-phone', 52),
  19: prop('flexed-biceps', 70),
  27: stack(
    cel(roundRect(-34, -24, 68, 46, 6), '#FFFFFF', { line: 4 }),
    at(words('小王', 24, { colour: '#3F6FC8' }), 0, 2),
    line('M0,-24V-40', '#E0453A', 5),
  ),
  26: stack(
    fill(ellipse(0, 0, 26, 18), '#C9702E', { opacity: 0.9 }),
    fill(ellipse(22, 14, 8), '#C9702E'),
    prop('herb', 24, { x: -4, y: -2, line: 2.5 }),
  ),
  21: foil,
  25: stack(
    cel(roundRect(-12, -34, 24, 66, 9), '#43365C', { line: 4 }),
    cel(ellipse(0, -18, 5), C.red, { line: 2 }),
    fill('M-6,-4h12v4h-12zM-6,6h12v4h-12z', '#8FF2F7'),
  ),
  20: prop('lipstick', 74),
  22: prop('nail-polish', 74),
  banner: card.plain(
    '#6FC3D9',
    [sweats, 150, 336, { scale: 0.76 }],
    [prop('sweat-droplets', 50), 232, 46],
    [prop('sweat-droplets', 38, { flip: true }), 72, 70],
  ),
});

/** An open boot on a frosty morning, and all the little somethings that a mother packs. */

import {
  at,
  C,
  cel,
  centred,
  clipTo,
  crock,
  type Drawing,
  ellipse,
  fill,
  framed,
  groundShadow,
  hotWaterBottle,
  INK,
  line,
  live,
  motorcar,
  type PersonOptions,
  pictures,
  pillow,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shade,
  springOnion,
  stack,
  theirs,
  toCard,
  words,
} from '../../../../kit/index.ts';
import gym from '../22826/pictures.ts';

/**
 * Shared by the open boot, the closed tail and the driving car, so that the three pictures show
 * one vehicle. The paler blues of the bumper and of the stripes are written out as literals and do
 * not follow a change made here.
 */
const BLUE = '#4A8FCB';
/** The boot's light is on. */
const LINING = '#F1D9B4';
/** A board that she has put in herself; origin in the middle of its upper edge. */
const board = stack(
  fill('M-350,8H350V28H-350z', '#A8683C', { opacity: 0.4 }),
  cel(roundRect(-348, 0, 696, 16, 3), '#C98A54', { line: 4.5 }),
);
/** A front seat from behind. */
const seat = stack(
  line('M-24,-98V-70M24,-98V-70', '#B9C4D6', 8),
  cel(roundRect(-66, -84, 132, 190, 26), '#8E7BB5', { inside: line('M-44,-60V100M44,-60V100', '#7563A0', 6) }),
  cel(roundRect(-40, -126, 80, 44, 16), '#9D8BC4'),
);
/** The boot as a room: two boards, and beyond the upper one the seats and the road home. */
const boot = stack(
  cel(roundRect(-374, -470, 748, 106, 34), shade(BLUE, 0.12)),
  fill(roundRect(-300, -452, 600, 74, 20), '#3F7FB8'),
  cel(roundRect(-372, -386, 744, 452, 30), BLUE),
  cel(roundRect(-350, -372, 700, 408, 20), LINING, { shift: [0, 0] }),
  at(
    stack(
      cel(roundRect(-300, -152, 600, 150, 34), '#86A9D6', {
        line: 4.5,
        inside: stack(
          fill('M-320,-50Q-120,-90 40,-58T320,-66V20H-320z', '#B4C6E6'),
          fill('M-36,20L-8,-58H8L44,20z', '#8E9CC4'),
        ),
      }),
      at(seat, -210, 20),
      at(seat, 210, 20),
    ),
    0,
    -212,
  ),
  fill('M-347,-216H347V30H-347z', LINING),
  at(board, 0, -216),
  at(board, 0, -98),
  // Where the spare wheel was is room for a jar; a hook for what hangs.
  fill(ellipse(-292, 18, 54, 13), '#2B2748'),
  line(ellipse(-292, 18, 54, 13), '#A8683C', 5),
  line('M-294,-202V-190Q-294,-180 -284,-184', '#8A6E5A', 6),
);
/** Straw on the passenger's headrest. */
const nest = stack(
  cel('M-62,-8Q-66,20 0,24Q66,20 62,-8Q0,14 -62,-8z', '#F2C94A', { line: 4 }),
  line('M-70,-4L-40,10M-50,16L-10,4M-10,18L34,6M26,18L72,-2M40,2L56,20', '#C9962E', 4),
);
/**
 * A picture apart from the boot, because the level lowers the node named bumper alone, by 2.4 for
 * each place that is filled; ten filled places make 24. The number plate and the lights are part
 * of it and sink with it.
 */
const bumper = stack(
  cel(roundRect(-376, -74, 752, 142, 28), '#5FA3DC'),
  [-310, 310].map((x) => cel(roundRect(x - 42, 8, 84, 40, 12), C.red)),
  cel(roundRect(-92, 4, 184, 48, 6), '#FFF6E3', { line: 4 }),
  at(words('回城 24', 30, { colour: INK }), 0, 28),
);
/**
 * One tyre is drawn twice, 262 to the left and to the right of the middle. The pair is kept out of
 * the bumper's picture, so it stays on the road while the bumper comes down.
 */
const tyres = stack([-262, 262].map((x) => at(cel('M-52,-40H52V26Q0,38 -52,26z', '#3D3550'), x, 0)));
/**
 * The gathered top takes the body's own colour, shaded by 0.16, so a sack needs one colour
 * argument. The text comes last in the stack and is painted over both.
 */
const sack = (colour: string, text: string) =>
  centred(
    stack(
      cel('M-38,-28Q-48,40 -32,46H32Q48,40 38,-28Q0,-18 -38,-28z', colour),
      cel('M-30,-30Q-40,-52 -18,-50Q0,-42 18,-50Q40,-52 30,-30Q0,-22 -30,-30z', shade(colour, 0.16), { line: 4 }),
      at(words(text, 30, { colour: INK }), 0, 12),
    ),
  );
/**
 * Taken by its key from the pictures of 22826, so key 3 over there must go on holding the drawing
 * that is wanted here. The cast only asserts to the compiler that the entry exists; it checks
 * nothing at run time.
 */
const bacon = centred(gym.pictures[3] as Drawing);
const jug = centred(
  stack(
    cel(roundRect(-34, -30, 68, 82, 12), '#F2C94A', { inside: fill('M-40,6H40V34H-40z', '#FFFFFF') }),
    cel(roundRect(-12, -48, 24, 20, 4), C.red),
    line('M12,-34Q44,-40 34,-6', INK, 9),
    at(words('油', 24, { colour: INK }), 0, 20),
  ),
);
const scrolls = centred(
  stack(
    at(cel(roundRect(-46, -13, 92, 26, 8), '#D8303F'), 0, -14, { turn: -6 }),
    at(cel(roundRect(-46, -13, 92, 26, 8), '#E0454F'), 0, 14, { turn: 5 }),
    at(words('福', 24, { colour: '#FFD75A' }), 0, 14),
  ),
);
/**
 * Not centred, unlike many of the other goods, because the level slides the lid to x 0, y 34 in
 * the pot's own space. At the drawings' own scale the lid's lower edge is 16 below its origin, so
 * it comes to rest 18 above the pot's origin, within the rim that reaches from 16 to 30. Moving
 * either origin would need a new y in the level.
 */
const steamerPot = stack(
  cel(roundRect(-52, -22, 104, 50, 8), '#E0B26A', { inside: line('M-60,-4H60M-60,12H60', '#B98A44', 6) }),
  cel(roundRect(-56, -30, 112, 14, 6), '#C9964E', { line: 4 }),
);
/**
 * Kept apart from the pot because h1 and h2 are dragged separately until the level joins them. The
 * loaded car draws the pair anew, with the lid 40 above the pot.
 */
const steamerLid = cel('M-54,16Q-46,-20 0,-22Q46,-20 54,16z', '#E8C07A', {
  inside: line('M-40,4Q0,-24 40,4M-20,14Q0,-6 20,14', '#B98A44', 5),
});
/**
 * Gives a soft thing twice, as it comes out of the bag and pressed. The pressed one squeezes the
 * finished SVG in a group, so outlines and patterns are flattened too, and y and height must be
 * multiplied by the same factor to keep the frame around the drawing: y -60 and height 100 become
 * -30 and 50, while x and width stay. The factor equals FLAT in the level, which squeezes the
 * loose piece on screen; changed in one place only, the thing would change its height between the
 * two forms.
 */
const soft = (shape: Drawing): [full: Drawing, pressed: Drawing] => [
  centred(shape),
  centred({
    ...shape,
    svg: `<g transform="scale(1 ${0.5})">${shape.svg}</g>`,
    y: shape.y * 0.5,
    height: shape.height * 0.5,
  }),
];
/**
 * The blossoms are part of the cloth's drawing, so pressing flattens them along with it. The full
 * form is also heaped on the car in the closing picture.
 */
const [quiltFull, quiltFlat] = soft(
  cel('M-84,40Q-104,-50 -40,-56Q0,-84 44,-56Q104,-50 84,40Q0,60 -84,40z', '#F0808E', {
    inside: stack(
      line('M-100,-10H100M-100,20H100', '#D9657A', 7),
      prop('blossom', 40, { x: -30, y: -24, line: 3.5 }),
      prop('blossom', 40, { x: 34, y: -20, line: 3.5 }),
    ),
  }),
);
/**
 * The pumpkin at the wheel wears this coat in the closing picture, drawn there afresh with the
 * same two greens, so a change of colour has to be made in both.
 */
const [coatFull, coatFlat] = soft(
  cel('M-26,-56H26L60,-30L50,40L34,30V60H-34V30L-50,40L-60,-30z', '#5FB8A8', {
    inside: line('M-70,-24H70M-70,2H70M-70,28H70M0,-60V66', '#3F8F82', 6),
  }),
);
/**
 * The full pillow serves three times: as the piece c26, on the loaded car and on top of the
 * bedding.
 */
const [pillowFull, pillowFlat] = soft(pillow(112, '#FFF3D6'));
/**
 * One drawing stands for y1 to y4. The scene declares these four equal, so nothing in the picture
 * may tell one egg from another.
 */
const egg = cel('M-17,6Q-17,-24 0,-26Q17,-24 17,6Q14,22 0,22Q-14,22 -17,6z', '#F7DDBE', { line: 4 });
/**
 * The scene lays s1 and s2 side by side in the pouch, 42 apart, so the bottle is kept to a body 30
 * wide.
 */
const pills = centred(
  stack(
    cel(roundRect(-15, -14, 30, 38, 7), '#FFFFFF', { line: 4, inside: fill('M-20,0H20V12H-20z', C.blue) }),
    cel(roundRect(-13, -26, 26, 14, 4), C.red, { line: 4 }),
  ),
);
/**
 * The keys are the names of the pieces in the scene and in the level, and the export spreads them
 * unchanged. Their first letter carries rules in the level: c has to be tapped flat, y waits until
 * box 9 is open and s until box 12 is. Renaming a key therefore changes how the thing behaves, and
 * the load on the car picks its goods by the same keys.
 */
const parts = {
  16: bacon,
  18: prop('leafy-green', 92),
  19: centred(springOnion(112)),
  20: jug,
  21: centred(crock(86)),
  25: sack('#F2EAD9', '米'),
  27: prop('peanuts', 88),
  30: prop('pumpkin', 94),
  31: scrolls,
  32: centred(hotWaterBottle(88)),
  33: prop('pot-of-food', 96),
  34: prop('chicken', 100),
  35: stack(prop('dumpling', 70, { x: -12, y: -10 }), prop('dumpling', 70, { x: 14, y: 16 })),
  h1: steamerLid,
  h2: steamerPot,
  c15: quiltFull,
  c23: coatFull,
  c26: pillowFull,
  y1: egg,
  y2: egg,
  y3: egg,
  y4: egg,
  s1: pills,
  s2: prop('socks', 42, { line: 3.5 }),
};
/**
 * Only the path of the handles depends on the state: closed they meet at the top in one arch, open
 * they fall away to both sides. Everything else is shared, so the two pictures of the bag cannot
 * drift apart.
 */
const mothersBag = (open: boolean) =>
  stack(
    groundShadow(180, 20),
    rod(
      open ? 'M-40,-96Q-70,-150 -90,-110M40,-96Q70,-150 90,-110' : 'M-40,-96Q-34,-142 0,-142Q34,-142 40,-96',
      C.red,
      7,
      { line: 4 },
    ),
    cel('M-84,-96H84L78,0H-78z', '#F7F5FF', {
      inside: stack(
        line('M-90,-76H90M-90,-44H90M-90,-12H90', C.red, 8),
        line('M-60,-100V10M-20,-100V10M20,-100V10M60,-100V10', C.blue, 8, { opacity: 0.7 }),
      ),
    }),
  );

/**
 * Used for both drawings of chengNuo and for the shoulder that yanLi reaches for, so a change here
 * touches all three. The offset of -168 in her reach comes from the scene: he stands at x 196, she
 * at 300 with scale 0.62, and -104 / 0.62 is about -168. Whoever moves or scales one of them there
 * has to work it out again.
 */
const NUO: PersonOptions = { wears: [['scarf', C.red]] };
/** For one more night. */
const bedding = stack(
  at(pillowFull, 0, -52, { turn: -5 }),
  [0, 1, 2].map((i) =>
    cel(roundRect(-72 + i * 3, -26 + i * 26, 144 - i * 6, 30, 14), i % 2 ? '#F7A8B2' : '#F0808E', { line: 4.5 }),
  ),
);
/** Somebody has to drive. */
const driver = stack(
  cel('M-50,0Q-54,-46 0,-50Q54,-46 50,0V40H-50z', '#5FB8A8', { inside: line('M-60,-24H60M-60,0H60', '#3F8F82', 5) }),
  rod('M-44,0L34,-46', '#8A8398', 6, { line: 3.5 }),
  prop('pumpkin', 78, { y: -72 }),
  prop('sunglasses', 66, { x: 6, y: -66 }),
);
/**
 * Drawings count y downward, so the pot of food at -290 is the top of the heap. The order of the
 * list is the order of painting, and a later thing covers an earlier one. The road picture paints
 * the tail after this load, which hides whatever of it reaches behind the tail.
 */
const load = stack(
  at(parts[25], -58, -46),
  at(parts[21], 30, -44),
  at(parts[20], 96, -48),
  at(parts.h2, -104, -120),
  at(steamerLid, -104, -160),
  at(parts[18], 108, -128, { turn: 18 }),
  at(quiltFull, 4, -146, { scale: 1.12 }),
  at(parts[19], -116, -224, { turn: -34 }),
  at(pillowFull, 20, -226, { turn: -6 }),
  at(parts[16], -70, -60),
  at(parts[32], 92, -206, { turn: 24 }),
  at(parts[33], 8, -290),
);
/** Its shadow stays on the road, and is not part of it. */
const car = clipTo(
  motorcar({ colour: BLUE, riders: [prop('chicken', 88, { y: -34 }), driver] }),
  'M-300,-400H300V-18H194a50,50 0 0 1 -96,0H-96a50,50 0 0 1 -96,0H-300z',
);
/** The same closed boot from the side: a window, two boards behind it, and the hatch that no longer shuts. */
const tail = stack(
  cel('M-60,-268H-296Q-330,-266 -338,-232L-352,-62Q-350,-40 -326,-40H-60z', BLUE, {
    inside: fill('M-360,-84H-60V-66H-360z', '#6FA9DC'),
  }),
  cel(roundRect(-360, -128, 26, 44, 6), C.red, { line: 4 }),
  clipTo(
    stack(
      fill('M-320,-250H-186V-120H-320z', '#B4C6E6'),
      prop('leafy-green', 76, { x: -272, y: -160 }),
      prop('leafy-green', 76, { x: -222, y: -150, flip: true }),
      prop('red-envelope', 44, { x: -240, y: -196 }),
    ),
    'M-296,-244H-192V-124H-318z',
  ),
  line('M-296,-244H-192V-124H-318z', INK, 6),
  cel(roundRect(-370, -58, 160, 26, 12), '#B9C6DA'),
);
/**
 * The village has the same settings as the bg picture, so the closing picture stays in the same
 * morning. The shadow is put down by itself because the group after it is turned by -13 and would
 * tip it along. Within that group the raised hatch comes first, then the load, the tail and the
 * car, each over the one before.
 */
const road = scene(
  place('village', {
    size: 'full',
    weather: 'snowed',
    festive: true,
    time: 'dawn',
    things: 'none',
    without: ['well', 'fence'],
  }),
  put(groundShadow(680, 30), 500, 1042),
  put(
    stack(
      cel('M-286,-262L-448,-392Q-462,-408 -444,-414L-414,-418L-246,-288z', shade(BLUE, 0.1), {
        inside: line('M-434,-392L-282,-276', '#6FA9DC', 12),
      }),
      at(load, -372, -70, { scale: 0.74 }),
      tail,
      car,
    ),
    646,
    1010,
    { turn: -13, scale: 0.9 },
  ),
);

/** She has drawn who may lie where. */
const sticker = (what: Drawing, turn: number) =>
  at(stack(cel(roundRect(-50, -31, 100, 62, 6), '#FFFFFF', { line: 4 }), what), 0, 0, { turn });
/**
 * With its stroke of 7 the ring is 51 across, which keeps it within the 62 that the white sticker
 * under it is high.
 */
const wheelSign = stack(line(ellipse(0, 0, 22), INK, 7), line('M-20,0H20M0,0V20', INK, 6));

/**
 * The scene looks pictures up by these keys: 'eggLid=lid' there puts the picture eggLid into a
 * node that the level finds as the child lid. Box and lid are separate pictures because opening
 * only switches the lid off, so what is under it has to be complete in itself. The keys that end
 * in new hold the pressed forms of c15, c23 and c26. The banner is a cutting from the road picture
 * and changes along with it.
 */
export default pictures('f22517', {
  full: stack(
    line('M0,-44V-22', INK, 6),
    cel(roundRect(-44, -24, 88, 56, 10), C.red, { line: 4.5 }),
    at(words('已满', 32, { colour: '#FFFFFF' }), 0, 4),
  ),
  bg: scene(
    place('village', {
      size: 'full',
      weather: 'snowed',
      festive: true,
      time: 'dawn',
      things: 'none',
      without: ['well', 'fence'],
    }),
  ),
  boot,
  nest: nest,
  bumper,
  tyres,
  suitcase: prop('luggage', 120),
  eggBox: cel(roundRect(-122, -22, 244, 62, 10), '#B9A98F', {
    inside: line('M-72,-30V50M-24,-30V50M24,-30V50M72,-30V50', '#94846C', 6),
  }),
  eggLid: stack(cel(roundRect(-126, -34, 252, 76, 12), '#CFC0A4'), at(words('鸡蛋', 34, { colour: '#7A6A50' }), 0, 4)),
  pouch: cel('M-50,-36H50Q54,40 40,48H-40Q-54,40 -50,-36z', '#7CB8D9', {
    inside: fill('M-60,-40H60V-20H-60z', '#4F7F9E'),
  }),
  pouchShut: stack(
    cel('M-42,-22Q-62,40 -40,50H40Q62,40 42,-22Q0,-8 -42,-22z', '#8FCBE8'),
    cel('M-30,-24L-44,-48L-14,-40L0,-52L14,-40L44,-48L30,-24z', '#7CB8D9', { line: 4 }),
    line('M-34,-22H34', C.red, 8),
  ),
  yanLi: live('yanLi', {
    outfit: 'winter',
    mood: 'smug',
    look: -1,
    armsDo: [{ to: theirs(NUO, 'rightShoulder', [-168, 0]) }, 'hips'],
  }),
  chengNuo: live('chengNuo', { ...NUO, mood: 'doubt', look: -1 }),
  road,
  stays: live('chengNuo', {
    ...NUO,
    mood: 'shock',
    look: 1,
    armsDo: ['shrug', undefined],
    holds: [undefined, at(prop('luggage', 130), 0, 62)],
  }),
  bedtime: live('yanLi', {
    outfit: 'apron',
    mood: 'smug',
    look: -1,
    pose: 'hug',
    hugs: bedding,
  }),
  ...parts,
  noteLid: sticker(at(words('明年', 34, { colour: C.red }), 0, 0), 3),
  noteDriver: sticker(wheelSign, -2),
  noteGuest: sticker(prop('nauseated-face', 50, { line: 0 }), 2),
  noteBed: sticker(stack(prop('crescent-moon', 42, { x: -14, line: 0 }), at(words('Zz', 26), 24, -4)), -1),
  noteFood: sticker(prop('mouth', 62, { line: 3 }), 2),
  noteWet: sticker(prop('sweat-droplets', 48, { line: 3 }), -2),
  c15new: quiltFlat,
  c23new: coatFlat,
  c26new: pillowFlat,
  pile: centred(mothersBag(false)),
  pileOpen: centred(mothersBag(true)),
  banner: toCard(framed(road, -330, -222, 670, 400)),
});

/** Where each ghost haunts, the examiner's desk before it, and the way home. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  LOOKS,
  line,
  mirror,
  ownScene,
  type PersonOptions,
  path,
  person,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  schoolDesk,
  silhouette,
  stack,
  stillCat,
  toilet,
  tucked,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/**
 * The caller's look is spread last, so it beats the defaults here: the office ghost passes mood
 * 'sleep' and loses 'sad', while a look that names no mood stays sad. A key passed as undefined
 * would win too and wipe out its default.
 */
export const ghostly = (look: PersonOptions): PersonOptions => ({
  skin: '#DDE3FA',
  hairColour: 'white',
  shadow: false,
  mood: 'sad',
  ...look,
});

/**
 * The floor starts at y 530, and the parts are laid over wall and floor in the order given. The
 * ghosts themselves are set by scene.ts at coordinates of this same picture, so moving furniture
 * here means moving the matching at or places there.
 */
const room = (wall: string, floor: string, ...parts: readonly Drawing[]) =>
  ownScene(wall, fill('M0,530H1000V780H0z', floor), ...parts);
const tiles = line(
  Array.from({ length: 15 }, (_, i) => path`M${i * 72},0V530M0,${i * 60}H1000`).join(''),
  '#5C74B0',
  4,
);

/** She sits on it, and has nothing. */
const cubicle = room(
  '#4F68A6',
  '#3D4A80',
  tiles,
  cel('M170,60H610V640H170z', '#35406F'),
  cel('M120,40H196V660H120z', '#8FB3D9'),
  cel('M590,40H640V660H590z', '#8FB3D9'),
  cel(roundRect(120, 24, 520, 40, 6), '#6C8FBE'),
  at(toilet({ width: 230 }), 400, 700),
  cel(roundRect(690, 470, 190, 60, 18), '#FFFFFF'),
  cel('M750,530H820V660H750z', '#DDE2F0'),
);
/** Somebody sleeps above. */
const bed = room(
  '#5B4A92',
  '#3D3268',
  fill('M170,420H850V680H170z', '#1F1A3D'),
  cel(roundRect(126, 200, 60, 440, 20), '#8A5A3C'),
  cel(roundRect(820, 300, 50, 340, 20), '#8A5A3C'),
  cel(roundRect(160, 360, 690, 74, 16), '#FFFFFF', { inside: fill('M150,408H860V440H150z', '#C9D3F2') }),
  at(tucked({ ...LOOKS.chengNuo, mood: 'sleep' }, '#F2B93B'), 490, 346, { scale: 2.9 }),
);
const school = scene(place('classroom.rows', { time: 'night', things: 'furniture' }));
/**
 * The wardrobe stands open at (420, 660), the very point where scene.ts puts the ghost of page 3,
 * and its content is an empty stack, which leaves that place free for the ghost.
 */
const closet = room(
  '#6A4C8C',
  '#43305E',
  line('M60,0V530M220,0V530M700,0V530M800,0V530M900,0V530', '#5C3F7C', 22),
  at(wardrobe({ width: 430, height: 560, open: true, holding: stack() }), 420, 660),
);
/**
 * Placed at x 410, like the ghost of page 4 in scene.ts; shift one alone and the ghost no longer
 * stands before its mirror.
 */
const glass = room('#8A5A8E', '#5C3A66', at(mirror({ width: 470, height: 560 }), 410, 340));
/** He lives above them; they lie awake. */
const upstairs = room(
  '#7460A8',
  '#3D3268',
  fill('M0,430H1000V780H0z', '#3F4E8E'),
  cel('M-20,404H1020V450H-20z', '#B5763F', { inside: line('M-20,416H1020', '#E8B57A', 7) }),
  cel(roundRect(240, 520, 60, 160, 16), '#8A5A3C'),
  at(tucked({ ...LOOKS.boss, mood: 'angry' }, '#7CC7E8'), 480, 572, { scale: 2.1 }),
  prop('collision', 70, { x: 300, y: 484 }),
);
/**
 * The puddle lies at (420, 590), ten below the point where scene.ts sets the ghost of page 6, so
 * she stands in it.
 */
const rain = scene(
  place('busStop', { time: 'night', weather: 'rain', things: 'furniture' }),
  put(cel(ellipse(0, 0, 250, 44), '#7FA8E0', { inside: line(ellipse(0, 0, 130, 20), '#FFFFFF', 5) }), 420, 590),
);
const office = scene(place('officeFloor.desks', { time: 'night', things: 'furniture' }));
/**
 * The position in this list is the page number: pictures.ts turns index i into the key bg followed
 * by i, and scene.ts counts its pages the same way, so closet is bg3 and goes with page 3.
 * Reordering one without the other puts ghosts in the wrong place.
 */
export const HAUNTS: readonly Drawing[] = [cubicle, bed, school, closet, glass, upstairs, rain, office];

export const bench = at(schoolDesk({ width: 300, height: 170 }), 0, 0);
/**
 * Drawn from the desk top downwards, so scene.ts can place it by the height of that top: at y 500
 * the body reaches down to 670.
 */
export const workDesk = stack(
  cel('M-240,0H240V170H-240z', '#8C6AA8'),
  cel(roundRect(-260, -14, 520, 30, 8), '#B08CC9'),
);

/** "Passed", with a hand that shakes more and more. */
const passed = (turn: number, size = 1) =>
  at(
    stack(
      cel(ellipse(0, 0, 44), '#E8303F', { line: 4 }),
      line(ellipse(0, 0, 36), '#FFFFFF', 4),
      at(words('过', 50, { colour: '#FFFFFF' }), 0, 2),
    ),
    0,
    0,
    { turn, scale: size },
  );
/** The same desk for all. */
export const examDesk: Drawing = stack(
  cel('M-20,594H1020V800H-20z', '#A85C3C', { inside: line('M-20,612H1020', '#D98A5C', 10) }),
  at(
    stack(
      cel(roundRect(-82, -50, 164, 112, 5), '#FFFFFF'),
      at(words('吓人年检', 24), 0, -28),
      at(words('好可爱', 34, { colour: '#F0508E' }), -12, 18),
      prop('pink-heart', 30, { x: 58, y: 18 }),
    ),
    236,
    656,
    { turn: -4 },
  ),
);
/**
 * The tilt is baked in because scene.ts places this mark without an angle. At 1.3 the outer radius
 * of 44 becomes about 57, against about 35 for earlier, so the page's own stamp stands out among
 * the others.
 */
export const passMark = passed(-14, 1.3);
/**
 * Left upright, since the STAMPS table in scene.ts gives each copy its own angle; a turn here
 * would add to all of those.
 */
export const earlier = passed(0, 0.8);

const sleeve = (way: string) => rod(way, '#D8303F', 44, { line: 6 });
/**
 * At 50 across it is a little wider than a sleeve's 44, so it covers the sleeve's end, provided it
 * is drawn after the sleeve.
 */
const fist = (x: number, y: number) => cel(ellipse(x, y, 25), '#DDE3FA');
const stamp = stack(cel(roundRect(-26, -6, 52, 28, 5), '#E8303F'), cel('M-10,-6V-46Q0,-66 10,-46V-6z', '#8A5A3C'));
/**
 * The brim is two pieces with a gap from -60 to 60; the wider crown, drawn over them, closes it.
 */
const hat = stack(
  cel('M-166,-16H-60V6H-166zM60,-16H166V6H60z', '#43365C'),
  cel('M-82,14Q-84,-76 0,-84Q84,-76 82,14z', '#43365C', { inside: line('M-90,2H90', '#F2B93B', 7) }),
);
/**
 * Both moods are built around the same origin, so swapping them in place shifts nothing but the
 * parts that differ. Parts guarded by isScared become false when he is calm, and stack has to skip
 * those. In the scared pose the stamp is turned by 160: its handle, 46 above its own origin,
 * swings down to about y -183, next to the raised fist at -190. The hat's lower edge is then near
 * -342, just above the hair peaks at -334.
 */
const backOf = (isScared: boolean) =>
  stack(
    isScared && cel('M-72,-200L-92,-292L-50,-244L-38,-330L-2,-256L34,-334L46,-244L90,-296L74,-200z', '#F2EFFA'),
    isScared && sleeve('M100,-60L190,-170'),
    isScared && fist(196, -190),
    cel('M-136,40Q-140,-90 -44,-104H44Q140,-90 136,40z', '#D8303F', { inside: line('M0,-100V40', '#A81F33', 6) }),
    cel(ellipse(-80, -160, 16, 22) + ellipse(80, -160, 16, 22), '#DDE3FA'),
    cel(ellipse(0, -170, 80, 78), '#F2EFFA', {
      inside: stack(
        fill('M-90,-122Q0,-92 90,-122V-60H-90z', '#DDE3FA'),
        line('M-44,-190Q-50,-150 -38,-126M0,-190V-116M44,-190Q50,-150 38,-126', '#C9C6DC', 5),
      ),
    }),
    isScared ? at(hat, 6, -356, { turn: 14 }) : at(hat, 0, -204),
    isScared ? sleeve('M-100,-60L-190,-170') : sleeve('M-108,-30L-170,-56'),
    isScared ? at(stamp, -196, -226, { turn: 160 }) : at(stamp, -184, -84),
    isScared ? fist(-196, -190) : fist(-184, -92),
  );
/** We look over the examiner's shoulder: calm, and out of his hat. */
export const examiner = { calm: backOf(false), scared: backOf(true) };

/** The sheet that nobody wanted, and who is under it. */
export const underSheet = stack(
  cel('M-40,-10h34v14h-40zM8,-10h34l6,14h-40z', '#3D2436'),
  cel(
    'M-96,-24Q-104,-300 -70,-350Q-40,-396 0,-396Q40,-396 70,-350Q104,-300 96,-24Q72,-6 48,-24T0,-24T-48,-24T-96,-24z',
    '#FFFFFF',
    { inside: line('M-50,-40Q-60,-140 -46,-210M52,-40Q60,-140 44,-200', '#D3D8EE', 7) },
  ),
  cel(ellipse(-28, -310, 21, 25), '#3D2436'),
  cel(ellipse(28, -310, 21, 25), '#3D2436'),
  fill(ellipse(-28, -310, 16, 20) + ellipse(28, -310, 16, 20), '#FFFFFF'),
  fill(ellipse(-34, -308, 5, 6) + ellipse(22, -308, 5, 6), '#3D2436'),
  line('M-22,-262q7,-9 14,0t14,0t14,0', '#3D2436', 6),
  // His hat stays on.
  cel('M-124,-392H-50V-374H-124zM50,-392H124V-374H50z', '#43365C'),
  cel('M-66,-372Q-66,-440 0,-446Q66,-440 66,-372z', '#43365C', { inside: fill(ellipse(0, -396, 10), C.green) }),
  // Through the sheet he holds on to whoever stands before him.
  rod('M-62,-216Q-120,-226 -168,-196', '#FFFFFF', 50, { line: 6 }),
  cel(ellipse(-178, -192, 22), '#C9D3F2'),
);

/**
 * List order is painting order and nothing sorts it, so the caller has to put the farthest walker
 * first; scale is set by hand and does not follow from y. The look overrides huddle's own mood and
 * look, which in turn override the defaults of ghostly.
 */
type Walker = readonly [x: number, y: number, scale: number, look: PersonOptions];
/** They stand as close as they can, whoever is farthest away first. */
export const huddle = (walkers: readonly Walker[]): Drawing =>
  stack(
    walkers.map(([x, y, scale, look]) => at(person(ghostly({ mood: 'scared', look: -1, ...look })), x, y, { scale })),
  );

/** What the torch finds, and what it makes of it. */
export const horror = stack(
  fill('M318,1076L316,1112L60,1400V660z', '#FFE28A', { opacity: 0.4 }),
  fill(ellipse(180, 950, 226, 350), '#FFE9A8', { opacity: 0.86 }),
  fill(ellipse(220, 1306, 176, 34), '#FFE9A8', { opacity: 0.7 }),
  at(silhouette(stillCat('sit'), '#3A2A6B'), 204, 1250, { scale: 2.05 }),
  at(stillCat('sit', { mood: 'happy' }), 206, 1322, { scale: 0.8 }),
);

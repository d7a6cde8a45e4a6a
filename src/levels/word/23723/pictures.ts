/** Before No. 9: a door so clean that only what ran into it shows where it is, and a bench full of red noses. */
import {
  anchors,
  at,
  type CastName,
  cat,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  hand,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Used for outlines, filled patches and the writing alike, so that the prints read as one face.
 * The red tick is the one print that does not take it.
 */
const SMEAR = '#5F86A0';
/**
 * Draws outlines and leaves the inside open. Where a print needs a solid patch, as in the mouth or
 * the little squares, fill is called with the same colour instead.
 */
const smear = (shape: string, width = 8) => line(shape, SMEAR, width);
/** What each of them has left on the glass, and where: together they look at us. */
const PRINTS: readonly (readonly [print: Drawing, x: number, y: number])[] = [
  [smear(ellipse(0, 0, 24) + ellipse(0, 0, 12), 7), 0, 24],
  [smear('M-74,10Q0,-18 74,10', 14), 0, -62],
  [stack(smear(ellipse(0, 0, 38, 20), 10), fill(ellipse(0, 2, 22, 8), SMEAR)), 0, 84],
  [smear(ellipse(-48, 0, 24) + ellipse(48, 0, 24), 9), 0, -18],
  [fill([-20, 8].flatMap((x) => [-20, 8].map((y) => roundRect(x, y, 13, 13, 2))).join(''), SMEAR), -88, 40],
  [line('M-24,0L-6,20L28,-22', '#E0453A', 10), 88, 38],
  [words('三块', 36, { colour: SMEAR }), 88, 94],
  [smear('M-84,14Q-60,-20 -34,4T16,-2T84,8M-60,-10Q-30,-34 0,-16T64,-18', 8), 0, -102],
];
/**
 * Offsets are counted from one common middle, and the scene gives all eight prints the same spot,
 * so these numbers alone make the face: glasses at y -18, nose at 24, mouth at 84. The order is
 * fixed as well. It gives the names print1 to print8, and the door in bed leaves out indexes 4, 5
 * and 6, so a print put in between would shift both.
 */
const face = PRINTS.map(([print, x, y]) => at(print, x, y));
/** Swollen, and still a nose. */
const bump = stack(cel(ellipse(0, 8, 11, 9), '#F2A08C', { line: 3.5 }), fill(ellipse(3, 5, 3, 2.5), '#FBD0C0'));
/**
 * Six strands, of which every second one starts 8 lower and runs 20 longer, so that the ends are
 * uneven. The first goes from y -46 to 26, the second from -38 to 54.
 */
const strands = [-58, -36, -14, 12, 34, 56]
  .map((x, i) => path`M${x},${-46 + (i % 2) * 8}q12,12 0,24t0,24t0,24${i % 2 ? 't0,20' : ''}`)
  .join('');
/**
 * The same path is drawn twice, 14 wide in ink and then 8 wide in yellow, which leaves an outline
 * of 3 on either side. The nose comes last so that it sticks out of the noodles.
 */
const noodles = stack(
  line(strands, INK, 14),
  line(strands, '#FFE08A', 8),
  prop('fish-cake-with-swirl', 36, { x: -40, y: -34, line: 3 }),
  prop('leafy-green', 34, { x: 42, y: 26, line: 3 }),
  bump,
);
/**
 * The brim is centred on the origin, so the hat can be set straight onto the top of the hair, both
 * from the front as something worn and from behind in the bench row.
 */
const flat = stack(cel(ellipse(0, 0, 74, 13), '#8A5A3C'), cel('M-40,-4Q0,-22 40,-4z', '#A06A48'));
/**
 * Side 1 draws the broken bridge from x 20 to 46, and side -1 mirrors it. The glass has a radius
 * of 22 and is drawn afterwards, so it hides the inner end of the stub.
 */
const lens = (side: number) =>
  stack(line(`M${side * 20},-6H${side * 46}`, '#3D2436', 7), cel(ellipse(0, 0, 22, 18), '#3A3552'));
/** It once had four: carried with its legs up, so that they can be counted. */
const chairOfThree = stack(
  cel(roundRect(-40, 6, 80, 66, 8), '#C98A4E'),
  [-44, -16, 30].map((x) => cel(roundRect(x, -78, 14, 76, 4), '#A9744A')),
  cel('M7,-2V-22L12,-16L16,-26L21,-18V-2z', '#E8C08A', { line: 3 }),
  cel(roundRect(-50, -12, 100, 22, 6), '#D9A066'),
);

/** Who sits on the bench, from left to right, and what the door did to them. */
const PATIENTS: readonly (readonly [who: CastName, look: PersonOptions, hat?: Drawing])[] = [
  ['rider', { pose: 'hold', bears: { face: noodles }, holds: [undefined, prop('bowl-with-spoon', 84)] }],
  ['duanAn', { armsDo: ['shrug', 'stand'], wears: ['moustache'], bears: { face: bump } }, flat],
  ['boss', { mood: 'shock', armsDo: ['shrug', 'stand'], bears: { face: bump } }],
  ['jiaHao', { armsDo: ['shrug', 'stand'], bears: { face: bump }, holds: [lens(1), lens(-1)] }],
  ['grandpa', { pose: 'hold', bears: { face: bump }, holds: [undefined, chairOfThree] }],
  ['teacher', { pose: 'hips', bears: { face: stack(line('M26,-44L8,-26L-22,-62', '#E0342A', 9), bump) } }],
  ['landlady', { pose: 'hips' }, at(prop('ledger', 92, { turn: -10 }), 0, 96)],
  ['thief', { mood: 'shy', pose: 'hold', bears: { face: bump }, holds: [prop('sponge', 64), undefined] }],
];
/**
 * The height of the hair anchor has its sign turned, because the result is used as a y in a
 * drawing, where up is negative.
 */
const topOf = (look: PersonOptions) => -anchors(look).hair[1];
/** Their backs, in the first row: what has happened to each is seen when they are called. */
const waiting = ([who, , hat]: (typeof PATIENTS)[number], i: number) => {
  // Starts from the cast's usual look and not from the one in PATIENTS, so noodles, mood and held
  // things stay out of the bench row. Back and tilt follow the spread and win over it. There are
  // eight tilts for eight patients; a ninth would sit upright through the 0.
  const one: PersonOptions = { ...LOOKS[who], back: true, tilt: [-8, 9, -6, 7, -9, 5, -7, 8][i] ?? 0 };
  // The index picks out the second patient, whose third entry is a hat. The landlady has a third
  // entry too, but hers is a ledger and is not drawn from behind. If PATIENTS is put in another
  // order, this 1 has to go with the hat.
  return stack(person(one), i === 1 && hat && at(hat, 0, topOf(one)));
};
/**
 * Drawn in the coordinates of the whole scene, which is why the scene places it almost at zero.
 * The rails run from x 130 to 870, wide enough for seats that stand between 222 and 768.
 */
const backrest = stack(
  cel(roundRect(130, 668, 740, 30, 10), '#C98A4E'),
  cel(roundRect(130, 710, 740, 30, 10), '#B8763A'),
  [190, 500, 810].map((x) => cel(roundRect(x - 12, 656, 24, 130, 6), '#8A5230')),
);
/**
 * One bandage in three sizes: 50 for the heads on the bench, 84 for the gag after a wrong reply,
 * and 58 with a turn for the door in bed.
 */
const plaster = (size: number, turn = 0) => prop('adhesive-bandage', size, { turn });

/**
 * Scattered by remainders and not by chance, so the wall looks the same each time it is drawn. For
 * i = 5 this gives x 85 and y 475. The y stays between 60 and 699, whatever the height of the
 * wall.
 */
const bricks = Array.from({ length: 40 }, (_, i) => path`M${(i * 217) % 1000},${60 + ((i * 83) % 640)}h34`).join('');
/**
 * Only the painted ground follows the height, 780 in the street and 1750 in the ward; the bricks
 * are the same. Both scenes paint their floor afterwards, and in the street it covers the bricks
 * that fall below y 612.
 */
const wall = (height: number) => stack(fill(path`M0,0H1000V${height}H0z`, '#8199C6'), line(bricks, '#6C84B4', 9));
/** The way in; whether there is a door in it, nobody can tell. */
const entrance = (height: number) =>
  stack(
    cel(path`M-166,0V${-height}H166V0z`, '#3F8F86'),
    fill(path`M-144,0V${22 - height}H144V0z`, '#FFF3D0'),
    fill('M-144,0V-36H144V0z', '#E9C08F'),
    line('M-144,-36H144', '#B98250', 5),
  );
/**
 * Painted from back to front. The doorway is 372 high and stands at y 620, so its top is at 248,
 * just under the awning that ends at 246; a new height for one means moving the other. The prints
 * are centred at y 448, inside this opening.
 */
const street = ownScene(
  wall(780),
  fill('M0,612H1000V780H0z', '#5E6A94'),
  line('M0,612H1000', '#7A5468', 8),
  put(entrance(372), 500, 620),
  cel('M296,246L330,196H700L744,246z', '#4A5F9A', {
    inside: line('M376,196L356,246M440,196L430,246M500,196V246M566,196L580,246M632,196L660,246', '#34457A', 6),
  }),
);

/** It has had eight of them: the same door, handle, number and all, with a fever. */
const doorInBed = stack(
  cel(roundRect(-206, -540, 412, 440, 40), '#C98A4E'),
  cel(roundRect(-182, -500, 364, 200, 46), '#FFFFFF'),
  cel(roundRect(-146, -660, 292, 610, 6), '#3F8F86'),
  fill(roundRect(-124, -638, 248, 574, 4), '#FFF3D0'),
  fill('M-124,-470L44,-638H92L-124,-422zM-124,-390L124,-638V-600L-124,-352z', '#FFFFFF', { opacity: 0.7 }),
  at(plaque('9号', 34, { width: 92, height: 50, colour: '#3F6FC8' }), 0, -604),
  at(stack(face.filter((_, i) => ![4, 5, 6].includes(i))), 0, -432, { scale: 1.05 }),
  at(prop('thermometer', 92), 44, -366, { turn: 64 }),
  cel(roundRect(112, -552, 22, 84, 9), '#FFC94D'),
  cel(roundRect(74, -528, 56, 18, 8), '#FFC94D'),
  [
    [-96, -540, 20],
    [84, -336, -24],
    [-112, -450, 84],
    [-104, -318, -14],
  ].map(([x = 0, y = 0, turn]) => at(plaster(58, turn), x, y)),
  at(centred(headwear('icePack')), -100, -664, { turn: -16 }),
  cel('M-222,-272Q0,-306 222,-272V0H-222z', '#E8605A', {
    inside: line('M-216,-150Q0,-180 216,-150M-216,-70Q0,-98 216,-70', '#FFD9A0', 11),
  }),
  cel('M-222,-272Q0,-306 222,-272V-224Q0,-258 -222,-224z', '#FFFFFF'),
);

/**
 * Seats and called patients both come from PATIENTS by index plus 1, so seat3 and ren3 are the
 * same person, and a new order there changes who is called when. For the called ones, dizzy and
 * the look to the left are put before the spread: the boss keeps his shock and the thief his
 * shyness, while the other six stay dizzy. Where there is no hat, the last argument is simply
 * undefined.
 */
export default pictures('f23723', {
  bg: street,
  ...Object.fromEntries(face.map((print, i) => [`print${i + 1}`, print])),
  ...Object.fromEntries(PATIENTS.map((one, i) => [`seat${i + 1}`, waiting(one, i)])),
  number: plaque('9号', 34, { width: 92, height: 54, colour: '#3F6FC8' }),
  cat: cat('lie', { look: -1 }),
  backrest,
  plaster: plaster(50),
  gag: plaster(84),
  boy: rival('doctor', { pose: 'crossed', look: 1 }, { head: ['doubt', 'shock', 'smug', 'scared'] }),
  ...Object.fromEntries(
    PATIENTS.map(([who, look, hat], i) => [
      `ren${i + 1}`,
      rival(who, { mood: 'dizzy', look: -1, ...look }, {}, hat && { worn: ['hair', hat] }),
    ]),
  ),

  ward: ownScreen(
    wall(1750),
    fill('M0,1030H1000V1750H0z', '#5E6A94'),
    line('M0,1030H1000', '#7A5468', 8),
    put(entrance(600), 226, 1036, { scale: 0.92 }),
  ),
  inBed: doorInBed,
  listens: rival('doctor', {
    mood: 'sad',
    look: -1,
    wears: ['glasses', 'stethoscope'],
    armsDo: [{ to: [-126, 300] }, 'hips'],
    holds: [cel(ellipse(0, 0, 17), '#C9CFE2')],
  }),
  points: rival('chengGuo', { mood: 'laugh', look: 1, armsDo: ['hips', 'point'] }),
  head1: head(LOOKS.doctor),
  head2: head(LOOKS.thief),
  banner: poster(
    '#7FC3DC',
    'plain',
    [head({ ...LOOKS.rider, mood: 'dizzy' }), 151, 92, { scale: 1.26 }],
    [cel(ellipse(0, 0, 30, 19), '#F0A58A'), 151, 116],
    [hand('open', { size: 1 }), 34, 138, { turn: -34 }],
    [hand('open', { size: 1 }), 268, 138, { turn: 34, flip: true }],
    [fill('M30,190L150,-10H196L76,190zM150,190L270,-10H288L168,190z', '#FFFFFF', { opacity: 0.42 }), 0, 0],
    [line('M8,-10V190M294,-10V190', '#5A7F96', 14), 0, 0],
  ),
});

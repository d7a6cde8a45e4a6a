/** A red gate on New Year's Eve, flat as a butterfly: one of its two guards eats, and a thief stands in his picture. */

import {
  at,
  cel,
  ellipse,
  fill,
  glow,
  gradient,
  guest,
  head,
  LOOKS,
  lantern,
  line,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  put,
  repaired,
  rival,
  rod,
  roundRect,
  specks,
  stack,
  stillCat,
  tiledRoof,
} from '../../../../kit/index.ts';

/**
 * Shared by both sheets on the gate and by the sheet on the banner, so a new shade changes all
 * three.
 */
const PAPER = '#F2D292';
/**
 * The guard's robe, the robe the boy puts on and the shoulders on the banner all take this colour.
 * The disguise matches the guard only while they share it.
 */
const GREEN = '#3E9E63';
/**
 * Here x is the middle of the sheet: 300 gives paper from 158 to 442, with a border 14 further in.
 * Whatever is passed as more goes on after the paper, so it lies on top.
 */
const sheet = (x: number, more?: ReturnType<typeof stack>) =>
  stack(
    cel(roundRect(x - 142, 196, 284, 458, 6), PAPER, {
      inside: line(roundRect(x - 128, 210, 256, 430, 4), '#E2A94E', 7),
    }),
    more,
  );
/** Where he has stood for a year the paper has stayed pale: plumes, elbow and blade can still be read. */
const PALE = '#FFFDF4';
/**
 * Drawn in the gate's own coordinates round x 300, not round 0, so it fits only the left sheet.
 * Shift that sheet and every number here has to shift with it. It stays inside the border, which
 * runs from 172 to 428.
 */
const pale = stack(
  fill(
    'M300,244Q364,244 366,316Q366,352 344,376Q372,400 366,500L392,636H208L234,500Q228,400 256,376Q234,352 234,316Q236,244 300,244z',
    PALE,
  ),
  line('M280,260Q256,214 206,220M320,260Q344,214 382,220', PALE, 17),
  line('M256,404L184,456L240,500M344,404L412,452', PALE, 30),
  line('M414,636V330', PALE, 13),
  fill('M408,340Q370,300 380,236Q396,262 422,250Q430,300 420,340z', PALE),
);
/**
 * Painted from back to front: sky, frame, door leaves, studs, the gap between the leaves, then the
 * paper, and last the roof, lantern and snow. Side -1 gives the leaf from 500 to 100, side 1 the
 * one from 500 to 900, so the sheets at 300 and 700 sit in the middle of their leaves. The studs
 * are mirrored round 500 as well: five rows of four, at 128, 470, 530 and 872. Inside that inner
 * map, at is a number and hides the imported function of the same name.
 */
const gate = ownScene(
  gradient(['#1F2558', '#3F4A8A']),
  cel('M60,120H940V660H60z', '#8A3440'),
  [-1, 1].map((side) =>
    cel(path`M500,150H${500 + side * 400}V650H500z`, '#C8352E', {
      shift: [0, 0],
      inside: fill(
        [170, 196, 460].flatMap((y) => [24, 214, 392].map((x) => ellipse(500 + side * x, y, 0))).join(''),
        '#FFD75E',
      ),
    }),
  ),
  cel(
    [176, 258, 340, 500, 582]
      .flatMap((y) => [30, 372].flatMap((x) => [500 - x, 500 + x].map((at) => ellipse(at, y, 11))))
      .join(''),
    '#FFD75E',
    { line: 3.5 },
  ),
  line('M500,150V650', '#3D2436', 9),
  sheet(300, pale),
  sheet(700),
  put(tiledRoof(960, 90, '#4F6A86'), 500, 128),
  fill('M10,118Q120,92 240,112T500,108T760,112T990,118L960,60H40z', '#F4F8FF'),
  put(glow(150, '#FFD27A'), 500, 200),
  put(lantern({ size: 76 }), 500, 128),
  cel('M-20,650H1020V690H-20z', '#9AA3BE', { inside: fill('M-20,650H1020V664H-20z', '#F4F8FF') }),
  cel('M-20,690H1020V800H-20z', '#E8EEFA', { shade: '#C3CDE6' }),
  put(specks(70, 1000, 780, { colour: '#FFFFFF' }), 0, 0),
);

/**
 * One number serves as both the sideways shift and the tilt, so -26 and 26 make a pair that leans
 * apart. The handle ends at the bottom, where the pot, stacked later, covers it.
 */
const duster = (turn: number) =>
  at(
    stack(
      rod('M0,0V-40', '#B8763A', 5),
      cel('M0,-30Q-22,-40 -18,-66Q-22,-96 0,-112Q22,-96 18,-66Q22,-40 0,-30z', '#E8763A', {
        inside: line('M-10,-46L0,-54L10,-46M-10,-70L0,-78L10,-70', '#B8502A', 4),
      }),
    ),
    turn,
    -34,
    { turn },
  );
/** A pot, upside down: a helmet for whoever has none. */
export const potHat = stack(
  cel('M-58,26Q-62,-44 -38,-50H38Q62,-44 58,26z', '#8593AB'),
  cel(roundRect(-70, 18, 140, 18, 9), '#66748C'),
  line('M68,26L128,10', '#3D2436', 24),
  line('M68,26L128,10', '#B8763A', 14),
);
/** With two feather dusters it is a general's; its handle points away from the broom. */
const finestPot = stack(duster(-26), duster(26), at(potHat, 0, 0, { flip: true }));
/**
 * Side is -1 or 1 and multiplies every x, which mirrors the curve round the middle: for 1 it runs
 * from 20,-40 to 96,-120. The dark stroke of 20 under the red one of 11 leaves an outline of 4.5
 * on either edge.
 */
const plume = (side: number) =>
  stack(
    line(path`M${side * 20},-40Q${side * 40},-130 ${side * 96},-120`, '#3D2436', 20),
    line(path`M${side * 20},-40Q${side * 40},-130 ${side * 96},-120`, '#E8503F', 11),
  );
/**
 * The order matters: the plumes and cheek pieces come first, so the cap hides where they begin.
 * Put the cap earlier and their cut ends would show.
 */
const helmet = stack(
  plume(-1),
  plume(1),
  cel('M-64,24Q-92,54 -76,96Q-52,90 -48,56zM64,24Q92,54 76,96Q52,90 48,56z', '#FFD95E'),
  cel('M-66,30Q-70,-46 0,-54Q70,-46 66,30z', '#FFC02E', { inside: line('M-64,8H64', '#D98A1F', 7) }),
  cel(ellipse(0, -18, 13), '#3F8FD9'),
);
/**
 * Worn by both the guard and the boy. They slope down towards the nose, which makes the frown.
 */
const brows = line('M-48,-42L-12,-20M48,-42L12,-20', '#2B1B33', 14);
/** Three strands: of hair, or of a mop. */
const strands = (colour: string, seam: string) =>
  stack(
    [-34, 34, 0].map((x) =>
      cel(
        path`M${x - 17},4Q${x},14 ${x + 17},4Q${x + 20},70 ${x * 1.2},${x ? 92 : 116}Q${x - 20},70 ${x - 17},4z`,
        colour,
        {
          line: 5,
          inside: line(path`M${x},22L${x * 1.1},70`, seam, 4),
        },
      ),
    ),
  );
/** What an hour in the snow leaves on it. */
const ice = stack(
  [-40, 0, 40].map((x) =>
    cel(path`M${x - 14},${x ? 78 : 98}H${x + 14}L${x + 3},${x ? 122 : 146}H${x - 3}z`, '#BFEBFF', { line: 4 }),
  ),
  fill(ellipse(0, -12, 10, 8), '#FF7A8A'),
);
/**
 * The shaft runs from 190 up to -120 round x 0, and the hand holds it at that origin. The broom
 * has the same shaft, so the two poses look alike.
 */
const blade = stack(
  rod('M0,190V-120', '#8A4A3C', 11),
  cel('M-6,-110Q-58,-150 -40,-226Q-22,-194 8,-206Q18,-150 8,-110z', '#DCE6F2'),
  cel(roundRect(-16, -116, 32, 14, 5), '#FFC02E', { line: 4 }),
  line('M0,-98l-12,34M0,-98l10,36', '#E8503F', 7),
);
/**
 * Held with the bristles up, where the guard has his blade. The head widens from 28 at the binding
 * to 80 at the top, and the binding goes on last to cover the joint.
 */
const broom = stack(
  rod('M0,190V-120', '#B8763A', 11),
  cel('M-14,-110L-40,-206Q0,-226 40,-206L14,-110z', '#F2C25A', {
    inside: line('M-18,-200L-6,-124M0,-206V-124M18,-200L6,-124', '#C98F3F', 5),
  }),
  cel(roundRect(-18, -122, 36, 18, 5), '#E8503F', { line: 4 }),
);
/**
 * The base for both the guard on duty and the one who is eating. A change to his build or hair
 * reaches both, while robe and colour hold only for the one on the gate.
 */
const GUARD: PersonOptions = { strong: true, hair: 'topknot', outfit: 'robe', colour: GREEN, shadow: false };
/**
 * The spread has to come first, since later keys win: pyjamas and red replace the robe and its
 * green, while the topknot, the build and the missing shadow stay.
 */
const UNDRESSED: PersonOptions = { ...GUARD, outfit: 'pyjamas', colour: '#E8556A', pose: 'sit', wears: ['longBeard'] };
/**
 * The three ellipses are joined into one path string and so are drawn as a single shape. The bowl
 * follows them and covers their lower halves, which makes them seem to float in it.
 */
const wontons = stack(
  line('M-18,-40q-10,-14 0,-28M4,-44q-10,-14 0,-28M24,-40q-10,-14 0,-28', '#FFFFFF', 6),
  cel(ellipse(-20, -16, 16, 12) + ellipse(18, -16, 16, 12) + ellipse(0, -22, 16, 12), '#FFF3D8', { line: 4 }),
  cel('M-52,-14H52Q48,38 0,40Q-48,38 -52,-14z', '#4F8FD0', { inside: line('M-42,8Q0,22 42,8', '#FFFFFF', 5) }),
);
/** Another one of the trade. */
const OTHER: PersonOptions = { outfit: 'vest', colour: '#E0812F', wears: [['beanie', '#3F9E6E'], 'beard'] };
/**
 * Drawn round its own middle; the second thief carries it at 0.8 of this size, moved 70 sideways
 * and 40 up from the belly.
 */
const sack = stack(
  cel('M-62,-70Q0,-104 62,-70Q86,10 66,92Q40,76 20,96Q0,78 -22,96Q-44,76 -68,92Q-86,10 -62,-70z', '#C9A06A', {
    inside: line('M-30,-60Q-40,0 -34,60M34,-60Q44,0 34,60', '#A57C48', 5),
  }),
  cel(roundRect(-26, -22, 52, 44, 5), '#8FB36A', { line: 4 }),
);

/**
 * Part names are a contract with the level's rules, which put on pot, brows, leftArm, beard,
 * rightArm and body in that order, one for each right answer. In the boy's lists, entry 0 is how
 * he starts and entry 1 what he changes to: the third right answer sets leftArm to 1, so that hand
 * goes to his hip. The parts marked false are the ones the rules put on later, like the guard's
 * ice. Fully dressed, the boy mirrors the guard: his broom hand is at 112,190, the guard's blade
 * hand at -112,190.
 */
export default pictures('f24435', {
  bg: gate,
  boy: rival(
    'thief',
    { mood: 'scared', pose: 'stand', shadow: false },
    {
      leftArm: ['stand', 'hips'],
      rightArm: ['stand', { to: [112, 190], holds: broom }],
      body: [{}, { outfit: 'robe', colour: GREEN }],
      head: ['scared', 'smug'],
    },
    {
      pot: ['hair', false, at(finestPot, 0, 2)],
      brows: ['eyes', false, brows],
      beard: ['mouth', false, strands('#E9E2F0', '#B9AFC6')],
    },
  ),
  guard: rival(
    '门神',
    { ...GUARD, mood: 'angry', armsDo: [{ to: [-112, 190] }, 'hips'], holds: [blade, undefined] },
    undefined,
    {
      helmet: ['hair', at(helmet, 0, 2)],
      beard: ['mouth', strands('#2B1B33', '#5A4668')],
      brows: ['eyes', brows],
      ice: ['mouth', false, ice],
    },
  ),
  snow: stack(
    cel(
      'M-150,230Q-168,120 -144,60Q-170,-60 -132,-130Q-120,-240 -20,-236Q110,-250 130,-140Q166,-60 144,40Q170,130 150,230z',
      '#F4F8FF',
      {
        shade: '#CBD8EE',
        inside: line('M-130,64Q-90,90 -50,68M134,70Q90,102 40,76M-104,-120Q-70,-98 -40,-112', '#D3DFF2', 8),
      },
    ),
    cel(ellipse(-34, -60, 24, 27) + ellipse(34, -60, 24, 27), '#FFFFFF', { line: 4 }),
    fill(ellipse(-42, -52, 12, 15) + ellipse(26, -52, 12, 15), '#3D2436'),
    fill(ellipse(-46, -58, 4) + ellipse(22, -58, 4), '#FFFFFF'),
  ),
  eater: guest('歇班的', {
    ...UNDRESSED,
    mood: 'happy',
    armsDo: ['hold', { to: 'mouth' }],
    holds: [at(wontons, 20, -20), prop('spoon', 60)],
  }),
  boots: stack(
    [-24, 24].map((x) =>
      cel(path`M${x - 16},-64h30v40q26,2 26,24h-56z`, '#43365C', {
        line: 4.5,
        inside: fill(path`M${x - 16},-8h60v10h-60z`, '#FFFFFF'),
      }),
    ),
  ),
  bowl: cel('M-34,-14H34Q30,12 0,14Q-30,12 -34,-14z', '#4F8FD0', { line: 4.5 }),
  second: repaired(
    '同行',
    { ...LOOKS.thief, ...OTHER, pose: 'run', side: 'right', turns: 'left', mood: 'scared' },
    {},
    { sack: ['belly', at(sack, 70, -40, { scale: 0.8 })] },
  ),
  ring: stack(
    cel(ellipse(0, -10, 24), '#FFC84A', { line: 4.5 }),
    fill(ellipse(-9, -16, 4) + ellipse(9, -16, 4), '#3D2436'),
    rod(ellipse(0, 16, 19), '#FFC84A', 6, { line: 3 }),
  ),
  cat: stillCat('sit', { mood: 'doubt' }),
  dog: onFeet(prop('dog', 100)),
  banner: poster(
    '#C8352E',
    'dots',
    [
      cel(roundRect(-84, -94, 168, 230, 6), PAPER, { inside: line(roundRect(-74, -84, 148, 210, 4), '#E2A94E', 5) }),
      151,
      100,
    ],
    [cel('M-70,60Q-66,0 0,0Q66,0 70,60z', GREEN), 151, 166],
    [head({ ...LOOKS.thief, mood: 'scared' }), 151, 126, { scale: 0.72 }],
    [finestPot, 151, 92, { scale: 0.72 }],
    [strands('#E9E2F0', '#B9AFC6'), 151, 146, { scale: 0.56 }],
  ),
});

/** The yard from inside the removal van: all that two neighbours own has slid down the ramp. */
import {
  at,
  C,
  carton,
  cast,
  cel,
  centred,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  row,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { cabinet, oldTelevision, place, potted, scene } from '../../../../kit/places/index.ts';
import { priceTag } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** A door that has retired: it lies on two trestles, with its panels, its lock and last year's luck upwards. */
const doorTable = (width: number, height: number): Drawing => {
  const [x, top] = [width / 2, -height];
  const panel = (from: number, to: number) => path`M${from + 7},${top - 25}H${to - 7}L${to},${top + 10}H${from}z`;
  return stack(
    [-x + 34, x - 34].map((at) =>
      rod(
        path`M${at - 6},${top + 24}L${at - 20},-5M${at + 6},${top + 24}L${at + 20},-5M${at - 13},${top / 2 + 12}H${at + 13}`,
        WOOD.table,
        8,
        { line: 3.5 },
      ),
    ),
    cel(path`M${-x},${top + 18}H${x}V${top + 34}H${-x}z`, '#A83A32'),
    cel(path`M${-x},${top + 18}L${-x + 18},${top - 34}H${x - 18}L${x},${top + 18}z`, '#D9573F', {
      inside: stack(
        fill(panel(-x + 22, -24) + panel(24, x - 44), '#B8402F'),
        fill(path`M0,${top - 30}L24,${top - 8}L0,${top + 14}L-24,${top - 8}z`, '#FFD23F'),
        at(words('福', 24, { colour: '#B8302A' }), 0, top - 8),
      ),
    }),
    // Handle and keyhole; two hinges still hang on the other edge.
    cel(roundRect(x - 38, top - 22, 15, 32, 5), C.yellow, { line: 3 }),
    rod(path`M${x - 30},${top - 14}H${x - 8}`, C.yellow, 6, { line: 3 }),
    fill(ellipse(x - 30, top + 2, 3), INK),
  );
};
const taped = (thing: Drawing, x = 0.32, y = 0.2) => {
  const middle = centred(thing);
  return stack(middle, prop('adhesive-bandage', 30, { x: middle.width * x, y: middle.height * y, turn: -20 }));
};
const priced = (thing: Drawing, x = 0.4, y = -0.3) => {
  const middle = centred(thing);
  return stack(middle, at(priceTag('价'), middle.width * x, middle.height * y, { scale: 0.32, turn: 24 }));
};

const hanger = stack(
  line('M0,-40q0,-16 12,-16q14,2 10,14M0,-40v10', C.blue, 7),
  cel(path`M0,-32L-56,10Q-60,22 -46,22H46Q60,22 56,10z`, '#BFE0F5', { line: 5 }),
  cel(path`M0,-18L-32,8H32z`, '#FFFFFF', { line: 3 }),
);
const legs = 'M-30,-42L-38,56M30,-42L38,56M-34,10H34';
const stand = stack(cel(roundRect(-44, -58, 88, 16, 6), WOOD.table), rod(legs, WOOD.table, 6, { line: 3.5 }));
/** It oils a hinge, which still lies on it. */
const hinge = cel('M-20,-12H-3V12H-20zM3,-12H20V12H3z', '#B9C3DA', {
  line: 4,
  inside: fill(`${ellipse(-12, -5, 2.5)}${ellipse(-12, 6, 2.5)}${ellipse(12, -5, 2.5)}${ellipse(12, 6, 2.5)}`, INK),
});
const cream = stack(cel(roundRect(-26, -8, 52, 32, 9), '#FFE3EC'), cel(roundRect(-28, -24, 56, 18, 7), C.yellow));

/** Long leaves, and moth-like blossoms along a bent stem. */
const orchid = stack(
  line('M0,0Q-22,-56 8,-76Q26,-86 42,-68', INK, 8),
  line('M0,0Q-22,-56 8,-76Q26,-86 42,-68', '#5FAE58', 4),
  cel('M0,2Q-18,-26 -44,-22Q-34,2 0,2zM0,2Q18,-26 44,-18Q32,4 0,2z', '#5FAE58', { line: 4 }),
  [
    [-8, -56],
    [12, -78],
    [38, -66],
  ].map(([x = 0, y = 0]) =>
    stack(
      cel(ellipse(x, y - 9, 6, 8) + ellipse(x - 7, y + 8, 5, 7) + ellipse(x + 7, y + 8, 5, 7), '#F9D3EC', { line: 3 }),
      cel(ellipse(x - 10, y - 1, 10, 8) + ellipse(x + 10, y - 1, 10, 8), '#F2A6DA', { line: 3 }),
      fill(ellipse(x, y + 3, 4, 5), '#C2317F'),
    ),
  ),
);

/** All that the two own, in the sizes in which it stands in the yard. */
const things = {
  door: doorTable(176, 92),
  /** Its aerials have come off: one stump is left, and it is bandaged. */
  television: stack(
    rod('M0,-92L24,-134L40,-128', '#C9C3D6', 8, { line: 3.5 }),
    clipTo(oldTelevision({ width: 112 }), 'M-80,-98H80V20H-80z'),
    prop('adhesive-bandage', 34, { x: 13, y: -114, turn: 26 }),
  ),
  vanity: cabinet({ width: 130, height: 100, colour: '#F2A7C0' }),
  orchid: potted(orchid, { width: 50 }),
};
const umbrella = taped(prop('umbrella', 110), 0.2, -0.2);
/** Whose heels have driven nails. */
const nail = cel('M-9,-20H9V-14H3V12L0,20L-3,12V-14H-9z', '#C9C3D6', { line: 4 });
const hammers = row([prop('high-heeled-shoe', 62, { flip: true }), at(nail, 0, 14), prop('high-heeled-shoe', 62)], 3);

/** 亚军, second: the plaster heals the first letter. */
const second = centred(
  stack(
    prop('trophy', 84, { y: -34 }),
    at(plaque('亚军', 25, { width: 76, height: 34, colour: '#FFF6E3' }), 0, 22),
    prop('adhesive-bandage', 46, { x: -17, y: 22, turn: -10 }),
  ),
);
/** Its ticket is the mender's, not the shop's. */
const mended = centred(stack(prop('radio', 70), at(priceTag('修'), 24, -22, { scale: 0.56, turn: 12 })));

/** It has stopped: its hands hang down, and a spring has come out. */
const stopped = centred(
  stack(
    line('M22,-30q14,-4 10,-13t8,-12t2,-14', INK, 9),
    line('M22,-30q14,-4 10,-13t8,-12t2,-14', '#C9C3D6', 4),
    prop('mantelpiece-clock', 74),
    cel(ellipse(0, -9, 17), '#FFF6E3', { line: 4, inside: line('M-1,-10L-5,5M1,-10L5,2', INK, 4) }),
    prop('adhesive-bandage', 34, { x: 16, y: 20, turn: -24 }),
  ),
);
/** So low that the flowers do not hide the drawers. */
const footstool = stack(
  rod('M-28,-14L-36,26M28,-14L36,26', WOOD.table, 7, { line: 3.5 }),
  cel(roundRect(-46, -28, 92, 17, 6), WOOD.table),
);

/** Three floors of make-up. */
const powderBox = stack(
  prop('lipstick', 46, { x: -20, y: -36, turn: -14 }),
  prop('lotion-bottle', 44, { x: 16, y: -36, turn: 10 }),
  prop('toolbox', 84),
);

/** It all lies where it slid to: the cartons that nobody has written the right way up. */
const box = (text: string, turn = 0) =>
  at(stack(carton({ width: 116, height: 76 }), at(words(text, 30, { colour: C.red }), 0, -30, { turn: 180 })), 0, 0, {
    turn,
  });
const heap = {
  heap: stack([-116, 4, 120].map((x, i) => at(box(''), x, i * 3, { turn: (i - 1) * 6 }))),
  heap2: stack(
    at(prop('broom', 150), -100, -210, { turn: 150 }),
    at(box(''), -60, -84, { turn: -5 }),
    at(box('易碎'), 66, -82, { turn: 7 }),
  ),
  heap3: at(box(''), 4, -164, { turn: -3 }),
};
const mover: PersonOptions = { outfit: 'worker', wears: [['cap', C.blue]], hair: 'crew' };
/** The hold of the van around whoever looks out: roof, both wings of the door, and the ramp down. */
const hold = stack(
  fill('M0,0H1000V92H0zM0,0H176V780H0zM824,0H1000V780H824z', '#5A4F78'),
  cel('M176,84L214,112V640L176,716z', '#8E9BD0'),
  cel('M824,84L786,112V640L824,716z', '#8E9BD0'),
  line('M176,84H824', INK, 8),
  line('M196,330v70M804,330v70', '#3F4A6E', 9),
);
const ramp = stack(
  cel('M404,640H596L660,790H340z', '#B9C3DA', { inside: line('M390,672H610M376,704H624M360,740H640', '#8E9BBE', 7) }),
);

const wheels = [-118, 118].map((x) =>
  stack(cel(ellipse(x, 26, 24), '#FF7A59'), cel(ellipse(x, 26, 9), '#FFFFFF', { line: 3 })),
);
const board = stack(
  wheels,
  cel('M-196,-14Q-178,8 -150,8H150Q178,8 196,-14L206,-2Q182,26 150,26H-150Q-182,26 -206,-2z', '#4A4763'),
);
/** Origin on the board. Everything stands on what carries it. */
const tower = stack(
  board,
  prop('adhesive-bandage', 40, { x: 40, y: 14, turn: -14 }),
  at(prop('toolbox', 80), -66, -34),
  at(things.television, 44, 6, { scale: 0.86 }),
  at(doorTable(320, 132), 0, 6),
  at(prop('teapot', 70), -124, -158),
  at(prop('radio', 66), 122, -156),
  at(cabinet({ width: 176, height: 132, colour: '#F2A7C0' }), 0, -126),
  at(prop('trophy', 66), -116, -216),
  at(prop('mantelpiece-clock', 62), 120, -214),
  at(stand, 0, -316),
  at(things.orchid, -62, -258, { scale: 0.8 }),
);

export default pictures('f22329', {
  bg: scene(place('courtyard', { things: 'none' }), put(ramp, 0, 0), put(hold, 0, 0)),
  ...heap,
  // What has burst out of its carton, as mixed as all the rest.
  spilt1: stack(
    prop('guitar', 170, { x: 10, y: -96, turn: -32 }),
    prop('womans-boot', 84, { x: -40, y: -78, turn: 150 }),
    at(box('', 0), 0, 0, { scale: 1.05 }),
  ),
  spilt2: stack(
    prop('teddy-bear', 128, { y: -100, turn: 6 }),
    prop('plunger', 92, { x: 8, y: -196, turn: 4 }),
    at(box('', 0), 0, 0, { scale: 1.05 }),
  ),
  // Mended and with its tag on: both know him for theirs, and neither lets go.
  mover: guest('搬家师傅', {
    ...mover,
    mood: 'cry',
    armsDo: [{ to: [-112, 236] }, { to: [112, 236] }],
    bears: {
      chest: stack(
        prop('adhesive-bandage', 70, { x: -26, y: 20, turn: -34 }),
        at(priceTag('价'), 6, 44, { scale: 0.56, turn: 10 }),
      ),
    },
  }),
  plasters: stack(
    cel(roundRect(-34, -46, 68, 46, 6), '#FFFFFF'),
    prop('adhesive-bandage', 40, { y: -23 }),
    at(priceTag('价'), 30, -44, { scale: 0.32, turn: 24 }),
  ),
  ...dressUp(
    'man',
    'grandpa',
    { mood: 'happy', armsDo: ['up', { to: [66, 256] }], leans: -6, look: 1 },
    { 54: ['leftHand', at(umbrella, 0, -62)] },
  ),
  ...dressUp(
    'woman',
    'heManyi',
    { mood: 'smug', armsDo: [{ to: [-66, 256] }, 'hold'], leans: 6, look: -1 },
    {
      46: ['feet', at(powderBox, 78, -34)],
      57: ['rightHand', at(second, 0, -34)],
    },
  ),
  41: taped(things.door, 0.42, 0.1),
  45: taped(prop('skateboard', 96)),
  49: centred(hanger),
  50: centred(things.television),
  53: stack(cream, at(hinge, 12, -32, { turn: -12 })),
  55: mended,
  58: stopped,
  60: hammers,
  42: prop('lipstick', 50),
  43: stack(prop('teapot', 66), prop('kiss-mark', 24, { x: 0, y: 6, turn: -12, line: 2 })),
  47: centred(things.orchid),
  51: priced(things.vanity),
  // Somebody's petals are still on it.
  52: stack(
    stand,
    [-26, 4, 24].map((x, i) => cel(ellipse(x, i === 1 ? -62 : -60, 9, 5), '#F2568C', { line: 3 })),
  ),
  stood: footstool,
  // Somebody has kissed it.
  56: stack(prop('mirror', 92), prop('kiss-mark', 20, { x: -2, y: -14, turn: -12, line: 2 })),

  /** One board carries what took a van. */
  lane: scene(place('lane.wall', { size: 'full', without: ['board'] })),
  tower,
  queen: guest('何曼仪', {
    ...LOOKS.heManyi,
    pose: 'sit',
    mood: 'smug',
    shadow: false,
    armsDo: [{ to: [-96, 250] }, { to: [50, 220] }],
    holds: [prop('mirror', 96, { y: -30 }), prop('lipstick', 44, { x: -12, y: -8, turn: -70 })],
  }),
  pulls: live('grandpa', {
    side: 'left',
    pose: 'run',
    mood: 'laugh',
    armsDo: [{ to: [-60, 210] }, { to: [-40, 220] }],
  }),
  rope: stack(
    rod('M-16,-34Q24,-68 50,-34L140,98', '#FFFFFF', 6, { line: 3.5 }),
    // Tied round the end of the board.
    rod('M136,90Q152,84 156,100T144,122Q130,116 136,90M140,96L120,118M140,96L128,128', '#FFFFFF', 6, { line: 3.5 }),
    [66, 102].map((x, i) =>
      at(cel('M-11,0H11V34L30,46Q32,62 16,60L-11,48z', [C.red, C.yellow][i] ?? C.red), x, x * 1.46 - 107),
    ),
  ),
  // Shared out, too: he still bears both their marks.
  pushes: guest('搬家师傅', {
    ...mover,
    side: 'left',
    pose: 'run',
    mood: 'cry',
    armsDo: [{ to: [-96, 220] }, { to: [-92, 190] }],
    bears: {
      face: prop('adhesive-bandage', 52, { x: 16, y: 22, turn: -24 }),
      belly: at(priceTag('价'), 0, -20, { scale: 0.6, turn: 80 }),
    },
  }),

  banner: card.plain(
    card.ground('floor', '#F2C24E'),
    [
      cast('grandpa', { shadow: false, pose: 'bar', mood: 'laugh', legsDo: [{ to: [-70, 0] }, { to: [70, 0] }] }),
      150,
      142,
      { scale: 0.33 },
    ],
    [board, 150, 140, { scale: 0.56, turn: -6 }],
    [prop('leafy-green', 64), 232, 108],
    [line('M0,0h44M-14,24h44', '#FFFFFF', 7), 10, 104],
  ),
});

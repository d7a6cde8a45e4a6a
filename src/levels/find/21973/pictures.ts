/** Twice a day a rocket leaves from the county's station, and everybody brings what can't be had up there. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  glow,
  gradient,
  guest,
  headOf,
  INK,
  line,
  note,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Symmetrical about x 0, with the nose at y -250 and a flat foot 224 wide at 190. The coloured
 * bands in `rocket` reach to 120 on either side, a little beyond the widest part, and would have
 * to grow with it.
 */
const HULL = 'M0,-250C84,-186 116,-90 112,190H-112C-116,-90 -84,-186 0,-250z';
/**
 * One window on top, then two rows of two. The position in this list ties a window to its
 * passenger in `SEATS`, so both lists must keep the same order and length. Neighbours are 100
 * apart and a frame is 84 across, which leaves 16 between them.
 */
const PANES = [
  [0, -118],
  [-50, -22],
  [50, -22],
  [-50, 72],
  [50, 72],
] as const;
/**
 * With somebody inside, the glass turns from pale blue to a lit yellow. The ring comes last: it is
 * 6 thick at radius 34 and so covers from 31 to 37, hiding the edge of a head clipped at 32.
 */
const pane = (inside?: Drawing) =>
  stack(
    cel(ellipse(0, 0, 42), '#5A6A8C'),
    fill(ellipse(0, 0, 32), inside ? '#FFE9A0' : '#BFE9F2'),
    inside,
    line(ellipse(0, 0, 34), INK, 6),
  );
/**
 * The fins come first so that the hull covers their inner edges. The windows are left empty on
 * purpose: passengers are separate drawings laid over them, and the banner shows the same rocket
 * with nobody in it.
 */
const rocket = stack(
  cel('M-108,60L-190,254L-84,214zM108,60L190,254L84,214z', C.red),
  cel(HULL, '#FFF6E3', {
    inside: stack(fill('M-120,-260H120V-166H-120z', '#E0453A'), fill('M-120,168H120V196H-120z', '#4FA3E0')),
  }),
  PANES.map(([x, y]) => at(pane(), x, y)),
  at(words('月球', 42, { colour: '#FFF6E3' }), 0, -186),
  cel(roundRect(-50, 190, 100, 30, 6), '#8A84A0'),
);
/** Strapped in, and each waits in another way. */
const seated = (look: PersonOptions, mood: PersonOptions['mood'] = 'happy') =>
  pane(clipTo(at(centred(headOf({ ...look, mood, shadow: false })), 0, 4, { scale: 0.42 }), ellipse(0, 0, 32)));
/**
 * Each of these five looks is used for the figure at the station, for the head in `in1` to `in5`
 * and for `SEATS`, so one change reaches all three. Mood and pose are left out because they differ
 * from place to place.
 */
const GRANNY: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'granny',
  colour: '#B58FD6',
};
/**
 * The straw hat belongs to the look itself, so it is handed on to the window with the rest and
 * needs no second mention there.
 */
const GRANDPA: PersonOptions = { age: 'old', hair: 'crew', hairColour: 'white', outfit: 'vest', wears: ['strawHat'] };
/**
 * Sad at the station, happy in `in3` through the default of `seated`, and crying in the last
 * scene.
 */
const MAN: PersonOptions = { hair: 'receding', outfit: 'checked', colour: '#4FA88E', wears: ['glasses'] };
/**
 * Last in `SEATS`, and so at the lower right window, 50, 72.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'dungarees', colour: C.pink };
/**
 * The headband is given as a pair of garment and colour, where a bare name would do for a garment
 * without a colour of its own. He is first in `SEATS` and gets the top window.
 */
const RIDER: PersonOptions = { hair: 'spiky', outfit: 'tee', colour: C.blue, wears: [['headband', C.red]] };
/** From the top window down. */
const SEATS: [PersonOptions, PersonOptions['mood']][] = [
  [RIDER, 'shock'],
  [GRANNY, 'sleep'],
  [GRANDPA, 'angry'],
  [MAN, 'cry'],
  [GIRL, 'laugh'],
];
/**
 * Three quilts piled from the bottom up, 32 apart and 30 high, so a gap of 2 shows between them.
 * For the second one, i = 1, the top is at 2 and its dots at 18, in the middle. The two cords run
 * from -34 to 66 and just enclose the pile, which reaches from -30 to 64; a fourth quilt would
 * need longer ones.
 */
const quilts = stack(
  [0, 1, 2].map((i) =>
    cel(`M-64,${34 - i * 32}q-14,16 0,30H64q14,-14 0,-30z`, ['#FF8FB0', '#7FB8E0', '#FFCB3D'][i] as string, {
      inside: stack([-40, 0, 40].map((x) => fill(ellipse(x, 50 - i * 32, 7), '#FFFFFF'))),
    }),
  ),
  line('M-20,-34V66M20,-34V66', '#3D2436', 5),
);

/**
 * Picture 6, and again beside the driver in the last scene at 1.3. The lid follows the jar because
 * it lies across its upper edge at -30.
 */
const pickles = stack(
  cel('M-40,-30C-64,0 -50,50 -30,54H30C50,50 64,0 40,-30z', '#8A5A3C'),
  cel(roundRect(-44, -46, 88, 20, 8), '#C9654A'),
  cel(roundRect(-24, -6, 48, 34, 4), '#E0453A', { line: 4 }),
  at(words('老坛', 18, { colour: '#FFF6E3' }), 0, 11),
);
/**
 * The three quilts once more, in the same colours but rolled and lashed on. The rules show them
 * when granny boards, and the last scene hangs them low on the hull. The straps run from -56 to
 * 56, just past the rolls at -50 and 52.
 */
const ropes = stack(
  [-34, 0, 34].map((y, i) => cel(roundRect(-128, y - 16, 256, 34, 16), ['#FF8FB0', '#7FB8E0', '#FFCB3D'][i] as string)),
  line('M-80,-56V56M80,-56V56', INK, 8),
);
/**
 * The post bends over to end at 34, -120, inside the shade, which is drawn after it and hides the
 * tip. The last scene sets it on a glow.
 */
const streetLamp = stack(
  rod('M0,130V-90Q0,-120 34,-120', '#5A8A9C', 9, { line: 5 }),
  cel('M16,-122H70L60,-90H26z', '#FFF2A8'),
  line('M0,40Q50,60 70,100', '#E0453A', 6),
);
/** The bicycle rides on a carrier at the hull. */
const carrier = stack(rod('M-70,34H112M-30,34L90,84', '#B9AFC6', 8, { line: 4 }), at(prop('bicycle', 140), 6, -10));
/** Still in bed, under the hill. */
const sleepingMoon = stack(
  glow(420, '#FFE9A0'),
  cel(ellipse(0, 0, 210), '#FFE08A', {
    inside: stack(
      fill(ellipse(-118, 60, 34), '#F2C760'),
      fill(ellipse(130, -50, 26), '#F2C760'),
      fill(ellipse(96, 76, 30), '#FFB48C'),
      fill(ellipse(-70, 76, 30), '#FFB48C'),
    ),
  }),
  line('M-92,20q30,28 60,0M50,20q30,28 60,0', INK, 10),
  cel(ellipse(12, 84, 20, 24), '#C9654A'),
  cel('M-190,-96C-150,-250 50,-320 200,-226C176,-206 166,-180 186,-104Q0,-190 -190,-96z', '#6C8FE0', {
    inside: line('M-120,-230L-80,-90M-10,-280L10,-100M90,-270L100,-100', '#FFFFFF', 22),
  }),
  cel('M-206,-84Q0,-190 206,-92Q214,-130 186,-146Q0,-230 -190,-140Q-216,-120 -206,-84z', '#FFF6E3'),
  cel(ellipse(212, -236, 32), '#FFF6E3'),
);
/**
 * Base of `waiting` and `conductor`, who are the same woman before and after. `satisfies` checks
 * the fields and still keeps their literal types. Fields given after the spread win: `conductor`
 * turns the calm into shock.
 */
const CONDUCTOR = {
  sex: 'f',
  hair: 'bun',
  outfit: 'police',
  colour: '#35BDB2',
  wears: ['police'],
  mood: 'calm',
} satisfies PersonOptions;

/**
 * Several entries only work together. `door` has the very outline of `inside`, 180 by 230, and so
 * covers it entirely until the rules hide it. `in1` to `in5`, `ropes` and `bikeOn` carry the names
 * the rules show when somebody boards. In `moonless` the order of drawing counts: the hills come
 * after the moon, which reaches down to about 1150, and cover its lower rim. In `holds` the place
 * in the list decides the hand, so `undefined` keeps the conductor's first hand empty and the
 * ticket goes to the second.
 */
export default pictures('f21973', {
  clock: prop('alarm-clock', 72),
  bg: scene(
    place('village', { time: 'evening', things: 'none' }),
    put(
      stack(
        cel('M-250,-6H250L300,56H-300z', '#A8A2B8'),
        cel('M-300,56H300V78H-300z', '#8A84A0'),
        line('M-200,24H200', C.yellow, 12, { dash: '44 26' }),
      ),
      500,
      604,
    ),
    put(
      stack(
        line('M30,0V70M160,-60V70', INK, 16),
        cel('M0,18L238,-120L250,-100L12,40z', '#C98A4E'),
        line('M16,10V-80L226,-208V-118', INK, 8),
      ),
      160,
      680,
    ),
  ),
  /** Ready to leave, and the moon has not got up yet. */
  moonless: ownScreen(
    gradient(['#15163E', '#2E2C70', '#6A549E'], { end: 0.7 }),
    at(specks(22, 1000, 560, { size: 4, colour: '#FFF6D0' }), 0, 420),
    at(sleepingMoon, 372, 940, { turn: -8 }),
    at(words('z', 60, { colour: '#FFF6E3' }), 190, 640, { turn: -12 }),
    at(words('Z', 90, { colour: '#FFF6E3' }), 250, 560, { turn: 10 }),
    cel('M-20,1170Q120,1010 330,1060Q560,1110 700,1060Q860,1010 1020,1120V1760H-20z', '#4A4690'),
    fill('M0,1240Q500,1180 1000,1240V1750H0z', '#5C5596'),
    cel('M430,1262H900L960,1316H390z', '#8A84A0'),
    at(
      stack(
        at(stack(glow(150, '#FFE9A0'), streetLamp), 176, 160, { scale: 0.75 }),
        rocket,
        SEATS.map(([look, mood], i) => {
          // Indexing with a plain number may give undefined as far as the types know; the cast
          // holds as long as `SEATS` is no longer than `PANES`, five each now. For granny, i = 1,
          // it gives -50, -22.
          const [x, y] = PANES[i] as readonly [number, number];
          // Both this and the rocket's empty window come from `pane`, so at the same point and
          // size the lit one covers the other completely.
          return at(seated(look, mood), x, y);
        }),
        at(ropes, 0, 166),
        at(prop('rooster', 110), 0, -288),
      ),
      670,
      950,
      { scale: 1.28 },
    ),
    // The driver uses the time.
    at(pickles, 474, 1272, { scale: 1.3 }),
    prop('bicycle', 150, { x: 790, y: 1284 }),
  ),
  driver: guest('司机', {
    hair: 'crew',
    outfit: 'captain',
    wears: ['helmet'],
    mood: 'happy',
    pose: 'sit',
    armsDo: ['hold', 'eat'],
    holds: [prop('steaming-bowl', 96)],
  }),
  waiting: guest('检票员', {
    ...CONDUCTOR,
    look: 1,
    turns: 'right',
    armsDo: ['up', 'hips'],
    holds: [at(prop('alarm-clock', 130), 0, -40)],
  }),
  conductor: guest('检票员', {
    ...CONDUCTOR,
    mood: 'shock',
    look: -1,
    armsDo: [{ to: 'hair' }, 'hold'],
    holds: [undefined, prop('ticket', 62)],
  }),
  rocket,
  inside: stack(cel(roundRect(-90, -110, 180, 230, 6), '#FFE3B0'), cel(roundRect(-70, 60, 140, 18, 4), '#C98A4E')),
  door: cel(roundRect(-90, -110, 180, 230, 6), '#9AA7B8', {
    inside: line('M-90,-80H90M-90,-50H90M-90,-20H90M-90,10H90M-90,40H90M-90,70H90M-90,100H90', '#7A879A', 6),
  }),
  sign: stack(
    cel(roundRect(-100, -146, 200, 44, 8), '#E0453A'),
    at(words('候车面馆', 30, { colour: '#FFF6E3' }), 0, -124),
  ),
  grip: cel(roundRect(-36, -10, 72, 20, 8), C.yellow),
  lever: stack(rod('M0,-4V34', '#B9AFC6', 7, { line: 4 }), cel(ellipse(0, -14, 19), C.red)),
  granny: guest('被子奶奶', { ...GRANNY, mood: 'happy', pose: 'up' }),
  grandpa: guest('小葱大爷', { ...GRANDPA, mood: 'happy', pose: 'hold' }),
  man: guest('地球叔', { ...MAN, mood: 'sad', pose: 'hold' }),
  girl: guest('风筝妹', { ...GIRL, mood: 'happy', pose: 'up' }),
  rider: guest('单车哥', { ...RIDER, mood: 'smug', armsDo: [{ to: [-90, 190] }, 'hips'] }),
  in1: seated(GRANNY),
  in2: seated(GRANDPA),
  in3: seated(MAN),
  in4: seated(GIRL),
  in5: seated(RIDER),
  ropes,
  bikeOn: carrier,
  oxygen: stack(
    cel(roundRect(-24, -52, 48, 120, 22), '#4FA3E0'),
    cel(roundRect(-12, -72, 24, 22, 5), '#B9AFC6'),
    at(words('氧', 30, { colour: '#FFFFFF' }), 0, 4),
  ),
  cake: prop('moon-cake', 70),
  banner: poster(
    '#F2935C',
    'rays',
    [rocket, 176, 106, { scale: 0.5 }],
    [
      person({
        age: 'old',
        hair: 'crew',
        hairColour: 'white',
        outfit: 'vest',
        mood: 'happy',
        pose: 'up',
        shadow: false,
      }),
      70,
      254,
      { scale: 0.5 },
    ],
    [quilts, 70, 30, { scale: 0.72 }],
  ),
  1: note(['请柬'], { width: 92, height: 64, colour: '#FF8A7A', turn: -6 }),
  2: quilts,
  3: stack(
    rod('M-24,30L-36,-52M0,30V-60M24,30L38,-50', '#6DB35A', 9, { line: 4 }),
    line('M-24,30L-27,10M0,30V10M24,30L28,10', '#FFFFFF', 9),
    cel('M-44,26Q0,14 44,26Q52,54 0,56Q-52,54 -44,26z', '#8A5A3C'),
  ),
  4: streetLamp,
  5: prop('globe-showing-asia-australia', 84),
  6: pickles,
  7: stack(
    at(prop('carrot', 66), -22, 0, { turn: -20 }),
    prop('carrot', 70),
    at(prop('carrot', 66), 22, 2, { turn: 20 }),
  ),
  8: stack(
    cel('M-14,-50H14V-24C34,-10 34,40 26,46H-26C-34,40 -34,-10 -14,-24z', '#D6F3FF'),
    cel(roundRect(-14, -64, 28, 18, 4), '#C98A4E', { line: 4 }),
    line('M-18,4q12,-12 22,0t14,-4M-16,22q12,-10 20,0t12,-2', '#5AA6C9', 5),
  ),
  9: prop('steaming-bowl', 96),
  10: prop('bicycle', 140),
  11: prop('rooster', 78),
  12: stack(
    line('M0,-50V-16', '#3D2436', 4),
    prop('old-key', 60),
    at(note(['关窗'], { width: 62, height: 40, turn: 10 }), 30, 26),
  ),
});

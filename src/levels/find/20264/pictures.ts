/** The great hall at the bottom of the sea, where it has been too damp for eight hundred years. */
import {
  at,
  C,
  cel,
  chair,
  creature,
  type Drawing,
  drop,
  ellipse,
  fill,
  guest,
  hotWaterBottle,
  INK,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  stack,
  throne,
  woodenTub,
  words,
} from '../../../../kit/index.ts';

/**
 * Both horns are one path, mirrored about x = 0: a curve from 30,-6 out to 70,-60 and a tine that
 * branches off at 44,-30. Change a number on one side and its twin must change too.
 */
const horns = 'M-30,-6C-40,-36 -64,-38 -70,-60M-44,-30L-30,-56M30,-6C40,-36 64,-38 70,-60M44,-30L30,-56';
/**
 * Used twice: fixed to the king at his hair, and laid over the banner at scale 0.7, because the
 * figure there is drawn straight from KING, which has no antlers of its own.
 */
const antlers = rod(horns, '#F2C24A', 9, { line: 5 });
/**
 * Shared by the king on his throne and the one on the banner, so both change together. Each use
 * spreads it first and then adds its own pose, mood or arms.
 */
const KING: PersonOptions = {
  age: 'old',
  skin: '#8FD6C0',
  hair: 'bald',
  hairColour: 'white',
  outfit: 'robe',
  colour: '#E0453A',
  wears: ['beard', 'beadCrown'],
  shadow: false,
};
/**
 * The two fittings take their darker tone from this colour. The mouth is centred on x = 716 and
 * ends at y = 210; the leak starts at 206 and the scene hangs the jet at 716,208, so all three
 * have to move together.
 */
const PIPE = '#C9D2E3';
/** Comes out of the wall and ends over the guest's chair. */
const pipe = stack(
  rod('M1020,96H748Q716,96 716,128V196', PIPE, 38, { line: 6 }),
  line('M1020,86H748', '#FFFFFF', 7),
  cel(roundRect(684, 186, 64, 24, 7), shade(PIPE, 0.15)),
  cel(roundRect(836, 68, 24, 56, 6), shade(PIPE, 0.15)),
);
/**
 * `x` is the middle of the shaft. The blocks are drawn after it and cover its ends: the shaft
 * stops at 620, inside the base that runs from 596 to 630. For x = 178 the shaft spans 138 to 218
 * and the blocks 124 to 232.
 */
const column = (x: number, colour: string) =>
  stack(
    cel(path`M${x - 40},-20h80V620h-80z`, colour),
    cel(roundRect(x - 54, 596, 108, 34, 8), '#FFCB3D'),
    cel(roundRect(x - 54, -4, 108, 34, 8), '#FFCB3D'),
  );
/**
 * Everything in which the wet hall and the dry one differ; the geometry is in `hall` and is the
 * same for both.
 */
interface Hall {
  /**
   * Fills the whole canvas first, and the floor is then painted over its lower part.
   */
  wall: string;
  /**
   * Colours the strokes of the wave pattern on the wall, not a filled area.
   */
  panel: string;
  /**
   * The joints between the tiles are a darker shade of this, so they follow when it changes.
   */
  floor: string;
  /**
   * For the shafts only; base and capital keep their yellow in either hall.
   */
  pillar: string;
}
/**
 * The order of painting matters: wall, waves, floor from y = 560 down, and last the columns, whose
 * feet stand in front of the floor's edge. Waves start 220 apart in rows 150 apart, and the middle
 * row is shifted by half a step: i = 2, k = 1 starts at 550,260 and ends at 710,260. The last one
 * of that row starts at 990 and runs off the canvas.
 */
const hall = ({ wall, panel, floor, pillar }: Hall) =>
  stack(
    fill(path`M0,0H1000V780H0z`, wall),
    [0, 1, 2, 3, 4].map((i) =>
      [0, 1, 2].map((k) => line(path`M${i * 220 + (k % 2) * 110},${110 + k * 150}q40,-52 80,0q40,-52 80,0`, panel, 8)),
    ),
    fill(path`M0,560H1000V780H0z`, floor),
    line('M0,560H1000', INK, 6),
    line(
      'M0,650H1000M0,740H1000M300,560L200,780M500,560V780M700,560L800,780M100,560L-60,780M900,560L1060,780',
      shade(floor, 0.12),
      6,
    ),
    column(178, pillar),
    column(884, pillar),
  );
/**
 * Both halls come from the same function, so when the closing shows the dry one, columns and floor
 * stay where they were and only the colours change.
 */
const wet = hall({ wall: '#3F9FC4', panel: '#49A6CA', floor: '#3787AE', pillar: '#4C7FB8' });
const dry = hall({ wall: '#FFD58A', panel: '#F5BE6A', floor: '#D9805A', pillar: '#E0453A' });
/** Guests of rank, who can't do without water. */
const fishGuest = (colour: string, mood: 'relieved' | 'gasps', wears?: Drawing): Drawing =>
  stack(
    cel('M-46,6L-88,-14Q-92,16 -78,40L-44,34zM46,6L88,-14Q92,16 78,40L44,34z', shade(colour, 0.2), { line: 5 }),
    cel('M-18,-56Q-10,-96 22,-92Q12,-74 20,-54z', shade(colour, 0.2), { line: 5 }),
    cel('M-50,84C-72,10 -46,-66 0,-66C46,-66 72,10 50,84z', colour, {
      inside: fill(ellipse(0, 74, 40, 44), '#FFF6E3', { opacity: 0.7 }),
    }),
    [-26, 26].map((x) =>
      mood === 'relieved'
        ? line(path`M${x - 13},-16q13,-16 26,0`, INK, 6)
        : stack(cel(ellipse(x, -20, 18, 20), '#FFFFFF', { line: 4 }), fill(ellipse(x - 4, -20, 8), INK)),
    ),
    cel(ellipse(0, 18, mood === 'gasps' ? 17 : 20, mood === 'gasps' ? 17 : 11), '#FF8FA8', { line: 4 }),
    mood === 'gasps' ? fill(ellipse(0, 18, 8), INK) : line('M-12,18q12,8 24,0', INK, 4),
    wears,
  );
/**
 * Drawn in the fish's own coordinates, since `fishGuest` stacks what is worn without moving it.
 * The brim reaches from -68 to -54 and so overlaps the top of the body at -66; the red band ends
 * exactly on the brim.
 */
const topHat = stack(
  cel(roundRect(-26, -116, 52, 56, 6), INK),
  cel(roundRect(-44, -68, 88, 14, 7), INK),
  fill('M-26,-80H26V-68H-26z', '#E0453A'),
);
/**
 * Heights are matched to the x values by index, 44 at the ends and 60 in the middle, which makes
 * the string sag. Each of the six has its height; a seventh x without one would land at 50.
 */
const pearls = stack(
  [-36, -24, -8, 8, 24, 36].map((x, i) =>
    cel(ellipse(x, [44, 54, 60, 60, 54, 44][i] ?? 50, 8), '#FFF6F9', { line: 3 }),
  ),
);
/**
 * The handle is drawn first, so the case covers its feet at y = -22. The straps run the full 38
 * units of height and need changing if the case gets taller.
 */
const suitcase = (colour: string) =>
  stack(
    line('M-11,-22v-12h22v12', INK, 7),
    cel(roundRect(-26, -22, 52, 38, 6), colour, { line: 4, inside: line('M-14,-22v38M14,-22v38', '#FFE9BC', 5) }),
  );
/**
 * The ring is 20 wide, from radius 92 to 112, and the rivets sit in its middle at 102, one every
 * 60 degrees. Contents are painted after glass and ring, so whatever reaches beyond 92 from the
 * centre lies over the ring. The cast only gets the untyped list past the parameter type of
 * `stack`.
 */
const porthole = (inside: unknown[]) =>
  stack(
    cel(ellipse(0, 0, 112), '#FFCB3D'),
    cel(ellipse(0, 0, 92), '#2F7FB8', { shade: '#2F7FB8' }),
    inside as never,
    [0, 60, 120, 180, 240, 300].map((turn) => at(fill(ellipse(0, -102, 6), INK), 0, 0, { turn })),
  );
/** Those for whom there was no room in the tub press their noses to the glass. */
const waiting = porthole([
  at(fishGuest('#F2A23C', 'gasps'), -34, -8, { scale: 0.66 }),
  at(fishGuest('#9B78F0', 'gasps'), 44, 10, { scale: 0.5 }),
  at(suitcase(C.red), -20, 62),
]);
/**
 * The boots are drawn after the animal and so stand in front of it. Colours are picked by index,
 * one for each of the four positions; a fifth position would fall back to red.
 */
const octopus = stack(
  prop('octopus', 120),
  [-52, -18, 18, 52].map((x, i) =>
    at(
      cel('M-9,-26h18v30c12,2 16,8 16,16h-34z', [C.yellow, C.red, C.green, C.purple][i] ?? C.red, { line: 3.5 }),
      x,
      62,
    ),
  ),
);

/** What his beard is when it has been dry for once in eight hundred years. */
const fluff = stack(
  cel(
    'M-52,-26Q-96,-50 -112,-8Q-160,0 -142,46Q-176,88 -128,116Q-128,166 -74,160Q-44,202 0,174Q44,202 74,160Q128,166 128,116Q176,88 142,46Q160,0 112,-8Q96,-50 52,-26Q24,-6 0,-14Q-24,-6 -52,-26z',
    '#FFFFFF',
    {
      shade: '#DDE3F4',
      inside: line(
        'M-96,40q22,-22 40,2M-40,104q24,-22 44,2M50,46q22,-22 42,2M36,130q20,-18 36,0M-92,110q16,-16 30,2',
        '#C3CCE6',
        6,
      ),
    },
  ),
  cel('M-26,2H26Q22,34 0,34Q-22,34 -26,2z', '#8A2F45', { line: 5, inside: fill(ellipse(0, 32, 16, 12), '#FF8FA8') }),
);

/**
 * Drawn in the coordinates of the hall and placed at 0,0 in front of the scenery, so the bands of
 * light must stay nearly transparent. In each bubble the glint is set off by a third of the radius
 * and is a quarter as large: r = 16 gives an offset of about 5.3 and a glint of 4. The closing
 * takes it all away.
 */
const water = stack(
  fill('M120,0H300L160,780H-80zM460,0H560L470,780H300zM760,0H900L860,780H660z', '#FFFFFF', { opacity: 0.07 }),
  [
    [418, 386, 16],
    [448, 350, 11],
    [470, 318, 16],
    [820, 330, 13],
  ].map(([x = 0, y = 0, r = 0]) =>
    stack(line(ellipse(x, y, r), '#E6FAFF', 5), fill(ellipse(x - r / 3, y - r / 3, r / 4), '#FFFFFF')),
  ),
);
/**
 * Scales about the origin, so offsets outside are in final units. In the king's hand at 0.9 the
 * handle runs from 18 to about 68; the shift of -46 brings that to -28 and 22, with the origin at
 * about the middle of the grip. Another size needs another shift.
 */
const hairDryer = (size = 1) =>
  at(
    stack(
      cel('M-58,-22L26,-28Q54,-26 54,0Q54,26 26,28L-58,22z', C.pink),
      cel(roundRect(2, 20, 26, 56, 9), '#D9608A'),
      cel(roundRect(-70, -25, 16, 50, 4), '#5B5470'),
    ),
    0,
    0,
    { scale: size },
  );

/**
 * The board widens from 40 at the top to 92 at the foot. The fixed warning stands in the narrow
 * part and `what` lower down, at y = 28, where there are about 80 units of width, so it has to
 * stay short.
 */
const sign = (what: string, colour: string) =>
  stack(
    cel(polygon([-46, 50], [-20, -50], [20, -50], [46, 50]), C.yellow),
    at(words('小心', 22, { colour: '#3D2436' }), 0, -4),
    at(words(what, 26, { colour }), 0, 28),
  );

/**
 * Numbered keys are the pictures of the finds, and things in the scene borrow some of them:
 * `basin` shows 6 and `full` shows 12. Names are looked up by the scene and by the closing, so a
 * key can't be renamed here alone. `leak`, `pipe` and `water` are drawn in hall coordinates, the
 * rest around an origin of their own. `whole` holds two states of the king, and the closing picks
 * index 1, the happy one without drops. In `tub` the guests come before water and wood, which hide
 * their lower halves.
 */
export default pictures('f20264', {
  bg: ownScene(wet, fill(ellipse(356, 400, 250, 300), '#BDF3FF', { opacity: 0.3 })),
  dry: ownScene(dry),
  pipe,
  sea: porthole([at(prop('fish', 60), 10, 8)]),
  waiting,
  throne: throne('#B0305A'),
  king: repaired(
    '龙王',
    { ...KING, pose: 'sit' },
    {
      whole: [
        {
          pose: 'sit',
          mood: 'doubt',
          look: 1,
          armsDo: [{ to: [-112, 232] }, { to: [126, 200] }],
          bears: {
            face: stack(at(drop(26), 0, 34), at(drop(20), -40, 0), at(drop(18), 42, 14)),
            belly: at(drop(34), 10, 0),
          },
        },
        { pose: 'sit', mood: 'happy', look: 1, armsDo: ['hips', { to: [132, 150] }] },
      ],
    },
    {
      antlers: ['hair', antlers],
      fluff: ['mouth', false, fluff],
      umbrella: ['leftHand', at(prop('umbrella', 270), 0, -104)],
      dryer: ['rightHand', at(hairDryer(0.9), 0, -46)],
    },
  ),
  swimmer: guest('水管师傅', {
    outfit: 'worker',
    wears: [['goggles', '#FFCB3D']],
    mood: 'scared',
    side: 'right',
    pose: 'run',
    shadow: false,
    armsDo: [{ to: 'face' }, 'up'],
    holds: [undefined, prop('wrench', 96)],
  }),
  /** With air around his head he is a workman again. */
  opens: guest('水管师傅', {
    outfit: 'worker',
    wears: [['goggles', '#FFCB3D']],
    mood: 'happy',
    look: 1,
    shadow: false,
    armsDo: ['hips', { to: [96, 150] }],
    holds: [undefined, prop('wrench', 96, { y: -30 })],
  }),
  chair: stack(chair({ colour: C.orange, width: 120 }), at(note(['客座'], { width: 78, height: 44 }), 0, -206)),
  /** Water into water, and one sees it all the same. */
  leak: stack(
    fill('M690,206H742C742,270 782,330 812,392C760,420 664,420 616,386C660,330 690,280 690,206z', '#D6F6FF', {
      opacity: 0.62,
    }),
    line('M704,214C704,290 676,336 650,378M716,214V396M730,214C730,290 756,340 782,380', '#FFFFFF', 7, {
      opacity: 0.8,
    }),
    [
      [640, 300, 15],
      [790, 296, 12],
      [622, 346, 10],
      [826, 350, 15],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D6F6FF', { line: 4 })),
  ),
  jet: stack(
    fill('M-22,0H22Q30,200 54,330H-54Q-30,200 -22,0z', '#7CCBF2', { opacity: 0.9 }),
    line('M-8,6Q-14,190 -30,310M10,6Q16,190 30,310', '#FFFFFF', 7),
  ),
  tub: stack(
    at(fishGuest('#5FC6B8', 'relieved', topHat), -80, -158, { scale: 0.7, turn: -8 }),
    at(fishGuest('#F59AB8', 'relieved', pearls), 80, -154, { scale: 0.7, turn: 10 }),
    at(fishGuest('#FFCB3D', 'gasps'), 0, -176, { scale: 0.84 }),
    fill('M-112,-116Q0,-150 112,-116V-90H-112z', '#7CCBF2'),
    woodenTub({ width: 250, height: 116 }),
    at(note(['贵客'], { width: 112, height: 62, size: 40 }), 0, -54),
  ),
  /** His feet are where it is driest. */
  footstool: stack(
    [-46, 46].map((x) => cel(roundRect(x - 8, 8, 16, 30, 5), '#FFCB3D')),
    cel(roundRect(-70, -18, 140, 36, 16), '#B0305A', { inside: line('M-60,4H60', '#D95C84', 5) }),
    [-1, 1].map((side) =>
      cel(path`M${side * 8},-16V-34Q${side * 30},-52 ${side * 52},-30Q${side * 58},-16 ${side * 48},-14z`, '#3D2F5C'),
    ),
  ),
  water,
  butler: creature(
    '虾管家',
    stack(prop('shrimp', 124), at(cel('M0,0L-22,-14V14zM0,0L22,-14V14z', INK, { line: 3 }), -12, 2)),
  ),
  /** The same machine, the other way round. */
  humid: stack(
    at(drop(22), -26, -84),
    at(drop(26), 2, -96),
    at(drop(22), 30, -82),
    cel(roundRect(-44, -62, 88, 124, 12), '#FFFFFF', {
      shade: '#D9D3EC',
      inside: fill(roundRect(-34, 28, 68, 24, 6), '#8FD6F2'),
    }),
    fill(roundRect(-30, -48, 60, 8, 3) + roundRect(-30, -36, 60, 8, 3), '#B9AFC6'),
  ),
  jelly: prop('jellyfish', 120),
  bubble: stack(
    fill(ellipse(0, 0, 44), '#E6FAFF', { opacity: 0.35 }),
    line(ellipse(0, 0, 44), '#FFFFFF', 6),
    line('M-26,-14Q-18,-30 -4,-32', '#FFFFFF', 7),
  ),
  rug: cel('M-96,-26H96L112,30H-112z', '#B0305A', { inside: line('M-84,-14H84L96,18H-96z', '#FFCB3D', 5) }),
  banner: poster(
    '#2F7FB8',
    'dots',
    [
      person({
        ...KING,
        mood: 'angry',
        armsDo: [{ to: [-112, 190] }, { to: [118, 196] }],
        holds: [at(prop('umbrella', 270), 0, -104), at(hairDryer(0.9), 0, -46)],
      }),
      150,
      318,
      { scale: 0.66 },
    ],
    [at(antlers, 0, 0, { scale: 0.7 }), 150, 51],
    [prop('bubbles', 46), 196, 150],
  ),
  shell: stack(
    cel('M-84,30C-96,-40 -50,-74 0,-74C50,-74 96,-40 84,30Q0,60 -84,30z', '#F7B7C6', {
      inside: line('M0,-70V40M-30,-66L-22,40M30,-66L22,40M-58,-46L-46,34M58,-46L46,34', '#D98AA0', 6),
    }),
  ),
  1: stack(
    line('M-80,-40Q0,-24 80,-40', '#FFFFFF', 5),
    cel('M-50,-36Q0,-28 50,-36V40Q0,48 -50,40z', '#FFE9BC', { inside: line('M-50,20Q0,28 50,20', '#E0453A', 7) }),
    prop('bubbles', 40, { x: 50, y: 10, line: 3 }),
  ),
  2: stack(note(['干燥剂'], { width: 92, height: 60, turn: -8 })),
  3: prop('umbrella', 120),
  4: hairDryer(),
  5: octopus,
  6: stack(
    cel('M-62,-16Q-54,34 -36,38H36Q54,34 62,-16z', C.red),
    cel(ellipse(0, -16, 62, 14), '#8FD6F2'),
    at(drop(20), 0, -56),
  ),
  7: sign('地干', '#E0453A'),
  8: stack(
    [
      [-24, 8],
      [6, 14],
      [30, 2],
      [4, -14],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 17), '#FFF6F9', { shade: '#E3CFE6' })),
  ),
  9: stack(
    cel('M-90,24Q-40,6 0,24T90,24L84,44Q40,56 0,42T-84,44z', '#4F8F4A'),
    cel('M-46,20H52Q44,-30 -10,-30Q-40,-26 -46,20z', C.blue),
    line('M-24,-28q20,-30 46,-6', '#3D2436', 9),
  ),
  10: prop('watch', 56),
  11: stack(
    prop('tropical-fish', 116),
    at(hotWaterBottle(66), -4, 44, { turn: -24 }),
    at(words('暖', 21, { colour: '#FFFFFF' }), -2, 49, { turn: -24 }),
  ),
  12: stack(
    cel(roundRect(-44, -62, 88, 124, 12), '#FFFFFF', {
      shade: '#D9D3EC',
      inside: fill(roundRect(-34, -20, 68, 72, 6), '#8FD6F2'),
    }),
    prop('fish', 40, { y: 18, line: 3 }),
    fill(roundRect(-30, -48, 60, 8, 3) + roundRect(-30, -36, 60, 8, 3), '#B9AFC6'),
  ),
});

/** A bedroom from midnight to six, seen from between the coats of its wardrobe; two sleep, one works. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  clothes,
  creature,
  ellipse,
  fill,
  gaze,
  groundShadow,
  hand,
  headOf,
  hotWaterBottle,
  LOOKS,
  line,
  live,
  onSurface,
  ownScreen,
  type PersonOptions,
  phone,
  pictures,
  pillow,
  place,
  prop,
  quilt,
  rod,
  roundRect,
  row,
  scene,
  slipper,
  stack,
  tableLamp,
  tapeRoll,
  words,
} from '../../../../kit/index.ts';

/**
 * Painted from back to front: the headboard reaches down to y -80 and the mattress begins at -150,
 * so the mattress hides its lowest 70. The pillows come last and lean apart by the same 3.
 */
const frame = stack(
  groundShadow(640, 40),
  cel(roundRect(-300, -330, 600, 250, 40), '#B9784A', { inside: line('M-270,-300H270V-110H-270z', '#8A5230', 6) }),
  cel(roundRect(-290, -150, 580, 290, 20), '#F1EDF8'),
  at(pillow(240), -140, -150, { turn: -3 }),
  at(pillow(240), 140, -150, { turn: 3 }),
);
/**
 * Every x gives two dots, and odd columns shift them towards each other: x -230 (i 0) puts them at
 * y -10 and 80, x -130 (i 1) at 30 and 60. All twelve are joined into one path, so a single fill
 * paints them.
 */
const cover = cel('M-300,-60Q-200,-92 -100,-62T100,-66T300,-60V150Q0,186 -300,150z', '#6F86D8', {
  inside: fill(
    [-230, -130, -30, 70, 170, 250]
      .flatMap((x, i) => [ellipse(x, -10 + (i % 2) * 40, 11), ellipse(x + 40, 80 - (i % 2) * 20, 11)])
      .join(''),
    '#A9BBF2',
  ),
});
/**
 * `mood` is spread after `look`, so it wins over a mood the look may bring along. The head is
 * centred first and tilted afterwards; the two who sit up pass a turn of 0 and a waking mood.
 */
const sleeper = (look: PersonOptions, turn: number, mood: PersonOptions['mood'] = 'sleep') =>
  at(centred(headOf({ ...look, mood })), 0, 0, { turn });
/**
 * The lower edge rises to y 12 between corners at 16, a notch for the nose. The two white strokes
 * sag in the middle, like closed lids.
 */
const eyeMask = cel('M-62,-14Q0,-26 62,-14L58,16Q30,26 0,12Q-30,26 -58,16z', '#9B5FD0', {
  inside: line('M-36,2q10,8 20,0M16,2q10,8 20,0', '#FFFFFF', 5),
});
/**
 * The colour is for the feet alone; the hem keeps its own. Toes step down by 3 from left to right:
 * for x -34 they sit at -49, -39, -29 and -19, with y going from -44 to -35.
 */
const soles = (colour: string) =>
  stack(
    // They have grown out of the blanket: its hem lies over the ankles, behind them.
    fill('M-92,34Q-80,-16 -40,-20H40Q80,-16 92,34z', '#4F62AE'),
    [-34, 34].map((x) =>
      stack(
        cel(roundRect(x - 26, -40, 52, 86, 24), colour),
        [-16, -6, 4, 14].map((t, i) => cel(ellipse(x + t + 1, -44 + i * 3, 7), colour, { line: 3.5 })),
      ),
    ),
  );
/**
 * In each stroke `t` mirrors the last control point, so the line bows outwards first and then
 * inwards. At x 84 on either side they leave room for the feet of `soles`, which end at 60.
 */
const shiver = line('M-84,-30q-10,12 0,24t0,24M84,-30q10,12 0,24t0,24', '#8FD0F2', 8);
/**
 * Open, the sash is pushed up to y -104 and the lower half stays bare; closed, it covers -4 to 96
 * and gets its bar. The outer frame is the same for both, so changing one picture for the other
 * does not make the window jump.
 */
const pane = (open: boolean) =>
  stack(
    cel(roundRect(-76, -110, 152, 220, 8), '#F4F1FA'),
    fill(roundRect(-62, -96, 124, 192, 4), '#3A3A8E'),
    open
      ? cel(roundRect(-66, -104, 132, 92, 5), '#9AB8D8')
      : [cel(roundRect(-66, -4, 132, 100, 5), '#7FA0D0', { line: 4 }), line('M0,0V92', '#F4F1FA', 8)],
    // Seen through the glass, wherever that is.
    cel(ellipse(-24, -56, 24), '#FFF3B0', { line: 3.5 }),
  );
/**
 * Shared by the hanging and the blown curtain, which have to look like the same cloth when one
 * replaces the other.
 */
const CURTAIN = '#9B8FD8';
/** Over the whole window, so that there is something to draw. */
const pole = rod('M-196,-128H50', '#C9924E', 8, { line: 4 });
/**
 * Cloth and pole start exactly as in `blown`, from x -34 to 34 at y -130. Move that edge here
 * alone and the curtain jumps sideways when the wind takes it.
 */
const curtain = stack(
  pole,
  cel('M-34,-130H34L30,120Q0,134 -30,120z', CURTAIN, { inside: line('M-14,-110V118M12,-110V118', '#7A6FB8', 6) }),
);
/** The wind takes it across the window. */
const blown = stack(
  pole,
  cel('M-34,-130H34Q20,-30 -20,40T-150,92Q-170,60 -128,34Q-60,-10 -34,-130z', CURTAIN, {
    inside: line('M-12,-110Q-20,-10 -128,62M14,-110Q6,-20 -60,66', '#7A6FB8', 6),
  }),
);
/** From the window onto her face. */
const moonlight = fill('M170,-270L290,-250L-60,80L-196,40z', '#FFF3B0', { opacity: 0.62 });
/**
 * One colour serves for garment and legs. The first two coats of `inside` come back in
 * `openWardrobe` with the same colours and outfits, so a change to either belongs in both places.
 */
const coat = (colour: string, outfit: 'coat' | 'winter' | 'suit' = 'coat') =>
  clothes({ outfit, colour, legs: colour }, 'hanger');
/** Around us: the rail, the sleeves we look out between, and the floor of the wardrobe. */
const inside = stack(
  fill('M-520,-900H520V-372Q0,-392 -520,-372z', '#2B2357'),
  fill('M-520,-380H-330V900H-520z', '#2B2357'),
  rod('M-520,-372H520', '#C9924E', 11, { line: 5.5 }),
  at(coat('#5A4A94'), -372, -366, { scale: 2.2, turn: 2 }),
  at(coat('#7A4E6E', 'winter'), -318, -366, { scale: 1.5, turn: 2 }),
);
/** Its door from within, ajar; what hangs on it has never been worn. */
const wardrobeDoor = stack(
  cel('M-40,-620L92,-700V700L-40,560z', '#7A6FA8', {
    shade: '#655A96',
    shift: [-8, 0],
    inside: line('M-14,-560V500', '#5A5088', 6),
  }),
  cel(ellipse(-20, 0, 9), C.yellow, { line: 3.5 }),
);
/**
 * `as const` keeps the two values as literals; widened to plain strings they could no longer be
 * checked against a fixed set of outfits and shoes. Both who stand there in the morning spread it.
 */
const nightShirt = { outfit: 'pyjamas', shoes: 'socks' } as const;
/** The wardrobe as they see it at six: both doors open, coats to the left and right. */
const openWardrobe = stack(
  groundShadow(760, 40),
  cel(roundRect(-270, -800, 540, 800, 12), '#8A7FC0', { shade: '#6F64A6' }),
  fill(roundRect(-244, -776, 488, 746, 6), '#3A2F6E'),
  rod('M-244,-730H244', '#C9924E', 9),
  at(coat('#5A4A94'), -180, -726, { scale: 1.7 }),
  at(coat('#7A4E6E', 'winter'), -96, -726, { scale: 1.5 }),
  at(coat('#4F7F9A'), 184, -726, { scale: 1.7 }),
  at(coat('#C98A4E', 'suit'), 104, -726, { scale: 1.5 }),
  [-1, 1].map((d) =>
    cel(`M${d * 270},-800L${d * 400},-850V40L${d * 270},0z`, '#A79CDA', {
      inside: line(`M${d * 300},-760V-30`, '#8A7FC0', 6),
    }),
  ),
);
/** Held by two, over somebody who sits. */
const spread = cel(
  'M-210,-34Q-134,-64 -96,-122Q-62,-150 -42,-130Q-18,-84 0,-78Q18,-84 42,-130Q62,-150 96,-122Q134,-64 210,-34Q204,30 190,96Q110,72 40,94T-70,90T-190,96Q-204,30 -210,-34z',
  '#F0808E',
  {
    shade: '#D8606F',
    inside: stack(
      fill(
        [-130, -50, 40, 120]
          .flatMap((x, i) => [ellipse(x, -40 + (i % 2) * 16, 11), ellipse(x + 30, 34 - (i % 2) * 20, 11)])
          .join(''),
        '#FFC2CA',
      ),
      line('M-82,-104Q-110,-20 -104,50M82,-104Q110,-20 104,50M-20,-60Q-34,0 -26,52M26,-56Q40,4 34,50', '#C9505F', 5),
    ),
  },
);
/**
 * Both edges sag, so what stays open is a curved slit: from y -100 to 230 at the sides, from 50 to
 * 375 in the middle. The dizzy marks sit on the upper lid, clear of the slit, and come last so
 * that it does not cover them.
 */
const lids = stack(
  fill('M-520,-900H520V-100Q0,200 -520,-100z', '#1D1740'),
  fill('M-520,900H520V230Q0,520 -520,230z', '#1D1740'),
  at(prop('dizzy', 80), -150, -200),
  at(prop('dizzy', 60), 140, -230),
);
/**
 * The noise written out as a word, tilted so that it does not read like a label.
 */
const creak = at(words('吱呀', 46, { colour: '#FFE08A', line: 5 }), 0, 0, { turn: -12 });
/**
 * Pulled out, the front drops from y -54 to -16 and grows from 100 to 112 wide, as something
 * nearer would, and the dark hollow shows above it. The knob is drawn last in both states and goes
 * down along with the front, from -32 to 2.
 */
const drawerPic = (open: boolean) =>
  stack(
    cel(roundRect(-62, -70, 124, 150, 8), '#C98A4E'),
    open
      ? [fill(roundRect(-50, -54, 100, 40, 4), '#4A2A30'), cel(roundRect(-56, -16, 112, 46, 5), '#E0A468')]
      : cel(roundRect(-50, -54, 100, 56, 5), '#E0A468'),
    cel(roundRect(-14, open ? 2 : -32, 28, 10, 5), C.yellow, { line: 3 }),
  );

/**
 * The bedroom leaves out its own window because `window` and `window2` are pictures of their own,
 * one open and one closed. Several keys come as such a pair around the same origin: `drawer` and
 * `drawer2`, `curtain` and `curtain2`, `soles` and the same feet with a bottle on them. Keep a
 * pair aligned when one of the two changes. `keUp2` and `nuoUp2` stretch a hand to x 116 and -116
 * at the same height, towards each other, for what is spread between them.
 */
export default pictures('f24113', {
  bg: scene(place('bedroom', { size: 'full', time: 'night', things: 'none', without: ['window'] })),
  frame,
  cover,
  ke: creature('许可', sleeper(LOOKS.xuKe, -14)),
  nuo: creature('程诺', sleeper(LOOKS.chengNuo, 12)),
  keUp: creature('许可', sleeper(LOOKS.xuKe, 0, 'shock')),
  nuoUp: creature('程诺', sleeper(LOOKS.chengNuo, 0, 'scared')),
  lids,
  eyeMask,
  soles: soles('#BFD0F2'),
  soles2: stack(soles('#FFC9A8'), hotWaterBottle(80)),
  shiver,
  window: pane(true),
  window2: pane(false),
  curtain,
  curtain2: blown,
  moon: moonlight,
  door: wardrobeDoor,
  inside,
  slippers: row([slipper(60, C.pink), slipper(60, C.blue)], 8),
  creak,
  morning: ownScreen(
    fill(roundRect(0, 0, 1000, 1750, 0), '#FFE6C9'),
    Array.from({ length: 14 }, (_, i) => fill(roundRect(20 + i * 74, 0, 26, 1130, 0), '#FFDDB8')),
    fill(roundRect(0, 1130, 1000, 620, 0), '#C98A5A'),
    line('M0,1210H1000M0,1300H1000', '#B07446', 5),
    at(openWardrobe, 500, 1200),
  ),
  ghost: live('ghost', { mood: 'sleep', pose: 'floor', tilt: 10 }),
  keUp2: live('xuKe', {
    ...nightShirt,
    mood: 'happy',
    look: 1,
    armsDo: [{ to: 'mouth', points: true }, { to: [116, 190] }],
  }),
  nuoUp2: live('chengNuo', { ...nightShirt, mood: 'shy', look: -1, armsDo: [{ to: [-116, 190] }] }),
  spread,
  held: stack(
    prop('alarm-clock', 92),
    [-1, 1].map((side) => at(hand('fist', { size: 0.62, skin: '#DDE3FA' }), side * 46, 12, { flip: side > 0 })),
  ),
  lamp: stack(groundShadow(130, 22), tableLamp({ colour: C.yellow })),
  /** It is she who looks out between the coats. */
  watcher: at(centred(headOf({ ...LOOKS.ghost, turns: 'right', mood: 'scared' })), 0, 0, { scale: 1.5 }),
  hand: arm('open', { sleeve: '#F1F3FF', skin: '#DDE3FA', size: 0.8, length: 900 }),
  shadow: onSurface(arm('open', { size: 0.8, length: 200 }), fill('M-500,-300H500V300H-500z', '#3A2F78')),
  drawer: drawerPic(false),
  drawer2: drawerPic(true),
  phone: at(phone(['第八集', '剩1%'], { height: 124 }), 0, 0, { turn: 24 }),
  charging: phone(['充电中'], { height: 96 }),
  tape: tapeRoll(76),
  taped: at(cel(roundRect(-64, -16, 128, 32, 4), '#E8C48A'), 0, 0, { turn: 82 }),
  bottle: hotWaterBottle(92),
  quilt: quilt(150, { colour: '#F0808E' }),
  onKe: cel('M-150,-40Q-60,-74 0,-50T150,-46V100Q0,124 -150,100z', '#F0808E'),
  alarm: prop('alarm-clock', 92),
  banner: card.gap(
    '#6F68A8',
    [36, 106],
    [card.ground('plain', '#2B2357'), [gaze({ mood: 'scared' }), 71, 52, { scale: 0.62 }]],
    [pillow(170), 226, 66, { turn: 4 }],
    [sleeper(LOOKS.chengNuo, 8), 226, 74, { scale: 0.78 }],
    [spread, 232, 200, { scale: 0.7 }],
    [arm('open', { sleeve: '#F1F3FF', skin: '#DDE3FA', size: 0.5 }), 150, 112, { turn: 10 }],
  ),
});

/** A bedroom in the coldest night of January, as a maze: eight degrees outside the blanket, and everything is four metres away. */
import {
  at,
  C,
  cast,
  cat,
  cel,
  centred,
  chair,
  clothesRail,
  ellipse,
  fill,
  framed,
  gradient,
  groundShadow,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  NOTHING,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  poster,
  prop,
  rod,
  roundRect,
  slipper,
  stack,
  stillCat,
  stool,
  window,
  within,
} from '../../../../kit/index.ts';

/**
 * The scene writes this same value out again as the `lineColor` of `arm`, so a new colour has to
 * be entered in both places. Otherwise the line drawn during play no longer matches the cuff of
 * `hand`, the raised sleeve of `reacher` or the sleeve in the closing `bow`.
 */
const SLEEVE = '#8FD3B9';
/**
 * Repeated by hand as the `lineColor` of `arm2` in the scene. It colours the sleeve only: the
 * palms of `greets` and `paleHand` are a little lighter, `#EEF1FF`, so that a hand still stands
 * out at the end of its arm.
 */
const PALE = '#E4E9FF';
/**
 * The spread comes first, so that the outfit and the missing shadow win over whatever
 * `LOOKS.chengNuo` brings along. `walker`, `reacher` and `nuo` spread this in turn and add mood
 * and arms after it; a change here therefore shows both in the rounds and in the closing picture.
 */
const PYJAMAS: PersonOptions = { ...LOOKS.chengNuo, outfit: 'pyjamas', shadow: false };
/**
 * Drawn with the fingers up to about -52 and the wrist at y 26, so whoever uses it turns it along
 * its arm: -84 in `greets` lays it leftwards, the way its rod runs. The outline is scaled around
 * the origin, which moves the wrist too. In `hand` the size 0.9 brings it to 26 * 0.9 = 23.4, and
 * the cuff, reaching from 16 to 40, covers that edge; a much larger hand would need its cuff
 * lower.
 */
const palm = (skin: string, size = 0.56) =>
  at(
    cel(
      'M-15,26V-2Q-34,-18 -24,-26Q-14,-26 -12,-16L-14,-40q1,-9 9,-8l3,20l1,-24q4,-8 10,0l1,26l4,-20q8,-6 11,4L20,2Q20,18 14,26z',
      skin,
      { line: 5 },
    ),
    0,
    0,
    { scale: size },
  );
/**
 * The glow goes into the stack first, so that stool, stem and shade are painted over it; unlit,
 * `NOTHING` holds its place. Both states share one origin, and the scene puts `lampOff` and
 * `lampOn` on the same spot with `ownOrigin`, so the lamp does not jump when one replaces the
 * other. `present` sets that origin on its floor line, 980, where at scale 1.25 the shade ends 178
 * * 1.25 = 222.5 above the floor.
 */
const lamp = (isOn: boolean) =>
  stack(
    isOn
      ? fill(
          ellipse(0, -140, 150),
          gradient(
            [
              ['#FFF0A8', 0.9],
              ['#FFF0A8', 0],
            ],
            { way: 'out' },
          ),
        )
      : NOTHING,
    stool({ width: 92, colour: '#C98A4E' }),
    cel('M-10,-134h20v32h-20z', '#B9AFC6'),
    cel('M-34,-130Q-32,-176 0,-178Q32,-176 34,-130z', isOn ? '#FFE27A' : '#9B8FC0'),
  );
/**
 * A sheet of 440 by 520 around the origin, with a circle of radius 24 as its second outline. Under
 * the even-odd rule a point in the circle lies inside two outlines and stays empty. `dark` repeats
 * the sheet's corner and size in `framed`, so these numbers change together. The scene enlarges it
 * by 6, to 2640 by 3120 with a hole of radius 144; over a screen of 1000 by 1750 the hole can
 * wander 820 sideways and 685 up or down before an edge of the sheet comes into view.
 */
const HOLE = 'M-220,-260h440v520h-440zM24,0a24,24 0 1 0 -48,0a24,24 0 1 0 48,0z';

/** Wall and floor; the floor begins so far down. */
const room = (floor: number, ...more: Parameters<typeof stack>) =>
  ownScreen(
    fill(path`M0,0H1000V${floor}H0z`, gradient(['#4A5192', '#7C86C4'])),
    Array.from({ length: 40 }, (_, i) =>
      fill(ellipse(((i * 173) % 980) + 10, floor - 40 - ((i * 97) % 560), 6), '#9AA3DA', { opacity: 0.5 }),
    ),
    fill(path`M0,${floor}H1000V1750H0z`, gradient(['#8A6478', '#B98266'])),
    Array.from({ length: 11 }, (_, i) =>
      line(path`M${i * 100},${floor}L${500 + (i * 100 - 500) * 2.4},1750`, '#7A5468', 4),
    ),
    cel(path`M-10,${floor - 22}H1010V${floor}H-10z`, '#DCD6F0', { line: 5 }),
    more,
  );
/**
 * `window()` gets no arguments: night and snow reach it through the surrounding `within`, so the
 * call has to stay inside the callback. `open`, `shut` and the closing room use it, which keeps
 * the same weather outside in each.
 */
const snowy = () => within({ time: 'night', weather: 'snow' }, () => window());

/**
 * The keys are the names that scene.ts puts before the `=`, as in `hand=palm`, so renaming one
 * means renaming it there. Some numbers are tied to the scene as well. The hand of `walker` is at
 * 67, 162, which at scale 0.655 makes about 44, 106, and the scene moves the figure by -44, -106:
 * the hand lands on the origin of `role`. The fist of `reacher` comes out there too, within a few
 * units. Whoever alters scale or arm must correct that offset.
 */
export default pictures('f30009', {
  bg: room(
    725,
    fill('M330,740H560L700,1100H250z', '#DDE6FF', { opacity: 0.2 }),
    cel(ellipse(500, 1010, 250, 130), '#5F66A6', {
      inside: line(ellipse(500, 1010, 220, 108), '#A9B2E6', 7, { dash: '22 16' }),
    }),
  ),
  open: stack(
    snowy(),
    [-1, 1].map((side) => cel(path`M${side * 84},-92l${side * 52},-22v214l${-side * 52},-22z`, '#E9F4FF')),
    [-30, 4, 34].map((x, i) => line(path`M${x},${96 + i * 8}q-12,18 0,34t0,34`, '#FFFFFF', 6, { opacity: 0.8 })),
  ),
  shut: snowy(),
  /** Somebody in there cannot sleep either. */
  wardrobe: stack(
    cel(roundRect(-96, -396, 240, 396, 10), '#5F66A6', {
      inside: stack(
        fill('M-82,-380H-20V-14H-82z', '#1D1838'),
        [-64, -40].map((x) => stack(fill(ellipse(x, -250, 9, 7), '#FFFFFF'), fill(ellipse(x + 2, -249, 4), INK))),
      ),
    }),
    cel('M-30,-384H150V-10H-30z', '#7C83C0', { inside: line('M-8,-360H150M-8,-34H150M-8,-360V-34', '#5F66A6', 7) }),
    fill(ellipse(-10, -190, 8), '#FFD98A'),
  ),
  /** It has manners. */
  greets: stack(rod('M-2,0H-62', PALE, 25), at(palm('#EEF1FF', 1.15), -78, 2, { turn: -84 })),
  switchOn: stack(
    cel(roundRect(-26, -34, 52, 68, 10), '#FFFFFF'),
    cel(roundRect(-12, -18, 24, 36, 5), '#FFE27A', { line: 3 }),
  ),
  lampOff: lamp(false),
  /** What he wants, and does not want to get up for. */
  dream: stack(
    cel(
      'M-92,34Q-124,6 -92,-22Q-84,-58 -38,-50Q0,-72 40,-50Q88,-58 94,-20Q122,8 92,36Q60,62 20,48Q-20,64 -48,48Q-80,56 -92,34z',
      '#FFFFFF',
      {
        line: 5,
      },
    ),
    [
      [-34, 66, 9],
      [-46, 84, 6],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4 })),
    at(cel(roundRect(-12, -17, 24, 34, 6), '#FFE27A', { line: 4 }), -72, 4),
    at(
      stack(cel(roundRect(-20, -22, 40, 44, 4), '#8FB4E8', { line: 4 }), line('M0,-22V22M-20,0H20', '#FFFFFF', 4)),
      -24,
      2,
    ),
    prop('bubble-tea', 56, { x: 30, y: 0 }),
    at(lamp(false), 76, 30, { scale: 0.32 }),
  ),
  lampOn: lamp(true),
  slippers: stack(slipper(74, C.red), at(slipper(74, C.red), 26, 20)),
  mouse: prop('mouse', 62),
  tea: stack(groundShadow(70), prop('bubble-tea', 100, { y: -46 })),
  empty: stack(groundShadow(70), prop('bubble-tea', 90, { y: -24, turn: 84 })),
  chair: at(chair(), 0, 84),
  laundry: at(clothesRail({ width: 200, height: 210 }), 0, 54),
  cat: stack(groundShadow(120), at(stillCat('curl'), 0, 26, { scale: 0.82 })),
  /** Wide awake, with an eye on the sleeve. */
  hunter: stack(groundShadow(120), at(stillCat('lie', { mood: 'smug', look: 1 }), 0, 26, { scale: 0.72 })),
  clock: stack(at(stool({ width: 84 }), 0, 56), prop('alarm-clock', 84, { y: -40 })),
  bowls: stack(
    groundShadow(80),
    [32, 6, -20, -46].map((y, i) =>
      at(
        cel(
          'M-36,-12h72q-4,28 -22,30h-28q-18,-2 -22,-30z',
          ['#7CCBEA', '#FFFFFF', '#FFB7CB', '#FFFFFF', '#FFCB3D'][i] ?? '#FFFFFF',
        ),
        (i % 2) * 8 - 4,
        y,
      ),
    ),
  ),
  mum: at(cast('yanLi', { outfit: 'pyjamas', mood: 'angry', pose: 'hips', shadow: false }), 0, 0, { scale: 1.2 }),
  bed: stack(
    cel(roundRect(-560, 150, 230, 330, 16), '#A8673A'),
    cel(roundRect(-540, 200, 400, 290, 20), '#FFFFFF'),
    at(pillow(150), -310, 214),
  ),
  blanket: cel('M-560,250Q-430,190 -330,200Q-236,196 -206,270Q-176,330 -160,500H-560z', '#5F8FE0', {
    inside: stack(
      Array.from({ length: 22 }, (_, i) =>
        fill(ellipse(-420 + ((i * 71) % 290), 224 + ((i * 53) % 260), 8), '#A9C8FF'),
      ),
      line('M-300,230Q-240,300 -250,420M-210,290Q-190,340 -200,440', '#4A76C4', 7),
    ),
  }),
  /** His hand hangs where he has got hold of something. */
  walker: at(person({ ...PYJAMAS, mood: 'sleep', look: 1, armsDo: [undefined, { to: [67, 162] }] }), 0, 0, {
    scale: 0.655,
  }),
  /** What is high up on the wall he reaches from the floor. */
  reacher: at(
    stack(
      person({ ...PYJAMAS, mood: 'sleep', look: 1, armsDo: [undefined, { to: [-16, 150], goes: 'behind' }] }),
      rod('M26,-232Q110,-240 98,-380T70,-512', SLEEVE, 30),
      cel(ellipse(70, -526, 20, 21), '#FBCBA6'),
    ),
    0,
    0,
    { scale: 0.655 },
  ),
  hand: at(stack(palm('#FBCBA6', 0.9), cel(roundRect(-21, 16, 40, 24, 8), SLEEVE)), 4, 0, { turn: 24, scale: 1.12 }),
  paleHand: palm('#EEF1FF'),
  dark: framed(
    {
      ...fill(HOLE, '#12102E', { opacity: 0.93 }),
      svg: fill(HOLE, '#12102E', { opacity: 0.93 }).svg.replace('<path ', '<path fill-rule="evenodd" '),
    },
    -220,
    -260,
    440,
    520,
  ),
  /** By the night light one sees what two long arms have done in the dark. */
  present: room(
    980,
    at(snowy(), 300, 600, { scale: 0.9 }),
    at(lamp(true), 376, 980, { scale: 1.25 }),
    // His bed: nothing has made him leave it.
    cel(roundRect(92, 950, 284, 200, 18), '#A8673A'),
    cel(roundRect(110, 1004, 250, 420, 20), '#FFFFFF'),
    at(pillow(220), 240, 1064),
    cel(roundRect(640, 470, 420, 640, 12), '#5F66A6', { inside: fill('M656,490H1060V1090H656z', '#1D1838') }),
  ),
  door: cel('M790,474H1060V1106H790z', '#7C83C0', {
    inside: line('M812,500H1060M812,1080H1060M812,500V1080', '#5F66A6', 8),
  }),
  ghost: live('ghost', {
    mood: 'happy',
    look: -1,
    shadow: false,
    armsDo: [{ to: [20, 150], goes: 'behind' }, undefined],
  }),
  nuo: live('chengNuo', {
    ...PYJAMAS,
    mood: 'sleep',
    look: 1,
    tilt: 12,
    armsDo: ['hold', { to: [-16, 150], goes: 'behind' }],
    holds: [prop('teddy-bear', 120, { y: -18 }), undefined],
  }),
  tucked: cel('M70,1190Q160,1160 240,1172T386,1190Q398,1260 392,1430H70z', '#5F8FE0', {
    inside: stack(
      fill('M60,1150H400V1206Q240,1186 60,1210z', '#A9C8FF'),
      fill(
        Array.from({ length: 12 }, (_, i) => ellipse(110 + (i % 4) * 78, 1244 + Math.floor(i / 4) * 44, 8)).join(''),
        '#A9C8FF',
      ),
    ),
  }),
  wrapped: cat('sit', { mood: 'doubt' }),
  bow: stack(
    rod('M286,1020Q330,1080 372,1082T500,1130', SLEEVE, 38),
    rod('M706,836Q640,870 626,950T500,1130', PALE, 38),
    rod('M500,1130C440,1040 330,1040 360,1110S450,1150 500,1130', SLEEVE, 30),
    rod('M500,1130C560,1040 670,1040 640,1110S550,1150 500,1130', PALE, 30),
    rod('M500,1130Q476,1186 404,1192', PALE, 30),
    rod('M500,1130Q524,1186 596,1192', SLEEVE, 30),
    // Each has thought of the other: cold feet here, a long night there.
    at(stack(slipper(92, C.red), at(slipper(92, C.red), 26, 18)), 352, 1212),
    prop('bubble-tea', 118, { x: 628, y: 1180, turn: 8 }),
    cel(ellipse(396, 1192, 20, 19), '#EEF1FF'),
    cel(ellipse(606, 1192, 20, 19), '#FBCBA6'),
    cel(ellipse(500, 1130, 30, 26), SLEEVE),
  ),
  banner: poster(
    '#5F66A6',
    'plain',
    [rod('M20,150C140,150 20,40 120,44S190,140 250,84', SLEEVE, 30), 0, 0],
    [palm('#FBCBA6', 0.74), 258, 70, { turn: 56 }],
    [centred(headOf({ ...LOOKS.chengNuo, mood: 'sleep' })), 56, 116, { scale: 0.72 }],
  ),
});

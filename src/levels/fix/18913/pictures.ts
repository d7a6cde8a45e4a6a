/** A broken hut on a mountain at midnight, cut open: above, somebody is not cold; below, somebody writes it down. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  creature,
  type Drawing,
  ellipse,
  fill,
  frozen,
  guest,
  headOf,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  quilt,
  rod,
  roundRect,
  rug,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/**
 * The flat foot lies at y 40, and the heap rises to about -70 from there. It is used twice: at
 * 1.12 as the snow on its own, and at 0.54 in the open door, where an offset of 158 puts the foot
 * at 158 + 40 * 0.54 = 179.6, a little above the lower corner of the door leaf at 190. Reshaping
 * it changes both.
 */
const drift = stack(
  cel('M-130,40Q-120,-30 -60,-34Q-30,-74 20,-58Q70,-66 90,-24Q130,-10 134,40z', '#F4FAFF'),
  line('M-70,4q18,-12 36,0M20,-20q18,-12 36,0', '#C9DDF0', 5),
);
/**
 * One log drawn twice about the same centre at y 26, turned 14 degrees each way, so that they
 * cross in the middle. The darker one comes second and lies on top. The picture of the same name
 * further down adds the three-legged stand behind them.
 */
const sticks = stack(
  at(cel(roundRect(-74, -12, 148, 24, 10), '#A9683F'), 0, 26, { turn: 14 }),
  at(cel(roundRect(-74, -12, 148, 24, 10), '#8E5636'), 0, 26, { turn: -14 }),
);
/**
 * The surface sits on the centre of the pot's rim, 60 by 13 inside 76 by 20, so a dark edge of 16
 * stays visible at the sides. The hot pots recognise it by identity, so the same constant has to
 * go into the list; an equal ellipse made anew would not turn into broth.
 */
const water = fill(ellipse(0, -34, 60, 13), '#8FD3EE');
/**
 * Same ellipse as the water, so it can take its place without a shift. It does so only over the
 * fire and only when something else is in the pot: hotWM and hotWS turn red, while hotW keeps its
 * blue water.
 */
const broth = fill(ellipse(0, -34, 60, 13), '#E8663C');
/**
 * Its middle is 10 above the surface at y -34, so it sticks out of the pot. In the lists it
 * follows the water, which would cover it otherwise.
 */
const steak = prop('cut-of-meat', 54, { y: -44 });
/**
 * Like the meat it is placed above the surface, here by 12. It goes into potS and potWS and their
 * hot twins; no pot holds it together with the meat, because the spider takes the place of the
 * meat in the answers.
 */
const bather = prop('spider', 50, { y: -46 });
/**
 * Handles first, then the body, then the dark opening, and whatever is inside last; anything put
 * in before the opening would vanish behind it. Without arguments it is the empty pot. The table
 * below calls it for six contents, cold and hot, which makes twelve pictures. Their names have to
 * agree with the pairs in the answers: a pot that swaps from potWM to hotWM needs both.
 */
const brew = (...more: Drawing[]) =>
  stack(
    line('M-70,-24Q-98,-20 -76,4M70,-24Q98,-20 76,4', '#3A3F52', 8),
    cel('M-72,-34H72V20Q66,56 34,58H-34Q-66,56 -72,20z', '#5B6178'),
    cel(ellipse(0, -34, 76, 20), '#3A3F52'),
    ...more,
  );
/** Whatever may be in the pot, cold and over the fire. */
const pots = Object.fromEntries(
  Object.entries({ '': [], W: [water], M: [steak], S: [bather], WM: [water, steak], WS: [water, bather] }).flatMap(
    ([inside, things]) => [
      [`pot${inside}`, brew(...things)],
      [
        `hot${inside}`,
        steaming(brew(...things.map((thing) => (thing === water && things.length > 1 ? broth : thing)))),
      ],
    ],
  ),
);
/** From her teeth, at this height, down into his ears: the nearer, the louder. */
const wired = (mouth: number) =>
  stack(
    rod(
      path`M-96,${mouth}C-150,${mouth + 60} -216,${mouth + 10} -196,${mouth / 2 + 80}S-170,190 -246,202`,
      '#FFB84D',
      7,
      {
        line: 4,
      },
    ),
    // Her jaw does not keep still.
    line(path`M-164,${mouth - 34}q-12,20 0,40M-180,${mouth - 42}q-16,28 0,56`, '#FFE27A', 6),
    (mouth < -60 ? [0, 1, 2, 3] : [1, 3]).map((i) => {
      // From 46 below the mouth the words spread downwards, and none goes lower than 156. For a
      // mouth at -124 they land at -78, 1.4, 80.8 and, instead of 160.2, at 156. For -20 only 1
      // and 3 are used, at about 74.8 and 156, as the shorter way has no room for four.
      const y = Math.min(mouth + 46 + ((146 - mouth) * i) / 3.4, 156);
      // Here i is the value from the list and not its position, so the short way takes the second
      // and fourth x and the sizes 50 and 70. Sizes grow by 10 towards the ear, and odd ones lean
      // the other way from even ones. The fallback of 0 is never reached with 0 to 3; it is there
      // for the type.
      return at(words('哒', 40 + i * 10, { colour: '#FFE27A', line: 7 }), [-176, -214, -182, -200][i] ?? 0, y, {
        turn: i % 2 ? 12 : -12,
      });
    }),
  );
/** A window frame with what is on its glass; the sky behind it is that of the hour. */
const pane = (...things: Drawing[]) => stack(things, rod(roundRect(-55, -55, 110, 110, 4), '#A9683F', 16, { line: 5 }));
/** What somebody with eight legs puts before it. */
const net = line(
  'M0,-50V50M-50,0H50M-38,-38L38,38M38,-38L-38,38M0,-16L12,-12L16,0L12,12L0,16L-12,12L-16,0L-12,-12zM0,-34L25,-25L34,0L25,25L0,34L-25,25L-34,0L-25,-25z',
  '#FFFFFF',
  4,
);
/**
 * Shared by the broken window and the mended one, so that the patch fits the hole exactly: dark
 * with an outline in the first, pale under the net in the second. It stays within 42 of the centre
 * on both axes, clear of the frame at 55.
 */
const crack = 'M-30,-34L-6,-24L10,-40L24,-14L40,-2L20,12L24,36L-2,24L-26,34L-22,8L-42,-6z';
/** A board wall, from a line down to another one. */
const logs = (from: number, to: number) =>
  Array.from({ length: Math.ceil((to - from) / 46) }, (_, i) => line(`M0,${from + i * 46}H1000`, '#8A5636', 5));
/** What one sees through: two windows and the door. */
const OPEN = [
  [150, 625, 120, 120],
  [495, 625, 120, 120],
  [718, 598, 112, 340],
] as const;
/**
 * Painted twice, by day in the background and again in the night picture. The night's wash is only
 * half opaque, so the openings have to be filled anew on top of it, and the stars and the snow on
 * the sills follow after that. Those sills, the snow in the doorway and the door frame repeat the
 * coordinates as plain numbers, so a change to OPEN has to be carried over to them by hand.
 */
const openings = (colour: string) => OPEN.map(([x, y, w, h]) => fill(roundRect(x, y, w, h, 2), colour));
/**
 * The tip is 40 above the given point and the foot 120 below, both times the size. The one at y
 * 800 with size 2.6 reaches from 696 down to 1112. In the dawn picture the snow field drawn
 * afterwards hides the feet, and the clip cuts off what goes past the door frame at x 800.
 */
const peak = (x: number, y: number, size: number) =>
  at(
    stack(fill('M-100,120L0,-40L110,120z', '#9DB4DC'), fill('M-44,30L0,-40L46,28L20,20L4,40L-16,18z', '#FFFFFF')),
    x,
    y,
    { scale: size },
  );
/**
 * What the rescuers have in common, on the slope and later in the doorway. It is spread first
 * wherever it is used, so that a figure can add or replace things after it, as the first climber
 * does with sex and hair.
 */
const HELPER = { outfit: 'winter', colour: '#FF9B2E', wears: ['helmet'], gloves: '#3F74D0' } satisfies PersonOptions;
/**
 * The same man at his desk in the valley and, at the end, up in the hut. A change to his clothes
 * here keeps the two alike; mood, gaze, arms and what he holds are given at each place.
 */
const CLERK = {
  hair: 'crew',
  outfit: 'shirt',
  colour: '#6FB9F2',
  wears: ['headphones', 'glasses'],
} satisfies PersonOptions;
/** Down in the valley, under the snow and the same night, somebody writes. */
const listener = stack(
  at(
    person({
      ...CLERK,
      mood: 'shock',
      look: 1,
      armsDo: ['hips', { to: [96, 206] }],
      holds: [undefined, prop('pencil', 70, { x: 8, y: -20 })],
      shadow: false,
    }),
    0,
    190,
    { scale: 0.78 },
  ),
);

/**
 * The base of all her looks. A spread replaces face as a whole, so the looks that must lose the
 * gritted teeth pass an empty face; a new mood alone would leave the mouth as it is. The constant
 * assertion keeps words such as 'lotus' or 'grit' as literal types, which plain strings would
 * lose.
 */
const climber = {
  sex: 'f',
  hair: 'tail',
  as: ['winter', '#E8505A'],
  mood: 'scared',
  face: { mouth: 'grit' },
  pose: 'crossed',
} as const;
/**
 * Only the pose differs. With the blanket as a second switch this gives the four states the fixes
 * move between: stands, sits on the carpet, wrapped in the blanket, and cosy with both. That is
 * why carpet and blanket can come in either order and still end at cosy.
 */
const sits = { ...climber, pose: 'lotus' } as const;
/** Two sticks, wide apart, and they are hungry. */
const chopsticks = stack(
  rod('M-30,-8L150,-24', '#F2C14E', 8, { line: 4 }),
  rod('M-30,8L150,24', '#F2C14E', 8, { line: 4 }),
);
/**
 * For looks that are already a finished drawing, with smoke, ice or stars around her, where guest
 * takes the options of a person instead. The name is the same one that guest is given for her, so
 * both have to be changed together.
 */
const she = (drawing: Drawing) => creature('登山家', drawing);

/**
 * The keys are the names that the fixes show, hide and swap, so renaming one breaks the steps that
 * use it. Pictures made with ownScreen use the coordinates of the whole screen, the others are
 * drawn around their own origin. The background is a day scene, and night lies over it, so hiding
 * night is enough to bring the morning. The two wires differ in the height of her mouth, -124
 * standing and -20 sitting, and have to change along with her pose.
 */
export default pictures('f18913', {
  bg: ownScreen(
    '#E8AE74',
    line(Array.from({ length: 18 }, (_, i) => `M${90 + i * 50},400V900`).join(''), '#D2945A', 4),
    openings('#BFE3F7'),
    [150, 495].map((x) => at(fill('M0,120V70L40,30L74,72L96,54L120,80V120z', '#FFFFFF'), x, 625)),
    fill('M718,938V800Q772,770 830,804V938z', '#FFFFFF'),
    rod('M718,940V598H830V940', '#8E5636', 16, { line: 5 }),
    fill('M0,900H1000V1000H0z', '#A8683F'),
    line('M0,934H1000M300,900L270,1000M420,900L404,1000M560,900L570,1000M700,900L730,1000', '#8A5230', 5),
    cel('M0,884H1000V902H0z', '#C98A5A', { line: 4 }),
    // Rafters, and snow where the roof leaks.
    rod('M-20,560L500,330L1020,560', '#8E5636', 30, { line: 6 }),
    cel(roundRect(148, 940, 110, 62, 5), '#C98A5A', { inside: line('M148,960H258M148,982H258', '#8A5636', 5) }),
    at(plaque('干粮', 22), 184, 972),
    cel('M548,996q10,-26 34,-20q14,-18 40,-8q30,-12 42,6q30,-4 38,22z', '#8C90A8'),
    // Under the mountain is the telegraph office.
    fill('M0,1020H1000V1750H0z', '#6C5A86'),
    line('M0,1090H1000M0,1150H1000', '#5E4D78', 4),
    // One lamp is lit, over what he writes.
    fill(ellipse(420, 1110, 330, 92), '#FFDD94', { opacity: 0.45 }),
    fill(ellipse(420, 1110, 250, 70), '#FFE9B0', { opacity: 0.7 }),
    // Rock, with the whole night between the two.
    cel(
      'M-20,1000H1020V1064L930,1074L860,1060L760,1078L640,1062L520,1080L400,1064L280,1080L180,1062L90,1076L-20,1062z',
      '#7C6E9C',
      {
        inside: line('M120,1044l30,8M330,1050l40,-6M560,1048l34,8M800,1050l40,-4', '#5E5280', 6),
      },
    ),
    cel(
      'M-20,992H1020V1022Q960,1046 900,1026T780,1030T640,1026T500,1034T360,1026T220,1032T100,1026T-20,1030z',
      '#F4FAFF',
    ),
    at(plaque('山下电报局', 28, { colour: '#3F74D0' }), 628, 1046),
  ),
  /** Dark outside, and not much lighter within. */
  night: ownScreen(
    fill('M0,0H1000V1000H0z', '#1B2260', { opacity: 0.52 }),
    // The moon looks in at her, and at nothing else.
    fill('M540,560L620,745L560,1000H250z', '#DCE8FF', { opacity: 0.3 }),
    fill(ellipse(408, 985, 170, 26), '#DCE8FF', { opacity: 0.45 }),
    openings('#262C70'),
    [
      [176, 650],
      [250, 668],
      [522, 650],
      [748, 640],
      [800, 676],
      [760, 730],
    ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 4), '#FFF3D6')),
    [150, 495].map((x) => at(fill('M0,120V80L40,40L74,82L96,64L120,90V120z', '#9DB0E0'), x, 625)),
    fill('M718,938V810Q772,780 830,814V938z', '#B9C6EE'),
  ),
  chatter: wired(-124),
  chatter2: wired(-20),
  listener,
  /** They get up, piece by piece, and have the pot with them. */
  climbers: stack(
    at(person({ ...HELPER, sex: 'f', hair: 'bob', mood: 'doubt', look: -1, shadow: false }), 66, 0, { scale: 0.6 }),
    at(
      person({
        ...HELPER,
        mood: 'shock',
        look: -1,
        shadow: false,
        armsDo: [{ to: [-52, 150] }, { to: [52, 150] }],
        holds: [prop('pot-of-food', 124, { x: 52, y: 10 }), undefined],
      }),
      -36,
      0,
      { scale: 0.62 },
    ),
  ),
  /** The same hut from within, when the door opens. */
  dawn: ownScreen(
    '#C98A5A',
    logs(300, 1140),
    fill('M0,1130H1000V1750H0z', '#9C6848'),
    line('M0,1130H1000M0,1190H1000M0,1270H1000', '#7A4A30', 6),
    clipTo(
      stack(
        fill('M200,500H900V1200H200z', '#FFC9A0'),
        fill(ellipse(400, 790, 130), '#FFF3B0'),
        peak(620, 800, 2.6),
        peak(790, 900, 2),
        fill('M200,980Q460,900 900,990V1200H200z', '#F4FAFF'),
      ),
      'M240,540H800V1150H240z',
    ),
    rod('M240,1150V540H800V1150', '#8E5636', 26, { line: 6 }),
    cel('M220,540L146,500V1230L220,1150z', '#A9683F', { inside: line('M180,500V1240', '#8A5636', 5) }),
    cel('M286,1150Q360,1116 460,1142T804,1146V1172Q540,1200 286,1170z', '#F4FAFF'),
    at(rug({ width: 400, colour: '#9B78F0' }), 300, 1296),
  ),
  leader: guest('救援队', {
    ...HELPER,
    mood: 'dizzy',
    armsDo: [{ to: [-104, 178] }, { to: [104, 178] }],
    // Carried by both handles.
    holds: [
      stack(
        prop('pot-of-food', 236, { x: 104, y: 14 }),
        prop('hot-pepper', 78, { x: 60, y: -46, turn: -70 }),
        prop('hot-pepper', 84, { x: 112, y: -40, turn: -20 }),
        prop('hot-pepper', 74, { x: 158, y: -44, turn: 30 }),
      ),
      undefined,
    ],
  }),
  /** He has climbed up with what he took down: that was an order. */
  reads: guest('电报员', {
    ...CLERK,
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-104, 190] }, { to: [104, 190] }],
    // His hands are on its upper edge.
    holds: [
      at(
        stack(
          cel(roundRect(-122, -56, 244, 112, 4), '#FFE27A'),
          at(words('哒哒哒＝', 30), 0, -30),
          at(words('四人份 辣', 44), 0, 18),
        ),
        104,
        54,
      ),
      undefined,
    ],
  }),
  /** From her teeth into his ears. */
  fromTeeth: stack(
    [0, 1, 2].map((i) =>
      at(words('哒', 40 + i * 8, { colour: '#FFE27A', line: 5 }), i * 42, -i * 62, { turn: i % 2 ? 12 : -12 }),
    ),
  ),
  /** All the way up. */
  snowcap: cel(
    'M-66,16Q-70,-14 -34,-18Q-12,-40 18,-24Q60,-26 66,16Q46,30 30,14Q10,34 -8,16Q-36,32 -66,16z',
    '#FFFFFF',
    {
      shade: '#D5E9F7',
    },
  ),
  hungry: she(
    person({
      ...sits,
      wears: ['blanket'],
      mood: 'happy',
      look: 1,
      armsDo: [{ to: [-62, 216] }, undefined],
      holds: [at(chopsticks, 0, 0, { turn: -80 }), undefined],
    }),
  ),
  thermo: prop('thermometer', 84),
  stands: guest('登山家', climber),
  sits: guest('登山家', sits),
  wrapped: guest('登山家', { ...climber, wears: ['blanket'] }),
  cosy: guest('登山家', { ...sits, wears: ['blanket'] }),
  warm: guest('登山家', { ...sits, wears: ['blanket'], mood: 'happy', face: {} }),
  burnt: she(
    stack(
      person({ ...climber, face: {}, mood: 'dizzy', wears: ['soot'] }),
      line('M-30,-400q-16,-20 0,-38t0,-34M8,-410q-16,-20 0,-38t0,-34M44,-400q-16,-20 0,-38', '#8F86A8', 9),
    ),
  ),
  frozen: she(frozen(person({ ...climber, face: {}, mood: 'smug' }))),
  dazed: she(stack(person({ ...climber, face: {}, mood: 'dizzy' }), prop('dizzy', 90, { x: 60, y: -380 }))),
  green: she(person({ ...climber, face: {}, mood: 'sick' })),
  hole: pane(
    fill('M-56,-56H56V56H-56z', '#A9D3F0'),
    line('M-6,-24L-20,-52M24,-14L50,-36M20,12L50,30M-2,24L6,52M-22,8L-52,22M-30,-34L-50,-46', '#FFFFFF', 5),
    cel(crack, '#10163F', { line: 4 }),
  ),
  web: net,
  mended: pane(fill('M-56,-56H56V56H-56z', '#8FB8DC'), fill(crack, '#DDF0FA'), net),
  draught: line('M-60,-30q30,-16 50,0t46,4M-70,0q34,-16 60,0t56,4M-50,30q30,-16 50,0t36,4', '#DDEBFF', 7),
  frost: pane(
    fill('M-56,-56H56V56H-56z', '#DDF0FA'),
    line('M0,-44V44M-38,-22L38,22M38,-22L-38,22M-10,-34L0,-24L10,-34M-10,34L0,24L10,34', '#FFFFFF', 7),
  ),
  /** Below, somebody has not gone to bed. */
  valley: pane(
    fill('M-60,20L-20,-16L10,14L36,-6L60,16V60H-60z', '#E6F0FF'),
    cel(roundRect(-6, 18, 34, 26, 2), '#B5453F', { line: 3 }),
    fill(roundRect(2, 24, 16, 12, 1), '#FFE27A'),
    line('M34,44V4M26,12H42', '#3D2436', 4),
  ),
  ajar: stack(
    cel('M44,-168L96,-142V190L44,168z', '#A9683F'),
    at(drift, -6, 158, { scale: 0.54 }),
    line('M44,40q-26,-16 -54,2t-50,0M34,84q-26,-16 -52,2t-44,2', '#DDEBFF', 7),
  ),
  shut: stack(
    cel('M-56,-170H56V170H-56z', '#A9683F', { inside: line('M-20,-170V170M20,-170V170', '#8A5636', 5) }),
    cel(ellipse(38, 6, 8), '#FFD27A', { line: 4 }),
  ),
  rug: rug({ width: 250, colour: '#9B78F0' }),
  snow: at(drift, 0, 0, { scale: 1.12 }),
  sticks: stack(rod('M0,-168L-92,30M0,-168L92,30M0,-168V-96', '#6E7488', 6, { line: 3.5 }), sticks),
  fire: prop('fire', 110),
  ...pots,
  spider: stack(line('M0,-194V-20', '#D9E4F0', 4), prop('spider', 76)),
  /** Here has been a clock once. */
  nail: stack(fill(ellipse(0, 0, 56), '#FFD9A0', { opacity: 0.3 }), cel(ellipse(0, -20, 8), '#C9D3E6', { line: 4 })),
  time: clock({ size: 108, hour: 6 }),
  clock: clock({ size: 92, hour: 6 }),
  glue: stack(
    cel('M-24,-20H24L18,48H-18z', '#FFFDF4', { inside: fill('M-30,0H30V28H-30z', C.teal) }),
    cel('M-9,-52H9L14,-20H-14z', C.red),
    at(words('胶', 24, { colour: '#FFFFFF' }), 0, 15),
  ),
  cloth: cel('M-44,-22Q-20,-40 4,-28Q30,-40 46,-18Q38,6 44,30Q14,24 -6,36Q-28,26 -46,32Q-36,6 -44,-22z', '#8FD0C8', {
    inside: line('M-40,-8Q0,-20 44,-4M-40,14Q0,4 42,18', '#FFFFFF', 5),
  }),
  broom: prop('broom', 110),
  carpet: stack(
    cel(roundRect(-60, -24, 120, 48, 22), '#9B78F0'),
    cel(ellipse(46, 0, 14, 24), '#C9B5FF', { line: 4 }),
    line('M46,-10a8,10 0 1 0 6,10', '#6B4FB8', 4),
  ),
  blanket: quilt(100, { colour: '#FFB347' }),
  torch: stack(cel('M-10,0H10L6,64H-6z', '#8E5636'), prop('fire', 70, { y: -24 })),
  bucket: stack(prop('bucket', 92), fill(ellipse(0, -28, 30, 7), '#8FD3EE')),
  wrench: prop('wrench', 84),
  meat: stack(cel(ellipse(0, 34, 52, 13), '#FFFFFF'), prop('cut-of-meat', 84, { turn: 30 })),
  strip: cel('M-196,-32H196V32H-196z', '#FFFDF4', { inside: line('M-196,-22H196M-196,22H196', '#E8DCC0', 3) }),
  /** It comes out between her teeth. */
  banner: card.plain(
    card.ground('night', '#3F5FA8'),
    [centred(headOf({ ...climber, mood: 'scared' })), 84, 84, { scale: 0.94 }],
    [
      stack(
        cel('M-4,-17H70Q130,-20 240,-44V0Q130,22 70,17H-4z', '#FFFDF4'),
        at(words('不冷', 28), 46, 0),
        at(words('不冷', 28), 114, -7, { turn: -8 }),
        at(words('不', 28), 168, -16, { turn: -12 }),
      ),
      92,
      150,
    ],
  ),
});

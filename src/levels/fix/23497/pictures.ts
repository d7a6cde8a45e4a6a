/** The side of a boat with five people on it, fog, and a rope that everybody thought somebody else had tied. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  gradient,
  grip,
  guest,
  headOf,
  lantern,
  line,
  ownScreen,
  path,
  person,
  photo,
  pictures,
  place,
  prop,
  put,
  quilt,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  stoneBridge,
  stool,
  words,
} from '../../../../kit/index.ts';

/** The near side of the boat: who sits on it has the feet over the water. */
const side = cel('M-520,0H250Q330,-4 384,-70Q392,-30 350,48Q312,122 240,134H-520z', '#8A5638', {
  inside: stack(
    fill('M-540,-10H262Q330,-14 390,-80V-46Q340,22 262,26H-540z', '#B9784A'),
    line('M-520,66H326M-520,102H290', '#5E3826', 6),
  ),
});
/** With a bench across, in red for today. */
const hull = stack(
  cel(roundRect(-112, -30, 372, 44, 9), '#E8455E', { inside: line('M-112,2H260', '#FFD95E', 6) }),
  side,
);
/** Woven mats over a frame, and the dark below. */
const awning = stack(
  fill('M-122,190V-20Q-110,-136 0,-138Q110,-136 122,-20V190z', '#2E2A3C'),
  cel(
    'M-154,190V-20Q-146,-176 0,-178Q146,-176 154,-20V190H114V-10Q104,-132 0,-134Q-104,-132 -114,-10V190z',
    '#C9964E',
    {
      inside: line(
        'M-150,140h40M-150,90h40M-152,40h40M-152,-10h40M-142,-62l40,14M-118,-110l32,26M-78,-146l20,32M-26,-172l8,40M26,-172l-8,40M78,-146l-20,32M118,-110l-32,26M142,-62l-40,14M152,-10h-40M152,40h-40M150,90h-40M150,140h-40',
        '#8A6030',
        5,
      ),
    },
  ),
);
/**
 * The surface is at y 0 and the block reaches 900 down and 500 to either side. Placed at (500,
 * 1010) in the background it therefore fills the full width of 1000 from y 1010 downwards. In each
 * ripple `q` draws a crest and `t` mirrors it into a trough, which makes one wave 80 wide. The
 * banner uses the same block at half size, where it is still 500 wide.
 */
const water = stack(
  fill('M-500,0H500V900H-500z', '#6FB3CC'),
  line(
    'M-440,60q20,-12 40,0t40,0M-90,40q20,-12 40,0t40,0M240,76q20,-12 40,0t40,0M-330,300q20,-12 40,0t40,0M-120,350q20,-12 40,0t40,0M30,300q20,-12 40,0t40,0M300,330q20,-12 40,0t40,0',
    '#E6F8FF',
    6,
    { opacity: 0.8 },
  ),
);
/** The end that should be on a post. */
const looseEnd = at(
  stack(line('M0,0Q-30,60 0,120T-6,230', '#3D2436', 24), line('M0,0Q-30,60 0,120T-6,230', '#E0B070', 13)),
  0,
  0,
);
/**
 * The pale strip along the rim is drawn wider than the basin and passed as `inside`, so the
 * basin's own outline gives it its ends. The white line comes last and runs at y 46 from -120 to
 * 120, across the lowest part of the basin, whose curve sinks to about 51. That overlap is what
 * makes it float; moved further down, the line would leave the basin hanging above the water.
 */
const basin = stack(
  cel('M-96,-20H96L74,44Q0,58 -74,44z', '#E8304A', {
    inside: stack(fill('M-100,-24H100V-10H-100z', '#FF8A8F'), at(words('囍', 34, { colour: '#FFD95E' }), 0, 16)),
  }),
  line('M-120,46q20,-12 40,0t40,0t40,0t40,0t40,0t40,0', '#FFFFFF', 6, { opacity: 0.85 }),
);
/** His house has its door to the river, and the river has brought her to it. */
const arrived = ownScreen(
  fill('M0,0H1000V1120H0z', gradient(['#C9C3E6', '#FFE0CC'])),
  cel('M-20,900Q160,800 330,860T700,840V1000H-20z', '#B7B3DA', { line: 4 }),
  fill('M0,960H1000V1750H0z', '#6FB3CC'),
  at(stoneBridge({ width: 330, height: 110, colour: '#C9C3DC' }), 300, 966),
  // The house: wall, door wide open, and its porch on posts.
  cel('M560,500H1020V1140H560z', '#F6DDB4'),
  fill('M560,500H1020V560H560z', '#D9B480'),
  cel('M650,650H880V1120H650z', '#4A2A3C', { inside: fill('M700,1120V860H840V1120z', '#E8A33D', { opacity: 0.5 }) }),
  cel('M650,650L600,676V1130L650,1120z', '#C8303F', { inside: line('M612,740V860M612,920V1060', '#8F1F30', 7) }),
  at(words('囍', 44, { colour: '#FFD95E' }), 626, 890),
  cel(roundRect(636, 556, 262, 84, 8), '#A8202F', { inside: line(roundRect(645, 565, 244, 66, 5), '#FFD95E', 4) }),
  at(words('新郎家', 52, { colour: '#FFE9A8' }), 767, 598),
  cel('M486,500Q560,480 590,400H1020V516H510Q490,516 486,500z', '#5E6A8E', {
    inside: line('M640,400L616,510M710,400L694,510M780,400L772,510M850,400V510M920,400V510', '#46507A', 6),
  }),
  at(lantern({ size: 70 }), 548, 520),
  [560, 760].map((x) => cel(path`M${x},1140h24v180h-24z`, '#8A5230')),
  cel('M540,1120H1020V1156H540z', '#C98A4E', {
    inside: line('M640,1120V1156M740,1120V1156M840,1120V1156', '#8A5230', 5),
  }),
);
/** Somebody has to mind the boat. */
const behind = stack(
  at(awning, 110, 1010, { scale: 0.92 }),
  at(
    person({
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'granny',
      colour: '#8E6BB8',
      mood: 'laugh',
      armsDo: ['hips'],
    }),
    172,
    1194,
    { scale: 0.86 },
  ),
);
/**
 * Uses the same screen coordinates as `arrived` and `behind`, so the three have to be placed
 * alike. The boat's side is shifted by 190, which puts its cut left end at x -330, well off the
 * screen. Its top edge lies at y 1180 and the old woman in `behind` stands at 1194, so the side
 * covers her feet when it is drawn in front. The foam at 1300 runs over the lower edge, which
 * would otherwise end at 1314 in a straight line.
 */
const bow = stack(
  at(side, 190, 1180),
  line('M-20,1300q26,-16 52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0', '#FFFFFF', 9),
  line('M640,1250q20,-12 40,0t40,0M740,1300q20,-12 40,0t40,0', '#E6F8FF', 7),
);
/**
 * The loose shoe and the one on the bride's foot are the same drawing, the latter at 0.6, so that
 * a player can tell that they belong together. It is drawn around its middle, from about -48 to
 * 50, and the offset on the foot relies on that.
 */
const slipper = cel('M-42,-16Q-30,-26 -16,-12Q8,4 34,-2Q50,4 44,18H-38Q-48,4 -42,-16z', '#E8304A', {
  inside: fill(ellipse(26, 7, 8, 6) + ellipse(-30, 2, 5), '#FFD95E'),
});

/**
 * One picture serves both packets: scene.ts makes `redPacket1` and `redPacket2` from it.
 */
const envelope = prop('red-envelope', 84);
/**
 * Only the hair colour differs between the two photos, white for the old one and black for the new
 * one, so the couple can be recognised as the same. The heads are shrunk to 0.26 and set 17 to
 * either side of the middle; hers comes second and lies on top where they touch.
 */
const pair2 = (hair: string) =>
  photo(
    stack(
      at(centred(headOf({ hair: 'crew', hairColour: hair })), -17, 2, { scale: 0.26 }),
      at(centred(headOf({ sex: 'f', hair: 'bun', hairColour: hair })), 17, 4, { scale: 0.26 }),
    ),
  );
/** Her hands are on it, too. */
const pole = stack(
  line('M-124,0H124', '#3D2436', 21),
  line('M-124,0H124', '#D9A066', 12),
  [-52, 52].map((x) => at(grip({ age: 'old' }, 0.8), x, -4)),
);
/**
 * The fish follows the basket in the stack and sits at y -46, just above the rim at -34, so it
 * sticks out over the edge instead of vanishing inside. It is part of the picture and no node of
 * its own: when index.ts hides `hn2`, the fish goes with the basket and the shoe appears.
 */
const creel = stack(
  cel('M-40,-34H40L30,44Q0,54 -30,44z', '#C9964E', {
    inside: line('M-38,-10H38M-34,14H34M-14,-34V46M14,-34V46', '#8A6030', 4),
  }),
  prop('fish', 44, { y: -46, turn: -60 }),
);
/** Hand in hand, once somebody has moved up. */
const SIDE_BY_SIDE = 66;

/**
 * States are counted from 0, and `{}` means the figure as first described. So `wear('groomsman',
 * 'oar', 1)` in index.ts picks the rod after `false`, and `whole` 1 lets him stand; reordering a
 * list changes what those calls show. `pocket` and `smear` run the other way, from a drawing to
 * nothing. The couple's arms reach 66 towards each other at the same height. They sit 224 apart in
 * scene.ts, and one of them moves up by 106, which leaves 118; at scale 0.94 the two arms span
 * about 124, so the hands just overlap.
 */
export default pictures('f23497', {
  bg: scene(
    place('waterside.river', { size: 'full', time: 'dawn', weather: 'fog', things: 'none' }),
    put(water, 500, 1010),
  ),
  awning,
  hull,
  gran: repaired(
    '外婆',
    {
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'granny',
      colour: '#8E6BB8',
      mood: 'smug',
      armsDo: [{ to: [-58, 226] }, { to: [58, 226] }],
    },
    { whole: [{}, { armsDo: [undefined, 'wave'], mood: 'laugh' }] },
    {
      pocket: [
        'belly',
        cel(roundRect(-26, -10, 52, 40, 6), '#7A5AA0', { inside: line('M-24,2h48', '#5A3F80', 4) }),
        false,
      ],
    },
  ),
  bride: repaired(
    '新娘',
    { sex: 'f', hair: 'bun', outfit: 'pyjamas', colour: '#FFD9E6', mood: 'happy', pose: 'sit' },
    {
      head: [{ face: { eyes: 'shut', mouth: 'wail' } }],
      body: [{}, { outfit: 'redBride', colour: undefined }],
      rightArm: [{}, { to: [SIDE_BY_SIDE, 108] }],
    },
    {
      smear: [
        'face',
        stack(
          fill(ellipse(-40, 16, 17, 17) + ellipse(42, 10, 15, 15), '#FF8FB0', { opacity: 0.75 }),
          // Whoever puts on lipstick in a boat.
          line('M18,36Q32,36 38,22', '#E8304A', 6),
        ),
        false,
      ],
      shoe: ['rightFoot', false, at(slipper, 0, 2, { scale: 0.6 })],
    },
  ),
  lantern: prop('red-paper-lantern', 124),
  groom: repaired(
    '新郎',
    {
      hair: 'short',
      outfit: 'redGroom',
      colour: '#34508C',
      wears: ['officialHat', 'redFlower'],
      mood: 'happy',
      pose: 'sit',
    },
    { head: ['right', {}, 'shock'], leftArm: [{}, { to: [-SIDE_BY_SIDE, 108] }] },
  ),
  best: repaired(
    '伴郎',
    { hair: 'spiky', outfit: 'tang', colour: '#3F7AB8', mood: 'laugh', pose: 'sit' },
    {
      whole: [{}, { pose: 'stand' }, { pose: 'cheer', mood: 'shock' }],
      leftArm: [{ to: [-94, 100] }],
    },
    { oar: ['rightHand', false, rod('M0,-190V70', '#E0B070', 12)] },
  ),
  maid: repaired(
    '伴娘',
    { sex: 'f', hair: 'twin', outfit: 'qipao', colour: '#F2A0B8', mood: 'happy' },
    { leftArm: ['up'] },
  ),
  puff: stack(cel(ellipse(0, 8, 38, 25), '#FFFFFF'), cel(roundRect(-11, -32, 22, 26, 8), '#F58FB4')),
  envelope,
  oldPhoto: pair2('white'),
  newPhoto: pair2('black'),
  oldQuilt: quilt(130, { colour: '#A89AAE' }),
  newQuilt: quilt(130, { colour: '#E8304A' }),
  pole,
  sling: rod('M0,0V44q0,20 16,14', '#E0B070', 6),
  creel,
  stool: stool({ width: 70, colour: '#C98A4E' }),
  shoe: slipper,
  bridge: stoneBridge({ width: 460, height: 140, colour: '#C9C3DC' }),
  basin,
  /** Nobody has tied it to anything. */
  loose: stack(
    cel(ellipse(322, 232, 13), '#C9A06A', { line: 5 }),
    rod('M322,244Q340,330 262,350T110,372T-40,356T-190,384T-300,360', '#F2C98E', 10, { line: 5 }),
    line('M-300,360l-26,-12M-300,360l-28,4M-300,360l-20,16', '#F2C98E', 6),
  ),
  /** What the rope should be on. */
  post: stack(
    cel('M-20,-90Q0,-102 20,-90V60H-20z', '#8A5638', { inside: line('M-20,-52H20M-8,-40V50M8,-40V50', '#5E3826', 5) }),
    line('M-44,52q11,-12 22,0t22,0t22,0t22,0', '#FFFFFF', 7),
  ),
  foam: line(
    'M-520,10q26,-16 52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0',
    '#FFFFFF',
    9,
    { opacity: 0.9 },
  ),
  arrived,
  behind,
  bow,
  /** He came to fetch her, and this is how he comes home. */
  carries: guest('新娘', {
    sex: 'f',
    hair: 'bun',
    outfit: 'redBride',
    mood: 'laugh',
    pose: 'hug',
    hugs: at(
      person({
        hair: 'short',
        outfit: 'redGroom',
        colour: '#34508C',
        wears: ['officialHat', 'redFlower'],
        mood: 'shock',
        armsDo: ['cheeks', 'up'],
        shadow: false,
      }),
      170,
      26,
      { turn: -80, scale: 0.88 },
    ),
  }),
  uncle: guest('舅舅', {
    hair: 'receding',
    outfit: 'vest',
    mood: 'laugh',
    pose: 'wave',
    holds: [looseEnd],
  }),
  fish: prop('fish', 92),
  /** Half her hair is done, and the firecracker is not lit. */
  mother: guest('婆婆', {
    sex: 'f',
    hair: 'long',
    hairColour: 'grey',
    outfit: 'qipao',
    colour: '#D8303F',
    wears: ['curlers'],
    mood: 'shock',
    look: -1,
    armsDo: ['cheeks', { to: [22, 164] }],
    holds: [undefined, prop('firecracker', 76)],
  }),
  banner: card.plain(
    card.ground('plain', '#C9CDEA'),
    [hull, 104, 132, { scale: 0.46 }],
    [person({ outfit: 'redBride', hair: 'bun', sex: 'f', pose: 'sit', mood: 'shock' }), 92, 174, { scale: 0.44 }],
    [
      person({
        outfit: 'redGroom',
        colour: '#34508C',
        wears: ['officialHat', 'redFlower'],
        pose: 'sit',
        mood: 'laugh',
      }),
      166,
      174,
      { scale: 0.44 },
    ],
    [looseEnd, 272, 106, { scale: 0.44 }],
    [water, 150, 182, { scale: 0.5 }],
  ),
});

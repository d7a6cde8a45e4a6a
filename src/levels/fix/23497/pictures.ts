/** The side of a boat with five people on it, fog, and a rope that everybody thought somebody else had tied. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  grip,
  guest,
  headOf,
  lantern,
  line,
  path,
  person,
  photo,
  pictures,
  place,
  prop,
  put,
  quilt,
  repaired,
  roundRect,
  scene,
  stack,
  stoneBridge,
  stool,
  words,
} from '../../../../kit/index.ts';

/** The near side of the boat: who sits on it has the feet over the water. */
const hull = cel('M-520,0H250Q330,-4 384,-70Q392,-30 350,48Q312,122 240,134H-520z', '#8A5638', {
  inside: stack(
    fill('M-540,-10H262Q330,-14 390,-80V-46Q340,22 262,26H-540z', '#B9784A'),
    line('M-520,66H326M-520,102H290', '#5E3826', 6),
  ),
});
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
/** Rolled up neatly, and tied to nothing. */
const coil = stack(
  [
    ['#3D2436', 24],
    ['#E0B070', 13],
  ].map(([colour, width]) =>
    line('M0,0C-70,10 -66,92 -14,92S44,20 0,0C-40,24 -34,70 -8,70M0,0Q34,-30 22,-66', `${colour}`, Number(width)),
  ),
);
const basin = stack(
  cel('M-96,-20H96L74,44Q0,58 -74,44z', '#E8304A', {
    inside: stack(fill('M-100,-24H100V-10H-100z', '#FF8A8F'), at(words('囍', 34, { colour: '#FFD95E' }), 0, 16)),
  }),
  line('M-120,46q20,-12 40,0t40,0t40,0t40,0t40,0t40,0', '#FFFFFF', 6, { opacity: 0.85 }),
);
/** A house on posts in the water, and the room over its gate. */
const upstairs = cel(roundRect(-136, -640, 272, 260, 4), '#F6DDB4', {
  inside: fill('M-136,-640H136V-600H-136z', '#D9B480'),
});
const gate = stack(
  cel('M-190,-16H230V12H-190z', '#C98A4E', {
    inside: line('M-110,-16V12M-30,-16V12M50,-16V12M130,-16V12', '#8A5230', 5),
  }),
  [-160, 0, 160].map((x) => cel(path`M${x - 10},12h20v90h-20z`, '#8A5230')),
  [-116, 116].map((x) => cel(path`M${x - 14},-10V-640h28V-10z`, '#D8303F')),
  cel('M-150,-412H150V-398H-150z', '#8A5230'),
  line('M-100,-440V-410M-60,-440V-410M-20,-440V-410M20,-440V-410M60,-440V-410M100,-440V-410', '#8A5230', 10),
  cel('M-150,-454H150V-438H-150z', '#B9784A'),
  cel(roundRect(-140, -396, 280, 72, 8), '#A8202F', { inside: line(roundRect(-131, -387, 262, 54, 5), '#FFD95E', 4) }),
  at(words('新郎家', 46, { colour: '#FFE9A8' }), 0, -360),
  cel('M-196,-618Q-120,-630 -96,-690H96Q120,-630 196,-618Q190,-602 170,-604H-170Q-190,-602 -196,-618z', '#5E6A8E', {
    inside: line('M-60,-688L-84,-606M-20,-688L-28,-606M20,-688L28,-606M60,-688L84,-606', '#46507A', 6),
  }),
  [-76, 76].map((x) => at(lantern({ size: 56 }), x, -326)),
);
const slipper = cel('M-42,-16Q-30,-26 -16,-12Q8,4 34,-2Q50,4 44,18H-38Q-48,4 -42,-16z', '#E8304A', {
  inside: fill(ellipse(26, 7, 8, 6) + ellipse(-30, 2, 5), '#FFD95E'),
});

const envelope = prop('red-envelope', 84);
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
const creel = stack(
  cel('M-40,-34H40L30,44Q0,54 -30,44z', '#C9964E', {
    inside: line('M-38,-10H38M-34,14H34M-14,-34V46M14,-34V46', '#8A6030', 4),
  }),
  prop('fish', 44, { y: -46, turn: -60 }),
);
/** Hand in hand, once somebody has moved up. */
const SIDE_BY_SIDE = 66;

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
          fill(ellipse(-36, 14, 20, 11) + ellipse(40, 4, 15, 9), '#5A4A7E', { opacity: 0.55 }),
          line('M-30,20v18M32,16v16', '#5A4A7E', 5, { opacity: 0.6 }),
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
  creel,
  stool: stool({ width: 70, colour: '#C98A4E' }),
  shoe: slipper,
  bridge: stoneBridge({ width: 460, height: 140, colour: '#C9C3DC' }),
  basin,
  foam: line(
    'M-520,10q26,-16 52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0',
    '#FFFFFF',
    9,
    { opacity: 0.9 },
  ),
  upstairs,
  gate,
  bump: prop('collision', 130),
  /** He has had the end of it all the time. */
  swims: guest('舅舅', {
    hair: 'receding',
    outfit: 'vest',
    wears: [['goggles', '#FFCB3D']],
    mood: 'shock',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-104, 318] }, undefined],
    holds: [coil],
  }),
  ripple: stack(
    line(ellipse(0, 0, 120, 20), '#FFFFFF', 8, { opacity: 0.9 }),
    line(ellipse(0, 4, 164, 34), '#FFFFFF', 6, { opacity: 0.6 }),
  ),
  uncle: guest('舅舅', {
    hair: 'receding',
    outfit: 'vest',
    mood: 'laugh',
    pose: 'wave',
    holds: [looseEnd],
  }),
  fish: prop('fish', 92),
  mother: guest('婆婆', {
    sex: 'f',
    hair: 'long',
    hairColour: 'grey',
    outfit: 'qipao',
    colour: '#D8303F',
    mood: 'shock',
    look: -1,
    armsDo: ['up', { to: [74, 250] }],
    holds: [prop('hair-pick', 70), prop('firecracker', 96)],
  }),
  banner: card.plain(
    card.ground('plain', '#C9CDEA'),
    [hull, 104, 118, { scale: 0.46 }],
    [person({ outfit: 'redBride', hair: 'bun', sex: 'f', pose: 'sit', mood: 'shock' }), 92, 159, { scale: 0.46 }],
    [
      person({
        outfit: 'redGroom',
        colour: '#34508C',
        wears: ['officialHat', 'redFlower'],
        pose: 'sit',
        mood: 'laugh',
      }),
      166,
      159,
      { scale: 0.46 },
    ],
    [looseEnd, 272, 92, { scale: 0.44 }],
    [water, 150, 166, { scale: 0.5 }],
  ),
});

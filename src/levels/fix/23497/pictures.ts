/** A boat with a black awning, fog, and a rope that everybody thought somebody else had tied. */
import {
  arm,
  at,
  bust,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  line,
  photo,
  pictures,
  place,
  prop,
  quilt,
  repaired,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const hull = stack(
  cel('M-380,-46Q0,30 380,-46L330,70Q0,120 -330,70z', '#7A4A34', {
    inside: line('M-360,-12Q0,60 360,-12M-344,30Q0,92 344,30', '#4F2E22', 6),
  }),
  fill('M-430,60Q-370,36 -310,60T-190,60T-70,60T50,60T170,60T290,60T430,60V200H-430z', '#6FB9CC', { opacity: 0.92 }),
  line('M-360,90q20,-12 40,0t40,0M-80,100q20,-12 40,0t40,0M200,92q20,-12 40,0t40,0', '#FFFFFF', 6, { opacity: 0.8 }),
);
const awning = cel(
  'M-330,150V-10Q-320,-150 0,-156Q320,-150 330,-10V150H250V20Q240,-70 0,-74Q-240,-70 -250,20V150z',
  '#3F3A4A',
  {
    inside: line(
      'M-290,150V0Q-270,-104 0,-112Q270,-104 290,0V150M-200,-90l-14,-44M-70,-76l-6,-76M70,-76l6,-76M200,-90l14,-44',
      '#5E586E',
      6,
    ),
  },
);

const envelope = prop('red-envelope', 84);
const pair2 = (hair: string) =>
  photo(
    stack(
      at(centred(headOf({ hair: 'crew', hairColour: hair })), -17, 2, { scale: 0.26 }),
      at(centred(headOf({ sex: 'f', hair: 'bun', hairColour: hair })), 17, 4, { scale: 0.26 }),
    ),
  );
const pole = stack(line('M-110,0H110', '#3D2436', 17), line('M-110,0H110', '#D9A066', 9));
const creel = stack(
  cel('M-40,-34H40L30,44Q0,54 -30,44z', '#C9964E', {
    inside: line('M-38,-10H38M-34,14H34M-14,-34V46M14,-34V46', '#8A6030', 4),
  }),
  prop('fish', 44, { y: -46, turn: -60 }),
);
const dock = stack(
  cel(roundRect(-260, -10, 520, 60, 6), '#B9784A', {
    inside: line('M-170,-8v56M-60,-8v56M60,-8v56M170,-8v56', '#8A5230', 5),
  }),
  [-190, 0, 190].map((x) =>
    stack(at(line('M0,0V-170', '#8A5230', 12), x, 0), prop('red-paper-lantern', 84, { x, y: -190 })),
  ),
  at(words('新郎家', 44, { colour: '#FFF3DC', line: 4 }), 0, 24),
);

export default pictures('f23497', {
  bg: scene(place('waterside.bridge', { size: 'full', time: 'dawn', weather: 'fog', things: 'none' })),
  awning,
  hull,
  gran: repaired(
    '外婆',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', colour: '#8E6BB8', mood: 'smug' },
    {},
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
    { sex: 'f', hair: 'bun', outfit: 'pyjamas', colour: '#FFD9E6', mood: 'happy' },
    {
      head: [{ face: { eyes: 'shut', mouth: 'wail' } }],
      body: [{}, { outfit: 'redBride', colour: undefined }],
      rightArm: [{}, 'give'],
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
      shoe: ['rightFoot', false, prop('flat-shoe', 50, { y: 2 })],
    },
  ),
  lantern: prop('red-paper-lantern', 124),
  groom: repaired(
    '新郎',
    { hair: 'short', outfit: 'redGroom', wears: ['redFlower'], mood: 'happy' },
    { head: ['right'], leftArm: [{}, 'give'] },
  ),
  best: repaired('伴郎', { hair: 'spiky', outfit: 'tang', colour: '#3F7AB8', mood: 'laugh' }, { leftArm: ['give'] }),
  maid: repaired(
    '伴娘',
    { sex: 'f', hair: 'twin', outfit: 'qipao', colour: '#F2A0B8', mood: 'happy' },
    { leftArm: ['bar'] },
  ),
  puff: stack(cel(ellipse(0, 8, 38, 25), '#FFFFFF'), cel(roundRect(-11, -32, 22, 26, 8), '#F58FB4')),
  envelope,
  oldPhoto: pair2('white'),
  newPhoto: pair2('black'),
  oldQuilt: quilt(130, { colour: '#A89AAE' }),
  newQuilt: quilt(130, { colour: '#E8304A' }),
  pole: at(pole, 0, 0, { turn: -24 }),
  creel,
  stool: stool({ width: 70, colour: '#C98A4E' }),
  shoe: prop('flat-shoe', 80),
  dock,
  banner: card.plain(
    card.ground('plain', '#A8D8E0'),
    [cel('M-10,128q30,-14 60,0t60,0t60,0t60,0t60,0t60,0V200H-10z', '#5FB8D0'), 0, 0],
    [
      at(bust({ sex: 'f', hair: 'bun', outfit: 'gown', colour: '#D8303F', mood: 'shock', look: -1 }, 60), 0, 0),
      210,
      142,
      { scale: 0.62 },
    ],
    [hull, 214, 148, { scale: 0.4 }],
    [line('M120,132Q100,166 60,158', '#3D2436', 11), 0, 0],
    [line('M120,132Q100,166 60,158', '#E0B070', 5), 0, 0],
    [arm('open', { sleeve: '#D8303F', size: 1, length: 90 }), 70, 74, { turn: -10 }],
  ),
});

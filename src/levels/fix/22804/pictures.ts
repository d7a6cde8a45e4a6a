/** A stage in a melon field on a summer night; four women, one drummer, a hundred lights in the dark. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  microphone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const hat = (half: boolean) =>
  stack(
    cel('M-70,16Q-78,-72 0,-76Q78,-72 70,16Q0,40 -70,16z', '#4FA84E', {
      inside: line('M-40,22Q-54,-40 -20,-72M0,26V-76M40,22Q54,-40 20,-72', '#2F7A3A', 8),
    }),
    half && cel('M-66,14Q0,40 66,14L58,24Q0,46 -58,24z', '#FF6F7A', { line: 4 }),
  );
const stick = stack(
  cel(roundRect(-8, -62, 16, 84, 8), '#9BF5D2'),
  cel(roundRect(-10, 14, 20, 40, 6), '#3D7FE0'),
  line('M-26,-60l-14,-10M26,-60l14,-10M0,-78v-18', '#FFF3A8', 6),
);
const knife = prop('kitchen-knife', 92, { turn: -40 });
const roll = stack(cel(ellipse(0, 0, 26, 22), '#FFFFFF', { inside: line('M-12,0q12,-14 22,0t-16,8', '#CFC6E0', 4) }));
const flow = cel('M-16,0C-26,-46 -74,-40 -92,-92C-104,-130 -60,-140 -54,-106C-48,-70 -2,-70 18,-2z', '#FFFFFF', {
  inside: line('M0,-10C-10,-50 -60,-50 -74,-104', '#CFC6E0', 4),
});
const board = (text: string, x: number, y: number, turn: number, colour: string) =>
  at(
    stack(
      line('M0,30V120', '#8A5A3C', 9),
      cel(roundRect(-text.length * 21 - 14, -30, text.length * 42 + 28, 62, 10), colour),
      at(words(text, 38, { colour: '#FFFFFF' }), 0, 1),
    ),
    x,
    y,
    { turn },
  );

export default pictures('f22804', {
  bg: scene(place('stage.openAir', { size: 'full', time: 'night', signs: ['瓜田演唱会'] })),
  he: repaired(
    'heManyi',
    { mood: 'smug' },
    { head: ['right'], leftArm: [{}, { pose: 'up', holds: roll }, { pose: 'up', holds: flow }] },
  ),
  fang: repaired(
    'landlady',
    { mood: 'happy' },
    { leftArm: ['give'], rightArm: ['give'], head: [{}, { face: { eyes: 'shut' } }, {}] },
    { hat: ['hair', false, at(hat(true), 0, 10)] },
  ),
  bao: repaired(
    'grandma',
    { mood: 'happy' },
    {},
    { hat: ['hair', at(hat(false), 0, 4, { scale: 1.25 }), at(hat(true), 0, 10)] },
  ),
  yan: repaired('yanLi', { mood: 'laugh' }, { rightArm: ['scold', 'wave'] }),
  cheng: repaired(
    'grandpa',
    { mood: 'laugh', armsDo: [undefined, 'wave'] },
    {},
    { stick: ['rightHand', false, stick] },
  ),
  knife,
  half: hat(true),
  stick,
  drum: prop('drum', 160),
  spot: stack(fill(ellipse(0, 0, 110, 26), '#FFE08A', { opacity: 0.45 })),
  signs: stack(
    board('妈', -236, 24, -9, '#E8455E'),
    board('几点', -92, 0, 4, '#3D7FE0'),
    board('开饭？', 88, 14, -4, '#5CB85C'),
  ),
  melons: stack([-300, -190, 190, 300].map((x, i) => prop('watermelon', 96, { x, y: (i % 2) * 14, flip: i > 1 }))),
  banner: card.plain(
    card.ground('night', '#3A2A7E'),
    [centred(headOf({ ...LOOKS.grandma, mood: 'laugh' })), 88, 116, { scale: 0.98 }],
    [hat(false), 88, 56, { scale: 1.14 }],
    [microphone(150), 150, 186],
    [centred(headOf({ ...LOOKS.yanLi, mood: 'laugh' })), 216, 116, { scale: 0.98 }],
    [hat(true), 216, 58, { scale: 1.14 }],
  ),
});

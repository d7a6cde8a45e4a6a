import {
  actor,
  framedTo,
  label,
  levelScene,
  mask,
  node,
  spot,
  sprite,
  talkBubble,
  wide,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FOOT = -160;
const COLUMNS = [-240, 0, 240];

export default levelScene(
  { id: -22137, level, texts },
  ...framedTo(
    FOOT,
    mask(
      'window',
      { at: [0, 147], size: [750, 615] },
      wide(),
      node(
        'map',
        { at: [0, 29], size: [1000, 780] },
        sprite('bg=bg', { size: [1000, 780] }),
        actor('left', spot(250, 700), { scale: 0.9 }),
        actor('mid', spot(500, 700), { scale: 0.9 }),
        actor('right', spot(750, 700), { scale: 0.9 }),
        sprite('beans=beans', { at: spot(500, 700) }),
        actor('cat', spot(500, 668), { active: false }),
      ),
    ),
  ),
  talkBubble('left_talk', [-148, 280], -102, [430, 112]),
  talkBubble('mid_talk', [0, 280], -1, [430, 112]),
  talkBubble('right_talk', [148, 280], 102, [430, 112]),
  label('hint', '', { at: [0, -196], size: [680, 50], fontSize: 34, weight: 900, colour: '#FFF6E3', active: false }),
  sprite(
    'startTip',
    { picture: 'common/bubble', at: [0, -242], size: [690, 150], z: 25 },
    label('rules', '三人说的是同一个词，只有一人不同。\n每轮点三位各说一句，三轮以后选出她', {
      size: [640, 120],
      fontSize: 34,
      inner: true,
    }),
  ),
  // What each of them has said stays below her.
  ...COLUMNS.flatMap((x, who) =>
    [0, 1, 2].map((k) =>
      node(
        `slot${who * 3 + k + 1}`,
        { at: [x + (k - 1) * 76, -264] },
        sprite('place', { picture: 'common/slot-empty', size: [72, 80] }),
        sprite(`${who * 3 + k + 1}=said`, { active: false }),
      ),
    ),
  ),
  sprite(
    'btnStep',
    { picture: 'common/answer', at: [0, -376], size: [360, 104] },
    label('labStep', '开始', { at: [0, 4], fontSize: 42 }),
  ),
  node(
    'btnLayer',
    { active: false },
    ...COLUMNS.map((x) =>
      sprite(
        'pick',
        { picture: 'common/answer', at: [x, -376], size: [220, 104] },
        label('lbl', '选她', { at: [0, 4], fontSize: 40 }),
      ),
    ),
  ),
);

import { nameOf } from '../../../common/level/people.ts';
import {
  actor,
  choice,
  highlight,
  label,
  node,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const clue = (name: string, x: number, y: number, look: string | XY, size = 120) =>
  thing(name, spot(x, y), look, {}, highlight(size));

const wordsOf = (line: keyof typeof texts.lines) => texts.lines[line];
/** Messages one below the other; the player's own ones come from the right. */
const chat = (...lines: (keyof typeof texts.lines)[]): Prefab[] =>
  lines.map((line, i) => {
    const [speaker, text] = wordsOf(line);
    const who = nameOf(speaker);
    const side = who === '402' ? 1 : -1;
    const face = who === '保安' ? 'guard' : who;
    return node(
      `${line}_msg`,
      { at: spot(500, 204 + i * 104), active: false },
      sprite(`a${face}=icon`, { at: [side * 252, 0] }),
      sprite('back', { picture: 'common/bubble', at: [side * -46, 0], size: [494, 88] }),
      label('text', text, { at: [side * -46, 2], size: [458, 72], fontSize: 30 }),
    );
  });
const draft = (line: keyof typeof texts.lines): Prefab =>
  node(
    'draft',
    { at: spot(500, 664), active: false },
    sprite('back', { picture: 'common/bubble', at: [-102, 0], size: [390, 88] }),
    label('text', wordsOf(line)[1], { at: [-102, 2], size: [360, 72], fontSize: 28, colour: '#7A7390' }),
    thing('send', [196, 0], 'send'),
  );

export default storyScene({
  id: -22001,
  level,
  texts,
  backs: { guard: 'hole', last: 'kitchen' },
  scenes: {
    group: chat('g1', 'g2', 'g3', 'g4'),
    kitchen: [clue('lid', 610, 340, 'lid'), clue('spoon', 420, 400, 'spoon'), clue('vinegar', 300, 320, 'vinegar')],
    small: [...chat('s1', 's2', 's3', 's4'), draft('s4')],
    noise: [choice('look', spot(350, 660), '查看', [200, 92]), choice('ignore', spot(650, 660), '不查看', [200, 92])],
    hole: [
      actor('sleeper', spot(500, 672), { scale: 1.1 }),
      sprite('slip=left', { at: spot(460, 660) }),
      clue('feet', 500, 640, [190, 92], 170),
      clue('eyes', 500, 300, [150, 92], 150),
      clue('bowl', 420, 470, [110, 110], 130),
      sprite('rim=rim'),
    ],
    up: [
      ...chat('u1', 'u2', 'u3'),
      draft('u2'),
      choice('stay', spot(350, 660), '待家里', [220, 92]),
      choice('climb', spot(650, 660), '上楼', [220, 92]),
    ],
    guard: [
      actor('guardian', spot(500, 672), { scale: 1.1 }),
      clue('hat', 500, 206, 'hat', 130),
      clue('badge', 500, 470, 'badge', 120),
      clue('torch', 610, 500, 'torch', 120),
      clue('nose', 500, 320, [120, 92], 130),
      sprite('rim=rim'),
      choice('have', spot(350, 660), '有', [180, 92]),
      choice('none', spot(650, 660), '没有', [180, 92]),
    ],
    last: [
      thing('pin', spot(330, 430), 'pin'),
      sprite('cupboard=cupboard', { at: spot(330, 590), ownOrigin: true }),
      node('time', { at: spot(250, 110) }, sprite('bar=bar', { ownOrigin: true })),
      choice('home', spot(350, 670), '待家里', [220, 92]),
      choice('out', spot(650, 670), '出门', [220, 92]),
    ],
    dawn: [sprite('plate=plate', { at: spot(500, 690) })],
    roof: [],
  },
});

/*
 * Places the pictures for each scene of index.ts and builds the phone, then hands both to
 * storyScene together with the level and the texts. The scenes here have the same keys as there,
 * and the rules, clues and choices there find their things by the names given here. In a name such
 * as 'sleeper=walker' the picture stands before the sign and the name of the node after it:
 * index.ts moves 'walker'. The message ids in the chats are those that index.ts posts and sends;
 * u2 is not among them because it is spoken.
 */
import {
  actor,
  choice,
  closeUp,
  clue,
  counter,
  node,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import { phone } from '../../../common/story/phoneNode.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The phone of flat 402, with all that is written on it tonight. */
const chats = phone({
  texts,
  me: '402',
  // Turns the writer of a message into the key of his picture: '504' becomes 'a504'. The guard
  // signs with a word and not with a number, so he is the exception and gets 'aguard'.
  face: (who) => (who === '保安' ? 'aguard' : `a${who}`),
  hint: '点一下，放下手机',
  chats: {
    303: { title: '303', icon: 'a303', preview: '402！', time: '01:58', lines: ['w1', 'w2', 'w3', 'w4'], writes: true },
    504: {
      title: '504',
      icon: 'a504',
      preview: '402，上来我家吧',
      time: '01:31',
      lines: ['u1', 'u3', 'u4', 'stay', 'climb', 'v1', 'v2', 'v3', 'v4', 'v5', 'v6'],
      writes: true,
      more: [
        choice('btn_confirm', [-140, -372], '待家里', [230, 84]),
        choice('btn_cancel', [140, -372], '上楼', [230, 84]),
      ],
    },
    not404: {
      title: '没有404的群（47）',
      icon: 'small',
      preview: '504：201出门了，端着锅',
      time: '01:12',
      lines: ['s1', 's2', 's3', 's4', 's5', 's6', 's7', 's8'],
    },
    yezhu: {
      title: '幸福楼业主群（48）',
      icon: 'all',
      preview: '保安：算，给我留一块',
      time: '01:04',
      lines: ['g1', 'g2', 'g3', 'g4', 'g5', 'g6'],
    },
  },
});

/** What lies in the kitchen, before and after somebody looks for it. */
const left = [
  sprite('lid=lid0', { at: spot(610, 340) }),
  sprite('spoon=spoon0', { at: spot(420, 372) }),
  sprite('vinegar=vinegar0', { at: spot(508, 340) }),
  standing('cupboard=larder0', spot(330, 590)),
  sprite('flour=trail0', { at: spot(570, 598) }),
];

/**
 * Kitchen and small share a background, and `left` repeats the places of the three clues, so
 * nothing jumps at the cut between them. The time bar is drawn from x 0 to 500 and keeps its own
 * origin; at 250 it reaches to 750, which is the middle of a width of 1000, and it shrinks towards
 * its left end. In guard the hat starts inactive, and it is shown when index.ts takes hatLow away.
 * The up and again scenes are empty because the phone carries them.
 */
export default storyScene({
  id: -22001,
  level,
  texts,
  backs: {
    small: 'kitchen',
    up: 'noise',
    again: 'noise',
    guard: 'hole',
    last: 'kitchen',
  },
  more: [counter('count'), counter('lblTitle', 404), chats],
  above: [closeUp('lidBig', sprite('lid=steaming', { scale: 3.4 }))],
  innocent: {
    // What will help at the end has stood here all the time.
    kitchen: [
      standing('cupboard=larder', spot(330, 590)),
      thing('trail', spot(570, 598), 'flour'),
      thing('rice', spot(740, 640)),
    ],
    noise: [thing('chain', spot(584, 330))],
    last: [thing('flour', spot(570, 598))],
  },
  scenes: {
    group: [
      actor('second', spot(236, 800), { scale: 1.2 }),
      actor('sleeper=walker', spot(-200, 820), { scale: 1.5 }),
      standing('dark', spot(0, 0)),
    ],
    kitchen: [clue('lid', 610, 340, 'lid'), clue('spoon', 420, 372, 'spoon'), clue('vinegar', 508, 340, 'vinegar')],
    small: left,
    noise: [choice('look', spot(350, 660), '查看', [200, 92]), choice('ignore', spot(650, 660), '不查看', [200, 92])],
    hole: [
      actor('sleeper', spot(500, 672), { scale: 1.1 }),
      sprite('slip=left', { at: spot(460, 660) }),
      clue('feet', 500, 640, [190, 92], 170),
      clue('eyes', 500, 300, [150, 92], 150),
      thing('bowl', spot(500, 400), 'nearBowl'),
      sprite('peephole=rim'),
    ],
    up: [],
    again: [],
    guard: [
      actor('guardian', spot(500, 672), { scale: 1.1 }),
      clue('hat', 500, 244, 'hat', 150, { active: false, scale: 1.3 }),
      thing('hatLow', spot(500, 268), { z: 2, scale: 1.08 }),
      clue('badge', 500, 470, 'badge', 120),
      clue('torch', 610, 500, 'torch', 120),
      clue('nose', 500, 320, [120, 92], 130),
      sprite('peephole=rim'),
      choice('have', spot(350, 660), '有', [180, 92]),
      choice('none', spot(650, 660), '没有', [180, 92]),
    ],
    last: [
      standing('dark', spot(0, 0)),
      thing('pin', spot(330, 430), 'pin'),
      standing('cupboard', spot(330, 590)),
      node('time', { at: spot(250, 164) }, sprite('bar=bar', { ownOrigin: true })),
      choice('home', spot(350, 670), '待家里', [220, 92]),
      choice('out', spot(650, 670), '出门', [220, 92]),
    ],
    dawn: [
      // Who pushed the cupboard and baked all night? The white feet lead to her.
      sprite('flour=steps', { at: spot(624, 752), scale: 0.9 }),
      actor('sated2', spot(756, 418), { scale: 0.7, by: 'lap' }),
      actor('sated1', spot(886, 566), { scale: 0.84, by: 'lap' }),
      thing('bag', spot(412, 742)),
      actor('cook', spot(738, 768), { scale: 0.94 }),
      actor('granny', spot(504, 766), { scale: 1.2 }),
    ],
    roof: [],
    stairs: [],
    guests: [],
    apron: [],
  },
});

/*
 * Holds the rules of a level in which things are brought to a child until nine numbered repairs
 * are done. Most are drops onto `intersect_box`, built by `give`, which moves the thing to its
 * resting place. Other rules only prepare: they open, cut or uncover something that can then be
 * given. Order is enforced through `needs`, which names the ids that must come first.
 */
import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** Whatever he is given stays around him. He has all of it at home, but nobody there to play with: who does that has to come first. */
const give = (on: string, id: string, to: Parameters<typeof moveTo>[1], ...needs: string[]): Fix => ({
  on,
  do: 'drop',
  onto: 'intersect_box',
  uses: true,
  needs,
  id,
  runs: [moveTo(on, to, 0.25), bump('first')],
});

/**
 * The needs form short chains: `mama` ('7') before `boom`, `jiejie` ('4') before `kapai`, and
 * `gou` ('8') before both `yifu` and `balloon`. The tablet earns no number itself; it sets
 * 'playing', which lets `wifi_on` give '2'. `kapai` appears only after the scissors meet the
 * newspaper, and `homework` after the eraser meets the open schoolbag. Renumbering an id means
 * updating each `needs` that names it.
 */
export default {
  total: 90,
  riddle: true,
  fixes: [
    { on: 'book', nth: 2, uses: true, runs: [show('shubao_open'), bump('shubao_open')] },
    {
      on: 'eraser',
      do: 'drop',
      onto: 'shubao_open',
      seen: ['shubao_open'],
      runs: [effect('sweep'), hide(['eraser', 'shubao_open']), show('homework')],
    },
    give('homework', '1', { x: -150, y: -330, scale: 0.9, angle: 12 }),
    {
      on: 'ipad',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      done: 'playing',
      runs: [moveTo('ipad', { x: 4, y: -250, scale: 0.7 }, 0.2)],
    },
    {
      on: 'wifi_on',
      needs: ['playing'],
      id: '2',
      runs: [effect('zap'), swap('wifi_on', 'wifi_off'), hide('ipad', 0.3)],
    },
    give('boom', '3', { x: 152, y: -226, scale: 0.9 }, '7'),
    {
      on: 'glassDoor',
      do: 'left',
      uses: true,
      runs: [effect('creak'), moveBy('glassDoor', { x: -90 }, 0.3), hide('glassDoor', 0.2)],
    },
    give('jiejie', '4', { x: -250, y: -330 }),
    {
      on: 'yigui',
      do: 'right',
      uses: true,
      runs: [effect('creak'), moveBy('yigui', { x: 90 }, 0.3), hide('yigui', 0.2)],
    },
    {
      on: 'yifu',
      do: 'drop',
      onto: 'intersect_box',
      needs: ['8'],
      id: '5',
      runs: [hide('yifu'), effect('cloth'), wear('kid', 'whole', 1), bump('first')],
    },
    {
      on: 'scissors',
      do: 'drop',
      onto: 'newspaper',
      runs: [effect('cut'), hide(['scissors', 'newspaper']), show('kapai'), bump('kapai')],
    },
    give('kapai', '6', { x: 6, y: -300, scale: 0.72 }, '4'),
    give('mama', '7', { x: 176, y: -320 }),
    { on: 'door_close', uses: true, runs: [effect('door'), swap('door_close', ['door_open', 'gou']), effect('dog')] },
    give('gou', '8', { x: -226, y: -420 }),
    give('balloon', '9', { x: -84, y: 66, scale: 0.9 }, '8'),
  ],
  closing: [wear('kid', 'whole', 2), say('go'), cutTo('stairs')],
} satisfies FixSceneOptions;

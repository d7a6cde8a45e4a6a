import {
  actor,
  bubbleOf,
  label,
  lastScene,
  node,
  type Prefab,
  screenSpot,
  sprite,
  standing,
  thing,
  toolScene,
} from '../../../common/fix/index.ts';
import { pots } from './answers.ts';
import level, { climb } from './index.ts';
import texts from './texts.ts';

const HER = [-108, -124] as const;
/** One of the ways in which she may be seen. */
const looks = (...names: readonly string[]): Prefab[] =>
  names.map((name) => actor(name, HER, { active: name === 'stands', scale: 0.96 }));

export default toolScene({
  id: -18913,
  level,
  texts,
  caption: '暖和：',
  tools: ['broom', 'carpet', 'blanket', 'torch', 'bucket', 'glue', 'cloth', 'wrench', 'clock'],
  innocent: [thing('thermo', [6, 92]), thing('listener', [-262, -232], { z: 1 })],
  people: [
    thing('night', [0, 0], { z: 0 }),
    thing('chatter', [-318, 0]),
    thing('hole', [-204, 185]),
    thing('mended', [-204, 185], { active: false }),
    thing('draught', [-200, 110], { scale: 0.8 }),
    thing('frost', [2, 195]),
    thing('valley', [2, 195], { active: false }),
    node(
      'wire',
      { at: [-74, -238] },
      sprite('strip=strip'),
      ...['不冷', '', ''].map((text, i) => label(`t${i}`, text, { at: [0, 19 - i * 26], fontSize: 25, weight: 900 })),
    ),
    thing('climbers', climb(0), { z: 5 }),
    thing('nail', [112, 216], { scale: 0.9 }),
    thing('time', [112, 212], { active: false }),
    thing('ajar', [212, 56]),
    thing('shut', [204, 56], { active: false }),
    thing('rug', [HER[0], HER[1] + 4], { active: false }),
    ...looks('stands', 'sits', 'wrapped', 'cosy', 'warm', 'burnt', 'frozen', 'dazed', 'green'),
    node('her', { at: [-116, 50], size: [150, 310] }),
    node('hearth', { at: [78, -40], size: [190, 170] }),
    standing('sticks', [78, -100], { scale: 0.84, active: false }),
    thing('fire', [78, -78], { scale: 0.8, active: false }),
    ...pots.flat().map((name) => standing(name, [78, -20], { scale: 0.84, active: false })),
    thing('snow', [78, -70], { scale: 0.84 }),
    thing('spider', [204, 262]),
    thing('meat', [-204, -28], { scale: 0.9 }),
    bubbleOf('登山家:woman', [60, 320], { tail: -130, size: [420, 92] }),
  ],
  above: [
    lastScene(
      'dawn',
      thing('rope', screenSpot(690, 1130)),
      actor('second', screenSpot(762, 1206), { scale: 1.1 }),
      actor('leader', screenSpot(530, 1310), { scale: 1.02 }),
      actor('hungry', screenSpot(244, 1300), { scale: 1.24 }),
      standing('bowls', screenSpot(396, 1330)),
      standing('rattle', screenSpot(190, 800)),
    ),
  ],
});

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
  innocent: [sprite('thermo=thermo', { at: [6, 92] }), sprite('listener=listener', { at: [-262, -232], z: 1 })],
  people: [
    sprite('night=night', { at: [0, 0], z: 0 }),
    sprite('chatter=chatter', { at: [-318, 0] }),
    sprite('hole=hole', { at: [-204, 185] }),
    sprite('mended=mended', { at: [-204, 185], active: false }),
    sprite('draught=draught', { at: [-200, 110], scale: 0.8 }),
    sprite('frost=frost', { at: [2, 195] }),
    sprite('valley=valley', { at: [2, 195], active: false }),
    node(
      'wire',
      { at: [-74, -238] },
      sprite('strip=strip'),
      ...['不冷', '', ''].map((text, i) => label(`t${i}`, text, { at: [0, 19 - i * 26], fontSize: 25, weight: 900 })),
    ),
    sprite('climbers=climbers', { at: climb(0), z: 5 }),
    sprite('nail=nail', { at: [112, 216], scale: 0.9 }),
    sprite('time=time', { at: [112, 212], active: false }),
    sprite('ajar=ajar', { at: [212, 56] }),
    sprite('shut=shut', { at: [204, 56], active: false }),
    sprite('rug=rug', { at: [HER[0], HER[1] + 4], active: false }),
    ...looks('stands', 'sits', 'wrapped', 'cosy', 'warm', 'burnt', 'frozen', 'dazed', 'green'),
    node('her', { at: [-116, 50], size: [150, 310] }),
    node('hearth', { at: [78, -40], size: [190, 170] }),
    standing('sticks', [78, -100], { scale: 0.84, active: false }),
    sprite('fire=fire', { at: [78, -78], scale: 0.8, active: false }),
    ...pots.flat().map((name) => standing(name, [78, -20], { scale: 0.84, active: false })),
    sprite('snow=snow', { at: [78, -70], scale: 0.84 }),
    sprite('spider=spider', { at: [204, 262] }),
    sprite('meat=meat', { at: [-204, -28], scale: 0.9 }),
    bubbleOf('登山家:woman', [60, 320], { tail: -130, size: [420, 92] }),
  ],
  above: [
    lastScene(
      'dawn',
      sprite('rope=rope', { at: screenSpot(690, 1130) }),
      actor('second', screenSpot(756, 1206), { scale: 1.1 }),
      actor('leader', screenSpot(560, 1310), { scale: 1.02 }),
      actor('hungry', screenSpot(244, 1300), { scale: 1.24 }),
      standing('bowls', screenSpot(410, 1326)),
    ),
  ],
});

import { actor, bubbleOf, label, node, type Prefab, shape, sprite, toolScene } from '../../../common/fix/index.ts';
import { pots } from './answers.ts';
import level from './index.ts';
import texts from './texts.ts';

const HER = [-130, -288] as const;
/** One of the ways in which she may be seen. */
const looks = (...names: readonly string[]): Prefab[] =>
  names.map((name) => actor(name, HER, { active: name === 'stands', scale: 0.98 }));

export default toolScene({
  id: -18913,
  level,
  texts,
  caption: '暖和：',
  tools: ['broom', 'carpet', 'blanket', 'torch', 'bucket', 'glue', 'cloth', 'wrench', 'clock'],
  people: [
    shape('night', { z: 0 }, (pen) => pen.rect(-700, -900, 1400, 1800).fill('#1B2260', 0.42)),
    sprite('hole=hole', { at: [-196, 290] }),
    sprite('mended=mended', { at: [-196, 290], active: false }),
    sprite('draught=draught', { at: [-210, 196] }),
    sprite('frost=frost', { at: [-46, 290] }),
    sprite('valley=valley', { at: [-46, 290], active: false }),
    node(
      'wire',
      { at: [134, 290] },
      sprite('strip=strip'),
      ...['不冷', '', ''].map((text, i) => label(`t${i}`, text, { at: [0, 19 - i * 26], fontSize: 25, weight: 900 })),
    ),
    sprite('nail=nail', { at: [300, 290] }),
    sprite('time=time', { at: [300, 286], active: false }),
    sprite('ajar=ajar', { at: [296, 30] }),
    sprite('shut=shut', { at: [302, 30], active: false }),
    sprite('rug=rug', { at: [-130, -286], active: false }),
    ...looks('stands', 'sits', 'wrapped', 'cosy', 'warm', 'burnt', 'frozen', 'dazed', 'green'),
    node('her', { at: [-130, -110], size: [170, 330] }),
    node('hearth', { at: [160, -190], size: [230, 230] }),
    sprite('sticks=sticks', { at: [160, -272], active: false }),
    sprite('fire=fire', { at: [160, -252], active: false }),
    ...pots.flat().map((name) => sprite(`${name}=${name}`, { at: [160, -176], ownOrigin: true, active: false })),
    sprite('snow=snow', { at: [160, -214] }),
    sprite('spider=spider', { at: [-320, 170] }),
    sprite('meat=meat', { at: [-320, -262] }),
    actor('team', [200, -300], { active: false, scale: 0.86, z: 8 }),
    bubbleOf('登山家:woman', [120, 126], { tail: -130, size: [420, 92] }),
    bubbleOf('救援队:man', [120, 200], { tail: 60 }),
  ],
});

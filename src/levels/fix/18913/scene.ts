/*
 * Lays the level out as data: toolScene gets nine tools, the things in the room and a last screen,
 * beside the level and its texts. Pictures that stand for successive states of one thing lie at
 * the same point with only the first active, as hole, web and mended do at [-290, 190]. The pot
 * names come from answers.ts, so the scene holds no second list of them.
 */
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

/**
 * The nine looks share this point, and the rug lies at y -120 from the same pair, so she does not
 * jump when one look gives way to another.
 */
const HER = [-92, -124] as const;
/** One of the ways in which she may be seen. */
const looks = (...names: readonly string[]): Prefab[] =>
  names.map((name) => actor(name, HER, { active: name === 'stands', scale: 0.96 }));

/**
 * The entries her and hearth are given only a place and a size, while the looks, the fire and the
 * pots have entries of their own. The solution drops tools on these two names, so they must stay
 * whatever is drawn there. The three labels sit at x -128, 0 and 128, from i * 128 - 128.
 */
export default toolScene({
  id: -18913,
  level,
  texts,
  caption: '暖和：',
  tools: ['broom', 'carpet', 'blanket', 'torch', 'bucket', 'glue', 'cloth', 'wrench', 'clock'],
  innocent: [
    thing('thermo', [178, 84]),
    thing('listener', [-290, -276], { scale: 0.9 }),
    node('cable', { at: [-206, -50], size: [70, 140] }),
  ],
  people: [
    thing('night', [0, 0], { z: 0 }),
    thing('hole', [-290, 190]),
    thing('web', [-290, 190], { active: false }),
    thing('mended', [-290, 190], { active: false }),
    thing('draught', [-284, 116], { scale: 0.8 }),
    thing('frost', [55, 190]),
    thing('valley', [55, 190], { active: false }),
    node(
      'wire',
      { at: [-34, -232] },
      sprite('strip=strip'),
      ...['不冷', '', ''].map((text, i) => label(`t${i}`, text, { at: [i * 128 - 128, 0], fontSize: 30, weight: 900 })),
    ),
    standing('climbers', climb(0), { scale: 0.86 }),
    thing('nail', [158, 226], { scale: 0.9 }),
    thing('time', [158, 220], { active: false }),
    thing('ajar', [274, 108]),
    thing('shut', [274, 108], { active: false }),
    thing('rug', [HER[0], HER[1] + 4], { active: false }),
    ...looks('stands', 'sits', 'wrapped', 'cosy', 'warm', 'burnt', 'frozen', 'dazed', 'green'),
    standing('chatter', [0, 0]),
    standing('chatter2', [0, 0], { active: false }),
    node('her', { at: [-92, 50], size: [170, 330] }),
    node('hearth', { at: [112, -40], size: [190, 170] }),
    standing('sticks', [112, -100], { scale: 0.84, active: false }),
    thing('fire', [112, -78], { scale: 0.8, active: false }),
    ...pots.flat().map((name) => standing(name, [112, -20], { scale: 0.84, active: false })),
    thing('snow', [112, -70], { scale: 0.84 }),
    thing('spider', [-204, 262]),
    thing('meat', [-297, -30], { scale: 0.9 }),
    bubbleOf('登山家:woman', [60, 320], { tail: -130, size: [420, 92] }),
  ],
  above: [
    lastScene(
      'dawn',
      actor('reads', screenSpot(508, 1196), { scale: 0.98 }),
      actor('leader', screenSpot(746, 1344), { scale: 1.06 }),
      standing('snowcap', screenSpot(746, 894), { scale: 1 }),
      actor('hungry', screenSpot(256, 1306), { scale: 1.24 }),
      standing('fromTeeth', screenSpot(326, 1086)),
    ),
  ],
});

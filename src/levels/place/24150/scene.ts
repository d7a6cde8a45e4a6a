/*
 * Lays out the quiz: ten pages on top of each other with only the first active, and with them the
 * counter and the two answers. Things that look like a proof are children of their page, so they
 * come and go with it, and their names are handed to the level as innocent.
 */
import { innocentNames } from '../../../common/hands/innocent.ts';
import {
  actor,
  label,
  lastScene,
  levelScene,
  node,
  on,
  pictureWindow,
  screenSpot,
  spot,
  sprite,
  thing,
} from '../../../common/place/index.ts';
import type { Prefab } from '../../../engine/scene/prefab.ts';
import level, { ASLEEP } from './index.ts';
import texts from './texts.ts';

/** By picture, what looks like a proof. */
const INNOCENT: Readonly<Record<number, Prefab[]>> = {
  1: [thing('fish', spot(300, 250), [180, 130])],
  4: [sprite('specs=specs', { at: spot(472, 376) })],
  5: [thing('cat', spot(530, 506), [100, 110])],
  8: [sprite('alarm=alarm', { at: spot(250, 520) })],
};

/**
 * The two answers sit at x -176 and 176, each 320 wide, which leaves a gap of 32 between them.
 */
const answer = (name: string, text: string, x: number, tint: number) =>
  sprite(
    name,
    { picture: 'common/answer', at: [x, -352], size: [320, 140], tint },
    label(`${name}Text`, text, { at: [0, 4], size: [280, 90], fontSize: 54, weight: 900 }),
  );

/**
 * The level finds its nodes by these names, such as page0, mistake and btn copy, so they must
 * match index.ts.
 */
export default levelScene(
  {
    id: -24150,
    level,
    texts,
    props: { innocent: innocentNames(Object.values(INNOCENT).flat()) },
    above: [
      lastScene(
        'selfie',
        actor('he', screenSpot(640, 1724), { scale: 2 }),
        sprite('finger=finger', { at: on('he', 'leftHand') }),
      ),
    ],
  },
  ...pictureWindow(
    node(
      'imgNode',
      { size: [1000, 780] },
      ...ASLEEP.map((_, i) => sprite(`q${i}=page${i}`, { active: i === 0 }, ...(INNOCENT[i] ?? []))),
    ),
  ),
  label('mistake', '错误次数:0/3', {
    at: [0, -214],
    size: [420, 44],
    fontSize: 30,
    weight: 900,
    colour: '#3D2436',
  }),
  answer('btn', '睡了', -176, 0xffe9a8),
  answer('btn copy', '没睡', 176, 0xcdeef7),
  node('r', { at: [0, 105] }),
  node('cuo', { at: [0, 105] }),
);

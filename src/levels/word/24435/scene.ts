/*
 * Lays out a duel between a boy on the left and a guard on the right, and hands people, props,
 * level rules and texts to duelScene in one object. Several of the front props start inactive, so
 * they have to be switched on by name later. A full-width area with a label lies over the play
 * field and takes the opening tap.
 */
import { actor, duelScene, label, node, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The generated bowls climb 15 a step and sway by 4: bowl1 is at (628, 708), bowl2 at (624, 693),
 * bowl6 at (624, 633). The dogs are numbered by list order, not from left to right. solution.ts
 * taps startArea by this name, so both must change together.
 */
export default duelScene({
  id: -24435,
  level,
  texts,
  mark: [-200, 345],
  people: { boy: { at: spot(300, 642) }, guard: { at: spot(700, 642) } },
  innocent: [thing('ring', spot(462, 424), { scale: 1.25 }), standing('cat', spot(222, 722), { scale: 0.7 })],
  front: [
    sprite('snow=snow', { at: spot(700, 402), scale: [1.05, 1.1], active: false }),
    standing('boots', spot(338, 722), { scale: 0.66 }),
    ...Array.from({ length: 6 }, (_, i) =>
      sprite(`bowl=bowl${i + 1}`, { at: spot(628 - (i % 2) * 4, 708 - i * 15), active: false }),
    ),
    actor('eater', spot(716, 726), { scale: 0.54 }),
    actor('second', spot(536, 726), { scale: 0.8, active: false, z: 5 }),
    ...[400, 330, 470].map((x, i) => sprite(`dog=dog${i + 1}`, { at: spot(x, 724), ownOrigin: true, active: false })),
    // Nobody has to remember anything while the task is still being read.
    node(
      'startArea',
      { size: [1000, 780] },
      label('start', '点击屏幕开始', {
        at: [0, 236],
        fontSize: 50,
        weight: 900,
        colour: '#FFD75E',
        outline: { colour: '#3D2436', width: 10 },
        inner: true,
      }),
    ),
  ],
});

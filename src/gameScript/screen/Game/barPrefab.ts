/** The wooden bar at the screen's foot with its buttons. */
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { barButton, film } from '../../item/barButtons.ts';
import { BottomBar } from './BottomBar.ts';
import { ButtonRow } from './ButtonRow.ts';

/** On the upper right corner of a face. */
const CORNER = [45, 40] as const;
/** On a face, above its lip. */
const ON_FACE = [0, 4] as const;

/**
 * The name is what code finds the child by, and the picture may differ from it: `thing('lock',
 * 'tool-tip-closed')` makes a child called `lock` that shows `tool-tip-closed`.
 */
const thing = (name: string, picture = name): Prefab => sprite(name, { at: ON_FACE, picture });

/** "This costs a key." */
const key = (name: string): Prefab => sprite(name, { at: CORNER, picture: 'key', scale: 0.8, active: false });

/**
 * The box is 197 high around -568, so it ends at -666.5, the foot of a screen 1334 high. The
 * buttons' delays grow in steps of 0.04, from 0 to 0.16. In `tipBtn`, `lock` and `unlock` share
 * one place and `unlock` starts inactive, so whoever shows one has to hide the other. The caption
 * of `addTimeBtn` is empty here and carries a name of its own, `timeAmount`, by which its text can
 * be set later.
 */
export const bottomBar = node(
  'BottomBar',
  { at: [0, -568], size: [750, 197], blocks: true },
  [has(BottomBar), has(Widget, { edge: 'B', fill: 'column' })],
  sprite('wood', { at: [0, 102], anchor: [0.5, 1], picture: 'wood-bar' }),
  node(
    'content',
    { at: [0, 6], size: [738, 152] },
    [has(ButtonRow)],
    barButton('keyBtn', { colour: 'purple', caption: '钥匙', delay: 0 }, thing('tool-key'), film('keyVideo', CORNER)),
    barButton(
      'tipBtn',
      { colour: 'green', caption: '提示', delay: 0.04 },
      thing('lock', 'tool-tip-closed'),
      sprite('unlock', { at: ON_FACE, picture: 'tool-tip', active: false }),
      film('tipVideo', CORNER),
      key('tipKey'),
    ),
    barButton(
      'answerBtn',
      { colour: 'blue', caption: '答案', delay: 0.08 },
      thing('tool-answer'),
      film('answerVideo', CORNER),
    ),
    barButton(
      'skipBtn',
      { colour: 'pink', caption: '跳过', delay: 0.12 },
      thing('tool-skip'),
      film('skipVideo', CORNER),
      key('skipKey'),
    ),
    barButton(
      'addTimeBtn',
      { colour: 'orange', caption: '', captionName: 'timeAmount', delay: 0.16 },
      thing('tool-time'),
      film('addTimeVideo', CORNER),
    ),
  ),
);

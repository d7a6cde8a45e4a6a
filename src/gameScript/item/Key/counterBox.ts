/** How a counter of the top bar looks: a picture over the left end of a paper pill with a yellow rim, and the count. */
import { Button } from '../../../engine/parts/Button.ts';
import type { ComponentClass, Ref } from '../../../engine/scene/Component.ts';
import { has, label, node, type Prefab, ref, sprite } from '../../../engine/scene/prefab.ts';
import { face } from '../../../framework/base/look.ts';
import type { Counter } from './Counter.ts';

export interface CounterBox {
  /** Keeps the count. */
  type: ComponentClass<Counter>;
  picture: string;
  /** What flies in when something is gained. */
  prize: Prefab;
  /** Further nodes that the component uses. */
  parts?: Readonly<Record<string, Ref>>;
}

/** What follows the options is drawn on the counter's face. */
export function counterBox(name: string, { type, picture, prize, parts }: CounterBox, ...more: Prefab[]): Prefab {
  const count = `label${name}`;
  const add = `add${name}Btn`;
  const own = { face: ref('counterFace'), picture: ref('picture'), amount: ref(count), glow: ref('glow'), prize };
  return node(
    name,
    { size: [148, 88] },
    [has(type, { ...own, ...parts, addBtn: ref(add) })],
    node(add, { size: [148, 88] }, [has(Button, { press: 'none' })]),
    node(
      'counterFace',
      {},
      sprite('glow', { size: [196, 112], picture: 'pill', opacity: 130, active: false }),
      face('rim', 'counter', [118, 58], { at: [10, 0] }),
      sprite('picture', { at: [-46, 0], picture }),
      label(count, '0', { at: [16, 0], size: [58, 40], fontSize: 28, weight: 900, fit: 'shrink' }),
      sprite('addImg', { at: [66, 0], picture: 'counter-plus' }),
      ...more,
    ),
  );
}

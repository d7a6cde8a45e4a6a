/** Who plays in a game of bees: those who are to be protected, and those who come. */
import type { BodyOptions } from '../../../engine/physics/World.ts';
import type { ComponentClass, Props } from '../../../engine/scene/Component.ts';
import { has, type NodeOptions, node, type Prefab, sprite, type XY } from '../../../engine/scene/prefab.ts';
import { BeeThornDogTag } from './BeeGame.ts';
import type { BeeItem } from './BeeItem.ts';
import { DrawPhysicsLineContact, DrawPhysicsLineTagFilter } from './DrawPhysicsLineContact.ts';
import { Solid } from './Solid.ts';

/** Somebody to protect; `mark` is shown at the next of these places whenever he is reached. */
export const role = (
  name: string,
  options: NodeOptions,
  body: BodyOptions,
  figure: Prefab,
  places: readonly XY[],
  mark: string,
): Prefab =>
  node(
    name,
    options,
    [has(Solid, { options: { kind: 'static', tag: BeeThornDogTag.role, ...body } }), has(DrawPhysicsLineContact)],
    figure,
    ...places.map((at, i) => sprite(`${mark}=hurt${i + 1}`, { at, active: false, z: 5 })),
  );

/** The same thing, but it passes through all of these kinds. */
export const slim = (thing: Prefab, ...passes: number[]): Prefab => ({
  ...thing,
  parts: [...thing.parts, has(DrawPhysicsLineTagFilter, { passes })],
});

/** A template of those who fly: 'clever=bee' shows the picture 'bee'. */
export const flyer = <Item extends BeeItem>(
  name: string,
  kind: ComponentClass<Item>,
  props: Props<Item> = {},
  body: BodyOptions = {},
  ...more: Prefab[]
): Prefab => {
  const [own = name, picture = own] = name.split('=');
  const options: BodyOptions = {
    shapes: [{ circle: 15 }],
    tag: BeeThornDogTag.bee,
    gravityScale: 0,
    fixedRotation: true,
    density: 0.5,
    friction: 0.1,
    bounce: 0.3,
    ...body,
  };
  return node(
    own,
    { active: false, z: 55 },
    [has(Solid, { options }), has(DrawPhysicsLineContact), has(kind, props)],
    ...more,
    sprite(`${picture}=${own}Picture`, { ownOrigin: true }),
  );
};

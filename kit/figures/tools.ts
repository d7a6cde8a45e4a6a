/** Tools that work on things, each with its own move: the origin is where it works. */
import { at, type Drawing, prop } from '../draw/index.ts';
import type { Rig } from '../recipes.ts';
import { rigOf, type ThingMoveName } from './things.ts';

type Tool = readonly [
  icon: string,
  size: number,
  move: ThingMoveName,
  handle: readonly [x: number, y: number],
  turn?: number,
];

/** Icon, size, move, and where the hand would be, from the middle. */
export const TOOLS = {
  hammer: ['hammer', 96, 'strike', [30, 34]],
  axe: ['axe', 100, 'strike', [30, 36]],
  pick: ['pick', 100, 'strike', [30, 36]],
  scissors: ['scissors', 92, 'cut', [0, 30]],
  knife: ['kitchen-knife', 100, 'saw', [0, 0]],
  saw: ['carpentry-saw', 108, 'saw', [0, 0]],
  shovel: ['shovel', 110, 'dig', [26, -34]],
  broom: ['broom', 118, 'sweep', [20, -44]],
  brush: ['paintbrush', 92, 'sweep', [30, -30]],
  toothbrush: ['toothbrush', 92, 'sweep', [20, 20]],
  sponge: ['sponge', 80, 'sweep', [0, 0]],
  wrench: ['wrench', 96, 'strike', [28, 30]],
  screwdriver: ['screwdriver', 96, 'twist', [0, 0]],
  razor: ['razor', 88, 'sweep', [0, 30]],
  plunger: ['plunger', 96, 'bounce', [0, 0]],
  syringe: ['syringe', 92, 'saw', [0, 0]],
} satisfies Record<string, Tool>;

/** A tool at work: `tooling('hammer')` plays its own move as 'animation'; it strikes, saws, cuts, digs or sweeps. */
export function tooling(name: keyof typeof TOOLS, animation = 'animation'): Rig {
  const [icon, size, move, [x, y]]: Tool = TOOLS[name];
  const drawn: Drawing = at(prop(icon, size), -x, -y);
  return rigOf(drawn, { [animation]: move });
}

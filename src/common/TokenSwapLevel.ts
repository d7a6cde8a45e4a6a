/** Tokens dragged onto things turn each into its better self. A token is used up by a hit and jumps back after a miss. */
import type { ComponentClass } from '../engine/scene/Component.ts';
import type { Node } from '../engine/scene/Node.ts';
import { type Gesture, Hands } from './Hands.ts';
import { hit } from './hit.ts';
import { LevelConstant } from './LevelConstant.ts';
import { popUp } from './PlaceListLevel.ts';
import { SceneLevel } from './SceneLevel.ts';

export interface TokenOptions {
  /** Things that must not be changed: they lose the level. */
  traps?: readonly number[];
}

/** Seconds in which the line of a trap can be read. */
const REGRET = 2;

export abstract class TokenSwapLevel extends SceneLevel {
  abstract readonly options: TokenOptions;
  private readonly changed = new Set<number>();

  override onLevelReady(): void {
    for (const thing of this.dict.body?.children ?? []) if (isNew(thing)) thing.active = false;
    const hands = new Hands({ phase: this.phase, onGesture: (token, gesture) => this.drop(token, gesture, hands) });
    for (const token of this.dict.gold?.children ?? []) hands.bind(token, { drag: true, back: 0 });
    this.useWordTips();
    this.begin();
  }

  private drop(token: Node, gesture: Gesture, hands: Hands): boolean {
    if (gesture.kind !== 'drop') return false;
    const areas = this.dict.areaRoot?.children ?? [];
    const area = areas.findLast((one) => !this.changed.has(numberOf(one)) && hit.outlines(token, one, gesture.at));
    if (!area) return false;
    hands.release(token);
    token.destroy();
    this.change(numberOf(area));
    return true;
  }

  private change(number: number): void {
    this.changed.add(number);
    for (const thing of this.dict.body?.children ?? []) {
      if (numberOf(thing) !== number) continue;
      thing.active = isNew(thing);
      if (thing.active) popUp(thing);
    }
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
    this.tipHelper?.delete(number);
    this.say(String(number));
    const { traps = [] } = this.options;
    const goal = (this.dict.areaRoot?.children ?? []).map(numberOf).filter((one) => !traps.includes(one));
    if (traps.includes(number)) this.ending.lose({ before: REGRET });
    else if (goal.every((one) => this.changed.has(one))) this.winWithWords(this.secondsOf(String(number)));
  }
}

const isNew = (thing: Node): boolean => thing.key.startsWith('new');

/** 'part_3', 'pa_3', 'new_3' and 'area_3' belong together. */
const numberOf = (node: Node): number => Number(node.key.slice(node.key.lastIndexOf('_') + 1));

export function tokenSwap(options: TokenOptions = {}): ComponentClass<TokenSwapLevel> {
  return class extends TokenSwapLevel {
    override readonly options = options;
  };
}

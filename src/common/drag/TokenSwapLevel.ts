/** Tokens dragged onto things turn each into its better self. A token is used up by a hit and jumps back after a miss. */
import { clamp } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { hit } from '../hands/hit.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { OwnTime } from '../level/OwnTime.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';

export interface TokenOptions {
  /** Things that must not be changed: they lose the level. */
  traps?: readonly number[];
  /** Way by which the page can be dragged up and down; 10 when left out. */
  touchMoveOffset?: number;
}

/** Seconds of the level's own clock. */
const TIME = 120;
/** Seconds in which the line of a trap can be read. */
const REGRET = 2;
/** Least seconds between the last change and the win's popup. */
const TRIUMPH = 3;

export class TokenSwapLevel extends SceneLevel {
  options!: TokenOptions;
  private time!: OwnTime;
  private readonly changed = new Set<number>();

  override onLevelStart(): void {
    this.time = new OwnTime(this, this.dict.lblcTime, TIME);
  }

  override onLevelReady(): void {
    const { body, gold, touchM } = this.dict;
    const { touchMoveOffset = 10 } = this.options;
    for (const thing of body?.children ?? []) {
      if (isNew(thing)) thing.active = false;
      else this.measure(thing);
    }
    const hands = new Hands({ phase: this.phase, onGesture: (token, gesture) => this.drop(token, gesture, hands) });
    for (const token of gold?.children ?? []) hands.bind(token, { drag: true, back: 0 });
    touchM?.on('move', (event: TouchEvent) => {
      touchM.y = clamp(touchM.y + event.dy, -touchMoveOffset, touchMoveOffset);
    });
    this.useWordTips();
    this.begin();
  }

  /** What has no size of its own can be hit where the thing is seen. */
  private measure(thing: Node): void {
    const area = this.dict[`area_${numberOf(thing)}`];
    if (!area || area.width) return;
    const { x, y, width, height } = thing.box;
    area.setSize(width, height);
    area.setPosition(thing.x + x + width / 2, thing.y + y + height / 2);
  }

  private drop(token: Node, gesture: Gesture, hands: Hands): boolean {
    if (gesture.kind !== 'drop' || this.phase.isOver) return false;
    const areas = this.dict.areaRoot?.children ?? [];
    const area = areas.findLast((one) => !this.changed.has(numberOf(one)) && hit.outlines(token, one, gesture.at));
    if (!area) return false;
    hands.release(token);
    token.destroy();
    this.time.begin();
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
    const seconds = this.say(lineOf(number));
    const { traps = [] } = this.options;
    const goal = (this.dict.areaRoot?.children ?? []).map(numberOf).filter((one) => !traps.includes(one));
    if (traps.includes(number)) {
      this.conclude('lost', { before: REGRET });
    } else if (goal.every((one) => this.changed.has(one))) {
      this.conclude('won', { before: 0, wordsAfter: seconds, delay: TRIUMPH });
    }
  }
}

const isNew = (thing: Node): boolean => thing.key.startsWith('new');

/** 'part_3', 'pa_3', 'new_3' and 'area_3' belong together. */
const numberOf = (node: Node): number => Number(node.key.slice(node.key.lastIndexOf('_') + 1));

/** The line of thing 3 is the sound '103'. */
const lineOf = (number: number): string => String(100 + number);

/** Puts a level on the screen, takes its own clocks out of play, lets it begin, and removes it again. */
import type { LevelContract } from '../../../common/contract.ts';
import type { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { instantiate } from '../../../engine/scene/prefab.ts';
import { BMS, Res } from '../../../framework/services.ts';

const LEVEL = 'kelta_vok/prefab/level/kelta_vok_level';
/** Its clock is part of its rules. */
const KEEPS_ITS_CLOCK = -22038;
const OUT_OF_SIGHT = 10_000_000;

export interface OpenLevel {
  /** Runs on the instance before it joins the game. */
  prepare?: (level: Node) => void;
  /** Applies the level's row, in the frame in which the level was added. */
  apply?: (level: Node, component: LevelContract | undefined) => void;
}

export class LevelHost {
  private request = 0;

  constructor(private readonly parent: Node) {}

  /** The level shown. */
  get level(): Node | undefined {
    return this.parent.children[0];
  }

  get component(): LevelContract | undefined {
    return levelOf(this.level);
  }

  /** Loads a level and adds it. Answers nothing when a newer request has overtaken this one; rejects when there is no such level. */
  async open(stageID: number, { prepare, apply }: OpenLevel = {}): Promise<Node | undefined> {
    this.close();
    const request = this.request;
    const prefab = await Res.load(LEVEL + stageID);
    if (request !== this.request || !this.parent.isValid) return undefined;
    const level = instantiate(prefab);
    const component = levelOf(level);
    hideTitles(level);
    prepare?.(level);
    if (component) holdClock(component, stageID);
    this.parent.addChild(level);
    apply?.(level, component);
    level.after(0, () => {
      if (component) resetClock(component);
      component?.shellReady?.();
    });
    return level;
  }

  /** Removes the level; a load under way is dropped. */
  close(): void {
    this.request++;
    this.parent.destroyChildren();
  }
}

/** The first component of a level's root is the level. */
export const levelOf = (root: Node | undefined): LevelContract | undefined =>
  root?.components[0] as LevelContract | undefined;

function hideTitles(level: Node): void {
  for (const title of [level.child('title'), level.child('lblTitle'), level.child('game/titleNode')]) {
    if (!title) continue;
    title.active = false;
    title.opacity = 0;
  }
}

/** Before the level is added: its own countdown never runs out. */
function holdClock(component: LevelContract, stageID: number): void {
  if (component.resultTime && stageID !== KEEPS_ITS_CLOCK) component.resultTime = Number.MAX_SAFE_INTEGER;
  if (component.useCoundDown) component.useCoundDown = false;
  if (component.useCountDown) component.useCountDown = false;
}

/** One frame later, after the level's start: what it scheduled ends, its time labels disappear. */
function resetClock(component: LevelContract): void {
  if (!BMS.checkKey('gameMinTime')) {
    hide(component.dict?.lbMinTime);
    hide(nodeOf(component._lbMinTime));
  }
  component.unscheduleAll();
  for (const label of [component.dict?.lblTime, nodeOf(component.lblTime)]) {
    hide(label);
    if (label) label.y = OUT_OF_SIGHT;
  }
  hide(nodeOf(component._lbTime));
  if (component.setTime) component.setTime = () => {};
}

const nodeOf = (component: Component | undefined): Node | undefined => component?.node;

function hide(node: Node | undefined): void {
  if (!node) return;
  node.active = false;
  node.opacity = 0;
}

/** The arm of a level's main figure: it finds everything that it needs by name. */
import type { SceneLevel } from '../level/SceneLevel.ts';
import { MatchstickMenRopeMgr } from './MatchstickMenRopeMgr.ts';

export class MatchstickMenRopeMgr3 extends MatchstickMenRopeMgr {
  override onLoad(): void {
    let root = this.node;
    while (root.parent && !(root.components[0] as Partial<SceneLevel> | undefined)?.dict) root = root.parent;
    const { dict = {} } = (root.components[0] ?? {}) as Partial<SceneLevel>;
    this.finger = dict.finger;
    this.nodeStart = dict.nodeStart;
    this.role = dict.role;
    this.newCtx = dict.newCtx;
    this.blockLayer = dict.blockLayer;
    this.badLayer = dict.badLayer;
    super.onLoad();
  }
}

/** Things out of a shuffled tray go to whom they belong, some only after others. A wrong owner sends them back. */
import type { Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { type Hit, hit } from '../hands/hit.ts';
import { Tray } from '../hands/Tray.ts';
import { ZcTipHelper } from '../hands/ZcTipHelper.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import type { Step } from '../telling/Cue.ts';

/** What happens when a thing has found its place; its target is the node of the same name. */
export interface Placed {
  /** Whose bubble shows the line: a node with the child 'node_talk'. */
  who: string;
  /** Line, where it has another name than the thing. */
  line?: string;
  /** Things that must lie there first. */
  needs?: readonly string[];
  /** Where it may be dropped, when that is not its own place. */
  onto?: string;
  runs?: readonly Step[];
}

export interface PlaceListOptions {
  items: Readonly<Record<string, Placed>>;
  /** Anchor in the target's box unless told otherwise. */
  hit?: Hit;
  opening?: readonly Step[];
}

/** Seconds of the two fades around a line, within which it stands. */
export const FADES = 0.3;
/** Seconds from a drop to the end of its line. */
const LINE = 2;

export class PlaceListLevel extends SceneLevel {
  options!: PlaceListOptions;
  protected tray!: Tray;
  /** Voice of the last line: only one is heard at a time, whoever speaks. */
  private lastAudioName = '';

  override onLevelReady(): void {
    for (const id of Object.keys(this.options.items)) {
      const target = this.placeOf(id);
      if (target) target.active = false;
      else this.report(`no place for '${id}'`);
    }
    this.fill();
    this.initTips();
    this.tray = new Tray({
      lists: [this.dict.nodeList as Node],
      layer: this.dict.moveLayer ?? this.node,
      phase: this.phase,
      pieceOf: (card) => card.find('imgIcon'),
      copy: true,
      grown: 1.5,
      onDrop: (piece, _card, finger) => this.drop(piece, finger),
    });
    this.begin(this.options.opening);
  }

  /** The list shows its things in a new order at every start. */
  private fill(): void {
    const content = this.dict.nodeList?.find('content');
    const template = this.dict.pre_listItem;
    const icons = LevelUtil.fisherYatesShuffle([...(this.dict.icons?.children ?? [])], game.host.random);
    if (!content || !template) return;
    for (const icon of icons) dealCard(template, content, icon, this.texts?.names?.[icon.key]);
  }

  private drop(piece: Node, finger: Point): boolean {
    const id = String(piece.data.targetId);
    const item = this.options.items[id];
    const target = this.placeOf(id);
    const onto = item?.onto ? this.find(item.onto) : target;
    const test = this.options.hit ?? hit.anchor;
    if (!item || !target || !onto || target.active || !test(piece, onto, finger)) return false;
    if (item.needs?.some((other) => !this.placeOf(other)?.active)) return false;
    target.active = true;
    popUp(target.child('picture') ?? target);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.tipHelper?.delete(target);
    this.tipHelper?.delete(id);
    this.run(item.runs ?? []);
    this.talk(item.who, item.line ?? id);
    return true;
  }

  private talk(who: string, line: string): void {
    if (this.lastAudioName) this.stopSound(this.lastAudioName);
    this.lastAudioName = line;
    // Two people may talk side by side: the last word decides.
    const done = () => {
      if (this.lastAudioName === line) this.checkWin();
    };
    if (!this.say(line, `${who}/node_talk`, { hold: LINE - FADES, done })) done();
  }

  /** Icons bear the same names: only the picture's own children are places. */
  private placeOf(id: string): Node | undefined {
    return this.dict.imgNode?.child(id);
  }

  /** Nothing left to place, and the last word said. */
  protected checkWin(): void {
    if (this.tray.isEmpty) this.conclude('won');
  }

  /** Green circles over the places, in the order of the tips. */
  private initTips(): void {
    const helper = this.node.add(ZcTipHelper);
    const targets = (this.texts?.tips ?? []).flatMap(({ id, tips }) => {
      const target = this.placeOf(id);
      if (target) target.data[helper.tipKey] = tips;
      return target ? [target] : [];
    });
    helper.initGreenCircle(targets, this.dict.imgNode);
    this.tipHelper = helper;
  }
}

/** Puts a thing and its name on a new card of a list, and notes on its picture what it is. */
export function dealCard(template: Node, content: Node, icon: Node, name = ''): void {
  const card = cloneNode(template);
  card.active = true;
  content.addChild(card);
  const picture = card.find('imgIcon');
  const sprite = picture?.get(Sprite);
  const shown = icon.get(Sprite);
  if (picture && sprite && shown) {
    const room = picture.width;
    sprite.show(shown);
    const share = room / Math.max(icon.width, icon.height, 1);
    picture.setSize(icon.width * share, icon.height * share);
    picture.data.targetId = icon.key;
  }
  const label = card.getBelow(Label);
  if (label) label.text = name;
}

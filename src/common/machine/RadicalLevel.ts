/** A passage is rebuilt from the parts of its characters: tiles go from the pile into a tray, what fits together flies home. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import type { Tween } from '../../engine/scene/Tween.ts';
import { game } from '../../framework/services.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { playOnce } from '../telling/Actor.ts';
import type { Step } from '../telling/Cue.ts';
import { Passage } from './Passage.ts';
import { type CharacterRow, dealtFor, lacking, poolAtRandom, poolInOrder } from './radicals.ts';

const TRAYS: readonly (readonly number[])[] = [
  [-262, -157, -52, 58, 163, 268],
  [-267, -177, -87, 3, 93, 183, 273],
];
const TRAY_Y = -2;
const STAGED = [-120, 0, 120];
const COLUMNS = 6;
const ROWS = 3;
const SLIDE = 0.2;
/** Seconds that a wrong character stands where another one belongs. */
const STANDS = 2.2;

/** A tile in the tray or on the shelf; `mix` = already part of a character. */
interface Kept {
  node: Node;
  radical: number;
  mix: boolean;
}

export class RadicalLevel extends SceneLevel {
  text = '';
  configuration = '';
  /** Deals the parts in the passage's order, shuffled only among their neighbours. */
  orderRandom = false;
  /** Colour of characters that are there again. */
  ink = '#000000';

  /** Steps when all is legible, before the last words. */
  protected override readonly tools = ['Group', 'board', 'Staging', 'box', 'Collection'];
  protected readonly closing: readonly Step[] = [];
  private rows: readonly CharacterRow[] = [];
  protected pool: number[] = [];
  protected tray: Kept[] = [];
  private readonly staged: (Kept | undefined)[] = [undefined, undefined, undefined];
  private slots = TRAYS[0] ?? [];
  private passage: Passage | undefined;
  /** Steps when a clause is whole again, by its number in the text: what it says comes true. */
  protected readonly comesTrue: Readonly<Record<number, readonly Step[]>> = {};
  /** Steps when a wrong character stands in a gap, by that character; the line of its name is spoken. */
  protected readonly mistakes: Readonly<Record<string, readonly Step[]>> = {};
  /** How large a character sets off for its place: smaller ones hide fewer tiles. */
  protected readonly flying: number = 5;
  /** Clauses that can be read again; the line of their count is spoken. */
  private clauses: readonly number[] = [];

  override onLevelReady(): void {
    const { Panel: panel, List: list, ScrollView: scroll, pre_character: template } = this.dict;
    if (!this.text || !this.configuration || !panel || !list || !template) return;
    const characters = [...this.text].filter((char) => char !== ' ');
    this.rows = JSON.parse(this.configuration) as CharacterRow[];
    const { random } = game.host;
    this.pool = this.orderRandom ? poolInOrder(this.rows, characters, random) : poolAtRandom(this.rows, random);
    const gaps = new Set(this.rows.flatMap(({ instead }) => instead ?? []));
    this.passage = new Passage({ panel, list, scroll, template, gap: this.dict.pre_gap }, this.ink, gaps, this.flying);
    this.passage.framingLoad(characters, () => {
      this.initGroup();
      this.begin();
    });
  }

  /** Lines that answer a wrong character. */
  get refusals(): readonly string[] {
    return this.rows.flatMap(({ w, instead }) => (instead ? [w] : []));
  }

  // --- item tools -----------------------------------------------------------------------------

  func_checkhighlight(): boolean {
    return this.withPartner(this.tray) !== undefined || this.getGroupCanMixNode().length > 0;
  }

  /** Shows tiles that make a character together. */
  func_highlight(): void {
    const inTray = this.withPartner(this.tray);
    const onShelf = this.withPartner(this.staged);
    const shown = inTray
      ? this.getGroupCanMixNode(inTray.radical)
      : onShelf
        ? [...this.getGroupCanMixNode(onShelf.radical), onShelf.node]
        : this.getGroupCanMixNode();
    if (!shown.length) this.showTips('暂无可组合偏旁');
    for (const node of shown) {
      calm(node);
      node.zIndex = 9999;
      const pulse = node.tween().to(0.15, { scale: 1.3 }).to(0.15, { scale: 1 });
      node.data.pulse = node.tween().repeat(pulse).start();
    }
  }

  func_checkputout(): boolean {
    return this.staged.includes(undefined) && open(this.tray).length > 0;
  }

  /** Moves the last tiles of the tray up to the shelf, where they wait. */
  func_putout(): void {
    const shelf = this.dict.Staging;
    const { board } = this.dict;
    if (!this.func_checkputout() || !shelf) {
      this.showTips('无法移出');
      return;
    }
    if (board) board.active = true;
    const free = this.staged.filter((one) => !one).length;
    for (const kept of open(this.tray).slice(-free)) {
      const place = this.staged.indexOf(undefined);
      this.tray.splice(this.tray.indexOf(kept), 1);
      this.staged[place] = kept;
      kept.node.setParent(shelf, { keepPlace: true });
      slide(kept.node, STAGED[place] ?? 0, 0);
      kept.node.on('end', () => this.touchStagingItem(place));
    }
    this.readjustCollectionPosition();
  }

  func_checkaddSlot(): boolean {
    return this.slots === TRAYS[0];
  }
  func_addSlot(): void {
    this.slots = TRAYS[1] ?? [];
    this.readjustCollectionPosition();
  }

  /** Deals the pile's parts anew; the tiles keep their places. */
  func_Shuffle(): void {
    const tiles = this.pile();
    this.pool.push(...tiles.map(radicalOf));
    for (const tile of tiles) {
      calm(tile);
      this.show(tile, this.getGroupData(true) ?? 0);
    }
  }

  // --- the pile -------------------------------------------------------------------------------

  private initGroup(): void {
    for (let row = 0; row < ROWS; row++) for (let column = 0; column < COLUMNS; column++) this.refill(column, ROWS);
  }

  /** What lies above an empty row comes down, a new tile enters on top. */
  private refill(column: number, empty: number): void {
    for (const tile of this.pile()) {
      const row = Number(tile.data.gy);
      if (tile.data.gx !== column || row >= empty) continue;
      tile.data.gy = row + 1;
      slide(tile, ...placeOf(column, row + 1));
    }
    this.fillGroupItem(column);
  }

  /** Parts that were spent on a wrong character come again, also when the pile was running out. */
  private restock(): void {
    this.fillGroupData();
    for (let column = 0; column < COLUMNS; column++)
      for (let row = ROWS - this.pile().filter(({ data }) => data.gx === column).length; row > 0; row--)
        this.fillGroupItem(column, row);
  }

  private fillGroupItem(column: number, row = 1): void {
    const { pre_tile: template, Group: group } = this.dict;
    if (!this.pool.length || !template || !group) return;
    this.fillGroupData();
    const tile = cloneNode(template);
    tile.data.gx = column;
    tile.data.gy = row;
    group.addChild(tile);
    tile.active = true;
    this.show(tile, this.getGroupData(false) ?? 0);
    const [x, y] = placeOf(column, row);
    tile.setPosition(x, y + 60);
    tile.opacity = 0;
    slide(tile, x, y);
    tile.on('end', () => this.touchGroupItem(tile));
  }

  /** Parts that the missing characters need and that are nowhere to be found join the pool. */
  private fillGroupData(): void {
    const kept = [...open(this.tray), ...open(this.staged)].map(({ radical }) => radical);
    const there = [...kept, ...this.pile().map(radicalOf), ...this.pool];
    this.pool.push(...lacking(this.rows, this.passage?.missing ?? [], there));
  }

  private getGroupData(random: boolean): number | undefined {
    const at = random ? Math.floor(game.host.random() * this.pool.length) : 0;
    return this.pool.splice(at, 1)[0];
  }

  protected touchGroupItem(tile: Node): void {
    if (!this.phase.isOpen || !this.hasRoom()) return;
    this.toTray({ node: tile, radical: radicalOf(tile), mix: false });
    this.refill(Number(tile.data.gx), Number(tile.data.gy));
    this.match();
  }

  // --- the tray -------------------------------------------------------------------------------

  private touchStagingItem(place: number): void {
    const kept = this.staged[place];
    if (!kept || !this.phase.isOpen || !this.hasRoom()) return;
    this.staged[place] = undefined;
    const { board } = this.dict;
    if (board) board.active = this.staged.some(Boolean);
    this.toTray(kept);
    this.match();
  }

  private toTray(kept: Kept): void {
    const tray = this.dict.Collection;
    if (!tray) return;
    this.playSound('tile');
    kept.node.off();
    calm(kept.node);
    kept.node.setParent(tray, { keepPlace: true });
    this.tray.push(kept);
    this.readjustCollectionPosition();
  }

  private readjustCollectionPosition(): void {
    this.tray.forEach(({ node }, i) => {
      slide(node, this.slots[i] ?? 0, TRAY_Y);
    });
  }

  /** Whether a tile fits into the tray; says what helps when none does. */
  private hasRoom(): boolean {
    if (this.tray.length < this.slots.length) return true;
    const help = [this.func_checkaddSlot() && '加一格', this.func_checkputout() && '移出'].filter(Boolean);
    this.showTips(help.length ? `放不下了，点${help.join('或')}` : '放不下了');
    return false;
  }

  /** Whatever the tray can spell leaves it; a full tray that nothing can help ends the level. */
  private match(): void {
    const kept = open(this.tray);
    for (const row of [...this.missing(), ...this.rows.filter(({ instead }) => instead)]) {
      const first = kept.find(({ radical }) => radical === row.c1);
      const second = row.c2 === null ? first : kept.find((one) => one !== first && one.radical === row.c2);
      if (!first || !second) continue;
      this.merge(row, [...new Set([first, second])]);
      return;
    }
    if (this.tray.some(({ mix }) => mix) || this.hasRoom()) return;
    if (this.func_checkaddSlot() || this.func_checkputout()) return;
    this.conclude('lost', { wordsAfter: 0 });
  }

  private merge({ w, instead }: CharacterRow, used: readonly Kept[]): void {
    const place = this.passage?.claim(instead ?? w);
    if (!place && !instead) return;
    for (const kept of used) kept.mix = true;
    this.node.after(SLIDE + 0.1, () => {
      const at = used[0]?.node.toWorld() ?? { x: 0, y: 0 };
      for (const kept of used) {
        this.tray.splice(this.tray.indexOf(kept), 1);
        kept.node.destroy();
      }
      this.readjustCollectionPosition();
      this.playSound('merge');
      this.flash(at);
      const landed = () => {
        if (instead) {
          this.mistake(w, place);
          return;
        }
        void this.playRemoteSound('audio/common/suc');
        this.clearAway(w);
        this.readOut();
        if (this.passage?.isComplete) this.conclude('won', { closing: this.closing });
      };
      if (place) this.passage?.land(place, at, landed, w);
      else landed();
      this.match();
    });
  }

  /** What fits but is not meant gets its answer, and falls off; nothing but the answer is left of it where the right one stands. */
  private mistake(w: string, place?: Node): void {
    void this.playRemoteSound('audio/common/goback');
    this.say(w);
    this.run(this.mistakes[w] ?? []);
    this.node.after(place ? STANDS : 0, () => {
      if (place) this.passage?.drop(place);
      this.restock();
      this.match();
    });
  }

  /** Where the right character stands, parts that only another one needed leave the pile. */
  private clearAway(w: string): void {
    const { missing = [] } = this.passage ?? {};
    if (missing.includes(w)) return;
    const tempting = this.rows.filter(({ instead }) => instead && missing.includes(instead)).map((row) => row.w);
    for (const row of this.rows.filter(({ instead }) => instead === w))
      for (const part of dealtFor(this.rows, row)) {
        const kept = [...open(this.tray), ...open(this.staged)].map(({ radical }) => radical);
        const there = [...kept, ...this.pile().map(radicalOf), ...this.pool].filter((one) => one === part);
        // One part fewer would be missed.
        if (lacking(this.rows, [...missing, ...tempting], there.slice(1)).includes(part)) continue;
        const tile = this.pile().find((one) => radicalOf(one) === part);
        const waiting = this.pool.indexOf(part);
        if (tile) {
          const { gx, gy } = tile.data;
          tile.destroy();
          this.refill(Number(gx), Number(gy));
        } else if (waiting >= 0) this.pool.splice(waiting, 1);
      }
  }

  /** What is legible again comes true and gets an answer; the last words answer the whole. */
  private readOut(): void {
    const clauses = this.passage?.clauses ?? [];
    for (const clause of clauses) if (!this.clauses.includes(clause)) this.run(this.comesTrue[clause] ?? []);
    if (clauses.length > this.clauses.length && !this.passage?.isComplete) this.say(String(clauses.length));
    this.clauses = clauses;
  }

  private flash(at: { x: number; y: number }): void {
    const { effect } = this.dict;
    const place = effect?.parent?.toLocal(at);
    if (!effect || !place) return;
    effect.setPosition(place.x, place.y);
    effect.active = true;
    playOnce(effect, 'animation', () => {
      effect.active = false;
    });
  }

  // --- looking things up ----------------------------------------------------------------------

  /** Pile tiles that make a missing character with this part; without one, tiles that make one together. */
  getGroupCanMixNode(radical?: number): Node[] {
    const tiles = this.pile();
    if (radical !== undefined) {
      const wanted = this.missing().flatMap(({ c1, c2 }) => (c1 === radical ? [c2] : c2 === radical ? [c1] : []));
      return tiles.filter((tile) => wanted.includes(radicalOf(tile)));
    }
    for (const { c1, c2 } of this.missing()) {
      const first = tiles.find((tile) => radicalOf(tile) === c1);
      const second = c2 === null ? first : tiles.find((tile) => tile !== first && radicalOf(tile) === c2);
      if (first && second) return [...new Set([first, second])];
    }
    return [];
  }

  private withPartner(kept: readonly (Kept | undefined)[]): Kept | undefined {
    return open(kept).find(({ radical }) => this.getGroupCanMixNode(radical).length > 0);
  }

  /** Characters that no tile has been spent on yet. */
  private missing(): CharacterRow[] {
    const missing = new Set(this.passage?.missing);
    return this.rows.filter(({ w }) => missing.has(w));
  }

  private pile(): Node[] {
    return [...(this.dict.Group?.children ?? [])];
  }

  protected show(tile: Node, radical: number): void {
    tile.name = String(radical);
    const icon = this.dict.atlas?.child(`c${radical}`)?.get(Sprite);
    if (icon) tile.child('Picture')?.get(Sprite)?.show(icon);
  }

  /** A short word in the bubble; leaves after a second. */
  showTips(text: string): void {
    this.speech.say(text, { hold: 0.7, bubble: this.dict.TipsEffect });
  }
}

const radicalOf = (tile: Node): number => Number(tile.name);
const placeOf = (column: number, row: number): [number, number] => [-265 + 106 * column, -46 - 95 * (row - 1)];
const open = (kept: readonly (Kept | undefined)[]): Kept[] =>
  kept.filter((one): one is Kept => one !== undefined && !one.mix);

/** A tile has one way at a time; its pulse goes on meanwhile. */
function slide(node: Node, x: number, y: number): void {
  (node.data.way as Tween<Node> | undefined)?.stop();
  node.data.way = node.tween().to(SLIDE, { x, y, opacity: 255 }, { ease: 'quadOut' }).start();
}

/** Ends the pulse of a tile that was shown. */
function calm(node: Node): void {
  (node.data.pulse as Tween<Node> | undefined)?.stop();
  node.scale = 1;
  node.zIndex = 0;
}

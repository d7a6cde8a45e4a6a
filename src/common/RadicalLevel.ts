/** A passage is rebuilt from the parts of its characters: tiles go from the pile into a tray, what fits together flies home. */
import { Label } from '../engine/parts/Label.ts';
import { ScrollView } from '../engine/parts/ScrollView.ts';
import { Sprite } from '../engine/parts/Sprite.ts';
import type { Node } from '../engine/scene/Node.ts';
import { cloneNode } from '../engine/scene/prefab.ts';
import { game } from '../framework/services.ts';
import { LevelUtil } from './LevelUtil.ts';
import { SceneLevel } from './SceneLevel.ts';

/** How a character is made: one or two parts by number, and how often the passage holds it. */
export interface CharacterRow {
  id: number;
  /**
   * Part numbers; they also choose the tile's picture, 'c' and the number, in the atlas.
   */
  c1: number;
  /**
   * Null for a character made of a single part.
   */
  c2: number | null;
  w: string;
  /**
   * A 0 counts as 1, so each row gives at least one answer.
   */
  t: number;
}

interface Answer {
  c1: number;
  c2: number | null;
  w: string;
}

/**
 * Places from left to right: six at first, seven after `func_addSlot`. The length of the row in
 * use is also the tray's capacity.
 */
const TRAYS: readonly (readonly number[])[] = [
  [-262, -157, -52, 58, 163, 268],
  [-267, -177, -87, 3, 93, 183, 273],
];
const TRAY_Y = -2;
/**
 * One x for each place on the shelf; keep as many as `staged` has entries.
 */
const STAGED = [-120, 0, 120];
const COLUMNS = 6;
const ROWS = 4;
const BLOCK = 30;
const SLIDE = 0.2;

/** A tile in the tray or on the shelf; `mix` = already part of a character. */
interface Kept {
  node: Node;
  radical: number;
  /**
   * True from the moment of the match until the tile is destroyed; meanwhile it still fills a slot
   * but can't be used again.
   */
  mix: boolean;
}

export class RadicalLevel extends SceneLevel {
  text = '';
  configuration = '';
  orderRandom = false;

  /**
   * Parts that are not dealt yet; new tiles take theirs from the front.
   */
  private pool: number[] = [];
  private answers: Answer[] = [];
  private tray: Kept[] = [];
  /**
   * Fixed places, not a list: undefined marks a free one, and the index belongs to the tile's
   * touch handler.
   */
  private readonly staged: (Kept | undefined)[] = [undefined, undefined, undefined];
  private slots = TRAYS[0] ?? [];
  /**
   * One for each character of the passage, repeats included. `over` is set when tiles are spent on
   * it, `finish` when the flying character has landed.
   */
  private labels: { node: Node; w: string; over: boolean; finish: boolean }[] = [];

  override onLevelLoad(): void {
    super.onLevelLoad();
    // Both texts have to be set before the level loads; without them there are neither parts nor
    // passage.
    if (!this.text || !this.configuration) return;
    const rows = JSON.parse(this.configuration) as CharacterRow[];
    const characters = [...this.text].filter((char) => char !== ' ');
    const partsOf = ({ c1, c2 }: Answer) => (c2 === null ? [c1] : [c1, c2]);
    // A row with `t` 3 becomes three equal answers, so that the pool gets its parts three times.
    this.answers = rows.flatMap(({ c1, c2, w, t }) => Array.from({ length: t || 1 }, () => ({ c1, c2, w })));
    const { random } = game.host;
    if (this.orderRandom) {
      // Parts in reading order; a character without a row adds none.
      const inOrder = characters.flatMap((char) => {
        const row = rows.find((one) => one.w === char);
        return row ? partsOf(row) : [];
      });
      // Shuffles only within blocks: 70 parts are mixed as 0–29, 30–59 and 60–69. The parts of
      // early characters thus come into play before those of later ones.
      for (let at = 0; at < inOrder.length; at += BLOCK) {
        this.pool.push(...LevelUtil.fisherYatesShuffle(inOrder.slice(at, at + BLOCK), random));
      }
    } else this.pool = LevelUtil.fisherYatesShuffle(this.answers.flatMap(partsOf), random);
    this.buildPassage(characters);
  }

  override onLevelReady(): void {
    // Row 4 is the lowest, so the pile is dealt from the bottom up and the first parts of the pool
    // lie at the bottom.
    for (let row = ROWS; row >= 1; row--) for (let column = 0; column < COLUMNS; column++) this.deal(column, row);
    this.begin();
  }

  // --- item tools -----------------------------------------------------------------------------

  func_checkhighlight(): boolean {
    return (
      this.openKept(this.tray).some((kept) => this.partnersOf(kept.radical).length > 0) || this.pairOnPile().length > 0
    );
  }

  /** Shows tiles that make a character together. */
  func_highlight(): void {
    // The tray is asked first, then the shelf, then the pile by itself. For a tray tile only its
    // partner on the pile pulses; a shelf tile pulses along with its partner.
    const inTray = this.openKept(this.tray).find((kept) => this.partnersOf(kept.radical).length > 0);
    const onShelf = this.openKept(this.staged).find((kept) => this.partnersOf(kept.radical).length > 0);
    const shown = inTray
      ? this.partnersOf(inTray.radical)
      : onShelf
        ? [...this.partnersOf(onShelf.radical), onShelf.node]
        : this.pairOnPile();
    if (!shown.length) this.showTips('暂无可组合偏旁');
    for (const node of shown) {
      node.zIndex = 9999;
      // Ends a running entry or an earlier pulse. The new pulse repeats until the tile is taken,
      // falls or is highlighted again.
      node.stopTweens();
      const pulse = node.tween().to(0.15, { scale: 1.3 }).to(0.15, { scale: 1 });
      node.tween().repeat(pulse).start();
    }
  }

  func_checkputout(): boolean {
    return this.staged.includes(undefined) && this.openKept(this.tray).length > 0;
  }

  /** Moves the last tiles of the tray up to the shelf, where they wait. */
  func_putout(): void {
    if (!this.func_checkputout()) {
      this.showTips('无法移出');
      return;
    }
    // At least 1 after the check above, which matters: `slice(-0)` would return the whole tray.
    // With two free places, the last two open tiles go up.
    const free = this.staged.filter((one) => !one).length;
    for (const kept of this.openKept(this.tray).slice(-free)) {
      const place = this.staged.indexOf(undefined);
      const shelf = this.dict.Staging;
      if (place < 0 || !shelf) break;
      this.tray.splice(this.tray.indexOf(kept), 1);
      this.staged[place] = kept;
      kept.node.setParent(shelf, { keepPlace: true });
      this.slide(kept.node, STAGED[place] ?? 0, 0);
      // The old handler goes first, so that a touch on the shelf means only the way back to the
      // tray.
      kept.node.off();
      kept.node.on('end', () => this.takeBack(place), { once: true });
    }
    this.layTray();
  }

  func_checkaddSlot(): boolean {
    // Compares the row itself, not its length: true until the seventh slot has been added.
    return this.slots === TRAYS[0];
  }
  func_addSlot(): void {
    this.slots = TRAYS[1] ?? [];
    this.layTray();
  }

  /** Deals the pile's parts anew; the tiles keep their places. */
  func_Shuffle(): void {
    const tiles = this.pile();
    // All parts go back before the first is drawn, so there are enough for every tile. Undealt
    // parts are in the draw too, so the pile may show other parts than before.
    this.pool.push(...tiles.map(radicalOf));
    for (const tile of tiles) this.show(tile, this.draw(true) ?? 0);
  }

  /** Pile tiles that make a missing character with this part; without one, two tiles that make one together. */
  getGroupCanMixNode(radical?: number): Node[] {
    return radical === undefined ? this.pairOnPile() : this.partnersOf(radical);
  }

  // --- the pile -------------------------------------------------------------------------------

  private deal(column: number, row: number): void {
    const template = this.dict.pre_tile;
    const group = this.dict.Group;
    const radical = this.draw(false);
    // An empty pool deals nothing, and the column stays one tile shorter.
    if (!template || !group || radical === undefined) return;
    const tile = cloneNode(template);
    // Column and row are kept on the tile itself; `fall` finds and moves tiles by them.
    tile.data.gx = column;
    tile.data.gy = row;
    group.addChild(tile);
    tile.active = true;
    this.show(tile, radical);
    const [x, y] = placeOf(column, row);
    tile.setPosition(x, y + 60);
    tile.opacity = 0;
    tile.tween().to(SLIDE, { y, opacity: 255 }, { ease: 'quadOut' }).start();
    tile.on('end', () => this.touchGroupItem(tile));
  }

  private touchGroupItem(tile: Node): void {
    if (!this.phase.isOpen || tile.parent !== this.dict.Group) return;
    // Tiles on their way out still count here, so the tray can refuse a touch for the short time
    // until a match is cleared.
    if (this.tray.length >= this.slots.length) {
      this.showTips('放不下了，先移出几个');
      return;
    }
    const column = Number(tile.data.gx);
    // The tile has to leave the group before `fall` runs, which goes through the tiles still in
    // the pile.
    this.toTray({ node: tile, radical: radicalOf(tile), mix: false });
    this.fall(column, Number(tile.data.gy));
    this.match();
  }

  /** What lay above a taken tile comes down, a new one enters on top. */
  private fall(column: number, from: number): void {
    for (const tile of this.pile()) {
      const row = Number(tile.data.gy);
      // Rows count from the top. If row 3 is taken, rows 1 and 2 become 2 and 3, row 4 stays, and
      // the new tile enters at 1.
      if (tile.data.gx !== column || row >= from) continue;
      tile.data.gy = row + 1;
      // A tile may be caught while fading in or pulsing; its opacity and scale are put right by
      // hand, since the stopped tween no longer does it.
      tile.stopTweens();
      tile.opacity = 255;
      tile.scale = 1;
      const [x, y] = placeOf(column, row + 1);
      this.slide(tile, x, y);
    }
    this.deal(column, 1);
  }

  // --- the tray -------------------------------------------------------------------------------

  private toTray(kept: Kept): void {
    const tray = this.dict.Collection;
    if (!tray) return;
    this.playSound('tile');
    kept.node.off();
    kept.node.stopTweens();
    kept.node.scale = 1;
    kept.node.opacity = 255;
    // Keeps its place on the screen, so that the slide starts where the tile was touched.
    kept.node.setParent(tray, { keepPlace: true });
    this.tray.push(kept);
    this.layTray();
  }

  private takeBack(place: number): void {
    const kept = this.staged[place];
    if (!kept) return;
    if (!this.phase.isOpen || this.tray.length >= this.slots.length) {
      // The handler worked once and is gone, so a refused tile needs a new one or it could never
      // be taken back.
      kept.node.on('end', () => this.takeBack(place), { once: true });
      this.showTips('放不下了');
      return;
    }
    // Frees the place before the match, as the check for a lost level counts free places on the
    // shelf.
    this.staged[place] = undefined;
    this.toTray(kept);
    this.match();
  }

  private layTray(): void {
    this.tray.forEach(({ node }, i) => {
      this.slide(node, this.slots[i] ?? 0, TRAY_Y);
    });
  }

  /** Whatever the tray can spell leaves it; a full tray that nothing can help ends the level. */
  private match(): void {
    const open = this.openKept(this.tray);
    // The order of the answers decides, not that of the tray. A character of two equal parts, such
    // as 5 and 5, needs two different tiles, hence `kept !== first`.
    const found = this.missing().find(({ c1, c2 }) => {
      const first = open.find((kept) => kept.radical === c1);
      return first && (c2 === null || open.some((kept) => kept !== first && kept.radical === c2));
    });
    if (!found) {
      if (this.isStuck()) this.lose();
      return;
    }
    const first = open.find((kept) => kept.radical === found.c1);
    const second = found.c2 === null ? undefined : open.find((kept) => kept !== first && kept.radical === found.c2);
    const used = [first, second].filter((kept): kept is Kept => kept !== undefined);
    // Marked at once, although the tiles stay a little longer: another touch in that time runs
    // `match` again and must not spend them twice.
    for (const kept of used) kept.mix = true;
    const target = this.labels.find((label) => label.w === found.w && !label.over);
    if (!target) return;
    target.over = true;
    // Waits until the last tile has slid into its slot, and 0.1 s more.
    this.node.after(SLIDE + 0.1, () => {
      // Has to be read before the tiles are destroyed; the character starts its flight here.
      const at = used[0]?.node.toWorld() ?? { x: 0, y: 0 };
      for (const kept of used) {
        this.tray.splice(this.tray.indexOf(kept), 1);
        kept.node.destroy();
      }
      this.layTray();
      this.playSound('merge');
      this.fly(found.w, at, target);
      // Looks again, as the remaining tiles may spell another character.
      this.match();
    });
  }

  private isStuck(): boolean {
    // A tile with `mix` means that room is about to be made, so the level isn't lost yet.
    const full = this.tray.length >= this.slots.length && !this.tray.some((kept) => kept.mix);
    // Lost only when no tool can help: the seventh slot is in use and the shelf is full, which
    // makes seven tiles in the tray and three above it.
    return full && !this.func_checkaddSlot() && !this.func_checkputout();
  }

  private lose(): void {
    this.say('lost');
    this.ending.lose({ before: Math.max(1, this.secondsOf('lost')) });
  }

  // --- the passage ----------------------------------------------------------------------------

  private buildPassage(characters: readonly string[]): void {
    const list = this.dict.content;
    const template = this.dict.pre_character;
    if (!list || !template) return;
    for (const w of characters) {
      const node = cloneNode(template);
      node.name = w;
      node.active = true;
      const label = node.get(Label);
      if (label) label.text = w;
      // Stays faint until its character has flown home.
      node.opacity = 60;
      list.addChild(node);
      this.labels.push({ node, w, over: false, finish: false });
    }
  }

  private fly(w: string, from: { x: number; y: number }, target: (typeof this.labels)[number]): void {
    const panel = this.dict.Panel;
    const template = this.dict.pre_character;
    if (!panel || !template) return;
    this.dict.ScrollView?.get(ScrollView)?.reveal(target.node);
    const flying = cloneNode(template);
    const label = flying.get(Label);
    if (label) label.text = w;
    panel.addChild(flying);
    flying.active = true;
    flying.zIndex = 50;
    const start = panel.toLocal(from);
    flying.setPosition(start.x, start.y);
    flying.scale = 3;
    const end = panel.toLocal(target.node.toWorld());
    flying
      .tween()
      .to(0.8, { x: end.x, y: end.y, scale: 1 })
      .call(() => {
        flying.destroy();
        target.finish = true;
        target.node.opacity = 255;
        void this.playRemoteSound('audio/common/suc');
        // Asks for `finish`, not `over`, so the win waits until the last character in the air has
        // landed.
        if (this.labels.every((one) => one.finish)) this.win();
      })
      .start();
  }

  private win(): void {
    this.say('won');
    this.ending.win({ delay: Math.max(2, this.secondsOf('won')) });
  }

  // --- looking things up ----------------------------------------------------------------------

  /** Characters that no tile has been spent on yet. */
  private missing(): Answer[] {
    const open = this.labels.filter((label) => !label.over).map((label) => label.w);
    // Compares by character, not by copy: if one occurs twice, both answers stay until both of its
    // labels are over.
    return this.answers.filter(({ w }) => open.includes(w));
  }

  private pile(): Node[] {
    return this.dict.Group?.children.filter((tile) => tile.active) ?? [];
  }

  private partnersOf(radical: number): Node[] {
    // The other half of each missing character: for parts 3 and 8, a tile 8 wants a 3. Characters
    // of one part need no partner and add nothing.
    const wanted = this.missing().flatMap(({ c1, c2 }) =>
      c2 === null ? [] : c1 === radical ? [c2] : c2 === radical ? [c1] : [],
    );
    return this.pile()
      .filter((tile) => wanted.includes(radicalOf(tile)))
      .slice(0, 1);
  }

  private pairOnPile(): Node[] {
    const tiles = this.pile();
    for (const { c1, c2 } of this.missing()) {
      const first = tiles.find((tile) => radicalOf(tile) === c1);
      // A character of one part counts as its own pair and gives back a single tile.
      const second = c2 === null ? first : tiles.find((tile) => tile !== first && radicalOf(tile) === c2);
      if (first && second) return first === second ? [first] : [first, second];
    }
    return [];
  }

  private openKept(kept: readonly (Kept | undefined)[]): Kept[] {
    return kept.filter((one): one is Kept => one !== undefined && !one.mix);
  }

  private draw(random: boolean): number | undefined {
    const at = random ? Math.floor(game.host.random() * this.pool.length) : 0;
    // Drawing from the front keeps the dealt order. An empty pool gives undefined.
    return this.pool.splice(at, 1)[0];
  }

  private show(tile: Node, radical: number): void {
    // The name is where a tile keeps its part; `radicalOf` reads it back as a number, so it must
    // not be used for anything else.
    tile.name = String(radical);
    const icon = this.dict.atlas?.child(`c${radical}`)?.get(Sprite);
    if (icon) tile.child('Picture')?.get(Sprite)?.show(icon);
  }

  private slide(node: Node, x: number, y: number): void {
    node.tween().to(SLIDE, { x, y }, { ease: 'quadOut' }).start();
  }

  /** A short word in the bubble; leaves after a second. */
  showTips(text: string): void {
    this.speech.say(text, { hold: 1, bubble: this.dict.TipsEffect });
  }
}

const radicalOf = (tile: Node): number => Number(tile.name);
/**
 * Columns 0 to 5 run from -265 to 265, rows 1 to 4 from 186 down to -99.
 */
const placeOf = (column: number, row: number): [number, number] => [-265 + 106 * column, 186 - 95 * (row - 1)];

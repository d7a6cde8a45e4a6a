import { TripleMatchLevel } from '../../../common/machine/index.ts';
import { playLoop, playOnce } from '../../../common/telling/Actor.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { cloneNode } from '../../../engine/scene/prefab.ts';
import texts, { DATA, iconOf, NOTES, UNWANTED } from './texts.ts';

/** Nine customers do not say what they want, but what it is like; their notes come one after the other. */
export default class Level22422 extends TripleMatchLevel {
  override options = DATA;
  protected override readonly tools = ['basket', 'groups', 'clockPlate', 'lbTime', 'slip'];
  private readonly sent = new Set<number>();

  /** What fits the note only half has an excuse. */
  protected override mixed(groups: readonly number[], icons: readonly number[]): void {
    const now = this.order;
    const strangers = icons.filter((icon, i) => groups[i] !== now && `not${icon}` in texts.lines);
    this.say(strangers.length ? `not${strangers.at(-1)}` : 'not');
  }

  protected override cleared(group: number): void {
    const { rider, note } = this.dict;
    playOnce(rider, 'win', () => playLoop(rider, 'animation'));
    this.sent.add(group);
    const label = note?.get(Label);
    if (label) label.text = NOTES[this.order - 1] ?? '';
    const thing = UNWANTED[this.sent.size - 1];
    if (thing) this.stock(iconOf(thing));
    // In the end it stays where it is.
    const unwanted = this.creats.filter(({ node }) => !node.data.colorId);
    if (this.sent.size === Object.keys(DATA.audios).length) {
      for (const one of unwanted) one.away = true;
      this.foresee();
    }
  }

  /** Puts something that belongs to no order onto an empty board. */
  private stock(icon: number): void {
    const { pre_item: template, icons } = this.dict;
    const home = this.creats.find(({ away, home: { children } }) => away && !children.length)?.home;
    const picture = icons?.child(String(icon))?.get(Sprite);
    if (!template || !home || !picture) return;
    const node = cloneNode(template);
    node.child('img')?.get(Sprite)?.show(picture);
    home.addChild(node);
    node.setPosition(0, 0);
    node.active = true;
    node.data.colorId = 0;
    node.data.icon = icon;
    this.creats.push({ node, home, away: false });
  }

  /** The order whose note is shown. */
  private get order(): number {
    return NOTES.findIndex((_, i) => !this.sent.has(i + 1)) + 1;
  }
}

import { TAP_ROOM } from '../../../common/hands/Hands.ts';
import { TripleMatchLevel } from '../../../common/machine/index.ts';
import { playLoop, playOnce } from '../../../common/telling/Actor.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { DATA, NOTES } from './texts.ts';

/** Nine customers do not say what they want, but what it is like; their notes come one after the other. */
export default class Level22422 extends TripleMatchLevel {
  override options = DATA;
  protected override readonly tools = ['basket', 'groups', 'clockPlate', 'lbTime', 'slip', 'nextSlip'];
  private readonly sent = new Set<number>();

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.showNotes();
    this.dict.touchLayer?.on('end', (event) => this.toss(event));
  }

  /** A tap throws the thing into the basket: its finger counts as if it had been let go there. */
  private toss({ touch }: TouchEvent): void {
    const basket = this.dict.groups?.toWorld();
    const way = Math.max(Math.abs(touch.x - touch.startX), Math.abs(touch.y - touch.startY));
    if (basket && way <= TAP_ROOM) Object.assign(touch, basket);
  }

  /** What fits the note only half has an excuse; of anything else the customer says what is wrong with it. */
  protected override mixed(groups: readonly number[], icons: readonly number[]): void {
    const now = this.order;
    const excuses = icons.flatMap((icon, i) => (groups[i] === now ? [] : `not${icon}@${now}`));
    const line = this.firstLine(...excuses.reverse(), `not@${now}`);
    if (line) this.say(line);
  }

  /** Lines that only mistakes bring about. */
  get refusals(): string[] {
    return this.linesLike(/^not/);
  }

  protected override cleared(group: number): void {
    const { rider } = this.dict;
    playOnce(rider, 'win', () => playLoop(rider, 'animation'));
    this.sent.add(group);
    this.showNotes();
  }

  private showNotes(): void {
    const [now, next] = NOTES.filter((_, i) => !this.sent.has(i + 1));
    const write = (name: string, text: string) => {
      const label = this.dict[name]?.get(Label);
      if (label) label.text = text;
    };
    write('note', `备注：${now}`);
    write('nextNote', `下一单：${next ?? '？'}`);
  }

  /** The order whose note is shown. */
  private get order(): number {
    return NOTES.findIndex((_, i) => !this.sent.has(i + 1)) + 1;
  }
}

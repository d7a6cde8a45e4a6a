import { TripleMatchLevel } from '../../../common/machine/index.ts';
import { playLoop, playOnce } from '../../../common/telling/Actor.ts';
import { Label } from '../../../engine/parts/Label.ts';
import texts, { DATA, NOTES } from './texts.ts';

/** Nine customers do not say what they want, but what it is like; their notes come one after the other. */
export default class Level22422 extends TripleMatchLevel {
  override options = DATA;
  protected override readonly tools = ['basket', 'groups', 'clockPlate', 'lbTime', 'slip', 'nextSlip'];
  private readonly sent = new Set<number>();

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.showNotes();
  }

  /** What fits the note only half has an excuse. */
  protected override mixed(groups: readonly number[], icons: readonly number[]): void {
    const now = this.order;
    const strangers = icons.filter((icon, i) => groups[i] !== now && `not${icon}` in texts.lines);
    this.say(strangers.length ? `not${strangers.at(-1)}` : 'not');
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

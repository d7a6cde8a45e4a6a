/*
 * Follows the finger over the word grid by watching which cells change their tint, and answers
 * when the traced letters are only part of a line.
 */
import { WordChainLevel } from '../../../common/word/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import texts from './texts.ts';

/** Half of what grandmother says is often the contrary of it: he asks for the rest. */
export class KnittedLines extends WordChainLevel {
  /** Lines that are named after the half that they answer. */
  readonly refusals = Object.keys(texts.lines);
  /**
   * The order around super matters: the first listeners must note the tint before the base class
   * reacts to the same event, the later ones after it.
   */
  override onLevelReady(): void {
    const layer = this.dict.touchLayer;
    const tinted = () => this.dict.wordGridNode?.children.filter(({ tint }) => tint !== 0xffffff) ?? [];
    let found: readonly Node[] = [];
    let traced: readonly Node[] = [];
    layer?.on('start', () => {
      found = tinted();
      traced = [];
    });
    layer?.on('end', () => this.readHalf(traced));
    super.onLevelReady();
    for (const kind of ['start', 'move'] as const)
      layer?.on(kind, () => {
        // Going back untints a cell and drops it here; new cells join at the end, so reading order
        // survives.
        const now = tinted().filter((cell) => !found.includes(cell));
        traced = [...traced.filter((cell) => now.includes(cell)), ...now.filter((cell) => !traced.includes(cell))];
      });
  }

  /**
   * A single letter or a whole line gets no answer. 红灯, as part of 红灯要停, gets its own reply if
   * `texts.lines` has one, otherwise 'half'.
   */
  private readHalf(traced: readonly Node[]): void {
    const { str, answerArr } = this.options;
    const cells = this.dict.wordGridNode?.children ?? [];
    const text = traced.map((cell) => [...str][cells.indexOf(cell)]).join('');
    if (text.length > 1 && answerArr.some((line) => line !== text && line.includes(text)))
      this.say(text in texts.lines ? text : 'half');
  }
}

import {
  bump,
  change,
  cutTo,
  hide,
  moveBy,
  pause,
  type Step,
  sequence,
  show,
  WritingLevel,
} from '../../../common/machine/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { SLIPS } from './confession.ts';
import { WANTED, WRONG } from './drawings.ts';
import texts from './texts.ts';

/** Seconds for a character that he scribbles; so many before the next gap, and after the one he is at, are written properly. Behind the last gap he only wants to be done. */
const SCRIBBLE = 0.05;
const NEAR = 8;
const AHEAD = 4;
/** Seconds that one may think before he draws the word. */
const STUCK = 8;
/** Seconds for a remark. */
const HEARD = 2.2;

/** A clause after which the swallow fetches one more scrap of all this regret. */
const FETCHES = [2, 14, 28, 42, 56, 70, 86, 102];

/** With every second one the teacher is wrapped up in one more length of it. */
const fetch = (scrap: number): Step[] => [
  ...(scrap % 2 || scrap > 6 ? [] : [show(`wrap${scrap / 2 + 2}`), bump('teacher')]),
  sequence(
    moveBy('swallow', { x: -290, y: -130 }, 0.5),
    show(`scrap${scrap}`),
    moveBy('swallow', { x: 290, y: 130 }, 0.5),
  ),
];

/** His drawing of this word, and no other. */
const draw = (word: string): Step[] => [
  show('page'),
  change('drawing', ({ children }) => {
    for (const drawing of children) drawing.active = drawing.key === `drawn${word}`;
  }),
  bump('drawing'),
];

export default class Level22705 extends WritingLevel {
  protected override readonly comesTrue = Object.fromEntries(FETCHES.map((clause, i) => [clause, fetch(i + 1)]));
  protected override readonly asking = Object.fromEntries(
    Object.keys(WANTED).map((word) => [word, [change('page', () => this.wonder(word))]]),
  );
  protected override readonly mistakes = Object.fromEntries(
    Object.keys(WRONG).map((word) => [word, [...draw(word), pause(2), ...draw(SLIPS[word as keyof typeof SLIPS])]]),
  );
  protected override readonly closing = [cutTo('home')];

  protected override readonly silence = 3;
  /** Seconds since he has last scribbled something down, and since somebody spoke. */
  private scribbled = -this.silence;
  private quiet = 0;
  /** Clauses that can be read, and after how many of them there is something to say. */
  private read = 0;
  /** The word that is asked for and not yet drawn, and for how many seconds. */
  private wondered: string | undefined;
  private wondering = 0;
  private readonly remarks = Object.keys(texts.lines).map(Number).filter(Boolean);

  /** The sentence is read first: the page stays away until somebody is stuck. */
  private wonder(word: string): void {
    this.wondered = word;
    this.wondering = 0;
    this.run([hide(['page', ...Object.keys({ ...WANTED, ...WRONG }).map((one) => `drawn${one}`)])]);
  }

  /** He writes faster than one reads: whoever has a remark waits until the last one has been heard. */
  override say(line: string, bubble?: string, options?: SpeechOptions): number {
    if (!Number(line)) {
      this.quiet = 0;
      return super.say(line, bubble, options);
    }
    this.read = Number(line);
    return 0;
  }

  /** Far from any gap he writes three times as fast. */
  override update(dt: number): void {
    super.update(dt);
    this.scribbled += dt;
    this.quiet += dt;
    this.wondering += dt;
    const { wondered } = this;
    if (wondered && this.wondering > STUCK && this.phase.isOpen) {
      this.wondered = undefined;
      if (this.dict.List?.children.some(({ name, data }) => name === wondered && !data.over)) this.run(draw(wondered));
    }
    const [remark = Number.POSITIVE_INFINITY] = this.remarks;
    if (remark <= this.read && this.quiet > HEARD && !this.phase.isOver) {
      this.remarks.shift();
      this.quiet = 0;
      super.say(String(remark));
    }
    if (this.scribbled < SCRIBBLE || !this.phase.isOpen) return;
    this.scribbled = 0;
    const places = this.dict.List?.children ?? [];
    const first = places.findIndex(({ data }) => !data.over);
    const gap = places.findIndex((place, i) => i >= first && !place.data.finish && place.child('gap'));
    const last = gap < 0 ? places.length : gap - NEAR;
    const place = places.find(({ data }, i) => i > first + AHEAD && i < last && !data.over);
    const label = place?.get(Label);
    if (!place || !label) return;
    Object.assign(place.data, { over: true, finish: true });
    label.text = place.name;
    label.colour = this.ink;
  }
}

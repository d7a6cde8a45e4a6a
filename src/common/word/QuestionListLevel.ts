/** Questions from a list, answered in fixed places; each answer costs one of the two sides. */
import type { Node } from '../../engine/scene/Node.ts';
import type { LevelTexts, SpeakerName } from '../contract.ts';
import { type Turn, TurnLevel } from './TurnLevel.ts';

export interface AnswerRecord {
  /** On the button, and spoken unless `audioMsg` says it otherwise. */
  msg: string;
  audioMsg?: string;
  /** Level sound that speaks it. */
  audioName: string | number | null;
  /** Seconds its bubble stands, the fading included. */
  audioTime: number;
  /** 0 = wrong, anything else = right. */
  type: number;
}

export interface QuestionRecord {
  id: number;
  msg: string;
  audioName: string | number | null;
  audioTime: number;
  answerList: readonly AnswerRecord[];
}

/** Characters that are read in a second. */
const READING = 6.25;
const secondsFor = (text: string): number => Math.max(1.4, Math.round((text.length / READING) * 10) / 10);

/** The question, the place of its right answer (-1: it has none), and its answers. */
export type QuestionRow = readonly [ask: string, right: number, ...answers: string[]];

/**
 * Records from plain texts. What is spoken follows the button's text after a bar, where it differs.
 * Several lists of one level tell their sounds apart by `list`.
 */
export function questions(rows: readonly QuestionRow[], list = ''): QuestionRecord[] {
  return rows.map(([msg, right, ...answers], i) => ({
    id: i + 1,
    msg,
    audioName: `${list}${i + 1}`,
    audioTime: secondsFor(msg),
    answerList: answers.map((answer, k) => {
      const [text = '', spoken = text] = answer.split('|');
      return {
        msg: text,
        audioMsg: spoken,
        audioName: `${list}${(i + 1) * 10 + k + 1}`,
        audioTime: secondsFor(spoken),
        type: k === right ? 1 : 0,
      };
    }),
  }));
}

/** The spoken lines of a list, for the level's texts. */
export function linesOf(
  list: readonly QuestionRecord[],
  asker: SpeakerName,
  answerer: SpeakerName,
): LevelTexts['lines'] {
  return Object.fromEntries(
    list.flatMap(({ msg, audioName, answerList }) => [
      [String(audioName), [asker, msg] as const],
      ...answerList.map(
        (answer) => [String(answer.audioName), [answerer, answer.audioMsg ?? answer.msg] as const] as const,
      ),
    ]),
  );
}

export abstract class QuestionListLevel extends TurnLevel {
  abstract options: { questions: readonly QuestionRecord[] };
  protected override readonly choices = 'node_groups';
  protected override readonly opening = 1;
  private all: readonly Turn[] | undefined;

  protected turns(): readonly Turn[] {
    this.all ??= this.options.questions.map((question) => this.turnOf(question));
    return this.all;
  }

  protected turnOf({ msg, audioName, audioTime, answerList }: QuestionRecord): Turn {
    const fading = this.speech.secondsOf('', { hold: 0 });
    const said = (text: string, name: string | number | null, seconds = 2) => ({
      text,
      voice: String(name || ''),
      hold: seconds - fading,
    });
    return {
      asks: said(msg, audioName, audioTime),
      replies: answerList.map((answer, i) => ({
        key: String(i),
        label: answer.msg,
        says: said(answer.audioMsg ?? answer.msg, answer.audioName, answer.audioTime),
        right: answer.type !== 0,
      })),
    };
  }

  /** Answers under the finger, without waiting for it to leave. */
  protected override bind(button: Node): void {
    button.on('start', () => {
      const reply = this.take(button);
      if (!reply) return;
      button.stopTweens();
      button.zIndex = 1;
      button
        .tween()
        .to(0.2, { scale: 1.2 })
        .to(0.1, { scale: 1 })
        .call(() => {
          button.zIndex = 0;
          this.answer(reply);
        })
        .start();
    });
  }
}

/** All texts of a level with a tray from one row for each thing: names, lines, tips and the answer. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

/** What it is called, how it looks on the card, and what its owner says; somebody else may say it. */
export type ThingWords = readonly [
  id: number | string,
  name: string,
  look: string,
  line?: string,
  speaker?: SpeakerName,
];

/** Whoever is given things: how tips and answer say so ('给许可'), who speaks, and the things in the order of the tips. */
export type Share = readonly [to: string, speaker: SpeakerName, ...things: ThingWords[]];

export interface PlaceWords extends Pick<LevelTexts, 'title' | 'task' | 'lines'> {
  shares: readonly Share[];
  /** Tips of gestures, after the thing of that id, and their words in the answer. */
  acts?: Readonly<Record<string, readonly [node: string, tip: string, answer: string]>>;
  /** In place of one for each thing; of several at once: '36+37+38'. */
  tips?: LevelTexts['tips'];
  answer?: string;
  won?: readonly [SpeakerName, string];
  lost: readonly [SpeakerName, string];
}

export function placeTexts({ title, task, shares, acts = {}, tips, answer, won, lost, lines }: PlaceWords): LevelTexts {
  const things = shares.flatMap(([, , ...own]) => own);
  const told = shares.flatMap(([_to, speaker, ...own]) =>
    own.flatMap(([id, , , line, other = speaker]) => (line ? [[id, [other, line] as const] as const] : [])),
  );
  return {
    title,
    task,
    tips:
      tips ??
      shares.flatMap(([to, , ...own]) =>
        own.flatMap(([id, name, look]) => {
          const act = acts[id];
          return [{ id: String(id), tips: name + whereTo(look, to) }, ...(act ? [{ id: act[0], tips: act[1] }] : [])];
        }),
      ),
    answer: answer ?? shares.map(([to, , ...own]) => `${to}：${own.map(inAnswer(acts)).join('、')}`).join('；'),
    names: Object.fromEntries(things.map(([id, name]) => [id, name])),
    lines: { ...Object.fromEntries(told), ...(won && { won }), lost, ...lines },
  };
}

/** A look may say itself whose thing it is: '弦很烫，给下棋大爷'. */
const whereTo = (look: string, to: string): string =>
  /，给[^，]*$/.test(look) ? look.replace(/，给(?=[^，]*$)/, '，拖给') : `${look}，拖${to}`;

const inAnswer =
  (acts: NonNullable<PlaceWords['acts']>) =>
  ([id, name]: ThingWords): string =>
    acts[id] ? `${name}（${acts[id][2]}）` : name;

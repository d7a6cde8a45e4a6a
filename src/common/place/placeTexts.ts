/** All texts of a level with a tray from one row for each thing: names, lines, tips and the answer. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

/** Its name, what is said when it is in its place, and how it looks, for the tip. Its owner speaks unless somebody else is named. */
export type ThingWords =
  | readonly [id: number | string, name: string, look: string]
  | readonly [id: number | string, name: string, says: string, look: string]
  | readonly [id: number | string, name: string, who: SpeakerName, says: string, look: string];

export interface Share {
  /** How tips and answer say who is given these things: '给许可'. */
  to: string;
  who: SpeakerName;
  /** In the order of the tips. */
  things: readonly ThingWords[];
}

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
  const things = shares.flatMap((share) => share.things);
  return {
    title,
    task,
    tips:
      tips ??
      shares.flatMap((share) =>
        share.things.flatMap((thing) => {
          const [id, name] = thing;
          const act = acts[id];
          const look = thing[thing.length - 1] as string;
          return [
            { id: String(id), tips: name + whereTo(look, share.to) },
            ...(act ? [{ id: act[0], tips: act[1] }] : []),
          ];
        }),
      ),
    answer: answer ?? shares.map((share) => `${share.to}：${share.things.map(inAnswer(acts)).join('、')}`).join('；'),
    names: Object.fromEntries(things.map(([id, name]) => [id, name])),
    lines: { ...Object.fromEntries(shares.flatMap(linesOf)), ...(won && { won }), lost, ...lines },
  };
}

const linesOf = ({ who, things }: Share) =>
  things.flatMap((thing) => {
    if (thing.length === 3) return [];
    const line = thing.length === 4 ? ([who, thing[2]] as const) : ([thing[2], thing[3]] as const);
    return [[thing[0], line] as const];
  });

/** A look may say itself whose thing it is: '弦很烫，给下棋大爷'. */
const whereTo = (look: string, to: string): string =>
  /，给[^，]*$/.test(look) ? look.replace(/，给(?=[^，]*$)/, '，拖给') : `${look}，拖${to}`;

const inAnswer =
  (acts: NonNullable<PlaceWords['acts']>) =>
  ([id, name]: ThingWords): string =>
    acts[id] ? `${name}（${acts[id][2]}）` : name;

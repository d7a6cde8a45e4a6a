/** The verdict that ends a case: one of the clues or people answers each question, dragged into its place. */
import type { Node } from '../../engine/scene/Node.ts';
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { hit } from '../hands/hit.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { Slots } from '../hands/Slots.ts';
import { card } from '../level/cards.ts';
import { slot } from '../level/window.ts';
import { popUp } from '../telling/accents.ts';
import { naming, type Step, say } from '../telling/Cue.ts';
import type { StoryLevel } from './StoryLevel.ts';
import type { Outcome } from './storyData.ts';

export interface Verdict {
  /** The right answer to each question, by the question's words: an id of `options`. */
  answers: Readonly<Record<string, string>>;
  /** All that can be answered with, as far as it was found: ids of pictures and names. */
  options: readonly string[];
  /** Line that stands in the task's place until the next scene: what the questions mean. */
  task?: string;
  /** Tips by the ids of the right answers, where they are not 'v' and the id. */
  tips?: Readonly<Record<string, string>>;
  right: Outcome;
  /** Another verdict that can be defended. */
  also?: { answers: Readonly<Record<string, string>>; outcome: Outcome };
  wrong: Outcome;
}

const [PANEL, PLACES] = ['choosePanel', 'chooseLayoutNode'];
const PER_ROW = 6;

/** The board over the picture, and the places below it. */
export function verdictBoard({ answers, options }: Verdict): Prefab[] {
  const questions = Object.keys(answers);
  const rows = Math.ceil(options.length / PER_ROW);
  const height = Math.min(176, 560 / rows);
  const pitch = 700 / questions.length;
  return [
    node(
      PANEL,
      { at: [0, 105], active: false, z: 40 },
      sprite('cork', { picture: 'common/wood-light', size: [1400, 700], inner: true }),
      node(
        'container',
        {},
        ...options.map((id, i) => {
          const row = Math.floor(i / PER_ROW);
          const inRow = Math.min(options.length - row * PER_ROW, PER_ROW);
          const place = node(
            `${id}Home`,
            { at: [((i % PER_ROW) - (inRow - 1) / 2) * 121, 330 - height * (row + 0.5)] },
            card(`pick_${id}`, [112, height - 12], { icon: 84, fontSize: 21, caption: 'lbl_name' }),
          );
          return place;
        }),
      ),
      sprite(
        'sumbit',
        { picture: 'common/answer', at: [0, -292], size: [300, 92], active: false },
        label('lbl', '提交', { at: [0, 4], size: [250, 64], fontSize: 38, inner: true }),
      ),
    ),
    node(
      PLACES,
      { active: false, z: 39 },
      ...questions.map((question, i) => {
        const x = (i - (questions.length - 1) / 2) * pitch;
        return node(
          `answer_${i}`,
          { at: [x, -378], size: [pitch - 12, 190] },
          slot([0, -14], [pitch - 16, 150]),
          label('question', question, {
            at: [0, 88],
            size: [pitch, 42],
            fontSize: 30,
            weight: 900,
            colour: '#FFFFFF',
            inner: true,
          }),
        );
      }),
    ),
  ];
}

/** Opens the board. Any option may be put anywhere, again and again, until everything is answered and handed in. */
export function askForVerdict(
  level: StoryLevel,
  verdict: Verdict,
  settle: (outcome: Outcome) => void,
  isKnown: (id: string) => boolean,
): Reach {
  const { answers, options, task, tips, right, also, wrong } = verdict;
  const questions = Object.keys(answers);
  const places = questions.map((_, i) => level.find(`answer_${i}`)).filter((place) => place !== undefined);
  const cards = options.map((id) => level.find(`pick_${id}`)).filter((one) => one !== undefined);
  const icons = level.dict.iconSpriteNodes;
  const nameOf = (id: string) => level.texts?.names?.[id] ?? '';
  const shown = new Slots(places, icons);
  const all = new Slots(cards, icons);
  for (const [i, id] of options.entries()) all.fill(cards[i], id, nameOf(id));
  const given: string[] = [];
  const tipOf = (id: string) => tips?.[id] ?? `v${id}`;
  for (const [i, id] of options.entries()) if (cards[i]) cards[i].active = isKnown(id);
  // What was not found leaves no gap.
  const homes = cards.map(({ parent }) => parent?.position);
  for (const [i, { parent }] of cards.filter(({ active }) => active).entries())
    parent?.setPosition(homes[i]?.x ?? 0, homes[i]?.y ?? 0);
  // Tips lead to the one verdict that can still be given.
  const sets = [answers, also?.answers ?? {}].map((set) => Object.values(set));
  const way = sets.find((ids) => ids.every(isKnown)) ?? [];
  for (const id of sets.flat()) if (!way.includes(id)) level.withdraw(tipOf(id));
  for (const name of [PANEL, PLACES]) {
    const node = level.find(name);
    if (!node) continue;
    node.active = true;
    node.opacity = 0;
    node.tween().to(0.3, { opacity: 255 }).start();
  }
  if (task) level.speech.post(level.texts?.lines?.[task]?.[1] ?? '');
  const answer = (place: number, id: string) => {
    given[place] = id;
    shown.fill(places[place], id, nameOf(id));
    level.playClickSound();
    level.withdraw(tipOf(id));
    const button = level.find('sumbit');
    if (!button || button.active || questions.some((_, i) => !given[i])) return;
    button.active = true;
    popUp(button);
  };
  const rows = options.flatMap((id) =>
    questions.map(
      (_, i): Rule => ({
        on: `pick_${id}`,
        do: 'drop',
        onto: `answer_${i}`,
        hit: hit.finger,
        again: true,
        done: `${i}`,
      }),
    ),
  );
  const reach = new Reach(level, {
    steady: true,
    rows: [...rows, { on: 'sumbit', uses: true }],
    onRow: (thing: Node, row) => {
      if (row.do === 'drop') {
        answer(Number(row.done), thing.key.replace('pick_', ''));
        return;
      }
      const isFor = (wanted: Verdict['answers'] = {}) =>
        questions.every((question, i) => given[i] === wanted[question]);
      reach.close();
      for (const [i, question] of questions.entries()) level.past.add(`${question}/not${given[i]}`);
      for (const name of [PANEL, PLACES]) {
        const node = level.find(name);
        if (node) node.active = false;
      }
      settle(isFor(answers) ? right : also && isFor(also.answers) ? also.outcome : wrong);
    },
  });
  reach.open();
  return reach;
}

/** Whoever or whatever was accused in vain speaks: the first answer to these questions that has a line 'not15', by its id. */
export const denies = (questions: readonly string[], otherwise: string): Step =>
  naming([{ kind: 'line', name: otherwise }], (level, scope, next) => {
    const { past, texts } = level as StoryLevel;
    const lines = Object.keys(texts?.lines ?? {});
    const own = questions.flatMap((one) => lines.filter((line) => past.has(`${one}/${line}`)));
    say(own[0] ?? otherwise)(level, scope, next);
  });

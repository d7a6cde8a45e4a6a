/** What a story is made of, as its level writes it down. */

import type { Rule } from '../hands/Rules.ts';
import { pause, type Step, say } from '../telling/Cue.ts';
import type { StoryClockOptions } from './StoryClock.ts';
import type { People } from './StoryPeople.ts';
import type { Verdict } from './StoryVerdict.ts';

/** What a clue tells: a line by its name, under which icon, clue name and tip are found too. */
export interface Clue {
  /** Line, icon, name and tip. */
  id: string;
  /** Tip, where it has another id. */
  tip?: string;
  /** The clue's thing disappears after so many seconds. */
  hides?: number;
  /** It lies over the scene, as every close-up does: nothing else can be tapped before it has disappeared. */
  covers?: boolean;
  /** Node that shows the line, where it is not the level's own strip. */
  bubble?: string;
  /** Choice that is made by tapping the clue's icon in the row. */
  chooses?: string;
  /** It has no place in the row until `makeRoom()` of the level. */
  extra?: boolean;
  /** It tells nothing until it is brought to this thing; a mere tap is answered by the line `<id>?`. */
  onto?: string;
  /** It tells nothing until this thing is brought to it; the same line answers a tap. */
  takes?: string;
}

/** What was done so far: choices, rules and clues by their scene and name: 'deck/leave'. */
export type Past = ReadonlySet<string>;

/** What a choice leads to. */
export interface Outcome {
  /** Only offered when all this was done in scenes before: 'room/radio'. */
  after?: readonly string[];
  tip?: string;
  runs?: readonly Step[];
  /** The next scene by its name, or the end: 'won', 'lost'. It may follow from what was done before. */
  to?: string | ((past: Past) => string);
  /** Line that stands on the dark cover before the end, and its seconds. */
  card?: string;
  hold?: number;
  /** Rules, by their names under `done`, without which it comes to something else; without that, the line `<tip>?` says what is lacking. */
  needs?: readonly string[];
  /** It has to be chosen while this node is seen, as a wave that comes and goes. */
  during?: string;
  otherwise?: Outcome;
}

export interface StoryScene {
  /** Line that stands on the dark cover before the scene opens: "a night has passed". */
  card?: string;
  /** Plays before the player may act. */
  enter?: readonly Step[];
  /** Line that stands in the task's place while the scene is searched: what there is to do here. */
  task?: string;
  /** By the name of the thing that is touched. */
  clues?: Readonly<Record<string, Clue | string>>;
  /** Things that stand for a clue, as the other shoe of a pair: whichever is touched first counts, and the other no longer answers. */
  also?: Readonly<Record<string, string>>;
  /** So many clues will do. What was not found cannot be used in the verdict. */
  enough?: number;
  /** Openers, swipes and whatever else the scene answers to. */
  rules?: readonly Rule[];
  /** Who has to be put onto their silhouettes before anything can be found. */
  people?: People;
  /** The label 'count' tells how many are found: "找出可疑点：2/5", or with other words before the numbers. */
  counted?: boolean | string;
  /** It opens without the dark: somebody else comes in, the place stays. */
  cut?: boolean;
  /** Plays when all clues are found. */
  leave?: readonly Step[];
  /** One of these is picked, once. They appear when the clues are found. */
  choices?: Readonly<Record<string, Outcome>>;
  /** A board of questions that is answered with clues, when all are found. */
  verdict?: Verdict;
  /** So many seconds are left to choose; then this follows. */
  late?: { seconds: number; to: string };
  /** The choices appear with the step `offer`, and not with the last clue. */
  offers?: boolean;
  /** Follows by itself when there is nothing to choose: the next scene, or the end: 'won', 'lost'. */
  to?: Outcome['to'];
}

export interface StoryOptions {
  scenes: Readonly<Record<string, StoryScene>>;
  /** The level's own clock: its label counts down, its last seconds are heard. */
  clock?: StoryClockOptions;
  /** An investigation: nothing can be tapped while a clue's line stands, and what was found can be read again. */
  listens?: boolean;
  /** Seconds that lines stand, by their names; others stand for as long as they take to be read. */
  holds?: Readonly<Record<string, number>>;
  /** Seconds between the last clue's line and the next scene. */
  rest?: number;
  /** Everything is dark until the first scene opens. */
  covered?: boolean;
  /** Tips come as green circles over what they speak of, scene by scene. */
  circles?: boolean;
  /** Scenes follow each other without the dark between them. */
  cuts?: boolean;
}

/** A scene that shows what a wrong choice leads to, with the line of that name; the story is lost there. */
export const fate = (line: string, ...before: Step[]): StoryScene => ({
  enter: [pause(0.5), ...before, say(line), pause(0.6)],
  to: 'lost',
});

/** Ids of all tips that a scene may need. */
export const tipsOf = ({ people = {}, clues = {}, rules = [], choices = {} }: StoryScene): string[] => [
  ...Object.entries(people).map(([who, one]) => (typeof one === 'string' ? who : (one.tip ?? who))),
  ...Object.values(clues).map((clue) => (typeof clue === 'string' ? clue : (clue.tip ?? clue.id))),
  ...rules.flatMap(({ done }) => done ?? []),
  ...Object.values(choices).flatMap(({ tip }) => tip ?? []),
];

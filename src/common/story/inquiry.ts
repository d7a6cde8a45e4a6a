/** Investigations go by steps: clues, a question with two answers, and what each answer turns out to mean. */
import { node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { call, hide, pause, type Step, say, sequence, show } from '../telling/Cue.ts';
import { StoryLevel } from './StoryLevel.ts';
import type { Outcome } from './storyData.ts';
import { either } from './storyScene.ts';

const RESULTS = 'chooseResultView';

/** The sound of being right. */
export const chime: Step = call((level) => {
  if (level instanceof StoryLevel) void level.playRemoteSound(LevelConstant.AUDIO_URL.RIGHT);
});

/** What an answer turns out to mean takes the place of the clues. */
export const reveal = (answer: string): Step => sequence(hide('clickView'), show([RESULTS, `${RESULTS}/${answer}`]));

/** A right answer: its picture, what somebody says to it, and on to the next scene. */
export const proven = (tip: string, answer: string, line: string, to: string): Outcome => ({
  tip,
  runs: [chime, reveal(answer), say(line), pause(0.6)],
  to,
});

/** A wrong answer: its picture, what somebody says to it, and the end. */
export const mistaken = (tip: string, answer: string, line: string): Outcome => ({
  tip,
  runs: [reveal(answer), say(line), pause(1)],
  to: 'lost',
});

/** Two answers side by side; each bears its own name. */
export const answers = (one: string, other: string): Prefab =>
  node('chooseLayer', { z: 5 }, ...either([one, one], [other, other]));

/** What the answers of a step turn out to mean, over the whole scene. */
export const results = (...pictures: Prefab[]): Prefab => node(RESULTS, { active: false }, ...pictures);
export const result = (answer: string, picture: string, ...more: Prefab[]): Prefab =>
  sprite(`${picture}=${answer}`, { size: [1000, 780], active: false }, ...more);

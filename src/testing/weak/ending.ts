/** The rhythm of a win: how long players wait for the popup, and whether they can read the last words before it comes. */
import { LevelEvent } from '../../common/contract.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { PlayedLevel } from '../play.ts';
import type { Weakness } from './weakness.ts';

/** Seconds that anybody waits after the last move. */
const PATIENCE = 6;
/** Seconds that a line may lack. */
const SLACK = 0.4;

/** Watches a level from now on; answers what its win was like. */
export function watchEnding({ g, component }: PlayedLevel): () => Weakness[] {
  const { stage, channel } = g.game;
  const { speech } = component as SceneLevel;
  const found: Weakness[] = [];
  let touched = stage.time;
  let last = touched;
  let decided = touched;
  const spoken = { from: 0, seconds: 0 };

  const { touch } = stage;
  const push = touch.push.bind(touch);
  touch.push = (input) => {
    touched = stage.time;
    push(input);
  };
  const say = speech?.say.bind(speech);
  if (say)
    speech.say = (text, options) => {
      Object.assign(spoken, { from: stage.time, seconds: text ? say(text, options) : 0 });
      return spoken.seconds;
    };
  // Touches after that change nothing.
  channel.on(LevelEvent.decided, () => {
    last = touched;
    decided = stage.time;
  });
  channel.on(LevelEvent.winShown, () => {
    const waited = stage.time - last;
    // Where the game goes on by itself, it was decided later.
    const open = decided - last > 1 ? `, and ${(stage.time - decided).toFixed(1)} s after the level was decided` : '';
    if (waited > PATIENCE)
      found.push({
        kind: 'late',
        size: waited,
        text: `the popup comes ${waited.toFixed(1)} s after the last move${open}`,
      });
    const left = spoken.from + spoken.seconds - stage.time;
    if (left > SLACK)
      found.push({
        kind: 'cut',
        size: left,
        text: `the popup leaves ${(spoken.seconds - left).toFixed(1)} of ${spoken.seconds.toFixed(1)} s for the last words`,
      });
  });
  return () => found;
}

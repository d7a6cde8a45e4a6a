import {
  bump,
  change,
  cutTo,
  effect,
  hearts,
  hide,
  loop,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';
import { boxContains } from '../../../engine/core/geometry.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';

/** Way from which on a microphone has left its singer. */
const TAKEN = 12;

/** A microphone that is carried to the umbrellas is theirs: the finger goes on as if it had touched them. */
const handsOver = change('hall', (hall) => {
  const map = hall.parent;
  const carried = map?.child('carried');
  if (!map || !carried) return;
  const follow = ({ location }: TouchEvent) => {
    const { x, y } = map.toLocal(location);
    carried.setPosition(x, y);
  };
  const letGo = () => {
    carried.active = false;
  };
  for (const name of ['hisMic', 'herMic'])
    map.child(name)?.on('move', (event) => {
      if (Math.abs(event.x - event.startX) < TAKEN && !carried.active) return;
      follow(event);
      if (boxContains(hall.worldBox(), event.location)) event.takeOver(hall);
      carried.active = true;
    });
  hall.on('move', follow);
  for (const name of ['hall', 'hisMic', 'herMic'])
    for (const kind of ['end', 'cancel'] as const) map.child(name)?.on(kind, letGo);
});

/** One of six or seven lines goes on with the song: the one that rhymes, and is about what the fans hold up (three times a stranger does, too); the last one they sing themselves. */
export default {
  opening: [handsOver],
  score: hearts(3),
  before: (step) => [
    ...(step > 1 ? [hide(`cue${step - 1}`)] : []),
    show(`cue${step}`, 0.2),
    ...([7, 10, 12].includes(step) ? [hide(`other${step - 1}`)] : []),
    ...([6, 9, 11].includes(step) ? [show(`other${step}`, 0.2)] : []),
  ],
  acts: { 13: { on: 'hall', line: 'chorus', insists: true, runs: [bump('crowd')] } },
  answering: [loop('boy', 'cheer')],
  // Whoever hears a line that is right joins in.
  right: ({ rights }) => [loop('boy', 'idle'), show(`stick${rights}`, 0.2), effect('applause')],
  wrong: [loop('boy', 'idle'), strike('boy', 'foot', 'bonk')],
  won: [cutTo('asked', 0.2)],
  lost: [loop('boy', 'sulk'), hide('crowd', 0.6), hide('far', 0.6)],
} satisfies ReplyDuelOptions;

/** Renders a tune: each instrument alone, measured and set by its role, then all together as an endless loop. */
import type { Note } from '../recipe.ts';
import { notesOf, type Role, type Tune, tuneSeconds } from '../tune.ts';
import { middleOf, mixInto, rate } from './filters.ts';
import { gainFor, levelOf, loudness } from './loudness.ts';
import { margin } from './master.ts';
import { playNotes, reverberate } from './orchestra.ts';

type Stereo = [left: Float32Array, right: Float32Array];

const roleLevels: Record<Role, number> = { lead: -18, second: -22, bass: -25, chords: -26, beat: -26, pad: -33 };
const wholeLevel = -20;
/** The end of a round is heard first, so that its last notes ring into the start. */
const lead = 4;
/** The last moments melt into what stands before the start. */
const seam = 0.03;

export async function renderTune(tune: Tune): Promise<Stereo> {
  const seconds = tuneSeconds(tune);
  const early = Math.min(lead, seconds);
  const total = early + seconds + 2 * margin;
  const mix: Stereo = [new Float32Array(Math.ceil(total * rate)), new Float32Array(Math.ceil(total * rate))];
  const sent = new Float32Array(mix[0].length);
  for (const part of tune.tracks) {
    const take = await playNotes(
      part.instrument,
      roundWithEdges(notesOf(tune, part), early, seconds),
      total,
      tune.reverb ?? 30,
    );
    const middle = middleOf(take.left, take.right);
    const gain = gainFor(roleLevels[part.role] - levelOf(middle));
    // drum kits put single drums hard to one side
    const beat = part.role === 'beat';
    mixInto(mix[0], beat ? middle : take.left, gain);
    mixInto(mix[1], beat ? middle : take.right, gain);
    mixInto(sent, take.sent, gain);
  }
  for (const [i, side] of reverberate(sent).entries()) mixInto(mix[i === 0 ? 0 : 1], side, 1);
  const start = Math.round((early - margin) * rate);
  const loops = mix.map((channel) => closeLoop(channel.slice(start), seconds));
  const gain = gainFor(wholeLevel - loudness(loops, 3));
  return loops.map((channel) => channel.map((sample) => sample * gain)) as Stereo;
}

/** The end of the round before, the round, and the start of the next. */
function roundWithEdges(notes: readonly Note[], early: number, seconds: number): Note[] {
  const before = notes
    .filter((note) => note.at + note.len > seconds - early)
    .map((note) => ({ ...note, at: note.at - seconds }));
  const after = notes.filter((note) => note.at < 0.5).map((note) => ({ ...note, at: note.at + seconds }));
  return [...before, ...notes, ...after].map((note) => {
    const at = note.at + early;
    return at < 0 ? { ...note, at: 0, len: note.len + at } : { ...note, at };
  });
}

/** Cuts a channel to one round with its margins and makes it exactly periodic between them. */
function closeLoop(sound: Float32Array, seconds: number): Float32Array {
  const start = Math.round(margin * rate);
  const end = start + Math.round(seconds * rate);
  const channel = sound.slice(0, end + start);
  const melting = Math.round(seam * rate);
  for (let i = 0; i < melting; i++) {
    const share = i / melting;
    const before = channel[start - melting + i] ?? 0;
    const last = end - melting + i;
    channel[last] = (channel[last] ?? 0) * (1 - share) + before * share;
  }
  channel.copyWithin(0, end - start, end);
  channel.copyWithin(end, start, 2 * start);
  return channel;
}

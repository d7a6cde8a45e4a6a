/** Runs inside the page of `npm run sounds`: hears sounds exactly as the game plays them. */
import { loudness, wholeLoudness } from '../../kit/sound/bake/loudness.ts';
import { speakerOf } from '../../src/engine/audio/speakers.ts';
import { speak, speechRate } from '../../src/engine/audio/voice.ts';
import { AudioGraph } from '../../src/view/sound/AudioGraph.ts';
import { silenceBefore } from '../../src/view/sound/SoundFiles.ts';
import { Voice } from '../../src/view/sound/Voice.ts';
import { musicLevel } from '../../src/view/sound/WebLoudspeaker.ts';

const RATE = 44100;

async function decode(file: string): Promise<AudioBuffer> {
  const answer = await fetch(`/assets/${file}`);
  return new OfflineAudioContext(1, 1, RATE).decodeAudioData(await answer.arrayBuffer());
}

/** Loudness behind the whole way to the ear: of all of it for music, of the loudest moment for the rest. */
async function atTheEar(buffer: AudioBuffer, folder?: 'shell' | 'level'): Promise<number> {
  const context = new OfflineAudioContext(2, Math.ceil(buffer.duration * RATE), RATE);
  const graph = new AudioGraph(context as unknown as AudioContext);
  const level = folder ? musicLevel(folder) : 1;
  new Voice(graph, { bus: folder ? 'music' : 'effects', volume: 1, level, dips: false }).start(buffer);
  const heard = await context.startRendering();
  const channels = [heard.getChannelData(0), heard.getChannelData(1)];
  return folder ? wholeLoudness(channels) : loudness(channels);
}

/** LUFS of music in the menus and in levels, and of single sounds. */
export async function hearMusic(file: string, folder: 'shell' | 'level'): Promise<number> {
  return atTheEar(await decode(file), folder);
}

export async function hearSound(file: string): Promise<number> {
  return atTheEar(await decode(file));
}

export function hearLine(): Promise<number> {
  const { samples } = speak('妈没进过我房间', speakerOf('woman', '严丽'));
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: speechRate });
  buffer.copyToChannel(samples, 0);
  return atTheEar(buffer);
}

/** Milliseconds from the moment at which the game starts a file until it has a quarter of its height. */
export async function strokeOf(file: string): Promise<number> {
  const buffer = await decode(file);
  const samples = buffer.getChannelData(0);
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const stroke = samples.findIndex((sample) => Math.abs(sample) >= peak / 4) / buffer.sampleRate;
  return (stroke - silenceBefore(buffer)) * 1000;
}

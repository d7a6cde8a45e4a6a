/** The people of the game: who speaks with which voice. */
import type { Speaker } from '../../engine/audio/speaker.ts';
import { type SpeakerKind, speakerOf } from '../../engine/audio/speakers.ts';

const VOICES: Record<string, SpeakerKind> = {
  许可: 'woman',
  程诺: 'youngMan',
  程果: 'boy',
  严丽: 'woman',
  鲍奶奶: 'grandma',
  程爷爷: 'grandpa',
  何曼仪: 'woman',
  郝尚良: 'boss',
  方冬梅: 'woman',
  马尚: 'youngMan',
  梅诗: 'woman',
  段安: 'man',
  施守: 'youngMan',
  贾豪: 'youngMan',
  宋芬: 'woman',
  钟立: 'woman',
  白帕: 'ghost',
  经理: 'cat',
};

/** The voice of a named person or of a kind of speaker; each name has its own pitch. */
export const voiceOf = (name: string): Speaker => speakerOf(VOICES[name] ?? (name as SpeakerKind), name);

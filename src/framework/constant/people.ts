/** The people of the house: their names, as lines and pictures have them, and their kinds of voice. */
import type { SpeakerKind } from '../../engine/audio/speakers.ts';

export const VOICES = {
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
} as const satisfies Record<string, SpeakerKind>;

export type PersonName = keyof typeof VOICES;

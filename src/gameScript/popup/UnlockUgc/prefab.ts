/** The popup that opens the players' own levels. */
import { has } from '../../../engine/scene/prefab.ts';
import { offer } from '../ModeUnlock/prefab.ts';
import { UnlockUgc } from './UnlockUgc.ts';

export default offer('UnlockUgc', has(UnlockUgc), {
  title: '解锁创作',
  guest: 'guest-create',
  picture: 'theme-10',
  text: '看视频，来做自己的关卡',
  behind: ['palette', 'brush'],
});

import {
  actor,
  answers,
  backdrop,
  levelScene,
  node,
  ReplyDuelLevel,
  slidingBar,
  sprite,
  talkBubble,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default levelScene(
  { id: -22912, type: ReplyDuelLevel, level, texts },
  backdrop(),
  actor('momo', [0, -150]),
  actor('momo_left', [0, -150], { active: false }),
  actor('momo_right', [0, -150], { active: false }),
  actor('girl', [-190, -152]),
  actor('girl2', [190, -152]),
  slidingBar('progress1', [-196, 414], 'red', 'headGirl'),
  slidingBar('progress2', [196, 414], 'green', 'headGirl2'),
  sprite('vs', { picture: 'common/versus', at: [0, 414] }),
  node('talkLayer', {}, talkBubble('girl_talk', [-128, 302], -70), talkBubble('girl2_talk', [128, 302], 70)),
  answers('chooseLayer', 'choose'),
);

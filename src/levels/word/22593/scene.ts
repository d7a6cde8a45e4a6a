import { backdrop, label, levelScene, node, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { SHEET } from './texts.ts';

const PITCH = 63;

export default levelScene(
  { id: -22593, level, texts },
  backdrop(),
  sprite('paper', { picture: 'common/relationship.bg', at: [0, 34], size: [744, 838] }),
  node(
    'groups',
    {},
    ...SHEET.map(([question], i) =>
      node(
        'node_groups',
        { at: [0, 412 - i * PITCH] },
        label('prompt', `${i + 1} ${question}`, {
          at: [-222, 2],
          size: [262, 50],
          fontSize: 28,
          fit: 'shrink',
          align: 'left',
        }),
        ...[0, 1, 2, 3].map((k) =>
          sprite(
            'pre_chooseItem',
            { picture: 'common/answer', at: [-32 + k * 114, 0], size: [110, 61] },
            label('lbl', '', { at: [0, 3], size: [88, 44], fontSize: 28, fit: 'shrink' }),
          ),
        ),
      ),
    ),
  ),
  sprite('passed=passed', { at: [150, 60], z: 5, active: false }),
  sprite('failed=failed', { at: [150, 60], z: 5, active: false }),
  sprite(
    'btn_push',
    { picture: 'common/answer', at: [0, -424], size: [240, 72], tint: 0xffd75e },
    label('lbl', '交卷', { at: [0, 4], fontSize: 38, weight: 900 }),
  ),
);

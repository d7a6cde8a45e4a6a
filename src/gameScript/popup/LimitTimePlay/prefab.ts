/** The popup that opens all levels for a day. */
import { has, label, node, shape, sprite } from '../../../engine/scene/prefab.ts';
import { button, INK, plate, popup, videoButton } from '../../../framework/base/look.ts';
import { LimitTimePlay } from './LimitTimePlay.ts';

/** As many steps as the operator may ask for. */
const MOST = 5;
/**
 * Five steps at 75 apart reach from -150 to 150. LimitTimePlay.showCount hides those beyond the
 * needed number and spreads the rest again, so these places hold only until then. The done sprite
 * must stay the first child, since mark takes it by position.
 */
const steps = Array.from({ length: MOST }, (_, i) =>
  sprite(
    `step${i}`,
    { at: [-150 + 75 * i, 0], picture: 'step' },
    sprite('done', { picture: 'step-done', active: false }),
  ),
);

/**
 * LimitTimePlay finds amount, progress, yesBtn and noBtn by these names. The line is drawn from
 * -150 to 150 at the same place as the progress node, which matches the ends between which
 * showCount spreads the steps; change one and the other has to follow.
 */
export default popup(
  'LimitTimePlay',
  has(LimitTimePlay),
  {
    at: [0, -10],
    size: [640, 540],
    frame: 'orange',
    title: '提前体验',
    ribbon: { at: [0, 252], width: 440, colour: 'red' },
    guest: 'guest-limit-time',
    behind: [sprite('padlock', { at: [0, 330], picture: 'lock-open' })],
  },
  label('text', '<color=#E0445A>24小时内</color>\n所有关卡全部解锁', { at: [0, 130], size: [560, 120], fontSize: 44 }),
  plate('plate', [556, 196], 0xffebc8, { at: [0, -66] }),
  label('progressText', '解锁进度', { at: [-60, -6], fontSize: 30 }),
  label('amount', '', { at: [66, -6], fontSize: 34, weight: 900, colour: '#E2682A' }),
  shape('line', { at: [0, -94] }, (pen) => pen.rect(-150, -5, 300, 10).fill(INK)),
  node('progress', { at: [0, -94] }, ...steps),
  button('noBtn', '放弃', { at: [-155, -276], size: [270, 108], colour: 'grey', fontSize: 46 }),
  videoButton('yesBtn', '立即体验', { at: [155, -276], size: [290, 112], colour: 'orange', fontSize: 44 }),
);

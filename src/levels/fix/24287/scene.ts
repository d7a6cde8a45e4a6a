/*
 * Lays out the timed scene as one list of sprites, figures, bare target areas and speech bubbles,
 * with y growing upwards. In an entry such as 'shutter=RSlide1' the left side is the picture and
 * the right side the name that moves use. Entries with `active: false` start hidden.
 */
import { actor, bubbleOf, node, poser, sprite, timedScene } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Order matters where places coincide: the shutter follows the stall at [286, 40] and so covers
 * it. `drawer2` is set 20 lower than `drawer`, because its open front hangs further down.
 */
export default timedScene({
  id: -24287,
  level,
  texts,
  caption: '忍住：',
  plain: true,
  people: [
    sprite('mirrorFace=mirror', { at: [-180, 150] }),
    sprite('slip=slip', { at: [-180, 150], active: false }),
    sprite('stallIn=tong', { at: [286, 40] }),
    sprite('shutter=RSlide1', { at: [286, 40] }),
    sprite('table=desk', { at: [-130, -150] }),
    sprite('scent=move1', { at: [-296, -92] }),
    sprite('phone=clickPhone', { at: [-26, -96], angle: 80 }),
    sprite('buzz=buzz', { at: [-26, -92], active: false }),
    sprite('drawer=DSlide4', { at: [-276, -206] }),
    sprite('drawer2=drawer2', { at: [-276, -226], active: false }),
    sprite('water=move4', { at: [-276, -180], active: false }),
    actor('he', [-180, -400], { scale: 1.1 }),
    poser('move7', 'nuo', [110, -400], ['head=nuoHead'], { scale: 1.14 }),
    node('area4', { at: [110, -140], size: [170, 190] }),
    sprite('smell=smell', { at: [110, -330] }),
    node('area1', { at: [110, -380], size: [200, 120] }),
    actor('cat=mao', [110, -300], { active: false }),
    node('area3', { at: [110, -250], size: [170, 150] }),
    sprite('hic=hic', { at: [190, -70], active: false }),
    sprite('growl=gugu', { at: [186, -220], active: false }),
    sprite('teaser=move3', { at: [-40, -424] }),
    sprite('tiger=tiger', { at: [130, -410], ownOrigin: true, active: false, scale: 1.06 }),
    bubbleOf('何曼仪', [-170, 345]),
    bubbleOf('程诺', [110, 60], { tail: 20 }),
    bubbleOf('经理', [-170, -285], { tail: -110 }),
  ],
});

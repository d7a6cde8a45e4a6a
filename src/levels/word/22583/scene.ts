/*
 * Lays out the two players, the host and the table in a cropped picture, with two answer slots
 * below it. `side` builds both players from one pattern, mirrored by `inward`, which puts the
 * speech bubble toward the middle. The goal label takes its first text from index.ts, which also
 * supplies the names of the hidden mess and prizes.
 */
import {
  actor,
  answers,
  framedTo,
  label,
  lastScene,
  levelScene,
  mask,
  node,
  type Prefab,
  spot,
  sprite,
  talkBubble,
  wide,
} from '../../../common/word/index.ts';
import level, { goalText, MESS, PRIZES } from './index.ts';
import texts from './texts.ts';

/** Lower edge of the picture. */
const FOOT = -160;
/**
 * The upper edge is 455, so the height is 615 and the window's centre 147.5. The map's offset,
 * 28.5, brings it back to 176: moving FOOT crops the picture without shifting it.
 */
const HEIGHT = 455 - FOOT;

/** One of the two behind the table, which bears the score; what they say stands beside the marker, toward the middle. */
const side = (name: string, x: number, inward: number): Prefab =>
  node(
    name,
    { at: spot(x, 800) },
    sprite('glow=glow', { at: [0, 300], opacity: 0, scale: 0.5 }),
    actor(`${name.replace('node_', '')}=sk`, [0, 0], { scale: 1.08 }),
    sprite('desk=desk', { at: [0, 184], ownOrigin: true }),
    node('pb', { at: [0, 119] }, label('lbl', '60', { fontSize: 50, weight: 900 })),
    node('node_target', { at: [0, 500], active: false }, sprite('arrow=img')),
    talkBubble('node_talk', [inward * 200, 570], inward * -148, [340, 92]),
  );

/**
 * The slots at -237 and -383 lie 146 apart, which is also the pitch of the answers, so change both
 * together. Mess and prizes start inactive and get no position here.
 */
export default levelScene(
  { id: -22583, level, texts, above: [lastScene('shared')] },
  ...framedTo(
    FOOT,
    mask(
      'window',
      { at: [0, FOOT + HEIGHT / 2], size: [750, HEIGHT] },
      wide(),
      node(
        'map',
        { at: [0, 176 - FOOT - HEIGHT / 2], size: [1000, 780] },
        sprite('bg=bg', { size: [1000, 780] }),
        side('node_man', 240, 1),
        side('node_girl', 760, -1),
        actor('zhongLi', spot(500, 762)),
        sprite(
          'bowl=bowl',
          { at: spot(500, 376), ownOrigin: true },
          sprite('pearls=pearls', { at: [0, 124], inner: true }),
        ),
        sprite('table=table', { at: spot(500, 640), ownOrigin: true }),
        label('goal', goalText(), { at: spot(500, 693), fontSize: 29, weight: 900 }),
        ...[...MESS, ...PRIZES].map((name) => sprite(`${name}=${name}`, { active: false, z: 10 })),
      ),
    ),
  ),
  ...[-237, -383].map((y) => sprite('place', { picture: 'common/slot-empty', at: [0, y], size: [680, 132] })),
  answers('node_groups', 'pre_chooseItem', { count: 2, width: 690, pitch: 146 }, node('setPos', { at: [276, 0] })),
);

/** The card of a theme. */
import { Button } from '../../../engine/parts/Button.ts';
import { has, label, node, type Prefab, shape, sprite } from '../../../engine/scene/prefab.ts';
import { type Colour, face, INK, whiteLabel } from '../../../framework/base/look.ts';
import { MoreModeItem } from './MoreModeItem.ts';

/**
 * Builds the card that MoreModeItem fills in. The component finds its parts by name among the
 * direct children of the root, so names and nesting must stay in step with refresh. The two ends
 * share one place, and refresh shows just one of them.
 */
const SIZE = [690, 204] as const;
/**
 * Shared by the picture, its frame and the lock, which keeps them aligned; the shade is two units
 * smaller on each side.
 */
const ICON = { at: [-179, 4], size: [278, 142] } as const;

/** Looks like a button, but the whole card is one. */
const end = (name: string, text: string, colour: Colour, ...more: Prefab[]) =>
  node(
    name,
    { at: [146, -42] },
    face('base', `button-${colour}`, [310, 76]),
    face('plate', `button-${colour}-face`, [310, 76]),
    whiteLabel('text', text, colour, { at: [more.length ? 24 : 0, 4], fontSize: 36 }),
    ...more,
  );

/**
 * Button and MoreModeItem sit on the same node because onLoad looks for the button there.
 */
export default node(
  'MoreModeItem',
  { size: SIZE },
  [has(Button, { press: 'none' }), has(MoreModeItem)],
  face('frame', 'wide-card-orange', SIZE),
  sprite('icon', ICON),
  node(
    'lock',
    { at: ICON.at },
    shape('shade', {}, (pen) => pen.rect(-137, -69, 274, 138, 16).fill(INK, 0.5)),
    sprite('padlock', { picture: 'lock', scale: 0.88 }),
  ),
  face('iconFrame', 'picture-frame', ICON.size, { at: ICON.at }),
  label('modeName', '', { at: [-20, 58], anchor: [0, 0.5], fontSize: 38 }),
  label('rateLabel', '', { at: [-20, 18], anchor: [0, 0.5], fontSize: 23, colour: '#E0445A' }),
  end('closed', '解锁模式', 'orange', sprite('video', { at: [-80, 4], picture: 'sign-film', scale: 0.7 })),
  end('opened', '已解锁', 'green'),
);

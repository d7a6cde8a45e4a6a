/** Buttons of the wooden bar: a face with a thing on it and its name below, or a face with a word. */
import { Button } from '../../engine/parts/Button.ts';
import { has, label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { type Colour, face, INK, whiteLabel } from '../../framework/base/look.ts';
import { Entrance } from '../../framework/component/Entrance.ts';

/** "This costs a video." */
export const film = (name: string, at: XY): Prefab => sprite(name, { at, picture: 'film' });

export interface BarButton {
  colour: Colour;
  caption: string;
  /** Name of the caption, where the game writes it. */
  captionName?: string;
  /** Seconds until it comes up. */
  delay: number;
}

/** What follows the options lies on the face, around its middle. */
export function barButton(
  name: string,
  { colour, caption, captionName = 'caption', delay }: BarButton,
  ...signs: Prefab[]
) {
  const size = [104, 100] as const;
  return node(
    name,
    { size: [126, 152] },
    [has(Button, { press: 'sink' }), has(Entrance, { way: 'rise', delay })],
    face('base', `button-${colour}`, size, { at: [0, 26] }),
    node('face', { at: [0, 26] }, face('plate', `button-${colour}-face`, size), ...signs),
    label(captionName, caption, {
      at: [0, -56],
      size: [126, 36],
      fontSize: 28,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: INK, width: 7 },
    }),
  );
}

const TOOL_COLOURS = ['green', 'purple', 'orange', 'teal'] as const;

/** A tool of the level, at its place among them. */
export function toolButton(text: string, place: number): Prefab {
  const colour = TOOL_COLOURS[place % TOOL_COLOURS.length] ?? 'green';
  const size = [142, 124] as const;
  return node(
    'normalBtn',
    { size: [159, 132] },
    [has(Button, { press: 'sink' }), has(Entrance, { way: 'pop' })],
    face('base', `button-${colour}`, size),
    node(
      'face',
      {},
      face('plate', `button-${colour}-face`, size),
      whiteLabel('text', text, colour, { at: [0, 4], size: [126, 60], fontSize: 42 }),
      film('toolVideo', [62, 50]),
    ),
  );
}
